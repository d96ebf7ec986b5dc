/*
 * Collects the colours, ramps, tones, styles and parts that windows share, and checks them while
 * reading. Read walks the children of a root element in order and stores them in dictionaries that
 * live as long as the object, so several roots can add to one theme. References are resolved on
 * the spot: a colour that a tone names, or a style that another is like, must have been read
 * before. Mistakes go to the build's faults and reading goes on.
 */
using System.Xml;
using System.Xml.Linq;

namespace ContentBuild.Interface;

/// <summary>The things that all windows share: named colours, colour ramps, styles and parts.</summary>
internal sealed class Theme(Build build)
{
    public Dictionary<string, string> Colours { get; } = [];

    /// <summary>A ramp gives other values to the named colours of a drawing.</summary>
    public Dictionary<string, Dictionary<string, string>> Ramps { get; } = [];

    public Dictionary<string, Part> Parts { get; } = [];

    /// <summary>
    /// Leads from a colour as written in "from" to the resolved "to"; the first tone for a colour
    /// stays.
    /// </summary>
    public Dictionary<string, string> Tones { get; } = [];
    private readonly Dictionary<string, Dictionary<string, string>> _styles = [];

    public sealed record Part(XElement Source, string File)
    {
        /// <summary>
        /// Whether the id that a window gives belongs to one of the part's widgets, and not to the part as a whole.
        /// </summary>
        public bool HandsIdOn => Source.Descendants().Attributes("id").Any(id => id.Value == "{id}");
    }

    public void Read(XElement root, string file)
    {
        foreach (var element in root.Elements())
        {
            int line = ((IXmlLineInfo)element).LineNumber;
            var words = element.Attributes().ToDictionary(a => a.Name.LocalName, a => a.Value);
            if (element.Name == "Tone")
            {
                // A tone has no name, so it has to be dealt with before the name is demanded.
                ReadTone(words, file, line);
                continue;
            }
            if (!words.Remove("name", out string? name))
            {
                build.Faults.Add(file, line, $"{element.Name} needs a name");
                continue;
            }
            // The first entry with a name stays. Inherit and Checked run before TryAdd sees the
            // name, so a repeated style or part is still checked.
            bool isNew = element.Name.LocalName switch
            {
                "Colour" => Colours.TryAdd(name, words.GetValueOrDefault("value", "")),
                "Ramp" => Ramps.TryAdd(name, words),
                "Style" => _styles.TryAdd(name, Inherit(words, file, line)),
                "Part" => Parts.TryAdd(name, Checked(new(element, file), name, line)),
                _ => Unknown(element.Name.LocalName, file, line),
            };
            if (!isNew)
                build.Faults.Add(file, line, $"{element.Name} \"{name}\" is written twice");
        }
    }

    private void ReadTone(Dictionary<string, string> words, string file, int line)
    {
        string[] from = words.GetValueOrDefault("from", "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string to = words.GetValueOrDefault("to", "");
        // Only "to" is looked up among the named colours. With gold read earlier as FFCC00,
        // from="FF0000 00FF00" to="gold" stores FFCC00 for both; an unknown name stays as it is
        // and is tested below.
        to = Colours.GetValueOrDefault(to, to);
        foreach (string colour in from.Append(to).Where(colour => !Engine.Colour.TryParse(colour, out _)))
            build.Faults.AddWithHint(file, line, $"\"{colour}\" is no colour", colour, Colours.Keys);
        // The filter itself does the adding, one colour at a time as the loop asks for it; only
        // the refused ones reach the body.
        foreach (string colour in from.Where(colour => !Tones.TryAdd(colour, to)))
            build.Faults.Add(file, line, $"{colour} has a tone already");
    }

    private Part Checked(Part part, string name, int line)
    {
        foreach (string word in part.Source.Attributes().Select(a => a.Name.LocalName))
            if (Vocabulary.IsCommon(word) && word is not ("name" or "size" or "id"))
                build.Faults.Add(part.File, line, $"part {name} declares \"{word}\", which every element has");
        foreach (var use in part.Source.Descendants().Attributes())
        {
            if (use.Value.Contains("{size}"))
                build.Faults.Add(
                    part.File,
                    line,
                    $"part {name} uses {{size}}, which is always the size of the whole part; use an attribute with another name"
                );
            // HandsIdOn compares the whole value with "{id}", so a longer value such as
            // "{id}_text" wouldn't count there.
            if (use.Value.Contains("{id}") && use.Value != "{id}")
                build.Faults.Add(
                    part.File,
                    line,
                    $"part {name} makes \"{use.Value}\" of its id; write {{}}, the prefix of the place that uses the part"
                );
        }
        return part;
    }

    private bool Unknown(string element, string file, int line)
    {
        build.Faults.Add(file, line, $"no {element} here; there are Colour, Ramp, Style, Tone and Part");
        // True means "not a repeat" to Read, which would otherwise add a second fault for the same
        // element.
        return true;
    }

    private Dictionary<string, string> Inherit(Dictionary<string, string> words, string file, int line)
    {
        if (!words.Remove("like", out string? like))
            return words;
        // TryAdd lets the style's own words win. Stored styles already hold what they inherited,
        // so one step covers a whole chain.
        foreach (var (word, value) in Style(like, file, line))
            words.TryAdd(word, value);
        return words;
    }

    public IReadOnlyDictionary<string, string> Style(string name, string file, int line)
    {
        if (_styles.TryGetValue(name, out var style))
            return style;
        // The empty result lets the caller go on as if the style said nothing.
        build.Faults.AddWithHint(file, line, $"no style \"{name}\"", name, _styles.Keys);
        return new Dictionary<string, string>();
    }
}
