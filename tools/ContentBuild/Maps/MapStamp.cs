/*
 * Decides whether a map's last built scene can be used again. The constructor condenses everything
 * the map depends on into one key: its text, the code versions, the shared settings, and each
 * declaration and drawing reachable by name. Recall compares that key with the stored one, Keep
 * stores it together with the scene's line numbers, and Forget drops it so that the next Recall
 * returns null.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace ContentBuild.Maps;

internal sealed partial class MapStamp
{
    /// <summary>What every map uses, even if the map's file doesn't name it.</summary>
    private const string Unsaid = "map void concrete brick mesh effects#shadow foam foam_low";

    private static readonly string MapCode =
        $"{Build.VersionOf("Maps")} {Build.VersionOf("Art")} {Engine.Packing.Version}";

    private readonly string _path,
        _state;

    public MapStamp(
        Build build,
        string file,
        XElement map,
        Themes themes,
        Words words,
        Kits kits,
        bool isDraft
    )
    {
        _path = build.BuiltPath($".stamps/maps/{Path.GetFileName(file)}");
        List<string> state =
        [
            MapCode,
            $"{isDraft}",
            File.ReadAllText(file),
            $"{themes.Source.Element("lights")}",
            $"{themes.Source.Element("kits")}",
            $"{themes.Source.Element("steps")}",
        ];
        var declared = themes.Source.Elements().ToLookup(e => (string?)e.Attribute("name"));
        // Names lead to elements that hold further names, and these may refer back to each other;
        // the set ends such loops.
        var seen = new HashSet<string>();
        var todo = new Queue<string>(NamesIn(map).Concat(Unsaid.Split(' ')));
        while (todo.TryDequeue(out string? name))
        {
            if (!seen.Add(name))
                continue;
            // A name with "#" is taken as a drawing itself; any other may stand for a drawing, a
            // wall skin and a floor at once, so all that are found count.
            string?[] arts = name.Contains('#')
                ? [name]
                : [kits.Find(name), kits.FindForWall(name), kits.FindFloor(name, isOwnOnly: false)?.Art];
            state.AddRange(arts.OfType<string>().Select(build.Drawings.Fingerprint));
            foreach (var element in declared[name].Append(words.Find(name)).OfType<XElement>())
            {
                state.Add(element.ToString());
                foreach (string inner in NamesIn(element))
                    todo.Enqueue(inner);
            }
        }
        _state = Cache.Key([.. state]);
    }

    /// <summary>
    /// Reads attribute names as well as values, because maps name floors and drawings by attribute.
    /// Ordinary words are collected too and add nothing if they match nothing.
    /// </summary>
    private static IEnumerable<string> NamesIn(XElement source) =>
        source
            .DescendantsAndSelf()
            .SelectMany(e => e.Attributes().Select(a => $"{a.Name} {a.Value}").Append(e.Name.LocalName))
            .SelectMany(text => Name().Matches(text))
            .Select(name => name.Value);

    /// <summary>Returns the scene of the last build; null when it is out of date.</summary>
    public XElement? Recall(string output)
    {
        if (
            !File.Exists(_path)
            || !File.Exists(output)
            || File.ReadAllLines(_path) is not [var state, var lines]
            || state != _state
        )
            return null;
        var scene = XElement.Load(output);
        // Pairs elements and numbers purely by document order, so Keep must list them the same
        // way. The root is in neither list.
        foreach (var (element, line) in scene.Descendants().Zip(lines.Split(' ')))
            SceneTree.SetLine(element, int.Parse(line));
        return scene;
    }

    public void Forget() => File.Delete(_path);

    public void Keep(XElement scene) =>
        File.WriteAllLines(_path, [_state, string.Join(' ', scene.Descendants().Select(SceneTree.LineOf))]);

    [GeneratedRegex(@"[A-Za-z_][\w-]*([#.][A-Za-z_][\w-]*)?")]
    private static partial Regex Name();
}
