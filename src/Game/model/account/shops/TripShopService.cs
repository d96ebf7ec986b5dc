namespace EmberWilds;

/// <summary>The travelling merchant's offers.</summary>
public partial class TripShopService : Shop
{
    private const int GoldOffers = 3;

    public List<ShopItemObj> curTripShopList = [];

    public int tripShopItemCount = Consts.const_trip_shop_item_count;

    /// <summary>Factors of a <see cref="Discount"/>. The first four are for gold only, so their order matters.</summary>
    public float[] rate_pool = [0.60f, 0.63f, 0.66f, 0.69f, 0.73f, 0.76f, 0.79f, 0.83f, 1, 1];

    /// <summary>
    /// The fuel that the merchant sells on his very first visit: the number of units, and their price in coins.
    /// </summary>
    public const int CheapFuelCount = 120,
        CheapFuelPrice = 100;

    public void genNewShopList(bool isFirstVisit)
    {
        var stock = new ShopStock("trip_shop_set_", rowCount: 30);
        curTripShopList.Clear();
        // on the first visit, the only fuel is the cheap one that is added below
        var things = stock.DrawDifferent(
            tripShopItemCount,
            byWeight: true,
            without: isFirstVisit ? ItemKey.Fuel : null
        );
        foreach (var (_, key, terms) in things)
        {
            var offer = getResultItem(key, terms, curTripShopList.Count(o => o.priceType == Currency.Gold));
            Discount.Apply(offer, rate_pool);
            curTripShopList.Add(offer);
        }
        for (int i = 0; isFirstVisit && i < Math.Min(2, curTripShopList.Count); i++)
            curTripShopList[i] = new ShopItemObj(
                ItemKey.Fuel,
                CheapFuelCount,
                CheapFuelPrice,
                Currency.Coins,
                shareOfFullPrice: 0.65f // only the label of the discount: the price above is already what the player pays
            );
    }

    public ShopItemObj getResultItem(string key, string termsInTable, int goldOffersSoFar)
    {
        var terms = ShopTerms.Read(termsInTable);
        bool isGold = terms.IsForGold(goldOffersSoFar, GoldOffers);
        return MakeOffer(
            key,
            terms.Count,
            isGold ? terms.GoldPrice : terms.OtherPrice,
            isGold ? Currency.Gold : Currency.Coins
        );
    }

    protected override string Resolve(string picked) =>
        picked switch
        {
            "weapon" => DropUtil.dropOneWeapon(Rarity.Orange, suitsDifficulty: true),
            "weapon2" => DropUtil.dropOneWeapon(Rarity.Red, suitsDifficulty: true),
            _ => base.Resolve(picked),
        };
}
