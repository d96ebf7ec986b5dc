/*
 * Compares a built map with the data tables, the texts and a few fixed expectations, and words
 * each mismatch as a flaw. Flaws is the way in: a map outside MapsOfRoad yields nothing, a chapter
 * gets the checks of areas, monsters, exit, texts and stories, and another map gets those of
 * objects and texts. What Lacks reports is pinned to the scene's first object, because something
 * missing has no place of its own, while UnlistedBosses points at the boss itself.
 */
using System.Xml.Linq;
using static ContentBuild.Maps.BuiltMap;

namespace ContentBuild.Maps;

/// <summary>Checks a chapter or hub against what the tables, the texts and the game's scripts expect of it.</summary>
internal sealed class RoadCheck(BuiltMap map, Lists lists)
{
    /// <summary>
    /// Lists of a map's monsters or elites, each with the list that replaces it from difficulty 6 or 11 on.
    /// </summary>
    private static readonly (string First, string Later)[] Successors =
    [
        ("monsterPbArr", "monstersFrom6"),
        ("monsterPbArr", "monstersFrom11"),
        ("monsterLittleBossPbArr", "elitesFrom6"),
        ("monsterLittleBossPbArr", "elitesFrom11"),
    ];

    private const int KindsInAWave = 3;

    /// <summary>
    /// The go_map_id that Exit expects of odd chapters from 5 on, except 19.
    /// </summary>
    private const int ToShelter = 9999;

    /// <summary>In world units; monsters with a longer reach count as shooters.</summary>
    private const float LongestBlow = 2;

    private static readonly (int Map, string Path)[] LookedUp =
    [
        (Camp, "System/follower_fight_idle_area"),
        (Camp, "landing_0_2"),
        (Shelter, "landing_0_1"),
    ];

    /// <summary>Stories of the keeper of the graveyard: the game's code names them, and no map's file does.</summary>
    private static readonly string[] LaterStories = ["37", "52"];

    public IEnumerable<Flaw> Flaws() =>
        MapsOfRoad.Contains(map.Name)
            ? [.. Lacks().Select(what => new Flaw(map.Scene.Element("obj")!, what)), .. UnlistedBosses()]
            : [];

    private IEnumerable<string> Lacks() =>
        map.IsChapter
            ? [.. Areas(), .. Kinds(), .. Elites(), .. Exit(), .. Texts(), .. Stories()]
            : [.. Objects(), .. Texts()];

    private IEnumerable<string> Areas()
    {
        // The closing underscore keeps map 1 from matching the keys of map 12. In a key such as
        // "hard1_map5_area0", part 2 is the area's name.
        string prefix = $"hard1_map{map.Id}_";
        string[] wanted =
        [
            .. lists
                .Keys("data/CurAreaSet")
                .Where(key => key.StartsWith(prefix))
                .Select(key => key.Split('_')[2]),
        ];
        // Order counts too: the same areas in another sequence than the table's keys are a flaw.
        if (!map.Areas.Select(NameOf).SequenceEqual(wanted))
            yield return $"the table CurAreaSet wants the areas {string.Join(' ', wanted)}";
    }

    private IEnumerable<string> Kinds()
    {
        string[] kinds = [.. map.Listed("monsterPbArr").Distinct()];
        // Repeated names count once here, so a list of three equal kinds is too short.
        if (kinds.Length < KindsInAWave || kinds.All(Shoots))
            yield return $"\"monsters\" needs {KindsInAWave} kinds or more, and one that fights close";
        // The suffix goes because Shoots looks up the ordinary kind's name. All is true for an
        // empty list, so a chapter without elites is reported as well.
        if (map.Listed("monsterLittleBossPbArr").Select(name => name.Replace("_little_boss", "")).All(Shoots))
            yield return "\"bosses\" needs a kind that fights close";
        // An empty later list is fine and is passed over. A filled one must be as long as the
        // first, repeats included: four names in "monstersFrom6" against three in "monsterPbArr"
        // are a flaw.
        foreach (var (first, later) in Successors)
            if (map.Listed(later).Count() is > 0 and var count && count != map.Listed(first).Count())
                yield return $"\"{later}\" names {count} kinds, but the list that it replaces has {map.Listed(first).Count()}";
    }

    /// <summary>Finds areas that should send elites, but send ordinary monsters.</summary>
    private IEnumerable<string> Elites() =>
        from point in map.Components("SpawnPoint")
        let area = point.Parent!.Parent!
        where NameOf(area).Contains("little_boss") && point.Attribute("boss_key") == null
        select $"\"{NameOf(area)}\" sends ordinary monsters; name its kinds with \"elite\"";

    /// <summary>
    /// One row with a longer reach is enough to make the kind a shooter; a reach of exactly 2 still
    /// counts as close.
    /// </summary>
    private bool Shoots(string kind) =>
        lists["data/MonsterSp"][kind].Any(row => Shapes.Number(row["attack_range"]) > LongestBlow);

    private IEnumerable<string> Exit()
    {
        const int DispatchRoom = 997;
        // The order of the arms matters: 2 and 19 must be met before the general rules for even
        // and odd. So chapter 4 leads to 5 and 6 to 7, while 5 and 21 need the code 9999.
        int code = map.Id switch
        {
            1 => DispatchRoom,
            2 => Camp,
            3 => Shelter,
            19 => 20, // the only odd chapter from 5 on that doesn't lead home
            var even when even % 2 == 0 => even + 1,
            _ => ToShelter,
        };
        // One fitting exit is enough; the map may have others with different codes.
        if (!map.Fields("V_Go_Next_Map", "go_map_id").Any(exit => exit.Value == $"{code}"))
            yield return $"no exit to {code}";
    }

    private IEnumerable<string> Objects() =>
        from needed in LookedUp
        where needed.Map == map.Id && Child(map.Areas.FirstOrDefault(), needed.Path) == null
        select $"the game looks for \"{needed.Path}\" in area0";

    private IEnumerable<string> Texts()
    {
        // Takes in every word of every component's attributes, whatever the field is called, so a
        // key counts as used wherever it stands as a word of its own.
        var used = map
            .Scene.Descendants("com")
            .Attributes()
            .SelectMany(field => field.Value.Split(' '))
            .ToHashSet();
        // A text for a repeated visit needs no mention of its own: "map5_well_again" is covered by
        // "map5_well".
        return from key in lists.Keys("text/paper_notes").Concat(lists.Keys("text/map_events"))
            where key.StartsWith($"map{map.Id}_") && !used.Contains(key.Replace("_again", ""))
            select $"the text {key} stands nowhere";
    }

    public IEnumerable<string> Stories()
    {
        // "stories" is named apart because it doesn't contain "story". A field may list several
        // numbers: "12 13" becomes story12 and story13.
        var told = map
            .Scene.Descendants("com")
            .Attributes()
            .Where(field =>
                field.Name == "stories"
                || field.Name.LocalName.Contains("story", StringComparison.OrdinalIgnoreCase)
            )
            .SelectMany(field => field.Value.Split(' '))
            .Concat(LaterStories)
            .Select(number => $"story{number}");
        // The first row of a story decides which map has to tell it.
        return from story in lists["text/story_places"]
            where story.First()["map"] == map.Name && !told.Contains(story.Key)
            select $"nobody tells {story.Key}";
    }

    private IEnumerable<Flaw> UnlistedBosses()
    {
        // Events refer to an object by its name after a "#", so the boss's name is compared in
        // that form and as a whole word.
        var events = map.Fields("EnterAreaSetNormal", "eventObjArr").SelectMany(list => list.Value.Split(' '));
        return from boss in map.ObjectsWith("Map_Area_Boss_Service")
            where !events.Contains($"#{NameOf(boss)}")
            select new Flaw(
                boss,
                $"no area has \"{NameOf(boss)}\" in its events: after a death the fight wouldn't begin again"
            );
    }
}
