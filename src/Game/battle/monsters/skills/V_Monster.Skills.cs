using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

// Which skill an entry of a boss's order starts, and what all skills share
public partial class V_Monster
{
    /// <summary>The first step, too, comes after the event that starts them all.</summary>
    private const float SecondsToFirstStep = 0.01f;
    private const float LowHealth = 0.45f;

    /// <summary>The skill that waits for low health.</summary>
    public string skill_129_use_skill_id = "";

    /// <summary>The number beside it in the order of attacks, such as the share of health that it heals.</summary>
    public float skill_129_val;

    /// <summary>0 when the skill that it winds up for hurts nobody near it.</summary>
    private float _outburstRadius;

    private static Vector2 PlayersFeet => Registry.Hero.Feet.Position;

    private bool IsUp => IsSwitchedOn && !isDead;

    private float DegreesToPlayer => Bursts.Degrees(PlayersFeet - Position);

    /// <summary>The motion of a skill that has none of its own. It lets the skill go, and hurts only who leans on the boss at that moment.</summary>
    private string CastState => Figure.HasState(MonsterState.Cast) ? MonsterState.Cast : MonsterState.Attack;

    /// <summary>It strikes or shoots, and casts no skill with a state of its own.</summary>
    private bool IsStriking => Figure.State is MonsterState.Attack or MonsterState.SecondAttack;

    /// <summary>Until the moment at which the blow lands, the shot falls or a readied skill goes off.</summary>
    private float SecondsUntilHit =>
        Figure.SecondsUntil(nameof(castNow)) / Figure.Speed
        ?? Figure.SecondsUntil(nameof(enableNearAttackBox)) / Figure.Speed
        ?? SecondsTo(nameof(enableShootAttack));

    /// <summary>Begins the attack or skill that an entry of its attack order names.</summary>
    public void useSkillNow(string orderEntry)
    {
        AttackDamage?.IsAttackBegun = true;
        if (orderEntry == MonsterReach.AttackLikeOrdinaryMonster)
            AttackDamage = null;
        if (orderEntry is MonsterReach.PlainAttack or MonsterReach.AttackLikeOrdinaryMonster)
            WindUp(MonsterState.Attack);
        else if (StartSkill(Skill.Of(orderEntry)))
        {
            ShowSign(Skill.Of(orderEntry));
            ReadyOutburst(Skill.Of(orderEntry));
        }
        else
            isAttacking = false;
    }

    /// <summary>Called by the clip "cast".</summary>
    public void castNow()
    {
        EventSounds.playMonsterAttackAudio(Kind, Object);
        Figure.Speed = 1;
        if (IsVolleyReady)
            ShootFan();
        if (_outburstRadius > 0)
        {
            OpenWeapon();
            World.Effects.Play("outburst", Position, scale: _outburstRadius, important: true);
        }
        _outburstRadius = 0;
        ReleaseReadiedSkills();
    }

    public void playSkill_13()
    {
        Act("skill_13");
        if (Kind == Monster_All_Pb.world_boss_1)
            Audio_Util.Play("boss_9_spawn_2", Object);
    }

    public void end_skill_13() => isAttacking = false;

    /// <summary>The second attack. One of its two skills readies a volley, too.</summary>
    public void playSkill_127(int id)
    {
        TurnAndAct(MonsterState.SecondAttack);
        if (id == Skill.SecondAttackWithVolley)
            ReadyVolley();
    }

    /// <summary>A guard that is refused ends the attack.</summary>
    public void playSkill_128()
    {
        FaceTarget();
        if (!checkDefNow(isOwnSkill: true))
            isAttacking = false;
    }

    public void playSkill_129()
    {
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

    /// <summary>Gives a box the damage that it does.</summary>
    private static SceneObject? Arm(SceneObject? hit, DamageObj? damage)
    {
        hit?.Find<boss_skill_one_ball>()?.Damage = damage;
        return hit;
    }

    /// <summary>Whoever stands in the box already is touched anew.</summary>
    private static void Reopen(SceneObject? hit)
    {
        hit?.Active = false;
        hit?.Active = true;
    }

    /// <summary>False for a number that is no skill.</summary>
    private bool StartSkill(int id)
    {
        Action? start = id switch
        {
            Skill.Charge => playSkill_2,
            Skill.Slam => playSkill_4,
            Skill.BallRing => playSkill_5,
            Skill.Drop => playSkill_8,
            Skill.BeetleDrop => playSkill_9,
            Skill.MissileSalvo => playSkill_10,
            Skill.LightningChain => playSkill_11,
            Skill.MissileRain => playSkill_12,
            Skill.ThrownMonster => playSkill_13,
            Skill.GuardAndSummon => playSkill_14,
            Skill.RollingRun => playSkill_15,
            Skill.Whirlwind => playSkill_16,
            Skill.LightLine => () => playSkill_19(fanKind: 1),
            Skill.ThreeLightLines => () => playSkill_19(fanKind: 2),
            Skill.MissileBarrage => playSkill_21,
            Skill.FiveLightLines => () => playSkill_19(fanKind: 3),
            Skill.NearBursts => playSkill_23,
            Skill.FarBursts => playSkill_26,
            Skill.ThrownDoors
            or Skill.TriangleBalls
            or Skill.LightBolts
            or Skill.Spit
            or Skill.PoisonBalls
            or Skill.FireBalls
            or Skill.LightningBalls
            or Skill.IceBalls
            or Skill.StunningBalls => () => playBossSkill_flyBall(id),
            Skill.BlackPools
            or Skill.FirePools
            or Skill.Swarms
            or Skill.SlowingWells
            or Skill.MissileStrikes
            or Skill.PoisonDrops
            or Skill.Webs
            or Skill.LittleLightningChain
            or Skill.WindBlades
            or Skill.StunningPools
            or Skill.Curses => () => playBossSkill_placeBall(id),
            Skill.HealWhole => () => playSkill_105(),
            Skill.FireBreath => () => playSkill_107(),
            Skill.Claws or Skill.Bites or Skill.LightningRows => () => playBossSkill_lineBall(id),
            Skill.Summon or Skill.SummonOne => () => playBossSkill_113(id),
            Skill.Volley => playBossSkill_115,
            Skill.Pull => playSkill_126,
            Skill.SecondAttack or Skill.SecondAttackWithVolley => () => playSkill_127(id),
            Skill.Guard => playSkill_128,
            Skill.WhenWounded => playSkill_129,
            Skill.Heal => playSkill_130,
            Skill.LifeDrain => playSkill_201,
            _ => null,
        };
        start?.Invoke();
        return start != null;
    }

    /// <summary>Makes the boxes of its skills, the first time that it is a boss.</summary>
    partial void EquipSkills()
    {
        if (SkillParts != null)
            return;
        SkillParts = World.Templates.Make("monsters/skill_about", Object)!;
        // Its parts are measured in world units, whatever the size of the boss
        SkillParts.LocalScale = Vector2.One / initScale;
        skill_2_box = SkillParts.Child("skill_2_box");
        skill_4_box = SkillParts.Child("skill_4_box");
        skill_8_box = SkillParts.Child("skill_8_box");
        skill_15_box = SkillParts.Child("skill_15_box");
        skill_16_box = SkillParts.Child("skill_16_box");
        skill_11_shine = SkillParts.Child("skill_11");
        skill_201_box = SkillParts.Child("skill_201_damage_box");
        skill_201_shine = SkillParts.Child("skill_201_shine");
        foreach (var runs in new[] { skill_2_box, skill_15_box, skill_16_box })
            Warnings.FitToLane(runs!.Get<Collider>());
        Warnings.FitToMark(skill_4_box);
        Warnings.FitToMark(skill_8_box);
        Warnings.FitToMark(skill_201_box, DrainScale);
        skill_8_line = SkillParts.Child("line");
    }

    /// <summary>A new life begins without anything readied.</summary>
    partial void ResetSkills()
    {
        skill_5_ball_count = skill_flyBall_count = FirstBalls;
        CountToLay = skill_10_cur_type = 0;
        skill_113_spawn_monster_count = skill_9_spawn_monster_count = 1;
        SkillToLay = SkillToLayInRows = 0;
        is_boss_skill_fly_ball_cast = is_boss_skill_107_cast = is_boss_skill_9_cast = false;
        is_boss_skill_105_cast = is_boss_skill_105_has_use = false;
        spawnJiaChongLineSp?.Object.Active = false;
    }

    /// <summary>Nothing that hangs on the boss hurts any longer.</summary>
    private void CloseSkillBoxes()
    {
        cur_skill_19_shine?.Active = false;
        for (int i = 0; i < SkillParts?.Children.Count; i++)
            SkillParts.Children[i].Active = false;
    }

    private void TurnAndAct(string state)
    {
        FaceTarget();
        WindUp(state);
    }

    /// <summary>
    /// Plays a state, and slows it down when its blow or shot would come too soon to be dodged.
    /// Elites are heavier than their kin, but each keeps the rhythm of its kind.
    /// </summary>
    private void WindUp(string state)
    {
        const float ofBlow = 1.75f,
            ofSkill = 1.35f;
        Act(state);
        float own = SecondsUntilHit;
        if (own <= 0)
            return;
        float heavier = own * (state == MonsterState.Cast ? ofSkill : ofBlow);
        float most = IsElite ? Math.Max(own, MostWarningSeconds) : own;
        Figure.Speed = own / Math.Max(LeastWarningSeconds, Math.Min(heavier, most));
    }

    /// <summary>Who leans on a boss while he gathers his strength is hurt when it is let go.</summary>
    private void ReadyOutburst(int skill)
    {
        const float widest = 1.1f; // a shooter's attack reaches much further
        bool isReady =
            Figure.State == MonsterState.Cast
            && nearWeaponBox != null
            && skill
                is not (
                    Skill.Pull
                    or Skill.Heal
                    or Skill.HealWhole
                    or Skill.Summon
                    or Skill.SummonOne
                    or Skill.BeetleDrop
                );
        _outburstRadius = isReady ? Math.Min(widest, MonsterReach.OfPlainAttack(this)) : 0;
        if (!isReady)
            return;
        Warnings.Cover(nearWeaponBox!, Position, _outburstRadius);
        Warnings.Circle(World, Position, _outburstRadius, SecondsUntilHit);
    }

    /// <summary>What gathers on its body tells which skill is coming.</summary>
    private void ShowSign(int skill)
    {
        const float least = 0.7f,
            most = 1.7f;
        float seconds = SecondsUntilHit > 0 ? SecondsUntilHit : SecondsToLaunch;
        if (!isAttacking || seconds <= 0 || SkillSigns.Of(skill) is not { } sign)
            return;
        var (low, high) = Figure.Bounds;
        _skillSign = World.Effects.Play(
            sign,
            on: Object,
            scale: Math.Clamp(high.Y - low.Y, least, most),
            seconds: seconds / SkillSigns.GoesOffAt,
            important: true
        );
    }

    private void PlaySoundIfKind(Monster_All_Pb kind, string sound)
    {
        if (Kind == kind)
            Audio_Util.Play(sound, Object);
    }

    /// <summary>At the speed at which its motion plays; 0 when the motion has no such call. <see cref="Figure.SecondsUntil"/> counts at speed 1, and gives null.</summary>
    private float SecondsTo(string call) => Figure.SecondsUntil(call) / Figure.Speed ?? 0;

    /// <summary>For a piece of its present attack, such as one of several balls.</summary>
    /// <param name="shots">The damage is spread over so many.</param>
    private DamageObj? CopyDamage(int shots = 1) =>
        AttackDamage is { } record
            ? new(record.damageType, record.damage / shots) { attacker = Object, piecesAtOnce = shots }
            : null;

    /// <summary>A step that is left out when the boss has died meanwhile.</summary>
    private void IfAliveAfter(float seconds, Action step) =>
        After(
            seconds,
            () =>
            {
                if (IsUp)
                    step();
            }
        );

    /// <summary>One step for each place, one after the other, as long as the boss or its corpse is there.</summary>
    private void InTurn(Vector2[] places, float stepSeconds, Action<Vector2> step, float waitSeconds = 0)
    {
        foreach (var (i, place) in places.Index())
        {
            After(
                waitSeconds + i * stepSeconds + SecondsToFirstStep,
                () =>
                {
                    if (IsSwitchedOn)
                        step(place);
                }
            );
        }
    }

    private Vector2[] AroundMe(Vector2[] places) => [.. places.Select(place => Position + place)];

    /// <summary>Moves something evenly.</summary>
    private Tween Glide(SceneObject mover, Vector2 to, float seconds) =>
        World.Tweens.Move(mover, to, seconds).Ease(Ease.Linear);

    /// <summary>Puts something that hurts on the ground, as large as the mark that announced it.</summary>
    private static SceneObject? LayFlat(
        SceneObject? template,
        Vector2 at,
        DamageObj? damage,
        float degrees = 0
    )
    {
        var hit = Lay(template, at, damage, degrees);
        Warnings.FitToMark(hit);
        return hit;
    }

    /// <summary>Puts something that hurts there.</summary>
    private static SceneObject? Lay(SceneObject? template, Vector2 at, DamageObj? damage, float degrees = 0) =>
        Arm(Bursts.Play(template, at, degrees), damage);
}
