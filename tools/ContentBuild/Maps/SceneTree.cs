using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>The objects of a scene, in the form that the game loads.</summary>
internal sealed class SceneTree(string rootName)
{
    /// <summary>The scene's element, which contains the outermost object.</summary>
    public XElement Root { get; } = new("scene", new XElement("obj", new XAttribute("name", rootName)));

    /// <summary>The path of the scene's outermost object.</summary>
    public const string Top = "";

    /// <summary>Adds something below a path of object names. Missing objects of the path are made.</summary>
    public void Add(string path, XElement made) => Find(path).Add(made);

    /// <summary>Moves objects below another one, which stands at <paramref name="origin"/>. They keep their places on the map.</summary>
    public void Move(List<XElement> objects, string path, Vector2 origin)
    {
        foreach (var moved in objects)
        {
            var at = Shapes.Places((string?)moved.Attribute("at") ?? "0 0")[0];
            moved.SetAttributeValue("at", Shapes.Text(at - origin));
            moved.Remove();
            Add(path, moved);
        }
    }

    /// <summary>Returns the object at a path of names below the outermost object, and makes what is missing.</summary>
    public XElement Find(string path)
    {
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

    /// <summary>Notes the line of the map that an object was made from.</summary>
    public static void SetLine(XElement made, int line) => made.AddAnnotation(new Line(line));

    /// <summary>Returns the line that an element or attribute was read from or made from.</summary>
    public static int LineOf(XObject source)
    {
        for (var at = source; at != null; at = at.Parent)
            if (at is IXmlLineInfo info && info.HasLineInfo())
                return info.LineNumber;
            else if (at.Annotation<Line>() is { } line)
                return line.Number;
        return 0;
    }

    /// <summary>Makes an object with its components and the objects inside it.</summary>
    public static XElement Obj(string name, Vector2 at, params object[] content) =>
        new(
            "obj",
            new XAttribute("name", name),
            at == default ? null : new XAttribute("at", Shapes.Text(at)),
            content
        );

    /// <summary>Makes a component of this class, with the values of its fields.</summary>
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
