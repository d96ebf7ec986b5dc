namespace EmberWilds;

/// <summary>Countdowns for the scripts of maps. They go on while the game is paused.</summary>
internal static class RealCountdown
{
    /// <summary>Counts a time down, and returns whether it is over. Must be called once a frame.</summary>
    public static bool CountDown(this Clock clock, ref float secondsLeft) =>
        (secondsLeft -= clock.RealDelta) <= 0;
}
