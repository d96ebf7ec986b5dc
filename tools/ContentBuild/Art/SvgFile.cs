using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace ContentBuild.Art;

/// <summary>A rectangle in drawing units; y grows downwards.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height);

/// <param name="FootSize">Null when the file doesn't give the size.</param>
/// <param name="Light">"colour radius height".</param>
/// <param name="Slice">
/// For a piece that can be stretched: width, height, the border at the sides, and the border above and below.
/// </param>
/// <param name="Box">For pieces that must not be trimmed.</param>
public sealed record Drawing(string Id, float[]? FootSize, string? Light, float[]? Slice, Box? Box)
{
    /// <summary>For a tile that maps use as a floor: how flat it looks, and the colour of its lower edge.</summary>
    public string? Floor { get; init; }

    /// <summary>People can walk on a bridge, even over a pit.</summary>
    public bool IsBridge { get; init; }

    /// <summary>Laid around the drawing's foot where it stands in water.</summary>
    public string? Foam { get; init; }

    /// <summary>All facts on which maps depend, for the cache's key.</summary>
    internal string Facts => $"{string.Join(' ', FootSize ?? [])}|{Light}|{Box}|{Floor}|{IsBridge}|{Foam}";
}

/// <summary>An SVG source file, cut into the elements of its defs.</summary>
/// <remarks>Ids become "file.id", so that elements of several files fit into one document.</remarks>
internal sealed partial class SvgFile
{
    /// <summary>
    /// In an element's text, the name of a colour stands between this character and <see cref="Close"/>. The source writes it as &amp;name;
    /// </summary>
    public const char Open = '\uE000';

    public const char Close = '\uE001';

    private static readonly HashSet<string> Tools =
    [
        "filter",
        "linearGradient",
        "radialGradient",
        "clipPath",
        "mask",
        "pattern",
    ];

    private readonly Dictionary<string, Element> _elements = [];
    private readonly Dictionary<string, string> _colours;
    private readonly Action<int, string> _fault;

    public IReadOnlyDictionary<string, Drawing> Drawings => _drawings;
    private readonly Dictionary<string, Drawing> _drawings = [];

    public IReadOnlyDictionary<string, string> Colours => _colours;

    internal sealed record Element(string Text, string[] Uses, string[] Colours, int Line);

    /// <param name="fault">For faults that leave the rest of the file usable.</param>
    public SvgFile(string name, string text, Action<int, string> fault)
    {
        _fault = fault;
        _colours = EntityPattern().Matches(text).ToDictionary(m => m.Groups[1].Value, m => m.Groups[2].Value);
        text = UsePattern()
            .Replace(
                text,
                m => _colours.ContainsKey(m.Groups[1].Value) ? Open + m.Groups[1].Value + Close : m.Value
            );
        var settings = new XmlReaderSettings
        {
            DtdProcessing = DtdProcessing.Ignore,
            IgnoreComments = true,
            IgnoreWhitespace = true,
        };
        using var reader = XmlReader.Create(new StringReader(text), settings);
        var root = XElement.Load(reader, LoadOptions.SetLineInfo);
        foreach (var defs in root.Elements().Where(e => e.Name.LocalName == "defs"))
        foreach (var element in defs.Elements())
            Take(name, element);
        foreach (var element in _elements.Values.Distinct())
        foreach (string id in element.Uses.Where(id => !_elements.ContainsKey(id)))
            fault(element.Line, $"nothing in {name}.svg is called \"{id}\"");
    }

    public Element? Find(string id) => _elements.GetValueOrDefault(id);

    public HashSet<string> ColoursOf(string id)
    {
        var colours = new HashSet<string>();
        var done = new HashSet<string>();
        var todo = new Stack<string>([id]);
        while (todo.TryPop(out string? next))
        {
            if (!done.Add(next) || Find(next) is not { } element)
                continue;
            colours.UnionWith(element.Colours);
            foreach (string other in element.Uses)
                todo.Push(other);
        }
        return colours;
    }

    private void Take(string file, XElement top)
    {
        var own = top.DescendantsAndSelf().Where(e => e.Attribute("id") != null).ToList();
        foreach (var element in own.Where(e => !Tools.Contains(e.Name.LocalName)))
            Describe(element);
        var ids = own.ConvertAll(e => e.Attribute("id")!.Value);
        string text = Rename(file, top);
        var uses = ReferencePattern().Matches(text).Select(m => m.Groups[1].Value).Distinct().ToArray();
        var colours = ColourPattern().Matches(text).Select(m => m.Groups[1].Value).Distinct().ToArray();
        var taken = new Element(text, uses, colours, ((IXmlLineInfo)top).LineNumber);
        foreach (string id in ids)
            if (!_elements.TryAdd(id, taken))
                _fault(taken.Line, $"two drawings are called \"{id}\"");
    }

    private void Describe(XElement element)
    {
        string id = element.Attribute("id")!.Value;
        float[]? slice = Numbers(element, "data-slice", least: 3, most: 4),
            box = Numbers(element, "data-box", least: 4, most: 4);
        _drawings[id] = new Drawing(
            id,
            Numbers(element, "data-foot", least: 2, most: 2),
            element.Attribute("data-light")?.Value,
            slice,
            box != null ? new Box(box[0], box[1], box[2], box[3])
                : slice != null ? new Box(0, 0, slice[0], slice[1])
                : null
        )
        {
            Floor = element.Attribute("data-floor")?.Value,
            IsBridge = element.Attribute("data-bridge")?.Value == "yes",
            Foam = element.Attribute("data-foam")?.Value,
        };
    }

    private float[]? Numbers(XElement element, string word, int least, int most)
    {
        if (element.Attribute(word)?.Value is not { } text)
            return null;
        var numbers = new List<float>();
        foreach (string part in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (float.TryParse(part, CultureInfo.InvariantCulture, out float number))
                numbers.Add(number);
        if (numbers.Count >= least && numbers.Count <= most)
            return [.. numbers];
        _fault(((IXmlLineInfo)element).LineNumber, $"{word}=\"{text}\" must be {most} numbers");
        return null;
    }

    private static string Rename(string file, XElement top)
    {
        foreach (var attribute in top.DescendantsAndSelf().Attributes().ToList())
        {
            if (attribute.Name.LocalName.StartsWith("data-"))
                attribute.Remove();
            else if (attribute.Name == "id")
                attribute.Value = $"{file}.{attribute.Value}";
            else if (attribute.Name.LocalName == "href")
                attribute.Value = $"#{file}.{attribute.Value.TrimStart('#')}";
            else if (attribute.Name == "values" && attribute.Parent!.Name.LocalName == "feColorMatrix")
                attribute.Value = MatrixForSkia(attribute.Value);
            else if (attribute.Value.StartsWith("url(#"))
                attribute.Value = $"url(#{file}.{attribute.Value["url(#".Length..]}";
        }
        return top.ToString(SaveOptions.DisableFormatting)
            .Replace(" xmlns=\"http://www.w3.org/2000/svg\"", "")
            .Replace(" xmlns:xlink=\"http://www.w3.org/1999/xlink\"", "");
    }

    /// <summary>In Svg.Skia the fifth column of a colour matrix acts 255 times as strongly as it should.</summary>
    private static string MatrixForSkia(string values) =>
        string.Join(
            ' ',
            values
                .Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)
                .Select(
                    (value, i) =>
                        i % 5 == 4
                            ? (float.Parse(value, CultureInfo.InvariantCulture) / 255).ToString(
                                "0.#######",
                                CultureInfo.InvariantCulture
                            )
                            : value
                )
        );

    [GeneratedRegex("<!ENTITY\\s+(\\w+)\\s+\"([^\"]*)\"")]
    private static partial Regex EntityPattern();

    [GeneratedRegex("&(\\w+);")]
    private static partial Regex UsePattern();

    [GeneratedRegex("#[^.\"]+\\.([^\"()]+)[\")]")]
    private static partial Regex ReferencePattern();

    [GeneratedRegex("\uE000(\\w+)\uE001")]
    private static partial Regex ColourPattern();
}
