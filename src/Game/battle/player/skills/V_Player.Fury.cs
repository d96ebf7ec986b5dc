/*
 * Runs the blast of the rage skill, its damage and its pictures on two timelines that start
 * together. EnableSkillNearAttackBox arms the hit box at once, switches its collider on after 0.3
 * seconds and lets EndFury switch it off 0.1 seconds later. openSkill2PowerBoomEffect waits the
 * same 0.3 seconds before it shakes the camera and shows the blast, so picture and hits coincide.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float FuryWindUpSeconds = 0.3f,
        FuryOpenSeconds = 0.1f,
        FurySetWidening = 0.5f,
        FuryViewHalfHeight = 2.1f,
        BleedingSecondsPerPoint = 2;

    public Collider skill_2_near_box;
    public boss_skill_one_ball skill_2_Box_boss_skill_one_ball;
    public SceneObject skill2PowerBoomEffectStart;
    public SceneObject skill2PowerBoomEffect;

    /// <returns>The share by which accessories and gear have widened the blast.</returns>
    public float EnableSkillNearAttackBox(float shareOfAttack)
    {
        // Read once and handed on, so a change of gear during the blast doesn't alter the buffs
        // that EndFury gives.
        int setStep = Registry.Player.Equipment.FurySetStep;
        ArmFury(shareOfAttack, setStep);

        float widening =
            Registry.Player.getAllStoneValFromEquipListByType(StoneKind.WiderFury)
            + (setStep >= SetStep.TwoPieces ? FurySetWidening : 0);
        // Stones worth 0.2 and two set pieces worth 0.5 give a radius of 1.7; a negative sum
        // leaves it at 1.
        skill_2_near_box.Radius = 1 + Math.Max(0, widening);
        After(FuryWindUpSeconds, () => skill_2_near_box.Enabled = true);
        After(FuryWindUpSeconds + FuryOpenSeconds, () => EndFury(setStep));
        return widening;
    }

    private void ArmFury(float shareOfAttack, int setStep)
    {
        var damage = DamageUtil.DamageOfHeroSkill(shareOfAttack);
        // The full set adds 1 and the cores their rate, so a rate of 0.25 makes 1.25; a negative
        // rate counts as 0.
        float extra =
            (setStep == SetStep.AllFivePieces ? 1 : 0)
            + Math.Max(0, Registry.Player.Cores.skill_bao_nu_damage_up_rate);
        damage.damage = RoundUp.WithBonus(damage.damage, extra);
        SkillCasts.Arm(skill_2_Box_boss_skill_one_ball, FighterId.Player, damage, AllyBox.FuryBlast);
        // Asked for only after the bonus is in, because bleeding takes its value from the final
        // damage.
        if (FuryAffliction(damage) is { } affliction)
            skill_2_Box_boss_skill_one_ball.Buffs.Add(affliction);
    }

    public void openSkill2PowerBoomEffect(float scaleRate)
    {
        const float zoomInSeconds = 0.4f,
            zoomOutSeconds = 0.3f;
        PlayOnHim(skill2PowerBoomEffectStart)?.Size = 1;
        CameraRig.Zoom(FuryViewHalfHeight, zoomInSeconds);
        After(
            FuryWindUpSeconds,
            () =>
            {
                Util.shakeCamera(ShakeKind.Bomb, jolts: 2);
                CameraRig.EndCloseLook(zoomOutSeconds);
                PlayOnHim(skill2PowerBoomEffect)?.Size = scaleRate;
            }
        );
    }

    /// <summary>
    /// Gives at most one affliction, and none in survival mode. Stun goes before bleeding, which
    /// lasts 2 seconds per talent point, so 3 points make 6 seconds.
    /// </summary>
    private static BuffObj? FuryAffliction(DamageObj damage)
    {
        var talents = Registry.Player.Talents;
        if (Registry.IsInSurvival)
            return null;
        if (talents.RageStunSeconds != 0)
            return new BuffObj(BuffKey.Stun, talents.RageStunSeconds);
        return talents.skill2_liuxue_count == 0
            ? null
            : new BuffObj(
                BuffKey.MonsterBleeding,
                BleedingSecondsPerPoint * talents.skill2_liuxue_count,
                valueFromSource: damage.damage
            );
    }

    private void EndFury(int setStep)
    {
        // The box closes before the buffs come, and the damage was set in ArmFury, so they help
        // later attacks, not this blast.
        skill_2_near_box.Enabled = false;
        GainBuff(BuffKey.TalentAttackUp);
        if (setStep == SetStep.AllFivePieces)
            GainBuff(BuffKey.GearSetCriticalDamageUp);
    }

    private Effect? PlayOnHim(SceneObject template)
    {
        var effect = Bursts.Play(template, Feet.Position)?.Get<Effect>();
        // Keeps the picture at his feet while he moves on; if none could be made, this is skipped
        // and the caller gets null.
        effect?.Follows = Feet;
        return effect;
    }
}
