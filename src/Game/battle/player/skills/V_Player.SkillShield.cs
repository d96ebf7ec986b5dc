/*
 * Keeps the player's shield skill. openSkillBlockEffect fills the shield and may add a talent,
 * DrainShield takes points away and ends the shield when none are left, and closeSkillBlockEffect
 * switches off the bubble and the thorns box. The points are in SkillShieldLeft, while the
 * bubble's Active flag tells FadeIdleShield whether there is anything to fade; fading changes the
 * look, not the points.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float ShieldStepSeconds = 0.5f,
        ThornsEndEarlierSeconds = 0.3f;

    public SceneObject skillBlockShineEffect;

    /// <summary>
    /// Returned by reference, so an assignment through this name, as with SkillShieldLeft and
    /// FullSkillShield, writes the field itself.
    /// </summary>
    public ref SceneObject SkillShieldEffect => ref skillBlockShineEffect;

    public Collider skill_4_near_box;
    public boss_skill_one_ball skill_4_Box_boss_skill_one_ball;
    public long skillBlockHasHp;
    public ref long SkillShieldLeft => ref skillBlockHasHp;

    public long maxSkillBlockHasHp;
    public ref long FullSkillShield => ref maxSkillBlockHasHp;

    /// <param name="shareOfHealth">The shield's points as a share of the player's full health.</param>
    public void openSkillBlockEffect(float shareOfHealth)
    {
        SkillShieldEffect.Active = true;
        SkillShieldEffect.Get<Effect>().Tint = Colour.White;
        long points = RoundUp.Share(shareOfHealth, Registry.Player.maxHp);
        // Both get the same number, so the shield starts full and whatever an earlier shield had
        // left is replaced, not added.
        FullSkillShield = SkillShieldLeft = RoundUp.WithBonus(
            points,
            Registry.Player.Cores.skill_dian_ci_dun_def_up_rate
        );
        if (!Registry.IsInSurvival)
            AddShieldTalent(Registry.Player.Talents);
        Registry.Hud?.updateBar();
    }

    public void closeSkillBlockEffect()
    {
        skill_4_near_box.Object.Active = SkillShieldEffect.Active = false;
        SkillShieldLeft = 0;
    }

    public void EndSkillShield() => closeSkillBlockEffect();

    /// <summary>Takes strength from the shield.</summary>
    public void DrainShield(long amount)
    {
        // Surplus damage is dropped: 30 points less 50 gives -20, and closing the shield then sets
        // 0.
        SkillShieldLeft -= amount;
        if (SkillShieldLeft <= 0)
        {
            EndSkillShield();
            if (Registry.ShowsEffects)
                World.Effects.Play("shield_break", Feet.Position, scale: SkillShieldEffect.Get<Effect>().Size);
        }
        Registry.Hud?.updateBar();
    }

    private void FadeIdleShield()
    {
        const float FadeSeconds = 0.4f;
        if (!SkillShieldEffect.Active)
            return;
        var bubble = SkillShieldEffect.Get<Effect>();
        // One monster in reach fades the bubble in; an empty or null list fades it out.
        float way = Registry.MonstersInReach?.Count > 0 ? 1 : -1;
        // A full fade takes 0.4 seconds: a frame of 0.02 seconds moves the alpha by 0.05, and the
        // clamp stops it at 0 and 1.
        bubble.Tint = bubble.Tint with
        {
            A = Math.Clamp(bubble.Tint.A + way * Clock.Delta / FadeSeconds, 0, 1),
        };
    }

    private void AddShieldTalent(TalentListObj talents)
    {
        // Invincibility comes first, so thorns are looked at only when this level is 0. Level 3
        // gives 1.5 seconds.
        if (talents.skill4_wudi_level > 0)
        {
            GainBuff(BuffKey.Invincible, talents.skill4_wudi_level * ShieldStepSeconds);
            SkillCasts.BeginInvincibilityRest();
        }
        else if (talents.skill4_fanshang_count.Split(',') is [var level, var share])
        {
            // Reached only if the text has exactly two parts: "4,0.5" arms the box with a share of
            // 0.5 and shows it for 4 * 0.5 - 0.3 = 1.7 seconds.
            var damage = DamageUtil.DamageOfHeroSkill(Impacts.ParseNumber(share));
            SkillCasts.Arm(skill_4_Box_boss_skill_one_ball, FighterId.Player, damage);
            SkillCasts.ShowFor(
                skill_4_near_box.Object,
                Impacts.ParseNumber(level) * ShieldStepSeconds - ThornsEndEarlierSeconds
            );
        }
    }
}
