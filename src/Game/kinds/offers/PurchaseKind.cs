namespace EmberWilds;

/// <summary>What real money buys. The detail that goes with a kind says which of several things it is.</summary>
public static class PurchaseKind
{
    public const int Gold = 1;

    /// <summary>One of the day's parcels, or the pack that pays for a week of them; the price tells them apart.</summary>
    public const int DailyDeal = 2;

    /// <summary>A growth fund. The detail is its number, from 1.</summary>
    public const int GrowthFund = 3;

    /// <summary>Packs for a player's first payment with real money, and gear sets; the price tells them apart.</summary>
    public const int FirstChargeOrSet = 4;

    /// <summary>Gifts of events; the detail is the row of the offer.</summary>
    public const int SevenDays = 5,
        ThemedDay = 6,
        NewYear = 11;

    /// <summary>The season pass. The detail is a <see cref="PassOffer"/>.</summary>
    public const int SeasonPass = 7;

    /// <summary>A special sale. The detail is its kind.</summary>
    public const int RarePack = 8;

    /// <summary>Packs of these events; the price tells them apart.</summary>
    public const int Holiday = 9,
        VendingMachine = 10;

    /// <summary>A time pass. The detail is its number, from 1.</summary>
    public const int TimePass = 12;

    /// <summary>Whether the player can buy the thing only a limited number of times.</summary>
    public static bool IsLimited(int kind) => kind != Gold;
}
