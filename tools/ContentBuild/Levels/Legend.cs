using System.Xml.Linq;
using ContentBuild.Maps;

namespace ContentBuild.Levels;

/// <summary>content/maps/adventure.xml: the worlds' colours, the scenery, and what the signs and lines of a level stand for.</summary>
internal sealed class Legend(XElement file)
{
    public static Legend Read(Build build) =>
        new(XElement.Load(build.From("maps/adventure.xml"), LoadOptions.SetLineInfo));

    private readonly Words _words = new(file.Element("lines") ?? new("lines"));

    /// <summary>Signs that the build itself understands; all others have a template.</summary>
    private const string Ground = "#/\\-:.";

    public IReadOnlyDictionary<string, string> ColoursOf(string world) =>
        file.Elements("world").FirstOrDefault(w => (string?)w.Attribute("name") == world) is { } found
            ? ((string?)found.Attribute("colours") ?? "")
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(static pair => pair.Split(':'))
                .ToDictionary(static pair => pair[0], static pair => pair[1])
            : throw new FormatException(
                $"no world \"{world}\"; valid: {string.Join(' ', file.Elements("world").Attributes("name").Select(static a => a.Value))}"
            );

    public string LayerOf(string kind) =>
        (string?)file.Element("layers")?.Attribute(kind)
        ?? throw new FormatException($"<layers> in adventure.xml needs {kind}=\"…\"");

    public bool Knows(char sign) => Ground.Contains(sign) || char.IsAsciiDigit(sign) || TemplateOf(sign) != null;

    public XElement? TemplateOf(char sign) =>
        file.Elements("sign").FirstOrDefault(s => (string?)s.Attribute("is") == sign.ToString());

    /// <summary>The objects of a part that every level has, with its own values in the holes.</summary>
    public IEnumerable<XElement> Part(string name, IReadOnlyDictionary<string, string> values) =>
        file.Element(name)!.Elements().SelectMany(new Pattern(values.GetValueOrDefault).Copy);

    public bool KnowsLine(string name) => _words.Has(name);

    public IEnumerable<XElement> Line(string name, IReadOnlyDictionary<string, string> values) =>
        _words.Expand(name, values).Select(static made => made.Object);

    /// <summary>Drawings to dress the ground with: those that stand on it, or those that are buried.</summary>
    public string[] Dress(string kind) => ((string?)file.Element("dress")?.Attribute(kind) ?? "").Split(' ');
}
