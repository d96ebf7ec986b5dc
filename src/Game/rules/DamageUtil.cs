/*
 * Works out single steps of a hit's damage: small random variation, raises and cuts by a share,
 * chance checks, and the bonuses an attacker has against a target. Amounts are whole numbers held
 * as long, while rates and shares are floats, so a share becomes a whole amount through
 * RoundUp.LongShare before it is added or taken away. The methods keep no state of their own; they
 * read the player, the fighter or the target that they need.
 */
namespace EmberWilds;

/// <summary>Computes the damage of hits.</summary>
/// <remarks>Percentages of the damage are computed in single precision and rounded up.</remarks>
public static partial class DamageUtil
{
    public static long oneTenRnd(long curDamage)
    {
        // Three percent of 19 or less is below 1, so low damage gets a fixed 1 instead of a roll.
        if (curDamage <= 19)
            return curDamage + 1;
        // Of the 100 possible rolls, 81 leave the damage alone; the others add 0 to 3, since the
        // upper bound of rndInt is exclusive.
        if (curDamage <= 99)
            return Util.rndInt(0, 100) < 81 ? curDamage : curDamage + Util.rndInt(0, 4);
        // The bound is cut to a whole number first and the cast then drops the roll's fraction:
        // damage 150 gives 4.5, so the roll runs from 0 to 4.
        return curDamage + (long)Util.rndFloat(0, MathF.Truncate(curDamage * 0.03f));
    }

    public static long VarySlightly(long curDamage) => oneTenRnd(curDamage);

    public static long powingUpAtkCheck(long damage)
    {
        if (!Registry.Player.IsRaging)
            return damage;
        // The floor of 3 keeps rage noticeable when the share of a weak hit would round to less.
        return damage + Math.Max(3, RoundUp.LongShare(Consts.const_player_power_up_add_atk_rate, damage));
    }

    private static long Raise(long damage, float byShare) => damage + RoundUp.LongShare(byShare, damage);

    private static long Lower(long damage, float byShare) => damage - RoundUp.LongShare(byShare, damage);

    /// <summary>
    /// The comparison is strict, so a rate of 0 never succeeds, even on a roll of exactly 0.
    /// </summary>
    private static bool Happens(float rate) => Util.rndFloat(0, 1) < rate;

    /// <summary>
    /// A buff that is absent counts as 0, so callers can add the result without checking for it.
    /// </summary>
    private static float BuffOf(BuffListObj buffs, int buffKind) =>
        buffs.getOneBuff(buffKind)?.Record.value1 ?? 0;

    /// <summary>
    /// The three shares are returned apart, leaving it to the caller how to combine them. Elite is
    /// tested before big boss, so a target that is both gets only the elite rate. A target without
    /// a KindProfile falls to the default and gets 0 for its nature.
    /// </summary>
    private static (float Size, float Nature, float Weapon) TargetBonuses(
        FighterStats fighter,
        V_Monster target,
        bool isShot
    )
    {
        return (
            target.IsElite ? fighter.curUpToLittleBossDamageRate
            : target.isBigBoss() ? fighter.curUpToBigBossDamageRate
            : 0,
            target.KindProfile?.target_type switch
            {
                TargetKind.Human => fighter.curUpToPeopleMonsterDamageRate,
                TargetKind.Animal => fighter.curUpToAnimalMonsterDamageRate,
                _ => 0,
            },
            isShot ? fighter.curUpDamageByShootRate : fighter.curUpDamageByNearRate
        );
    }

    /// <summary>
    /// The factor is at least 1.5 and applies to maximum, not current, health, so the result
    /// reaches maxHp even after the cast drops the fraction.
    /// </summary>
    private static long RunOver(MonsterObj monster) => (long)(Util.rndFloat(1.5f, 3) * monster.maxHp);
}
