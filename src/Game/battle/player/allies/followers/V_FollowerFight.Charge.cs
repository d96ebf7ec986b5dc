/*
 * Carries out the charge in two steps: chongfeng_atk_ready fixes the goal when the skill is cast,
 * and chong_feng_now, called by enableSkill, dashes there with the hurting box on. endCastSkill
 * switches that box off again.
 */
namespace EmberWilds;

public partial class V_FollowerFight
{
    /// <summary>The box that hurts during the follower's charge.</summary>
    public Collider skill_chong_feng_box;
    public bool canCastSkill214;
    public ref bool IsChargeReady => ref canCastSkill214;

    public Vector2 chongfeng_tar_pos;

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
        // The skill must still be set here; enableSkill clears it only after this method has
        // returned.
        Arm(
            skill_chong_feng_boss_skill_one_ball,
            shareOfAttack: curCastFollowerSkill!.talentBase.value1_float
        );
        skill_chong_feng_box.Enabled = true;
        Audio_Util.Play("shield_monster_chong_ci", Object);
        if (Registry.ShowsEffects)
            World.Effects.Play("follower_charge", on: Feet);
    }
}
