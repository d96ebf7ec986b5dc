namespace EmberWilds;

/// <summary>What the tent, the piggy bank and the boy with coins give.</summary>
public static class Comforts
{
    public const int MostStaminaByRest = 1200;

    public const int FirstPiggyCoins = 280;

    public const int CoinsFromHostsPiggyBank = 300;
    private const int RestStamina = 25,
        MostPiggyCoins = 10000;

    /// <summary>
    /// The effects of skins. A bed with Steady gives more stamina. A piggy bank with Steady or Grand gives a fixed
    /// share of extra coins, and one with Lucky leaves the share to chance.
    /// </summary>
    private const int Steady = 1,
        Lucky = 3,
        Grand = 4;

    private static readonly (int Gold, int Coins, string Discount)[] CoinOffers =
    [
        (0, 400, ""),
        (0, 800, ""),
        (10, 2500, "8折"),
        (20, 5000, "8折"),
        (40, 10300, "7.8折"),
        (80, 20500, "7.8折"),
        (120, 31600, "7.6折"),
        (200, 52600, "7.6折"),
        (300, 81000, "7.4折"),
        (400, 111200, "7.2折"),
        (500, 142888, "7折"),
    ];

    public static (int Gold, int Coins, string Discount) CoinOffer(int madeToday) =>
        madeToday >= 0 && madeToday < CoinOffers.Length ? CoinOffers[madeToday] : CoinOffers[^1];

    public static int RestGain(SkinService skins) =>
        RestStamina
        + (
            skins.HasBonus(SkinGroup.Bed, Steady)
                ? (int)MathF.Ceiling(skins.BonusOf(SkinGroup.Bed, Steady))
                : 0
        );

    /// <summary>
    /// Returns the coins in the piggy bank; below 0 if the clock was ahead when the player last emptied it.
    /// </summary>
    public static int PiggyCoins(TimeSpan sinceEmptied) =>
        (int)Math.Min(MostPiggyCoins, (long)sinceEmptied.TotalSeconds / Consts.piggy_bag_grow_one_coin_time);

    public static int PiggyBonus(SkinService skins, int coins)
    {
        const float BadLuckShare = 0.01f;
        const int BadLuckPercent = 50;
        foreach (int effect in (ReadOnlySpan<int>)[Steady, Lucky, Grand])
        {
            if (!skins.HasBonus(SkinGroup.PiggyBank, effect))
                continue;
            bool isBadLuck = effect == Lucky && Util.rndInt(1, 100) <= BadLuckPercent;
            return (int)(coins * (isBadLuck ? BadLuckShare : skins.BonusOf(SkinGroup.PiggyBank, effect)));
        }
        return 0;
    }
}
