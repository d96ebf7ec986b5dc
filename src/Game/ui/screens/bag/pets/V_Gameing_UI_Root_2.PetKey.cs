namespace EmberWilds;

// The pets' button in the menu bar, and the offer after a death
public partial class V_Gameing_UI_Root_2
{
    public Button UI_PET_BTN;

    public ref Button PetKey => ref UI_PET_BTN;

    /// <summary>The mark on the button, lit while there is a new pet that the player hasn't looked at.</summary>
    public SceneObject UI_PET_BTN_NEW_ICON;

    public void openPetBtnClick(SceneObject? btn) => openPetList(ItemView.PetLoadout);

    /// <summary>Lights the dot on the pets' button, since a new pet has come.</summary>
    public void openPetNewIcon()
    {
        UI_PET_BTN_NEW_ICON.Active = true;
        SaveUtil.NoteUnseen(Unseen.Pet, isThere: true);
        if (PetKey.Object.Parent!.Active)
            Registry.Hud?.MarkMenuBarWhileFolded();
    }

    /// <summary>Puts out the dot on the pets' button.</summary>
    public void closePetNewIcon()
    {
        UI_PET_BTN_NEW_ICON.Active = false;
        SaveUtil.NoteUnseen(Unseen.Pet, isThere: false);
    }

    /// <summary>Shows the pets' button in the menu bar once the player has his first pet.</summary>
    public void ShowPetButton()
    {
        if (PetKey.Object.Parent is not { Active: false } place || Registry.Hud is not { } hud)
            return;
        place.Active = true;
        UI_PET_BTN_NEW_ICON.Active = true;
        hud.MarkMenuBar();
        hud.ArrangeMenuBar();
    }

    /// <summary>
    /// After the hero's death, opens an offer or the guide to growing stronger. Chance decides which.
    /// </summary>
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
