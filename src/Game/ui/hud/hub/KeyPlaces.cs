namespace EmberWilds;

/// <summary>
/// Which key stands where in a short row. One that goes leaves a gap and the others stay, so that a second tap on the same spot never
/// meets another key.
/// </summary>
public sealed class KeyPlaces<T>(int places)
    where T : class
{
    private const float GapSeconds = 5;

    private readonly T?[] _held = new T?[places];

    /// <summary>Until when a place that was left stays empty; 0 = nobody has stood there yet.</summary>
    private readonly float[] _emptyUntil = new float[places];

    /// <summary>-1 for one without a place.</summary>
    public int PlaceOf(T key) => Array.IndexOf(_held, key);

    /// <summary>The row comes anew: nobody knows yet what stands where.</summary>
    public void Clear()
    {
        Array.Clear(_held);
        Array.Clear(_emptyUntil);
    }

    /// <param name="keys">All that shall have a place, the most urgent first; no more than there are places.</param>
    /// <param name="urgentCount">So many of them don't wait until a gap has grown old.</param>
    /// <param name="isSeen">Behind a window no gap grows old.</param>
    public void Seat(IReadOnlyList<T> keys, int urgentCount, bool isSeen, float now)
    {
        for (int i = 0; i < _held.Length; i++)
        {
            bool leaves = _held[i] is { } key && !keys.Contains(key);
            if (leaves)
                _held[i] = null;
            if (leaves || (!isSeen && _emptyUntil[i] > 0))
                _emptyUntil[i] = now + GapSeconds;
        }
        for (int i = 0; i < keys.Count; i++)
        {
            if (PlaceOf(keys[i]) >= 0)
                continue;
            int free = FreePlace(now);
            if (free < 0 && i < urgentCount)
                free = FreePlace(float.MaxValue);
            if (free >= 0)
                (_held[free], _emptyUntil[free]) = (keys[i], 0);
        }
    }

    private int FreePlace(float now)
    {
        for (int i = 0; i < _held.Length; i++)
            if (_held[i] == null && _emptyUntil[i] <= now)
                return i;
        return -1;
    }
}
