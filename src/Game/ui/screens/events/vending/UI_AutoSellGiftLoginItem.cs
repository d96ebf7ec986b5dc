namespace EmberWilds;

/// <summary>The row with the daily gift of the vending machine's event.</summary>
public sealed class UI_AutoSellGiftLoginItem : LoginGiftRow
{
    protected override string Source => "售卖机签到";

    protected override void Save() => SaveUtil.saveAutoSellLoginGiftAbout();
}
