using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>
/// The short words of maps that only the game understands, and the objects and components that content/maps/words.xml
/// says they stand for.
/// </summary>
internal sealed partial class Words(XElement file)
{
    public bool Has(string word) => file.Element(word) != null;

    public IEnumerable<string> Names => file.Elements().Select(e => e.Name.LocalName);

    /// <summary>What the game calls the layers and places of things that the build makes: an attribute of map.</summary>
    public string NameOf(string part) =>
        (string?)file.Element("map")?.Attribute(part)
        ?? throw new FormatException($"<map> in words.xml needs {part}=\"…\"");

    /// <summary>How near one must be able to walk to the places of a word; null = it needn't be reached.</summary>
    public float? ReachOf(string word) => (float?)file.Element(word)?.Attribute("reach");

    /// <summary>Attributes that a word knows. Any other one names a place.</summary>
    public HashSet<string> OptionsOf(string word) =>
        [
            .. HolePattern().Matches(file.Element(word)!.ToString()).Select(m => Name(m.Groups[1].Value)),
            "at",
            "name",
            "colours",
            "up",
            .. ((string?)file.Element(word)!.Attribute("options") ?? "").Split(' '),
        ];

    private static string Name(string hole) => hole[(hole.IndexOf('|') + 1)..].Split('.')[0];

    /// <summary>The objects of a word, each with its place in the map's tree.</summary>
    public IEnumerable<(string In, XElement Object)> Expand(string word, IReadOnlyDictionary<string, string> values)
    {
        foreach (var pattern in file.Element(word)!.Elements())
        foreach (var made in Copy(pattern, values))
        {
            string place = (string?)made.Attribute("in") ?? "";
            made.Attribute("in")?.Remove();
            yield return (place, made);
        }
    }

    private static IEnumerable<XElement> Copy(XElement pattern, IReadOnlyDictionary<string, string> values)
    {
        if ((string?)pattern.Attribute("needs") is { } needed && Value(needed, values) == null)
            yield break;
        if (pattern.Name == "each")
        {
            string[] places = values
                .GetValueOrDefault((string)pattern.Attribute("place")!, "")
                .Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            for (int i = 0; i < places.Length; i++)
            {
                var own = new Dictionary<string, string>(values) { ["place"] = places[i], ["i"] = $"{i + 1}" };
                foreach (var made in pattern.Elements().SelectMany(e => Copy(e, own)))
                    yield return made;
            }
            yield break;
        }
        var copy = new XElement(pattern.Name);
        foreach (var attribute in pattern.Attributes())
            if (attribute.Name != "needs" && Fill(attribute.Value, values) is { } text)
                copy.SetAttributeValue(attribute.Name, text);
        foreach (var child in pattern.Elements())
            copy.Add(Copy(child, values));
        yield return copy;
    }

    /// <summary>Puts values into the holes of a text; null when one is missing.</summary>
    private static string? Fill(string text, IReadOnlyDictionary<string, string> values)
    {
        bool missing = false;
        string filled = HolePattern()
            .Replace(
                text,
                hole =>
                {
                    string? value = Value(hole.Groups[1].Value, values);
                    missing |= value == null;
                    return value ?? "";
                }
            );
        return missing ? null : filled;
    }

    /// <summary>"x", "x.2" (the second entry), "x.i" (the entries in turn) or "@monsters/*|x" (each entry put into a pattern).</summary>
    private static string? Value(string hole, IReadOnlyDictionary<string, string> values)
    {
        int bar = hole.IndexOf('|');
        string[] name = hole[(bar + 1)..].Split('.');
        if (values.GetValueOrDefault(name[0]) is not { Length: > 0 } value)
            return null;
        string[] entries = value.Split(
            Shapes.ArePlaces(value) || value.Contains(',') ? ',' : ' ',
            StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries
        );
        if (name.Length > 1)
        {
            int at = name[1] == "i" ? (int.Parse(values["i"]) - 1) % entries.Length : int.Parse(name[1]) - 1;
            if (at >= entries.Length)
                return null;
            value = entries[at];
            entries = [value];
        }
        return bar < 0 ? value : string.Join(' ', entries.Select(e => hole[..bar].Replace("*", e)));
    }

    [GeneratedRegex(@"\{([^}]+)\}")]
    private static partial Regex HolePattern();
}
