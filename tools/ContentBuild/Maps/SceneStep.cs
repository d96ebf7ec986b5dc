using System.Xml;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>Brings maps, plain scenes and templates into the one form that the game loads, and checks them with the game's own loader.</summary>
public sealed class SceneStep : IBuildStep
{
    public string Name => "scenes";

    public IEnumerable<string> Inputs(Build build) =>
        build.Game == null ? ["scenes", "prefabs", "maps", "art"] : ["scenes", "prefabs", "maps", "art", build.Game];

    public void Run(Build build)
    {
        var themes = new Themes(build.From("maps/themes.xml"));
        var words = new Words(XElement.Load(build.From("maps/words.xml")));
        var props = new Props(build);
        var things = new Things(build, words, themes);
        var plain = new PlainScenes(build, words, props, things);

        var made = Files(build, "scenes")
            .Concat(Files(build, "prefabs"))
            .AsParallel()
            .WithDegreeOfParallelism(4)
            .Select(file =>
                (
                    File: file,
                    Scene: Read(
                        build,
                        file,
                        source =>
                            source.Name.LocalName switch
                            {
                                "map" => Map(
                                    build,
                                    file,
                                    new MapBuilder(build, file, source, themes, words, props, things, plain)
                                ),
                                "scene" => Scene(source, file, plain),
                                "obj" => plain.Lower(source, file, default),
                                var other => throw new FormatException($"<{other}> is no map, scene or obj"),
                            }
                    )
                )
            )
            .Where(m => m.Scene != null)
            .ToList();
        SceneCheck.Run(build, made!);
        foreach (var (file, scene) in made)
            scene!.Save(Output(build, file, ".xml"), SaveOptions.DisableFormatting);
    }

    private static IEnumerable<string> Files(Build build, string folder) =>
        Directory.Exists(build.From(folder))
            ? Directory
                .EnumerateFiles(build.From(folder), "*.xml", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
            : [];

    private static string Output(Build build, string file, string ending) =>
        build.To(Path.ChangeExtension(Path.GetRelativePath(build.Source, file), ending));

    private static XElement Map(Build build, string file, MapBuilder map)
    {
        var scene = map.Run();
        PicturePack.Write(Output(build, file, ".pack"), map.Pictures);
        map.Walkable?.Save(Output(build, file, ".walk"));
        return scene;
    }

    private static XElement Scene(XElement source, string file, PlainScenes plain)
    {
        foreach (var obj in source.Elements("obj"))
            plain.Lower(obj, file, default);
        return source;
    }

    /// <summary>Reads a file and turns it into what the game loads; null and a fault when it is broken.</summary>
    private static XElement? Read(Build build, string file, Func<XElement, XElement> make)
    {
        try
        {
            return make(XElement.Load(file, LoadOptions.SetLineInfo));
        }
        catch (XmlException wrong)
        {
            build.Faults.Add(file, wrong.LineNumber, wrong.Message);
        }
        catch (FormatException wrong)
        {
            build.Faults.Add(file, 1, wrong.Message);
        }
        return null;
    }
}
