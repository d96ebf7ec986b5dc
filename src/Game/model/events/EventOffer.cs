namespace EmberWilds;

/// <summary>An offer of an event's shop, or a gift that comes with a purchase.</summary>
public abstract partial class EventOffer
{
    public GDESellRootData baseData;

    public ref GDESellRootData Record => ref baseData;

    /// <summary>
    /// The kind of offer: 1 = one item for the game's usual money, 2 = items that come with a purchase.
    /// For a <see cref="GiftForChargeObj"/> it is the number of the gift among those of the same price.
    /// </summary>
    public int type;

    public int can_buy_count;

    public ref int MostPurchases => ref can_buy_count;

    public int price_type;

    /// <summary>The price that is crossed out. For a paid gift: what its items are worth in gold.</summary>
    public int price1;

    /// <inheritdoc cref="price1"/>
    public ref int UsualPrice => ref price1;

    public int price2;

    public ref int AmountToPay => ref price2;

    /// <summary>
    /// The purchase that brings the gift: "c30" for 30 yuan, "c0" = free.
    /// A <see cref="GiftForChargeObj"/> holds only "30".
    /// </summary>
    public string charge_key;

    /// <inheritdoc cref="charge_key"/>
    public ref string PurchaseKey => ref charge_key;

    public List<CollectObj> chargeRewardList = [];

    public ref List<CollectObj> Content => ref chargeRewardList;

    protected EventOffer(GDESellRootData row)
    {
        Record = row;
        var terms = new SavedRecord(row.Key, row.sell_info, separator: '*');
        (type, MostPurchases, price_type) = (terms.Int(0), terms.Int(1), terms.Int(2));
        (UsualPrice, AmountToPay, PurchaseKey) = (terms.Int(3), terms.Int(4), terms.Text(5));
    }
}
