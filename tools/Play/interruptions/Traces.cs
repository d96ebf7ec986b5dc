using System.Reflection;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Everything that a stretch of the game has left behind and that no interruption may change.</summary>
internal sealed class Traces
{
    private static readonly char[] Separators = ['|', '#'];

    private static readonly string[] Records = ["Player_difficult_map_area_id", "is_open_sys_set"];

    /// <summary>The end of an entry for something that isn't open yet; such entries are left out.</summary>
    private const string Closed = ",0";

    /// <summary>The same follower can be in either record.</summary>
    private static readonly string[] Companions = ["cur_follower_id", "cur_follower_id_2"];

    private const string Acquaintances = "Player_Get_S_Survivor_Progress";

    /// <summary>Buttons that come and go with a fight, a level, a follower, the day or the moment.</summary>
    private static readonly string[] PassingKeys =
    [
        "weapon_",
        "btnTalk",
        "UI_MINI_",
        "btnReload",
        "notice_",
        "gift_ad",
        "btnOpen",
        "btnSkill",
        "followerFaceMain",
    ];

    /// <summary>Things that happen only once don't count if their names begin like this.</summary>
    private static readonly string[] SeenByTheWay = ["m999_", "m997_", "book_", "player_say_", "first_mutter"];

    /// <summary>
    /// The diaries, and what lies about in the present chapter, depend on where the player happened to go.
    /// </summary>
    private static readonly string[] PassingRecords = ["@unlocal_all_diary", "@chapter_traces"];

    /// <summary>Lines with these texts are about things that wait in their chapter until the player comes by.</summary>
    private static readonly string[] Finds = ["once ", "met ", Acquaintances, "Player_Get_Cd_Diary_Progress"];

    private static readonly string[] BroughtByLevels =
    [
        Unseen.Recipe,
        "makePoint",
        "achieve_main_btn_tip_icon",
    ];

    /// <summary>Red dots that come and go, and boxes that only luck brings.</summary>
    private static readonly string[] PassingMarks = ["btnRedDot", "bagPoint", Unseen.Box];

    private static readonly string[] Switches = ["isIn", "isDrive", "isGame", "isChange", "isWin", "gb_is_"];

    private readonly HashSet<string> _lines = new(StringComparer.Ordinal);

    public Traces(Session session)
    {
        var saved = session.World.Preferences;
        foreach (
            string stored in saved.Keys.Where(key => key.Contains('@') && !PassingRecords.Any(key.EndsWith))
        )
        {
            string key = stored[(stored.IndexOf('@') + 1)..];
            _lines.Add($"record {key}");
            if (Companions.Contains(key))
                _lines.UnionWith(
                    saved
                        .Get(stored)
                        .Split(['|', ','], StringSplitOptions.RemoveEmptyEntries)
                        .Select(name => $"companion {name}")
                );
            if (key == Acquaintances)
                _lines.UnionWith(saved.Get(stored).Split('|').Select(name => $"met {name}"));
            if (Records.Contains(key))
                _lines.UnionWith(
                    saved
                        .Get(stored)
                        .Split(Separators)
                        .Index()
                        .Where(field => !field.Item.EndsWith(Closed, StringComparison.Ordinal))
                        .Select(field => $"{key} {field}")
                );
        }
        _lines.UnionWith(
            saved
                .Keys.Where(key => key.EndsWith("@Drop_Once_Set_Arr", StringComparison.Ordinal))
                .SelectMany(key => saved.Get(key).Split('|'))
                .Where(once => !SeenByTheWay.Any(once.StartsWith))
                .Select(once => $"once {once.Split(',')[0]}")
        );
        _lines.Add($"he stands in {Registry.MapScene}");
        for (int won = 1; won <= Registry.TotalChapterWins; won++) // one line for each win
            _lines.Add($"chapters won: {won}");
        foreach (var flag in typeof(Registry).GetFields(BindingFlags.Static | BindingFlags.Public))
            if (flag.GetValue(null) is bool isOn && Switches.Any(flag.Name.StartsWith))
                _lines.Add($"{flag.Name} {isOn}");
        _lines.UnionWith(
            KeysAtHand.Of(session).Where(key => !PassingKeys.Any(key.StartsWith)).Select(key => $"key {key}")
        );
        _lines.UnionWith(
            Registry
                .Hud.keyGrids.Select(keys => keys.Object)
                .Prepend(session.World.Interface.Root)
                .SelectMany(Front.Shown<Image>)
                .Where(image => image.Art.EndsWith("dot", StringComparison.Ordinal))
                .Select(dot => $"mark {Front.NameOf(dot.Object)}")
        );
        var sounds = session.World.Sounds;
        if (sounds.Music.Paused || sounds.Ambience.Paused || sounds.Effects.Paused)
            _lines.Add("silence");
    }

    /// <summary>Whether the line is about something that can wait for the player's next visit to the chapter.</summary>
    public static bool MayWait(string line) => Finds.Any(line.Contains);

    public IEnumerable<string> LackFrom(IReadOnlyCollection<Traces> calm) =>
        calm.Select(traces => traces._lines.AsEnumerable())
            .Aggregate(Enumerable.Intersect)
            .Except(_lines)
            .Where(line => !BroughtByLevels.Concat(PassingMarks).Any(line.Contains))
            .Order(StringComparer.Ordinal);
}
