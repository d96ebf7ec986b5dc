using System.Text;
using System.Text.Json;

namespace EmberWilds;

public partial class V_Activity_Blessing_UI
{
    private const int ShownScores = 20,
        ShownPlaces = 50;
    private const float SecondsBetweenScoreLists = 10;

    public Label my_rank_txt,
        list_score_rank_txt;
    public SceneObject rank_score_btn,
        rankMain,
        rankCloseBtn,
        rankItemPb,
        rankRewardItemPb;
    public Label tab_1_title_txt,
        tab_1_score_txt;

    /// <summary>The player's own place.</summary>
    public Label tab_1_rank_txt;
    public Label tab_1_dsec_txt;

    public Grid tab1Grid_1;

    public Grid tab1Grid_2;
    public List<UI_Power_Rank_Item> uiRankItemJsList = [];
    public ServerListNote rankNote;

    /// <summary>The seconds until the game asks for the scores again.</summary>
    public float getRankLogTip = SecondsBetweenScoreLists;

    private RankPage<UI_Power_Rank_Item> Ranking =>
        field ??= new(
            new(rankItemPb, tab1Grid_1, uiRankItemJsList),
            new(rankRewardItemPb, tab1Grid_2, shown: []),
            rankNote
        );

    private WindowDoor RankDoor => new(rankMain, closeRankMain, Door.OpensOverAnother);

    public void getBlessingScoreLogData() =>
        MyHttpUtil.getTimeLimitRank(
            getScoreRankSucc,
            Registry.BlessingEvent!.Board,
            ShownScores,
            nextEventJson: ""
        );

    /// <param name="nextEventJson">Has no effect.</param>
    public void getScoreRankSucc(JsonElement reply, string nextEventJson)
    {
        my_rank_txt.Text = RankPage.PlaceIn(reply);
        var lines = new StringBuilder();
        foreach (var (index, player) in Ranked.Players(reply).Index())
            lines.Append(
                $"[FFF918]{index + 1}.{ShownName.Of(player.displayName, otherwise: "神秘组织")}[-] [44FF45]{player.rankValue}分[-]\n"
            );
        list_score_rank_txt.Text = lines.ToString();
    }

    public void openPowerRank(SceneObject? btn)
    {
        if (!RankDoor.Open())
            return;
        tab_1_title_txt.Text = "积分排行";
        tab_1_score_txt.Text = LangUtil.getStr("我的积分:{0}", $"{Registry.BlessingEvent!.curDrawScore}");
        tab_1_rank_txt.Text = "";
        tab_1_dsec_txt.Text = "活动结束后登录游戏将收到排名奖励邮件";
        Ranking.Ask(
            Registry.BlessingEvent!.listBlessingRankReward,
            (hear, fail) => MyHttpUtil.getRank(hear, Registry.BlessingEvent!.Board, ShownPlaces, fail),
            getRankSucc
        );
    }

    public void getRankSucc(JsonElement reply)
    {
        tab_1_rank_txt.Text = RankPage.PlaceIn(reply);
        Ranking.Fill(
            Ranked.Players(reply),
            (row, index, player) => row.init(index, player, EventRankType.Blessing)
        );
    }

    public void closeRankMain(SceneObject? btn = null)
    {
        if (RankDoor.Close(btn))
            Ranking.Forget();
    }

    private void RefreshScores()
    {
        if ((getRankLogTip -= Clock.RealDelta) > 0)
            return;
        getRankLogTip = SecondsBetweenScoreLists;
        getBlessingScoreLogData();
    }
}
