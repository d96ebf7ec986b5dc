namespace EmberWilds;

/// <summary>Tells which prices are right for a purchase with real money.</summary>
public static class PurchasePrices
{
    /// <summary>The number of the last gift in an even new-year group: see <see cref="NewYearPrice"/>.</summary>
    private const int LastSmallOfNewYear = 5;
    private const int LeastForRarePack = 60,
        LeastForEventGift = 6;

    private static readonly int[] SmallGifts = [6, 30, 98, 328, 648],
        LargeGifts = [6, 60, 198, 648];

    // The prices of the passes in PassPlan.All
    private static readonly int[] TimePasses = [98, 328, 60, 60];

    /// <param name="kind">A <see cref="PurchaseKind"/>.</param>
    public static bool Admit(int kind, string detail, int yuan) =>
        kind switch
        {
            PurchaseKind.GrowthFund => Is(yuan, FundPrice(detail)),
            PurchaseKind.SevenDays or PurchaseKind.ThemedDay => Is(yuan, GiftPrice(SmallGifts, detail)),
            PurchaseKind.NewYear => Is(yuan, NewYearPrice(detail)),
            PurchaseKind.SeasonPass => Is(yuan, PassPrice(detail)),
            PurchaseKind.RarePack => yuan >= LeastForRarePack,
            PurchaseKind.Holiday or PurchaseKind.VendingMachine => yuan >= LeastForEventGift,
            PurchaseKind.TimePass => Is(
                yuan,
                price: detail.ToWhole() is >= 1 and <= 4 and var pass ? TimePasses[pass - 1] : null
            ),
            _ => true,
        };

    /// <summary>A thing without a fixed price may have any price.</summary>
    private static bool Is(int yuan, int? price) => price is null || yuan == price;

    private static int? FundPrice(string detail) =>
        detail.ToWhole() switch
        {
            >= FundKind.Levels and <= FundKind.Abyss => 60,
            >= FundKind.LaterChapters and <= FundKind.LaterNightmareAbyss => 98,
            _ => null,
        };

    private static int? PassPrice(string detail) =>
        detail switch
        {
            PassOffer.Ordinary or PassOffer.Raise => 30,
            PassOffer.Advanced => 60,
            _ => null,
        };

    /// <summary>
    /// Returns the price of a gift, which follows from the number at the end of its row's key. Prices begin with
    /// number 2, since gift 1 is free.
    /// </summary>
    private static int? GiftPrice(int[] prices, string row)
    {
        int place = row[(row.LastIndexOf('_') + 1)..].ToWhole() - 2;
        return place >= 0 && place < prices.Length ? prices[place] : null;
    }

    /// <summary>
    /// Returns the price of a new-year gift. "new_year_charge_3_2" is a gift of the third group. Odd groups have
    /// large gifts, and even groups have small ones.
    /// </summary>
    private static int? NewYearPrice(string row)
    {
        int end = row.LastIndexOf('_');
        bool isLarge = end > 0 && (row[end - 1] - '0') % 2 == 1;
        return isLarge ? GiftPrice(LargeGifts, row)
            : row[(end + 1)..].ToWhole() <= LastSmallOfNewYear ? GiftPrice(SmallGifts, row)
            : null;
    }
}
