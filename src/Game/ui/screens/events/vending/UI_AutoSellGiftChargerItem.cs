namespace EmberWilds;

/// <summary>A gift of the vending machine's event that is bought with real money.</summary>
public sealed class UI_AutoSellGiftChargerItem : PaidPackRow
{
    protected override string Source => "售卖机充值活动";
    protected override int Purchase => PurchaseKind.VendingMachine;

    protected override void Save() => SaveUtil.saveAutoSellRechargeGiftAbout();

    // scores only advanced coupons: the bag itself scores the plain coupons that it gets
    protected override void AddToScore(CollectObj item) => Registry.VendingMachineEvent!.AddScore(item);
}
