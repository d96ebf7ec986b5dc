namespace EmberWilds;

/// <summary>The vending machine's gift of the day.</summary>
public sealed class UI_AutoSellGiftLoginItem : LoginGiftRow
{
    protected override string Source => "售卖机签到";

    protected override void Save() => SaveUtil.saveAutoSellLoginGiftAbout();
}
