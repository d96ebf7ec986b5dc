using System.Globalization;

namespace EmberWilds;

/// <summary>What a shop's table says about one of its items: how many there are, and the price in gold or in the shop's other money.</summary>
public readonly record struct ShopTerms(int Count, int GoldChancePercent, int GoldPrice, int OtherPrice)
{
    public static ShopTerms Read(string text)
    {
        string[] fields = text.Split('*');
        return new(
            Count: Number(fields[0]),
            GoldChancePercent: Number(fields[1]),
            GoldPrice: Number(fields[2]),
            OtherPrice: Number(fields[3])
        );
    }

    /// <summary>Decides by chance whether an offer is for gold.</summary>
    public bool IsForGold(int goldOffers, int most) =>
        GoldChancePercent == 100 || (goldOffers < most && Util.rndInt(0, 100) < GoldChancePercent);

    private static int Number(string field) => int.Parse(field, CultureInfo.InvariantCulture);
}
