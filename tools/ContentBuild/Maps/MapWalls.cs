/*
 * Turns the rooms and free walls of a map into scene objects, and later paints them. Room and Free
 * get walls and doors from Rooms, and both pass them to Raise, which adds the objects to the
 * site's tree and records doors, shade and solid ground in the shared site. Shut makes a gate's
 * barrier, and without a box it searches the doors recorded so far, so the rooms must be raised
 * first. Add notes each wall with its object in _walls, and Draw gives those objects their
 * pictures, so it must run after the last wall or gate has been added.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

internal sealed class MapWalls(Build build, MapSite site, Words words, Things things)
{
    /// <summary>In world units; a higher wall hides people behind it and stops shots.</summary>
    private const float WaistHigh = 0.5f;

    /// <summary>In world units; people behind a narrower wall are seen on both sides.</summary>
    private const float NarrowestThatHides = 0.5f;

    /// <summary>In world units; a wall may hide this much of a person without fading.</summary>
    private const float HiddenFeet = 0.15f;

    /// <summary>In world units.</summary>
    private const float ShotHeight = 0.3f;

    /// <summary>
    /// Free takes an attribute that isn't named here for a skin whose value lists the places of a
    /// wall. A new setting for free walls must therefore be added here too.
    /// </summary>
    private static readonly HashSet<string> Options = ["h", "door", "theme", "colours"];

    /// <summary>
    /// Draw relies on the order: the picture at index i belongs to the wall at index i, and the
    /// index is part of the picture's name.
    /// </summary>
    private readonly List<(Wall Wall, XElement Object)> _walls = [];

    public void Room(XElement room)
    {
        var theme = site.ThemeOf(room, Shapes.Box((string?)room.Attribute("box") ?? "").Middle);
        var (walls, doors) = Rooms.Of(room, site.SkinOf((string?)room.Attribute("skin") ?? theme.WallSkin));
        Raise(room, theme, walls, doors);
        // Only the first wall of a room carries hanging things, and their distances count from the
        // left edge of the box.
        HangAlong(room, Shapes.Box((string)room.Attribute("box")!).Left, [walls[0]]);
        // A solid roof is cut out of the ground where people can walk. A shell can be entered, so
        // the ground under its roof stays free.
        if (walls[0] is { Roof: { } roof, IsShell: false })
            site.Solid.Add(roof);
    }

    public void Free(XElement element)
    {
        // One element can hold several walls: with two skin attributes the loop runs twice, and
        // both walls share the height, door and colours.
        foreach (var skin in element.Attributes().Where(a => !Options.Contains(a.Name.LocalName)))
        {
            var (walls, doors) = Rooms.Along(
                Shapes.Places(skin.Value),
                site.SkinOf(skin.Name.LocalName),
                (float?)element.Attribute("h"),
                (string?)element.Attribute("door") ?? ""
            );
            // A long wall has one theme throughout, that of its first place.
            Raise(element, site.ThemeOf(element, Shapes.Places(skin.Value)[0]), walls, doors);
            if (walls.Count > 0)
                HangAlong(element, Shapes.Places(skin.Value)[0].X, walls);
        }
    }

    /// <summary>
    /// Rock has no wall object, so its shot stop stands in the tree by itself, and its colliders
    /// keep their map coordinates because the parent is at zero.
    /// </summary>
    public void StopShotsAtRock() =>
        site.Tree.Add(
            words.NameOf("solid"),
            ShotStop(Caves.Rock(site.FloorCells, site.Size), parentAt: default)
        );

    private void Raise(XElement element, Theme theme, List<Wall> walls, List<Footprint> doors)
    {
        // DoorAt searches this list when a gate has no box.
        site.Doors.AddRange(doors);
        foreach (var wall in walls)
        {
            wall.Colours = Palette.OfWall(theme.WallColours, (string?)element.Attribute("colours"));
            var obj = Add(wall, parentAt: default);
            site.Tree.Add(words.NameOf("solid"), obj);
            foreach (var foot in wall.Feet)
                site.Ground.WallShade(foot, wall.Height);
            // Colliders and the fading area are measured from this corner, because the wall's
            // object stands there.
            var (bounds, corner) = (wall.Bounds, CornerOf(wall));
            // The outside of a house that can be entered doesn't block the way
            if (wall.IsShell)
                obj.Add(SeeThrough(bounds.Width, -bounds.Depth, wall.Height, alpha: 0));
            else
            {
                // MapWays reads site.Solid to find where people can walk, while the colliders
                // added below stop them in the game. Both come from the same feet and must stay in
                // step.
                site.Solid.AddRange(wall.Feet);
                foreach (var foot in wall.Feet)
                    obj.Add(things.Solid(foot, corner));
                // A wall exactly 0.5 wide or 0.5 high gets no fading, since both comparisons are
                // strict.
                if (bounds.Width > NarrowestThatHides && wall.Height > WaistHigh)
                    obj.Add(SeeThrough(bounds.Width, low: 0.05f, wall.Height, alpha: 0.35f));
            }
        }
    }

    /// <summary>
    /// The area is relative to the wall's corner. It ends HiddenFeet below the top, so a wall 0.7
    /// high fades only for what lies up to 0.55 behind it.
    /// </summary>
    private static XElement SeeThrough(float width, float low, float height, float alpha) =>
        SceneTree.Com(
            "SeeThrough",
            ("Low", new Vector2(0, low)),
            ("High", new Vector2(width, height - HiddenFeet)),
            ("Alpha", alpha)
        );

    private static Vector2 CornerOf(Wall wall) => new(wall.Bounds.Left, wall.Bounds.High);

    /// <summary>
    /// The object stands at the wall's upper left corner on the ground. <see cref="Draw"/> adds the picture later.
    /// </summary>
    private XElement Add(Wall wall, Vector2 parentAt)
    {
        // A wall in the tree itself has its parent at zero. A gate's wall lies inside the gate's
        // object, so the gate's place is subtracted.
        var obj = SceneTree.Obj("wall", CornerOf(wall) - parentAt);
        if (!wall.IsShell && wall.Height > WaistHigh)
            obj.Add(ShotStop(wall.Feet, CornerOf(wall)));
        _walls.Add((wall, obj));
        return obj;
    }

    /// <summary>The object lies as high as shots fly.</summary>
    private XElement ShotStop(IEnumerable<Footprint> feet, Vector2 parentAt)
    {
        // The parent's place is taken off, but not the ShotHeight by which the object below is
        // raised, so each box ends up 0.3 above its foot.
        var boxes = feet.Select(foot =>
            SceneTree.Com(
                "Collider",
                ("Layer", words.NameOf("shot_stop")),
                ("Size", new Vector2(foot.Width, foot.Depth)),
                ("Offset", foot.Middle - parentAt)
            )
        );
        return SceneTree.Obj(
            "hurt",
            new(0, ShotHeight),
            new XAttribute("tag", words.NameOf("shot_stop_tag")),
            boxes
        );
    }

    /// <summary>Hangs each thing on the widest wall at the given distance from the room's left end.</summary>
    private void HangAlong(XElement room, float left, List<Wall> walls)
    {
        foreach (var thing in room.Elements("hang").Attributes())
        {
            if (site.Kits.FindForWall(thing.Name.LocalName) is not { } art)
            {
                site.Fault(thing, $"nothing called \"{thing.Name}\" hangs on walls");
                continue;
            }
            // The drawing's light is three words: kind, radius and height. The height is divided
            // by Units.PerWorldUnit before it is added to the wall's line. A drawing without a
            // light leaves this null.
            string[]? lamp = build.Drawings.Find(art, site.File, SceneTree.LineOf(thing))?.Light?.Split(' ');
            foreach (float along in Shapes.Numbers(thing.Value))
            {
                float x = left + along;
                // Where walls overlap at x, the widest is taken. If none reaches x, the thing goes
                // to the first wall, so the list must not be empty, which Free checks before it
                // calls.
                var wall =
                    walls.Where(w => w.Bounds.Left <= x && x <= w.Bounds.Right).MaxBy(w => w.Bounds.Width)
                    ?? walls[0];
                var at = new Vector2(x, wall.Line);
                wall.Things.Add((art, at));
                if (lamp != null)
                    site.Tree.Add(
                        things.Scenery,
                        things.Light(
                            kind: lamp[0],
                            at + new Vector2(0, Shapes.Number(lamp[2]) / Units.PerWorldUnit),
                            radius: Shapes.Number(lamp[1]),
                            strength: 0.6f
                        )
                    );
            }
        }
    }

    /// <summary>A low barrier across the gate's box, or across the nearest door if the gate has no box.</summary>
    public XElement[] Shut(XElement gate, Vector2 at)
    {
        // A box in the gate's element wins, and only without one must a door be near.
        var door = (string?)gate.Attribute("box") is { } box ? Shapes.Box(box) : DoorAt(at);
        // A box wider than deep is a barrier running left to right, with its line at the low edge.
        // Any other box, a square one included, has its line one wall thickness below the high
        // edge.
        var wall = new Wall(
            site.SkinOf((string?)gate.Attribute("skin") ?? "mesh"),
            height: 0.7f,
            door.Width > door.Depth ? door.Low : door.High - Rooms.Thickness
        )
        {
            Colours = new Dictionary<string, string>(site.Theme.WallColours)
            {
                [Palette.Wall] = "b8802f",
                [Palette.LightWall] = "e0a63a",
            },
        };
        // This must come before Add, which makes the shot stop from the wall's feet.
        wall.Feet.Add(door);
        // The caller puts these into the gate's object. Unlike Raise, this method doesn't enter
        // the gate in site.Solid.
        return [things.Solid(door, at), SceneTree.Com("PathObstacle"), Add(wall, at)];
    }

    /// <summary>In world units.</summary>
    private const float NearDoor = 1.2f;

    /// <summary>
    /// Takes the nearest door whose middle is at most NearDoor away: of doors at 0.4 and 1.1 it is
    /// the first, and one at 1.3 doesn't count.
    /// </summary>
    private Footprint DoorAt(Vector2 at) =>
        site.Doors.Where(door => Vector2.Distance(door.Middle, at) <= NearDoor).ToList() is { Count: > 0 } near
            ? near.MinBy(door => Vector2.Distance(door.Middle, at))
            : throw new FormatException("a gate must stand in a door, or have a box");

    /// <param name="keep">Adds a picture to the scene's pack and returns its name.</param>
    public void Draw(Func<string, Engine.PackedPixels, string> keep)
    {
        // Painting runs in parallel, but AsOrdered keeps the results in the order of _walls. The
        // pictures are handed to keep only afterwards, one by one, so keep needn't bear parallel
        // calls and the names come out the same in each run.
        var drawn = _walls
            .AsParallel()
            .AsOrdered()
            .Select(w =>
                WallPainter
                    .Cut(
                        WallPainter.Draw(build.Drawings, w.Wall, w.Wall.Colours ?? site.Theme.WallColours),
                        w.Wall
                    )
                    .Select(p => p.PackSmall())
                    .ToList()
            )
            .ToList();
        for (int i = 0; i < drawn.Count; i++)
        for (int k = 0; k < drawn[i].Count; k++)
            _walls[i]
                .Object.Add(
                    SceneTree.Com(
                        "WideSprite",
                        ("Art", keep($"wall {i} {k}", drawn[i][k])),
                        ("UnitsInOne", WallPainter.PixelsInOne),
                        ("Layer", words.NameOf("standing")),
                        ("Order", GroundLine.OrderAt(_walls[i].Wall.Line))
                    )
                );
    }
}
