/*
 * Walks through an object's tree and changes it in place, turning the shorthands of hand-written
 * scenes into components and objects. MakeReady calls itself for nested objects and carries the
 * sum of their places along as origin, which Zone needs because zones are written in the
 * coordinates of the whole scene. Put and Draw ask for drawings, so the names of pictures in the
 * result are known only after this step.
 */
using System.Numerics;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>Makes hand-written objects ready for the game to load.</summary>
internal sealed class PlainScenes(Build build, Words words, Props props, Things things)
{
    /// <param name="origin">The place of the object's parent.</param>
    public XElement MakeReady(XElement obj, string file, Vector2 origin)
    {
        // From here on origin is the object's own place: a child at "1 2" in a parent at "3 4" has
        // origin 4 6.
        if ((string?)obj.Attribute("at") is { } at && Shapes.ArePlaces(at))
            origin += Shapes.Places(at)[0];
        if (obj.Attribute("zone") is { } zone)
        {
            obj.AddFirst(Zone(zone.Value, origin));
            zone.Remove();
        }
        // The list is a snapshot, since ReplaceWith changes the children during the loop. What
        // replaces a child is therefore not visited again.
        foreach (var child in obj.Elements().ToList())
            switch (child.Name.LocalName)
            {
                case "obj":
                    MakeReady(child, file, origin);
                    break;
                case "put":
                    child.ReplaceWith(Put(child, file));
                    break;
                case "light":
                    child.ReplaceWith(things.Lights(child, offset: default));
                    break;
                default:
                    Draw(child, file);
                    break;
            }
        return obj;
    }

    /// <summary>
    /// An attribute other than up, colours and name is a drawing with its places, so one element
    /// can make many objects. A drawing that isn't found makes none.
    /// </summary>
    private List<XElement> Put(XElement put, string file)
    {
        var made = new List<XElement>();
        foreach (
            var drawing in put.Attributes().Where(a => a.Name.LocalName is not ("up" or "colours" or "name"))
        )
        foreach (var at in Shapes.Places(drawing.Value))
            if (
                props.Find(drawing.Name.LocalName, Props.ColoursOf(put), file, SceneTree.LineOf(put)) is
                { } prop
            )
                made.Add(
                    things.Make(
                        prop,
                        (string?)put.Attribute("name") ?? drawing.Name.LocalName,
                        at,
                        (float?)put.Attribute("up") ?? 0,
                        file,
                        SceneTree.LineOf(put)
                    )
                );
        return made;
    }

    private void Draw(XElement com, string file)
    {
        // A name with "|" is that of a picture that has already been requested
        if (com.Attribute("Art") is not { Value.Length: > 0 } art || art.Value.Contains('|'))
            return;
        // The drawing's name gives way to the name of the requested picture.
        art.Value = build.Drawings.RequestPicture(
            art.Value,
            Props.ColoursOf(com),
            file,
            SceneTree.LineOf(com)
        );
        // The colours only served the request above.
        com.Attribute("colours")?.Remove();
    }

    /// <summary>
    /// A comma means the corners of a polygon, and anything else is a box. Both are made relative
    /// to the object that holds the collider: a box with its middle at 5 3 and an origin of 4 1
    /// gets the offset 1 2.
    /// </summary>
    private XElement Zone(string text, Vector2 origin)
    {
        if (text.Contains(','))
            return SceneTree.Com(
                "Collider",
                ("Layer", words.NameOf("zone")),
                ("Shape", "Polygon"),
                ("Points", Shapes.Text(Shapes.Places(text).Select(p => p - origin)))
            );
        var box = Shapes.Box(text);
        return SceneTree.Com(
            "Collider",
            ("Layer", words.NameOf("zone")),
            ("Size", new Vector2(box.Width, box.Depth)),
            ("Offset", box.Middle - origin)
        );
    }
}
