/*
 * Places the finished card by its height. An offer goes into the shop's dock if one is shown, else
 * it floats to the side without a veil; other kinds float in the middle over a veil.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int PreviewDepth = 2000;
    private const float PreviewVeil = 0.5f,
        PreviewMask = 0.75f;

    /// <summary>How far from the screen's middle an offer's card stands, in a shop without an <see cref="ItemCardDock"/>.</summary>
    private const float OfferPreviewX = -326;

    private void PlacePreview(int showType, bool isShowMask)
    {
        bool isOffer = PreviewKind.IsOffer(showType);
        baseItemInfoClose.Active = !isOffer;
        // An offer has no close button and isn't listed as an open window; Remove covers a preview
        // that was open as another kind just before.
        if (isOffer)
            OpenWindows.Remove(closeBaseItemInfo);
        else
            OpenWindows.Add(closeBaseItemInfo);
        if (isOffer && ItemCardDock.Shown(World) is { } dock)
        {
            CardPlace.Dock(
                baseItemInfoPanel,
                baseItemInfoBlackMask,
                baseItemInfoContent,
                PreviewCard.Height,
                dock
            );
            return;
        }
        int depth = showType is PreviewKind.OtherPlayer or PreviewKind.RewardOnTop
            ? OtherPlayersItemDepth
            : PreviewDepth;
        float veil = isShowMask ? PreviewMask : PreviewVeil;
        // The veil is 0.75 when darkening is asked for and 0.5 otherwise, but an offer gets 0 in
        // either case.
        CardPlace.Float(baseItemInfoPanel, baseItemInfoBlackMask, depth, darkness: isOffer ? 0 : veil);
        CardPlace.Stand(baseItemInfoContent, x: isOffer ? OfferPreviewX : 0, PreviewCard.Height);
    }
}
