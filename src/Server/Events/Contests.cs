using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Events;

/// <summary>
/// The rankings that run only for some days. Hunts of two days and fun contests of one day take turns.
/// </summary>
internal static class Contests
{
    private const int CycleDays = 3,
        FunDay = 2,
        FunKinds = 4;
    private const string FunBoard = "fun_rank_";

    /// <summary>The number of today's hunt, counted from 1; 0 when there is none.</summary>
    public static long HuntOfToday(Actor actor)
    {
        long day = Zones.DayOfRegion(actor);
        return day % CycleDays == FunDay ? 0 : day / CycleDays;
    }

    /// <summary>0 on a hunt's first day, 1 on its second.</summary>
    public static long DayOfHunt(Actor actor) => Zones.DayOfRegion(actor) % CycleDays;

    /// <summary>The number of today's fun contest, counted from 1; 0 when there is none.</summary>
    public static long FunContestOfToday(Actor actor) =>
        Zones.DayOfRegion(actor) switch
        {
            1 => 1,
            var day when day % CycleDays == FunDay => (day + 1) / CycleDays + 1,
            _ => 0,
        };

    /// <summary>0 = things picked up, 1 = combos, 2 = searches, 3 = kills.</summary>
    public static int FunKind(long fun) => (int)((fun - 1) % FunKinds);

    /// <summary>The first three power rankings run for ten days each, and the later ones for fifteen.</summary>
    public static long PowerPeriod(Actor actor) =>
        Zones.DayOfZone(actor) switch
        {
            <= 30 and var day => (day + 9) / 10,
            var day => (day - 16) / 15 + 3,
        };

    public static long Season(Actor actor) => Seasons.NumberAt(actor.Now, Zones.FirstOpened(actor)).Number;

    private static readonly (string Beginning, Func<Actor, IEnumerable<string>> Running)[] Settled =
    [
        (Hunts.Board, actor => HuntOfToday(actor) is > 0 and var hunt ? Hunts.DayBoards(hunt) : []),
        (FunBoard, actor => FunContestOfToday(actor) is > 0 and var fun ? [FunBoard + fun] : []),
        ("power_rank_", actor => [$"power_rank_{PowerPeriod(actor)}"]),
        ("season_level_", actor => [$"season_level_{Season(actor)}"]),
        ("b_floor_level_", actor => [$"b_floor_level_{Season(actor)}"]),
        (FirstWeek, actor => RankingOfNewZone(actor) is { } board ? [board] : []),
        .. EventRounds.Boards.Select(board =>
            (board, (Func<Actor, IEnumerable<string>>)EventRounds.OpenBoards)
        ),
    ];

    private const string FirstWeek = "new_server_score",
        SecondWeek = "new_server_score_2";

    public static string? RankingOfNewZone(Actor actor) =>
        Zones.DayOfZone(actor) switch
        {
            <= 7 => FirstWeek,
            <= 14 => SecondWeek,
            _ => null,
        };

    /// <summary>Once a ranking is over, its places are paid, so they mustn't change any more.</summary>
    public static bool IsClosed(Actor actor, string board) =>
        Array.Find(Settled, kind => board.StartsWith(kind.Beginning, StringComparison.Ordinal)).Running
            is { } running
        && !running(actor).Contains(board);
}
