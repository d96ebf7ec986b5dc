namespace EmberWilds;

/// <summary>Lowers the price of dear offers by a factor that is drawn by chance.</summary>
public static class Discount
{
    private const int DearGold = 100,
        DearCoins = 20000;

    /// <summary>The index of the first factor for offers that cost coins.</summary>
    private const int FirstForCoins = 4;

    public static void Apply(ShopItemObj offer, float[] factors)
    {
        bool isGold = offer.priceType == Currency.Gold;
        if (offer.price <= (isGold ? DearGold : DearCoins))
            return;
        offer.ShareOfPriceLeft = factors[Util.rndInt(isGold ? 0 : FirstForCoins, factors.Length)];
        offer.price = (int)MathF.Round(offer.ShareOfPriceLeft * offer.price);
    }
}
