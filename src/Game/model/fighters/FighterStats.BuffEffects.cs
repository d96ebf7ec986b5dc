/*
 * Adds the effect of one active buff to the fighter's totals. Companion.updateBuffEffect calls it
 * for each entry of the buff list, where repeated buffs of a kind are one entry with a higher
 * StackCount. A weaker buff that waits below a stronger one is not in that list, so it adds
 * nothing until it takes over.
 */
namespace EmberWilds;

public abstract partial class FighterStats
{
    /// <summary>Adds what a buff gives to the fighter's rates. Many kinds of buffs change none of them.</summary>
    public virtual void addOneBuffEffect(BuffObj buffObj)
    {
        // With value1 at 0.1 and three stacks, stacked is 0.3. Cases that use value instead give
        // 0.1 however high the stack is.
        float value = buffObj.Record.value1,
            stacked = value * buffObj.StackCount;
        switch (buffObj.Record.sub_type)
        {
            case BuffKind.AttackSpeedUp:
                curAtkSpeedRateAdd += stacked;
                break;
            case BuffKind.AttackUp or BuffKind.TalentAttackUp:
                AttackShareAdded += stacked;
                break;
            case BuffKind.DefenceUp:
                DefenceShareAdded += stacked;
                break;
            case BuffKind.HitRateUp:
                HitRate += stacked;
                break;
            case BuffKind.MoveSpeedUp:
                curMoveSpeedUpRate += value;
                break;
            case BuffKind.DodgeUp or BuffKind.SureDodge:
                DodgeRate += stacked;
                break;
            case BuffKind.CriticalUp or BuffKind.SureCritical:
                curCrticalRate += stacked;
                break;
            case BuffKind.BlockUp:
                curBlockRate += stacked;
                break;
            case BuffKind.HealthUp:
                HealthShareAdded += stacked;
                break;
            // One value raises both attack and defence, regardless of stacks.
            case BuffKind.LightField:
                AttackShareAdded += value;
                DefenceShareAdded += value;
                break;
            case BuffKind.CriticalDamageUp:
                curCrticalDamageRate += value;
                break;
            case BuffKind.GearSetHealthUp:
                HealthShareAdded += value;
                break;
        }
    }
}
