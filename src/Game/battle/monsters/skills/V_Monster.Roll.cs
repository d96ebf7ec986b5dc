/*
 * Rolls the boss at the player four times while nothing can hurt it. playSkill_15 plans the whole
 * attack ahead: 1 s to curl up, a run every 2 s, and skill_15_end at 9 s.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>Begins <see cref="MonsterSkill.RollingRun"/>: the boss curls up and rolls at the player.</summary>
    public void playSkill_15()
    {
        const int runs = 4;
        const float curlSeconds = 1;
        Act("change");
        IsInvulnerable = true;
        IfAliveAfter(
            curlSeconds,
            () =>
            {
                Reopen(Arm(skill_15_box, CopyDamage()));
                Act("front_run");
            }
        );
        // The warnings come at 0.4, 2.4, 4.4 and 6.4 s, each 0.6 s before its run.
        for (int i = 0; i < runs; i++)
            IfAliveAfter(curlSeconds + i * RunEverySeconds - RunWarningSeconds, skill_15_move_once);
        IfAliveAfter(curlSeconds + runs * RunEverySeconds, skill_15_end);
    }

    public void skill_15_move_once()
    {
        FaceTarget();
        // Fixed at the warning, so the run keeps to the lane shown even if the player moves.
        var end = Beyond(PlayersFeet, RunOvershoot);
        WarnOfRun(skill_15_box, end, RunWarningSeconds);
        IfAliveAfter(
            RunWarningSeconds,
            () =>
            {
                Glide(Object, end, seconds: 1);
                Audio_Util.Play("boss_9_run", Object);
            }
        );
    }

    public void skill_15_end()
    {
        Act("change_back");
        skill_15_box!.Active = false;
        // Ends the invulnerability and the attack here as well.
        IfAliveAfter(seconds: 0.8f, end_skill_14);
    }
}
