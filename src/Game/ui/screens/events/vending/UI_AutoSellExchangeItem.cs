namespace EmberWilds;

/// <summary>A row with an item that the player can get for the vending machine's coupons.</summary>
public sealed class UI_AutoSellExchangeItem : ExchangeRow
{
    private const string ForPlainCoupons = "6";

    protected override bool TakesGoldOrCoins => false;
    protected override NamesInLog Names { get; } = new(ItemsCameFrom: "售卖机兑换", TradeName: "抽奖机兑换");

    protected override string MoneyOf(string priceKind) =>
        priceKind == ForPlainCoupons ? ItemKey.ExchangeTicket : ItemKey.AdvancedExchangeTicket;

    protected override void Save() => SaveUtil.saveAutoSellChangeItemList();
}
