namespace EmberWilds;

/// <summary>An offer of an event's shop, or a gift that comes with a purchase.</summary>
public abstract partial class EventOffer
{
    public GDESellRootData baseData;

    public ref GDESellRootData Record => ref baseData;

    /// <summary>1: one thing for money of the game; 2: things that come with a purchase. Gifts for charges have their own numbers.</summary>
    public int type;

    /// <summary>How often it can be bought.</summary>
    public int can_buy_count;

    /// <inheritdoc cref="can_buy_count"/>
    public ref int MostPurchases => ref can_buy_count;

    /// <summary>A <see cref="Currency"/>.</summary>
    public int price_type;

    /// <summary>The price that is crossed out.</summary>
    public int price1;

    /// <summary>The price that is crossed out; for a paid gift, what the things in it are worth in gold.</summary>
    public ref int UsualPrice => ref price1;

    /// <summary>The price to pay.</summary>
    public int price2;

    /// <inheritdoc cref="price2"/>
    public ref int AmountToPay => ref price2;

    /// <summary>Names the purchase that brings the gift.</summary>
    public string charge_key;

    /// <summary>The price of the purchase that brings it: "c30" for 30 yuan, "c0" = free. A gift for a charge holds "30".</summary>
    public ref string PurchaseKey => ref charge_key;

    /// <summary>What it holds.</summary>
    public List<CollectObj> chargeRewardList = [];

    /// <inheritdoc cref="chargeRewardList"/>
    public ref List<CollectObj> Content => ref chargeRewardList;

    protected EventOffer(GDESellRootData row)
    {
        Record = row;
        var terms = new SavedRecord(row.Key, row.sell_info, separator: '*');
        (type, MostPurchases, price_type) = (terms.Int(0), terms.Int(1), terms.Int(2));
        (UsualPrice, AmountToPay, PurchaseKey) = (terms.Int(3), terms.Int(4), terms.Text(5));
    }
}
