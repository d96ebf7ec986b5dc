using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// The skills in which it throws itself at the player: charge, slam, drop, roll and whirlwind.
// Numbers in names are mostly those of MonsterSkill.
public partial class V_Monster
{
    private const float ChargeOvershoot = 1,
        ShortOvershoot = 0.25f,
        RunOvershoot = 1.15f,
        DiveSeconds = 0.2f,
        DropSeconds = 0.35f,
        RunEverySeconds = 2,
        RunWarningSeconds = 0.6f;

    /// <summary>Where its charge leads: to the player's feet when it began.</summary>
    public Vector2 skill_2_tar_pos;

    /// <summary>Where its slam lands.</summary>
    public Vector2 skill_4_tar_pos;

    /// <summary>Where its drop lands.</summary>
    public Vector2 skill_8_tar_pos;

    /// <summary>Parts of the template "skill_about", by the number of the skill that they belong to. The boxes are what hurts.</summary>
    public SceneObject? skill_2_box,
        skill_4_box,
        skill_8_box,
        skill_8_line,
        skill_15_box,
        skill_16_box;

    private Vector2 LandingPoint => World.Paths.Nearest(PlayersFeet);

    private bool HasShortDash =>
        Kind
            is Kind.shield_monster
                or Kind.du_jiao_shou_red
                or Kind.du_jiao_shou_red_for_spawn
                or Kind.robot_red;

    private Vector2 DashEnd => Beyond(skill_2_tar_pos, HasShortDash ? ShortOvershoot : ChargeOvershoot);

    // ---- charge

    /// <summary>Begins <see cref="MonsterSkill.Charge"/>, a run at the player.</summary>
    public void playSkill_2()
    {
        skill_2_tar_pos = PlayersFeet;
        TurnAndAct("skill");
        PlaySoundIfKind(Kind.boss6, "boss_6_chongfeng");
        PlaySoundIfKind(Kind.boss2, "boss2_chongfeng");
        WarnOfRun(skill_2_box, DashEnd, SecondsTo(nameof(anim_event_skill_2_2)));
    }

    public void chongfeng_monster_atk_ready()
    {
        FaceTarget();
        skill_2_tar_pos = PlayersFeet;
        Audio_Util.Play("shield_monster_chong_ci", Object);
        var weapon = nearWeaponBox!;
        float seconds =
            SecondsTo(nameof(anim_event_skill_2_2)) - SecondsTo(nameof(chongfeng_monster_atk_ready));
        Warnings.FitToLane(weapon, initScale);
        World.Effects.Play("leap_ready", on: Object, seconds: seconds);
        if (!IsBossOrElite())
            return;
        Warnings.Lane(World, Position, DashEnd, 2 * weapon.Radius * initScale, seconds);
    }

    public void anim_event_skill_2_2()
    {
        const float near = 3;
        float bossSeconds = Vector2.Distance(getFootPos(), PlayersFeet) < near ? 0.3f : 0.5f,
            seconds = HasShortDash ? 0.42f : bossSeconds;
        Figure.Speed = 1;
        Glide(Object, DashEnd, seconds);
        // A kind whose plain attack is a dash strikes with its weapon box
        if (skill_2_box == null || IsStriking)
            return;
        StrikeFor(seconds, skill_2_box);
        Shake(ShakeKind.Dash);
    }

    public void anim_event_skill_2_2_atk() => Reopen(skill_2_box);

    public void boss_skill_2_close_ob_box() => skill_2_box?.Active = false;

    public void anim_event_skill_2_3() => EndWith(skill_2_box);

    // ---- jump slam

    /// <summary>Begins <see cref="MonsterSkill.Slam"/>, a leap onto the player.</summary>
    public void playSkill_4()
    {
        skill_4_tar_pos = LandingPoint;
        TurnAndAct("skill_fly_1");
        Audio_Util.Play("boss1_jump", Object);
        float seconds = SecondsTo(nameof(anim_event_skill_4_2)) + DiveSeconds;
        Warnings.Circle(skill_4_box, skill_4_tar_pos, seconds);
        ReadySlamBalls(skill_4_tar_pos, seconds);
    }

    public void anim_event_skill_4_1()
    {
        if (Registry.InControl == Guide.Scene)
            return;
        isJumping = !isDead;
        Glide(Object, Position + new Vector2(0, 5), seconds: 0.4f);
    }

    public void anim_event_skill_4_2()
    {
        if (Registry.InControl == Guide.Scene)
            return;
        Act("skill_fly_2");
        Audio_Util.Play("boss1_jump_down", Object);
        Dive(skill_4_tar_pos, DiveSeconds, "skill_fly_3");
    }

    public void anim_event_skill_4_2_atk()
    {
        StrikeFor(BlowSeconds, skill_4_box);
        // the balls that it sets free
        playSkill_6();
    }

    public void anim_event_skill_4_3() => EndWith(skill_4_box);

    // ---- fly and drop

    /// <summary>Begins <see cref="MonsterSkill.Drop"/>: it flies up, and drops onto the player.</summary>
    public void playSkill_8() => TurnAndAct("ready_fly");

    public void shot_skill_8_line()
    {
        isJumping = !isDead;
        (skill_8_line!.Active, skill_8_line.LocalScale) = (true, Vector2.UnitX);
        World.Tweens.Scale(skill_8_line, new(1, 10), seconds: 0.375f);
        Audio_Util.Play("boos4_tusi", Object);
    }

    public void anim_event_skill_8_1()
    {
        Act("fly");
        Glide(Object, Position + new Vector2(0, 10), seconds: 0.8f);
        skill_8_tar_pos = LandingPoint;
        Warnings.Circle(skill_8_box, skill_8_tar_pos, SecondsTo(nameof(anim_event_skill_8_2)) + DropSeconds);
    }

    public void anim_event_skill_8_2()
    {
        skill_8_line!.Active = false;
        Act("fly_downing");
        Audio_Util.Play("boss4_drop_down_talk", Object);
        Dive(skill_8_tar_pos, DropSeconds, "fly_down");
        IfAliveAfter(DropSeconds, () => Audio_Util.Play("boss4_drop_down", Object));
    }

    public void anim_event_skill_8_3_atk() => StrikeFor(BlowSeconds, skill_8_box);

    public void anim_event_skill_8_end() => EndWith(skill_8_box);

    // ---- rolling run

    /// <summary>Begins <see cref="MonsterSkill.RollingRun"/>: curled up, it rolls at the player.</summary>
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
        for (int i = 0; i < runs; i++)
            IfAliveAfter(curlSeconds + i * RunEverySeconds - RunWarningSeconds, skill_15_move_once);
        IfAliveAfter(curlSeconds + runs * RunEverySeconds, skill_15_end);
    }

    /// <summary>Takes aim, shows the lane, and then rolls down it.</summary>
    public void skill_15_move_once()
    {
        FaceTarget();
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
        // neither guards nor attacks any more
        IfAliveAfter(seconds: 0.8f, end_skill_14);
    }

    // ---- whirlwind

    /// <summary>Begins <see cref="MonsterSkill.Whirlwind"/>.</summary>
    public void playSkill_16()
    {
        Act("skill1_start");
        Warnings.Circle(skill_16_box, Position, SecondsTo(nameof(skill_6_attack_once)));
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

    /// <summary>Past a place, or as far towards that as the walls allow.</summary>
    private Vector2 Beyond(Vector2 place, float overshoot) =>
        World.Paths.LastWalkable(Position, place + Bursts.DirectionFromTo(Position, place) * overshoot);

    private void WarnOfRun(SceneObject? hit, Vector2 end, float seconds) =>
        Warnings.Lane(World, Position, end, 2 * hit!.Get<Collider>().Radius, seconds);

    private void Dive(Vector2 to, float landsAfterSeconds, string landing)
    {
        Glide(Object, to, DiveSeconds);
        IfAliveAfter(
            landsAfterSeconds,
            () =>
            {
                Shake(ShakeKind.Slam);
                Act(landing);
                isJumping = false;
                World.Effects.Play("shockwave", to);
            }
        );
    }

    /// <summary>Its clip goes on for longer: it gets up again, and whoever walks up to it then isn't hurt.</summary>
    private void StrikeFor(float seconds, SceneObject? hit)
    {
        Reopen(Arm(hit, CopyDamage()));
        After(seconds, () => hit?.Active = false);
    }

    private void EndWith(SceneObject? hit)
    {
        hit?.Active = false;
        isAttacking = false;
    }
}
