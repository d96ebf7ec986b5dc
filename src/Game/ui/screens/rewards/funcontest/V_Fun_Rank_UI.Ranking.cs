/*
 * Fills the contest window with the rules, the player's count, the reward bands and the ranking.
 * Show remembers the contest in _shown, fills the bands at once and asks the server for the board;
 * getRankSucc adds the players and the player's own place when the reply comes. BeginDay compares
 * _shown with the service to see whether the contest has changed.
 */
using System.Text.Json;

namespace EmberWilds;

public sealed partial class V_Fun_Rank_UI
{
    public Grid grid_reward,
        grid_rank;
    public ScrollView scroll_rank;
    public ServerListNote rankNote;

    public List<UI_Power_Rank_Item> uiRankList = [];

    public List<UI_Day7_Rank_Reward_Item> bandRows = [];

    /// <summary>The player's last known place; 0 for none.</summary>
    public int myZoneRankNo;

    private (int Id, int Kind) _shown;

    private RowList<UI_Power_Rank_Item> RankRows => field ??= new(rankItemPb, grid_rank, uiRankList);
    private RowList<UI_Day7_Rank_Reward_Item> BandRows => field ??= new(rewardItemPb, grid_reward, bandRows);

    private void Show(FunContest contest)
    {
        _shown = (Service.ContestId, contest.Kind);
        title_txt.Text = "趣味比拼-" + contest.Name;
        title_time_txt.Text = contest.Rule;
        my_score_txt.Text = contest.OwnCount;
        my_rank_txt.Text = "";
        // Kinds count from 1 and the array from 0, so kind 3 lights entry 2.
        for (int i = 0; i < Kinds; i++)
            funSceneArr[i].Active = i + 1 == contest.Kind;
        BandRows.Fill(
            GdeRootUtil.Series<GDESellRootData>(contest.BandFamily, Bands),
            (row, band) => row.init(band)
        );
        // Together with the emptied rank text, this keeps the last contest's places off the screen
        // while the reply is awaited.
        RankRows.Clear();
        string board = $"fun_rank_{_shown.Id}";
        rankNote.Ask((hear, fail) => MyHttpUtil.getRank(hear, board, ShownPlaces, fail), getRankSucc);
    }

    public void getRankSucc(JsonElement reply)
    {
        // A reply without a place gives 0, which makes the button to one's own place refuse.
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
}
