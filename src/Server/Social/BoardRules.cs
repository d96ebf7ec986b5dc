using System.Globalization;
using EmberWilds.Server.Events;

namespace EmberWilds.Server.Social;

internal static class BoardRules
{
    private const string AllZones = "_muli_server";
    private const string WorldBoss = "boss_damage";

    /// <summary>Rankings that show a player's latest value. The rankings of events do so, too. All others show the best value.</summary>
    private static readonly string[] OfNow = ["power_rank", "atk_rank", "def_rank", "hp_rank", WorldBoss];
    private static readonly string[] OfAllZones =
    [
        "deep_hole_2", // the nightmare abyss
        "kuang_dong_floor_2", // the nightmare mine
        Hunts.Board,
        .. EventRounds.Boards,
    ];

    private static readonly string[] Daily =
    [
        "ji_xian_time", // the limit challenge
        "ying_jiu_time", // the rescue
        "game_jewel_score", // the jewels
        "speed_battle_floor", // archery
        "game_2048",
        WorldBoss,
    ];

    private static readonly string[] Periods = ["power_rank_", "b_floor_level_"];

    public static bool IsLeastBest(string board) => board.Contains("_time", StringComparison.Ordinal);

    /// <summary>In an event the latest score counts: a player who goes back to an older save also goes back to its score.</summary>
    public static bool KeepsLatest(string board) => Begins(board, OfNow) || IsOfEvent(board);

    public static bool IsOfEvent(string board) => Begins(board, EventRounds.Boards);

    public static bool IsDaily(string board) => Daily.Contains(board);

    public static string OfDay(string board, long day) => $"{board}@{day}";

    /// <summary>Whether the name comes from <see cref="OfDay"/>.</summary>
    public static bool NamesItsDay(string board) => board.Contains('@');

    /// <summary>The name under which the scores are stored, and whether the ranking has the players of all zones.</summary>
    public static (string Board, bool IsEverywhere) Find(string asked, long today)
    {
        if (asked.EndsWith(AllZones, StringComparison.Ordinal))
            return (asked[..^AllZones.Length], true);
        return (IsDaily(asked) ? OfDay(asked, today) : asked, Begins(asked, OfAllZones));
    }

    /// <summary>
    /// Returns the name that the ranking had in its last period; null when the ranking has no periods.
    /// </summary>
    public static string? LastOf(string asked, long today)
    {
        if (IsDaily(asked))
            return OfDay(asked, today - 1);
        string? period = Array.Find(Periods, p => asked.StartsWith(p, StringComparison.Ordinal));
        return
            period != null
            && int.TryParse(asked.AsSpan(period.Length), CultureInfo.InvariantCulture, out int number)
            ? $"{period}{number - 1}"
            : null;
    }

    private static bool Begins(string board, string[] names) =>
        Array.Exists(names, name => board.StartsWith(name, StringComparison.Ordinal));
}
