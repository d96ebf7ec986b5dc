/*
 * Reads the icon definitions of art/icons.xml and draws icons from them as stacks of drawings.
 * Read loads the ramps, which are named sets of colours, and then lets Take turn each icon element
 * into one or more entries of _icons, with lists spread out and the words of a "like" icon merged
 * in. Bake and BakeHeld look up such an entry, get its layers from Layers, and pass their SVG to
 * Baker. Mistakes in the definitions are mostly reported as faults of the build, with the line of
 * the icon.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Art;

/// <summary>The icons of art/icons.xml.</summary>
internal sealed partial class IconList
{
    /// <summary>
    /// The names in icons.xml lack this prefix, but the keys of _icons have it, so Has, Bake and
    /// BakeHeld expect the full path.
    /// </summary>
    public const string Folder = "Res_Texture/";

    /// <summary>Icons are named by paths, and drawings by "file#id".</summary>
    public static bool IsIcon(string name) => name.Contains('/');

    /// <summary>In drawing units.</summary>
    private const string UsualSize = "144 144";

    /// <summary>
    /// Enlarging a drawing also thickens its lines. Above the factor <see cref="Enlarged"/> they are made thinner
    /// again.
    /// </summary>
    private const float Enlarged = 1.5f,
        InkOfEnlarged = .7f;

    /// <summary>
    /// The attributes an icon element may have; Take reports others.
    /// </summary>
    private static readonly string[] Words =
    [
        "name",
        "title",
        "like",
        "art",
        "ramp",
        "colours",
        "at",
        "scale",
        "turn",
        "held",
        "size",
    ];

    private readonly Build _build;
    private readonly Dictionary<string, Dictionary<string, string>> _ramps = [];
    private readonly Dictionary<string, Icon> _icons = [];

    /// <summary>
    /// One icon: the attributes of its own element, and those of the parts inside it, the lowest part first.
    /// </summary>
    private sealed record Icon(
        Dictionary<string, string> Words,
        List<Dictionary<string, string>> Parts,
        int Line
    );

    private IconList(Build build) => _build = build;

    public IEnumerable<string> Names => _icons.Keys;

    public bool Has(string path) => _icons.ContainsKey(path);

    private string File => _build.SourcePath("art/icons.xml");

    public static IconList Read(Build build)
    {
        var list = new IconList(build);
        try
        {
            // Text that is not valid XML fails here, before anything is stored, so the list
            // returned is empty.
            var root = XElement.Load(list.File, LoadOptions.SetLineInfo);
            // All ramps are read before the icons, so an icon may use a ramp written below it. A
            // "like", in contrast, finds only icons above.
            foreach (var ramp in root.Elements("ramp"))
                list._ramps[ramp.Attribute("name")!.Value] = ramp.Attributes()
                    .Where(a => a.Name != "name")
                    .ToDictionary(a => a.Name.LocalName, a => a.Value);
            foreach (var line in root.Elements("icon"))
                list.Take(line);
        }
        catch (XmlException e)
        {
            build.Faults.Add(list.File, e.LineNumber, e.Message);
        }
        return list;
    }

    private void Take(XElement element)
    {
        int line = ((IXmlLineInfo)element).LineNumber;
        foreach (var word in element.Attributes().Where(a => !Words.Contains(a.Name.LocalName)))
            _build.Faults.AddWithHint(
                File,
                line,
                $"an icon has no word \"{word.Name}\"",
                word.Name.LocalName,
                Words
            );
        // A name with a brace is still a list and not yet the name of a ramp, so it is left out of
        // this check.
        foreach (
            string ramp in element
                .DescendantsAndSelf()
                .SelectMany(e => Split(e.Attribute("ramp")?.Value))
                .Where(r => !r.Contains('{') && !_ramps.ContainsKey(r))
        )
            _build.Faults.AddWithHint(File, line, $"no ramp \"{ramp}\"", ramp, _ramps.Keys);
        // Only the lists in the name decide how many icons arise. name="item_{1..8}" with
        // ramp="{a,b}" makes 8 icons whose ramps alternate.
        int count = Count(element.Attribute("name")!.Value);
        for (int i = 0; i < count; i++)
        {
            var words = Spread(element, i);
            var parts = element.Elements("part").Select(part => Spread(part, i)).ToList();
            if (words.TryGetValue("like", out string? like))
            {
                if (!_icons.TryGetValue(Folder + like, out var old))
                {
                    _build.Faults.AddWithHint(
                        File,
                        line,
                        $"like=\"{like}\" is not known above",
                        Folder + like,
                        Names
                    );
                    // Skips only this one of the element's icons.
                    continue;
                }
                // TryAdd keeps the icon's own words and takes only the missing ones. The old icon
                // was merged in the same way, so a chain of "like" works.
                foreach (var (word, value) in old.Words)
                    words.TryAdd(word, value);
                // Inherited parts go first and so lie below the icon's own.
                parts.InsertRange(0, old.Parts);
            }
            // The first definition stays when a name comes twice.
            if (!_icons.TryAdd(Folder + words["name"], new Icon(words, parts, line)))
                _build.Faults.Add(File, line, $"icon \"{words["name"]}\" is written twice");
        }
    }

    /// <summary>When a drawing is missing, reports a fault and returns null.</summary>
    public PackedPixels? Bake(string name)
    {
        // The name must be known; Has tells whether it is.
        var icon = _icons[name];
        var layers = Layers(icon).ToList();
        if (layers.Count == 0)
            _build.Faults.Add(File, icon.Line, $"icon \"{name}\" draws nothing");
        // Checked before drawing, because DrawingDocument throws for a missing drawing, whereas
        // Find reports a fault at the icon's line.
        if (
            layers.Count == 0
            || layers.Exists(layer => _build.Drawings.Find(layer.Art, File, icon.Line) == null)
        )
            return null;
        float[] size = Numbers(icon.Words.GetValueOrDefault("size", UsualSize));
        var (width, height) = (size[0], size[1]);
        // The box is centred on the pivot: the usual size gives -72, -72, 144, 144.
        return Baker.Bake(
            _build.Cache,
            layers.ConvertAll(Document),
            new Box(-width / 2, -height / 2, width, height)
        );
    }

    /// <summary>Draws the weapon for the hero's hand, with lines as thick as his own. Null when the icon shows no weapon.</summary>
    public PackedPixels? BakeHeld(string name)
    {
        var icon = _icons[name];
        // The word "held" holds the scale of the weapon in the hand, not a flag.
        if (!icon.Words.TryGetValue("held", out string? size))
            return null;
        // The weapon is the lowest layer; the others, and the layer's own place, scale and turn,
        // are ignored.
        var weapon = Layers(icon).First();
        string svg = _build.Drawings.Document(
            $"""<g transform="scale({size})"><use href="{weapon.Art}"/></g>""",
            weapon.Colours
        );
        // Dividing by the whole scale cancels its effect on the lines: at 0.5 a width of 2 becomes
        // 4, and is drawn as 2 again.
        return Baker.Bake(_build.Cache, ThinInk(svg, Numbers(size)[0]), box: null, scale: 1);
    }

    /// <summary>
    /// Place holds all the attributes of the icon or part element; Document reads at, turn and
    /// scale from it.
    /// </summary>
    private sealed record Layer(
        string Art,
        Dictionary<string, string> Place,
        Dictionary<string, string> Colours
    );

    /// <summary>
    /// Returns the icon's layers, the lowest first. In art="machines#crate + barrel", the barrel comes from machines, too.
    /// </summary>
    private IEnumerable<Layer> Layers(Icon icon)
    {
        var own = Colours(icon.Words);
        foreach (var words in icon.Parts.Prepend(icon.Words))
        {
            // A copy for each element, so that the colours of one part don't reach the next.
            var colours = new Dictionary<string, string>(own);
            foreach (var (name, value) in Colours(words))
                colours[name] = value;
            // Each part starts again from the file of the icon's own art, so a part may name just
            // "barrel". Within one art text, the file named last goes on.
            string file = icon.Words.GetValueOrDefault("art", "").Split('#')[0];
            foreach (
                string art in words
                    .GetValueOrDefault("art", "")
                    .Split(" + ", StringSplitOptions.RemoveEmptyEntries)
            )
            {
                if (art.Contains('#'))
                    file = art.Split('#')[0];
                yield return new Layer(art.Contains('#') ? art : $"{file}#{art}", words, colours);
            }
        }
    }

    private string Document(Layer layer)
    {
        string scale = layer.Place.GetValueOrDefault("scale", "1");
        string svg = _build.Drawings.Document(
            $"""
            <g transform="translate({layer.Place.GetValueOrDefault("at", "0 0")}) rotate({layer.Place.GetValueOrDefault(
                "turn",
                "0"
            )}) scale({scale})"><use href="{layer.Art}"/></g>
            """,
            layer.Colours
        );
        // A negative scale mirrors, so only its size counts. At scale 2 the lines are divided by 2
        // * 0.7 = 1.4 and end up about 1.43 times as thick; at 1.5 they are left alone.
        float factor = Math.Abs(Numbers(scale)[0]);
        return factor > Enlarged ? ThinInk(svg, factor * InkOfEnlarged) : svg;
    }

    /// <summary>
    /// Changes the numbers of the ink filters in the text, which must therefore already contain the
    /// definitions. Results keep at most three decimals.
    /// </summary>
    private static string ThinInk(string svg, float by) =>
        InkPattern()
            .Replace(
                svg,
                match =>
                    string.Create(
                        CultureInfo.InvariantCulture,
                        $"{match.Groups[1].Value}=\"{float.Parse(match.Groups[2].ValueSpan, CultureInfo.InvariantCulture) / by:0.###}\""
                    )
            );

    /// <summary>
    /// Later ramps override earlier ones, and single colours, written as name:value, override the
    /// ramps.
    /// </summary>
    private Dictionary<string, string> Colours(Dictionary<string, string> words)
    {
        var colours = new Dictionary<string, string>();
        foreach (string ramp in Split(words.GetValueOrDefault("ramp")).Where(_ramps.ContainsKey))
        foreach (var (name, value) in _ramps[ramp])
            colours[name] = value;
        foreach (string pair in Split(words.GetValueOrDefault("colours")))
            colours[pair.Split(':')[0]] = pair.Split(':')[1];
        return colours;
    }

    private static string[] Split(string? text) =>
        text?.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? [];

    /// <summary>
    /// Numbers must be separated by exactly one space, since an empty piece can't be parsed.
    /// </summary>
    private static float[] Numbers(string text) =>
        text.Split(' ').Select(n => float.Parse(n, CultureInfo.InvariantCulture)).ToArray();

    private static Dictionary<string, string> Spread(XElement element, int index) =>
        element.Attributes().ToDictionary(a => a.Name.LocalName, a => Pick(a.Value, index));

    /// <summary>
    /// The length of the longest list in the text, or 1 when there is none.
    /// </summary>
    private static int Count(string text) =>
        ListPattern().Matches(text).Select(m => Values(m.Groups[1].Value).Length).DefaultIfEmpty(1).Max();

    /// <summary>
    /// Replaces a list such as {a,b,c} or {1..8} by one of its values. The icons take these values in turn.
    /// </summary>
    private static string Pick(string text, int index) =>
        ListPattern()
            .Replace(
                text,
                match =>
                {
                    string[] values = Values(match.Groups[1].Value);
                    // Shorter lists start over: index 2 of {a,b} gives a.
                    return values[index % values.Length];
                }
            );

    private static string[] Values(string list)
    {
        var span = SpanPattern().Match(list);
        if (!span.Success)
            return list.Split(',');
        int first = int.Parse(span.Groups[1].ValueSpan),
            last = int.Parse(span.Groups[2].ValueSpan);
        // The optional step follows a slash: 01..10/3 gives 01, 04, 07 and 10. A last number that
        // the steps don't meet is left out, so 1..8/3 ends at 7.
        int step = span.Groups[3].Success ? int.Parse(span.Groups[3].ValueSpan) : 1;
        // Values are padded to the width of the first number, so 01..10 begins with 01, and 1..10
        // with 1.
        string zeros = new('0', span.Groups[1].Length);
        return Enumerable
            .Range(0, (last - first) / step + 1)
            .Select(i => (first + i * step).ToString(zeros))
            .ToArray();
    }

    [GeneratedRegex("\\{([^}]*)\\}")]
    private static partial Regex ListPattern();

    [GeneratedRegex("^(\\d+)\\.\\.(\\d+)(?:/(\\d+))?$")]
    private static partial Regex SpanPattern();

    /// <summary>
    /// Matches only attributes with a single number; one with two, such as stdDeviation="1 2",
    /// stays unchanged.
    /// </summary>
    [GeneratedRegex("\\b(stdDeviation|dx|dy)=\"(-?[\\d.]+)\"")]
    private static partial Regex InkPattern();
}
