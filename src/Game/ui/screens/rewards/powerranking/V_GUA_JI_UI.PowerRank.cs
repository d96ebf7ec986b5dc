using System.Text.Json;

namespace EmberWilds;

// The contest of power: five tabs beside the ring. The first has this zone's ranking and what its places earn
public partial class V_GUA_JI_UI
{
    /// <summary>What the server calls it.</summary>
    public const string RankingOfAllZones = "power_rank_muli_server";

    private const int Tabs = 5,
        ShownPlaces = 100;
    private const float RowHeight = 92;

    public SceneObject powerRankMain,
        powerRankCloseBtn,
        powerRankItemPb,
        powerRankRewardItemPb,
        allRankItemPb,
        tab_1_my_posion_btn,
        tab_2_my_posion_btn;

    [Count(Tabs)]
    public SceneObject[] uiRankTab_Arr,
        uiRankTabChoose_Arr;
    public SceneObject tab_1_bg,
        tab_2_bg,
        tab_3_bg;

    /// <summary>The quests for the own zone's ranking.</summary>
    public PowerQuestPage tab_4_bg;

    /// <summary>The quests for the ranking of all zones.</summary>
    public PowerQuestPage tab_5_bg;

    /// <summary>The title of whichever tab is open.</summary>
    public Label tab_1_title_txt;
    public Label tab_1_dip_txt,
        tab_1_power_txt,
        tab_1_rank_txt,
        tab_1_end_txt,
        tab_2_rank_txt;
    public Grid powerRankGrid,
        powerRankRewardGrid,
        allRankGrid;
    public ScrollView powerRankScroll,
        allRankScroll;
    public ServerListNote powerRankNote,
        allRankNote;

    public List<UI_Power_Rank_Item> uiPowerRankItemJsList = [];
    public List<UI_RankItem> uiAllPowerRankItemJsList = [];
    public List<UI_Day7_Rank_Reward_Item> powerBandRows = [];

    /// <summary>Last known places; 0 for none.</summary>
    public int myZoneRankNo,
        allZoneRankNo;

    private WindowDoor PowerDoor =>
        new(
            powerRankMain,
            closeRankMain,
            Door.NotRightAfterWindowChange
                | Door.OnlyWhenNoneIsOpen
                | Door.HidesHud
                | Door.ClosesOnBackKey
                | Door.ClosesPreview
        );

    private TabBar PowerTabs =>
        new(uiRankTab_Arr, uiRankTabChoose_Arr)
        {
            Pages = [tab_1_bg, tab_2_bg, tab_3_bg, tab_4_bg.Object, tab_5_bg.Object],
        };

    private RowList<UI_Power_Rank_Item> PowerRows =>
        field ??= new(powerRankItemPb, powerRankGrid, uiPowerRankItemJsList);
    private RowList<UI_RankItem> AllPowerRows =>
        field ??= new(allRankItemPb, allRankGrid, uiAllPowerRankItemJsList);
    private RowList<UI_Day7_Rank_Reward_Item> PowerBandRows =>
        field ??= new(powerRankRewardItemPb, powerRankRewardGrid, powerBandRows);

    /// <summary>Opens the contest of power.</summary>
    public void openPowerRank(SceneObject? btn = null)
    {
        if (!PowerDoor.Open())
            return;
        Registry.Hud.btnPowerRankAlertPoint.Active = false;
        tab_1_power_txt.Text = "我的战力: " + Util.powerToStr(Registry.Player.AnnouncedPower);
        ShowPowerBands();
        OpenPowerTab(tab: 1);
    }

    public void closeRankMain(SceneObject? btn)
    {
        if (!PowerDoor.Close(btn))
            return;
        powerRankNote.Forget();
        allRankNote.Forget();
        ShowPowerDots();
    }

    /// <param name="tab">From 1.</param>
    public void OpenPowerTab(int tab)
    {
        Audio_Util.Play("ui_open_achieve");
        PowerTabs.Show(tab);
        tab_1_dip_txt.Text = "";
        switch (tab)
        {
            case 1:
                AskForOwnZone();
                break;
            case 2:
                AskForAllZones();
                break;
            case 3:
                AskForChampions();
                break;
            case 4:
                OpenQuests(tab_4_bg, PowerQuestBoard.OfOwnZone);
                break;
            case 5:
                OpenQuests(tab_5_bg, PowerQuestBoard.OfAllZones);
                break;
        }
    }

    private void OpenQuests(PowerQuestPage page, PowerQuestBoard board)
    {
        tab_1_title_txt.Text = board.Title;
        page.Open(board);
    }

    private void ShowPowerBands()
    {
        int season = ClacUtil.CurrentPowerSeason();
        string end = ClacUtil.timeToStr(ClacUtil.getPowerRankEndDay(season).AddSeconds(-1));
        tab_1_end_txt.Text = $"战力排名截止到{end}，该时间后登录游戏将收到排名奖励邮件";
        PowerBandRows.Fill(
            // The table of offers holds the rewards of the ranks, too
            GdeRootUtil.Series<GDESellRootData>(PowerSeason.BandsOf(season), PowerSeason.Bands),
            (row, band) => row.init(band)
        );
    }

    private void AskForOwnZone()
    {
        int season = ClacUtil.CurrentPowerSeason();
        tab_1_title_txt.Text = PowerSeason.Title(season);
        tab_1_rank_txt.Text = "";
        PowerRows.Clear();
        powerRankNote.Ask(
            (hear, fail) => MyHttpUtil.getRank(hear, $"power_rank_{season}", ShownPlaces, fail),
            reply => getMyServerRankSucc(reply, season)
        );
    }

    public void getMyServerRankSucc(JsonElement reply, int season)
    {
        ShowPlace(tab_1_rank_txt, reply, ref myZoneRankNo);
        tab_1_my_posion_btn.Get<Button>().Refuses = myZoneRankNo == 0;
        var end = ClacUtil.getPowerRankEndDay(ClacUtil.CurrentPowerSeason());
        tab_1_dip_txt.Text =
            Registry.LastServerTime >= end
                ? ""
                : LangUtil.getStr(
                    "距离活动结束剩余: {0}",
                    ClacUtil.DaysAndHours(end, Registry.LastServerTime)
                );
        SettleSeason(season, reply);
        var players = Ranked.Players(reply);
        PowerRows.Fill(
            players.Index(),
            (row, player) => row.init(placeFromZero: player.Index, player.Item, EventRankType.Power)
        );
        if (players.Count == 0)
            powerRankNote.Say("榜上还没有人");
        MyHttpUtil.getRank(getAllServerRankForAlert, RankingOfAllZones, places: 1);
    }

    private void SettleSeason(int season, JsonElement reply) =>
        RankRewards.SettleLast(
            board: "power_rank_",
            Registry.Account.LatestPowerSeason,
            season,
            reply,
            ranking =>
            {
                if (PowerSeason.Settle(season, ranking))
                    ShowPowerBands();
            }
        );

    public void getAllServerRankForAlert(JsonElement reply) =>
        ShowPowerDots(myZoneRank: AsBefore, allZoneRank: RankRewards.PlaceIn(reply) ?? AsBefore);

    private void AskForAllZones()
    {
        tab_1_title_txt.Text = "跨区战力榜";
        tab_2_rank_txt.Text = "";
        AllPowerRows.Clear();
        allRankNote.Ask(
            (hear, fail) => MyHttpUtil.getRank(hear, RankingOfAllZones, ShownPlaces, fail),
            getAllServerRankSucc
        );
    }

    public void getAllServerRankSucc(JsonElement reply)
    {
        ShowPlace(tab_2_rank_txt, reply, ref allZoneRankNo);
        tab_2_my_posion_btn.Get<Button>().Refuses = allZoneRankNo == 0;
        var players = Ranked.Players(reply);
        AllPowerRows.Fill(
            players.Index(),
            (row, player) => row.init(place: player.Index + 1, RankType.PowerInAllZones, player.Item)
        );
        if (players.Count == 0)
            allRankNote.Say("榜上还没有人");
    }

    private static void ShowPlace(Label label, JsonElement reply, ref int known)
    {
        if (RankRewards.PlaceIn(reply) is not { } place)
        {
            label.Text = "我的排名: 未上榜";
            return;
        }
        known = place;
        label.Text = LangUtil.getStr("我的排名: {0}", $"{place}");
    }

    /// <summary>The day's likes are spent.</summary>
    public void hideAllLikeBtn() => uiPowerRankItemJsList.ForEach(row => row.hideLikeBtn());

    public void tab_1_my_posion_btn_click(SceneObject? btn) => ScrollToPlace(powerRankScroll, myZoneRankNo);

    public void tab_2_my_posion_btn_click(SceneObject? btn) => ScrollToPlace(allRankScroll, allZoneRankNo);

    /// <summary>A place beyond the list leads to its end.</summary>
    /// <param name="place">0 = none.</param>
    public static void ScrollToPlace(ScrollView list, int place)
    {
        if (place < 1)
            Announce.Toast("你还没有上榜", seconds: 1);
        else
            // Cells count from 1, so the one above his stands at the top
            Util.scroll(
                list,
                firstCell: Math.Clamp(place - 1, 1, ShownPlaces),
                RowHeight,
                ScrollDirection.vertical
            );
    }

    private void WirePowerRank()
    {
        powerRankCloseBtn.OnClick(closeRankMain);
        PowerTabs.Bind(OpenPowerTab);
        tab_1_my_posion_btn.OnClick(tab_1_my_posion_btn_click);
        tab_2_my_posion_btn.OnClick(tab_2_my_posion_btn_click);
        WireChampions();
    }
}
