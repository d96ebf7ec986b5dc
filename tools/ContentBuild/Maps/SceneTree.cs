/*
 * Holds the object tree of a scene while it is being built, and offers helpers that make its "obj"
 * and "com" elements. Objects are addressed by paths of names such as "a/b", which Find follows
 * from the root object. Elements made in code have no line of their own, so SetLine attaches one
 * that LineOf can find when a fault is reported.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace ContentBuild.Maps;

internal sealed class SceneTree(string rootName)
{
    public XElement Root { get; } = new("scene", new XElement("obj", new XAttribute("name", rootName)));

    public const string Top = "";

    public void Add(string path, XElement made) => Find(path).Add(made);

    /// <summary>The objects keep their places on the map; their new parent stands at <paramref name="origin"/>.</summary>
    public void Move(List<XElement> objects, string path, Vector2 origin)
    {
        foreach (var moved in objects)
        {
            // An object without "at" counts as standing at 0 0. With the origin 10 5, an object at
            // 12 9 gets "2 4".
            var at = Shapes.Places((string?)moved.Attribute("at") ?? "0 0")[0];
            moved.SetAttributeValue("at", Shapes.Text(at - origin));
            // Add would copy an element that still has a parent, leaving the object in both
            // places.
            moved.Remove();
            Add(path, moved);
        }
    }

    /// <summary>Makes objects that are missing on the path.</summary>
    public XElement Find(string path)
    {
        // An empty path gives the root object itself. Where siblings share a name, the first one
        // is taken.
        var at = Root.Element("obj")!;
        foreach (string name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            var next = at.Elements("obj").FirstOrDefault(o => (string?)o.Attribute("name") == name);
            if (next == null)
                at.Add(next = Obj(name, at: default));
            at = next;
        }
        return at;
    }

    private sealed record Line(int Number);

    public static void SetLine(XElement made, int line) => made.AddAnnotation(new Line(line));

    /// <summary>
    /// Climbs from the node to the nearest ancestor that knows its line, and returns 0 when none
    /// does.
    /// </summary>
    public static int LineOf(XObject source)
    {
        for (var at = source; at != null; at = at.Parent)
            if (at is IXmlLineInfo info && info.HasLineInfo())
                return info.LineNumber;
            else if (at.Annotation<Line>() is { } line)
                return line.Number;
        return 0;
    }

    /// <summary>
    /// At the origin no "at" is written; XElement ignores the null.
    /// </summary>
    public static XElement Obj(string name, Vector2 at, params object[] content) =>
        new(
            "obj",
            new XAttribute("name", name),
            at == default ? null : new XAttribute("at", Shapes.Text(at)),
            content
        );

    public static XElement Com(string type, params ReadOnlySpan<(string Field, object Value)> fields)
    {
        var com = new XElement("com", new XAttribute("is", type));
        foreach (var (field, value) in fields)
            com.SetAttributeValue(
                field,
                value switch
                {
                    float f => Shapes.Text(f),
                    Vector2 v => Shapes.Text(v),
                    _ => Convert.ToString(value, CultureInfo.InvariantCulture),
                }
            );
        return com;
    }
}
