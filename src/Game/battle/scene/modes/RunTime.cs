namespace EmberWilds;

/// <summary>Which times of a run are ranked, and which beat the best one so far.</summary>
public static class RunTime
{
    /// <summary>The value of <see cref="Registry.TimedRunSince"/> while no run is timed.</summary>
    public const float NotMeasured = -1;

    private const int LongestRankedSeconds = 3599,
        NoBestYet = 0;

    public static bool IsRanked(int seconds) => seconds <= LongestRankedSeconds;

    public static bool Beats(int seconds, int best) => best == NoBestYet || seconds < best;
}
