using System.Numerics;
using System.Xml.Linq;
using ContentBuild.Art;
using Engine;

namespace ContentBuild.Maps;

/// <summary>
/// Makes a scene from a map file: paints its ground, builds its walls, sets its props and lamps, finds out where one can walk,
/// and replaces the game's short words by their objects.
/// </summary>
internal sealed class MapBuilder
{
    private const float Around = 0.13f;     // half of what feet need

    private readonly Build _build;
    private readonly string _file, _name;
    private readonly XElement _source;
    private readonly Themes _themes;
    private readonly Theme _theme;
    private readonly Words _words;
    private readonly Props _props;
    private readonly SceneTree _tree;
    private readonly Vector2 _size;
    private readonly GroundPainter _ground;
    private readonly FloorRaster _floor, _pits;
    private readonly List<Footprint> _solid = [], _bridges = [], _doors = [];
    private readonly List<Wall> _walls = [];
    private readonly List<(string Word, string What, Vector2 At, float Reach, int Line)> _marks = [];
    private readonly Dictionary<string, XElement> _groups = [];
    private readonly Dictionary<string, int> _counts = [];
    private readonly List<(int Id, Footprint Box)> _areas = [];
    private readonly List<Vector2> _lands = [];
    private readonly string _standing, _lying, _wall, _scenery, _solids;

    public MapBuilder(Build build, string file, XElement source, Themes themes, Words words, Props props)
    {
        (_build, _file, _source, _themes, _words, _props) = (build, file, source, themes, words, props);
        _name = Path.GetFileNameWithoutExtension(file);
        string theme = (string?)source.Attribute("theme") ?? "";
        _theme = themes.Find(theme) ?? throw new FormatException($"no theme \"{theme}\"; valid: {string.Join(' ', themes.Names)}");
        var size = Shapes.Numbers((string?)source.Attribute("size") ?? "");
        _size = size.Length == 2 ? new(size[0], size[1]) : throw new FormatException("a map needs size=\"width height\"");
        (_ground, _floor, _pits) = (new(build, _size.X, _size.Y), new(_size.X, _size.Y), new(_size.X, _size.Y));
        _tree = new SceneTree((string?)source.Attribute("name") ?? _name);
        (_standing, _lying, _wall) = (words.NameOf("standing"), words.NameOf("lying"), words.NameOf("wall"));
        (_scenery, _solids) = (words.NameOf("scenery"), words.NameOf("solid"));
    }

    public XElement Run()
    {
        foreach (var group in _source.Elements("group")) _groups[(string)group.Attribute("name")!] = group;
        foreach (var area in _source.Elements("area")) Try(area, () => _areas.Add(((int)area.Attribute("id")!, Shapes.Box((string)area.Attribute("box")!))));
        var values = _source.Attributes().ToDictionary(a => a.Name.LocalName, a => a.Value);
        foreach (var (place, made) in _words.Expand("map", values)) _tree.Add(place, made);
        LayFloors();
        foreach (var element in _source.Elements().ToList()) Try(element, () => Take(element, default));
        CheckWays();
        var pieces = _ground.Paint();
        AddPictures(pieces);
        AddAir();
        return _tree.Root;
    }

    /// <summary>Runs what an element asks for; a broken one becomes a fault with its line, and the others go on.</summary>
    private void Try(XElement element, Action work)
    {
        try { work(); }
        catch (Exception wrong) when (wrong is FormatException or ArgumentException) { Fault(element, wrong.Message); }
    }

    private void Fault(XObject element, string what) => _build.Faults.Add(_file, SceneTree.LineOf(element), what);

    // ---- the ground

    private void LayFloors()
    {
        string under = (string?)_source.Attribute("base") ?? "void";
        _ground.Everywhere(_theme.Materials[under]);
        if (under != "void") _floor.Fill(new Footprint(0, 0, _size.X, _size.Y), true);
        foreach (var element in _source.Elements())
            Try(element, () =>
            {
                switch (element.Name.LocalName)
                {
                    case "ground":
                        foreach (var (material, text) in MaterialsOf(element)) Region(material, Shapes.Area(text, (string?)element.Attribute("hard") == "yes"), lip: true);
                        break;
                    case "road":
                        foreach (var (material, text) in MaterialsOf(element)) Road(element, material, Shapes.Smooth(Shapes.Places(text), closed: false));
                        break;
                    case "edge":
                        var box = Shapes.Box((string?)element.Attribute("box") ?? "");
                        _ground.Outside(_theme.Materials["void"], box);
                        _floor.ClearOutside(box);
                        break;
                    case "room":
                        Region(MaterialOf(element, (string?)element.Attribute("floor") ?? "concrete"), Shapes.Box((string?)element.Attribute("box") ?? "").Corners, lip: false);
                        break;
                }
            });
        foreach (var pit in _source.Elements("pit")) Try(pit, () => Pit(pit));
        foreach (var line in _source.Elements("line"))
            Try(line, () => { foreach (var drawing in line.Attributes()) Strip(line, drawing.Name.LocalName, Shapes.Places(drawing.Value), 0.98f); });
    }

    private Material MaterialOf(XObject element, string name)
    {
        if (_theme.Materials.TryGetValue(name, out var material)) return material;
        throw new FormatException($"no floor \"{name}\"" + (Faults.Nearest(name, _theme.Materials.Keys) is { } near ? $"; did you mean \"{near}\"?" : ""));
    }

    private static readonly HashSet<string> FloorOptions = ["hard", "w", "marks", "rim", "deep", "skin"];

    private IEnumerable<(Material Material, string Text)> MaterialsOf(XElement element) =>
        element.Attributes().Where(a => !FloorOptions.Contains(a.Name.LocalName)).Select(a => (MaterialOf(a, a.Name.LocalName), a.Value));

    private void Region(Material material, Vector2[] outline, bool lip)
    {
        _ground.Region(material, outline, lip);
        if (lip && material.Rim != null) Rim(material, outline, material.Rim, material.RimSteps);
        _floor.Fill(outline, material.Name != "void");
    }

    /// <summary>Tufts and broken pieces along the edge of a floor.</summary>
    private void Rim(Material material, Vector2[] outline, string drawing, float[] steps, bool inward = false)
    {
        var dice = new Random(Seed($"{material.Name} {outline.Length} {outline[0]}"));
        float area = 0;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++) area += outline[j].X * outline[i].Y - outline[i].X * outline[j].Y;
        var (least, most) = (steps[0] / Units.PixelsInWorld, steps[1] / Units.PixelsInWorld);
        string picture = _build.Drawings.NameOf($"ground#{drawing}", material.Colours);
        float skip = 0;
        foreach (var (at, along) in Shapes.Walk([.. outline, outline[0]], least, least / 2))
        {
            if ((skip -= least) > 0) continue;
            skip = least + (most - least) * dice.NextSingle() - least / 2;
            float turn = -MathF.Atan2(along.Y, along.X) * 180 / MathF.PI + (area < 0 != inward ? 180 : 0);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            var place = inward ? at - new Vector2(sin, cos) * (8 / Units.PixelsInWorld) : at;
            if (at.X > -0.1f && at.Y > -0.1f && at.X < _size.X + 0.1f && at.Y < _size.Y + 0.1f) _ground.Decal(picture, place, turn, underMarks: true);
        }
    }

    private void Road(XElement road, Material material, Vector2[] middle)
    {
        Region(material, Shapes.Band(middle, (float?)road.Attribute("w") ?? 1.8f), lip: true);
        if (((string?)road.Attribute("rim"))?.Split(' ') is [var rim, var least, var most])
            Rim(material, Shapes.Band(middle, (float?)road.Attribute("w") ?? 1.8f), rim, [Number(least), Number(most)], inward: true);
        if ((string?)road.Attribute("marks") is { } marks) Strip(road, marks, middle, 1.1f);
    }

    /// <summary>A drawing repeated along a line.</summary>
    private void Strip(XElement element, string id, Vector2[] line, float step)
    {
        if (_props.Find(id, null, _file, SceneTree.LineOf(element)) is not { } prop) return;
        foreach (var (at, along) in Shapes.Walk(line, step, step / 2))
            _ground.Decal(prop.Picture, at, -MathF.Atan2(along.Y, along.X) * 180 / MathF.PI, underMarks: true);
    }

    private void Pit(XElement pit)
    {
        float deep = (float?)pit.Attribute("deep") ?? 0.7f;
        foreach (var (material, text) in MaterialsOf(pit))
        {
            var outline = Shapes.Area(text);
            _ground.Pit(material, outline, deep, (string?)pit.Attribute("skin") ?? "brick", _theme.Wall);
            _pits.Fill(outline, true);
            if (material.Name != "molten") continue;
            var (low, high) = (outline.Aggregate(Vector2.Min), outline.Aggregate(Vector2.Max));
            for (float x = low.X + 0.6f; x < high.X; x += 1.3f)
                for (float y = low.Y + 0.5f; y < high.Y - deep / 2; y += 1.1f)
                    if (_pits[new Vector2(x, y)] && _pits[new Vector2(x, y + deep)]) Lamp("melt", new(x, y), 1.9f, 0.2f);
        }
    }

    // ---- what stands on it

    private static readonly HashSet<string> Laid = ["ground", "road", "edge", "pit", "line", "group"];

    private void Take(XElement element, Vector2 by)
    {
        string word = element.Name.LocalName;
        switch (word)
        {
            case "put": Put(element, by); break;
            case "row": Row(element, by); break;
            case "scatter": Scatter(element); break;
            case "light":
                foreach (var light in element.Attributes().Where(a => a.Name != "r"))
                    foreach (var at in Shapes.Places(light.Value)) Lamp(light.Name.LocalName, at + by, (float?)element.Attribute("r") ?? 2.2f, 0.9f);
                break;
            case "room":
                var (walls, doors) = Rooms.Of(element, (string?)element.Attribute("skin") ?? _theme.Skin);
                Raise(walls, doors, element);
                Hang(element, walls[0]);
                if (walls[0] is { Roof: { } roof, IsShell: false }) _solid.Add(roof);
                break;
            case "wall":
                foreach (var skin in element.Attributes().Where(a => a.Name != "h" && a.Name != "door"))
                {
                    var (parts, gaps) = Rooms.Along(Shapes.Places(skin.Value), skin.Name.LocalName, (float?)element.Attribute("h"), (string?)element.Attribute("door") ?? "");
                    Raise(parts, gaps, element);
                }
                break;
            case "obj":
                element.Remove();       // a copy would forget its lines
                _tree.Add(_scenery, Lower(element, default));
                break;
            default:
                if (_words.Has(word)) Say(element, word, by, AreaOf(element));
                else if (!Laid.Contains(word)) throw new FormatException($"no word <{word}>" + (Faults.Nearest(word, _words.Names) is { } near ? $"; did you mean <{near}>?" : ""));
                break;
        }
    }

    private void Raise(List<Wall> walls, List<Footprint> doors, XElement element)
    {
        foreach (var wall in walls)
        {
            if (!_build.Drawings.Has($"walls#{wall.Skin}")) throw new FormatException($"no wall skin \"{wall.Skin}\"");
            _walls.Add(wall);
            foreach (var foot in wall.Feet) _ground.WallShade(foot, wall.Height);
            if (!wall.IsShell) _solid.AddRange(wall.Feet);
        }
        _doors.AddRange(doors);
    }

    private void Hang(XElement room, Wall wall)
    {
        float left = Shapes.Box((string)room.Attribute("box")!).Left;
        foreach (var thing in room.Elements("hang").Attributes())
        {
            string id = thing.Name.LocalName;
            if (!_build.Drawings.Has($"walls#{id}")) { Fault(thing, $"nothing called \"{id}\" hangs on walls"); continue; }
            foreach (float along in Shapes.Numbers(thing.Value))
            {
                var at = new Vector2(left + along, wall.Line);
                wall.Things.Add(($"walls#{id}", at));
                if (_build.Drawings.Find($"walls#{id}", _file, SceneTree.LineOf(thing))?.Light?.Split(' ') is { } light)
                    Lamp(light[0], at + new Vector2(0, Number(light[2]) / Units.InWorld), Number(light[1]), 0.6f);
            }
        }
    }

    private static float Number(string text) => Shapes.Numbers(text)[0];

    private static readonly HashSet<string> PutOptions = ["up", "colours", "seed", "n", "step", "miss", "in", "name"];

    private static IEnumerable<XAttribute> DrawingsOf(XElement element) => element.Attributes().Where(a => !PutOptions.Contains(a.Name.LocalName));

    private static Dictionary<string, string>? ColoursOf(XElement element) =>
        ((string?)element.Attribute("colours"))?.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(c => c.Split(':')).ToDictionary(c => c[0], c => c[^1]);

    private void Put(XElement element, Vector2 by)
    {
        string? name = (string?)element.Attribute("name");
        foreach (var drawing in DrawingsOf(element))
        {
            var places = Shapes.Places(drawing.Value);
            for (int i = 0; i < places.Length; i++)
                Put(element, drawing.Name.LocalName, places[i] + by, (float?)element.Attribute("up") ?? 0, name == null ? null : places.Length == 1 ? name : $"{name}_{i + 1}");
        }
    }

    private void Put(XElement element, string id, Vector2 at, float up = 0, string? name = null)
    {
        if (_groups.TryGetValue(id, out var group))
        {
            foreach (var part in group.Elements()) Take(part, at);
            return;
        }
        if (_props.Find(id, ColoursOf(element), _file, SceneTree.LineOf(element)) is not { } prop) return;
        if (prop.Flat && name == null) _ground.Decal(prop.Picture, at);
        else _tree.Add(_scenery, Thing(prop, name ?? id, at, up, SceneTree.LineOf(element)));
    }

    /// <summary>An object with the picture, contact box and lamp of a drawing; its shadow goes into the ground.</summary>
    private XElement Thing(Prop prop, string name, Vector2 at, float up, int line)
    {
        bool bridge = name.StartsWith("tile") || prop.Picture.Contains("#float");
        var thing = SceneTree.Obj(name, at + new Vector2(0, up), SceneTree.Com("Sprite", ("Art", _build.Drawings.Need(prop.Picture, _file, line)),
            ("Layer", bridge || prop.Flat ? _lying : _standing), ("Order", GroundLine.OrderAt(at.Y))));
        var (width, depth) = (prop.Foot.X / Units.InWorld, prop.Foot.Y / Units.InWorld);
        if (bridge) _bridges.Add(new(at.X - width / 2, at.Y - 0.02f, at.X + width / 2, at.Y + depth));
        else if (up == 0 && !prop.Flat)
        {
            if (width > 0)
            {
                _ground.FootShade(at, prop.Foot.X, prop.Foot.Y);
                _solid.Add(new(at.X - width / 2, at.Y - 0.03f, at.X + width / 2, at.Y + depth - 0.03f));
                thing.Add(SceneTree.Com("Collider", ("Solid", "yes"), ("Layer", _wall), ("Size", new Vector2(width, depth)), ("Offset", new Vector2(0, depth / 2 - 0.03f))));
            }
            if (prop.Above > 300 && prop.Size.X > 180) thing.Add(SceneTree.Com("SeeThrough",
                ("Low", new Vector2(-prop.Size.X * 0.42f, prop.Foot.Y + 6) / Units.InWorld), ("High", new Vector2(prop.Size.X * 0.42f, prop.Above - 60) / Units.InWorld)));
        }
        if (prop.Light is { } light)
            thing.Add(SceneTree.Obj("light", new(0, light.Length > 2 ? Number(light[2]) / Units.InWorld : 0), LampComponent(light[0], Number(light[1]), 0.9f)));
        return thing;
    }

    private void Row(XElement element, Vector2 by)
    {
        float step = (float?)element.Attribute("step") ?? 1, miss = (float?)element.Attribute("miss") ?? 0;
        var dice = new Random(Seed((string?)element.Attribute("seed") ?? "1"));
        foreach (var drawing in DrawingsOf(element))
        {
            var line = Shapes.Places(drawing.Value);
            for (int i = 1; i < line.Length; i++)
            {
                int count = Math.Max(1, (int)MathF.Round(Vector2.Distance(line[i - 1], line[i]) / step));
                for (int k = 0; k <= count; k++)
                    if (dice.NextSingle() * 100 >= miss) Put(element, drawing.Name.LocalName, Vector2.Lerp(line[i - 1], line[i], (float)k / count) + by);
            }
        }
    }

    private void Scatter(XElement element)
    {
        var outline = Shapes.Area((string?)element.Attribute("in") ?? "");
        var within = new FloorRaster(_size.X, _size.Y);
        within.Fill(outline, true);
        var (low, high) = (outline.Aggregate(Vector2.Min), outline.Aggregate(Vector2.Max));
        var dice = new Random(Seed((string?)element.Attribute("seed") ?? "1"));
        foreach (var drawing in DrawingsOf(element))
            for (int left = (int)Number(drawing.Value); left > 0; left--)
                for (int tries = 30; tries > 0; tries--)
                {
                    var at = low + (high - low) * new Vector2(dice.NextSingle(), dice.NextSingle());
                    if (!within[at] || !_floor[at] || _pits[at] || _solid.Exists(s => s.Grown(0.1f).Holds(at))) continue;
                    Put(element, drawing.Name.LocalName, at);
                    break;
                }
    }

    private void Lamp(string light, Vector2 at, float radius, float strength) =>
        _tree.Add(_scenery, SceneTree.Obj("light", at, LampComponent(light, radius, strength)));

    private XElement LampComponent(string light, float radius, float strength) => SceneTree.Com("Lamp",
        ("Colour", _themes.Lights.GetValueOrDefault(light) ?? throw new FormatException($"no light \"{light}\"; valid: {string.Join(' ', _themes.Lights.Keys)}")),
        ("Radius", radius), ("Strength", strength));

    // ---- the game's words

    private int AreaOf(XElement element)
    {
        if (element.Parent?.Name == "area") return (int)element.Parent.Attribute("id")!;
        string? place = element.Attributes().Select(a => a.Value).FirstOrDefault(Shapes.ArePlaces);
        return place == null ? 0 : AreaAt(Shapes.Places(place)[0]);
    }

    private int AreaAt(Vector2 at) => _areas.Find(a => a.Box.Holds(at)).Id;

    private void Say(XElement element, string word, Vector2 by, int area)
    {
        var options = _words.OptionsOf(word);
        var values = element.Attributes().Where(a => options.Contains(a.Name.LocalName)).ToDictionary(a => a.Name.LocalName, a => a.Value);
        values["area"] = $"{area}";
        var named = element.Attributes().Where(a => !options.Contains(a.Name.LocalName)).ToList();
        foreach (var place in named)
        {
            if (!Shapes.ArePlaces(place.Value)) { Fault(place, $"<{word}> has no \"{place.Name.LocalName}\""); continue; }
            var places = Shapes.Places(place.Value);
            for (int i = 0; i < places.Length; i++)
                Say(element, word, places.Length == 1 ? place.Name.LocalName : $"{place.Name.LocalName}_{i + 1}", place.Name.LocalName, places[i] + by, values);
        }
        if (named.Count == 0) Say(element, word, "", null, values.TryGetValue("at", out string? at) && Shapes.ArePlaces(at) ? Shapes.Places(at)[0] : null, values);
        if (word == "area" && values.TryGetValue("land", out string? lands))
            foreach (var land in Shapes.Places(lands)) { _lands.Add(land); _marks.Add(("land", "", land, 0.25f, SceneTree.LineOf(element))); }
        foreach (var child in element.Elements()) Try(child, () => Take(child, by));
    }

    private void Say(XElement element, string word, string what, string? drawing, Vector2? at, Dictionary<string, string> values)
    {
        var own = new Dictionary<string, string>(values);
        if (what.Length > 0) (own["what"], own["at"]) = (what, Shapes.Text(at!.Value));
        string counted = $"{word} {values["area"]}";
        own["count"] = $"{_counts[counted] = _counts.GetValueOrDefault(counted) + 1}";
        if (_words.ReachOf(word) is { } reach)
            foreach (var place in at is { } single && what.Length > 0 ? [single] : own.TryGetValue("at", out string? all) ? Shapes.Places(all) : [])
                _marks.Add((word, what.Length > 0 ? what : own.GetValueOrDefault("name", ""), place, reach, SceneTree.LineOf(element)));
        foreach (var (place, made) in _words.Expand(word, own))
        {
            SceneTree.SetLine(made, SceneTree.LineOf(element));
            foreach (var hole in made.Descendants("drawing").ToList())
                if (drawing != null && _props.Find(drawing, ColoursOf(element), _file, SceneTree.LineOf(element)) is { } prop)
                {
                    var thing = Thing(prop, "img", at!.Value, 0, SceneTree.LineOf(element));
                    thing.SetAttributeValue("at", null);
                    hole.ReplaceWith(thing);
                }
                else hole.Remove();
            foreach (var hole in made.Descendants("door").ToList()) hole.ReplaceWith(Shut(element, at!.Value));
            _tree.Add(place, Lower(made, default));
        }
    }

    /// <summary>What shuts the door next to a gate: a low barrier as wide as the door.</summary>
    private XElement[] Shut(XElement gate, Vector2 at)
    {
        if (_doors.Count == 0 || _doors.MinBy(d => Vector2.Distance(d.Middle, at)) is var door && Vector2.Distance(door.Middle, at) > 1.2f)
            throw new FormatException("a gate must stand in a door");
        string skin = (string?)gate.Attribute("skin") ?? "mesh";
        bool lies = door.Width > door.Depth;
        var wall = new Wall(skin, 0.7f, lies ? door.Low : door.High - 0.17f) { Colours = new Dictionary<string, string>(_theme.Wall) { ["w1"] = "b8802f", ["w3"] = "e0a63a" } };
        wall.Feet.Add(door);
        _gates.Add((wall, at));
        return [SceneTree.Com("Collider", ("Solid", "yes"), ("Layer", _wall), ("Size", new Vector2(door.Width, door.Depth)), ("Offset", door.Middle - at)), new XElement("gate", _gates.Count - 1)];
    }

    private readonly List<(Wall Wall, Vector2 At)> _gates = [];

    /// <summary>Replaces what only the build understands in any object: its zone, and the drawings that its sprites name.</summary>
    private XElement Lower(XElement obj, Vector2 origin) => PlainScenes.Lower(_build, _words, _file, obj, origin);

    // ---- where one can walk

    private void CheckWays()
    {
        var free = _floor.Copy();
        free.Clear(_pits);
        foreach (var bridge in _bridges) free.Fill(bridge.Grown(0.12f), true);
        AddRims(free);
        foreach (var solid in _solid) free.Fill(solid.Grown(Around), false);
        if (_lands.Count == 0) return;
        var reached = free.Flood(_lands.Take(1));
        foreach (var (word, what, at, reach, line) in _marks)
            if (!reached.AnyNear(at, reach))
                _build.Faults.Add(_file, line, $"nobody can walk to <{word}>{(what.Length > 0 ? $" \"{what}\"" : "")} at {Shapes.Text(at)}");
        Walkable = free.Flood(_lands).ToGround();
    }

    public WalkableGround? Walkable { get; private set; }

    /// <summary>Invisible walls where the floor ends; those around pits are apart, so that a scene can open them.</summary>
    private void AddRims(FloorRaster free)
    {
        const float Thick = 0.25f;
        var (rims, pits) = (SceneTree.Obj("rims", default), SceneTree.Obj("pit_rims", default));
        foreach (var outline in free.Outlines())
            for (int i = 0; i < outline.Length; i++)
            {
                Vector2 a = outline[i], b = outline[(i + 1) % outline.Length];
                var along = Vector2.Normalize(b - a);
                var away = new Vector2(along.Y, -along.X);
                var middle = (a + b) / 2;
                if (_solid.Exists(s => s.Holds(a) && s.Holds(b))) continue;
                var points = new[] { a - along * 0.02f, b + along * 0.02f, b + along * 0.02f + away * Thick, a - along * 0.02f + away * Thick };
                (_pits[middle + away * 0.08f] ? pits : rims).Add(SceneTree.Com("Collider", ("Solid", "yes"), ("Layer", _wall), ("Shape", "Polygon"), ("Points", Shapes.Text(points))));
            }
        _tree.Add(_solids, rims);
        if (pits.HasElements) _tree.Add(_solids, pits);
    }

    // ---- pictures

    public List<(Picture Picture, byte[] Zlib)> Pictures { get; } = [];

    private void AddPictures(List<(string Name, Vector2 At, PackedPixels Pixels)> pieces)
    {
        foreach (var (name, at, pixels) in pieces)
            _tree.Add(_scenery, SceneTree.Obj("ground", at, SceneTree.Com("GroundPiece", ("Picture", Keep(name, pixels)), ("Layer", _lying))));
        var drawn = _walls.Concat(_gates.Select(g => g.Wall)).ToList().AsParallel().AsOrdered()
            .Select(wall => (Wall: wall, Parts: WallPainter.Cut(WallPainter.Draw(_build.Drawings, wall, wall.Colours ?? _theme.Wall), wall).Select(p => p.Pack()).ToList())).ToList();
        for (int i = 0; i < drawn.Count; i++)
        {
            var (wall, parts) = drawn[i];
            var bounds = wall.Bounds;
            var corner = new Vector2(bounds.Left, bounds.High);
            var obj = SceneTree.Obj("wall", corner, parts.Select((p, k) => SceneTree.Com("WideSprite", ("Art", Keep($"wall {i} {k}", p)),
                ("UnitsInOne", WallPainter.PixelsInOne), ("Layer", _standing), ("Order", GroundLine.OrderAt(wall.Line)))).ToArray());
            if (i >= _walls.Count)
            {
                var hole = _tree.Root.Descendants("gate").First(g => (int)g == i - _walls.Count);
                obj.SetAttributeValue("at", Shapes.Text(corner - _gates[i - _walls.Count].At));
                hole.ReplaceWith(obj);
                continue;
            }
            if (wall.IsShell)
            {
                obj.Add(SceneTree.Com("SeeThrough", ("Low", new Vector2(0, -bounds.Depth)), ("High", new Vector2(bounds.Width, wall.Height - 0.15f)), ("Alpha", 0f)));
                _tree.Add(_solids, obj);
                continue;
            }
            if (bounds.Width > 0.5f && wall.Height > 0.5f)
                obj.Add(SceneTree.Com("SeeThrough", ("Low", new Vector2(0, 0.05f)), ("High", new Vector2(bounds.Width, wall.Height - 0.15f))));
            foreach (var foot in wall.Feet)
                obj.Add(SceneTree.Com("Collider", ("Solid", "yes"), ("Layer", _wall), ("Size", new Vector2(foot.Width, foot.Depth)), ("Offset", foot.Middle - corner)));
            _tree.Add(_solids, obj);
        }
    }

    /// <summary>Puts a picture into the scene's own pack and returns its name.</summary>
    private string Keep(string name, PackedPixels pixels)
    {
        name = $"{_name}/{name}";
        Pictures.Add((new Picture(name, pixels.Width, pixels.Height, pixels.Pivot), pixels.Zlib));
        return name;
    }

    private void AddAir()
    {
        string[] air = ((string?)_source.Attribute("air"))?.Split(' ') ?? _theme.Air;
        _tree.Root.Elements("obj").First().Add(SceneTree.Com("PlaceAir", ("Ground", air[0]), ("Actors", air[1]), ("Sun", air[2]), ("SunStrength", Number(air[3]) / 100)));
    }

    /// <summary>The same number for the same text in every run.</summary>
    private static int Seed(string text) => text.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter)) & 0x7fffffff;
}
