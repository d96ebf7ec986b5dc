/*
 * Measures the built chapters and hubs and prints one line for each, with its warnings below.
 * Print is the way in: the constructor surveys all the maps first, because Likeness compares each
 * with the others, and then Measures and Warnings are run map by map. Density is judged by ranks
 * among a map's screens, not by averages, so a few crowded screens can't make up for bare ones.
 * Missing ends the report with gaps that only show across the whole road.
 */
using System.Xml.Linq;

namespace ContentBuild.Maps;

/// <summary>Prints measures of the chapters and hubs.</summary>
public sealed class MapReport
{
    private const int PropsInFight = 12,
        PropsInHub = 20,
        FewestProps = 5;

    private const int Decals = 15;
    /// <summary>
    /// The places in the sorted screens, as shares, where Rank reads its value.
    /// </summary>
    private const float Median = 0.5f,
        LowestTenth = 0.1f;

    private const float LitShare = 0.9f;

    /// <summary>Two maps look the same when they share more than this part of their ground plan.</summary>
    private const float Twins = 0.8f;

    /// <summary>How far the number of things on a map may differ from that in the table Chapter, as a share.</summary>
    private const float Leeway = 0.15f;

    /// <summary>A story opens this diary, so it lies on no map.</summary>
    private const string DiaryOfStory = "101";

    /// <summary>
    /// Shared by all the maps: _lists and _breaks remember what they have read, so a table or
    /// prefab is loaded once per report.
    /// </summary>
    private readonly Build _build;
    private readonly Lists _lists;
    private readonly Drafts _drafts;
    private readonly Breakables _breaks;
    private readonly List<MapSurvey> _maps;

    private MapReport(Build build)
    {
        (_build, _lists, _drafts, _breaks) = (
            build,
            new Lists(build),
            new Drafts(build),
            new Breakables(build)
        );
        // A map needs both its source scene and its built .walk file to be surveyed; the others
        // are named by Missing.
        var built = BuiltMap.MapsOfRoad.Where(name =>
            File.Exists(build.SourcePath($"scenes/{name}.xml"))
            && File.Exists(build.BuiltPath($"scenes/{name}.walk"))
        );
        // The surveys run side by side on the same build, and AsOrdered still keeps the order of
        // the road for printing.
        _maps = [.. built.AsParallel().AsOrdered().Select(name => new MapSurvey(build, name))];
    }

    public static void Print(Build build)
    {
        var report = new MapReport(build);
        Console.WriteLine(
            "map           props on a screen: median, lowest tenth; decals; screens with a light"
        );
        foreach (var survey in report._maps)
            Print(Measures(survey), report.Warnings(survey));
        Print("the whole road", report.Missing());
    }

    private static void Print(string head, IEnumerable<string> warnings)
    {
        Console.WriteLine(head);
        foreach (string warning in warnings)
            Console.WriteLine($"    warning: {warning}");
    }

    /// <summary>
    /// The column widths belong to the head that Print writes; change them together.
    /// </summary>
    private static string Measures(MapSurvey survey) =>
        $"{survey.Map.Name, -13} {Rank(survey, s => s.Props, Median), 3} {Rank(survey, s => s.Props, LowestTenth), 3} "
        + $"{Rank(survey, s => s.Decals, Median), 4} {Lit(survey), 6:P0}";

    /// <summary>
    /// Sorts the counts of the screens and reads one. With 40 screens the median is index 20, and
    /// the lowest tenth is index 4, the fifth smallest. A map without screens gets 0.
    /// </summary>
    private static int Rank(MapSurvey survey, Func<Screen, int> count, float share) =>
        survey.Screens.Select(count).Order().ElementAtOrDefault((int)(survey.Screens.Count * share));

    /// <summary>
    /// Max keeps a map without screens from dividing zero by zero; its share is 0.
    /// </summary>
    private static float Lit(MapSurvey survey) =>
        (float)survey.Screens.Count(screen => screen.Lights > 0) / Math.Max(1, survey.Screens.Count);

    private IEnumerable<string> Warnings(MapSurvey survey)
    {
        var map = survey.Map;
        var road = new RoadCheck(map, _lists);
        var flaws = road.Flaws().Concat(new WayCheck(map, survey.Ground).Flaws()).Select(flaw => flaw.What);
        // A draft keeps its flaws in the report, below a line that says it is one. Only chapters
        // are compared with the table; hubs get the messages of Stories instead.
        return
        [
            .. _drafts.Has(map.Name) ? flaws.Prepend("it is listed as a draft") : flaws,
            .. Bareness(survey),
            .. Likeness(survey),
            .. map.IsChapter ? Counts(survey) : road.Stories(),
        ];
    }

    private static IEnumerable<string> Bareness(MapSurvey survey)
    {
        int wanted = survey.Map.IsChapter ? PropsInFight : PropsInHub;
        // Without a screen there is no barest one to name, and Barest would fail.
        if (survey.Screens.Count == 0)
            yield break;
        string Barest(Func<Screen, int> count) => $"barest at {Shapes.Text(survey.Screens.MinBy(count).At)}";
        // Either shortfall is enough: a hub with a median of 20 is still reported when its lowest
        // tenth has 4.
        if (
            Rank(survey, s => s.Props, Median) < wanted
            || Rank(survey, s => s.Props, LowestTenth) < FewestProps
        )
            yield return $"bare screens: they need {wanted} props, and {FewestProps} in the lowest tenth; {Barest(s => s.Props)}";
        if (Rank(survey, s => s.Decals, Median) < Decals)
            yield return $"bare floors: they need {Decals} decals; {Barest(s => s.Decals)}";
        if (Lit(survey) < LitShare)
            yield return $"too many screens without a light; {Barest(s => s.Lights)}";
    }

    private IEnumerable<string> Likeness(MapSurvey survey)
    {
        // The map itself must be left out, or it would be its own twin and none of its drawings
        // would count as its own.
        var others = _maps.FindAll(other => other != survey);
        foreach (var twin in others.Where(other => survey.LikenessTo(other) > Twins))
            yield return $"its ground plan is like that of {twin.Map.Name}: {survey.LikenessTo(twin):0.00}";
        // This also holds for a map with no drawings at all.
        if (!survey.Drawings.Except(others.SelectMany(other => other.Drawings)).Any())
            yield return "it has no drawing of its own";
    }

    private IEnumerable<string> Counts(MapSurvey survey)
    {
        // One entry for each placed thing, not for each name, so that repeated things are counted
        // in full.
        var things = survey.Things.Select(thing => _breaks.Of(thing.Name)).ToList();
        int Things(params string[] kinds) => things.Count(kinds.Contains);
        // Fights whose object has "little_boss" in its name go under true and are counted in a
        // column of their own.
        var fights = survey
            .Map.Components("SpawnArea")
            .ToLookup(fight => BuiltMap.NameOf(fight.Parent!).Contains("little_boss"));
        // Each monster with a specialType adds one to the ordinary ones, besides those of the
        // spawn areas.
        int lurkers = survey.Map.Fields("V_Monster", "specialType").Count();
        (string Column, int Has)[] counts =
        [
            ("monster_count", fights[false].Sum(MonstersOf) + lurkers),
            ("s_monster_count", fights[true].Sum(MonstersOf)),
            (
                "search_count",
                Things(Breakables.Searched) + survey.Map.Fields("V_Search", "dropPointStart").Count()
            ),
            ("car_count", Things("car", "foodCar")),
            ("boom_car_count", Things("boomCar")),
            ("box_count", Things("woodBox", "oil", "rubbish")),
            ("cup_count", Things("cup")),
        ];
        // A map without a row in the table gets no warnings. If 40 are wanted, 34 to 46 pass; if 0
        // are wanted, a single one is reported. Each column must be in the row and hold a whole
        // number, or the report ends with an exception.
        return from row in _lists["data/Chapter"][$"chapter_1_{survey.Map.Id}"]
            from count in counts
            let wanted = int.Parse(row[count.Column])
            where Math.Abs(count.Has - wanted) > wanted * Leeway
            select $"{count.Column} is {wanted} in the table Chapter, here {count.Has}";
    }

    /// <summary>
    /// Adds up the waves: 3, 4 and 5 in waveMaxArr make 12. Without that attribute only
    /// firstWaveMax counts, and without either the fight has one monster.
    /// </summary>
    private static int MonstersOf(XElement fight) =>
        (int)
            Shapes
                .Numbers(
                    (string?)fight.Attribute("waveMaxArr") ?? (string?)fight.Attribute("firstWaveMax") ?? "1"
                )
                .Sum();

    /// <summary>
    /// Subtracts what was found from what should exist: the surveyed maps from the road, and the
    /// story ids of all built scenes from the known diaries.
    /// </summary>
    private IEnumerable<string> Missing()
    {
        // Diaries may also lie in scenes that aren't in MapsOfRoad
        var found = Directory
            .EnumerateFiles(_build.BuiltPath("scenes"), "*.xml")
            .SelectMany(file => new BuiltMap(file, XElement.Load(file)).Fields("M_Can_Talk", "story_id"))
            .Select(id => id.Value)
            .Append(DiaryOfStory);
        (string What, IEnumerable<string> Names)[] lists =
        [
            ("maps that aren't built", BuiltMap.MapsOfRoad.Except(_maps.Select(survey => survey.Map.Name))),
            ("diaries that lie on none", _lists.Diaries.Except(found)),
        ];
        // A list with nothing missing is dropped, so a complete road prints its head alone.
        return lists
            .Where(list => list.Names.Any())
            .Select(list => $"{list.What}: {string.Join(' ', list.Names)}");
    }
}
