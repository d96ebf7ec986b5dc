namespace Engine;

/// <summary>Names of the sorting layers, lowest first.</summary>
public sealed class SortingLayers
{
    /// <summary>The layer of drawables that name none.</summary>
    public const string Standard = "Default";

    private readonly Misses _misses = new();

    public IReadOnlyList<string> Names { get; set; } = [Standard];

    /// <summary>Layers that are never drawn.</summary>
    public IReadOnlySet<string> Hidden { get; set; } = new HashSet<string>();

    internal const int NeverDrawn = int.MinValue;

    /// <returns>The layer's place in the list, or <see cref="NeverDrawn"/>.</returns>
    internal int IndexOf(string layer)
    {
        if (Hidden.Contains(layer))
            return NeverDrawn;
        for (int i = 0; i < Names.Count; i++)
            if (Names[i] == layer)
                return i;
        _misses.Report("sorting layer", layer);
        return 0;
    }
}
