/*
 * Runs each boss of the table at both frame rates. Meet first has Watch photograph the attacks
 * while the player only looks on, then waits until the boss has hurt him, and at last lets him
 * fight until he wins, at most four times, entering the arena anew for each try. FramesHurt covers
 * the whole trial, so a hit during Watch already satisfies the second step.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Fights every boss.</summary>
internal static class BossRuns
{
    private const float PatienceSeconds = 25;
    private const int BeatableLevel = 3;
    private const int Tries = 4;

    /// <summary>In seconds: from the beginning of an attack to its first picture, and from there to the second one.</summary>
    private static readonly float[] PictureMoments = [0.6f, 0.7f];

    public static IEnumerable<Run> All() =>
        from setup in Fights.AtBothFrameRates
        from record in Fights.Rows("Boss")
        select new Run(
            record["key"],
            setup,
            trial => Meet(trial, record["key"], record["attack_order"].Split('|'))
        );

    private static void Meet(Trial trial, string record, string[] attacks)
    {
        Watch(trial, trial.EnterArena().ReleaseBoss(record), attacks);
        trial.Expect(() => trial.Player.FramesHurt > 0, PatienceSeconds, otherwise: "it hurts nobody");
        if (!Enumerable.Range(0, Tries).Any(_ => Beats(trial, record)))
            throw trial.Player.Failure("the player loses again and again");
    }

    private static bool Beats(Trial trial, string record)
    {
        var arena = trial.EnterArena();
        arena.Level = BeatableLevel;
        arena.ReleaseBoss(record);
        return Fights.TryToWin(trial);
    }

    /// <summary>The player stands still, so he may die before the last attack.</summary>
    private static void Watch(Trial trial, V_Monster boss, string[] attacks)
    {
        bool HasFallen() => trial.Player.Deaths > 0;
        trial.Player.Temper = Temper.Watches;
        // From "a,2|b,1" this takes a and b. TakeWhile is lazy and so looks for a death before
        // each attack.
        foreach (string attack in attacks.Select(entry => entry.Split(',')[0]).TakeWhile(_ => !HasFallen()))
        {
            trial.Expect(() => boss.isAttacking || HasFallen(), PatienceSeconds, $"it doesn't begin {attack}");
            foreach (float seconds in PictureMoments)
            {
                // The second moment counts from the first picture, 1.3 seconds after the
                // beginning; an attack that ends sooner is photographed at its end.
                float moment = trial.Seconds + seconds;
                trial.Player.PlayUntil(() => trial.Seconds > moment || !boss.isAttacking);
                trial.TakePicture(attack);
            }
            // Without this wait, the next turn would take the same attack for a new one.
            trial.Player.PlayUntil(() => !boss.isAttacking || HasFallen());
        }
    }
}
