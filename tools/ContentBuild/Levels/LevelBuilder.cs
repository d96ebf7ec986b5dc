/*
 * Builds the scene of one level from its XML source. Run reads the grid, lays the <difficult>
 * changes over a copy, has LevelCheck report faults, and then makes the things and tiles of both
 * tracks. What comes out equal on both hangs directly below the root; the rest goes into the group
 * of its track. Things are compared by their XML text and tiles by value, so both tracks must go
 * through the same methods to match. Painting comes after placing, because the world at a thing's
 * column decides which pictures it gets.
 */
using System.Numerics;
using System.Xml.Linq;
using ContentBuild.Maps;

namespace ContentBuild.Levels;

/// <summary>Turns the grid of an adventure level into a scene with two tracks, the simple and the difficult one.</summary>
internal sealed class LevelBuilder(Build build, string file, XElement source, Legend legend)
{
    private sealed record Track(string Name, string Group, LevelGrid Grid)
    {
        /// <summary>
        /// A line without "on" belongs to both tracks, one with on="simple" only to the simple
        /// track.
        /// </summary>
        public bool HasLine(XElement line) => (string?)line.Attribute("on") is not { } only || only == Name;
    }

    /// <summary>The sign of the thing that turns gravity round.</summary>
    private const char Turner = 'U';

    private readonly string _name = (string?)source.Attribute("name") ?? "";
    private readonly LevelWorlds _worlds = new(source);

    public XElement Run()
    {
        var grid = LevelGrid.Read(
            source.Element("grid") ?? throw new FormatException("a level needs a <grid>")
        );
        // With changes a clone, so the simple grid stays as it was read.
        Track simple = new("simple", "AdventureSimple", grid),
            difficult = new("difficult", "AdventureDifficult", grid.With(source.Elements("difficult")));
        LevelCheck.Run(
            grid,
            difficult.Grid,
            legend,
            what => build.Faults.Add(file, SceneTree.LineOf(source), what)
        );

        var root = SceneTree.Obj("Level", at: default);
        // This part must be added before the loop, because HangScenery looks among root's children
        // for exactly one object named "Scenery".
        root.Add(legend.Part("level", Measures(grid)));
        for (int i = 0; i < _worlds.Stretches.Count; i++)
            HangScenery(root, _worlds.Stretches[i], i);
        // These are lists because the elements are gone through several times; a lazy sequence
        // would make them and request their pictures anew each time.
        List<XElement> onSimple = Things(simple),
            onDifficult = Things(difficult);
        // XElement compares by reference, so equal things are found by their text. A row that is 3
        // cells long on one track and 4 on the other gives two texts, and each group gets its own
        // version.
        var shared = onSimple.Select(static thing => thing.ToString()).ToHashSet();
        shared.IntersectWith(onDifficult.Select(static thing => thing.ToString()));
        // A tile is shared only if layer, picture, place and shade all match; a cell that differs
        // just in its shade is drawn by both groups.
        root.Add(Sheets(simple, t => IsOn(difficult, t)));
        root.Add(onSimple.Where(thing => shared.Contains(thing.ToString())));
        foreach (
            var (track, things, other) in new[]
            {
                (simple, onSimple, difficult),
                (difficult, onDifficult, simple),
            }
        )
            root.Add(
                SceneTree.Obj(
                    track.Group,
                    at: default,
                    Sheets(track, t => !IsOn(other, t)),
                    things.Where(thing => !shared.Contains(thing.ToString()))
                )
            );
        return new("scene", new XAttribute("name", _name), root);
    }

    /// <summary>
    /// Replaces the names in "Art" in place and hands back the same element. The number and order
    /// of the entries must stay, because tiles refer to a picture by its index in this list. A
    /// second call on the same element would take the new names for drawings.
    /// </summary>
    private XElement Painted(XElement thing, string world)
    {
        foreach (var drawn in thing.Descendants("com").Where(static com => com.Attribute("Art") != null))
            drawn.SetAttributeValue(
                "Art",
                string.Join("; ", drawn.Attribute("Art")!.Value.Split("; ").Select(Need))
            );
        return thing;

        string Need(string art) =>
            build.Drawings.RequestPicture(
                legend.ArtIn(world, art),
                legend.ColoursOf(world),
                file,
                SceneTree.LineOf(source)
            );
    }

    private void HangScenery(XElement root, LevelWorlds.Stretch stretch, int place)
    {
        Dictionary<string, string> values = new()
        {
            ["from"] = $"{stretch.From}",
            ["to"] = $"{stretch.To}", // empty for the last world, whose scenery stays
            ["place"] = $"{place}",
            ["changes"] = _worlds.Stretches.Count > 1 ? "yes" : "no",
        };
        // Single throws if there is no such object or more than one; the same holds for the object
        // that each strip goes into.
        var scenery = root.Elements("obj").Single(static obj => (string?)obj.Attribute("name") == "Scenery");
        foreach (var strip in legend.Part("scenery", values))
        {
            // The old name says where the strip hangs, so it must be read before the world's name
            // replaces it.
            string name = (string)strip.Attribute("name")!;
            strip.SetAttributeValue("name", stretch.World);
            scenery
                .Elements("obj")
                .Single(obj => (string?)obj.Attribute("name") == name)
                .Add(Painted(strip, stretch.World));
        }
    }

    /// <summary>
    /// Buttons count whatever their "on" says, since the level's part is made once for both tracks.
    /// </summary>
    private bool HandsOutWings =>
        source.Elements("button").Any(static button => (string?)button.Attribute("gives") == "wings");

    private Dictionary<string, string> Measures(LevelGrid grid) =>
        new()
        {
            ["world"] = _worlds.At(0),
            ["width"] = $"{grid.Width}",
            ["height"] = $"{grid.Height}",
            ["can"] = (string?)source.Attribute("can") ?? "",
            ["turns"] = grid.Cells().Any(static cell => cell.Sign == Turner) ? "yes" : "no", // where gravity can turn round, the hero can fall into the sky
            ["flies"] = HandsOutWings ? "yes" : "no", // where the hero can fly, the sky has an upper end
        };

    /// <summary>
    /// TilesOf fills this once per track. IsOn needs the other track's set for each tile, and
    /// without this store the painter would run again every time.
    /// </summary>
    private readonly Dictionary<Track, HashSet<LevelPainter.Tile>> _tiles = [];

    /// <summary>
    /// Both painters get the same name and so the same random numbers; otherwise cells that are
    /// alike would get different tiles and could not be shared.
    /// </summary>
    private HashSet<LevelPainter.Tile> TilesOf(Track track) =>
        _tiles.TryGetValue(track, out var known)
            ? known
            : _tiles[track] = [.. new LevelPainter(track.Grid, _worlds, _name, legend).Tiles()];

    private bool IsOn(Track track, LevelPainter.Tile tile) => TilesOf(track).Contains(tile);

    /// <summary>
    /// Tiles are split by world first, since art and colours are looked up per world, and then by
    /// layer: two worlds with three layers each give six "tiles" objects.
    /// </summary>
    private IEnumerable<XElement> Sheets(Track track, Func<LevelPainter.Tile, bool> wants) =>
        TilesOf(track)
            .Where(wants)
            .GroupBy(tile => _worlds.At(tile.At.X))
            .SelectMany(world =>
                LevelPainter
                    .Fields(world)
                    .Select(field => Painted(SceneTree.Obj("tiles", at: default, field), world.Key))
            );

    /// <summary>
    /// Colliders need no painting. The other things must have their final "at" by now, because its
    /// x chooses the world; a thing without "at" counts as column 0.
    /// </summary>
    private List<XElement> Things(Track track) =>
        [
            .. LevelGround.Colliders(track.Grid, legend).Select(collider => Ground(collider)),
            .. Dressed(track).Select(thing => Painted(thing, _worlds.At(PlaceOf(thing).X))),
        ];

    private IEnumerable<XElement> Dressed(Track track) =>
        [
            .. track.Grid.Cells().SelectMany(cell => OfSign(track.Grid, cell.X, cell.Y, cell.Sign)),
            .. legend.Signs.Where(legend.JoinsInBlocks).SelectMany(sign => Spread(track.Grid, sign)),
            .. source.Elements("obj").Where(track.HasLine).Select(Plain),
            .. Lines(track).SelectMany(line => OfLine(track.Grid, line)),
        ];

    /// <summary>If two elements describe the same sign, the second one replaces only the attributes that it has.</summary>
    private IEnumerable<XElement> Lines(Track track) =>
        source
            .Elements()
            .Where(line => legend.KnowsLine(line.Name.LocalName) && track.HasLine(line))
            .GroupBy(static line => (line.Name, (string?)line.Attribute("sign") ?? (object)line))
            .Select(static lines =>
                lines.Aggregate(
                    new XElement(lines.Key.Name),
                    static (all, line) =>
                    {
                        // With speed="1" wide="2" first and on="difficult" speed="3" second, the
                        // difficult track gets speed 3 and wide 2, while the simple one keeps
                        // speed 1. The order in the source decides. Lines without a sign are their
                        // own key and are not merged.
                        foreach (var said in line.Attributes())
                            all.SetAttributeValue(said.Name, said.Value);
                        return all;
                    }
                )
            );

    /// <summary>
    /// The object stays at the origin, because its collider already has level coordinates.
    /// </summary>
    private static XElement Ground(XElement collider)
    {
        var ground = SceneTree.Obj("ground", at: default, collider);
        ground.SetAttributeValue("tag", "Terrain");
        return ground;
    }

    /// <summary>
    /// The copy matters: Painted changes elements in place, and the source is read once per track.
    /// </summary>
    private static XElement Plain(XElement obj)
    {
        var copy = new XElement(obj);
        copy.Attribute("on")?.Remove();
        return copy;
    }

    /// <summary>
    /// Signs without a direction give one thing per cell. With the direction (1, 0) and equal cells
    /// at x 5 to 7, the cell at 5 gives a thing of length 3 and the others give nothing.
    /// </summary>
    private IEnumerable<XElement> OfSign(LevelGrid grid, int x, int y, char sign)
    {
        if (legend.JoinsInBlocks(sign))
            return [];
        int length = legend.DirectionOfRow(sign) is { } way ? grid.LengthFrom(x, y, way) : 1;
        var values = Length(length);
        (values["level"], values["x"]) = (_name, $"{x}");
        // The length is 0 when the cell belongs to a thing that begins in an earlier cell
        return length > 0 ? legend.Sign(sign, values).Select(obj => Placed(obj, new(x, y))) : [];
    }

    /// <summary>Makes the things whose cells join to blocks.</summary>
    private IEnumerable<XElement> Spread(LevelGrid grid, char sign)
    {
        // The high corner lies just outside the box, so the difference counts cells: (4, 1) to (7,
        // 3) is 3 long and 2 high.
        foreach (var (low, high) in grid.Boxes(sign))
        {
            var values = Length((int)(high.X - low.X));
            values["height"] = $"{high.Y - low.Y}";
            values["open"] = grid.IsUncovered(sign, low, high) ? "yes" : "no";
            foreach (var obj in legend.Sign(sign, values))
                yield return Placed(obj, low);
        }
    }

    /// <summary>
    /// For length 3, "cells" is "0 0 0, 0 1 0, 0 2 0" and "between" is "0 0 1, 0 1 1": one tile
    /// fewer, but at least one.
    /// </summary>
    private static Dictionary<string, string> Length(int length)
    {
        return new()
        {
            ["length"] = $"{length}",
            ["cells"] = Row(length, top: 0),
            ["between"] = Row(Math.Max(length - 1, 1), top: 1),
        };

        // Each tile has the number of its picture, its x, and the y of its upper edge, measured from its object
        static string Row(int length, int top) =>
            string.Join(", ", Enumerable.Range(0, length).Select(i => $"0 {i} {top}"));
    }

    /// <summary>
    /// Each group of cells with the element's sign is one thing; an element without a sign belongs to the whole level.
    /// </summary>
    private IEnumerable<XElement> OfLine(LevelGrid grid, XElement line)
    {
        var said = line.Attributes().Select(static a => KeyValuePair.Create(a.Name.LocalName, a.Value));
        string name = line.Name.LocalName;
        // The pattern fits a sign of exactly one character; anything else takes this way out and
        // keeps the place that the legend gives.
        if ((string?)line.Attribute("sign") is not [var sign])
            return legend.Line(name, said);
        // A block 3 wide and 2 high is one thing for a tall element, but two things of length 3
        // for another.
        return legend.IsTall(name)
            ? grid.Boxes(sign)
                .SelectMany(box =>
                    legend
                        .Line(name, said.Concat(Wall(box.High - box.Low)))
                        .Select(obj => Placed(obj, box.Low))
                )
            : grid.Runs(sign)
                .SelectMany(run =>
                    legend
                        .Line(name, said.Concat(Length(run.Length)))
                        .Select(obj => Placed(obj, new(run.X, run.Y)))
                );
    }

    /// <summary>"wall" lists the upper left corner of each cell.</summary>
    private static Dictionary<string, string> Wall(Vector2 size) =>
        new()
        {
            ["length"] = $"{size.X}",
            ["height"] = $"{size.Y}",
            ["wall"] = string.Join(
                ", ",
                from y in Enumerable.Range(0, (int)size.Y)
                from x in Enumerable.Range(0, (int)size.X)
                select $"{x} {y + 1}"
            ),
        };

    /// <summary>
    /// The "at" from the legend is an offset: "0.5 1" in cell (4, 2) becomes 4.5 3. Calling this
    /// twice would add the cell twice.
    /// </summary>
    private static XElement Placed(XElement obj, Vector2 cell)
    {
        obj.SetAttributeValue("at", Shapes.Text(cell + PlaceOf(obj)));
        return obj;
    }

    private static Vector2 PlaceOf(XElement obj) => Shapes.Places((string?)obj.Attribute("at") ?? "0 0")[0];
}
