/*
 * Adds the value of one affix to the running total that its type selects. Companion.addEpicEffect
 * sends its affixes here, except those for a piece's own health, attack and defence, which it
 * works out itself. The totals only grow here, so ClearRates has to run before the affixes are
 * counted again; otherwise each recount would add them a second time.
 */
namespace EmberWilds;

public abstract partial class FighterStats
{
    /// <summary>Adds the effect of an affix to the fighter's rates.</summary>
    protected void AddAffixRate(GDEEquipEpicRootData affix)
    {
        float value = affix.value1_float;
        // A type without a case adds nothing and raises no error, so a new kind of affix needs its
        // own case.
        switch (affix.type)
        {
            case AffixKind.MoveSpeed:
                curMoveSpeedUpRate += value;
                break;
            case AffixKind.Healing:
                curHealUpRate += value;
                break;
            case AffixKind.DamageToShields:
                curAtkBlockDamageUpRate += value;
                break;
            // Reductions are added as positive numbers: two affixes of 0.05 make a reduction of
            // 0.1.
            case AffixKind.LessRangedDamage:
                curDownByRemoteDamageRate += value;
                break;
            case AffixKind.LessSkillDamage:
                curDownBySkillDamageRate += value;
                break;
            case AffixKind.Experience:
                curGetExpUpRate += value;
                break;
            case AffixKind.LessBossMeleeDamage:
                curDownByLittleBossNearDamageRate += value;
                break;
            // For a companion this comes on top of the base chance that Reset has set.
            case AffixKind.Critical:
                curCrticalRate += value;
                break;
            case AffixKind.Hit:
                HitRate += value;
                break;
            case AffixKind.Dodge:
                DodgeRate += value;
                break;
            case AffixKind.CriticalDamage:
                curCrticalDamageRate += value;
                break;
            case AffixKind.ResistStun:
                curMissDizzyRate += value;
                break;
            case AffixKind.ResistFreeze:
                curMissFreezeRate += value;
                break;
            case AffixKind.ResistSlow:
                curMissMoveSlowRate += value;
                break;
            case AffixKind.ResistPoisonAndBurn:
                ChanceToResistPoisonAndBurn += value;
                break;
            case AffixKind.DamageToHumans:
                curUpToPeopleMonsterDamageRate += value;
                break;
            case AffixKind.DamageToAnimals:
                curUpToAnimalMonsterDamageRate += value;
                break;
            case AffixKind.DamageToProps:
                curUpToDestroyDamageRate += value;
                break;
            // Only the general drop rate rises; the rates for single categories, such as food or
            // weapons, stay as they are.
            case AffixKind.Drops:
                curDropItemRate += value;
                break;
            case AffixKind.RareDrops:
                RareFindRate += value;
                break;
        }
    }
}
