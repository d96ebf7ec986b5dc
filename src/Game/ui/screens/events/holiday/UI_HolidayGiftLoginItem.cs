namespace EmberWilds;

/// <summary>The row with the daily gift of the holiday event.</summary>
public sealed class UI_HolidayGiftLoginItem : LoginGiftRow
{
    protected override string Source => "节日充值签到";

    protected override void Save() => SaveUtil.saveHolidayLoginGiftAbout();
}
