/*
 * Fills the ranking page with the event's score, the rewards by place and the list of players.
 * ShowRanking draws what is known locally and asks the server; getRankSucc adds the rest when the
 * reply arrives.
 */
using System.Text.Json;

namespace EmberWilds;

// The ranking of the players in an event, and what its places earn.
public abstract partial class ShopEventWindow
{
    private const int ShownPlaces = 50;

    public SceneObject rankItemPb,
        rankRewardItemPb;

    public Grid tab1Grid_1;

    public Grid tab1Grid_2;
    public List<UI_Power_Rank_Item> uiRankItemJsList = [];
    public List<UI_Day7_Rank_Reward_Item> rankRewardRows = [];

    public Label tab_1_score_txt;

    public Label tab_1_rank_txt;

    public Label tab_1_dsec_txt;
    public ServerListNote rankNote;

    protected abstract int RankKind { get; }
    protected abstract string ScoreText { get; }

    /// <summary>
    /// Created on first use and then kept, so the prefabs, grids and lists must be set before
    /// ShowRanking first runs.
    /// </summary>
    private RankPage<UI_Power_Rank_Item> Ranking =>
        field ??= new(
            new(rankItemPb, tab1Grid_1, uiRankItemJsList),
            new(rankRewardItemPb, tab1Grid_2, rankRewardRows),
            rankNote
        );

    protected void ShowRanking()
    {
        tab_1_score_txt.Text = LangUtil.getStr(ScoreText, $"{Event.Score}");
        // Emptied so that no old place is shown while the request runs.
        tab_1_rank_txt.Text = "";
        tab_1_dsec_txt.Text = "活动结束后登录游戏将收到排名奖励邮件";
        Ranking.Ask(
            Event.RewardsByPlace,
            (hear, fail) => MyHttpUtil.getRank(hear, Event.Board, ShownPlaces, fail),
            getRankSucc
        );
    }

    public void getRankSucc(JsonElement reply)
    {
        // The player's own place comes from the same reply as the list.
        tab_1_rank_txt.Text = RankPage.PlaceIn(reply);
        Ranking.Fill(Ranked.Players(reply), (row, index, player) => row.init(index, player, RankKind));
    }
}
