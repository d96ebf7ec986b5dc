/*
 * Opens and closes the list from which the player picks a partner for a fight. Opening notes the
 * fight and asks for nearby players; a change of tab empties the list and asks again through
 * partnerNote. Closing removes the rows and makes partnerNote forget its request. The foundry has
 * extra steps at both ends, as the HUD moves aside and back and a survivor is counted.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    public SceneObject uiOtherPlayerListMain;
    public SceneObject uiOtherPlayerGrid,
        otherPlayerItemPb,
        otherPlayerNobody,
        otherPlayerTab1,
        otherPlayerTab2,
        otherPlayerTab1Choose,
        otherPlayerTab2Choose;
    public Button closeOtherPlayerListBtn;
    public Button meetFriendsBtn;

    /// <summary>A <see cref="PartnerFor"/>; 0 for none.</summary>
    public int curOhterPlayerTypeForSys;

    private WindowDoor PartnerDoor =>
        new(uiOtherPlayerListMain, closeOtherPlayerListBtnClick, Door.ClosesOnBackKey);

    private int Fight => curOhterPlayerTypeForSys;

    public void OpenPartners(int fight) => openOhterPlayerMain(fight);

    public void openOhterPlayerMain(int fight)
    {
        // Set before the list is asked for, since the rows take this number over as their
        // battleType when the reply is drawn.
        curOhterPlayerTypeForSys = fight;
        if (!PartnerDoor.Open())
            return;
        openOtherPlayerList(Nearby);
        // At the foundry the player can't simply leave. Pressing a row's choose button, an empty
        // reply or a failed request turns the button on again.
        closeOtherPlayerListBtn.Usable = fight != PartnerFor.Foundry;
        if (fight == PartnerFor.Foundry)
            Registry.Hud.MoveHudAside(showsFoodAndWater: true);
    }

    public void openOtherPlayerList(int tab)
    {
        // Set before the request, because Takes compares it with the tab of an incoming reply. A
        // late answer for the other tab is dropped that way.
        curOhterPlayerTabType = tab;
        updateOhterPlayerTab();
        // The old rows go at once, so that nobody from the previous tab can be chosen while the
        // new reply is awaited.
        clearOtherPlayerList();
        if (tab == Nearby)
            partnerNote.Ask(
                (hear, fail) => MyHttpUtil.getNearPlayer(hear, Lonely(fail)),
                getOtherPlayerListSucc
            );
        else
            partnerNote.Ask(
                (hear, fail) => MyHttpUtil.getFriendList(hear, random: true, FriendsShown, Lonely(fail)),
                getFriendListSucc
            );
    }

    public void clearOtherPlayerList()
    {
        Partners.Clear();
        // Partners uses this object as its sign for an empty list. While a request is running,
        // having no rows doesn't yet mean that nobody was found.
        otherPlayerNobody.Active = false;
    }

    /// <summary>Closes the list of partners. Does nothing while the button is off.</summary>
    public void closeOtherPlayerListBtnClick(SceneObject? button = null)
    {
        if (closeOtherPlayerListBtn.Usable)
            ClosePartners(button);
    }

    public void ClosePartners(SceneObject? button = null)
    {
        // When the door doesn't close, nothing below may run, or one visit to the foundry could
        // count two survivors.
        if (!PartnerDoor.Close(button))
            return;
        clearOtherPlayerList();
        partnerNote.Forget();
        if (curOhterPlayerTypeForSys != PartnerFor.Foundry)
            return;
        closeOtherPlayerListBtn.Usable = true;
        Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: false);
        // The partner of the tutorial's fight counts as a rescued survivor
        Registry.Account.addOneSurvivor();
        // Reset here for the foundry alone; after another fight the number stays until the next
        // opening.
        curOhterPlayerTypeForSys = 0;
    }

    public void meetFriendsBtnClick(SceneObject? button = null)
    {
        // Comes first, or the friends window would be closed along with the others.
        OpenWindows.CloseAllWindows();
        Util.GoToFeature(FeatureKind.Friends);
        Registry.Hud.FriendsWindow.friendTab4Click();
    }

    /// <summary>False when the player has left the tab or closed the list.</summary>
    private bool Takes(int tab) => PartnerDoor.IsOpen && curOhterPlayerTabType == tab;

    private void WirePartners()
    {
        PartnerTabs.Bind(otherPlayerTab1Click, otherPlayerTab2Click);
        closeOtherPlayerListBtn.OnClick(closeOtherPlayerListBtnClick);
        meetFriendsBtn.OnClick(meetFriendsBtnClick);
    }
}
