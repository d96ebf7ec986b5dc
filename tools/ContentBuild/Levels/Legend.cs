using System.Numerics;
using System.Xml.Linq;
using ContentBuild.Maps;

namespace ContentBuild.Levels;

/// <summary>Reads content/maps/adventure.xml: the worlds, and the meaning of the signs and elements in a level.</summary>
internal sealed class Legend(XElement file)
{
    public static Legend Read(Build build) =>
        new(XElement.Load(build.SourcePath("maps/adventure.xml"), LoadOptions.SetLineInfo));

    private readonly Words _words = new(file.Element("lines") ?? new("lines"));

    /// <summary>Signs that the build itself understands.</summary>
    private const string Ground = "#/\\-:.";

    public IReadOnlyDictionary<string, string> ColoursOf(string world) =>
        WorldOf(world) is { } found
            ? ((string?)found.Attribute("colours") ?? "")
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(static pair => pair.Split(':'))
                .ToDictionary(static pair => pair[0], static pair => pair[1])
            : throw new FormatException(
                $"no world \"{world}\"; valid: {string.Join(' ', file.Elements("world").Attributes("name").Select(static a => a.Value))}"
            );

    private XElement? WorldOf(string name) =>
        file.Elements("world").FirstOrDefault(w => (string?)w.Attribute("name") == name);

    /// <summary>
    /// A world's attribute "own" lists its own drawings. All others come from the world that "like" names, or else from
    /// the first world.
    /// </summary>
    public string ArtIn(string world, string art)
    {
        var place = WorldOf(world);
        if (
            art.Split('#') is [var sheet, var id]
            && ((string?)place?.Attribute("own"))?.Split(' ').Contains(id) == true
        )
            return $"{sheet}#{world}_{id}";
        return (string?)place?.Attribute("like") is { } other ? ArtIn(other, art) : art;
    }

    /// <summary><paramref name="kind"/> is "ground" or "plank".</summary>
    public string LayerOf(string kind) =>
        (string?)file.Element("layers")?.Attribute(kind)
        ?? throw new FormatException($"<layers> in adventure.xml needs {kind}=\"…\"");

    public bool Knows(char sign) =>
        Ground.Contains(sign) || OfLines.Contains(sign) || TemplateOf(sign) != null;

    /// <summary>Elements of the level say what these signs stand for.</summary>
    private const string OfLines = "123456789adegh";

    public IEnumerable<char> Signs =>
        file.Elements("sign").Select(static sign => ((string)sign.Attribute("is")!)[0]);

    public XElement? TemplateOf(char sign) =>
        file.Elements("sign").FirstOrDefault(s => (string?)s.Attribute("is") == sign.ToString());

    /// <summary>The direction in which neighbouring cells with this sign form one thing; null when each cell is a thing of its own.</summary>
    public Vector2? DirectionOfRow(char sign) =>
        (string?)TemplateOf(sign)?.Attribute("joins") is { } way ? Shapes.Places(way)[0] : null;

    public bool JoinsInBlocks(char sign) => Says(sign, "spreads");

    public bool IsFloor(char sign) => Says(sign, "floor");

    private bool Says(char sign, string what) => (string?)TemplateOf(sign)?.Attribute(what) == "yes";

    public IEnumerable<XElement> Sign(char sign, IReadOnlyDictionary<string, string> values) =>
        TemplateOf(sign)?.Elements().SelectMany(new Pattern(values.GetValueOrDefault).Copy) ?? [];

    /// <summary>Null when the build doesn't paint the cells.</summary>
    public (string Usual, string Last)? TileOf(char sign) =>
        TemplateOf(sign) is { } template && (string?)template.Attribute("tile") is { } tile
            ? (tile, (string?)template.Attribute("last") ?? tile)
            : null;

    public IEnumerable<XElement> Part(string name, IReadOnlyDictionary<string, string> values) =>
        file.Element(name)!.Elements().SelectMany(new Pattern(values.GetValueOrDefault).Copy);

    public bool KnowsLine(string name) => _words.Has(name);

    public bool IsTall(string line) => (string?)_words.Find(line)?.Attribute("tall") == "yes";

    /// <summary>
    /// Returns the objects for an element of a level. Attributes that aren't in <paramref name="said"/> get their values
    /// from the legend.
    /// </summary>
    public IEnumerable<XElement> Line(string name, IEnumerable<KeyValuePair<string, string>> said)
    {
        var values = _words
            .Find(name)!
            .Attributes()
            .ToDictionary(static a => a.Name.LocalName, static a => a.Value);
        foreach (var (part, value) in said)
            values[part] = value;
        return _words.Expand(name, values).Select(static made => made.Object);
    }

    public void NeedDrawings(Build build)
    {
        var named = file.Descendants()
            .Attributes("Art")
            .SelectMany(static art => art.Value.Split("; "))
            .Where(static art => !art.Contains('{'));
        string[] arts = [.. LevelPainter.Arts(this).Concat(named).Distinct()];
        foreach (string world in file.Elements("world").Attributes("name").Select(static name => name.Value))
        {
            var colours = ColoursOf(world);
            foreach (string art in arts)
                build.Drawings.RequestPicture(ArtIn(world, art), colours, "maps/adventure.xml", line: 1);
        }
    }

    /// <param name="kind">
    /// An attribute of <c>dress</c> in adventure.xml: plants, tall (plants that need room above them), buried, walls,
    /// ceilings or waters.
    /// </param>
    public string[] Dress(string kind) => ((string?)file.Element("dress")?.Attribute(kind) ?? "").Split(' ');
}
