namespace EmberWilds;

/// <summary>Computes what the hero earns on patrol while the player is away.</summary>
public static class IdlePay
{
    /// <summary>
    /// The seconds of one period. The window shows what one period pays, and a shorter time isn't paid.
    /// </summary>
    public const int PeriodSeconds = 1800;

    /// <summary>The minutes of one period: see <see cref="PeriodSeconds"/>.</summary>
    public const int PeriodMinutes = PeriodSeconds / 60;
    private const double MostSeconds = 24 * 3600;

    /// <summary>The coins that a period pays for each level, in addition to <see cref="CoinsAtLeast"/>.</summary>
    public const float CoinsALevel = 0.8f;

    /// <summary>The coins that a period pays at any level.</summary>
    public const int CoinsAtLeast = 100;

    /// <summary>
    /// The experience that a period pays for each level, in addition to <see cref="ExperienceAtLeast"/>.
    /// </summary>
    public const int ExperienceALevel = 7;

    /// <summary>The experience that a period pays at any level.</summary>
    public const int ExperienceAtLeast = 1900;

    private static readonly string[] OrangePieces = ["clothes", "hat", "shose", "pants", "armor"],
        RedPieces = ["pants", "armor", "clothes", "hat", "shose"];

    /// <summary>Returns what one period pays. Each follower who has joined counts as much as the player.</summary>
    public static (int Coins, int Experience) Rates(int level, int followers)
    {
        int levels = level * (1 + followers);
        return (
            (int)MathF.Ceiling(CoinsALevel * levels) + CoinsAtLeast,
            ExperienceALevel * levels + ExperienceAtLeast
        );
    }

    /// <summary>
    /// Returns what the patrol has earned in this time, at this rate for each period. At most one day is paid.
    /// </summary>
    public static int For(double seconds, int rate) =>
        (int)MathF.Ceiling((float)Math.Min(seconds, MostSeconds) / PeriodSeconds * rate);

    /// <summary>Returns how much of the highest possible pay is reached, from 0 to 1.</summary>
    public static double Fullness(double seconds) => Math.Clamp(seconds / MostSeconds, 0, 1);

    /// <summary>Returns the item key of the next piece of gear. Orange and red pieces come in turn.</summary>
    /// <param name="taken">How many pieces the player has taken so far.</param>
    public static string Piece(int taken)
    {
        int turn = taken / 2 % RedPieces.Length;
        return IsRed(taken)
            ? GradedKey.OfPlayersLevel(RedPieces[turn], Rarity.Red)
            : GradedKey.OfPlayersLevel(OrangePieces[turn], Rarity.Orange);
    }

    /// <summary>Returns the days from this piece to the next one.</summary>
    public static int DaysAfter(int taken) => IsRed(taken) ? 2 : 4;

    private static bool IsRed(int taken) => taken % 2 == 1;
}
