/*
 * Records which step sound belongs to each place of a map and writes that out as a component. Each
 * attribute of the themes' "steps" elements is one kind: its name is the sound, its value the
 * floors that have it, and a raster holds where they lie. Floors go through Lay in the order in
 * which they cover each other, and Component comes last.
 */
using System.Numerics;
using System.Xml.Linq;

namespace ContentBuild.Maps;

internal sealed class FloorSounds
{
    /// <summary>In world units.</summary>
    private const float Cell = 0.5f;

    private readonly Vector2 _size;
    private readonly List<(string Sound, HashSet<string> Floors, FloorRaster Where)> _kinds;

    public FloorSounds(Themes themes, Vector2 size)
    {
        _size = size;
        _kinds =
        [
            .. themes
                .Source.Elements("steps")
                .Attributes()
                .Select(kind =>
                    (kind.Name.LocalName, kind.Value.Split(' ').ToHashSet(), new FloorRaster(size.X, size.Y))
                ),
        ];
    }

    public void Lay(string floor, Vector2[] outline)
    {
        // Each floor is written into the rasters of all kinds, as set or as unset, so a later
        // floor replaces the sound of an earlier one below it.
        foreach (var (_, floors, where) in _kinds)
            where.Fill(outline, floors.Contains(floor));
    }

    /// <param name="bridges">All bridges sound like planks.</param>
    public XElement? Component(IEnumerable<Footprint> bridges)
    {
        if (_kinds.Count == 0)
            return null;
        // Bridges are laid last and so win over the floors under them.
        foreach (var bridge in bridges)
            Lay("planks", bridge.Corners);
        int columns = (int)MathF.Ceiling(_size.X / Cell),
            rows = (int)MathF.Ceiling(_size.Y / Cell);
        // Row after row, sampled at the middle of each cell. With Columns a reader can tell where
        // a row ends, since runs go on across rows.
        var cells =
            from row in Enumerable.Range(0, rows)
            from column in Enumerable.Range(0, columns)
            select KindAt(new Vector2(column + 0.5f, row + 0.5f) * Cell);
        return SceneTree.Com(
            "StepFloors",
            ("Sounds", string.Join(' ', _kinds.Select(kind => kind.Sound))),
            ("Cell", Cell),
            ("Columns", columns),
            ("Runs", string.Join(' ', Runs(cells)))
        );
    }

    /// <summary>-1 for plain earth.</summary>
    private int KindAt(Vector2 at) => _kinds.FindIndex(kind => kind.Where[at]);

    /// <summary>"2 14" are 14 cells in a row with the floor of kind 2.</summary>
    private static IEnumerable<string> Runs(IEnumerable<int> cells)
    {
        // The kinds 2, 2, -1 become "2 2" and "-1 1". A length of 0 marks the start, where there
        // is no run to write yet.
        int kind = -1,
            length = 0;
        foreach (int next in cells)
        {
            if (next != kind && length > 0)
            {
                yield return $"{kind} {length}";
                length = 0;
            }
            kind = next;
            length++;
        }
        yield return $"{kind} {length}";
    }
}
