namespace EmberWilds;

/// <summary>
/// Tells which contest runs on a day of the region. The first two days are for fun. After them, two days of hunting and
/// one day of fun take turns.
/// </summary>
public static class ContestCalendar
{
    public const int DaysOfCycle = 3;

    public static bool IsDayOfFunContest(int regionDay) => regionDay % DaysOfCycle == DaysOfCycle - 1;

    /// <param name="Day">Which day of the contest it is, from 1.</param>
    public readonly record struct Contest(int Id, int Kind, int Day);

    public static Contest? Hunting(int regionDay)
    {
        int id = regionDay / DaysOfCycle;
        return id < 1 || IsDayOfFunContest(regionDay)
            ? null
            : new Contest(id, HuntingKind(id), regionDay % DaysOfCycle + 1);
    }

    public static Contest? Fun(int regionDay)
    {
        if (regionDay == 1)
            return new Contest(Id: 1, FunContestKind.PickingUp, Day: 1);
        int round = (regionDay + 1) / DaysOfCycle; // the round that ends today, from 1
        return IsDayOfFunContest(regionDay) ? new Contest(round + 1, FunKind(round), Day: 1) : null;
    }

    /// <summary>Returns the kind of today's hunt; on a day between two hunts, the kind of the next one.</summary>
    public static int NextHunting(int regionDay) => HuntingKind((regionDay + 1) / DaysOfCycle);

    /// <summary>Returns the kind of the fun contest of today, yesterday or tomorrow. The one on day 1 doesn't count.</summary>
    public static int NextFun(int regionDay) => FunKind((regionDay + 2) / DaysOfCycle);

    private static int FunKind(int round) => round % 4 + 1;

    private static int HuntingKind(int id) => id % 3 == 0 ? HuntingStyle.Guns : id % 3;
}
