namespace EmberWilds;

// The pets' key in the menu bar, and the offer after a death
public partial class V_Gameing_UI_Root_2
{
    public Button UI_PET_BTN;
    public SceneObject UI_PET_BTN_NEW_ICON;

    public void openPetBtnClick(SceneObject? btn) => openPetList(ItemView.PetLoadout);

    public void openPetNewIcon()
    {
        UI_PET_BTN_NEW_ICON.Active = true;
        SaveUtil.NoteUnseen(Unseen.Pet, isThere: true);
        if (UI_PET_BTN.Object.Parent!.Active)
            Registry.Hud?.MarkButtonBar();
    }

    public void closePetNewIcon()
    {
        UI_PET_BTN_NEW_ICON.Active = false;
        SaveUtil.NoteUnseen(Unseen.Pet, isThere: false);
    }

    /// <summary>The first pet makes its button appear in the menu bar.</summary>
    public void ShowPetButton()
    {
        if (UI_PET_BTN.Object.Parent is not { Active: false } place || Registry.Hud is not { } hud)
            return;
        place.Active = true;
        UI_PET_BTN_NEW_ICON.Active = true;
        hud.MarkMenuBar();
        hud.ArrangeMenuBar();
    }

    /// <summary>After a death, a window shows one of the things that would help.</summary>
    public void openDeadFllowerAlert()
    {
        var hud = Registry.Hud!;
        bool isBusy = hud.isOpenAnyWindow || OpenWindows.curOpenWinList.Count > 0;
        if (Registry.IsInSurvival || isBusy)
            return;
        var offers = DeathOffers.For(
            hasFirstCharge: Registry.Account!.playerHasBuyFirstCharge > 0,
            hasPetPack: Registry.Account.playerHasBuyPetFirstCharge > 0,
            Registry.Player!.getCurMapId()
        );
        switch (offers[Util.rndInt(0, offers.Length)])
        {
            case DeathOffer.PetPack:
                Announce.To(hud.v_First_Charge_UI.openPetFirstCharge);
                break;
            case DeathOffer.FirstCharge:
                Announce.To(() => hud.v_First_Charge_UI.openFirstChargeClick());
                break;
            case DeathOffer.PowerGuide:
                hud.v_Power_Up_UI.open_pwoer_up_List();
                break;
        }
    }
}
