namespace EmberWilds;

/// <summary>One offer of a shop.</summary>
public partial class ShopItemObj
{
    /// <summary>The price type of an offer for real money: its charge makes it the player's.</summary>
    public const int ForCharge = 0;

    /// <summary>The price of such an offer.</summary>
    public const int NoPrice = -1;

    /// <summary>The thing.</summary>
    public string keyStr;
    public int count,
        price;

    /// <summary>A <see cref="Currency"/>, or <see cref="ForCharge"/>.</summary>
    public int priceType;

    /// <summary>What a discount left of the price; 0 = there was none to draw.</summary>
    public float off_rate;
    public CollectObj collectObj;
    public bool hasBuy;

    /// <summary>The charge that can buy it; "0" = none.</summary>
    public string charge_key = "";

    /// <summary>The end of an offer that has one.</summary>
    public DateTime overTime;

    /// <summary>The equipment set that the piece belongs to, if it is one.</summary>
    public int eq_group_type;

    public ShopItemObj(
        string itemKey,
        int count,
        int price,
        int priceType,
        bool isSold = false,
        float shareOfFullPrice = 0,
        int setNumber = 0
    )
    {
        (keyStr, this.count, this.price, this.priceType) = (itemKey, count, price, priceType);
        (this.hasBuy, this.off_rate, this.eq_group_type) = (isSold, shareOfFullPrice, setNumber);
        collectObj = NewPiece();
    }

    /// <summary>The piece as it was saved with the offer; "" for a stack, and in saves that kept no pieces.</summary>
    public string SavedPiece
    {
        get => collectObj.HasOwnValues ? SavedThing.Text(collectObj) : "";
        set
        {
            if (value.Length > 0 && SavedThing.Read(value) is { } piece)
                collectObj = piece;
        }
    }

    private CollectObj NewPiece()
    {
        var piece = new CollectObj(keyStr, count);
        if (piece.baseData.type == ItemKind.Equipment)
            piece.GearSet = eq_group_type;
        if (piece.CountsForSet())
            piece.GearSetRecord = GdeRootUtil.getRootData<GDEEqGroupRootData>("eq_group_" + eq_group_type);
        return piece;
    }

    /// <summary>False when the item's key has left the game and something else stands in for it.</summary>
    public bool IsOfKnownItem => keyStr == StandIn || collectObj.baseData.Key != StandIn;
    private const string StandIn = ItemKey.MonsterTin;

    /// <summary>An offer for money: how it is charged, and until when it stands.</summary>
    public void SetCharge(string yuan, DateTime end) => setGVal(yuan, end);

    public void setGVal(string yuan, DateTime end) => (this.charge_key, this.overTime) = (yuan, end);

    /// <summary>The charge has arrived: the player can fetch the item.</summary>
    /// <param name="gifts">What the purchase was shown to bring along; null when that isn't known.</param>
    public bool TakeCharge(string key, string[]? gifts = null)
    {
        if (price != NoPrice || charge_key != key || gifts?.Contains(SavedThing.Text(collectObj)) == false)
            return false;
        hasBuy = true;
        return true;
    }

    public bool IsGiftFor(string key) => price == NoPrice && charge_key == key && !hasBuy;

    /// <summary>Paid for with a charge and not fetched yet: no new roll may take it away.</summary>
    public bool IsWaitingForPlayer => hasBuy && price == NoPrice;

    /// <summary>Pays and puts the item into the bag; false when there isn't enough money or the offer is gone.</summary>
    public bool buyThisItem(int shop)
    {
        if (hasBuy)
            return false;
        string comeFrom = ShopNames.Purchase(shop, Registry.IsVisiting);
        var bag = Registry.Player!.itemListObj;
        if (
            !bag.useMoney(
                price,
                priceType,
                priceType == Currency.Gold ? GoldRecord(comeFrom) : comeFrom,
                offersCharge: true
            )
        )
            return false;

        hasBuy = true;
        Announce.Toast("购买成功", seconds: 1);
        bag.Gain(collectObj, comeFrom);
        if (price == 0 && collectObj.baseData.rarity > Rarity.Blue)
            MyHttpUtil.TellEveryone(collectObj, NoticeKind.ItemGained, FreeFind());
        ShowMoney(shop);
        if (shop == ShopNames.Camp)
            CountCampPurchase();
        collectObj = NewPiece(); // the sold one is the player's, and may change
        return true;
    }

    private string GoldRecord(string comeFrom) =>
        $"{Registry.Player!.curLevel}级{comeFrom}获得{Util.ColourName(collectObj.baseData.rarity)}{collectObj.baseData.name}{collectObj.data_key}x{collectObj.count}";

    /// <summary>What everybody reads when a good thing was free.</summary>
    private string FreeFind()
    {
        string money = priceType == Currency.Coins ? "硬币" : "金币";
        return Registry.IsVisiting
            ? $"在【{Registry.HostsShelterName}】的商店以0{money}（外观特性）购得"
            : $"在商店以0{money}购得";
    }

    private static void ShowMoney(int shop)
    {
        var hud = Registry.Hud;
        if (shop == ShopNames.Guild)
            Announce.To(() => hud?.v_Guild_Shop_UI?.updateShopMoneyCount());
        else if (shop == ShopNames.Bodo)
            Announce.To(() => hud?.v_Bodo_Shop_UI?.updateShopMoneyCount());
        else
            Announce.To(() => Registry.ShelterWindows?.updateShopMoneyCount(shop));
    }

    private static void CountCampPurchase()
    {
        Registry.Player!.NewServerEvent?.CountDeed(EventQuestKind.BuyInShop);
        Registry.Player!.ThemeDays?.CountDeed(EventQuestKind.BuyInShop);
    }
}
