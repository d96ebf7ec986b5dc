/*
 * Fills the first tab with the ranking of the player's own zone and settles his previous season on
 * the way. AskForOwnZone clears the tab and sends the request; getMyServerRankSucc shows the
 * place, the time left and the players. It ends by asking for the player's place among all zones,
 * whose reply updates the dots of both quest tabs.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    public List<UI_Power_Rank_Item> uiPowerRankItemJsList = [];

    private RowList<UI_Power_Rank_Item> PowerRows =>
        field ??= new(powerRankItemPb, powerRankGrid, uiPowerRankItemJsList);

    private void AskForOwnZone()
    {
        // Read once and handed on with the reply, so that a reply arriving after a change of
        // season still carries the season it was asked for. PowerSeason.Settle turns such a reply
        // down.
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
        // Comes after ShowPlace has stored the own zone's place, which the dots need as well.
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
                // True only if this very call settled the season; the reward list is then drawn
                // again for the current one.
                if (PowerSeason.Settle(season, ranking))
                    ShowPowerBands();
            }
        );

    public void hideAllLikeBtn() => uiPowerRankItemJsList.ForEach(row => row.hideLikeBtn());
}
