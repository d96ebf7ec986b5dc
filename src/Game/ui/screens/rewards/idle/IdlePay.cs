namespace EmberWilds;

/// <summary>Computes what the hero earns on patrol while the player is away.</summary>
public static class IdlePay
{
    /// <summary>The seconds of one period.</summary>
    public const int PeriodSeconds = 1800;

    public const int PeriodMinutes = PeriodSeconds / 60;
    private const double MostSeconds = 24 * 3600;

    /// <summary>The coins that a period pays for each level, in addition to <see cref="CoinsAtLeast"/>.</summary>
    public const float CoinsALevel = 0.8f;

    public const int CoinsAtLeast = 100;
    public const int ExperienceALevel = 7;
    public const int ExperienceAtLeast = 1900;

    private static readonly string[] OrangePieces = ["clothes", "hat", "shose", "pants", "armor"],
        RedPieces = ["pants", "armor", "clothes", "hat", "shose"];

    /// <summary>Returns what a period on patrol pays.</summary>
    public static (int Coins, int Experience) Rates(int level, int followers)
    {
        int levels = level * (1 + followers);
        return (
            (int)MathF.Ceiling(CoinsALevel * levels) + CoinsAtLeast,
            ExperienceALevel * levels + ExperienceAtLeast
        );
    }

    /// <summary>Returns the pay for this time; at most one day is paid.</summary>
    public static int For(double seconds, int rate) =>
        (int)MathF.Ceiling((float)Math.Min(seconds, MostSeconds) / PeriodSeconds * rate);

    public static double Fullness(double seconds) => Math.Clamp(seconds / MostSeconds, 0, 1);

    /// <summary>Returns the item key of the player's next piece of gear.</summary>
    /// <param name="taken">How many pieces the player has taken so far.</param>
    public static string Piece(int taken)
    {
        int turn = taken / 2 % RedPieces.Length;
        return IsRed(taken)
            ? GradedKey.OfPlayersLevel(RedPieces[turn], Rarity.Red)
            : GradedKey.OfPlayersLevel(OrangePieces[turn], Rarity.Orange);
    }

    public static int DaysAfter(int taken) => IsRed(taken) ? 2 : 4;

    private static bool IsRed(int taken) => taken % 2 == 1;
}
