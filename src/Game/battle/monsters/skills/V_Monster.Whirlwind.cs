/*
 * Spins the boss towards the player in three runs. playSkill_16 marks the circle until
 * skill_6_attack_once opens the box; skill_6_move_start arms that box, makes the first run and
 * schedules the other two and the end. Every run aims afresh.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>
    /// Begins <see cref="MonsterSkill.Whirlwind"/>: the boss turns round and round, and comes nearer.
    /// </summary>
    public void playSkill_16()
    {
        Act("skill1_start");
        Warnings.Circle(Object, skill_16_box, Position, SecondsTo(nameof(skill_6_attack_once)));
    }

    public void skill_6_move_start()
    {
        Arm(skill_16_box, CopyDamage());
        skill_16_move_once();
        IfAliveAfter(RunEverySeconds, skill_16_move_once);
        IfAliveAfter(2 * RunEverySeconds, skill_16_move_once);
        IfAliveAfter(3 * RunEverySeconds, skill_16_end);
    }

    public void skill_16_move_once()
    {
        Audio_Util.Play("boss_8_xuan_feng_zhan", Object);
        var end = Beyond(PlayersFeet, RunOvershoot);
        WarnOfRun(skill_16_box, end, RunWarningSeconds);
        // The last glide takes 3 seconds and may still be going; left alive, it would pull against
        // the new one.
        World.Tweens.Kill(Object);
        Glide(Object, end, seconds: 3);
    }

    public void skill_16_end()
    {
        IsStaggering = false;
        EndWith(skill_16_box);
    }

    public void skill_6_attack_once() => skill_16_box?.Active = true;

    public void skill_6_attack_close() => skill_16_box?.Active = false;
}
