/*
 * Loads, fills and saves the guild shop's list of offers. The constructor reads the saved list or,
 * without one, has genNewShopList draw it, and getResultItem gives each drawn item its price and
 * currency. Changes stay in memory until saveCurGuildShopList writes the record: delOne and
 * checkDoCharge call it themselves, clearByRefresh doesn't.
 */
namespace EmberWilds;

/// <summary>
/// The guild's shop: six offers, for gold, for the points that a member has earned, or with a purchase.
/// </summary>
public partial class Guild_ShopService : ShopWithCharges
{
    private const string ListKey = "guild_shop_item_list";
    private const int Offers = 6,
        RefreshesADay = 2;
    private const int GoldPercent = 51;

    public List<ShopItemObj> curGuildShopList = [];

    public Guild_ShopService() => loadCurShopList();

    public void loadCurShopList()
    {
        // A missing or empty record means that there are no offers to read, so the shop is filled,
        // and thereby saved, at once.
        if (SaveUtil.ReadRecord(ListKey) is not { Length: > 0 } text)
        {
            genNewShopList();
            return;
        }
        curGuildShopList = ReadOffers(
            "guild shop",
            text,
            fieldOfSavedPiece: 8,
            saved => // fields 5 to 7 are this shop's own
            {
                var offer = ReadOffer(saved, setNumber: saved.Amount(6));
                // The record holds no end for an offer, so the server's time fills the place.
                offer.SetPurchaseAndEnd(yuan: saved.Text(5), end: Registry.LastServerTime);
                return offer;
            }
        );
    }

    /// <summary>
    /// The word null takes up field 7, so that the saved piece stays at field 8, where
    /// loadCurShopList looks for it.
    /// </summary>
    public void saveCurGuildShopList() =>
        SaveUtil.WriteRecord(
            ListKey,
            string.Join(
                '|',
                curGuildShopList.Select(offer =>
                    $"{BeginningOfRecord(offer)},{offer.YuanOfPurchase},{offer.eq_group_type},null{EndOfRecord(offer)}"
                )
            )
        );

    /// <summary>Fills the shop anew.</summary>
    public void genNewShopList()
    {
        var stock = new ShopStock("guild_shop_", rowCount: 30);
        BeginRoll();
        // Offers that wait for the player stay and come on top of the new ones: with two waiting,
        // six draws make eight.
        curGuildShopList.RemoveAll(offer => !offer.IsWaitingForPlayer);
        foreach (var (row, key, terms) in stock.DrawDifferent(Offers, byWeight: false))
            curGuildShopList.Add(getResultItem(key, terms, row.charge_key));
        saveCurGuildShopList();
    }

    public ShopItemObj getResultItem(string key, string termsInTable, string yuanOfPurchase)
    {
        var terms = ShopTerms.Read(termsInTable);
        // The purchase is tried first, since such an offer takes a fixed price in place of the
        // table's. Otherwise a draw below 51 picks gold, and the rest cost guild points.
        var (price, priceType) =
            RollChargeOffer(yuanOfPurchase) ? (ShopItemObj.ComesWithPurchase, ShopItemObj.ForCharge)
            : Util.rndInt(0, 100) < GoldPercent ? (terms.GoldPrice, Currency.Gold)
            : (terms.OtherPrice, Currency.GuildPoints);
        var offer = MakeOffer(key, terms.Count, price, priceType);
        offer.SetPurchaseAndEnd(yuanOfPurchase, Registry.LastServerTime);
        return offer;
    }

    /// <summary>
    /// Sets the count back to 2 whatever was left of it, and returns what it saved.
    /// </summary>
    public int resetRefrehCount()
    {
        SaveUtil.saveGuildShopRefreshCount(RefreshesADay);
        return RefreshesADay;
    }

    public void clearByRefresh() => curGuildShopList.RemoveAll(offer => !offer.IsSold);

    public void delOne(ShopItemObj itemObj)
    {
        curGuildShopList.Remove(itemObj);
        saveCurGuildShopList();
    }

    /// <param name="giftsShownWithPurchase">
    /// The gifts that the player was promised with the purchase. If this is null, all gifts for a purchase of
    /// that price count as paid for.
    /// </param>
    public void checkDoCharge(string yuan, string[]? giftsShownWithPurchase = null)
    {
        // Uses Count because TakeCharge has to run on every offer to mark it; Any would stop at
        // the first match.
        if (curGuildShopList.Count(offer => offer.TakeCharge(yuan, giftsShownWithPurchase)) == 0)
            return;
        saveCurGuildShopList();
        Announce.To(() => Registry.Hud?.GuildShopWindow?.updateByCharge());
    }
}
