namespace EmberWilds;

/// <summary>A repeating timer on real time.</summary>
public struct Beat(float realSeconds, float? firstAfter = null)
{
    private float _left = firstAfter ?? realSeconds;

    /// <summary>Counts the time, and returns true when the next beat has come. Call this once in each frame.</summary>
    public bool Tick(Clock clock)
    {
        _left -= clock.RealDelta;
        if (_left > 0)
            return false;
        _left = realSeconds;
        return true;
    }
}
