/*
 * Turns the floor elements of a map's XML into painted ground, step sounds and grids of cells, all
 * kept in the shared MapSite. Lay(map) drives it: the base floor goes down first, then the
 * elements in document order, then the pits, and last the strips of drawings along lines. Painting
 * and cell fills build on what came before, so the order of elements in the map matters. Each
 * element runs inside site.Try, so a bad value becomes a fault for that element and the rest are
 * still laid. MapProps.Scatter reads the floor and pit cells filled here to find free ground.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

internal sealed class MapFloors(Build build, MapSite site, Props props, Things things)
{
    /// <summary>Below everything that lies anywhere on the map.</summary>
    private const int BelowAll = -900000;

    /// <summary>In world units.</summary>
    private const float RoadWidth = 1.8f,
        PitDepth = 0.7f,
        RockHeight = 1.1f;

    /// <summary>In world units.</summary>
    private const float LineStep = 0.98f,
        MarkStep = 1.1f;

    /// <summary>In world units: the height of a house's front, and of the front of a house with little depth.</summary>
    private const float HouseFront = 1.26f,
        LowFront = 0.5f;

    /// <summary>The attributes that say how a floor lies; any other one names a floor.</summary>
    private static readonly HashSet<string> Options =
    [
        "hard",
        "trodden",
        "surf",
        "raised",
        "piles",
        "walk",
        "w",
        "marks",
        "deep",
        "skin",
        "theme",
        "colours",
    ];

    /// <summary>
    /// Needs a fresh site, because it starts by covering the whole map. A missing "base" means
    /// "void", which is painted and given step sounds like any floor but leaves the floor cells
    /// unset.
    /// </summary>
    public void Lay(XElement map)
    {
        string under = (string?)map.Attribute("base") ?? "void";
        var ground = site.MaterialOf(under, site.Theme);
        site.Ground.Everywhere(ground, isVoid: under == "void");
        site.StepSounds.Lay(ground.Name, site.Box.Corners);
        if (under != "void")
            site.FloorCells.Fill(site.Box, isSet: true);
        foreach (var element in map.Elements())
            site.Try(element, () => Lay(element, element.Name.LocalName));
        // Pits wait until all other floors are down, so a pit cuts into a floor even when that
        // floor stands later in the file.
        foreach (var pit in map.Elements("pit"))
            site.Try(pit, () => Pit(pit));
        foreach (var line in map.Elements("line"))
            site.Try(
                line,
                () =>
                {
                    // Each attribute other than "step" and "colours" is a drawing's id with its
                    // own line of places, so one element can lay several strips.
                    foreach (
                        var drawing in line.Attributes()
                            .Where(a => a.Name.LocalName is not ("step" or "colours"))
                    )
                        Strip(
                            line,
                            drawing.Name.LocalName,
                            Shapes.Places(drawing.Value),
                            (float?)line.Attribute("step") ?? LineStep
                        );
                }
            );
    }

    private void Lay(XElement element, string word)
    {
        // There is no default case: "pit" and "line" fall through here because Lay(map) handles
        // them in its later passes, and elements with other names are passed over without a fault.
        switch (word)
        {
            case "ground":
                bool hard = (string?)element.Attribute("hard") == "yes",
                    isBeach = IsBeach(element);
                // The first beach paints the waves for itself and all beaches after it; later
                // beaches find an earlier one and skip this. Waves painted beach by beach would
                // cover the sand of a neighbour laid before.
                if (isBeach && !element.ElementsBeforeSelf().Any(IsBeach))
                    Surf(element.ElementsAfterSelf().Where(IsBeach).Prepend(element));
                Fronts(element);
                foreach (var (material, text) in MaterialsOf(element))
                {
                    var outline = Shapes.Area(text, hard);
                    // "trodden" takes precedence: such a floor goes through Trodden and gets no
                    // rim, whatever "surf" or "raised" say. Otherwise only a floor that is neither
                    // beach nor raised counts as laid on, which lets Region add the rim.
                    if ((string?)element.Attribute("trodden") == "yes")
                        Trodden(material, outline);
                    else
                        Region(material, outline, isLaidOn: !isBeach && !IsRaised(element));
                    // Must follow the painting, since both Region and Trodden set the cells that
                    // this clears again. The floor stays visible and keeps its step sounds.
                    if ((string?)element.Attribute("walk") == "no")
                        site.FloorCells.Fill(outline, isSet: false);
                }
                break;
            case "road":
                Fronts(element);
                foreach (var (material, text) in MaterialsOf(element))
                    Road(element, material, Shapes.Smooth(Shapes.Places(text), closed: false));
                break;
            case "room":
                var theme = site.ThemeOf(element, BoxOf(element).Middle);
                Region(
                    site.MaterialOf((string?)element.Attribute("floor") ?? "concrete", theme)
                        .In((string?)element.Attribute("floor_colours")),
                    BoxOf(element).Corners,
                    isLaidOn: false
                );
                break;
            case "roof":
                House(element);
                break;
            case "cave":
                Cave(element);
                break;
            case "walk":
                // The grid stays null until the first "walk" element, and null means that people
                // may walk on all floors. One such element therefore limits walking to the marked
                // areas, and further ones add to them.
                site.WalkableCells ??= new(site.Size.X, site.Size.Y);
                site.WalkableCells.Fill(
                    Shapes.Area((string?)element.Attribute("in") ?? "", hasHardCorners: true),
                    isSet: true
                );
                break;
            case "edge":
                // Affects only what has been laid so far: a floor that comes after this element
                // can set cells outside the box again.
                site.Ground.Outside(site.MaterialOf("void", site.Theme), BoxOf(element));
                site.FloorCells.ClearOutside(BoxOf(element));
                break;
        }
    }

    private static Footprint BoxOf(XElement element) => Shapes.Box((string?)element.Attribute("box") ?? "");

    /// <summary>
    /// The theme is looked up at the middle of the shape's bounding box, so a floor that spans
    /// several themed areas takes its colours from one place. The element's own "colours" are
    /// applied after those of the theme.
    /// </summary>
    private Material MaterialOf(XElement element, XAttribute shape)
    {
        var theme = site.ThemeOf(
            element,
            Shapes.Bounds(Shapes.Area(shape.Value, hasHardCorners: true)).Middle
        );
        return site.MaterialOf(shape.Name.LocalName, theme).In((string?)element.Attribute("colours"));
    }

    /// <summary>
    /// Evaluated lazily: an unknown floor name throws only when the loop reaches it, after the
    /// caller has dealt with the attributes before it.
    /// </summary>
    private IEnumerable<(Material Material, string Text)> MaterialsOf(XElement element) =>
        element
            .Attributes()
            .Where(a => !Options.Contains(a.Name.LocalName))
            .Select(a => (MaterialOf(element, a), a.Value));

    /// <summary>
    /// A material named "void" clears its cells instead of setting them, so a void region cuts a
    /// hole into the floors laid before it. The rim needs both isLaidOn and a material that has
    /// one.
    /// </summary>
    private void Region(Material material, Vector2[] outline, bool isLaidOn)
    {
        site.Ground.Region(material, outline, isLaidOn);
        site.StepSounds.Lay(material.Name, outline);
        if (isLaidOn && material.Rim != null)
            Rim(material, outline, material.Rim, material.RimSteps);
        site.FloorCells.Fill(outline, material.Name != "void");
    }

    private void House(XElement element)
    {
        // "over" may hold several boxes separated by commas. Each becomes a roof of its own, with
        // the theme and colours found at its own middle.
        foreach (string text in ((string?)element.Attribute("over") ?? "").Split(','))
        {
            var box = Shapes.Box(text);
            var theme = site.ThemeOf(element, box.Middle);
            var colours = Palette.OfWall(theme.WallColours, (string?)element.Attribute("wall"));
            // The roof takes the first of the element's own colours, else the theme's "roof"
            // colour, else the dark wall colour, so the entry is filled even when nobody names
            // one.
            colours["roof"] = Palette.Plain((string?)element.Attribute("colours")) is [var own, ..]
                ? own
                : theme.ThingColours.GetValueOrDefault("roof") ?? colours[Palette.DarkWall];
            // Without a "front", the depth decides: the limit is 1.8 * 1.26 = 2.268, so a box 2
            // deep gets the low front of 0.5 and a box 3 deep gets 1.26.
            site.Ground.House(
                new Roof(
                    box,
                    (float?)element.Attribute("front")
                        ?? (box.Depth < 1.8f * HouseFront ? LowFront : HouseFront),
                    site.SkinOf((string?)element.Attribute("skin") ?? theme.WallSkin),
                    RunsNorth: (string?)element.Attribute("ridge") == "north",
                    HasLantern: (string?)element.Attribute("lantern") == "yes",
                    IsTiled: (string?)element.Attribute("cover") == "tiles"
                ),
                colours
            );
            // Clearing the cells keeps scattered things off the house, because MapProps.Scatter
            // accepts only places with a floor cell.
            site.FloorCells.Fill(box, isSet: false);
        }
    }

    private static bool IsBeach(XElement element) => (string?)element.Attribute("surf") == "yes";

    /// <summary>Paints the waves of all beaches before the beaches themselves.</summary>
    private void Surf(IEnumerable<XElement> beaches)
    {
        foreach (var beach in beaches)
        foreach (var (_, text) in MaterialsOf(beach))
            site.Ground.Surf(Shapes.Area(text, hasHardCorners: (string?)beach.Attribute("hard") == "yes"));
    }

    private static bool IsRaised(XElement element) => element.Attribute("raised") != null;

    /// <summary>Paints the fronts of all raised floors before the floors themselves.</summary>
    private void Fronts(XElement element)
    {
        // Only the first raised sibling goes on from here, and it paints the fronts for all of
        // them. A front painted later could cover a raised floor that is already there.
        if (!IsRaised(element) || element.ElementsBeforeSelf().Any(IsRaised))
            return;
        foreach (var raised in element.ElementsAfterSelf().Where(IsRaised).Prepend(element))
        foreach (var (material, text) in MaterialsOf(raised))
            site.Ground.Front(
                material,
                raised.Name == "road"
                    ? BandOf(raised, Shapes.Smooth(Shapes.Places(text), closed: false))
                    : Shapes.Area(text, hasHardCorners: (string?)raised.Attribute("hard") == "yes"),
                (float)raised.Attribute("raised")!,
                onPiles: (string?)raised.Attribute("piles") == "yes"
            );
    }

    private static Vector2[] BandOf(XElement road, Vector2[] middle) =>
        Shapes.Band(middle, (float?)road.Attribute("w") ?? RoadWidth);

    /// <summary>
    /// Only the painted shape is passed through Caves.Hewn; step sounds and floor cells keep the
    /// plain outline.
    /// </summary>
    private void Trodden(Material material, Vector2[] outline)
    {
        site.Ground.Trodden(material, Caves.Hewn(outline));
        site.StepSounds.Lay(material.Name, outline);
        site.FloorCells.Fill(outline, isSet: true);
    }

    private void Cave(XElement cave)
    {
        // Collected into a list first, because the rock or the ledges need the outlines of all
        // hollows at once. Hollows with hard corners keep their outline as written; the others are
        // hewn, and the same hewn outline is used again for the floor.
        var hollows = (
            from ground in cave.Elements("ground")
            let isHard = (string?)ground.Attribute("hard") == "yes"
            from floor in MaterialsOf(ground)
            let outline = Shapes.Area(floor.Text, isHard)
            select (floor.Material, Outline: isHard ? outline : Caves.Hewn(outline))
        ).ToList();
        var top = site.MaterialOf((string?)cave.Attribute("top") ?? "void", site.Theme);
        var outlines = hollows.ConvertAll(hollow => hollow.Outline);
        if ((string?)cave.Attribute("ledges") == "yes")
            site.Ground.Ledges(top, outlines);
        else
            site.Ground.Rock(
                top,
                outlines,
                (float?)cave.Attribute("h") ?? RockHeight,
                site.SkinOf((string?)cave.Attribute("skin") ?? site.Theme.WallSkin),
                site.Theme.WallColours,
                showsOutside: (string?)cave.Attribute("outside") == "yes"
            );
        // The floors come after the rock so that they lie on top of it, and they also set the
        // cells that make the hollows count as floor.
        foreach (var (material, outline) in hollows)
            Region(material, outline, isLaidOn: false);
    }

    private void Road(XElement road, Material material, Vector2[] middle)
    {
        // A raised road keeps its clean band, which matches the front that Fronts painted from the
        // same BandOf. Other roads get crumbled edges, with dice seeded by material and first
        // corner so that each build gives the same edge. Sounds and cells use the uncrumbled band.
        var outline = BandOf(road, middle);
        if (IsRaised(road))
            site.Ground.Region(material, outline, hasLip: false);
        else
            site.Ground.Road(
                material,
                Shapes.Crumbled(outline, MapSite.Dice($"{material.Name} {outline[0]}"))
            );
        site.StepSounds.Lay(material.Name, outline);
        site.FloorCells.Fill(outline, isSet: true);
        if ((string?)road.Attribute("marks") is { } marks)
            Strip(road, marks, middle, MarkStep);
    }

    private void Rim(Material material, Vector2[] outline, string drawing, float[] steps)
    {
        // The seed comes from the material and the outline, so an unchanged floor keeps its tufts
        // from build to build, while moving its first corner deals them anew.
        var dice = MapSite.Dice($"{material.Name} {outline.Length} {outline[0]}");
        bool clockwise = Shapes.IsClockwise(outline);
        var (least, most) = (steps[0] / Units.PixelsPerWorldUnit, steps[1] / Units.PixelsPerWorldUnit);
        string art =
                site.Kits.Find(drawing) ?? throw new FormatException($"no drawing \"{drawing}\" for the rim"),
            picture = build.Drawings.NameOf(art, material.Colours);
        const float Beyond = 0.1f; // how far from the map's edge a tuft may still stand
        float skip = 0;
        // The first corner is added again at the end to close the outline. The walk visits points
        // "least" apart, and the skip below picks those that get a tuft.
        foreach (var (at, along) in Shapes.Walk([.. outline, outline[0]], least, first: least / 2))
        {
            if ((skip -= least) > 0)
                continue;
            // Taking off half of "least" rounds the random gap to the nearest whole number of
            // points. With least 1, most 3 and a draw of 0.5, skip is 1.5, then 0.5, then -0.5:
            // the next tuft stands two points on. The draw happens before the edge check, so
            // points outside the map use up dice too.
            skip = least + (most - least) * dice.NextSingle() - least / 2;
            // The half turn for clockwise outlines makes tufts face the same side of the edge
            // whichever way round the outline was written.
            float turn = Shapes.Clockwise(along) + (clockwise ? 180 : 0);
            if (at.X > -Beyond && at.Y > -Beyond && at.X < site.Size.X + Beyond && at.Y < site.Size.Y + Beyond)
                site.Ground.Decal(picture, at, turn, amongFloors: true);
        }
    }

    /// <summary>
    /// Starts half a step in, so with a step of 0.98 the first drawing lies at 0.49. When
    /// props.Find returns null, nothing is laid. Unlike the tufts of Rim, these go through site.Lay
    /// and are also recorded in site.Decals.
    /// </summary>
    private void Strip(XElement element, string id, Vector2[] line, float step)
    {
        if (props.Find(id, Props.ColoursOf(element), site.File, SceneTree.LineOf(element)) is not { } prop)
            return;
        foreach (var (at, along) in Shapes.Walk(line, step, first: step / 2))
            site.Lay(prop, at, Shapes.Clockwise(along), amongFloors: true);
    }

    private void Pit(XElement pit)
    {
        float deep = (float?)pit.Attribute("deep") ?? PitDepth;
        foreach (var (material, text) in MaterialsOf(pit))
        {
            var outline = Shapes.Area(text, hasHardCorners: (string?)pit.Attribute("hard") == "yes");
            var theme = site.ThemeOf(pit, Shapes.Bounds(outline).Middle);
            site.Ground.Pit(
                material,
                outline,
                deep,
                site.SkinOf((string?)pit.Attribute("skin") ?? "brick"),
                theme.WallColours
            );
            // Has to come before Glow, which reads these cells. The floor cells are left as they
            // are, so code that looks for free ground must check both grids.
            site.PitCells.Fill(outline, isSet: true);
            if (material.Name == "molten")
                Glow(outline, deep);
            var bounds = Shapes.Bounds(outline);
            // Flow lays rectangular sheets, so it runs only if the outline has four points and
            // each equals a corner of its bounding box. One slanted side is enough to leave the
            // drifts out.
            if (outline.Length == 4 && outline.All(bounds.Corners.Contains))
                Flow(material, bounds, deep, SceneTree.LineOf(pit));
        }
    }

    private void Glow(Vector2[] outline, float deep)
    {
        const float Apart = 2.1f;
        var (low, high) = (outline.Aggregate(Vector2.Min), outline.Aggregate(Vector2.Max));
        // Leaves out a strip as high as the pit is deep along the upper edge, the same strip that
        // Flow leaves out.
        high.Y -= deep;
        // Rounding up keeps the lights at most 2.1 apart. A width of 4 gives 2 columns, and as the
        // loops include both ends, 3 lights across at 0, 2 and 4.
        int columns = (int)MathF.Ceiling((high.X - low.X) / Apart),
            rows = (int)MathF.Ceiling((high.Y - low.Y) / Apart);
        for (int column = 0; column <= columns; column++)
        for (int row = 0; row <= rows; row++)
        {
            var at = low + (high - low) * new Vector2((float)column / columns, (float)row / rows);
            // Grid points on the border could miss the pit's cells, so the test uses a point moved
            // a tenth of the way to the middle. The light itself stays at the unmoved point.
            if (site.PitCells[Vector2.Lerp(at, (low + high) / 2, 0.1f)])
                site.Tree.Add(things.Scenery, things.Light("melt", at, radius: 2.6f, strength: 0.34f));
        }
    }

    private void Flow(Material material, Footprint pit, float deep, int line)
    {
        // The sheet is placed by its middle: a pit with left 2, low 1, width 4, depth 3 and deep
        // 0.7 gives a size of 4 by 2.3 around (4, 2.15).
        var size = new Vector2(pit.Width, pit.Depth - deep);
        foreach (var drift in material.Drifts)
            if (props.Find(drift.Drawing, colours: null, site.File, line) is { } prop)
                site.Tree.Add(
                    things.Scenery,
                    SceneTree.Obj(
                        drift.Drawing,
                        new Vector2(pit.Left, pit.Low) + size / 2,
                        SceneTree.Com(
                            "DriftingSheet",
                            ("Art", build.Drawings.RequestPicture(prop.Picture, site.File, line)),
                            ("Size", size),
                            ("Step", drift.Step),
                            ("Speed", drift.Speed),
                            ("Shines", drift.Shines ? "yes" : "no"),
                            ("Layer", things.Lying),
                            ("Order", BelowAll)
                        )
                    )
                );
    }
}
