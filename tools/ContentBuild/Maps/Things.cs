using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>Makes the objects of props and lamps, for maps as for templates.</summary>
internal sealed class Things(Build build, Words words, Themes themes)
{
    /// <summary>Place in a map's tree for what isn't the game's own.</summary>
    public string Scenery { get; } = words.NameOf("scenery");

    /// <summary>Name of the lights that a map places by themselves, without a drawing that carries them.</summary>
    public const string PlacedLight = "placed_light";

    /// <summary>Sorting layer of what lies on the ground.</summary>
    public string Lying { get; } = words.NameOf("lying");

    /// <summary>Of a lamp whose line doesn't say it, in world units.</summary>
    private const float UsualRadius = 2.2f;

    /// <summary>Of lamps that stand free.</summary>
    private const float UsualStrength = 0.9f;

    private readonly string _standing = words.NameOf("standing");

    /// <summary>An object with a drawing's picture, contact box and lamp. One that is lifted up blocks nothing.</summary>
    public XElement Make(Prop prop, string name, Vector2 at, float up, string file, int line)
    {
        bool stands = up == 0 && !prop.IsFlat && !prop.IsBridge;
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
        if (stands && prop.FootSize.X > 0)
            thing.Add(Solid(prop.BoxAt(at: default), objectAt: default));
        if (!prop.IsFlat && !prop.IsBridge && prop.HidesPeople)
            thing.Add(FadeBehind(prop, up));
        thing.Add(LampOf(prop, at: default));
        return thing;
    }

    /// <summary>The lamp that a drawing carries, for one that stands or lies at this place; null when it doesn't shine.</summary>
    public XElement? LampOf(Prop prop, Vector2 at) =>
        prop.Light is { } lamp
            ? Light(
                kind: lamp[0],
                at + new Vector2(0, lamp.Length > 2 ? Shapes.Number(lamp[2]) / Units.PerWorldUnit : 0),
                radius: Shapes.Number(lamp[1]),
                UsualStrength
            )
            : null;

    /// <summary>It fades while the middle of him is behind it, or all but: where two things meet, each hides the half that the other leaves.</summary>
    private static XElement FadeBehind(Prop prop, float up)
    {
        const float allBut = 0.05f, // more, and it would fade for whoever walks along its side
            headAbove = 60; // in drawing units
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

    /// <summary>The shadow of something that hangs above the ground and may move. It is faint and ends before its banks.</summary>
    private XElement Shadow(Vector2 foot, string file, int line)
    {
        const float Picture = 120; // the width of the shadow's drawing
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
        shadow.SetAttributeValue(
            "scale",
            Shapes.Text(foot * new Vector2(1, 1.2f) * Units.PerWorldUnit / Picture)
        );
        return shadow;
    }

    /// <summary>A collider that feet can't pass.</summary>
    public XElement Solid(Footprint foot, Vector2 objectAt) =>
        SceneTree.Com(
            "Collider",
            ("Solid", "yes"),
            ("Layer", words.NameOf("wall")),
            ("Size", new Vector2(foot.Width, foot.Depth)),
            ("Offset", foot.Middle - objectAt)
        );

    /// <summary>The lamps of a line like <c>&lt;light fire="3 4, 5 6" r="3.6"/&gt;</c>.</summary>
    public IEnumerable<XElement> Lights(XElement element, Vector2 offset, string name = "light")
    {
        float radius = (float?)element.Attribute("r") ?? UsualRadius;
        foreach (var kind in element.Attributes().Where(a => a.Name != "r"))
        foreach (var at in Shapes.Places(kind.Value))
        {
            var light = Light(kind.Name.LocalName, at + offset, radius, UsualStrength);
            light.SetAttributeValue("name", name);
            SceneTree.SetLine(light, SceneTree.LineOf(element));
            yield return light;
        }
    }

    /// <summary>A lamp; the kind names a colour of themes.xml, the radius is in world units.</summary>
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
