/*
 * Casts the skills of a fighter's cores. RollCores tries the cores in a fixed order and stops at
 * the first that succeeds; play_core_cast_skill then looks up template, damage share and hit box,
 * casts, and adds flight for the saw or a stun for the trap. The caller keeps the rest time
 * between casts, guided by the returned bool.
 */
namespace EmberWilds;

// Cores are things that a fighter carries in slots of their own, beside his gear
public partial class V_Player_Follower_Normal
{
    private const float CoreSawSeconds = 2.1f,
        CoreTrapStunSeconds = 0.4f;

    /// <summary>
    /// Null for a fighter who is neither hero nor follower, which makes RollCores return false.
    /// </summary>
    private CoreSlots? Cores =>
        IsHero ? Registry.Player.Cores
        : AsFollower != null ? Registry.Account.FollowerCores
        : null;

    /// <summary>Casts the skill of one core if chance allows.</summary>
    public bool RollCores(Vector2 hitAt, V_Monster? monster)
    {
        // Each || rolls only if the ones before it failed, so earlier cores win: with saw and trap
        // both at 0.5, the trap comes up in 0.25 of the hits. The trap lies under the monster, or
        // under the fighter if a thing was hit.
        return Cores is { } cores
            && (
                Roll(cores.skill_shoot_dian_ju_rate, CoreCast.Saw, hitAt)
                || Roll(cores.skill_shoot_xian_jin_rate, CoreCast.Trap, (monster?.Feet ?? Feet).Position)
                || Roll(cores.skill_floor_fire_rate, CoreCast.FloorFire, Feet.Position)
                || Roll(cores.skill_floor_ice_rate, CoreCast.FloorIce, Feet.Position)
                || Roll(cores.skill_floor_light_rate, CoreCast.FloorLightning, Feet.Position)
            );

        bool Roll(float rate, int coreCast, Vector2 at)
        {
            if (rate <= 0 || World.Chance.Next() >= rate)
                return false;
            // True follows even if nothing could be cast, so the caller's rest begins all the
            // same.
            play_core_cast_skill(coreCast, at);
            return true;
        }
    }

    /// <param name="coreCast">The core's effect: a value of <see cref="CoreCast"/>.</param>
    public void play_core_cast_skill(int coreCast, Vector2 target)
    {
        // An unknown number gives a null template, which ends the method below. At an attack of
        // 1,000, ice works with a share of 50 and lightning with 150.
        var (template, share, hitBox) = coreCast switch
        {
            CoreCast.Saw => (Registry.CoreSaw, 0.5f, AllyBox.Plain),
            CoreCast.Trap => (Registry.CoreTrap, 0.5f, AllyBox.Plain),
            CoreCast.FloorFire => (Registry.CoreFire, 0.5f, AllyBox.Plain),
            CoreCast.FloorIce => (Registry.CoreIce, 0.05f, AllyBox.Frost),
            CoreCast.FloorLightning => (Registry.CoreLightning, 0.15f, AllyBox.Plain),
            _ => default,
        };
        // The saw starts at the fighter and flies towards the target; the others appear on the
        // spot.
        var from = coreCast == CoreCast.Saw ? Middle.Position : target;
        if (
            template == null
            || SkillCasts.Cast(
                template,
                from,
                caster: OwnId,
                SkillCasts.DamageOfShare(share, getCurAtk()),
                hitBox
            )
                is not { } cast
        )
            return;
        if (coreCast == CoreCast.Saw)
            SkillCasts.Fly(cast.Object, Bursts.DirectionFromTo(from, target), CoreSawSeconds);
        else if (coreCast == CoreCast.Trap)
            cast.Buffs.Add(new BuffObj(BuffKey.Stun, CoreTrapStunSeconds));
    }
}
