/*
 * Holds what the three rankings share and fills the tab of all hunters. Each ranking has a
 * RankPage that takes the request, the reward bands and the rows; ForgetRankings drops all three
 * when the window closes. The reply for all hunters also sets myZoneRankNo, which the button to
 * the player's own place depends on.
 */
using System.Text.Json;

namespace EmberWilds;

// What the rankings of the hunt share, and the ranking of all hunters
public partial class V_Activity_Hunting_UI
{
    private const int ShownPlayers = 100;

    private const int MostRowsWithCampfire = 3;

    public SceneObject personalRankItemPb,
        personalRewardItemPb,
        guildRankItemPb,
        guildRewardItemPb,
        teamRankItemPb,
        teamRewardItemPb;
    public Grid personal_grid_rank,
        personal_grid_reward,
        guild_grid_rank,
        guild_grid_reward,
        team_grid_rank,
        team_grid_reward;
    public ScrollView personal_scroll_rank;
    public ServerListNote personalNote,
        guildNote,
        teamNote;

    public SceneObject tab_1_my_posion_btn;
    public SceneObject personalCampfire,
        guildCampfire,
        teamCampfire;
    public List<UI_Power_Rank_Item> uiPersonalRankList = [];

    /// <summary>The player's place among all hunters; 0 while it isn't known.</summary>
    public int myZoneRankNo;

    /// <summary>
    /// Built on first use and then kept, so Ask, Fill and Forget work on the same page.
    /// </summary>
    private RankPage<UI_Power_Rank_Item> Players =>
        field ??= new(
            new(personalRankItemPb, personal_grid_rank, uiPersonalRankList)
            {
                Filler = personalCampfire,
                MostRowsAboveFiller = MostRowsWithCampfire,
            },
            new(personalRewardItemPb, personal_grid_reward, shown: []),
            personalNote
        );

    private static int TotalScore =>
        Registry.Account.HuntingContest.day_1_score + Registry.Account.HuntingContest.day_2_score;

    public void btn_personal_click(SceneObject? btn) =>
        Players.Ask(
            Bands(HuntRanking.Hunters),
            (hear, fail) =>
                MyHttpUtil.getRank(
                    hear,
                    $"hunting_rank_{Registry.Account.HuntingContest.ContestId}",
                    ShownPlayers,
                    fail
                ),
            getPersonalRankSucc
        );

    public void getPersonalRankSucc(JsonElement reply)
    {
        my_rank_txt.Text = RankPage.PlaceIn(reply);
        // A reply without a place leaves the earlier one standing, so the button refuses only
        // while the place is 0.
        myZoneRankNo = RankRewards.PlaceIn(reply) ?? myZoneRankNo;
        tab_1_my_posion_btn.Get<Button>().Refuses = myZoneRankNo == 0;
        // Reports today's best score whenever this ranking arrives, unless the hunt is closed or
        // both days' scores add up to 0. The rows below come from the reply already at hand, so
        // they can't reflect this call.
        if (TotalScore > 0 && Registry.Account.HuntingContest.isOpen)
            MyHttpUtil.updateHuntingRank(Registry.Account.HuntingContest.BestToday);
        Players.Fill(
            Ranked.Players(reply),
            (row, index, player) => row.init(index, player, EventRankType.Hunting)
        );
    }

    public void tab_1_my_posion_btn_click(SceneObject? btn) =>
        V_GUA_JI_UI.ScrollToPlace(personal_scroll_rank, myZoneRankNo);

    /// <summary>
    /// Between two hunts there is no kind, and the list of rewards is empty.
    /// </summary>
    private static IEnumerable<GDESellRootData> Bands(int ranking) => HuntKind.Current?.Bands(ranking) ?? [];

    private void ForgetRankings()
    {
        Players.Forget();
        Guilds.Forget();
        Group.Forget();
    }
}
