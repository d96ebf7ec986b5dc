namespace EmberWilds;

/// <summary>One offer of a shop.</summary>
public partial class ShopItemObj
{
    /// <summary>The price type of an offer for real money: its charge makes it the player's.</summary>
    public const int ForCharge = 0;

    /// <summary>The price of such an offer.</summary>
    public const int ComesWithPurchase = -1;

    /// <summary>The thing.</summary>
    public string keyStr;

    /// <inheritdoc cref="keyStr"/>
    public ref string ItemKeyOnOffer => ref keyStr;

    /// <summary>How many of it the buyer gets.</summary>
    public int count;

    /// <summary>For all of them, in the money of <see cref="priceType"/>; 0 = free, or <see cref="ComesWithPurchase"/>.</summary>
    public int price;

    /// <summary>In the place of the share of its full price that an offer costs.</summary>
    public const float NoDiscount = 0;

    /// <summary>A <see cref="Currency"/>, or <see cref="ForCharge"/>.</summary>
    public int priceType;

    /// <summary>What a discount left of the price, or <see cref="NoDiscount"/>.</summary>
    public float off_rate;

    /// <summary>What a discount leaves of the price; 0 = there is none.</summary>
    public ref float ShareOfPriceLeft => ref off_rate;

    /// <inheritdoc cref="Item"/>
    public CollectObj collectObj;

    /// <summary>What the buyer gets, with the values that a piece of gear has been given.</summary>
    public ref CollectObj Item => ref collectObj;

    /// <inheritdoc cref="IsSold"/>
    public bool hasBuy;

    /// <summary>Paid for. What comes with a purchase still waits to be fetched then: see <see cref="IsWaitingForPlayer"/>.</summary>
    public ref bool IsSold => ref hasBuy;

    /// <summary>The charge that can buy it; "0" = none.</summary>
    public string charge_key = "";

    /// <summary>The thing comes free with a purchase of so many yuan that is made elsewhere; "0" = it has a price of its own.</summary>
    public ref string YuanOfPurchase => ref charge_key;

    /// <summary>The end of an offer that has one.</summary>
    public DateTime overTime;

    /// <inheritdoc cref="overTime"/>
    public ref DateTime EndsAt => ref overTime;

    /// <summary>The equipment set of the piece, if it has one.</summary>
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

    /// <summary>False when the item's key has left the game and something else stands in for it.</summary>
    public bool IsOfKnownItem => ItemKeyOnOffer == StandIn || Item.Record.Key != StandIn;
    private const string StandIn = ItemKey.MonsterTin;

    /// <summary>Which purchase would bring the item along, if it isn't sold, and until when the offer stands.</summary>
    public void SetPurchaseAndEnd(string yuan, DateTime end) => setGVal(yuan, end);

    public void setGVal(string yuan, DateTime end) => (this.YuanOfPurchase, this.EndsAt) = (yuan, end);

    /// <summary>The charge has arrived: the player can fetch the item.</summary>
    /// <param name="giftsShownWithPurchase">What the purchase was shown to bring along; null when that isn't known.</param>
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

    /// <summary>A purchase of so many yuan would bring it along.</summary>
    public bool IsGiftFor(string yuan) => price == ComesWithPurchase && YuanOfPurchase == yuan && !IsSold;

    /// <summary>Paid for with a charge and not fetched yet: no new roll may take it away.</summary>
    public bool IsWaitingForPlayer => IsSold && price == ComesWithPurchase;
}
