/*
 * Carries out the skills that use the animation "skill". CastInsteadOfAttack stores the skill in
 * curCastFollowerSkill, enableSkill performs it and clears the field, and endCastSkill or
 * BreakOffAttack ends the action. Arm is called before a hurting box is switched on, so that the
 * box strikes with the damage of the present skill.
 */
using Kind = EmberWilds.FollowerSkillKind;

namespace EmberWilds;

public partial class V_FollowerFight
{
    private const float StompSeconds = 0.23f,
        ChargeSeconds = 0.42f,
        GatheringSize = 0.6f;

    /// <summary>The box that hurts at the follower's stomp.</summary>
    public Collider skill_2_near_box;

    public boss_skill_one_ball skill_2_Box_boss_skill_one_ball,
        skill_chong_feng_boss_skill_one_ball;
    public FollowerSkill? curCastFollowerSkill;

    protected override float ShockWaveSize => 0.75f;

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

    /// <summary>Called by the animation "skill".</summary>
    public void enableSkill()
    {
        var talent = curCastFollowerSkill?.talentBase;
        // Without a stored skill no case matches. A meal matches none either, as its buff was
        // already given at the cast.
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
                // HealPercent is rolled anew for the player below, so the two may be healed by
                // different amounts.
                Stats.ApplyEffect(ItemEffect.Heal, HealPercent(talent), showsGainInHud: true);
                Registry.Player.ApplyEffect(ItemEffect.Heal, HealPercent(talent), withoutHealBonus: true);
                break;
        }
        curCastFollowerSkill = null;
    }

    /// <summary>
    /// Both become false by the one assignment. The stomp's box is not touched, as it has its own
    /// timer.
    /// </summary>
    public void endCastSkill() => skill_chong_feng_box.Enabled = isAttacking = false;

    public void EnableSkillNearAttackBox(float shareOfAttack)
    {
        Arm(skill_2_Box_boss_skill_one_ball, shareOfAttack);
        skill_2_near_box.Enabled = true;
        After(StompSeconds, () => skill_2_near_box.Enabled = false);
    }

    protected override void BreakOffAttack()
    {
        // The box is on only during a charge, so it tells whether a dash must be stopped. Ask
        // before endCastSkill, which switches it off.
        if (skill_chong_feng_box.Enabled)
            World.Tweens.Kill(Object);
        endCastSkill();
        curCastFollowerSkill = null;
    }

    private void Arm(boss_skill_one_ball skillBox, float shareOfAttack) =>
        SkillCasts.Arm(skillBox, Id, DamageUtil.clacFollowerSkill(shareOfAttack, Fighter));

    /// <summary>
    /// The talent holds shares and the effect takes percent: a roll of 0.2 gives 20.
    /// </summary>
    private static float HealPercent(GDETalentRootData talent) =>
        Util.rndFloat(talent.value1_float, talent.value2) * 100;
}
