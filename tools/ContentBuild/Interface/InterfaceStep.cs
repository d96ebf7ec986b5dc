/*
 * Turns the XML files under ui into one resolved file per window, plus index.txt and tones.txt.
 * Run works in two passes: the first reads the theme and all Parts files into one Theme and sets
 * the layouts aside, and the second resolves each layout with a LayoutResolver of its own. A
 * layout can therefore use parts from a file that sorts after it. A file that can't be loaded or
 * resolved is reported and skipped, and the rest are still written.
 */
using System.Reflection;
using System.Xml;
using System.Xml.Linq;

namespace ContentBuild.Interface;

/// <summary>Checks the layouts of all windows, and writes them in the form that the game loads: styles, parts and copies are filled in.</summary>
public sealed class InterfaceStep : IBuildStep
{
    public string Name => "ui";

    /// <summary>
    /// The built game is an input because the names of its component classes are checked against.
    /// </summary>
    public IEnumerable<string> Inputs(Build build) => build.Game == null ? ["ui"] : ["ui", build.Game];

    public IEnumerable<string> Outputs(Build build) => [build.BuiltPath("ui/index.txt")];

    public void Run(Build build)
    {
        var theme = new Theme(build);
        if (Load(build, build.SourcePath("ui/theme.xml")) is { } styles)
            theme.Read(styles, build.SourcePath("ui/theme.xml"));
        string[] files =
        [
            .. Directory
                .EnumerateFiles(build.SourcePath("ui"), "*.xml", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal),
        ];
        var layouts = new List<(string File, XElement Source)>();
        foreach (string file in files.Where(file => file != build.SourcePath("ui/theme.xml")))
        {
            if (Load(build, file) is not { } source)
                continue;
            if (source.Name == "Parts")
                theme.Read(source, file);
            else
                layouts.Add((file, source));
        }
        var components = Components(build);

        string folder = Path.GetDirectoryName(build.BuiltPath("ui/index.txt"))!;
        // Removes the files of windows that have since been renamed or deleted.
        foreach (string old in Directory.EnumerateFiles(folder, "*.xml"))
            File.Delete(old);
        var index = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var (file, source) in layouts)
        {
            // The folder is dropped, so two layouts with the same file name in different folders
            // clash and are reported below.
            string name = Path.GetFileNameWithoutExtension(file);
            var layout = new LayoutResolver(build, theme, file, components);
            if (layout.Resolve(source) is not { } window)
                continue;
            // A line holds the name, the id and the owners: "shop main Shop" for shop.xml with the
            // id main and the owner Shop. Without an id the name is repeated, and TrimEnd removes
            // the space left when there are no owners.
            if (
                !index.TryAdd(
                    name,
                    $"{name} {LayoutResolver.IdOf(window) ?? name} {string.Join(' ', layout.Owners)}".TrimEnd()
                )
            )
                build.Faults.Add(file, line: 1, $"a second window is called {name}");
            window.Save(Path.Combine(folder, name + ".xml"), SaveOptions.DisableFormatting);
        }
        File.WriteAllLines(
            Path.Combine(folder, "tones.txt"),
            theme.Tones.Select(tone => $"{tone.Key} {tone.Value}")
        );
        File.WriteAllLines(Path.Combine(folder, "index.txt"), index.Values);
    }

    private static XElement? Load(Build build, string file)
    {
        try
        {
            return XElement.Load(file, LoadOptions.SetLineInfo);
        }
        catch (Exception e) when (e is XmlException or IOException)
        {
            build.Faults.Add(file, (e as XmlException)?.LineNumber ?? 0, e.Message);
            return null;
        }
    }

    /// <summary>Null while the game hasn't been built yet.</summary>
    private static HashSet<string>? Components(Build build)
    {
        if (build.Game == null)
            return null;
        // Classes are compared by their plain names, without namespace, and may come from the game
        // or the engine.
        var types = Assembly
            .LoadFrom(build.Game)
            .GetTypes()
            .Concat(typeof(Engine.Component).Assembly.GetTypes());
        return
        [
            .. types.Where(t => t.IsSubclassOf(typeof(Engine.Component)) && !t.IsAbstract).Select(t => t.Name),
        ];
    }
}
