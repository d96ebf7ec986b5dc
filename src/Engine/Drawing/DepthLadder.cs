namespace Engine;

/// <summary>What stands in one sorting layer, from the front to the back, so that each of many effects finds its neighbour at once.</summary>
internal sealed class DepthLadder(string layer)
{
    private Drawable[] _items = [];
    private float[] _lines = [];
    private int _count;

    /// <summary>The frame whose places it holds.</summary>
    public long Frame { get; private set; } = -1;

    public void Fill(ReadOnlySpan<Drawable> all, long frame)
    {
        if (_items.Length < all.Length)
            (_items, _lines) = (new Drawable[all.Length * 2], new float[all.Length * 2]);
        (_count, Frame) = (0, frame);
        foreach (var item in all)
        {
            if (item is Effect or EffectBack or EffectMarks || item.Layer != layer)
                continue;
            _items[_count] = item;
            _lines[_count++] = item.Position.Y;
        }
        Array.Sort(_lines, _items, 0, _count);
    }

    /// <summary>The nearest that stands on a ground line or behind it.</summary>
    public Drawable? Behind(float groundLine)
    {
        int found = _lines.AsSpan(0, _count).BinarySearch(groundLine);
        for (int i = found < 0 ? ~found : found; i < _count; i++)
            if (_items[i].IsRunning)
                return _items[i];
        return null;
    }
}
