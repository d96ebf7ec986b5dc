/*
 * Keeps an effect's latest 16 places and their times in a ring, from which DrawTrail reads where
 * the effect was. Begin starts a path at time 0, and Add must then get rising times, because
 * OffsetAt searches back from the newest entry. Times between two entries are interpolated.
 */
namespace Engine;

/// <summary>The last places where an effect was.</summary>
internal sealed class EffectPath
{
    private const int Most = 16;
    private readonly Vector2[] _places = new Vector2[Most];
    private readonly float[] _times = new float[Most];
    private int _count;

    public void Clear() => _count = 0;

    public void Begin(Vector2 place)
    {
        Clear();
        Add(time: 0, place, leastSeconds: 0);
    }

    public void Add(float time, Vector2 place, float leastSeconds)
    {
        // Replaces the newest entry while it is less than leastSeconds after the one before. With
        // 0.05, entries at 0 and 0.02 become 0 and 0.04 when 0.04 is added.
        if (_count > 1 && _times[(_count - 1) % Most] - _times[(_count - 2) % Most] < leastSeconds)
            _count--;
        (_times[_count % Most], _places[_count % Most]) = (time, place);
        // The count runs on past 16 and drops from 64 to 32. Both are multiples of 16, so the
        // slots still match and the ring still counts as full.
        if (++_count >= 4 * Most)
            _count -= 2 * Most;
    }

    /// <summary>In world units from the effect's present place.</summary>
    public Vector2 OffsetAt(float time)
    {
        if (_count == 0)
            return default;
        int last = _count - 1,
            first = Math.Max(0, _count - Most);
        var now = _places[last % Most];
        for (int i = last; i > first; i--)
        {
            int old = (i - 1) % Most,
                young = i % Most;
            if (_times[old] > time)
                continue;
            float span = _times[young] - _times[old];
            return Vector2.Lerp(
                    _places[old],
                    _places[young],
                    span <= 0 ? 1 : Math.Min(1, (time - _times[old]) / span)
                ) - now;
        }
        return _places[first % Most] - now;
    }

    /// <summary>
    /// An empty path returns the greatest float, so DrawTrail stops at its first sample.
    /// </summary>
    public float Oldest => _count == 0 ? float.MaxValue : _times[Math.Max(0, _count - Most) % Most];
}
