namespace EmberWilds;

/// <summary>Countdowns of map scripts that also run in a pause.</summary>
internal static class RealCountdown
{
    /// <summary>
    /// Counts down and returns whether the time is over. Call it once a frame. The result stays true until the
    /// caller sets a new time.
    /// </summary>
    public static bool IsDueInRealTime(this Clock clock, ref float secondsLeft) =>
        (secondsLeft -= clock.RealDelta) <= 0;
}
