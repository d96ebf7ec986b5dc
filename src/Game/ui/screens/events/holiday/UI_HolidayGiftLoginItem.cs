namespace EmberWilds;

/// <summary>The holiday's gift of the day.</summary>
public sealed class UI_HolidayGiftLoginItem : LoginGiftRow
{
    protected override string Source => "节日充值签到";

    protected override void Save() => SaveUtil.saveHolidayLoginGiftAbout();
}
