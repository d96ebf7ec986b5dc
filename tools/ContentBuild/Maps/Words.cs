using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>
/// The map words: short elements that stand for things of the game. content/maps/words.xml and the files of content/maps/words
/// say which objects and components the build puts in their place.
/// </summary>
internal sealed class Words(XElement file)
{
    public static Words Read(Build build)
    {
        var all = new XElement("words");
        foreach (string path in build.XmlFilesIn("maps/words").Prepend(build.SourcePath("maps/words.xml")))
            try
            {
                foreach (var word in XElement.Load(path, LoadOptions.SetLineInfo).Elements())
                    if (all.Element(word.Name) == null)
                        all.Add(word);
                    else
                        build.Faults.Add(
                            path,
                            SceneTree.LineOf(word),
                            $"there is a word <{word.Name}> already"
                        );
            }
            catch (System.Xml.XmlException wrong)
            {
                build.Faults.Add(path, wrong.LineNumber, wrong.Message);
            }
        return new Words(all);
    }

    public XElement? Find(string word) => file.Elements().FirstOrDefault(e => e.Name.LocalName == word);

    public bool Has(string word) => file.Element(word) != null;

    public IEnumerable<string> Names => file.Elements().Select(e => e.Name.LocalName);

    public string NameOf(string part) =>
        (string?)file.Element("map")?.Attribute(part)
        ?? throw new FormatException($"<map> in words.xml needs {part}=\"…\"");

    /// <summary>In world units; null when the hero needn't reach the places of this word.</summary>
    public float? ReachOf(string word) => (float?)file.Element(word)?.Attribute("reach");

    /// <summary>Returns the path of the object into which a word's child elements go; null when they stay where they are.</summary>
    public string? HolderOf(XElement said) =>
        (string?)file.Element(said.Name)?.Attribute("holds") is { } path
            ? new Pattern(name => (string?)said.Attribute(name)).Fill(path)
            : null;

    public string[] StartsOf(string word) =>
        ((string?)file.Element(word)!.Attribute("starts") ?? "land").Split(' ');

    /// <summary>Returns the attributes of a word that don't name a place.</summary>
    public HashSet<string> OptionsOf(string word) =>
        [
            .. file.Element(word)!.Descendants().Attributes().SelectMany(Pattern.NamesIn),
            .. file.Element(word)!.Descendants("each").Attributes("place").Select(place => place.Value),
            "at",
            "name",
            "colours",
            "up",
            .. ((string?)file.Element(word)!.Attribute("options") ?? "").Split(' '),
        ];

    public IEnumerable<(string In, XElement Object)> Expand(
        string word,
        IReadOnlyDictionary<string, string> values
    )
    {
        foreach (var pattern in file.Element(word)!.Elements())
        foreach (var made in new Pattern(values.GetValueOrDefault).Copy(pattern))
        {
            string place = (string?)made.Attribute("in") ?? "";
            made.Attribute("in")?.Remove();
            yield return (place, made);
        }
    }
}
