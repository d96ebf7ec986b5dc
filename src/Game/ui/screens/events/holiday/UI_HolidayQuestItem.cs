namespace EmberWilds;

/// <summary>A quest of the holiday event, which pays candy and coins.</summary>
public sealed class UI_HolidayQuestItem : ServerQuestRow
{
    protected override string Title => "节日任务";
    protected override string Source => "节日活动任务";
    protected override (string Key, int Count)[] Prizes =>
        [(ItemKey.Candy, quest.reward_1_count), (ItemKey.Coins, quest.reward_2_count)];

    protected override void Save() => SaveUtil.saveHolidayQuestAbout();

    protected override void CloseWindow() => Registry.HolidayWindow!.holidayMainCloseBtnClick();
}
