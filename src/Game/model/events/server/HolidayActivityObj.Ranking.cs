/*
 * Links the base class to the holiday event's names, saved id and score, server requests and
 * windows. Its members only pass values and calls on; the score is cut out of the candy record
 * that ReadScore reads in full.
 */
namespace EmberWilds;

public partial class HolidayActivityObj
{
    protected override ServerEventNames Names { get; } =
        new(
            Name: "节日",
            IdWhenMissing: "1",
            KeyOfRestoredId: "download_succ_holiday",
            EntryOfRestoredId: "holidayId",
            LeastRestoredScore: 1,
            RewardList: "rank",
            Ranking: "holiday_rank_",
            MailTitle: "[72EEFF]糖果排名结算！[-]",
            NameInLetter: "上期节日活动",
            MailKind: EventRankType.Holiday,
            Toast: "糖果排名奖励已发送至邮箱"
        );

    protected override string SavedId
    {
        get => SaveUtil.loadHolidayIdInfo();
        set => SaveUtil.saveHolidayIdInfo(value);
    }

    /// <summary>The saved score: the candy, which is the record's first field.</summary>
    protected override string SavedScore => SaveUtil.loadHolidayCandyChargeData().Split('_')[0];

    protected override void ForgetSave() => SaveUtil.clearHolidayActivityData();

    /// <summary>
    /// AddCandyScore passes the total of all candy here, not the latest gain.
    /// </summary>
    protected override void UploadScore(int score) =>
        MyHttpUtil.updateHolidayCandyForRank(score, resultCallback: null);

    protected override void AskForRewards(string id, string nextEventJson) =>
        MyHttpUtil.getHolidayRankReward(id, nextEventJson);

    /// <summary>
    /// Reached through the Hud, unlike the panel below; if the Hud or its window is null, nothing
    /// happens.
    /// </summary>
    protected override void ShowButton() => Registry.Hud?.HolidayWindow?.openEnterBtn();

    protected override void UpdatePanel(int page) => Registry.HolidayWindow?.updatePanel(page);
}
