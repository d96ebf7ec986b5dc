using System.Numerics;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>A map while it is being built.</summary>
internal sealed class MapSite
{
    private readonly Build _build;
    private readonly Themes _themes;
    private readonly List<(Footprint Box, Theme Theme)> _themedAreas = [];

    public string File { get; }
    public string Name { get; }

    /// <summary>The theme of the whole map.</summary>
    public Theme Theme { get; }
    public Kits Kits { get; }

    /// <summary>In world units.</summary>
    public Vector2 Size { get; }

    public Footprint Box => new(Left: 0, Low: 0, Size.X, Size.Y);

    public SceneTree Tree { get; }
    public GroundPainter Ground { get; }

    public FloorRaster FloorCells { get; }
    public FloorRaster PitCells { get; }

    public FloorSounds StepSounds { get; }

    /// <summary>Null when people may walk on all floors.</summary>
    public FloorRaster? WalkableCells { get; set; }

    public List<Footprint> Solid { get; } = [];

    public List<Footprint> Bridges { get; } = [];

    public List<Footprint> Doors { get; } = [];

    public List<(string Picture, Vector2 At)> Decals { get; } = [];

    public MapSite(Build build, string file, XElement source, Themes themes, Kits kits)
    {
        (_build, File, Name) = (build, file, Path.GetFileNameWithoutExtension(file));
        var theme = themes[(string?)source.Attribute("theme") ?? ""];
        (_themes, Kits) = (themes, kits);
        Theme = theme with
        {
            FloorColours = Palette.Over(theme.FloorColours, (string?)source.Attribute("floors")),
            WallColours = Palette.OfWall(theme.WallColours, (string?)source.Attribute("wall")),
            ThingColours = Palette.Over(theme.ThingColours, (string?)source.Attribute("things")),
        };
        foreach (var area in source.Elements("area"))
            if ((string?)area.Attribute("theme") is { } own)
                Try(
                    area,
                    () => _themedAreas.Add((Shapes.Box((string?)area.Attribute("box") ?? ""), themes[own]))
                );
        Size = Shapes.Numbers((string?)source.Attribute("size") ?? "") is [var width, var height]
            ? new(width, height)
            : throw new FormatException("a map needs size=\"width height\"");
        (Ground, FloorCells, PitCells) = (
            new(build, Size.X, Size.Y),
            new(Size.X, Size.Y),
            new(Size.X, Size.Y)
        );
        StepSounds = new(themes, Size);
        Tree = new SceneTree((string?)source.Attribute("name") ?? Name);
    }

    /// <summary>Returns the element's own theme, else that of the area at its place, else that of the map.</summary>
    public Theme ThemeOf(XElement element, Vector2 at) =>
        (string?)element.Attribute("theme") is { } own
            ? _themes[own]
            : _themedAreas.Find(area => area.Box.Holds(at)).Theme ?? Theme;

    public Material MaterialOf(string name, Theme theme)
    {
        var material =
            Kits.FindFloor(name, isOwnOnly: true)
            ?? _themes.Materials.GetValueOrDefault(name)
            ?? Kits.FindFloor(name, isOwnOnly: false)
            ?? throw new FormatException($"no floor \"{name}\"{Faults.Hint(name, _themes.Materials.Keys)}");
        return material.In(theme.FloorColours.GetValueOrDefault(name));
    }

    /// <summary>Returns the area's own daylight, else that of its theme, else that of the map.</summary>
    public XElement AirOf(XElement place, float fadeSeconds)
    {
        string air = place
            .AncestorsAndSelf()
            .Select(e =>
                (string?)e.Attribute("air")
                ?? ((string?)e.Attribute("theme") is { } theme ? _themes[theme].Air : null)
            )
            .First(text => text != null)!;
        return SceneTree.Com("PlaceAir", [.. _themes.Air(air), ("Seconds", fadeSeconds)]);
    }

    public string SkinOf(string name) =>
        Kits.FindForWall(name) ?? throw new FormatException($"no wall skin \"{name}\"");

    /// <param name="amongFloors">Whether the decal lies below all marks on the floors.</param>
    public void Lay(Prop decal, Vector2 at, float turn = 0, bool amongFloors = false)
    {
        Ground.Decal(decal.Picture, at, turn, amongFloors);
        Decals.Add((decal.Picture, at));
    }

    /// <summary>A mistake in the element becomes a fault with its line, and the build goes on.</summary>
    public void Try(XElement element, Action work)
    {
        try
        {
            work();
        }
        catch (Exception wrong) when (wrong is FormatException or ArgumentException)
        {
            Fault(element, wrong.Message);
        }
    }

    public void Fault(XObject element, string what) =>
        _build.Faults.Add(File, SceneTree.LineOf(element), what);

    /// <summary>The same text gives the same numbers in every run.</summary>
    public static Random Dice(string text) =>
        new(text.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter)) & 0x7fffffff);
}
