/*
 * Shows the score ranking of the current week and fetches the final place for the first week's
 * reward. openTabBg3 writes the texts and asks the server through Ranking, and getRankSucc then
 * fills in the player's place and the rows. Separately, AskForRewardOfFirstWeek runs when the
 * window opens and passes its reply to SettleFirstWeek. The two weeks have separate boards and
 * reward families.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Day_7_Sys
{
    private const int Bands = 11,
        ShownPlaces = 100;
    private const string FirstWeekBoard = "new_server_score",
        SecondWeekBoard = "new_server_score_2";

    public SceneObject day7RankItemPb,
        day7RankRewardItemPb;

    public Grid tab3Grid_1;

    public Grid tab3Grid_2;
    public List<UI_Day7_Rank_Item> uiDay7RankItemJsList = [];
    public List<UI_Day7_Rank_Reward_Item> rankRewardRows = [];
    public Label tab_3_score_txt,
        tab_3_rank_txt,
        tab_3_dsec_txt;
    public ServerListNote rankNote;

    /// <summary>
    /// Kept after the first read, so repeated visits to the tab use the same page with its two row
    /// lists and its note.
    /// </summary>
    private RankPage<UI_Day7_Rank_Item> Ranking =>
        field ??= new(
            new(day7RankItemPb, tab3Grid_1, uiDay7RankItemJsList),
            new(day7RankRewardItemPb, tab3Grid_2, rankRewardRows),
            rankNote
        );

    public void openTabBg3()
    {
        tab_3_score_txt.Text = (IsFirstWeek ? "新服积分: " : "半月积分: ") + Score;
        // Emptied until the reply comes, so no place from an earlier visit is shown meanwhile.
        tab_3_rank_txt.Text = "";
        tab_3_dsec_txt.Text = IsFirstWeek
            ? "新服积分排名截止到第7日24:00点，第8日起登录将收到排名奖励邮件"
            : "半月积分排名截止到第14日24:00点，第15日起登录将收到排名奖励邮件";
        // The family and the board must be chosen for the same week, or the rewards shown wouldn't
        // belong to the ranking beside them.
        string family = IsFirstWeek ? "day7_rank_reward_" : "day14_rank_reward_";
        string board = IsFirstWeek ? FirstWeekBoard : SecondWeekBoard;
        Ranking.Ask(
            GdeRootUtil.Series<GDESellRootData>(family, Bands),
            (hear, fail) => MyHttpUtil.getRank(hear, board, ShownPlaces, fail),
            getRankSucc
        );
    }

    public void getRankSucc(JsonElement reply)
    {
        tab_3_rank_txt.Text = RankPage.PlaceIn(reply);
        Ranking.Fill(Ranked.Players(reply), (row, index, player) => row.init(index, player));
    }

    public void hideAllLikeBtn() => uiDay7RankItemJsList.ForEach(row => row.hideLikeBtn());

    /// <summary>Mails the player the reward for his final place in the first week's ranking.</summary>
    public void getJiFenRankSuccForMail(JsonElement reply) =>
        Registry.Player.NewServerEvent.SettleFirstWeek(reply);

    /// <summary>
    /// Asks from day 8 on, while the reward isn't noted as received. It names the first week's
    /// board outright because it runs before ShowWeek has set the week, when IsFirstWeek can't be
    /// relied on.
    /// </summary>
    private void AskForRewardOfFirstWeek()
    {
        if (Registry.ServerDay > DaysOfWeek && Registry.Player.NewServerEvent.day7_rank_reward_has_get == 0)
            MyHttpUtil.getRank(getJiFenRankSuccForMail, FirstWeekBoard, places: 1);
    }
}
