using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Every boss goes once through its whole order of attacks, hurts the player with some of them, and is beaten.</summary>
internal static class BossRuns
{
    private const float PatienceSeconds = 25;

    /// <summary>So long after its beginning an attack shows its warning, and then its blow.</summary>
    private static readonly float[] PictureMoments = [0.6f, 0.7f];

    public static IEnumerable<Run> All() =>
        from setup in Fights.AtBothRates
        from record in Fights.Rows("Boss")
        select new Run(record["key"], setup, trial => Meet(trial, record["key"], record["attack_order"].Split('|')));

    private static void Meet(Trial trial, string record, string[] attacks)
    {
        var boss = trial.EnterArena().ReleaseBoss(record);
        trial.Player.Temper = Temper.Watches;
        foreach (string attack in attacks.Select(entry => entry.Split(',')[0]))
        {
            trial.Expect(() => boss.isAttacking, PatienceSeconds, $"it doesn't begin {attack}");
            foreach (float seconds in PictureMoments)
            {
                float moment = trial.Seconds + seconds;
                trial.Player.PlayUntil(() => (trial.Seconds > moment || !boss.isAttacking));
                trial.Shoot(attack);
            }
            trial.Player.PlayUntil(() => !boss.isAttacking);
        }
        trial.Expect(() => trial.Player.Hurts > 0, PatienceSeconds, "it hurts nobody");
        Fights.Win(trial);
    }
}
