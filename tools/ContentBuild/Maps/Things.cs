/*
 * Turns props and lamps into scene objects with their components. Make puts a prop together from
 * its sprite and, depending on its kind, a shadow, a collider, a component that fades it and a
 * lamp. Light is where lamps are finally made, whether they belong to a prop through LampOf or are
 * written as an element of their own through Lights. Sizes of props come in drawing units and are
 * divided by Units.PerWorldUnit on the way.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>Makes the objects of props and lamps, both for maps and for templates.</summary>
internal sealed class Things(Build build, Words words, Themes themes)
{
    public string Scenery { get; } = words.NameOf("scenery");

    public const string PlacedLight = "placed_light";

    public string Lying { get; } = words.NameOf("lying");

    private const float UsualRadius = 2.2f;

    private const float UsualStrength = 0.9f;

    private readonly string _standing = words.NameOf("standing");

    /// <summary>Makes a prop's object. A lifted prop blocks nothing.</summary>
    public XElement Make(Prop prop, string name, Vector2 at, float up, string file, int line)
    {
        bool stands = up == 0 && !prop.IsFlat && !prop.IsBridge;
        // The place is raised by up, but the order comes from at.Y alone, so a lifted prop is
        // sorted by the ground beneath it.
        var thing = SceneTree.Obj(
            name,
            at + new Vector2(0, up),
            SceneTree.Com(
                "Sprite",
                ("Art", build.Drawings.RequestPicture(prop.Picture, file, line)),
                ("Layer", prop.IsFlat || prop.IsBridge ? Lying : _standing),
                ("Order", GroundLine.OrderAt(at.Y))
            )
        );
        if (prop.IsBridge)
            thing.Add(Shadow(prop.FootSize / Units.PerWorldUnit, file, line));
        // The collider's offset is relative to its object, so the box is taken around the origin
        // and not around the prop's place.
        if (stands && prop.FootSize.X > 0)
            thing.Add(Solid(prop.BoxAt(at: default), objectAt: default));
        if (!prop.IsFlat && !prop.IsBridge && prop.HidesPeople)
            thing.Add(FadeBehind(prop, up));
        // LampOf gives null for a prop without light, which Add ignores.
        thing.Add(LampOf(prop, at: default));
        return thing;
    }

    /// <summary>
    /// The parts of Light are the kind, the radius in world units and, if there is a third, the
    /// height in drawing units.
    /// </summary>
    public XElement? LampOf(Prop prop, Vector2 at) =>
        prop.Light is { } lamp
            ? Light(
                kind: lamp[0],
                at + new Vector2(0, lamp.Length > 2 ? Shapes.Number(lamp[2]) / Units.PerWorldUnit : 0),
                radius: Shapes.Number(lamp[1]),
                UsualStrength
            )
            : null;

    /// <summary>
    /// Returns the component that fades a prop while the middle of the hero is behind it or just beside it.
    /// </summary>
    private static XElement FadeBehind(Prop prop, float up)
    {
        const float allBut = 0.05f,
            headAbove = 60; // in drawing units
        // The corners are relative to the object. Low goes down by up to reach the ground under a
        // lifted prop, and High ends 60 drawing units below prop.Above. With Left 40 and a width
        // of 100, the area spans -40 to 60 drawing units, plus the small margin on both sides.
        return SceneTree.Com(
            "SeeThrough",
            ("Low", new Vector2(-prop.Left / Units.PerWorldUnit - allBut, -up)),
            (
                "High",
                new Vector2(
                    (prop.Size.X - prop.Left) / Units.PerWorldUnit + allBut,
                    (prop.Above - headAbove) / Units.PerWorldUnit
                )
            )
        );
    }

    /// <summary>The shadow is faint and fades towards its edge.</summary>
    private XElement Shadow(Vector2 foot, string file, int line)
    {
        const float Picture = 120;
        var shadow = SceneTree.Obj(
            "shadow",
            new(0.06f, foot.Y * 0.5f - 0.2f),
            SceneTree.Com(
                "Sprite",
                ("Art", build.Drawings.RequestPicture("effects#shadow", file, line)),
                ("Pass", Pass.Floor),
                ("Layer", Lying),
                ("Tint", "1D123860")
            )
        );
        // The foot comes in world units and is turned back into drawing units: a FootSize of 240
        // by 100 gives the scale "2 1".
        shadow.SetAttributeValue(
            "scale",
            Shapes.Text(foot * new Vector2(1, 1.2f) * Units.PerWorldUnit / Picture)
        );
        return shadow;
    }

    /// <summary>
    /// foot and objectAt must be in the same coordinates, as the offset is their difference.
    /// </summary>
    public XElement Solid(Footprint foot, Vector2 objectAt) =>
        SceneTree.Com(
            "Collider",
            ("Solid", "yes"),
            ("Layer", words.NameOf("wall")),
            ("Size", new Vector2(foot.Width, foot.Depth)),
            ("Offset", foot.Middle - objectAt)
        );

    /// <summary>
    /// Every attribute except "r" is taken as a kind of light with a list of places, so "1 2, 3 4"
    /// makes two lamps, and a name that themes.xml lacks throws. The lamps are made only while the
    /// result is enumerated.
    /// </summary>
    public IEnumerable<XElement> Lights(XElement element, Vector2 offset, string name = "light")
    {
        float radius = (float?)element.Attribute("r") ?? UsualRadius;
        foreach (var kind in element.Attributes().Where(a => a.Name != "r"))
        foreach (var at in Shapes.Places(kind.Value))
        {
            var light = Light(kind.Name.LocalName, at + offset, radius, UsualStrength);
            light.SetAttributeValue("name", name);
            // The lamp is made in code, so it borrows the line of its element for later faults.
            SceneTree.SetLine(light, SceneTree.LineOf(element));
            yield return light;
        }
    }

    /// <summary>The kind names a colour of themes.xml, and the radius is in world units.</summary>
    public XElement Light(string kind, Vector2 at, float radius, float strength) =>
        SceneTree.Obj(
            "light",
            at,
            SceneTree.Com(
                "Lamp",
                (
                    "Colour",
                    themes.Lights.GetValueOrDefault(kind)
                        ?? throw new FormatException(
                            $"no light \"{kind}\"; valid: {string.Join(' ', themes.Lights.Keys)}"
                        )
                ),
                ("Radius", radius),
                ("Strength", strength),
                ("LightsUpSeconds", 0.3f)
            )
        );
}
