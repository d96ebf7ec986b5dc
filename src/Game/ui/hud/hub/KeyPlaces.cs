namespace EmberWilds;

/// <summary>Decides which button stands where in a short row. A button that goes leaves a gap, and the others stay.</summary>
public sealed class KeyPlaces<T>(int places)
    where T : class
{
    private const float GapSeconds = 5;

    private readonly T?[] _held = new T?[places];

    /// <summary>0 = the place can be filled at once.</summary>
    private readonly float[] _emptyUntil = new float[places];

    /// <summary>-1 for a button without a place.</summary>
    public int PlaceOf(T key) => Array.IndexOf(_held, key);

    public void Clear()
    {
        Array.Clear(_held);
        Array.Clear(_emptyUntil);
    }

    /// <param name="keys">The most urgent first. There must not be more buttons than places.</param>
    /// <param name="urgentCount">How many of the buttons are urgent, so that they take even a fresh gap.</param>
    /// <param name="isSeen">Whether the row is visible. A gap stays empty for some seconds, which run only while the row is visible.</param>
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
