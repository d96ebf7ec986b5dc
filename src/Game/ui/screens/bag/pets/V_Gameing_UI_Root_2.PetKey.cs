/*
 * Runs the button that opens the pet window, with its mark for news, and chooses what a player
 * sees after the hero's death. openPetNewIcon and closePetNewIcon change the mark together with
 * the note in SaveUtil, and both opening and closing the pet window clear them. After a death,
 * DeathOffers lists the candidates and one is drawn at random.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public Button UI_PET_BTN;

    public ref Button PetKey => ref UI_PET_BTN;

    public SceneObject UI_PET_BTN_NEW_ICON;

    public void openPetBtnClick(SceneObject? btn) => openPetList(ItemView.PetLoadout);

    public void openPetNewIcon()
    {
        Registry.Hud?.ShowNews(UI_PET_BTN_NEW_ICON);
        SaveUtil.NoteUnseen(Unseen.Pet, isThere: true);
    }

    public void closePetNewIcon()
    {
        UI_PET_BTN_NEW_ICON.Active = false;
        SaveUtil.NoteUnseen(Unseen.Pet, isThere: false);
    }

    public void ShowPetButton()
    {
        // Once the button's parent is active, further calls end here and don't raise the mark
        // again.
        if (PetKey.Object.Parent is not { Active: false } place || Registry.Hud is not { } hud)
            return;
        place.Active = true;
        hud.ShowNews(UI_PET_BTN_NEW_ICON);
        hud.ArrangeMenuBar();
    }

    /// <summary>After the hero's death, may open an offer or the guide to growing stronger.</summary>
    public void openDeadFllowerAlert()
    {
        var hud = Registry.Hud;
        bool isBusy = hud.IsAsideForWindow || OpenWindows.curOpenWinList.Count > 0;
        if (Registry.IsInSurvival || isBusy)
            return;
        var offers = DeathOffers.For(
            hasFirstCharge: Registry.Account.DaysWithSwordPack > 0,
            hasPetPack: Registry.Account.DaysWithPetPack > 0,
            Registry.Player.getCurMapId()
        );
        // An offer may be listed twice, which makes it likelier: away from home with neither pack,
        // the list is PetPack, FirstCharge, FirstCharge. With both packs it holds only Nothing,
        // which has no case, so no window opens.
        switch (offers[Util.rndInt(0, offers.Length)])
        {
            case DeathOffer.PetPack:
                Announce.To(hud.PackAndSaleWindows.openPetFirstCharge);
                break;
            case DeathOffer.FirstCharge:
                Announce.To(() => hud.PackAndSaleWindows.openFirstChargeClick());
                break;
            case DeathOffer.PowerGuide:
                hud.GrowthGuideWindow.open_pwoer_up_List();
                break;
        }
    }

    /// <inheritdoc cref="openDeadFllowerAlert"/>
    public void SuggestPackOrGuide() => openDeadFllowerAlert();
}
