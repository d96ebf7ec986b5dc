namespace EmberWilds;

public partial class ShopItemObj
{
    /// <summary>The <see cref="priceType"/> of an offer that comes with a purchase for real money.</summary>
    public const int ForCharge = 0;

    /// <summary>The <see cref="price"/> of an offer that comes with a purchase for real money.</summary>
    public const int ComesWithPurchase = -1;

    public string keyStr;

    public ref string ItemKeyOnOffer => ref keyStr;

    public int count;

    /// <summary>
    /// The price for the whole <see cref="count"/> in the money of <see cref="priceType"/>, or
    /// <see cref="ComesWithPurchase"/>. 0 = free.
    /// </summary>
    public int price;

    public const float NoDiscount = 0;

    /// <summary>The money in which the price is given: a <see cref="Currency"/>, or <see cref="ForCharge"/>.</summary>
    public int priceType;

    /// <summary>The share of the full price that a discounted offer costs, or <see cref="NoDiscount"/>.</summary>
    public float off_rate;

    /// <inheritdoc cref="off_rate"/>
    public ref float ShareOfPriceLeft => ref off_rate;

    /// <inheritdoc cref="Item"/>
    public CollectObj collectObj;

    /// <summary>The item on offer.</summary>
    public ref CollectObj Item => ref collectObj;

    /// <inheritdoc cref="IsSold"/>
    public bool hasBuy;

    /// <summary>Whether the offer was bought.</summary>
    public ref bool IsSold => ref hasBuy;

    /// <summary>
    /// The price in yuan of the purchase that brings the item along. It counts only while <see cref="price"/> is
    /// <see cref="ComesWithPurchase"/>.
    /// </summary>
    public string charge_key = "";

    /// <inheritdoc cref="charge_key"/>
    public ref string YuanOfPurchase => ref charge_key;

    public DateTime overTime;

    public ref DateTime EndsAt => ref overTime;

    public int eq_group_type;

    public ShopItemObj(
        string itemKey,
        int count,
        int price,
        int priceType,
        bool isSold = false,
        float shareOfFullPrice = NoDiscount,
        int setNumber = 0
    )
    {
        (ItemKeyOnOffer, this.count, this.price, this.priceType) = (itemKey, count, price, priceType);
        (IsSold, ShareOfPriceLeft, this.eq_group_type) = (isSold, shareOfFullPrice, setNumber);
        Item = NewPiece();
    }

    /// <summary>The piece as it was saved with the offer; "" for a stack, and in saves that kept no pieces.</summary>
    public string SavedPiece
    {
        get => Item.HasOwnValues ? SavedThing.Text(Item) : "";
        set
        {
            if (value.Length > 0 && SavedThing.Read(value) is { } piece)
                Item = piece;
        }
    }

    private CollectObj NewPiece()
    {
        var piece = new CollectObj(ItemKeyOnOffer, count);
        if (piece.Record.type == ItemKind.Equipment)
            piece.GearSet = eq_group_type;
        if (piece.CountsForSet())
            piece.GearSetRecord = GdeRootUtil.getRootData<GDEEqGroupRootData>("eq_group_" + eq_group_type);
        return piece;
    }

    /// <summary>Whether the game still knows the item's key.</summary>
    public bool IsOfKnownItem => ItemKeyOnOffer == StandIn || Item.Record.Key != StandIn;
    private const string StandIn = ItemKey.MonsterTin;

    public void SetPurchaseAndEnd(string yuan, DateTime end) => setGVal(yuan, end);

    public void setGVal(string yuan, DateTime end) => (this.YuanOfPurchase, this.EndsAt) = (yuan, end);

    /// <summary>Marks the item as paid for if this purchase brings it along.</summary>
    /// <param name="giftsShownWithPurchase">
    /// The gifts that the player was promised with the purchase; null when that isn't known.
    /// </param>
    public bool TakeCharge(string yuan, string[]? giftsShownWithPurchase = null)
    {
        if (
            price != ComesWithPurchase
            || YuanOfPurchase != yuan
            || giftsShownWithPurchase?.Contains(SavedThing.Text(Item)) == false
        )
            return false;
        IsSold = true;
        return true;
    }

    public bool IsGiftFor(string yuan) => price == ComesWithPurchase && YuanOfPurchase == yuan && !IsSold;

    /// <summary>Whether the item came with a purchase and isn't fetched yet. A refresh must not take it away.</summary>
    public bool IsWaitingForPlayer => IsSold && price == ComesWithPurchase;
}
