/*
 * Makes one run for each pair of frame rate setup and monster kind, in which the monster must
 * first hurt the player within 40 s and then be beaten.
 */
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Checks that every kind of monster can hurt the player and be beaten.</summary>
internal static class MonsterRuns
{
    private const float PatienceSeconds = 40;

    public static IEnumerable<Run> All() =>
        from setup in Fights.AtBothFrameRates
        from kind in Fights.Rows("MonsterSp")
        select new Run(kind["key"], setup, trial => Meet(trial, kind["key"]));

    private static void Meet(Trial trial, string kind)
    {
        trial.EnterArena().Release(kind);
        trial.Player.Temper = Temper.Watches;
        // Comes before the win, since a beaten monster can hurt nobody.
        trial.Expect(() => trial.Player.FramesHurt > 0, PatienceSeconds, otherwise: "it hurts nobody");
        Fights.Win(trial);
    }
}
