using Balance;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>How far the balance report sees a usual player at the end of a day.</summary>
/// <param name="Difficulty">With <paramref name="Chapter"/>: the chapter that is made for him then.</param>
public sealed record PlannedDay(int Level, double Power, int Difficulty, int Chapter)
{
    /// <summary>He begins the next day with it.</summary>
    public Account Account =>
        Account.Mid with
        {
            Name = "planned",
            Level = Level,
            Difficulty = Difficulty,
            Chapter = Chapter,
            Systems = Enum.GetValues<System_Name_All>(),
        };

    /// <summary>Must be asked before a game runs: it makes players of its own, and forgets them again.</summary>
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

    /// <summary>The plan hands over a whole set of gear at once; who plays finds it piece by piece, some levels earlier and later.</summary>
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
