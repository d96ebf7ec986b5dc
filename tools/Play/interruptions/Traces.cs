using System.Reflection;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>What a stretch of the game has left behind that no interruption may change; levels, loot and kills are chance.</summary>
internal sealed class Traces
{
    private static readonly char[] Separators = ['|', '#'];

    /// <summary>Their entries say what the player has met, opened and won.</summary>
    private static readonly string[] Records = ["Player_difficult_map_area_id", "is_open_sys_set"];

    /// <summary>Ends the entry of what the player hasn't opened yet: who opens more lacks nothing.</summary>
    private const string Closed = ",0";

    /// <summary>The records of who comes along: the same follower may stand in either.</summary>
    private static readonly string[] Companions = ["cur_follower_id", "cur_follower_id_2"];

    /// <summary>Names of people, in the order in which he has met them.</summary>
    private const string Acquaintances = "Player_Get_S_Survivor_Progress";

    /// <summary>Keys on the screen that come and go with a fight, a level, a follower, the day (he may have slept since) or the moment.</summary>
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

    /// <summary>What he meets once on his walks at home and behind a fallen boss. Whoever quits there wakes up before the next chapter; diaries wait for his next visit. Nor does he remark on a find, or on what the infected mutter, while others talk.</summary>
    private static readonly string[] SeenByTheWay = ["m999_", "m997_", "book_", "player_say_", "first_mutter"];

    /// <summary>The diaries, and what lies about in the chapter that he is in: both are as he has left them.</summary>
    private static readonly string[] PassingRecords = ["@unlocal_all_diary", "@chapter_traces"];

    /// <summary>People and pages, which stay in their chapter until he comes by.</summary>
    private static readonly string[] Finds = ["once ", "met ", Acquaintances, "Player_Get_Cd_Diary_Progress"];

    /// <summary>Come with a level or a number of kills. Who quits reaches them a little later, for he breaks off his combos.</summary>
    private static readonly string[] BroughtByLevels =
    [
        Unseen.Recipe,
        "makePoint",
        "achieve_main_btn_tip_icon",
    ];

    /// <summary>The dot of what the shop has for one day: he may have slept since.</summary>
    private const string MarkOfDay = "btnRedDot";

    private static readonly string[] Switches = ["isIn", "isDrive", "isGame", "isChange", "isWin", "gb_is_"];

    private readonly HashSet<string> _lines = new(StringComparer.Ordinal);

    /// <summary>Of a player at rest.</summary>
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
        for (int won = 1; won <= Registry.TotalChapterWins; won++) // who goes back wins again
            _lines.Add($"chapters won: {won}");
        foreach (var flag in typeof(Registry).GetFields(BindingFlags.Static | BindingFlags.Public))
            if (flag.GetValue(null) is bool isOn && Switches.Any(flag.Name.StartsWith))
                _lines.Add($"{flag.Name} {isOn}");
        _lines.UnionWith(
            KeysAtHand.Of(session).Where(key => !PassingKeys.Any(key.StartsWith)).Select(key => $"key {key}")
        );
        _lines.UnionWith(
            Registry
                .Hud.keyGrids.Select(keys => keys.Object) // also of the folded bar
                .Prepend(session.World.Interface.Root)
                .SelectMany(Front.Shown<Image>)
                .Where(image => image.Art.EndsWith("dot", StringComparison.Ordinal))
                .Select(dot => $"mark {Front.NameOf(dot.Object)}")
        );
        var sounds = session.World.Sounds;
        if (sounds.Music.Paused || sounds.Ambience.Paused || sounds.Effects.Paused)
            _lines.Add("silence");
    }

    /// <summary>Unlike a key that is gone from the screen, he can still get this by going there again.</summary>
    public static bool MayWait(string line) => Finds.Any(line.Contains);

    /// <summary>What each calm run leaves behind, and this one doesn't.</summary>
    public IEnumerable<string> LackFrom(IReadOnlyCollection<Traces> calm) =>
        calm.Select(traces => traces._lines.AsEnumerable())
            .Aggregate(Enumerable.Intersect)
            .Except(_lines)
            .Where(line => !BroughtByLevels.Any(line.Contains) && !line.Contains(MarkOfDay))
            .Order(StringComparer.Ordinal);
}
