namespace EmberWilds;

/// <summary>Bodo's shop: seven offers a day, each with an end of its own.</summary>
public partial class Bodo_ShopService : ShopWithCharges
{
    private const string ListKey = "bodo_shop_item_list";
    private const int Offers = 7;
    private const int GoldPercent = 81;
    private const int TopCoinPrice = 1000000;
    private const int MostRefreshes = 35;

    /// <summary>
    /// Values that a caller passes in place of a VIP level, to begin the day's count of refreshes anew. <see cref="NewDay"/> also tells the
    /// window; <see cref="NewDayUnseen"/> doesn't.
    /// </summary>
    public const int NewDay = -1,
        NewDayUnseen = -2;

    /// <summary>How often the shop can be filled anew in a day, by VIP level from level 2.</summary>
    private static readonly int[] RefreshesByVip = [4, 5, 6, 8, 10, 12, 14, 17, 20, 23, 26, 30, MostRefreshes];

    /// <summary>Offers that are paid for stay until the player fetches them.</summary>
    public List<ShopItemObj> curBodoShopList = [];

    /// <summary>Whether one of the new offers ends exactly at midnight.</summary>
    public bool is24hour;

    public Bodo_ShopService() => loadCurBodoShopList();

    public void loadCurBodoShopList()
    {
        curBodoShopList.Clear();
        if (SaveUtil.ReadRecord(ListKey) is not { Length: > 0 } text)
        {
            genNewShopList(Registry.LastServerTime);
            return;
        }
        curBodoShopList = ReadOffers(
            "Bodo's shop",
            text,
            fieldOfSavedPiece: 8,
            saved => // fields 5 to 7 are this shop's own
            {
                var offer = ReadOffer(saved, setNumber: saved.Amount(7));
                offer.SetPurchaseAndEnd(yuan: saved.Text(5), end: saved.Time(6, Registry.LastServerTime));
                return offer;
            }
        );
    }

    public void saveCurBodoShopList() =>
        SaveUtil.WriteRecord(
            ListKey,
            string.Join(
                '|',
                curBodoShopList.Select(offer =>
                    $"{BeginningOfRecord(offer)},{offer.YuanOfPurchase},{ClacUtil.timeToStr(offer.EndsAt)},{offer.eq_group_type}{EndOfRecord(offer)}"
                )
            )
        );

    public void genNewShopList(DateTime curTime)
    {
        var stock = new ShopStock("bodo_shop_", rowCount: 65);
        var dayStart = ClacUtil.MidnightBefore(curTime);
        BeginRoll();
        is24hour = false;
        foreach (var (row, key, terms) in stock.DrawDifferent(Offers, byWeight: false))
            curBodoShopList.Add(getResultItem(key, terms, row.charge_key, dayStart));
        if (!is24hour && curBodoShopList.Count > 0)
            curBodoShopList[^1].EndsAt = dayStart.AddDays(1);
        saveCurBodoShopList();
        SaveUtil.saveBodoShopRefreshTime(ClacUtil.timeToStr(curTime));
    }

    public ShopItemObj getResultItem(string key, string termsInTable, string yuanOfPurchase, DateTime dayStart)
    {
        var terms = ShopTerms.Read(termsInTable);
        var (price, priceType) =
            RollChargeOffer(yuanOfPurchase) ? (ShopItemObj.ComesWithPurchase, ShopItemObj.ForCharge)
            : terms.OtherPrice > TopCoinPrice || Util.rndInt(0, 100) < GoldPercent
                ? (terms.GoldPrice, Currency.Gold)
            : (terms.OtherPrice, Currency.Coins);
        var offer = MakeOffer(key, terms.Count, price, priceType);
        int hours = Util.rndInt(20, 25);
        if (hours == 24)
            is24hour = true;
        offer.SetPurchaseAndEnd(yuanOfPurchase, dayStart.AddHours(hours));
        return offer;
    }

    public int getCountByVip(int vipLevel) =>
        RefreshesByVip[Math.Clamp(vipLevel - 2, 0, RefreshesByVip.Length - 1)];

    /// <summary>Saves and returns how often the shop can still be filled anew today.</summary>
    public int resetRefrehCount(int lastVip)
    {
        int today = getCountByVip(Util.getCurPlayerVip());
        int count = lastVip is NewDay or NewDayUnseen
            ? today
            : Math.Min(MostRefreshes, RefreshesLeft + today - getCountByVip(lastVip));
        SaveUtil.saveBodoShopRefreshCount(count);
        if (lastVip != NewDayUnseen)
            Announce.To(() => Registry.Hud?.BodoShopWindow?.ShowRefreshCount(count));
        return count;
    }

    /// <inheritdoc cref="resetRefrehCount"/>
    public int UpdateRefreshesLeft(int lastVip) => resetRefrehCount(lastVip);

    public static int RefreshesLeft => SaveUtil.loadBodoShopRefreshCount().ToWhole();
}
