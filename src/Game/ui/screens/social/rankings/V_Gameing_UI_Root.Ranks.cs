using System.Text.Json;

namespace EmberWilds;

// The rankings of the shelter: six tabs, of which the third is the hall of champions
public partial class V_Gameing_UI_Root
{
    /// <summary>The tab with the hall of champions.</summary>
    private const int HallTab = 3;
    private const int TabOfAllZones = 6;

    private static readonly int[] BoardsWithScenes =
    [
        RankType.ShelterLevel,
        RankType.SeasonLevel,
        RankType.ClosestInLevel,
        RankType.Attack,
        RankType.Defence,
        RankType.Health,
    ];

    /// <summary>The window with the rankings of the shelter.</summary>
    public SceneObject uiRankMain;
    public SceneObject uiRankMyBar,
        uiRank1Bg,
        propRankBtns;

    /// <summary>The row that all rankings copy.</summary>
    public SceneObject rankItemPb;
    public SceneObject closeRankBtn,
        rankHelpBtn;

    /// <summary>The tabs: shelters, season, champions, neighbours, strength, strength in all zones.</summary>
    public SceneObject uiRankTabBtn1,
        uiRankTabBtn2,
        uiRankTabBtn3,
        uiRankTabBtn4,
        uiRankTabBtn5,
        uiRankTabBtn6;
    public SceneObject uiRankTabChooseBtn1,
        uiRankTabChooseBtn2,
        uiRankTabChooseBtn3,
        uiRankTabChooseBtn4,
        uiRankTabChooseBtn5,
        uiRankTabChooseBtn6;
    public Button propAtkBtn,
        propDefBtn,
        propHpBtn;

    /// <summary>The orange of the strength that is compared.</summary>
    [Count(3)]
    public SceneObject[] propLitArr;

    /// <summary>What the players of each board are compared by, in the order of <see cref="BoardsWithScenes"/>.</summary>
    [Count(6)]
    public SceneObject[] rankScenes;
    public Image uiRankBadge;
    public Label propAtkTxt,
        propDefTxt,
        propHpTxt,
        uiRankTitle,
        uiRankMyTxt,
        uiRankServerTxt;
    public Grid uiRankGrid;

    /// <summary>In the place of rows and champions while there are none.</summary>
    public ServerListNote uiRankNetTxt;

    /// <summary>Marks the hall, the shelters and the neighbours, in this order.</summary>
    [Count(3)]
    public SceneObject[] uiRankTabAlertPointArr;

    /// <summary>The place of the shelters among them.</summary>
    public const int SheltersDot = 1;

    /// <summary>The rows in the window with the rankings of the shelter.</summary>
    public List<UI_RankItem> uiRankItemJsList = [];

    /// <summary>Of the ranking that is shown, in this window or in <see cref="uiNormalRankMain"/>.</summary>
    public int curGetRankType = RankType.None;

    /// <summary>Strength is compared over all zones.</summary>
    public bool isMuliServerPropRank;

    /// <summary>Who has been liked since the game began, by ranking.</summary>
    public List<string> curBaseCityRankHasLikeUserArr = [],
        curPassRankHasLikeUserArr = [],
        hasLikeVornList = [],
        curKuangDongRankHasLikeUserArr = [],
        curDeepHoleRankHasLikeUserArr = [],
        curAdventureRankHasLikeUserArr = [],
        curChapterRankHasLikeUserArr = [];

    /// <summary>Likes that the server hasn't answered yet.</summary>
    public HashSet<(string Board, string Player)> likesUnderWay = [];

    private WindowDoor RankDoor =>
        new(RankingWindow, rankCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_RankItem> RankRows => field ??= new(rankItemPb, uiRankGrid, uiRankItemJsList);

    private TabBar RankTabs =>
        new(
            [uiRankTabBtn1, uiRankTabBtn2, uiRankTabBtn3, uiRankTabBtn4, uiRankTabBtn5, uiRankTabBtn6],
            [
                uiRankTabChooseBtn1,
                uiRankTabChooseBtn2,
                uiRankTabChooseBtn3,
                uiRankTabChooseBtn4,
                uiRankTabChooseBtn5,
                uiRankTabChooseBtn6,
            ]
        )
        {
            List = uiRankGrid,
        };

    private void WireRanks()
    {
        closeRankBtn.OnClick(rankCloseBtnClick);
        rankHelpBtn.OnClick(openRankHelp);
        RankTabs.Bind(
            uiRankTabBtn1Click,
            uiRankTabBtn2Click,
            uiRankTabBtn3Click,
            uiRankTabBtn4Click,
            uiRankTabBtn5Click,
            uiRankTabBtn6Click
        );
        propAtkBtn.OnClick(propAtkBtnClick);
        propDefBtn.OnClick(propDefBtnClick);
        propHpBtn.OnClick(propHpBtnClick);
        WireHall();
        WireNormalRank();
        WireVisitors();
    }

    /// <summary>Closes it when it is open.</summary>
    public void openRank()
    {
        if (!IsPastWindowChange)
            return;
        if (RankDoor.IsOpen)
        {
            rankCloseBtnClick();
            return;
        }
        if (!RankDoor.Open())
            return;
        uiRankTabBtn3Click();
        updateRankTabAlertPoint();
    }

    public void rankCloseBtnClick(SceneObject? btn = null)
    {
        if (!RankDoor.Close(btn))
            return;
        ShownRanking = RankType.None;
        uiRankNetTxt.Forget();
        RankRows.Clear();
    }

    /// <summary>The season's pass; a season that has ended is closed first.</summary>
    public void passBtnClick(SceneObject? btn = null)
    {
        Registry.OpensPassSale &= btn == null; // a pass that was used earlier, and got no answer, doesn't open its offers now
        showUiLoadingAnim();
        MyHttpUtil.getSeasonInfo();
    }

    public void openRankHelp(SceneObject? btn) => RewardWindows.ShowHelp(HelpTopic.Rankings);

    // ---- tabs

    /// <summary>Ranks the shelters by their level.</summary>
    public void uiRankTabBtn1Click(SceneObject? btn = null) =>
        ShowBoard(
            tab: 1,
            RankType.ShelterLevel,
            "避难所等级榜",
            RankingRequest("base_city_level", places: 100)
        );

    public void uiRankTabBtn2Click(SceneObject? btn) =>
        ShowBoard(
            tab: 2,
            RankType.SeasonLevel,
            "赛季排名",
            RankingRequest($"season_level_{Registry.Account.SeasonNumber}", places: 100)
        );

    /// <summary>Shows the players whose level is nearest to his.</summary>
    public void uiRankTabBtn4Click(SceneObject? btn = null) =>
        ShowBoard(tab: 4, RankType.ClosestInLevel, "附近避难所", MyHttpUtil.getNearPlayer);

    public void uiRankTabBtn5Click(SceneObject? btn) => ShowStrength(tab: 5);

    public void uiRankTabBtn6Click(SceneObject? btn) => ShowStrength(TabOfAllZones);

    /// <summary>Asks the server for the first places of the ranking that it calls by this key.</summary>
    private static Action<Action<JsonElement>, Action> RankingRequest(string key, int places) =>
        (hear, fail) => MyHttpUtil.getRank(hear, key, places, fail);

    /// <param name="tab">From 0.</param>
    public void checkRankTabShow(int tab)
    {
        RankTabs.Show(tab + 1);
        isMuliServerPropRank = tab + 1 == TabOfAllZones;
    }

    /// <summary>Turns to a tab, and asks the server for its ranking.</summary>
    private void ShowBoard(int tab, int rankType, string title, Action<Action<JsonElement>, Action> ask)
    {
        checkRankTabShow(tab - 1);
        propRankBtns.Active = false;
        AskForRanking(rankType, title, ask);
    }

    /// <summary>What was shown goes at once: it would stand under the wrong title.</summary>
    private void AskForRanking(int rankType, string title, Action<Action<JsonElement>, Action> ask)
    {
        ShownRanking = rankType;
        uiRankBadge.Art = RankBadge.Of(rankType);
        foreach (var (i, scene) in rankScenes.Index())
            scene.Active = BoardsWithScenes[i] == RankType.InOneZone(rankType);
        uiRankTitle.Text = LangUtil.getStr(title);
        Audio_Util.Play("ui_open_achieve");
        RankRows.Clear();
        uiRankMyBar.Active = false;
        uiRank1Bg.Active = rankType != RankType.Hall;
        uiRankVornBg.Active = false;
        uiRankNetTxt.Ask(ask, getRankSucc);
    }

    // ---- strength

    private void ShowStrength(int tab)
    {
        propRankBtns.Active = true;
        checkRankTabShow(tab - 1);
        propAtkBtnClick();
    }

    public void propAtkBtnClick(SceneObject? btn = null) => proBtnClick(StatKind.Attack);

    public void propDefBtnClick(SceneObject? btn) => proBtnClick(StatKind.Defence);

    public void propHpBtnClick(SceneObject? btn) => proBtnClick(StatKind.Health);

    /// <param name="stat">A <see cref="StatKind"/>.</param>
    public void proBtnClick(int stat)
    {
        for (int i = 0; i < propLitArr.Length; i++)
            propLitArr[i].Active = i + 1 == stat;
        var (key, title) = stat switch
        {
            StatKind.Attack => ("atk_rank", "攻击属性榜"),
            StatKind.Defence => ("def_rank", "防御属性榜"),
            _ => ("hp_rank", "生命属性榜"),
        };
        int first = isMuliServerPropRank ? RankType.AttackInAllZones : RankType.Attack;
        AskForRanking(
            first + stat - 1,
            isMuliServerPropRank ? "跨区" + title : title,
            RankingRequest(isMuliServerPropRank ? key + "_muli_server" : key, places: 50)
        );
    }

    // ---- the answer

    /// <summary>The server has told the ranking that is shown.</summary>
    public void getRankSucc(JsonElement reply)
    {
        if (ShownRanking == RankType.Hall)
        {
            ShowHall(reply);
            return;
        }
        if (ShownRanking is RankType.ShelterLevel or RankType.ClosestInLevel)
            LoadVisits(ShownRanking);
        uiRankMyBar.Active = true;
        uiRankMyTxt.Text =
            ShownRanking == RankType.ClosestInLevel
                ? LangUtil.getStr("我的等级: {0}", $"{Registry.Player.curLevel}")
            : reply.Text("myRankNo") is { } place and not (Ranked.NoPlace or "0")
                ? LangUtil.getStr("我的排名: {0}", place)
            : LangUtil.getStr("我的排名: 未上榜");
        uiRankServerTxt.Text = isMuliServerPropRank ? "" : ZoneNames.Of(Registry.ZoneId);
        FillRanking(RankRows, uiRankNetTxt, reply);
    }

    private void FillRanking(RowList<UI_RankItem> rows, ServerListNote note, JsonElement reply)
    {
        var players = Ranked.Players(reply);
        rows.Fill(
            players.Index(),
            (row, player) => row.init(place: player.Index + 1, ShownRanking, player.Item)
        );
        if (players.Count == 0)
            note.Say("榜上还没有人");
    }

    /// <summary>No like is left today: takes the keys from the rankings of the shelter.</summary>
    public void hideAllLikeBtn() => uiRankItemJsList.ForEach(row => row.hideLikeBtn());

    /// <summary>No visit is left today: darkens the keys that lead to other shelters.</summary>
    public void hideAllVisitBtn() => uiRankItemJsList.ForEach(row => row.hideVisitBtn());

    /// <summary>Marks the tabs on which likes or visits are left today.</summary>
    public void updateRankTabAlertPoint()
    {
        MarkVisitsAndInvitations();
        bool visits = Registry.Player.curLevel >= Consts.VisitsOpenAt;
        int[] visitsLeft = [.. SaveUtil.LoadVisitsLeft()];
        bool visitsShelters = visits && visitsLeft[0] > 0,
            visitsNeighbours = visits && visitsLeft[1] > 0;
        uiRankTabAlertPointArr[0].Active = Registry.Account.HallLikesLeft > 0;
        uiRankTabAlertPointArr[SheltersDot].Active =
            NewVisitsDot.Active || Registry.Account.ShelterLikesLeft > 0 || visitsShelters;
        uiRankTabAlertPointArr[2].Active = visitsNeighbours;
    }
}
