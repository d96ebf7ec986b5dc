namespace EmberWilds;

/// <summary>What the time of a run counts for.</summary>
public static class RunTime
{
    /// <summary>Stands in <see cref="Registry.TimedRunSince"/> while no time is taken.</summary>
    public const float NotMeasured = -1;

    private const int LongestRankedSeconds = 3599,
        NoBestYet = 0;

    /// <summary>Slower runs don't come into the ranking.</summary>
    public static bool IsRanked(int seconds) => seconds <= LongestRankedSeconds;

    public static bool Beats(int seconds, int best) => best == NoBestYet || seconds < best;
}
