namespace EmberWilds;

/// <summary>A wait in real time. Setting it again replaces the earlier wait.</summary>
public struct RealTimer
{
    private float? _endsAt;

    public void Set(Clock clock, float seconds) => _endsAt = clock.RealNow + seconds;

    public void EndWithin(Clock clock, float seconds)
    {
        if (_endsAt > clock.RealNow + seconds)
            Set(clock, seconds);
    }

    /// <summary>True once, when the wait is over.</summary>
    public bool RunsOut(Clock clock)
    {
        if (!(clock.RealNow >= _endsAt))
            return false;
        _endsAt = null;
        return true;
    }
}
