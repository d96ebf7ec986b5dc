/*
 * Empties the fighter's totals and refills them from items, cores, equipment sets and learned
 * skills. ClearRates has to come first, since the other methods only add and would otherwise count
 * a source twice. Shares of attack, defence and health are merely summed here; a companion turns
 * them into points in ApplyPercentages, after its other sources are in.
 */
namespace EmberWilds;

public abstract partial class FighterStats
{
    /// <summary>
    /// Callers of addOneRockEpicEffect pass one of these to say where the affix sits.
    /// </summary>
    private const int OfGem = 1,
        OfStone = 2;

    /// <summary>
    /// A total that gets additions but is not emptied here would grow with every recount, so a new
    /// one belongs in this list. Critical chance and critical damage drop to 0 as well, which is
    /// why Companion.Reset sets their base values after this call.
    /// </summary>
    protected void ClearRates()
    {
        curAtkSpeedRateAdd = curMoveSpeedUpRate = 0;
        HitRate = curCrticalRate = curCrticalDamageRate = DodgeRate = 0;
        RareFindRate = curBlockRate = curHealUpRate = curAtkBlockDamageUpRate = curGetExpUpRate = 0;
        curDropItemRate = curDropItem_FoodWater_Rate = curDropItem_hp_Rate = 0;
        curDropItem_material_Rate = curDropItem_equip_Rate = curDropItem_weapon_Rate = 0;
        curDownByRemoteDamageRate =
            curDownBySkillDamageRate =
            curDownByLittleBossNearDamageRate =
            curDownDotDamage =
                0;
        curUpToLittleBossDamageRate = curUpToBigBossDamageRate = curUpToPeopleMonsterDamageRate = 0;
        curUpToAnimalMonsterDamageRate = curUpToDestroyDamageRate = 0;
        curUpDamageByNearRate = curUpDamageByShootRate = 0;
        curMissDizzyRate = curMissFreezeRate = ChanceToResistPoisonAndBurn = curMissMoveSlowRate = 0;
        curCastFireBallByRockCount = curCastLightBallByRockCount = curCastIceBallByRockCount = 0;
        curCastFireBallByStoneCount = curCastLightBallByStoneCount = curCastIceBallByStoneCount = 0;
        AttackShareAdded = DefenceShareAdded = HealthShareAdded = 0;
    }

    /// <summary><paramref name="stat"/> is a <see cref="StatKind"/>.</summary>
    protected void AddRate(int stat, float value)
    {
        // A stat without a case is ignored.
        switch (stat)
        {
            case StatKind.Attack:
                AttackShareAdded += value;
                break;
            case StatKind.Defence:
                DefenceShareAdded += value;
                break;
            case StatKind.Health:
                HealthShareAdded += value;
                break;
            case StatKind.Critical:
                curCrticalRate += value;
                break;
            case StatKind.CriticalDamage:
                curCrticalDamageRate += value;
                break;
            case StatKind.Hit:
                HitRate += value;
                break;
            case StatKind.Dodge:
                DodgeRate += value;
                break;
        }
    }

    /// <summary>
    /// Adds what a talent, research or a guild skill gives. All three number the stats in the same order, from 1.
    /// </summary>
    protected void AddLearnedRate(int type, float value)
    {
        // The position in this list is the meaning of the type: 1 is attack, 3 is defence and 7 is
        // dodge. Moving an entry would send learned bonuses to the wrong stat.
        ReadOnlySpan<int> stats =
        [
            StatKind.Attack,
            StatKind.Health,
            StatKind.Defence,
            StatKind.CriticalDamage,
            StatKind.Hit,
            StatKind.Critical,
            StatKind.Dodge,
        ];
        // Types outside 1 to 7 add nothing; without the check they would index past the list.
        if (type >= 1 && type <= stats.Length)
            AddRate(stats[type - 1], value);
    }

    /// <summary>
    /// Covers only the item's rates. Its attack, health and defence points are added separately, in
    /// Companion.addOneEquipEffect, whose caller AddAnew recomputes the item first.
    /// </summary>
    protected void AddItemRates(CollectObj item)
    {
        curCrticalRate += item.CriticalRate;
        curCrticalDamageRate += item.CriticalDamageRate;
        HitRate += item.HitRate;
        DodgeRate += item.DodgeRate;
    }

    /// <summary>Adds a share to attack (0), defence (1) or health (2).</summary>
    private void AddPercentage(int which, float rate)
    {
        // The numbers differ from those in AddLearnedRate, where 1 is attack; here 1 is defence.
        // Any other number adds nothing.
        if (which == 0)
            AttackShareAdded += rate;
        if (which == 1)
            DefenceShareAdded += rate;
        if (which == 2)
            HealthShareAdded += rate;
    }

    protected void AddCores(CoreSlots cores)
    {
        AttackShareAdded += cores.skill_atk_up_rate;
        HealthShareAdded += cores.skill_hp_up_rate;
        DefenceShareAdded += cores.skill_def_up_rate;
        curCrticalRate += cores.skill_criticl_up_rate;
        curCrticalDamageRate += cores.skill_criticl_damage_up_rate;
        HitRate += cores.HitBonus;
        DodgeRate += cores.DodgeBonus;
    }

    protected void AddEquipmentSets(EquipSlots equipment)
    {
        const float moreDamage = 0.15f,
            moreSpeed = 0.03f;
        AttackShareAdded += equipment.eqGroup_atk_up_rate;
        DefenceShareAdded += equipment.eqGroup_def_up_rate;
        HealthShareAdded += equipment.eqGroup_hp_up_rate;
        // The complete gun set adds to ranged damage and the complete blade and shield set to
        // melee damage, while both add the same attack speed. A ranged bonus of 0.05 from
        // elsewhere becomes 0.2 with the gun set.
        if (equipment.GunSetStep == SetStep.AllFivePieces)
        {
            curUpDamageByShootRate += moreDamage;
            curAtkSpeedRateAdd += moreSpeed;
        }
        if (equipment.BladeAndShieldSetStep == SetStep.AllFivePieces)
        {
            curUpDamageByNearRate += moreDamage;
            curAtkSpeedRateAdd += moreSpeed;
        }
    }
}
