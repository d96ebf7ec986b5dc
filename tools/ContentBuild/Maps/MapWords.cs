/*
 * Expands each word of a map into the objects that its pattern describes, and adds them to the
 * site's tree. The constructor reads the areas and expands the map's own attributes, so areas are
 * known before PlaceObjectsOf is called. That method splits an element's attributes into options
 * and places, and expands the word once for each place, or once in all if there are none. The
 * private overload then fills the holes for drawings, air, doors and tiles, and lets PlainScenes
 * finish the result. On the way, goals and entrances go to MapWays, which can only check those
 * entered before its search.
 */
using System.Numerics;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>Replaces map words, such as <c>&lt;boss&gt;</c>, by the objects that they stand for.</summary>
internal sealed class MapWords
{
    private const float AirFadeSeconds = 2;

    private readonly MapSite _site;
    private readonly Words _words;
    private readonly Props _props;
    private readonly MapProps _things;
    private readonly MapWalls _walls;
    private readonly MapWays _ways;
    private readonly PlainScenes _plain;
    /// <summary>
    /// In the order of the map; where areas overlap, AreaOf takes the first that holds the place.
    /// </summary>
    private readonly List<(string Id, Footprint Box)> _areas = [];
    /// <summary>
    /// How often each word has been expanded in each area, under keys such as "boss 2".
    /// </summary>
    private readonly Dictionary<string, int> _counts = [];

    public MapWords(
        XElement map,
        MapSite site,
        Words words,
        Props props,
        MapProps things,
        MapWalls walls,
        MapWays ways,
        PlainScenes plain
    )
    {
        (_site, _words, _props, _things, _walls, _ways, _plain) = (
            site,
            words,
            props,
            things,
            walls,
            ways,
            plain
        );
        foreach (var area in map.Elements("area"))
            site.Try(
                area,
                () =>
                    _areas.Add(
                        (
                            (string?)area.Attribute("id") ?? throw new FormatException("an area needs an id"),
                            Shapes.Box((string?)area.Attribute("box") ?? "")
                        )
                    )
            );
        // The map element is treated as a word named "map", with its attributes as the values.
        foreach (
            var (place, made) in words.Expand(
                "map",
                map.Attributes().ToDictionary(a => a.Name.LocalName, a => a.Value)
            )
        )
            site.Tree.Add(place, made);
    }

    public void PlaceObjectsOf(XElement element, Vector2 offset)
    {
        string word = element.Name.LocalName;
        if (!_words.Has(word))
            throw new FormatException(
                $"no word <{word}>"
                    + (Faults.Nearest(word, _words.Names) is { } near ? $"; did you mean <{near}>?" : "")
            );
        var options = _words.OptionsOf(word);
        // Whatever the word doesn't declare as an option must be a list of places, and its name
        // says what stands there. Anything else is reported below as a fault.
        var places = element.Attributes().Where(a => !options.Contains(a.Name.LocalName)).ToList();
        var values = element.Attributes().Except(places).ToDictionary(a => a.Name.LocalName, a => a.Value);
        // TryAdd lets an area given as an option win over the one worked out from the place.
        values.TryAdd("area", AreaOf(element));
        foreach (var place in places)
            if (Shapes.ArePlaces(place.Value))
                PlaceNamed(element, place.Name.LocalName, Shapes.Places(place.Value), offset, values);
            else
                _site.Fault(place, $"<{word}> has no \"{place.Name.LocalName}\"");
        if (places.Count == 0)
            PlaceObjectsOf(element, values, drawing: null);
        // Some options of a word are places where the hero can start. MapWays searches the ground
        // from them.
        foreach (string start in _words.StartsOf(word).Where(values.ContainsKey))
        foreach (var at in Shapes.Places(values[start]))
            _ways.AddEntrance($"<{word}> {start}", at, SceneTree.LineOf(element));
    }

    /// <summary>
    /// The enclosing area element decides first, then the area that holds the element's first
    /// place. The result is "0" when there is neither.
    /// </summary>
    private string AreaOf(XElement element)
    {
        if (element.Parent?.Name == "area")
            return (string)element.Parent.Attribute("id")!;
        // A zone may read like places but is a region, so it must not decide the area.
        string? text =
            (string?)element.Attribute("at")
            ?? element
                .Attributes()
                .Where(a => a.Name != "zone")
                .Select(a => a.Value)
                .FirstOrDefault(Shapes.ArePlaces);
        // Only the first place counts. When no area holds it, Find returns an empty tuple whose Id
        // is null, which leads to "0".
        return text != null && _areas.Find(a => a.Box.Holds(Shapes.Places(text)[0])).Id is { } id ? id : "0";
    }

    /// <summary>The name of an attribute says who or what stands at its places: <c>&lt;npc otto="3 4"/&gt;</c> puts Otto at 3 4.</summary>
    private void PlaceNamed(
        XElement element,
        string name,
        Vector2[] places,
        Vector2 offset,
        Dictionary<string, string> values
    )
    {
        // A single place keeps the plain name, or the "name" option if there is one. With otto="3
        // 4, 5 6" the objects are otto_1 and otto_2, so that names stay distinct. Each round gets
        // its own copy of the values, as the expansion writes into them.
        for (int i = 0; i < places.Length; i++)
            PlaceObjectsOf(
                element,
                new(values)
                {
                    ["what"] = places.Length == 1 ? values.GetValueOrDefault("name", name) : $"{name}_{i + 1}",
                    ["kind"] = name,
                    ["at"] = Shapes.Text(places[i] + offset),
                },
                name
            );
    }

    private void PlaceObjectsOf(XElement element, Dictionary<string, string> values, string? drawing)
    {
        string word = element.Name.LocalName,
            counted = $"{word} {values["area"]}";
        int line = SceneTree.LineOf(element);
        // Counts from 1 for each word and area, and must be set before Expand so that patterns can
        // use it.
        values["count"] = $"{_counts[counted] = _counts.GetValueOrDefault(counted) + 1}";
        var places = values.TryGetValue("at", out string? text) ? Shapes.Places(text) : [];
        string name = values.GetValueOrDefault("what") ?? values.GetValueOrDefault("name", "");
        if (_words.ReachOf(word) is { } reach)
            foreach (var at in places)
                _ways.AddGoal(name.Length > 0 ? $"<{word}> \"{name}\"" : $"<{word}>", at, reach, line);
        foreach (var (place, made) in _words.Expand(word, values))
        {
            SceneTree.SetLine(made, line);
            // The holes are listed first, because replacing an element while walking through its
            // tree would upset the walk. The loops below do the same.
            foreach (var hole in made.Descendants("drawing").ToList())
                hole.ReplaceWith(Drawn(element, drawing, places, isLoose: hole.Attribute("loose") != null));
            foreach (var hole in made.Descendants("air").ToList())
                hole.ReplaceWith(_site.AirOf(element, AirFadeSeconds));
            // A word whose pattern has a door needs at least one place, since the gate is shut at
            // the first.
            foreach (var hole in made.Descendants("door").ToList())
                hole.ReplaceWith(_walls.Shut(element, places[0]));
            foreach (var hole in made.DescendantsAndSelf("tiles").ToList())
                hole.ReplaceWith(Tiles.Lay(hole, _site));
            // This comes last, so that it also goes through what has been put into the holes.
            _site.Tree.Add(place, _plain.MakeReady(made, _site.File, origin: default));
        }
    }

    /// <summary>
    /// Null makes the hole vanish without a substitute: when the word was placed without a
    /// drawing's name, or when no such drawing is found.
    /// </summary>
    private XElement? Drawn(XElement element, string? drawing, Vector2[] places, bool isLoose)
    {
        int line = SceneTree.LineOf(element);
        if (
            drawing == null
            || _props.Find(drawing, Props.ColoursOf(element, _site.Theme.ThingColours), _site.File, line)
                is not { } prop
        )
            return null;
        var thing = isLoose
            ? _things.Loose(prop, "img", places[0], line)
            : _things.Stand(prop, "img", places[0], up: 0, line);
        // The thing lies inside the word's object, which has the place already; keeping both would
        // shift it twice.
        thing.SetAttributeValue("at", null);
        return thing;
    }
}
