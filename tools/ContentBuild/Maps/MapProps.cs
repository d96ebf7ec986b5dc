using System.Numerics;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>Places a map's props: single ones, rows, and things that are scattered over free ground.</summary>
internal sealed class MapProps(MapSite site, Props props, Things things, Func<string, Vector2, bool> takeGroup)
{
    /// <summary>How far beyond the map's edge a prop may stand to fill the view, in world units.</summary>
    private const float OverTheEdge = 2;

    private const int MostTries = 200;

    /// <summary>In world units.</summary>
    private const float FreeRoom = 0.1f;

    /// <summary>The attributes that say how props are placed; any other one names a drawing.</summary>
    private static readonly HashSet<string> Options =
    [
        "up",
        "colours",
        "seed",
        "step",
        "miss",
        "in",
        "name",
        "mix",
        "along",
    ];

    private static IEnumerable<(string Id, string Text)> DrawingsOf(XElement element) =>
        element
            .Attributes()
            .Where(a => !Options.Contains(a.Name.LocalName))
            .Select(a => (a.Name.LocalName, a.Value));

    /// <summary>The places of the props count from the offset.</summary>
    public void Put(XElement element, Vector2 offset)
    {
        string? name = (string?)element.Attribute("name");
        foreach (var (id, text) in DrawingsOf(element))
        {
            var places = Shapes.Places(text);
            for (int i = 0; i < places.Length; i++)
                Put(
                    element,
                    id,
                    places[i] + offset,
                    (float?)element.Attribute("up") ?? 0,
                    name == null || places.Length == 1 ? name : $"{name}_{i + 1}"
                );
        }
    }

    private void Put(XElement element, string id, Vector2 at, float up = 0, string? name = null)
    {
        if (
            takeGroup(id, at)
            || props.Find(
                id,
                Props.ColoursOf(element, site.ThemeOf(element, at).ThingColours),
                site.File,
                SceneTree.LineOf(element)
            )
                is not { } prop
        )
            return;
        float reach = prop.Size.Length() / Engine.Units.PerWorldUnit;
        if (element.Name == "put" && name == null && !site.Box.Grown(reach + OverTheEdge).Holds(at))
            site.Fault(element, $"\"{id}\" at {Shapes.Text(at)} lies outside the map");
        if (prop.IsFlat && name == null)
        {
            site.Lay(prop, at, amongFloors: element.Name == "scatter"); // scattered things such as cracks lie below rugs and basins
            if (things.LampOf(prop, at) is { } lamp)
                site.Tree.Add(things.Scenery, lamp);
        }
        else
            site.Tree.Add(things.Scenery, Stand(prop, name ?? id, at, up, SceneTree.LineOf(element)));
    }

    /// <summary>A prop on the ground gets a shadow there, and blocks the ground below it.</summary>
    public XElement Stand(Prop prop, string name, Vector2 at, float up, int line)
    {
        if (prop.IsBridge)
            site.Bridges.Add(prop.BoxAt(at));
        else if (up == 0 && !prop.IsFlat && prop.FootSize.X > 0)
        {
            site.Ground.FootShade(at, prop.FootSize.X, prop.FootSize.Y);
            site.Solid.Add(prop.BoxAt(at));
            if (
                prop.Foam is { } foam
                && !site.FloorCells[at]
                && props.Find(foam, colours: null, site.File, line) is { } ring
            )
                site.Lay(ring, at);
        }
        return things.Make(prop, name, at, up, site.File, line);
    }

    /// <summary>For a prop that may disappear during the game.</summary>
    public XElement Loose(Prop prop, string name, Vector2 at, int line)
    {
        var thing = things.Make(prop, name, at, up: 0, site.File, line);
        if (thing.Elements("com").Any(com => (string?)com.Attribute("Solid") == "yes"))
            thing.Add(SceneTree.Com("PathObstacle"));
        return thing;
    }

    /// <summary>
    /// Places each drawing along its own line, and a random choice of the drawings in "mix" along the line "along".
    /// </summary>
    public void Row(XElement element, Vector2 offset)
    {
        var dice = MapSite.Dice((string?)element.Attribute("seed") ?? "1");
        float up = (float?)element.Attribute("up") ?? 0;
        foreach (var (id, text) in DrawingsOf(element))
        foreach (var at in Along(element, text, dice))
            Put(element, id, at + offset, up);
        if (((string?)element.Attribute("mix"))?.Split(' ') is not { } mix)
            return;
        string last = "";
        foreach (var at in Along(element, (string?)element.Attribute("along") ?? "", dice))
        {
            string[] others = [.. mix.Where(id => id != last).DefaultIfEmpty(last)];
            Put(element, last = others[dice.Next(others.Length)], at + offset, up);
        }
    }

    private static IEnumerable<Vector2> Along(XElement row, string text, Random dice)
    {
        float step = (float?)row.Attribute("step") ?? 1,
            miss = (float?)row.Attribute("miss") ?? 0;
        var line = Shapes.Places(text);
        for (int i = 1; i < line.Length; i++)
        {
            int count = Math.Max(1, (int)MathF.Round(Vector2.Distance(line[i - 1], line[i]) / step));
            for (int k = i == 1 ? 0 : 1; k <= count; k++) // the corner already has a thing, from the line before
                if (dice.NextSingle() * 100 >= miss) // in percent
                    yield return Vector2.Lerp(line[i - 1], line[i], (float)k / count);
        }
    }

    public void Scatter(XElement element, Vector2 offset)
    {
        Vector2[] outline =
        [
            .. Shapes.Area((string?)element.Attribute("in") ?? "").Select(corner => corner + offset),
        ];
        var within = new FloorRaster(site.Size.X, site.Size.Y);
        within.Fill(outline, isSet: true);
        var (low, high) = (outline.Aggregate(Vector2.Min), outline.Aggregate(Vector2.Max));
        var dice = MapSite.Dice((string?)element.Attribute("seed") ?? "1");
        foreach (var (id, text) in DrawingsOf(element))
            for (int left = (int)Shapes.Number(text); left > 0; left--)
            for (int tries = MostTries; tries > 0; tries--)
            {
                var at = low + (high - low) * new Vector2(dice.NextSingle(), dice.NextSingle());
                if (
                    !within[at]
                    || !site.FloorCells[at]
                    || site.PitCells[at]
                    || site.Solid.Exists(s => s.Grown(FreeRoom).Holds(at))
                )
                    continue;
                Put(element, id, at);
                break;
            }
    }
}
