namespace EmberWilds;

/// <summary>A repeating timer on real time.</summary>
public struct Beat(float realSeconds, float? firstAfter = null)
{
    private float _left = firstAfter ?? realSeconds;

    /// <summary>Whether the next period is over. Must be asked once in each frame.</summary>
    public bool IsDue(Clock clock)
    {
        _left -= clock.RealDelta;
        if (_left > 0)
            return false;
        _left = realSeconds;
        return true;
    }
}
