/*
 * Wraps the XML of one map scene and answers the questions that checks ask about it. Components
 * are grouped once by their "is" attribute, and queries for objects go from a component to its
 * parent element. Places in the XML are relative, so PlaceOf adds up the offsets of an object and
 * its ancestors, and BoxOf builds on that. A Flaw ties a message to the XML node it is about.
 */
using System.Numerics;
using System.Xml.Linq;

namespace ContentBuild.Maps;

internal sealed class BuiltMap(string file, XElement scene)
{
    /// <summary>
    /// The hubs take the numbers from FirstHub to Shelter without a gap; MapsOfRoad relies on it.
    /// </summary>
    public const int LastChapter = EmberWilds.Consts.LastChapter,
        FirstHub = 996,
        Camp = 998,
        Shelter = 999;

    private const string Numbered = "chapter_";

    /// <summary>
    /// A snapshot: components added to the scene afterwards aren't found. Those without "is" are
    /// filed under an empty name.
    /// </summary>
    private readonly ILookup<string, XElement> _components = scene
        .Descendants("com")
        .ToLookup(com => (string?)com.Attribute("is") ?? "");

    /// <summary>The names of the chapters, and of the hubs between them.</summary>
    public static IEnumerable<string> MapsOfRoad =>
        Enumerable
            .Range(1, LastChapter)
            .Concat(Enumerable.Range(FirstHub, Shelter - FirstHub + 1))
            .Select(id => Numbered + id);

    public string File => file;
    public XElement Scene => scene;
    public string Name { get; } = Path.GetFileNameWithoutExtension(file);

    /// <summary>0 when the map's name has no number.</summary>
    public int Id =>
        Name.StartsWith(Numbered, StringComparison.Ordinal)
        && int.TryParse(Name[Numbered.Length..], out int id)
            ? id
            : 0;

    public bool IsChapter => Id is >= 1 and <= LastChapter;

    /// <summary>In their order: area10 comes after area9.</summary>
    public List<XElement> Areas =>
        [.. ObjectsWith("EnterAreaSetNormal").OrderBy(area => NameOf(area).PadLeft(8))];

    public IEnumerable<XElement> Components(string type) => _components[type];

    /// <summary>
    /// An object with two components of the type comes up twice.
    /// </summary>
    public IEnumerable<XElement> ObjectsWith(string type) => _components[type].Select(com => com.Parent!);

    /// <summary>
    /// Components without the attribute are left out, so callers needn't check for null.
    /// </summary>
    public IEnumerable<XAttribute> Fields(string type, string field) => _components[type].Attributes(field);

    /// <summary>Paths of templates are shortened to their names.</summary>
    public string[] Listed(string field) =>
        [
            .. Fields("V_MapService_Main", field)
                .SelectMany(list => list.Value.Split(' '))
                .Select(path => path.Split('/')[^1]),
        ];

    public static string NameOf(XElement obj) => (string?)obj.Attribute("name") ?? "";

    /// <summary>
    /// Follows names separated by slashes through direct children, taking the first match at each
    /// step. One missing step, or a null start, makes the result null.
    /// </summary>
    public static XElement? Child(XElement? obj, string path) =>
        path.Split('/')
            .Aggregate(obj, (at, name) => at?.Elements("obj").FirstOrDefault(child => NameOf(child) == name));

    /// <summary>An object's place on the whole map.</summary>
    public static Vector2 PlaceOf(XElement obj) =>
        obj.AncestorsAndSelf("obj").Aggregate(Vector2.Zero, (sum, o) => sum + Pair(o, "at"));

    /// <summary>The box around the first collider; a point when the object has none.</summary>
    public static Footprint BoxOf(XElement obj)
    {
        var at = PlaceOf(obj);
        if (
            obj.Elements("com").FirstOrDefault(com => (string?)com.Attribute("is") == "Collider")
            is not { } collider
        )
            return Shapes.Bounds([at]);
        // Explicit points win over Offset and Size. Both are relative to the object, hence the
        // added place.
        if ((string?)collider.Attribute("Points") is { } points)
            return Shapes.Bounds([.. Shapes.Places(points).Select(point => point + at)]);
        Vector2 middle = at + Pair(collider, "Offset"),
            half = Pair(collider, "Size") / 2;
        return Shapes.Bounds([middle - half, middle + half]);
    }

    /// <summary>
    /// A missing attribute or fewer than two numbers count as zero, so ancestors without "at" don't
    /// disturb the sum in PlaceOf. Further numbers are ignored.
    /// </summary>
    private static Vector2 Pair(XElement element, string attribute) =>
        (string?)element.Attribute(attribute) is { } text && Shapes.Numbers(text) is [var x, var y, ..]
            ? new(x, y)
            : default;
}

internal readonly record struct Flaw(XObject Where, string What);
