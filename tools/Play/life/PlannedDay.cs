using Balance;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>How far the balance report sees a usual player at the end of a day.</summary>
public sealed record PlannedDay(int Level, double Power)
{
    /// <summary>Must be asked before a game runs: it makes players of its own, and forgets them again.</summary>
    public static PlannedDay[] First(int days)
    {
        var untouched = Session.Statics;
        var plan = new Plan();
        using (var world = GameWorld.Make(new(plan.Content)))
            GdeRootUtil.init();
        double[] reached = new Income(plan).DaysOfLevels();
        PlannedDay[] planned =
        [
            .. Enumerable
                .Range(1, days)
                .Select(day => Array.FindLastIndex(reached, when => when <= day))
                .Select(level => new PlannedDay(level, new Fight(plan, level).Power)),
        ];
        untouched.Reset();
        return planned;
    }
}
