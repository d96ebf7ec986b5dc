namespace EmberWilds;

/// <summary>A repeating timer on real time.</summary>
public struct Beat(float realSeconds, float? firstAfter = null)
{
    private float _left = firstAfter ?? realSeconds;

    /// <summary>Call this once in each frame, since it also counts the time.</summary>
    public bool IsDue(Clock clock)
    {
        _left -= clock.RealDelta;
        if (_left > 0)
            return false;
        _left = realSeconds;
        return true;
    }
}
