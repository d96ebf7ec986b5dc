/*
 * Rolls, saves and reloads the offers of the shelter's shop. genNewShopList draws rows from
 * ShopStock, getResultItem turns each into an offer with its money and price, and Discount.Apply
 * then works on the finished offer. The own list and the visited one go through the same steps,
 * but only the own one is written to the save. The constructor reads the saved list back, so the
 * format in saveCurShopList and the field numbers in loadCurShopList must change together.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The shelter's shop: the player's own, and the shop of a shelter that he visits, which is never saved.</summary>
public partial class ShopService : Shop
{
    private const string ListKey = "cur_shop_item_list",
        RefreshKey = "cur_shop_refresh_time";

    private const int OffersOfRoomySkin = 2;
    private const int GoldOffers = 2;
    private const int TopFreeGold = 399,
        TopFreeCoins = 69999;

    public List<ShopItemObj> curShopList = [];

    public List<ShopItemObj> curOtherPlayerShopList = [];

    /// <summary>Factors of a <see cref="Discount"/>. The first four are for gold only, so their order matters.</summary>
    public float[] rate_pool = [0.65f, 0.67f, 0.69f, 0.73f, 0.77f, 0.81f, 0.85f, 0.91f, 1, 1];

    /// <summary>
    /// Worked out at each read, so a change of skin counts from the next roll; offers already in
    /// the list stay as they are.
    /// </summary>
    public int shopItemCount =>
        Consts.const_shop_item_count
        + (Skins.HasBonus(SkinGroup.Shop, ShopLook.FreeForGoldAndRoomy) ? OffersOfRoomySkin : 0);

    public ShopService() => loadCurShopList();

    /// <summary>
    /// Fields 5 and 6 are the share and the set number that saveCurShopList writes after the
    /// beginning of the record; the saved piece follows as field 7.
    /// </summary>
    public void loadCurShopList() =>
        curShopList = ReadOffers(
            "shelter shop",
            SaveUtil.ReadRecord(ListKey),
            fieldOfSavedPiece: 7,
            saved => ReadOffer(saved, setNumber: saved.Amount(6), shareOfFullPrice: saved.Float(5))
        );

    /// <summary>
    /// The invariant culture matters because commas part the fields: a share of 0.65 written as
    /// "0,65" would shift all the fields after it.
    /// </summary>
    public void saveCurShopList() =>
        SaveUtil.WriteRecord(
            ListKey,
            string.Join(
                '|',
                curShopList.Select(offer =>
                    string.Create(
                        CultureInfo.InvariantCulture,
                        $"{BeginningOfRecord(offer)},{offer.ShareOfPriceLeft},{offer.eq_group_type}{EndOfRecord(offer)}"
                    )
                )
            )
        );

    public void saveRefreshTime(DateTime overTime) =>
        SaveUtil.WriteRecord(RefreshKey, ClacUtil.timeToStr(overTime));

    public string getRefreshTime() => SaveUtil.ReadRecord(RefreshKey);

    /// <summary>
    /// Empties the chosen list and refills it in place, so whoever holds that list sees the new
    /// offers.
    /// </summary>
    public void genNewShopList(bool isOwn)
    {
        var stock = new ShopStock("shop_set_", rowCount: 50);
        var offers = isOwn ? curShopList : curOtherPlayerShopList;
        offers.Clear();
        foreach (var (row, key, terms) in stock.DrawDifferent(shopItemCount, byWeight: true))
        {
            // The gold offers are counted in the list being filled, so each offer must be added
            // before the next one is made.
            var offer = getResultItem(row, key, terms, offers.Count(o => o.priceType == Currency.Gold));
            Discount.Apply(offer, rate_pool);
            offers.Add(offer);
        }
        if (isOwn)
            saveCurShopList();
    }

    public ShopItemObj getResultItem(
        GDEShopRootData shopSet,
        string key,
        string termsInTable,
        int goldOffersSoFar
    )
    {
        var terms = ShopTerms.Read(termsInTable);
        // The limit holds only for chances below 100. With two gold offers in the list, an item
        // with a chance of 60 goes for coins, while one with 100 is still for gold.
        bool isGold = terms.IsForGold(goldOffersSoFar, GoldOffers);
        int price = isGold ? terms.GoldPrice : terms.OtherPrice;
        // The limits include their own value: 399 gold can become free, 400 can't. The money has
        // to be chosen first, since both the limit and the chance depend on it.
        bool canBeFree = shopSet.charge_key != "no_free" && price <= (isGold ? TopFreeGold : TopFreeCoins);
        if (canBeFree && FreeChance(isGold) > Util.rndFloat(0, 1))
            price = 0;
        return MakeOffer(key, terms.Count, price, isGold ? Currency.Gold : Currency.Coins);
    }

    private static SkinService Skins => Registry.Account.Skins;

    /// <summary>The chance that an item is free, which comes from the shop's skin.</summary>
    private static float FreeChance(bool isGold)
    {
        // At home the chance comes from the player's own skins; on a visit it comes from the
        // host's, by the fixed table below. A host's skin that isn't listed there gives no free
        // items.
        if (!Registry.IsVisiting)
            return isGold ? GoldChanceOfSkin() : Skins.BonusOf(SkinGroup.Shop, ShopLook.FreeForCoins);
        return (Registry.HostsSkins.GetValueOrDefault(SkinGroup.Shop), isGold) switch
        {
            (3, true) or (2, false) => 0.02f,
            (4, true) => 0.05f,
            (7, _) => 0.068f,
            _ => 0,
        };
    }

    /// <summary>
    /// The bonus of FreeForGold goes first, and the other look is asked only without it, so the two
    /// chances never add up.
    /// </summary>
    private static float GoldChanceOfSkin() =>
        Skins.BonusOf(
            SkinGroup.Shop,
            Skins.HasBonus(SkinGroup.Shop, ShopLook.FreeForGold)
                ? ShopLook.FreeForGold
                : ShopLook.FreeForGoldAndRoomy
        );
}
