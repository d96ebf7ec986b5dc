using System.Globalization;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Events;

namespace EmberWilds.Server.Social;

/// <summary>The rankings that accept scores, and the values that a player can reach in each.</summary>
internal static class BoardBounds
{
    public const int HighestLevel = 240,
        HighestShelter = 80,
        HighestSeasonLevel = 80,
        DeepestFloor = 501,
        Difficulties = 15,
        MechChapters = 6,
        AdventureStars = 45 * 2 * 3; // maps, difficulties, stars of each

    public const long MostAttack = 125_000_000;

    public const long MostDefence = 7_000_000;

    public const long MostHealth = 340_000_000;

    public const long MostPower = 1_100_000_000;

    private const int LongestRun = 3599;

    private const int ShortestFight = 1;

    /// <summary>In seconds.</summary>
    private const int ShortestRun = 12;

    /// <summary>Each floor begins with a pause of 1.5 seconds.</summary>
    private const int FloorsOfADay = 57_600;

    private const int DeedsOfADay = 864_000;

    private const int MostInArcade = 25_000;

    /// <summary>The score when nothing more can be merged in 2048.</summary>
    private const int MostOf2048 = 3_932_156;

    /// <summary>For rankings without a limit in the tables.</summary>
    private const int OpenEnd = 100_000_000;

    private static readonly Dictionary<string, (long Least, long Most)> ByName = new()
    {
        ["atk_rank"] = (0, MostAttack),
        ["def_rank"] = (0, MostDefence),
        ["hp_rank"] = (0, MostHealth),
        ["base_city_level"] = (0, HighestShelter),
        ["deep_hole"] = (0, DeepestFloor), // the abyss
        ["deep_hole_2"] = (0, DeepestFloor), // the nightmare abyss
        ["kuang_dong_floor"] = (0, DeepestFloor), // the mine
        ["kuang_dong_floor_2"] = (0, DeepestFloor), // the nightmare mine
        ["speed_battle_floor"] = (0, FloorsOfADay), // archery
        ["ji_xian_time"] = (ShortestRun, LongestRun), // the limit challenge
        ["ying_jiu_time"] = (ShortestRun, LongestRun), // the rescue
        ["live_boss_time"] = (ShortestFight, LongestRun), // the boss of the survival mode
        ["boss_damage"] = (0, OpenEnd), // the world boss
        ["game_jewel_score"] = (0, MostInArcade), // the jewels
        ["game_space"] = (0, MostInArcade), // the space shooter
        ["game_2048"] = (0, MostOf2048),
        ["jump"] = (0, AdventureStars), // the adventure
        ["new_server_score"] = (0, OpenEnd),
        ["new_server_score_2"] = (0, OpenEnd),
    };

    /// <summary>Rankings whose names end in a number: that of a season, a period, a contest and its day, or a round.</summary>
    private static readonly (string Beginning, long Most)[] Numbered =
    [
        ("power_rank_", MostPower),
        // floors of the headquarters
        ("b_floor_level_", FloorsOfADay),
        ("season_level_", HighestSeasonLevel),
        ("fun_rank_", DeedsOfADay),
        (Hunts.Board, DeedsOfADay),
        .. EventRounds.Boards.Select(board => (board, (long)OpenEnd)),
    ];

    private const string ChapterTimes = "instance_time_";

    /// <summary>The names of the mech's rankings have the difficulty plus this number.</summary>
    private const int MechDifficulties = 4000;

    public const int HardMechDifficulty = MechDifficulties + 2,
        NightmareMechDifficulty = MechDifficulties + 3;

    /// <summary>A value that nobody can reach is refused. Damage may have a fraction, and an empty text counts as 0.</summary>
    public static long Check(string board, string value)
    {
        var (least, most) = Of(board) ?? throw Refusal.OutOfRange("rankName");
        double number = 0;
        bool isNumber =
            value.Length == 0
            || double.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
        return isNumber && number >= least && number <= most
            ? (long)number
            : throw Refusal.OutOfRange("rankValue");
    }

    public static (long Least, long Most)? Of(string board)
    {
        if (ByName.TryGetValue(board, out var bounds))
            return bounds;
        if (board.StartsWith(ChapterTimes, StringComparison.Ordinal))
            return HasChapter(board[ChapterTimes.Length..]) ? (ShortestFight, LongestRun) : null;
        var (beginning, most) = Array.Find(
            Numbered,
            b => board.StartsWith(b.Beginning, StringComparison.Ordinal)
        );
        return beginning != null && board[beginning.Length..].Split('_').All(IsNumber) ? (0, most) : null;
    }

    private static bool HasChapter(string name) =>
        name.Split('_') is [var first, var second]
        && IsNumber(first)
        && IsNumber(second)
        && (int.Parse(first), int.Parse(second)) is var (difficulty, chapter)
        && chapter >= 1
        && chapter
            <= (
                difficulty is HardMechDifficulty or NightmareMechDifficulty
                    ? MechChapters
                    : ChaptersOf(difficulty)
            );

    /// <summary>0 when there is no such difficulty.</summary>
    public static int ChaptersOf(long difficulty) =>
        difficulty switch
        {
            1 => 17, // normal
            2 => 19, // hard
            >= 3 and <= Difficulties => 21, // nightmare and beyond
            _ => 0,
        };

    private static bool IsNumber(string text) => text.Length is > 0 and < 10 && text.All(char.IsAsciiDigit);
}
