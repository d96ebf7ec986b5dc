/*
 * Adds the effect of one affix of a gem or stone to the same totals that gear affixes and buffs
 * feed, so the sources add up. The source matters only for the fire, lightning and ice balls,
 * which are counted apart for gems and stones; the other cases ignore it. Like the other adding
 * methods, it relies on ClearRates having emptied the totals before a recount.
 */
namespace EmberWilds;

public abstract partial class FighterStats
{
    /// <param name="source"><see cref="OfGem"/> or <see cref="OfStone"/>.</param>
    public void addOneRockEpicEffect(GDERockEpicRootData? epicBase, int source)
    {
        // An empty affix place may be passed in as null and adds nothing, so callers need no
        // check.
        if (epicBase == null)
            return;
        float value = epicBase.value1;
        switch (epicBase.type)
        {
            case GemAffix.ResistFreeze:
                curMissFreezeRate += value;
                break;
            case GemAffix.ResistStun:
                curMissDizzyRate += value;
                break;
            case GemAffix.ResistSlow:
                curMissMoveSlowRate += value;
                break;
            case GemAffix.FireBalls:
                // The cast drops the fraction, so a value of 2.9 counts as 2. Both counters go in
                // by reference because source decides between them.
                AddBalls(source, (int)value, ref curCastFireBallByRockCount, ref curCastFireBallByStoneCount);
                break;
            case GemAffix.LightningBalls:
                AddBalls(
                    source,
                    (int)value,
                    ref curCastLightBallByRockCount,
                    ref curCastLightBallByStoneCount
                );
                break;
            case GemAffix.IceBalls:
                AddBalls(source, (int)value, ref curCastIceBallByRockCount, ref curCastIceBallByStoneCount);
                break;
            // This is a share, not points: 0.1 stands for a tenth more defence, and curDef changes
            // only when the shares are applied.
            case GemAffix.Defence:
                DefenceShareAdded += value;
                break;
            case GemAffix.Health:
                HealthShareAdded += value;
                break;
            case GemAffix.Attack:
                AttackShareAdded += value;
                break;
            case GemAffix.DamageToHumans:
                curUpToPeopleMonsterDamageRate += value;
                break;
            case GemAffix.RangedDamage:
                curUpDamageByShootRate += value;
                break;
            case GemAffix.DamageToAnimals:
                curUpToAnimalMonsterDamageRate += value;
                break;
            case GemAffix.MeleeDamage:
                curUpDamageByNearRate += value;
                break;
            case GemAffix.AttackSpeed:
                curAtkSpeedRateAdd += value;
                break;
            case GemAffix.MoveSpeed:
                curMoveSpeedUpRate += value;
                break;
            case GemAffix.Experience:
                curGetExpUpRate += value;
                break;
            case GemAffix.DamageToLittleBosses:
                curUpToLittleBossDamageRate += value;
                break;
            // The value goes in full to both melee and ranged damage. With 0.1 here and 0.05 from
            // a melee affix, melee stands at 0.15 and ranged at 0.1.
            case GemAffix.AllDamage:
                curUpDamageByNearRate += value;
                curUpDamageByShootRate += value;
                break;
        }
    }
}
