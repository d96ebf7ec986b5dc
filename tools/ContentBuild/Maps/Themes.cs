using System.Numerics;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>Copies of a drawing that move side by side, such as waves.</summary>
/// <param name="Step">From one copy to the next, in world units.</param>
/// <param name="Speed">To the right, in world units a second.</param>
internal sealed record Drift(string Drawing, Vector2 Step, float Speed, bool Shines)
{
    /// <summary>"drawing step.x step.y speed [shines]".</summary>
    public static Drift Of(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            is [var drawing, var x, var y, var speed, .. var more]
            ? new(
                drawing,
                new(Shapes.Number(x), Shapes.Number(y)),
                Shapes.Number(speed),
                Shines: more is ["shines"]
            )
            : throw new FormatException(
                $"\"{text}\" should be: drawing, step across, step up, speed, and perhaps \"shines\""
            );
}

/// <summary>A kind of floor: its tile, the colour of its lower edge, and the plants along its rim.</summary>
/// <param name="Squash">How flat the tile looks: its seen height as a share of its real one.</param>
/// <param name="RimSteps">The least and the greatest distance between two plants of the rim, in pixels.</param>
/// <param name="Tones">The shades of the tile's colour: their names, each with its factor of brightness.</param>
internal sealed record Material(
    string Name,
    string Art,
    float Squash,
    string? Lip,
    string? Rim,
    float[] RimSteps,
    IReadOnlyDictionary<string, string> Tones,
    IReadOnlyDictionary<string, string> Colours
)
{
    private const string UsualTones = "f1:1 f2:.92 f3:1.08 f4:.66 f5:1.32";

    /// <summary>The drawings that drift over a pit filled with this material, the lowest first.</summary>
    public IReadOnlyList<Drift> Drifts { get; private init; } = [];

    public static Material Of(XElement source)
    {
        string[] rim = ((string?)source.Attribute("rim"))?.Split(' ') ?? [];
        return new(
            (string)source.Attribute("name")!,
            (string)source.Attribute("art")!,
            (float?)source.Attribute("squash") ?? 1,
            (string?)source.Attribute("lip"),
            rim.FirstOrDefault(),
            [.. rim.Skip(1).Select(Shapes.Number)],
            Palette.Pairs((string?)source.Attribute("tones") ?? UsualTones),
            Palette.Pairs((string?)source.Attribute("colours"))
        )
        {
            Drifts = [.. ((string?)source.Attribute("drifts"))?.Split(',').Select(Drift.Of) ?? []],
        };
    }

    /// <summary>Makes a floor from a tile of a map's drawings. The tile's data-floor gives the floor's squash and lip.</summary>
    public static Material Of(string name, string art, string floor)
    {
        string[] said = floor.Split(' ');
        var (tones, asDrawn) = (Palette.Pairs(UsualTones), Palette.Pairs(text: null));
        return new(
            name,
            art,
            Shapes.Number(said[0]),
            said.ElementAtOrDefault(1),
            Rim: null,
            RimSteps: [],
            tones,
            asDrawn
        );
    }

    /// <param name="text">One colour, from which the tones are worked out, or named colours: "name:colour …".</param>
    public Material In(string? text)
    {
        var colours = new Dictionary<string, string>(Colours);
        if (Palette.Plain(text) is [var colour, ..])
            foreach (var (tone, factor) in Tones)
                colours[tone] = Palette.Times(colour, Shapes.Number(factor));
        return this with { Colours = Palette.Over(colours, text) };
    }
}

/// <param name="Air">The daylight: the name of an air, or the colours of the ground, the actors and the sun, and the sun's strength in percent.</param>
internal sealed record Theme(
    string Name,
    string Air,
    string WallSkin,
    IReadOnlyDictionary<string, string> WallColours,
    IReadOnlyDictionary<string, string> FloorColours,
    IReadOnlyDictionary<string, string> ThingColours
);

/// <summary>Reads the lights, airs, materials and themes of content/maps/themes.xml.</summary>
internal sealed class Themes
{
    private readonly Dictionary<string, string> _airs;
    private readonly Dictionary<string, Theme> _themes;

    public XElement Source { get; }

    public IReadOnlyDictionary<string, string> Lights { get; }
    public IReadOnlyDictionary<string, Material> Materials { get; }

    public Themes(string path)
    {
        Source = XElement.Load(path);
        Lights = Palette.Pairs((string?)Source.Element("lights")?.Attribute("colours"));
        Materials = Source.Elements("material").Select(Material.Of).ToDictionary(m => m.Name);
        _airs = Source
            .Elements("air")
            .ToDictionary(a => (string)a.Attribute("name")!, a => (string)a.Attribute("is")!);
        _themes = Source.Elements("theme").Select(Read).ToDictionary(t => t.Name);
    }

    public Theme this[string name] =>
        _themes.GetValueOrDefault(name)
        ?? throw new FormatException($"no theme \"{name}\"; valid: {string.Join(' ', _themes.Keys)}");

    /// <summary>An air is given by its name or as "ground actors sun percent".</summary>
    public (string Field, object Value)[] Air(string text) =>
        _airs.GetValueOrDefault(text, text).Split(' ') is [var ground, var actors, var sun, var percent]
            ?
            [
                ("Ground", ground),
                ("Actors", actors),
                ("Sun", sun),
                ("SunStrength", Shapes.Number(percent) / 100),
            ]
            : throw new FormatException($"no air \"{text}\"; valid: {string.Join(' ', _airs.Keys)}");

    private static Theme Read(XElement theme)
    {
        // The usual second and third colour of a wall's trim; the theme gives the first, Palette.Trim
        const string UsualTrim = "t2:3e3653 t3:e0a63a";
        string[] wall = ((string)theme.Attribute("wall")!).Split(' ', 2);
        var (skin, colours) = (wall[0], wall[1]);
        return new(
            (string)theme.Attribute("name")!,
            (string)theme.Attribute("air")!,
            skin,
            Palette.OfWall(Palette.Pairs(UsualTrim), colours),
            Palette.Pairs((string?)theme.Attribute("floors")),
            Palette.Pairs((string?)theme.Attribute("things"))
        );
    }
}
