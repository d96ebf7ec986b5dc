/*
 * Carries out one entry of the boss's orders and holds small skills and sounds that need little
 * code. useSkillNow sends plain attacks to WindUp and other entries to StartSkill. isAttacking
 * marks the boss as busy, so a path that starts nothing has to clear it, or the boss would stay
 * occupied.
 */
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

public partial class V_Monster
{
    private const float LowHealth = 0.45f;

    public string skill_129_use_skill_id = "";
    /// <summary>
    /// Returns a reference to the field, so a write through either name changes the same value.
    /// </summary>
    public ref string SkillWhenWounded => ref skill_129_use_skill_id;

    /// <summary>The number that goes with <see cref="SkillWhenWounded"/>, such as the share of its health that the boss heals.</summary>
    public float skill_129_val;
    public ref float RateWhenWounded => ref skill_129_val;

    private static Vector2 PlayersFeet => Registry.Hero.Feet.Position;

    public bool IsUp => IsSwitchedOn && !isDead;

    private float DegreesToPlayer => Bursts.Degrees(PlayersFeet - Position);

    public void useSkillNow(string orderEntry)
    {
        // The record is marked before the next step may drop it; with AttackDamage null,
        // CopyDamage gives null too.
        AttackDamage?.IsAttackBegun = true;
        if (orderEntry == MonsterReach.AttackLikeOrdinaryMonster)
            AttackDamage = null;
        if (orderEntry is MonsterReach.PlainAttack or MonsterReach.AttackLikeOrdinaryMonster)
            WindUp(MonsterState.Attack);
        else if (StartSkill(Skill.Of(orderEntry)))
        {
            // Comes after StartSkill, because ShowSign reads the timing of the clip that the skill
            // has just begun, and shows nothing if the skill gave up and cleared isAttacking.
            ShowSign(Skill.Of(orderEntry));
            ReadyOutburst(Skill.Of(orderEntry));
        }
        else
            isAttacking = false;
    }

    public void playSkill_13()
    {
        Act("skill_13");
        if (Kind == Monster_All_Pb.world_boss_1)
            Audio_Util.Play("boss_9_spawn_2", Object);
    }

    public void end_skill_13() => isAttacking = false;

    public void playSkill_127(int id)
    {
        TurnAndAct(MonsterState.SecondAttack);
        // The volley is readied after the motion has begun, since its warning is timed by the clip
        // now playing.
        if (id == Skill.SecondAttackWithVolley)
            ReadyVolley();
    }

    public void playSkill_128()
    {
        FaceTarget();
        if (!checkDefNow(isOwnSkill: true))
            isAttacking = false;
    }

    public void playSkill_129()
    {
        // With a maxHp of 200 the skill works at 90 or less. It then runs the stored order through
        // useSkillNow, as if it had been ordered directly.
        if (Stats.curHp <= Stats.maxHp * LowHealth)
            useSkillNow(SkillWhenWounded);
        else
            isAttacking = false;
    }

    public void anim_event_boss_move_shake()
    {
        Shake(ShakeKind.BossStep);
        if (Kind == Monster_All_Pb.boss1)
            Audio_Util.Play("boss1_move", Object);
        else if (Kind is Monster_All_Pb.boss2 or Monster_All_Pb.boss7)
            Audio_Util.Play("boss2_move", Object);
    }

    public void boss_9_change() => PlaySoundIfKind(Monster_All_Pb.boss9, "boss_9_change");

    public void boss_9_change_back() => PlaySoundIfKind(Monster_All_Pb.boss9, "boss_9_change_back");

    public void boss_9_dead() => PlaySoundIfKind(Monster_All_Pb.boss9, "boss_9_dead");

    private static void Shake(int kind) => Util.shakeCamera(kind, jolts: 2);

    private void PlaySoundIfKind(Monster_All_Pb kind, string sound)
    {
        if (Kind == kind)
            Audio_Util.Play(sound, Object);
    }
}
