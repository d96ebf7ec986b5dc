using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Events;

/// <summary>Hunts of two days and fun contests of one take turns, by a rule that the game knows too. Only what runs takes scores.</summary>
internal static class Contests
{
    private const int CycleDays = 3,
        FunDay = 2,
        FunKinds = 4;
    private const string FunBoard = "fun_rank_";

    /// <summary>The number of today's hunt; 0 for none.</summary>
    public static long HuntOfToday(Actor actor)
    {
        long day = Zones.DayOfRegion(actor);
        return day % CycleDays == FunDay ? 0 : day / CycleDays;
    }

    /// <summary>0 on a hunt's first day, 1 on its second.</summary>
    public static long DayOfHunt(Actor actor) => Zones.DayOfRegion(actor) % CycleDays;

    /// <summary>The number of today's fun contest; 0 for none. The very first day has one too.</summary>
    public static long FunContestOfToday(Actor actor) =>
        Zones.DayOfRegion(actor) switch
        {
            1 => 1,
            var day when day % CycleDays == FunDay => (day + 1) / CycleDays + 1,
            _ => 0,
        };

    /// <summary>What a fun contest counts, from 0: things picked up, combos, searches, kills.</summary>
    public static int FunKind(long fun) => (int)((fun - 1) % FunKinds);

    /// <summary>Whether it is the ranking of an event or a contest that doesn't run. Its places are being paid, and so they stand.</summary>
    public static bool IsClosed(Actor actor, string board)
    {
        if (board.StartsWith(Hunts.Board, StringComparison.Ordinal))
            return HuntOfToday(actor) is not (> 0 and var hunt) || !Hunts.DayBoards(hunt).Contains(board);
        if (board.StartsWith(FunBoard, StringComparison.Ordinal))
            return FunContestOfToday(actor) is not (> 0 and var fun) || board != FunBoard + fun;
        return Social.BoardRules.IsOfEvent(board) && !EventRounds.OpenBoards(actor).Contains(board);
    }
}
