using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace ContentBuild.Art;

/// <summary>A rectangle in drawing units; y grows downwards.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height);

/// <summary>What a source file says about one of its drawings.</summary>
/// <param name="Id">Name within the file.</param>
/// <param name="Foot">Ground that it covers: width and depth; null when it blocks nothing.</param>
/// <param name="Light">"colour radius height" of the lamp it carries.</param>
/// <param name="Slice">Width, height, border and border above and below of a stretchable piece.</param>
/// <param name="Box">The exact part to bake, for pieces that must not be trimmed.</param>
public sealed record Drawing(string Id, float[]? Foot, string? Light, float[]? Slice, Box? Box);

/// <summary>An SVG source cut into the elements of its defs, whose colours stay open until one is baked.</summary>
/// <remarks>Ids become "file.id", so that elements of several files fit into one document.</remarks>
internal sealed partial class SvgFile
{
    /// <summary>Stand around the name of a colour in an element's text, where the source has &amp;name;</summary>
    public const char Open = '\uE000', Close = '\uE001';

    private static readonly HashSet<string> Tools = ["filter", "linearGradient", "radialGradient", "clipPath", "mask", "pattern"];

    private readonly Dictionary<string, Element> _elements = [];
    private readonly Dictionary<string, string> _colours;

    public IReadOnlyDictionary<string, Drawing> Drawings => _drawings;
    private readonly Dictionary<string, Drawing> _drawings = [];

    /// <summary>The colours of the file with the value that each has when nobody changes it.</summary>
    public IReadOnlyDictionary<string, string> Colours => _colours;

    /// <summary>One element of the defs, and the ids and colours that its text names.</summary>
    internal sealed record Element(string Text, string[] Uses, string[] Colours);

    public SvgFile(string name, string text)
    {
        _colours = EntityPattern().Matches(text).ToDictionary(m => m.Groups[1].Value, m => m.Groups[2].Value);
        text = UsePattern().Replace(text, m => _colours.ContainsKey(m.Groups[1].Value) ? Open + m.Groups[1].Value + Close : m.Value);
        var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore, IgnoreComments = true, IgnoreWhitespace = true };
        using var reader = XmlReader.Create(new StringReader(text), settings);
        var root = XElement.Load(reader, LoadOptions.SetLineInfo);
        foreach (var defs in root.Elements().Where(e => e.Name.LocalName == "defs"))
            foreach (var element in defs.Elements()) Take(name, element);
    }

    public Element? Find(string id) => _elements.GetValueOrDefault(id);

    private void Take(string file, XElement top)
    {
        var own = top.DescendantsAndSelf().Where(e => e.Attribute("id") != null).ToList();
        foreach (var element in own.Where(e => !Tools.Contains(e.Name.LocalName))) Describe(element);
        var ids = own.ConvertAll(e => e.Attribute("id")!.Value);
        string text = Rename(file, top);
        var uses = ReferencePattern().Matches(text).Select(m => m.Groups[1].Value).Distinct().ToArray();
        var colours = ColourPattern().Matches(text).Select(m => m.Groups[1].Value).Distinct().ToArray();
        var taken = new Element(text, uses, colours);
        foreach (string id in ids)
            if (!_elements.TryAdd(id, taken)) throw new XmlException($"two drawings are called \"{id}\"", null, ((IXmlLineInfo)top).LineNumber, 0);
    }

    private void Describe(XElement element)
    {
        string id = element.Attribute("id")!.Value;
        float[]? slice = Numbers(element, "data-slice"), box = Numbers(element, "data-box");
        _drawings[id] = new Drawing(id, Numbers(element, "data-foot"), element.Attribute("data-light")?.Value, slice,
            box != null ? new Box(box[0], box[1], box[2], box[3]) : slice != null ? new Box(0, 0, slice[0], slice[1]) : null);
    }

    private static float[]? Numbers(XElement element, string word) => element.Attribute(word)?.Value
        .Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(n => float.Parse(n, CultureInfo.InvariantCulture)).ToArray();

    private static string Rename(string file, XElement top)
    {
        foreach (var attribute in top.DescendantsAndSelf().Attributes().ToList())
        {
            if (attribute.Name.LocalName.StartsWith("data-")) attribute.Remove();
            else if (attribute.Name == "id") attribute.Value = $"{file}.{attribute.Value}";
            else if (attribute.Name.LocalName == "href") attribute.Value = $"#{file}.{attribute.Value.TrimStart('#')}";
            else if (attribute.Value.StartsWith("url(#")) attribute.Value = $"url(#{file}.{attribute.Value[5..]}";
        }
        return top.ToString(SaveOptions.DisableFormatting).Replace(" xmlns=\"http://www.w3.org/2000/svg\"", "")
            .Replace(" xmlns:xlink=\"http://www.w3.org/1999/xlink\"", "");
    }

    [GeneratedRegex("<!ENTITY\\s+(\\w+)\\s+\"([^\"]*)\"")] private static partial Regex EntityPattern();
    [GeneratedRegex("&(\\w+);")] private static partial Regex UsePattern();
    [GeneratedRegex("#[^.\"]+\\.([^\"()]+)[\")]")] private static partial Regex ReferencePattern();
    [GeneratedRegex("\uE000(\\w+)\uE001")] private static partial Regex ColourPattern();
}
