/*
 * Places the item card and, when a worn piece can be compared, a second card beside it.
 * ShowWornBeside has to run before PlaceItemInfo, which reads the second card's height.
 * PlaceItemInfo in turn runs before the window is made active, since a window still hidden is what
 * tells it to register the card with OpenWindows.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int ItemInfoDepth = 1850,
        OtherPlayersItemDepth = 3000;
    private const float ItemInfoVeil = 0.8f;

    /// <summary>How far the card stands to the right of the screen's middle.</summary>
    private const float ItemInfoX = 171;

    private void ShowWornBeside(CollectObj item, ItemView view)
    {
        // Only an identified piece of the player's own that isn't in use is compared; an empty
        // place gives no worn piece and hides the second card.
        bool isCompared = view.IsOwn && !item.IsInUse && !item.IsUnidentified;
        var worn = isCompared ? Wearer.InPlaceOf(item) : null;
        wornItemCard.Object.Active = worn != null;
        if (worn == null)
            return;
        wornItemCard.Begin(worn, NameOnCard(worn, SlotBreakOf(worn)), countText: "");
        wornItemCard.ShowLevel(view.IsSurvival ? "" : ItemTitles.Level(worn), Colour.White);
        wornItemCard.ShowGun(worn, worn: null);
        wornItemCard.Write(ItemLines.GearToCompare(worn));
        wornItemCard.Finish();
    }

    /// <summary>Finds the place for an item's card.</summary>
    private void PlaceItemInfo(CollectObj item, ItemView view)
    {
        var dock =
            item.Record.type == ItemKind.Pet && view.PetList != ItemView.NoPetList
                ? ItemCardDock.Shown(World)
                : null;
        // A docked card has no close button and is taken off OpenWindows, so the back key doesn't
        // close it by itself.
        itemInfoClose.Active = dock == null;
        if (dock != null)
        {
            CardPlace.Dock(itemInfoPanel, itemInfoVeil, itemInfoContent, itemCard.Height, dock);
            OpenWindows.Remove(closeItemInfo);
            return;
        }
        // The taller card decides: heights of 600 and 720 give 720.
        float height = Math.Max(itemCard.Height, wornItemCard.Object.Active ? wornItemCard.Height : 0);
        CardPlace.Float(
            itemInfoPanel,
            itemInfoVeil,
            view.IsOwn ? ItemInfoDepth : OtherPlayersItemDepth,
            ItemInfoVeil
        );
        CardPlace.Stand(itemInfoContent, ItemInfoX, height);
        // A count below 0 means that the back key doesn't know the card yet
        if (!ItemCardWindow.Active || OpenWindows.CountAbove(closeItemInfo) < 0)
            OpenWindows.Add(closeItemInfo);
    }
}
