namespace EmberWilds;

/// <summary>A gift of the holiday event that is bought with real money.</summary>
public sealed class UI_HolidayGiftChargerItem : PaidPackRow
{
    protected override string Source => "节日充值活动";
    protected override int Purchase => PurchaseKind.Holiday;

    protected override void Save() => SaveUtil.saveHolidayRechargeGiftAbout();

    protected override void AddToScore(CollectObj item) => Registry.HolidayEvent!.AddCandyScore(item);
}
