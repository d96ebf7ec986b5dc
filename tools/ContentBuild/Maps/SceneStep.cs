using System.Xml;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>Brings maps, plain scenes and templates into the one form that the game loads, and checks them with the game's own loader.</summary>
public sealed class SceneStep : IBuildStep
{
    public string Name => "scenes";

    public IEnumerable<string> Inputs(Build build) => build.Game == null ? ["scenes", "prefabs", "maps", "art"] : ["scenes", "prefabs", "maps", "art", build.Game];

    public void Run(Build build)
    {
        var themes = new Themes(build.From("maps/themes.xml"));
        var words = new Words(XElement.Load(build.From("maps/words.xml")));
        var props = new Props(build);
        var made = Files(build, "scenes").Concat(Files(build, "prefabs")).AsParallel().WithDegreeOfParallelism(4)
            .Select(file => (File: file, Scene: Make(build, file, themes, words, props))).Where(m => m.Scene != null).ToList();
        SceneCheck.Run(build, made!);
        foreach (var (file, scene) in made) scene!.Save(Output(build, file, ".xml"), SaveOptions.DisableFormatting);
    }

    private static IEnumerable<string> Files(Build build, string folder) =>
        Directory.Exists(build.From(folder)) ? Directory.EnumerateFiles(build.From(folder), "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal) : [];

    private static string Output(Build build, string file, string ending) =>
        build.To(Path.ChangeExtension(Path.GetRelativePath(build.Source, file), ending));

    private static XElement? Make(Build build, string file, Themes themes, Words words, Props props)
    {
        try
        {
            var source = XElement.Load(file, LoadOptions.SetLineInfo);
            switch (source.Name.LocalName)
            {
                case "map":
                    var map = new MapBuilder(build, file, source, themes, words, props);
                    var scene = map.Run();
                    PicturePack.Write(Output(build, file, ".pack"), map.Pictures);
                    map.Walkable?.Save(Output(build, file, ".walk"));
                    return scene;
                case "scene":
                    foreach (var obj in source.Elements("obj")) PlainScenes.Lower(build, words, file, obj, default);
                    return source;
                case "obj": return PlainScenes.Lower(build, words, file, source, default);
                default: throw new FormatException($"<{source.Name}> is no map, scene or obj");
            }
        }
        catch (XmlException wrong) { build.Faults.Add(file, wrong.LineNumber, wrong.Message); }
        catch (FormatException wrong) { build.Faults.Add(file, 1, wrong.Message); }
        return null;
    }
}
