namespace EmberWilds;

/// <summary>Something that the vending machine sells for gold or coins.</summary>
public sealed class UI_AutoSellShopItem : ExchangeRow
{
    protected override bool IsShop => true;
    protected override DealNames Names { get; } =
        new(Source: "售卖机购买", Deal: "抽奖机购买", Purpose: "摇奖机活动购买");

    protected override void Save() => SaveUtil.saveAutoSellShopItemList();
}
