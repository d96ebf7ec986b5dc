namespace EmberWilds;

/// <summary>Two days of hunting, one day of fun, and so on, from the opening of the region. Its first two days are for fun.</summary>
public static class ContestCalendar
{
    public const int DaysOfCycle = 3;

    /// <summary>The last day of a round. It settles the hunt before it.</summary>
    public static bool IsDayOfFunContest(int regionDay) => regionDay % DaysOfCycle == DaysOfCycle - 1;

    /// <summary>A contest that runs on a day.</summary>
    /// <param name="Day">Which of its days it is.</param>
    public readonly record struct Contest(int Id, int Kind, int Day);

    /// <summary>Null on days without hunting.</summary>
    public static Contest? Hunting(int regionDay)
    {
        int id = regionDay / DaysOfCycle;
        return id < 1 || IsDayOfFunContest(regionDay)
            ? null
            : new Contest(id, HuntingKind(id), regionDay % DaysOfCycle + 1);
    }

    /// <summary>Null on days of hunting.</summary>
    public static Contest? Fun(int regionDay)
    {
        if (regionDay == 1)
            return new Contest(Id: 1, FunContestKind.PickingUp, Day: 1);
        int round = (regionDay + 1) / DaysOfCycle; // the one that ends today, from 1
        return IsDayOfFunContest(regionDay) ? new Contest(round + 1, FunKind(round), Day: 1) : null; // contest 1 was on the first day
    }

    /// <summary>The kind of today's hunt, or of the next one.</summary>
    public static int NextHunting(int regionDay) => HuntingKind((regionDay + 1) / DaysOfCycle);

    /// <summary>The kind of today's fun contest or of the next one; on the first day of a hunt still that of the last one.</summary>
    public static int NextFun(int regionDay) => FunKind((regionDay + 2) / DaysOfCycle);

    /// <summary>The four kinds take turns.</summary>
    private static int FunKind(int round) => round % 4 + 1;

    /// <summary>The three styles take turns.</summary>
    private static int HuntingKind(int id) => id % 3 == 0 ? HuntingStyle.Guns : id % 3;
}
