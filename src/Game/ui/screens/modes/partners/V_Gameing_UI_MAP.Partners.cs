using System.Text.Json;

namespace EmberWilds;

// The list from which the player picks somebody to fight beside him
public partial class V_Gameing_UI_MAP
{
    private const int Nearby = 1,
        Friends = 2,
        FriendsShown = 6;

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
    public ServerListNote partnerNote;
    public ScrollView otherPlayerScrollView;
    public Grid otherPlayerGrid;

    /// <summary>A <see cref="PartnerFor"/>; 0 = none.</summary>
    public int curOhterPlayerTypeForSys;

    /// <summary><see cref="Nearby"/> or <see cref="Friends"/>.</summary>
    public int curOhterPlayerTabType = Nearby;

    /// <summary>The players who may fight beside him.</summary>
    public List<UI_OtherPlayerItem> uiOtherPlayerItemJsList = [];

    private WindowDoor PartnerDoor =>
        new(uiOtherPlayerListMain, closeOtherPlayerListBtnClick, Door.ClosesOnBackKey);

    private TabBar PartnerTabs =>
        new([otherPlayerTab1, otherPlayerTab2], [otherPlayerTab1Choose, otherPlayerTab2Choose])
        {
            List = otherPlayerGrid,
        };

    private int Fight => curOhterPlayerTypeForSys;

    private RowList<UI_OtherPlayerItem> Partners =>
        field ??= new(otherPlayerItemPb, otherPlayerGrid, uiOtherPlayerItemJsList)
        {
            Empty = otherPlayerNobody,
        };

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

    /// <summary>Shows players of about his level.</summary>
    public void otherPlayerTab1Click(SceneObject? button = null) => ChoosePartnerTab(Nearby);

    /// <summary>Shows his friends.</summary>
    public void otherPlayerTab2Click(SceneObject? button = null) => ChoosePartnerTab(Friends);

    public void updateOhterPlayerTab()
    {
        if (curOhterPlayerTabType is Nearby or Friends)
            PartnerTabs.Show(curOhterPlayerTabType);
    }

    public void getOtherPlayerListSucc(JsonElement reply)
    {
        if (Takes(Nearby))
            ShowPartners(
                reply.List<RankDataForOnePlayer>("rank"),
                (row, player) => row.init(player, friend: null, Fight)
            );
    }

    public void getFriendListSucc(JsonElement reply)
    {
        if (Takes(Friends))
            ShowPartners(
                reply.List<FriendPlayer>("list"),
                (row, friend) => row.init(ranked: null, friend, Fight)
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

    /// <summary>Without an answer there is nobody to choose either: the foundry lets him go on alone.</summary>
    private Action Lonely(Action failed) =>
        () =>
        {
            closeOtherPlayerListBtn.Usable = true;
            failed();
        };

    private void ChoosePartnerTab(int tab)
    {
        if (PartnerDoor.IsOpen)
            openOtherPlayerList(tab);
    }

    private void ShowPartners<T>(List<T> players, Action<UI_OtherPlayerItem, T> draw)
    {
        Audio_Util.Play("ui_open_achieve");
        int look = V_OtherPlayer.DrawLook();
        Partners.Fill(
            players,
            (row, player) =>
            {
                draw(row, player);
                row.ShowLook(look);
                look = Fight == PartnerFor.Foundry ? look : look % V_OtherPlayer.LookCount + 1; // neighbours differ
            }
        );
        meetFriendsBtn.Object.Active = curOhterPlayerTabType == Friends && Fight != PartnerFor.Foundry;
        closeOtherPlayerListBtn.Usable |= players.Count == 0; // nobody to choose: the foundry lets him go on alone
    }

    private void WirePartners()
    {
        PartnerTabs.Bind(otherPlayerTab1Click, otherPlayerTab2Click);
        closeOtherPlayerListBtn.OnClick(closeOtherPlayerListBtnClick);
        meetFriendsBtn.OnClick(meetFriendsBtnClick);
    }
}
