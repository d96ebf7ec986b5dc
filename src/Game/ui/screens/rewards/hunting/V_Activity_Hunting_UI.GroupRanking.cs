/*
 * Fills the group tab with the ranking of the player's group and its rewards. The request and the
 * reply's handler go to one RankPage, and getTeamRankSucc turns the reply into rows.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Activity_Hunting_UI
{
    /// <summary>The index of the group's tab, from 0.</summary>
    private const int GroupTab = 2;

    private const int PlayersOfGroup = 10;

    public List<UI_HuntingTeamItem> uiTeamRankList = [];

    private RankPage<UI_HuntingTeamItem> Group =>
        field ??= new(
            new(teamRankItemPb, team_grid_rank, uiTeamRankList)
            {
                Filler = teamCampfire,
                MostRowsAboveFiller = MostRowsWithCampfire,
            },
            new(teamRewardItemPb, team_grid_reward, shown: []),
            teamNote
        );

    /// <summary>
    /// The board's name holds group_id, which is -1 until the server has told the group.
    /// getThisHuntingDataSucc therefore calls this again if a new number arrives while the tab is
    /// shown.
    /// </summary>
    public void btn_team_click(SceneObject? btn = null) =>
        Group.Ask(
            Bands(HuntRanking.WithinGroup),
            (hear, fail) =>
                MyHttpUtil.getRank(hear, GroupBoard(ClacUtil.CurrentPowerSeason()), PlayersOfGroup, fail),
            getTeamRankSucc
        );

    public void getTeamRankSucc(JsonElement reply)
    {
        // The player's own place is read from the same reply as the rows.
        my_rank_txt.Text = RankPage.PlaceIn(reply);
        Group.Fill(Ranked.Players(reply), (row, index, player) => row.init(index, player));
    }

    /// <param name="powerSeason">Each row also shows its player's power in this season of the power ranking.</param>
    private string GroupBoard(int powerSeason) =>
        $"group_hunting_rank_{Registry.Account.HuntingContest.ContestId}_{group_id}_{powerSeason}";
}
