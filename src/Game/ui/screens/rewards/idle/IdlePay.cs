namespace EmberWilds;

/// <summary>What the survivor brings home while the player is away.</summary>
public static class IdlePay
{
    /// <summary>Rates are told for this span, and nothing less is paid.</summary>
    public const int PeriodSeconds = 1800;

    /// <summary>The rates are told for so many minutes, and nothing less is paid.</summary>
    public const int PeriodMinutes = PeriodSeconds / 60;
    private const double MostSeconds = 24 * 3600;

    /// <summary>What a period pays: so much for each level, beside what everybody gets.</summary>
    public const float CoinsALevel = 0.8f;

    /// <summary>What a period pays everybody.</summary>
    public const int CoinsAtLeast = 100;

    /// <summary>What a period pays for each level.</summary>
    public const int ExperienceALevel = 7;

    /// <summary>What a period pays everybody.</summary>
    public const int ExperienceAtLeast = 1900;

    private static readonly string[] OrangePieces = ["clothes", "hat", "shose", "pants", "armor"],
        RedPieces = ["pants", "armor", "clothes", "hat", "shose"];

    /// <summary>For one period. Every follower who has joined counts like the player.</summary>
    public static (int Coins, int Experience) Rates(int level, int followers)
    {
        int levels = level * (1 + followers);
        return (
            (int)MathF.Ceiling(CoinsALevel * levels) + CoinsAtLeast,
            ExperienceALevel * levels + ExperienceAtLeast
        );
    }

    /// <summary>What so many seconds pay, when a period pays the rate.</summary>
    public static int For(double seconds, int rate) =>
        (int)MathF.Ceiling((float)Math.Min(seconds, MostSeconds) / PeriodSeconds * rate);

    /// <summary>How full the day's haul is, 0 to 1.</summary>
    public static double Fullness(double seconds) => Math.Clamp(seconds / MostSeconds, 0, 1);

    /// <summary>Orange and red gear take turns.</summary>
    /// <param name="taken">How many pieces were taken before.</param>
    public static string Piece(int taken)
    {
        int turn = taken / 2 % RedPieces.Length;
        return IsRed(taken)
            ? GradedKey.OfPlayersLevel(RedPieces[turn], Rarity.Red)
            : GradedKey.OfPlayersLevel(OrangePieces[turn], Rarity.Orange);
    }

    /// <summary>The days from this piece to the next.</summary>
    public static int DaysAfter(int taken) => IsRed(taken) ? 2 : 4;

    private static bool IsRed(int taken) => taken % 2 == 1;
}
