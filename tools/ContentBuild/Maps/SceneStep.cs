/*
 * Builds maps, scenes, levels and templates side by side, then runs the checks that need all
 * results together. Run sets up the shared tables, Sources loads the XML and spreads families into
 * single templates, and Lower picks a builder by the name of the root element. Map writes its own
 * output or takes it over from an earlier build, while the other kinds stay in memory until Run
 * saves them after the checks. Try turns an exception from one file into a fault in build.Faults,
 * so the remaining files are still built.
 */
using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Linq;
using ContentBuild.Levels;
using Engine;

namespace ContentBuild.Maps;

/// <summary>Turns maps, plain scenes and templates into the form that the game loads, and checks them with the game's own loader.</summary>
public sealed class SceneStep : IBuildStep
{
    /// <summary>How many maps are built at the same time.</summary>
    private const int MapsAtOnce = 4;

    public const string StepName = "scenes";

    public string Name => StepName;

    /// <summary>
    /// build.Game joins the list only when it is set, so that no null gets among the inputs.
    /// </summary>
    public IEnumerable<string> Inputs(Build build) =>
        build.Game == null
            ? ["scenes", "prefabs", "maps", "art", "data", "text"]
            : ["scenes", "prefabs", "maps", "art", "data", "text", build.Game];

    public void Run(Build build)
    {
        var themes = new Themes(build.SourcePath("maps/themes.xml"));
        var words = Words.Read(build);
        var drafts = new Drafts(build);
        var content = new ContentFiles(build.Output);
        var figures = new Figures(content, new Pictures(content));
        var props = new Props(build, new Kits(build.Drawings, themes, map: null));
        var plain = new PlainScenes(build, words, props, new Things(build, words, themes));

        // Read when the first level asks for it, and then shared by the parallel threads. A failed
        // read is remembered too, so each level reports it as its own fault.
        var legend = new Lazy<Legend>(() => Legend.Read(build));

        // All sources are loaded before the building starts, because the progress text needs the
        // total number of maps.
        var sources = Sources(build, figures);
        int maps = sources.Count(s => s.Source.Name == "map"),
            mapsBegun = 0;

        // Without buffering, a thread takes one source at a time, so a slow map holds up no others
        // queued behind it. ToList makes the whole query run here; the steps below rely on that.
        // The results need not come in the order of the sources.
        var made = Partitioner
            .Create(sources, EnumerablePartitionerOptions.NoBuffering)
            .AsParallel()
            .WithDegreeOfParallelism(MapsAtOnce)
            .Select(s =>
                (
                    s.File,
                    IsMap: s.Source.Name == "map",
                    Scene: Try(build, s.File, () => Lower(s.File, s.Source))
                )
            )
            .Where(m => m.Scene != null)
            .ToList();
        // Asking for the value without this test would read the legend even when there is no
        // level.
        if (legend.IsValueCreated)
            legend.Value.NeedDrawings(build);
        // This has to happen before the loop at the end, which writes the templates anew. A
        // template that failed to build has no output afterwards.
        if (Directory.Exists(build.BuiltPath("prefabs")))
            Directory.Delete(build.BuiltPath("prefabs"), recursive: true); // otherwise the template of a removed row would stay
        DropOldScenes(build);
        SceneCheck.Run(build, made.ConvertAll(m => (m.File, m.Scene!)));
        CheckMaps(
            build,
            made.Where(m => m.IsMap).Select(m => new BuiltMap(m.File, m.Scene!)),
            figures,
            drafts
        );
        foreach (var (file, _, scene) in made.Where(m => !m.IsMap))
            scene!.Save(Output(build, file, ".xml"), SaveOptions.DisableFormatting);

        // Runs on several threads, hence the Interlocked counter. It counts recalled maps as well,
        // though they report no progress: if the first two of 12 maps are recalled, the first
        // message says "3 of 12".
        XElement Lower(string file, XElement source) =>
            source.Name.LocalName switch
            {
                "map" => Map(
                    build,
                    file,
                    source,
                    themes,
                    words,
                    drafts,
                    $"{Interlocked.Increment(ref mapsBegun)} of {maps}"
                ),
                "scene" => Scene(source, file, plain),
                "level" => new LevelBuilder(build, file, source, legend.Value).Run(),
                "obj" => plain.MakeReady(source, file, origin: default),
                var other => throw new FormatException($"<{other}> is no map, scene, level or obj"),
            };
    }

    /// <summary>Deletes built scenes whose source no longer exists.</summary>
    private static void DropOldScenes(Build build)
    {
        if (!Directory.Exists(build.BuiltPath("scenes")))
            return;
        // Names are compared without their endings, so the source a.xml keeps a.xml, a.pack and
        // a.walk alike.
        var names = build.XmlFilesIn("scenes").Select(Path.GetFileNameWithoutExtension).ToHashSet();
        foreach (string file in Directory.GetFiles(build.BuiltPath("scenes")))
            if (!names.Contains(Path.GetFileNameWithoutExtension(file)))
                File.Delete(file);
    }

    /// <summary>Checks the maps against tables and texts.</summary>
    private static void CheckMaps(Build build, IEnumerable<BuiltMap> maps, Figures figures, Drafts drafts)
    {
        var lists = new Lists(build);
        var names = new MapNames(build, lists, figures);
        // These checks run for recalled maps too, unlike those in Map, which a recalled map skips.
        foreach (var map in maps)
        {
            foreach (var (where, what) in names.Flaws(map))
                build.Faults.Add(map.File, SceneTree.LineOf(where), what);
            drafts.FailUnlessDraft(map, new RoadCheck(map, lists).Flaws);
        }
    }

    /// <summary>Returns the sources of all scenes and templates. A <see cref="Family"/> gives one template for each of its rows.</summary>
    private static List<(string File, XElement Source)> Sources(Build build, Figures figures)
    {
        var curves = new Lazy<Data.Curves>(() => Data.Curves.Read(build));
        List<(string, XElement)> all = [];
        foreach (string file in build.XmlFilesIn("scenes").Concat(build.XmlFilesIn("prefabs")))
        {
            // The line info is what SceneTree.LineOf later reads to place a fault; a file that
            // can't be parsed is reported and left out.
            if (Try(build, file, () => XElement.Load(file, LoadOptions.SetLineInfo)) is not { } source)
                continue;
            if (Family.IsOne(source))
                all.AddRange(
                    Try(build, file, new Family(build, file, source, figures, curves.Value).Make) ?? []
                );
            else
                all.Add((file, source));
        }
        return all;
    }

    /// <summary>
    /// Keeps the path relative to the source folder: scenes/a.xml with ".pack" becomes
    /// scenes/a.pack in the built folder.
    /// </summary>
    private static string Output(Build build, string file, string ending) =>
        build.BuiltPath(Path.ChangeExtension(Path.GetRelativePath(build.Source, file), ending));

    private static XElement Map(
        Build build,
        string file,
        XElement source,
        Themes themes,
        Words words,
        Drafts drafts,
        string number
    )
    {
        // These kits depend on the map's own source, so they can't be shared between maps like the
        // ones in Run.
        var kits = new Kits(build.Drawings, themes, source);
        string name = Path.GetFileNameWithoutExtension(file);
        var stamp = new MapStamp(build, file, source, themes, words, kits, drafts.Has(name));
        if (stamp.Recall(Output(build, file, ".xml")) is { } known)
        {
            // MapBuilder does not run for a recalled map, so its pictures must be requested from
            // the stored scene.
            AskForPictures(build, file, known);
            return known;
        }
        // Forget comes before the first output is written and Keep after the last check, so a
        // build that breaks off in between never reaches Keep.
        stamp.Forget();
        build.Progress($"map {number}: {name}");
        var map = new MapBuilder(build, file, source, themes, words, kits);
        var scene = map.Run();
        AskForPictures(build, file, scene);
        PicturePack.Write(Output(build, file, ".pack"), map.Pictures);
        map.Walkable?.Save(Output(build, file, ".walk"));
        scene.Save(Output(build, file, ".xml"), SaveOptions.DisableFormatting);
        File.WriteAllLines(
            MapSurvey.DecalFile(build, name),
            map.Decals.Select(d => $"{d.Picture}\t{Shapes.Text(d.At)}")
        );
        var built = new BuiltMap(file, scene);
        drafts.FailUnlessDraft(built, new LampCheck(built).Flaws);
        if (map.Walkable is { } ground)
        {
            drafts.FailUnlessDraft(built, new WayCheck(built, ground).Flaws);
            drafts.FailUnlessDraft(
                built,
                new HiddenPlaces(build, built, ground, words.NameOf("standing")).Flaws
            );
        }
        // A recalled map is not checked again here, so one with faults is not kept; the next build
        // makes it anew and reports them again.
        if (!build.Faults.AnyIn(file))
            stamp.Keep(scene);
        return scene;
    }

    /// <summary>Pictures that the map has painted itself are left out.</summary>
    private static void AskForPictures(Build build, string file, XElement scene)
    {
        // For the map "town", art that begins with "town/" is its own and is skipped.
        string own = Path.GetFileNameWithoutExtension(file) + '/';
        foreach (var art in scene.Descendants().Attributes("Art"))
            if (art.Value.Length > 0 && !art.Value.StartsWith(own, StringComparison.Ordinal))
                build.Drawings.RequestPicture(art.Value, file, SceneTree.LineOf(art));
    }

    /// <summary>
    /// The results of MakeReady are dropped and the source itself is returned, so only changes made
    /// in place count.
    /// </summary>
    private static XElement Scene(XElement source, string file, PlainScenes plain)
    {
        foreach (var obj in source.Elements("obj"))
            plain.MakeReady(obj, file, origin: default);
        return source;
    }

    /// <summary>When the file is broken, reports a fault and returns null.</summary>
    private static T? Try<T>(Build build, string file, Func<T> make)
        where T : class
    {
        try
        {
            return make();
        }
        catch (XmlException wrong)
        {
            build.Faults.Add(file, wrong.LineNumber, wrong.Message);
        }
        catch (FormatException wrong)
        {
            build.Faults.Add(file, line: 1, wrong.Message);
        }
        catch (Exception error)
        {
            // The innermost exception tells the cause; its stack trace is joined into a single
            // line to fit one fault.
            build.Faults.Add(
                file,
                line: 1,
                $"can't be built: {error.GetBaseException().ToString().ReplaceLineEndings("")}"
            );
        }
        return null;
    }
}
