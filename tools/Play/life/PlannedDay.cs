using Balance;
using EmberWilds;

namespace Play;

/// <summary>How far the balance report sees a usual player at the end of a day.</summary>
public sealed record PlannedDay(int Level, double Power)
{
    /// <summary>Must be asked before a game runs: it makes players of its own.</summary>
    public static PlannedDay[] First(int days)
    {
        var plan = new Plan();
        using (var world = GameWorld.Make(new(plan.Content)))
            GdeRootUtil.init();
        double[] reached = new Income(plan).DaysOfLevels();
        return
        [
            .. Enumerable
                .Range(1, days)
                .Select(day => Array.FindLastIndex(reached, when => when <= day))
                .Select(level => new PlannedDay(level, new Fight(plan, level).Power)),
        ];
    }
}
