using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>Objects as people write them, made ready for the game: zones become colliders, drawings get into the pictures.</summary>
internal static class PlainScenes
{
    /// <param name="origin">Where the object's parent stands; zones are written in the file's coordinates.</param>
    public static XElement Lower(Build build, Words words, string file, XElement obj, Vector2 origin)
    {
        if ((string?)obj.Attribute("at") is { } at && Shapes.ArePlaces(at)) origin += Shapes.Places(at)[0];
        if (obj.Attribute("zone") is { } zone)
        {
            obj.AddFirst(Zone(zone.Value, origin, words.NameOf("zone")));
            zone.Remove();
        }
        foreach (var child in obj.Elements().ToList())
            if (child.Name == "obj") Lower(build, words, file, child, origin);
            else if (child.Attribute("Art") is { } art && art.Value.Length > 0) Draw(build, file, child, art);
        return obj;
    }

    private static void Draw(Build build, string file, XElement com, XAttribute art)
    {
        var colours = ((string?)com.Attribute("colours"))?.Split(' ').Select(c => c.Split(':')).ToDictionary(c => c[0], c => c[^1]);
        com.Attribute("colours")?.Remove();
        if (!art.Value.Contains('|')) art.Value = build.Drawings.Need(art.Value, colours, file, ((IXmlLineInfo)com).LineNumber);
    }

    private static XElement Zone(string text, Vector2 origin, string layer)
    {
        if (text.Contains(','))
            return SceneTree.Com("Collider", ("Layer", layer), ("Shape", "Polygon"), ("Points", Shapes.Text(Shapes.Places(text).Select(p => p - origin))));
        var box = Shapes.Box(text);
        return SceneTree.Com("Collider", ("Layer", layer), ("Size", new Vector2(box.Width, box.Depth)), ("Offset", box.Middle - origin));
    }
}
