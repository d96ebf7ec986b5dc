namespace EmberWilds;

/// <summary>Comes round again and again, on real time.</summary>
public struct Beat(float realSeconds, float? firstAfter = null)
{
    private float _left = firstAfter ?? realSeconds;

    /// <summary>To be asked once a frame.</summary>
    public bool IsDue(Clock clock)
    {
        _left -= clock.RealDelta;
        if (_left > 0)
            return false;
        _left = realSeconds;
        return true;
    }
}
