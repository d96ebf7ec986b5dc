using System.Globalization;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>A kind of floor: its tile, the lip at its lower edge and what grows along its rim.</summary>
internal sealed record Material(
    string Name,
    string Art,
    float Squash,
    string? Lip,
    string? Rim,
    float[] RimSteps,
    string[] Tones,
    IReadOnlyDictionary<string, string> Colours
);

/// <summary>Air, floors, walls and the colours of things in a kind of place.</summary>
internal sealed record Theme(
    string Name,
    string[] Air,
    string Skin,
    IReadOnlyDictionary<string, string> Wall,
    IReadOnlyDictionary<string, Material> Materials,
    IReadOnlyDictionary<string, string> Things
);

/// <summary>The materials and themes of content/maps/themes.xml. From one colour the others of a floor or wall are made.</summary>
internal sealed class Themes
{
    private readonly XElement _file;

    /// <summary>Colours of lights by name.</summary>
    public IReadOnlyDictionary<string, string> Lights { get; }

    public Themes(string path)
    {
        _file = XElement.Load(path);
        Lights = Pairs((string?)_file.Element("lights")?.Attribute("colours"));
    }

    public IEnumerable<string> Names => _file.Elements("theme").Select(t => (string)t.Attribute("name")!);

    public Theme? Find(string name)
    {
        if (_file.Elements("theme").FirstOrDefault(t => (string?)t.Attribute("name") == name) is not { } theme)
            return null;
        var floors = Pairs((string?)theme.Attribute("floors"));
        var materials = _file.Elements("material").Select(m => Read(m, floors)).ToDictionary(m => m.Name);
        string[] wall = ((string)theme.Attribute("wall")!).Split(' ');
        var colours = new Dictionary<string, string>
        {
            ["w1"] = wall[1],
            ["w2"] = Times(wall[1], 0.89f),
            ["w3"] = Times(wall[1], 1.24f),
            ["t1"] = wall[2],
            ["t2"] = "3e3653",
            ["t3"] = "e0a63a",
        };
        return new Theme(
            name,
            ((string)theme.Attribute("air")!).Split(' '),
            wall[0],
            colours,
            materials,
            Pairs((string?)theme.Attribute("things"))
        );
    }

    private static Material Read(XElement source, Dictionary<string, string> floors)
    {
        string name = (string)source.Attribute("name")!;
        string[] tones = ((string?)source.Attribute("tones") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var colours = Pairs((string?)source.Attribute("colours"));
        // the first tone is the colour itself, each further one says "entity:factor"
        if (floors.TryGetValue(name, out string? colour))
            foreach (
                var (tone, factor) in tones
                    .Select(t => t.Split(':'))
                    .Select(t => (t[0], float.Parse(t[1], CultureInfo.InvariantCulture)))
            )
                colours[tone] = Times(colour, factor);
        string[] rim = ((string?)source.Attribute("rim") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return new Material(
            name,
            (string)source.Attribute("art")!,
            (float?)source.Attribute("squash") ?? 1,
            (string?)source.Attribute("lip"),
            rim.Length == 0 ? null : rim[0],
            rim.Skip(1).Select(r => float.Parse(r, CultureInfo.InvariantCulture)).ToArray(),
            tones,
            colours
        );
    }

    private static Dictionary<string, string> Pairs(string? text) =>
        (text ?? "")
            .Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(p => p.Split(':'))
            .ToDictionary(p => p[0], p => p[1]);

    private static string Times(string colour, float factor)
    {
        int Part(int at) => Math.Clamp((int)MathF.Round(Convert.ToInt32(colour.Substring(at, 2), 16) * factor), 0, 255);
        return $"{Part(0):x2}{Part(2):x2}{Part(4):x2}";
    }
}
