namespace EmberWilds;

/// <summary>A row with an offer of the holiday event: for gold or coins, or for candy and horns.</summary>
public sealed class UI_HolidayExchangeItem : ExchangeRow
{
    /// <summary>What the offer takes: gold or coins in the shop, and candy or horns in barter.</summary>
    public const int Shop = 1,
        Barter = 2;

    private const string ForCandy = "4";
    private static readonly NamesInLog Purchase =
            new(ItemsCameFrom: "节日活动购买", TradeName: "节日活动购买", MoneySpentOn: "节日活动购买"),
        Exchange = new(ItemsCameFrom: "节日活动兑换", TradeName: "节日活动兑换");

    public int changeType;

    protected override bool TakesGoldOrCoins => changeType == Shop;
    protected override NamesInLog Names => TakesGoldOrCoins ? Purchase : Exchange;

    public void init(HolidayExchangeObj shown, int shopOrBarter)
    {
        changeType = shopOrBarter;
        init(shown);
    }

    protected override string MoneyOf(string priceKind) =>
        priceKind == ForCandy ? ItemKey.Candy : ItemKey.AnimalHorn;

    protected override void Save() => SaveUtil.saveHolidayChangeItemList();
}
