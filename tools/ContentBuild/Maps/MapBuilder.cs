/*
 * Turns the XML of one map into a scene tree, together with the pictures that the tree refers to
 * by name. The constructor sets up a helper for each kind of content, and most of them share one
 * MapSite, which holds the tree and the ground. Run then lays the floors, sends each element
 * through Take, and only afterwards looks for walkable ground, paints the ground and draws the
 * walls. Take calls itself for the contents of map words and groups, with the offset at which they
 * stand. Walkable and Pictures are filled by Run, so read them after it; it also removes elements
 * from the source and is meant for a single call.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

internal sealed class MapBuilder
{
    /// <summary>
    /// Take passes over the words in Laid without doing anything; a new word that is handled
    /// elsewhere has to be added, or it goes to MapWords. Drawn lists the elements that the
    /// constructor gives to Props for preparing and checking.
    /// </summary>
    private static readonly HashSet<string> Laid =
        ["ground", "road", "edge", "walk", "pit", "line", "roof", "group"],
        Drawn = ["put", "row", "scatter", "line"];

    private readonly XElement _source;
    private readonly MapSite _site;
    private readonly Things _things;
    private readonly MapFloors _floors;
    private readonly MapProps _props;
    private readonly MapWalls _walls;
    private readonly MapWays _ways;
    private readonly MapWords _words;
    private readonly PlainScenes _plain;
    private readonly Dictionary<string, XElement> _groups;
    private readonly Func<XElement, string?> _holderOf;

    public MapBuilder(Build build, string file, XElement source, Themes themes, Words words, Kits kits)
    {
        var (props, things) = (new Props(build, kits), new Things(build, words, themes));
        var plain = new PlainScenes(build, words, props, things);
        (_source, _things, _plain) = (source, things, plain);
        _site = new MapSite(build, file, source, themes, kits);
        var drawn = source.Descendants().Where(e => Drawn.Contains(e.Name.LocalName)).ToList();
        props.Prepare(drawn, _site.Theme.ThingColours);
        props.CheckColours(drawn, file);
        // A group without a name is filed under an empty one. Two groups with the same name, or
        // two without any, make ToDictionary throw.
        _groups = source.Elements("group").ToDictionary(g => (string?)g.Attribute("name") ?? "");
        _holderOf = words.HolderOf;
        _floors = new MapFloors(build, _site, props, things);
        // Props get TakeGroup as a callback, so the parts of a group pass through the same Take as
        // everything else.
        _props = new MapProps(_site, props, things, TakeGroup);
        _walls = new MapWalls(build, _site, words, things);
        _ways = new MapWays(build, _site, words);
        _words = new MapWords(source, _site, words, props, _props, _walls, _ways, plain);
    }

    public WalkableGround? Walkable { get; private set; }

    public List<(Picture Picture, byte[] Bytes)> Pictures { get; } = [];

    public IEnumerable<(string Picture, Vector2 At)> Decals => _site.Decals;

    public XElement Run()
    {
        _floors.Lay(_source);
        // Loops over a copy, because Take removes "obj" and "com" elements from the source while
        // the loop is running.
        foreach (var element in _source.Elements().ToList())
            _site.Try(element, () => Take(element, offset: default));
        Walkable = _ways.Find();
        // The ground paints only what has been added by now, so this has to wait until all
        // elements are taken.
        foreach (var (name, at, pixels) in _site.Ground.Paint())
            _site.Tree.Add(
                _things.Scenery,
                SceneTree.Obj(
                    "ground",
                    at,
                    SceneTree.Com("GroundPiece", ("Picture", Keep(name, pixels)), ("Layer", _things.Lying))
                )
            );
        _walls.Draw(Keep);
        _site.Tree.Add(SceneTree.Top, _site.AirOf(_source, fadeSeconds: 0));
        if (_site.StepSounds.Component(_site.Bridges) is { } steps)
            _site.Tree.Add(SceneTree.Top, steps);
        _site.Tree.Add(
            SceneTree.Top,
            SceneTree.Com("PlaceEdge", ("Size", FormattableString.Invariant($"{_site.Size.X} {_site.Size.Y}")))
        );
        return _site.Tree.Root;
    }

    /// <summary>
    /// The offset is the world position from which the element's own places count: zero for the map
    /// itself, the group's or holder's place further in.
    /// </summary>
    private void Take(XElement element, Vector2 offset)
    {
        switch (element.Name.LocalName)
        {
            case "put":
                _props.Put(element, offset);
                break;
            case "row":
                _props.Row(element, offset);
                break;
            case "scatter":
                _props.Scatter(element, offset);
                break;
            case "room":
                _walls.Room(element);
                break;
            case "wall":
                _walls.Free(element);
                break;
            case "cave":
                _walls.StopShotsAtRock();
                break;
            case "light":
                foreach (var light in _things.Lights(element, offset, Things.PlacedLight))
                    _site.Tree.Add(_things.Scenery, light);
                break;
            // Has to stand before the cases for "obj" and "com" below, which would otherwise treat
            // a nested one as if it stood in the map itself.
            case "obj" or "com" or "room" or "wall" or "cave" when element.Parent != _source:
                throw new FormatException(
                    $"<{element.Name}> can only stand in the map itself, not in <{element.Parent!.Name}>"
                );
            case "obj":
                element.Remove(); // a copied element would lose its line numbers
                _site.Tree.Add(_things.Scenery, _plain.MakeReady(element, _site.File, origin: default));
                break;
            case "com":
                element.Remove();
                _site.Tree.Add(SceneTree.Top, element);
                break;
            case var word when !Laid.Contains(word):
                // The word's own objects come first, because TakeWithin may move the contents
                // under one of them.
                _words.PlaceObjectsOf(element, offset);
                TakeWithin(element, offset);
                break;
        }
    }

    /// <summary>
    /// Takes the things inside a map word such as "boss". For some words, the things become children of the word's
    /// object: their places count from that object, and they appear and disappear with it.
    /// </summary>
    private void TakeWithin(XElement word, Vector2 offset)
    {
        string? holder = _holderOf(word);
        var origin = holder == null ? offset : Shapes.Places((string?)word.Attribute("at") ?? "0 0")[0];
        var scenery = _site.Tree.Find(_things.Scenery);
        // Remembers the last node, so that everything behind it afterwards is known to be new. If
        // the scenery was empty, there is no such node and all its elements are new.
        var before = scenery.LastNode;
        foreach (var child in word.Elements())
            _site.Try(child, () => Take(child, origin));
        // The new elements are gathered into a list first, since Move changes the tree that they
        // are read from.
        if (holder != null)
            _site.Tree.Move([.. before?.ElementsAfterSelf() ?? scenery.Elements()], holder, origin);
    }

    private bool TakeGroup(string name, Vector2 at)
    {
        // False tells the caller that the name isn't a group. It is no error here.
        if (!_groups.TryGetValue(name, out var group))
            return false;
        foreach (var part in group.Elements())
            Take(part, at);
        return true;
    }

    private string Keep(string name, PackedPixels pixels)
    {
        // The map's name in front keeps pieces such as "ground 0 0" of different maps apart.
        // Callers must use the returned name, which is the one the picture is stored under.
        name = $"{_site.Name}/{name}";
        Pictures.Add((new Picture(name, pixels.Width, pixels.Height, pixels.Pivot), pixels.Bytes));
        return name;
    }
}
