namespace EmberWilds;

/// <summary>A gift of the vending machine's event that is bought with real money.</summary>
public sealed class UI_AutoSellGiftChargerItem : PaidPackRow
{
    protected override string Source => "售卖机充值活动";
    protected override int Purchase => PurchaseKind.VendingMachine;

    protected override void Save() => SaveUtil.saveAutoSellRechargeGiftAbout();

    // counts only advanced coupons: plain coupons already count when they go into the bag
    protected override void AddToScore(CollectObj item) => Registry.VendingMachineEvent!.AddScore(item);
}
