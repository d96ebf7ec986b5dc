namespace EmberWilds;

/// <summary>Something that the vending machine sells for gold or coins.</summary>
public sealed class UI_AutoSellShopItem : ExchangeRow
{
    protected override bool TakesGoldOrCoins => true;
    protected override NamesInLog Names { get; } =
        new(ItemsCameFrom: "售卖机购买", TradeName: "抽奖机购买", MoneySpentOn: "摇奖机活动购买");

    protected override void Save() => SaveUtil.saveAutoSellShopItemList();
}
