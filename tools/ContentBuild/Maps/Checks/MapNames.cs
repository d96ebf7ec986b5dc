using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>
/// Finds names and numbers in a map that don't exist: those of records, figures, stories, texts, music and exits.
/// </summary>
internal sealed class MapNames(Build build, Lists lists, Figures figures)
{
    /// <summary>These numbers are explained in the game's MapId and Landing.</summary>
    private static readonly (int First, int Last)[] ExitCodes =
    [
        (1, BuiltMap.LastChapter),
        (BuiltMap.FirstHub, BuiltMap.Shelter),
        (1601, 1601), // the lumber camp
        (1701, 1703), // the mine: its entrance, its floors, and the next floor
        (3100, 3100), // the maze
        (7000, 7000), // the survival chapters
        (9900, 9900), // the gate of the shelter
        (9980, 9981), // two places in the camp
        (9999, 9999), // home: the shelter, once there is one
    ];

    public IEnumerable<Flaw> Flaws(BuiltMap map)
    {
        var bosses = map
            .Scene.Descendants("com")
            .Attributes()
            .Where(a => a.Name.LocalName.StartsWith("boss_key"));
        var talks = map.Fields("M_Can_Talk", "story_id").Where(id => id.Value != "0").ToLookup(IsDiary);
        var stories = lists.Keys("data/Story").Select(key => key["story".Length..]);
        var music = Directory.Exists(build.BuiltPath("sound"))
            ? Directory.GetFiles(build.BuiltPath("sound"), "*.ogg")
            : [];
        var exits = ExitCodes.SelectMany(range => Enumerable.Range(range.First, range.Last - range.First + 1));
        string[] barks = [.. lists.Keys("text/barks")];
        string[] people =
        [
            .. barks.Where(key => key.EndsWith("_say_1")).Select(key => key[..^"_say_1".Length]),
        ];
        return
        [
            .. Unknown("boss record", bosses.Where(key => key.Value != "null"), lists.Keys("data/Boss")),
            .. Unknown("story", talks[false], stories),
            .. Unknown("diary", talks[true], lists.Diaries),
            .. Unknown("note", map.Fields("M_Paper_Msg", "noteKey"), lists.Keys("text/paper_notes")),
            .. Unknown("line", map.Fields("ShowAlertMsg", "eventKey"), lists.Keys("text/map_events")),
            .. Unknown("talk", map.Fields("M_Can_Talk", "talk"), lists.Keys("text/talks")),
            .. Unknown("bark", map.Fields("ShowAlertMsg", "barkKey"), barks),
            .. Unknown("chatter", map.Fields("ShowAlertMsg", "chatter"), people),
            .. Unknown("chatter", map.Fields("SmallTalk", "who"), people),
            .. Unknown(
                "music",
                map.Fields("EnterAreaSetNormal", "music_key"),
                music.Select(f => Path.GetFileNameWithoutExtension(f))
            ),
            .. Unknown("exit code", map.Fields("V_Go_Next_Map", "go_map_id"), exits.Select(code => $"{code}")),
            .. from kind in map.Fields("Figure", "Kind")
            where figures.Find(kind.Value) == null
            select new Flaw(kind, $"no figure \"{kind.Value}\""),
        ];
    }

    public static bool IsDiary(XAttribute id) => (string?)id.Parent!.Attribute("talkType") == "get_diary_book";

    private static IEnumerable<Flaw> Unknown(
        string what,
        IEnumerable<XAttribute> used,
        IEnumerable<string> valid
    ) =>
        from name in used
        where name.Value.Length > 0 && !valid.Contains(name.Value)
        select new Flaw(name, $"no {what} \"{name.Value}\"{Faults.Hint(name.Value, valid)}");
}
