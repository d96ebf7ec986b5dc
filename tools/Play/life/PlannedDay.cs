using Balance;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The progress that the balance report expects of a usual player at the end of a day.</summary>
public sealed record PlannedDay(int Level, double Power, int Difficulty, int Chapter)
{
    /// <summary>From day 8 on, test players who began on day 1 have 100 to 1,900 gold in the morning.</summary>
    private const int UsualGold = 750;

    public Account Account =>
        Account.Mid with
        {
            Name = "planned",
            Level = Level,
            Difficulty = Difficulty,
            Chapter = Chapter,
            Gold = UsualGold,
            Systems = Enum.GetValues<System_Name_All>(),
        };

    /// <summary>
    /// Call this before a game runs: it makes players of its own, and its last step resets all static fields.
    /// </summary>
    public static PlannedDay[] First(Plan plan, int days)
    {
        var untouched = Session.Statics;
        using (var world = GameWorld.Make(new(plan.Content)))
            GdeRootUtil.init();
        double[] reached = new Income(plan).DaysOfLevels();
        PlannedDay[] planned =
        [
            .. Enumerable
                .Range(1, days)
                .Select(day => Array.FindLastIndex(reached, when => when <= day))
                .Select(level => At(plan, level)),
        ];
        untouched.Reset();
        return planned;
    }

    private static PlannedDay At(Plan plan, int level)
    {
        var (difficulty, chapter) = Enumerable
            .Range(EmberWilds.Difficulty.Normal, Consts.LastDifficulty)
            .SelectMany(d => Enumerable.Range(1, Util.ChaptersOn(d)).Select(c => (d, c)))
            .Last(map => plan.At("map_level", map.d, map.c) <= level);
        return new(level, PowerAround(plan, level), difficulty, chapter);
    }

    /// <summary>Returns the mean power of the levels around this one.</summary>
    private static double PowerAround(Plan plan, int level)
    {
        const int levelsOfSet = 11;
        return Math.Exp(
            Enumerable
                .Range(level - levelsOfSet / 2, levelsOfSet)
                .Select(near => Math.Clamp(near, 1, Consts.TopLevel))
                .Average(near => Math.Log(new Fight(plan, near).Power))
        );
    }
}
