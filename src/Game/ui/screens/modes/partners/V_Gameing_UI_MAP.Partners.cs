namespace EmberWilds;

// The list from which the player picks somebody to fight beside him
public partial class V_Gameing_UI_MAP
{
    /// <summary>The list of players who may fight beside him.</summary>
    public SceneObject uiOtherPlayerListMain;
    public SceneObject uiOtherPlayerGrid,
        otherPlayerItemPb,
        otherPlayerNobody,
        otherPlayerTab1,
        otherPlayerTab2,
        otherPlayerTab1Choose,
        otherPlayerTab2Choose;
    public Button closeOtherPlayerListBtn;

    /// <summary>Leads to players whom he may like to meet.</summary>
    public Button meetFriendsBtn;

    /// <summary>A <see cref="PartnerFor"/>; 0 = none.</summary>
    public int curOhterPlayerTypeForSys;

    private WindowDoor PartnerDoor =>
        new(uiOtherPlayerListMain, closeOtherPlayerListBtnClick, Door.ClosesOnBackKey);

    private int Fight => curOhterPlayerTypeForSys;

    /// <summary>Opens the list of players who may come along.</summary>
    public void OpenPartners(int fight) => openOhterPlayerMain(fight);

    public void openOhterPlayerMain(int fight)
    {
        curOhterPlayerTypeForSys = fight;
        if (!PartnerDoor.Open())
            return;
        openOtherPlayerList(Nearby);
        closeOtherPlayerListBtn.Usable = fight != PartnerFor.Foundry;
        if (fight == PartnerFor.Foundry)
            Registry.Hud.MoveHudAside(showsFoodAndWater: true);
    }

    public void openOtherPlayerList(int tab)
    {
        curOhterPlayerTabType = tab;
        updateOhterPlayerTab();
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
        otherPlayerNobody.Active = false;
    }

    /// <summary>The back key comes here too: the foundry's helper has to be chosen, whichever way the player wants out.</summary>
    public void closeOtherPlayerListBtnClick(SceneObject? button = null)
    {
        if (closeOtherPlayerListBtn.Usable)
            ClosePartners(button);
    }

    /// <summary>Closes the list of players who may fight beside him, whether he has chosen or not.</summary>
    public void ClosePartners(SceneObject? button = null)
    {
        if (!PartnerDoor.Close(button))
            return;
        clearOtherPlayerList();
        partnerNote.Forget();
        if (curOhterPlayerTypeForSys != PartnerFor.Foundry)
            return;
        closeOtherPlayerListBtn.Usable = true;
        Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: false);
        // The tutorial's helper counts as rescued
        Registry.Account.addOneSurvivor();
        curOhterPlayerTypeForSys = 0;
    }

    /// <summary>The fight can wait: whom he meets now may come along next time.</summary>
    public void meetFriendsBtnClick(SceneObject? button = null)
    {
        OpenWindows.CloseAllWindows();
        Util.GoToFeature(FeatureKind.Friends);
        Registry.Hud.FriendsWindow.friendTab4Click();
    }

    /// <summary>A reply that comes after its tab was left, or after the list was closed, is dropped.</summary>
    private bool Takes(int tab) => PartnerDoor.IsOpen && curOhterPlayerTabType == tab;

    private void WirePartners()
    {
        PartnerTabs.Bind(otherPlayerTab1Click, otherPlayerTab2Click);
        closeOtherPlayerListBtn.OnClick(closeOtherPlayerListBtnClick);
        meetFriendsBtn.OnClick(meetFriendsBtnClick);
    }
}
