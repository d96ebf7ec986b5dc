namespace EmberWilds;

/// <summary>A wait on real time that a newer one replaces. It costs no memory, however often it is set.</summary>
public struct RealTimer
{
    private float? _endsAt;

    public void Set(Clock clock, float seconds) => _endsAt = clock.RealNow + seconds;

    /// <summary>True once, when its time has come.</summary>
    public bool RunsOut(Clock clock)
    {
        if (!(clock.RealNow >= _endsAt))
            return false;
        _endsAt = null;
        return true;
    }
}
