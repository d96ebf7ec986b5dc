namespace Engine;

/// <summary>Names of the sorting layers, lowest first. The game sets its own list before the first scene.</summary>
public sealed class SortingLayers
{
    public const string Standard = "Default";

    public IReadOnlyList<string> Names { get; set; } = [Standard];

    /// <summary>Layers that are never drawn: a quick way to hide a picture that stays active.</summary>
    public IReadOnlySet<string> Hidden { get; set; } = new HashSet<string>();

    internal int IndexOf(string layer)
    {
        if (Hidden.Contains(layer)) return int.MinValue;
        for (int i = 0; i < Names.Count; i++)
            if (Names[i] == layer) return i;
        Log.Warn($"no sorting layer \"{layer}\"");
        return 0;
    }
}

/// <summary>All that can be drawn now, handed out in drawing order.</summary>
public sealed class Drawables(SortingLayers layers)
{
    private readonly List<Drawable> _all = [];
    private readonly List<(long Key, Drawable Item)> _sorted = [];
    private int _joined;
    private readonly Dictionary<Drawable, int> _age = [];

    public int Count => _all.Count;

    internal void Add(Drawable drawable)
    {
        _all.Add(drawable);
        _age[drawable] = _joined++;
    }

    internal void Remove(Drawable drawable)
    {
        int at = _all.LastIndexOf(drawable);
        if (at < 0) return;
        _all[at] = _all[^1];
        _all.RemoveAt(_all.Count - 1);
        _age.Remove(drawable);
    }

    /// <summary>The order by which something new stands right before all that is behind its ground line.</summary>
    internal int OrderAt(string layer, float groundLine)
    {
        int order = 0;
        float nearest = float.MaxValue;
        foreach (var item in _all)
        {
            float behind = item.Position.Y - groundLine;
            if (behind < 0 || behind >= nearest || item is Effect or EffectBack or EffectMarks || item.Layer != layer) continue;
            (nearest, order) = (behind, item.Order + 1);
        }
        return order;
    }

    /// <summary>What stands within the box (world units) and draws in this pass, lowest layer and order first; equal ones by age.</summary>
    internal List<(long Key, Drawable Item)> Sorted(Pass pass, Vector2 low, Vector2 high)
    {
        _sorted.Clear();
        foreach (var item in _all)
        {
            if ((item.Passes & pass) == 0) continue;
            if (item.LayerIndex == -1) item.LayerIndex = layers.IndexOf(item.Layer);
            if (item.LayerIndex == int.MinValue) continue;
            var at = item.Position;
            float reach = item.Reach;
            if (at.X + reach < low.X || at.X - reach > high.X || at.Y + reach < low.Y || at.Y - reach > high.Y) continue;
            _sorted.Add((((long)item.LayerIndex << 56) + ((long)(item.Order + (1 << 26)) << 28) + (_age[item] & 0xfffffff), item));
        }
        _sorted.Sort(static (a, b) => a.Key.CompareTo(b.Key));
        return _sorted;
    }
}
