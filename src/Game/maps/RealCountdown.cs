namespace EmberWilds;

/// <summary>Waits of map scripts that go on in a pause.</summary>
internal static class RealCountdown
{
    /// <summary>To be asked once a frame. It stays due until the wait is set anew.</summary>
    public static bool IsDueInRealTime(this Clock clock, ref float secondsLeft) =>
        (secondsLeft -= clock.RealDelta) <= 0;
}
