using Kind = EmberWilds.FollowerSkillKind;

namespace EmberWilds;

// The talents that he casts as an attack begins
public partial class V_FollowerFight
{
    private const int CriticalShotsOfTalent = 5;
    private const float StompSeconds = 0.23f,
        ChargeSeconds = 0.42f,
        GatheringSize = 0.6f;

    /// <summary>The box of his stomp.</summary>
    public Collider skill_2_near_box;

    /// <summary>The box of his charge.</summary>
    public Collider skill_chong_feng_box;
    public boss_skill_one_ball skill_2_Box_boss_skill_one_ball,
        skill_chong_feng_boss_skill_one_ball;

    /// <summary>His charge is ready, so he begins his attack from further away.</summary>
    public bool canCastSkill214;

    /// <inheritdoc cref="canCastSkill214"/>
    public ref bool IsChargeReady => ref canCastSkill214;

    /// <summary>Where his charge leads.</summary>
    public Vector2 chongfeng_tar_pos;

    /// <summary>The talent whose clip is playing.</summary>
    public FollowerSkill? curCastFollowerSkill;

    protected override float ShockWaveSize => 0.75f;
    private List<FollowerSkill> Skills => Fighter.Talents.curFollowerSkill;

    /// <summary>Casts what is ready, up to the first talent that he calls out. True when that takes the place of the attack.</summary>
    public bool checkCastSkillNow()
    {
        foreach (var skill in Skills)
        {
            if (skill.curTimeCd > 0)
                continue;
            skill.curTimeCd = skill.talentBase.cd;
            bool replacesAttack = CastInsteadOfAttack(skill);
            if (replacesAttack || CastBuff(skill.talentBase) || CastOnShots(skill.talentBase.type))
            {
                playSkillSound();
                return replacesAttack;
            }
            TryLuck(skill.talentBase);
            nextShootCombo5 = false; // until now the shots after a combo flew as charged arrows
        }
        return false;
    }

    public void playSkillSound() =>
        Audio_Util.Play(
            Who switch
            {
                FollowerFight_All_Pb.Farmer => "follower_farmer",
                FollowerFight_All_Pb.Girl_Hunter => "follower_girl",
                _ => "cowboy_call",
            },
            Object
        );

    public void showShootSkillEffect() => ShowOnHim(Registry.Hero.skill2PowerBoomEffectStart, GatheringSize);

    /// <summary>Called by the state "skill", as is its end.</summary>
    public void enableSkill()
    {
        var talent = curCastFollowerSkill?.talentBase;
        switch (talent?.type)
        {
            case Kind.Charge:
                chong_feng_now();
                break;
            case Kind.Stomp:
                EnableSkillNearAttackBox(shareOfAttack: talent.value1_float);
                openSkill2PowerBoomEffect();
                Audio_Util.Play("skill2", Object);
                break;
            case Kind.Heal:
                ShowHealing();
                Stats.ApplyEffect(ItemEffect.Heal, HealPercent(talent), showsGainInHud: true);
                Registry.Player.ApplyEffect(ItemEffect.Heal, HealPercent(talent), withoutHealBonus: true);
                break;
        }
        curCastFollowerSkill = null;
    }

    public void endCastSkill() => skill_chong_feng_box.Enabled = isAttacking = false;

    public void chongfeng_atk_ready()
    {
        FaceTarget();
        chongfeng_tar_pos = Target is { Exists: true }
            ? AllyTargets.PlaceOf(Target)
            : Registry.Hero.getFootPos();
    }

    public void chong_feng_now()
    {
        var end = World.Paths.LastWalkable(Feet.Position, chongfeng_tar_pos);
        World.Tweens.Move(Object, end, ChargeSeconds).Ease(Ease.Linear);
        Arm(
            skill_chong_feng_boss_skill_one_ball,
            shareOfAttack: curCastFollowerSkill!.talentBase.value1_float
        );
        skill_chong_feng_box.Enabled = true;
        Audio_Util.Play("shield_monster_chong_ci", Object);
        if (Registry.ShowsEffects)
            World.Effects.Play("follower_charge", on: Feet);
    }

    public void EnableSkillNearAttackBox(float shareOfAttack)
    {
        Arm(skill_2_Box_boss_skill_one_ball, shareOfAttack);
        skill_2_near_box.Enabled = true;
        After(StompSeconds, () => skill_2_near_box.Enabled = false);
    }

    protected override void BreakOffAttack()
    {
        if (skill_chong_feng_box.Enabled)
            World.Tweens.Kill(Object);
        endCastSkill();
        curCastFollowerSkill = null;
    }

    /// <summary>Once a second.</summary>
    private void CoolSkills()
    {
        IsChargeReady = false; // he may have given the talent back
        foreach (var skill in Skills)
        {
            if (--skill.curTimeCd <= 0 && skill.talentBase.type == Kind.Charge)
                IsChargeReady = true;
        }
    }

    private bool CastInsteadOfAttack(FollowerSkill skill)
    {
        switch (skill.talentBase.type)
        {
            case Kind.Combo:
                showShootSkillEffect();
                nextShootCombo5 = true;
                playAnim("combo_shoot");
                return true;
            case Kind.Charge:
                chongfeng_atk_ready();
                IsChargeReady = false;
                break;
            case Kind.Meal:
                Gain(BuffObj.SecondsOfRecord, BuffKey.FollowersMeal);
                break;
            case not (Kind.Heal or Kind.Stomp):
                return false;
        }
        curCastFollowerSkill = skill;
        Perform("skill");
        return true;
    }

    private bool CastBuff(GDETalentRootData talent)
    {
        string[] buffs = talent.type switch
        {
            Kind.CriticalUp => [BuffKey.GreatCriticalUp],
            Kind.Taunt => [BuffKey.GreatDefenceUp, BuffKey.Taunt],
            Kind.SureStun => [BuffKey.SureStun],
            Kind.HalfDamageTaken => [BuffKey.HalfDamageTaken],
            Kind.SureDodge => [BuffKey.SureDodge],
            _ => [],
        };
        Gain(seconds: talent.value1_float, buffs);
        return buffs.Length > 0;
    }

    private bool CastOnShots(int kind)
    {
        switch (kind)
        {
            case Kind.TripleDamageShot:
                nextShootMustBaoJiX3 = true;
                break;
            case Kind.FiveCriticalShots:
                SureCriticals = CriticalShotsOfTalent;
                break;
            case Kind.CriticalShot:
                nextShootMustBaoJi = true;
                break;
            case Kind.ArrowRain:
                nextShootJianYu = true;
                break;
            default:
                return false;
        }
        showShootSkillEffect();
        return true;
    }

    private void TryLuck(GDETalentRootData talent)
    {
        if (talent.type == Kind.Fleetness && World.Chance.Next() <= talent.value2)
            Gain(seconds: talent.value1_float, BuffKey.MoveSpeedUp, BuffKey.GreatHitRateUp);
        else if (talent.type == Kind.Haste && World.Chance.Next() <= talent.value2)
            Gain(seconds: talent.value1_float, BuffKey.GreatAttackSpeedUp, BuffKey.GreatDodgeUp);
    }

    private void Gain(float seconds, params ReadOnlySpan<string> buffs)
    {
        foreach (string key in buffs)
            Stats.addBuff(new BuffObj(key, seconds));
    }

    private void Arm(boss_skill_one_ball skillBox, float shareOfAttack) =>
        SkillCasts.Arm(skillBox, Id, DamageUtil.clacFollowerSkill(shareOfAttack, Fighter));

    private static float HealPercent(GDETalentRootData talent) =>
        Util.rndFloat(talent.value1_float, talent.value2) * 100; // between the least and the most
}
