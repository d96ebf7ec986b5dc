/*
 * Turns one core record into an addition to one of the bonus fields that CoreSlots holds.
 * updateCoreP sets those fields to zero and then calls in here for the fitted cores, their
 * absorbed cores, their affixes and the completed groups. The sums depend on that clearing: a call
 * without it adds on top of the old totals. The record's type chooses the field, and a type
 * without a case adds nothing.
 */
namespace EmberWilds;

public abstract partial class CoreSlots
{
    public void updateOneCoreEffect(GDECoreRootData? coreBase, int stars = 0)
    {
        // updateCoreP passes the absorbed cores on unchecked, so a null among them has to end here
        // without effect.
        if (coreBase == null)
            return;
        float value = coreBase.value1_float;
        // Only a fitted core's own record comes with stars; the other callers leave them at 0 and
        // get the plain value. The star count itself is the index, capped at the last entry: with
        // five entries, 7 stars read index 4. A rate of 0.2 there turns a value of 0.1 into 0.12.
        if (stars > 0)
            value *=
                1
                + Consts.const_core_break_rate_arr[
                    Math.Min(stars, Consts.const_core_break_rate_arr.Length - 1)
                ];
        switch (coreBase.type)
        {
            case CoreKind.Attack:
                skill_atk_up_rate += value;
                break;
            case CoreKind.Defence:
                skill_def_up_rate += value;
                break;
            case CoreKind.Health:
                skill_hp_up_rate += value;
                break;
            case CoreKind.CriticalDamage:
                skill_criticl_damage_up_rate += value;
                break;
            case CoreKind.Hit:
                HitBonus += value;
                break;
            case CoreKind.Dodge:
                DodgeBonus += value;
                break;
            case CoreKind.RageDamage:
                skill_bao_nu_damage_up_rate += value;
                break;
            case CoreKind.MineDamage:
                MineDamageBonus += value;
                break;
            case CoreKind.SprintTime:
                SprintTimeBonus += value;
                break;
            case CoreKind.ShieldStrength:
                skill_dian_ci_dun_def_up_rate += value;
                break;
            case CoreKind.BoneBreakerDamage:
                skill_sui_gu_damage_up_rate += value;
                break;
            case CoreKind.LightningBallDamage:
                skill_light_ball_damage_up_rate += value;
                break;
            case CoreKind.IceBallDamage:
                skill_ice_ball_damage_up_rate += value;
                break;
            case CoreKind.FireBallDamage:
                skill_red_ball_damage_up_rate += value;
                break;
            case CoreKind.InstantSearchChance:
                skill_auto_search_up_rate += value;
                break;
            case CoreKind.SawChance:
                skill_shoot_dian_ju_rate += value;
                break;
            case CoreKind.TrapChance:
                skill_shoot_xian_jin_rate += value;
                break;
            case CoreKind.FireChance:
                skill_floor_fire_rate += value;
                break;
            case CoreKind.IceChance:
                skill_floor_ice_rate += value;
                break;
            case CoreKind.LightningChance:
                skill_floor_light_rate += value;
                break;
            case CoreKind.CriticalChanceOfCoreSets:
                skill_criticl_up_rate += value;
                break;
        }
    }
}
