using System.Numerics;
using System.Xml.Linq;
using ContentBuild.Maps;

namespace ContentBuild.Levels;

/// <summary>content/maps/adventure.xml: the worlds' colours, the scenery, and what the signs and lines of a level stand for.</summary>
internal sealed class Legend(XElement file)
{
    public static Legend Read(Build build) =>
        new(XElement.Load(build.SourcePath("maps/adventure.xml"), LoadOptions.SetLineInfo));

    private readonly Words _words = new(file.Element("lines") ?? new("lines"));

    /// <summary>Signs that the build itself understands; all others have a template.</summary>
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
    /// A world may have drawings of its "own" instead of the first world's: <c>adventure#roof_tree</c> for <c>adventure#tree</c>.
    /// One that is "like" another takes what that has.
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

    /// <summary>The collision layer of what one stands on: "ground" or "plank".</summary>
    public string LayerOf(string kind) =>
        (string?)file.Element("layers")?.Attribute(kind)
        ?? throw new FormatException($"<layers> in adventure.xml needs {kind}=\"…\"");

    public bool Knows(char sign) =>
        Ground.Contains(sign) || OfLines.Contains(sign) || TemplateOf(sign) != null;

    /// <summary>What these stand for, a level's own lines say.</summary>
    private const string OfLines = "123456789adegh";

    /// <summary>The signs that have a template.</summary>
    public IEnumerable<char> Signs =>
        file.Elements("sign").Select(static sign => ((string)sign.Attribute("is")!)[0]);

    public XElement? TemplateOf(char sign) =>
        file.Elements("sign").FirstOrDefault(s => (string?)s.Attribute("is") == sign.ToString());

    /// <summary>In which direction cells of a sign that follow each other are one thing; null = each is one for itself.</summary>
    public Vector2? DirectionOfRow(char sign) =>
        (string?)TemplateOf(sign)?.Attribute("joins") is { } way ? Shapes.Places(way)[0] : null;

    /// <summary>Cells of the sign that lie side by side and above each other are one thing, {length} wide and {height} high.</summary>
    public bool JoinsInBlocks(char sign) => Says(sign, "spreads");

    /// <summary>The sign is ground with something on top.</summary>
    public bool IsFloor(char sign) => Says(sign, "floor");

    private bool Says(char sign, string what) => (string?)TemplateOf(sign)?.Attribute(what) == "yes";

    /// <summary>The objects that a sign becomes, with these values in their holes.</summary>
    public IEnumerable<XElement> Sign(char sign, IReadOnlyDictionary<string, string> values) =>
        TemplateOf(sign)?.Elements().SelectMany(new Pattern(values.GetValueOrDefault).Copy) ?? [];

    /// <summary>The picture of a sign's cells, and that of the last of a row, if the build paints them.</summary>
    public (string Usual, string Last)? TileOf(char sign) =>
        TemplateOf(sign) is { } template && (string?)template.Attribute("tile") is { } tile
            ? (tile, (string?)template.Attribute("last") ?? tile)
            : null;

    /// <summary>The objects of a part that every level has, with its own values in the holes.</summary>
    public IEnumerable<XElement> Part(string name, IReadOnlyDictionary<string, string> values) =>
        file.Element(name)!.Elements().SelectMany(new Pattern(values.GetValueOrDefault).Copy);

    /// <summary>A level may have an element of this name, such as "lift".</summary>
    public bool KnowsLine(string name) => _words.Has(name);

    /// <summary>Its signs above each other are one thing, too.</summary>
    public bool IsTall(string line) => (string?)_words.Find(line)?.Attribute("tall") == "yes";

    /// <summary>What a line doesn't say is as its word in the legend has it.</summary>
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

    /// <summary>Asks for all drawings that a level of any world may show.</summary>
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

    /// <summary>Drawings to dress a level with.</summary>
    /// <param name="kind">
    /// An attribute of <c>dress</c> in adventure.xml: plants, tall (those of them that need room above), buried, walls, ceilings or waters.
    /// </param>
    public string[] Dress(string kind) => ((string?)file.Element("dress")?.Attribute(kind) ?? "").Split(' ');
}
