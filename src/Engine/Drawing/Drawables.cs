namespace Engine;

/// <summary>All things that can be drawn now.</summary>
public sealed class Drawables(SortingLayers layers)
{
    /// <summary>Drawables are sorted by one number. This many of its bits hold the order and the age.</summary>
    private const int OrderBits = 28,
        AgeBits = 28;

    private const int YoungestAge = (1 << AgeBits) - 1;

    /// <summary>The highest order that a drawable may have.</summary>
    public const int HighestOrder = 1 << (OrderBits - 2);

    private Drawable[] _all = new Drawable[256],
        _sorted = new Drawable[256];
    private long[] _keys = new long[256];
    private int _joined,
        _seen;

    public int Count { get; private set; }

    /// <summary>All drawables, in no order.</summary>
    public ReadOnlySpan<Drawable> All => _all.AsSpan(0, Count);

    internal void Add(Drawable drawable)
    {
        if (Count == _all.Length)
            Array.Resize(ref _all, Count * 2);
        (drawable.Index, drawable.JoinedAs) = (Count, _joined++ & YoungestAge);
        _all[Count++] = drawable;
    }

    internal void Remove(Drawable drawable)
    {
        if (drawable.Index < 0)
            return;
        var last = _all[--Count];
        _all[Count] = null!;
        if (last != drawable)
            (_all[drawable.Index], last.Index) = (last, drawable.Index);
        drawable.Index = -1;
    }

    /// <summary>
    /// Draws everything within a box, in world units. A drawable that throws an error is switched off.
    /// </summary>
    public void Draw(Pass pass, QuadBatch batch, Vector2 low, Vector2 high)
    {
        foreach (var item in Sorted(pass, low, high))
        {
            try
            {
                item.Draw(batch, pass);
            }
            catch (Exception error)
            {
                item.Enabled = false;
                Log.Error($"drawing {item.GetType().Name} on \"{item.Object.Path}\", now switched off", error);
            }
        }
    }

    /// <summary>Begins to load the pictures of sprites within a box.</summary>
    internal void PreloadPictures(Pictures pictures, Vector2 low, Vector2 high)
    {
        foreach (var item in All)
            if (
                item is Sprite { Picture: { HasPlace: false } picture }
                && item.LayerIndex != SortingLayers.NeverDrawn
                && IsWithin(item, low, high)
            )
                pictures.PreloadNear(picture);
    }

    private static bool IsWithin(Drawable item, Vector2 low, Vector2 high)
    {
        var at = item.Position;
        float reach = item.DrawnRadius;
        return at.X + reach >= low.X
            && at.X - reach <= high.X
            && at.Y + reach >= low.Y
            && at.Y - reach <= high.Y;
    }

    /// <summary>
    /// Returns the drawables within a box that draw in this pass, in the order in which they are drawn.
    /// </summary>
    private ReadOnlySpan<Drawable> Sorted(Pass pass, Vector2 low, Vector2 high)
    {
        if (_sorted.Length < Count)
            (_sorted, _keys) = (new Drawable[_all.Length], new long[_all.Length]);
        int count = 0;
        foreach (var item in All)
        {
            if ((item.Passes & pass) == 0)
                continue;
            if (item.LayerIndex == Drawable.NotLookedUp)
                item.LayerIndex = layers.IndexOf(item.Layer);
            if (item.LayerIndex == SortingLayers.NeverDrawn || !IsWithin(item, low, high))
                continue;
            _sorted[count] = item;
            // Sorting by a single number is fastest
            long order = item.Order + HighestOrder;
            _keys[count++] =
                ((long)item.LayerIndex << OrderBits + AgeBits) + (order << AgeBits) + item.JoinedAs;
        }
        // The rest of the array is cleared, because it would keep a whole scene in memory after its end
        _sorted.AsSpan(count..Math.Max(count, _seen)).Clear();
        _seen = count;
        Array.Sort(_keys, _sorted, 0, count);
        return _sorted.AsSpan(0, count);
    }
}
