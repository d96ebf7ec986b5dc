using System.Text.Json;

namespace EmberWilds;

/// <summary>The contest of one day: its key at the top of a hub, and the window with its ranking.</summary>
public sealed partial class V_Fun_Rank_UI : Component
{
    private const int Kinds = 4,
        Bands = 11,
        ShownPlaces = 50,
        SecondsBetweenLooks = 3;

    /// <summary>The key at the top of a hub.</summary>
    public SceneObject btn_ranking_open;
    public Label btn_ranking_open_txt;

    public SceneObject ranking_main,
        ranking_main_close_btn,
        rewardItemPb,
        rankItemPb,
        my_posion_btn;

    /// <summary>Each kind has a scene of its own.</summary>
    [Count(Kinds)]
    public SceneObject[] funSceneArr;
    public Label title_txt,
        title_time_txt,
        my_score_txt,
        my_rank_txt;
    public Grid grid_reward,
        grid_rank;
    public ScrollView scroll_rank;
    public ServerListNote rankNote;

    public List<UI_Power_Rank_Item> uiRankList = [];

    /// <summary>What the places earn.</summary>
    public List<UI_Day7_Rank_Reward_Item> bandRows = [];

    /// <summary>Seconds until the window looks for midnight again.</summary>
    public float time_tip = 1;

    /// <summary>The player's last known place; 0 for none.</summary>
    public int myZoneRankNo;

    /// <summary>The midnight that ends the contest.</summary>
    private DateTime _end;

    /// <summary>The contest whose ranking the window shows.</summary>
    private (int Id, int Kind) _shown;

    private static FunRankService Service => Registry.Account.OneDayContest;

    private WindowDoor ContestDoor =>
        new(
            ranking_main,
            rankingMainCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    private RowList<UI_Power_Rank_Item> RankRows => field ??= new(rankItemPb, grid_rank, uiRankList);
    private RowList<UI_Day7_Rank_Reward_Item> BandRows => field ??= new(rewardItemPb, grid_reward, bandRows);

    /// <summary>Shows the key while a contest runs. Also when the last one was settled, wherever the player is by then.</summary>
    public void checkShowBtn()
    {
        if (!Service.isOpen || !V_Gameing_UI_Root.HasEventKeys)
            return;
        btn_ranking_open.Active = true;
        _end = ClacUtil.NextMidnight(Registry.LastServerTime);
        if (FunContest.Of(Service.KindToday) is { } contest)
            btn_ranking_open_txt.Text = contest.Name;
        Registry.Hud.ArrangeTopKeys();
        BeginDay();
    }

    public void HideKey() => btn_ranking_open.Active = false;

    public void OnOpenRankingClick(SceneObject? btn)
    {
        Service.SettleOrOpen();
        if (!Service.isOpen || FunContest.Of(Service.KindToday) is not { } contest)
        {
            Announce.Toast("活动已经结束");
            return;
        }
        if (ContestDoor.Open())
            Show(contest);
    }

    /// <summary>Midnight has ended the contest: the next one takes its place, or its places may still be read.</summary>
    public void BeginDay()
    {
        if (!ranking_main.Active || (Service.isOpen && Service.ContestId == _shown.Id))
            return;
        if (Service.isOpen && FunContest.Of(Service.KindToday) is { } next)
            Show(next);
        else
            title_time_txt.Text = "活动已经结束";
    }

    private void Show(FunContest contest)
    {
        _shown = (Service.ContestId, contest.Kind);
        title_txt.Text = "趣味比拼-" + contest.Name;
        title_time_txt.Text = contest.Rule;
        my_score_txt.Text = contest.OwnCount;
        my_rank_txt.Text = "";
        for (int i = 0; i < Kinds; i++)
            funSceneArr[i].Active = i + 1 == contest.Kind;
        BandRows.Fill(
            GdeRootUtil.Series<GDESellRootData>(contest.BandFamily, Bands),
            (row, band) => row.init(band)
        );
        RankRows.Clear();
        string board = $"fun_rank_{_shown.Id}";
        rankNote.Ask((hear, fail) => MyHttpUtil.getRank(hear, board, ShownPlaces, fail), getRankSucc);
    }

    public void getRankSucc(JsonElement reply)
    {
        myZoneRankNo = RankRewards.PlaceIn(reply) ?? 0;
        my_posion_btn.Get<Button>().Refuses = myZoneRankNo == 0;
        my_rank_txt.Text =
            myZoneRankNo == 0 ? "我的排名: 未上榜" : LangUtil.getStr("我的排名: {0}", $"{myZoneRankNo}");
        var players = Ranked.Players(reply);
        RankRows.Fill(
            players.Index(),
            (row, player) => row.init(placeFromZero: player.Index, player.Item, EventRankType.Fun, _shown.Kind)
        );
        if (players.Count == 0)
            rankNote.Say("榜上还没有人");
    }

    public void tab_1_my_posion_btn_click(SceneObject? btn) =>
        V_GUA_JI_UI.ScrollToPlace(scroll_rank, myZoneRankNo);

    public void rankingMainCloseBtnClick(SceneObject? btn)
    {
        if (ContestDoor.Close(btn))
            rankNote.Forget();
    }

    protected override void Awake()
    {
        Registry.OneDayContestWindow = this;
        btn_ranking_open.OnClick(OnOpenRankingClick);
        ranking_main_close_btn.OnClick(rankingMainCloseBtnClick);
        my_posion_btn.OnClick(tab_1_my_posion_btn_click);
    }

    /// <summary>At midnight the key goes.</summary>
    protected override void Update()
    {
        if (!ranking_main.Active || (time_tip -= Clock.RealDelta) > 0)
            return;
        time_tip = SecondsBetweenLooks;
        if (Registry.ServerNow < _end)
            return;
        HideKey();
        Registry.Hud.ArrangeTopKeys();
    }
}
