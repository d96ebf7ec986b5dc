/*
 * Fills the second tab with the ranking of all zones: AskForAllZones clears the old rows and sends
 * the request, and getAllServerRankSucc shows the place and the players.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    public const string RankingOfAllZones = "power_rank_muli_server";

    public List<UI_RankItem> uiAllPowerRankItemJsList = [];

    private RowList<UI_RankItem> AllPowerRows =>
        field ??= new(allRankItemPb, allRankGrid, uiAllPowerRankItemJsList);

    /// <summary>
    /// Handles the small request that the own zone's tab sends, touching only the dots. A reply
    /// without a place passes AsBefore, which keeps the place known so far.
    /// </summary>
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
        // ShowPlace leaves allZoneRankNo alone when the reply has no place, so the button goes by
        // the last known one.
        tab_2_my_posion_btn.Get<Button>().Refuses = allZoneRankNo == 0;
        var players = Ranked.Players(reply);
        AllPowerRows.Fill(
            players.Index(),
            (row, player) => row.init(place: player.Index + 1, RankType.PowerInAllZones, player.Item)
        );
        if (players.Count == 0)
            allRankNote.Say("榜上还没有人");
    }
}
