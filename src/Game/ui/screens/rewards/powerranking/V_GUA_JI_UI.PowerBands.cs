/*
 * Lists the rewards for the ranges of places in the current season and tells when that season
 * ends.
 */
namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    public List<UI_Day7_Rank_Reward_Item> powerBandRows = [];

    private RowList<UI_Day7_Rank_Reward_Item> PowerBandRows =>
        field ??= new(powerRankRewardItemPb, powerRankRewardGrid, powerBandRows);

    private void ShowPowerBands()
    {
        int season = ClacUtil.CurrentPowerSeason();
        // The end is the first moment after the season, so an end at 00:00:00 becomes 23:59:59 of
        // the day before.
        string end = ClacUtil.timeToStr(ClacUtil.getPowerRankEndDay(season).AddSeconds(-1));
        tab_1_end_txt.Text = $"战力排名截止到{end}，该时间后登录游戏将收到排名奖励邮件";
        PowerBandRows.Fill(
            // The table of offers also holds the rewards of rankings
            GdeRootUtil.Series<GDESellRootData>(PowerSeason.BandsOf(season), PowerSeason.Bands),
            (row, band) => row.init(band)
        );
    }
}
