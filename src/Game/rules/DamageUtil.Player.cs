/*
 * Works out what one blow or shot by the player does to a monster. Bonuses and the monster's
 * defence are first summed into a single rate, which special effects may replace, and only then
 * multiplied by the attack. Critical hits, eaten health and driving change the resulting damage.
 * Registry.HasSecondCriticalChance carries state from one hit to the next: a critical hit can set
 * it, and the next critical roll of a player with the talent uses it up. Hits on props share that
 * state.
 */
namespace EmberWilds;

public static partial class DamageUtil
{
    /// <summary>
    /// Share of full health below which a main shot may finish an ordinary monster.
    /// </summary>
    private const float FinishableHealth = 0.3f;

    private static bool IsInMech => Registry.Hero is { IsMech: true };

    /// <param name="shot">Null for a blow.</param>
    public static DamageObj clacPlayerAtkMonster(
        V_Monster monster,
        V_Bullet? shot = null,
        float damageFactor = 1
    )
    {
        var player = Registry.Player;
        var stats = monster.Stats;
        float hitRate = player.HitRate + (IsInMech ? player.Wings.wing_ming_zhong_up : 0);
        if (player.BodyTools.HeadquartersMakesAttackMiss() || Happens(stats.DodgeRate - hitRate))
            return new DamageObj(HitKind.Miss, damage: 1); // takes no health, but a damage above 0 brings rage

        var (size, nature, weapon) = TargetBonuses(player, monster, isShot: shot != null);
        // One sum, so a bonus and the defence cancel out: 1 + 0.2 for a buff - 0.3 for defence +
        // 0.1 for size = 1, the plain attack.
        float rate =
            damageFactor
            + BuffOf(player.Buffs, BuffKind.AttackUp)
            + MechBonus(player, isShot: shot != null)
            - stats.curDefRate
            + size
            + nature
            + weapon;
        bool isOrdinary = !monster.IsBossOrElite(),
            isMainShot = shot is { IsMainShot: true };
        // The cast comes before the division, which keeps the fraction: 30 of 120 is 0.25.
        float health = (float)stats.curHp / stats.maxHp;
        int kind =
            isOrdinary && V_Player.IsInModeWithRunBuffs
                ? WithRunBuffs(player.RunBuffs, health, isMainShot, ref rate)
                : HitKind.Plain;

        // Assigns the rate instead of adding to it, so the defence, the bonuses and any kind set
        // above no longer count.
        var boneBreaker = Util.RollAffix(SuperAffix.BoneBreaker, Util.AllThatHeCarries);
        if (boneBreaker != null)
            (rate, kind) = (boneBreaker.value1_ps + player.Cores.skill_sui_gu_damage_up_rate, HitKind.ByAffix);
        if (isOrdinary && isMainShot && health < FinishableHealth && Happens(player.Talents.bulletKillRate))
            kind = HitKind.Finishing;
        // Returning before the critical roll leaves a stored second chance untouched.
        if (kind == HitKind.Finishing)
            return new DamageObj(HitKind.Finishing, damage: 1); // kills, whatever the damage is

        // Added after the bone breaker, so smoke raises that rate as well.
        if (monster.SmokeClouds > 0)
            rate += Util.rndFloat(0.4f, 0.8f);
        long damage = RoundUp.LongShare(rate, player.Attack);
        // Rolled even when the bone breaker has struck, so a second chance is used up then too.
        // Bosses and elites count as being at full health, which keeps talents against weakened
        // monsters from helping.
        bool isCritical = RollCritical(
            player,
            CriticalChance(player, stats, health: isOrdinary ? health : 1),
            out bool isSecondChance
        );
        if (boneBreaker == null)
        {
            if (isCritical)
                (damage, kind) = (
                    RaiseCritical(
                        player,
                        damage,
                        bonusOfWings: IsInMech ? player.Wings.wing_crtical_damage_up : 0,
                        isSecondChance
                    ),
                    HitKind.Critical
                );
            // Compared with the damage after a critical hit, so the larger of the two stands and
            // decides the kind.
            if (
                isOrdinary
                && (shot == null || isMainShot)
                && EatHealth(Util.RollAffix(SuperAffix.HealthEater, Util.AllThatHeCarries), stats) is var eaten
                && eaten > damage
            )
                (damage, kind) = (eaten, HitKind.ByAffix);
        }
        damage = powingUpAtkCheck(damage);
        if (Registry.IsDriving)
            (damage, kind) = (RunOver(stats), HitKind.Critical);
        return new DamageObj(kind, Math.Max(0, VarySlightly(damage)));
    }

    /// <summary>
    /// Later buffs override earlier ones, so finishing beats the bonus against healthy monsters. In
    /// that bonus value_2 is added to the rate, but against weak monsters it is the chance to
    /// finish.
    /// </summary>
    private static int WithRunBuffs(MapBuffListObj buffs, float health, bool isMainShot, ref float rate)
    {
        int kind = HitKind.Plain;
        if (
            buffs is { tar_hp_high_atk_up: true, tar_hp_high_atk_up_root: { } healthy }
            && health > healthy.value_float
        )
        {
            rate += healthy.value_2;
            kind = HitKind.Skill;
        }
        if (
            buffs is { tar_hp_low_atk_up: true, tar_hp_low_atk_up_root: { } weak }
            && health < weak.value_float
            && Happens(weak.value_2)
        )
            kind = HitKind.Finishing;
        // a headshot
        if (
            isMainShot
            && buffs is { hand_shot: > 0, hand_shot_root: { } shot }
            && Happens(shot.value_float * buffs.hand_shot)
        )
            kind = HitKind.Finishing;
        return kind;
    }

    /// <summary>The bonus that add-ons give to the mech's blows or to its shots; 0 outside the mech.</summary>
    private static float MechBonus(PlayerObj player, bool isShot) =>
        !IsInMech ? 0
        : isShot ? player.Mech.BulletDamageBonus
        : player.Mech.BlowDamageBonus;

    /// <summary>
    /// The health is a share from 0 to 1. With a base of 0.2, a talent adding 0.1 below 0.3 health,
    /// and a resistance of 0.05, a monster at 0.25 health gives 0.25.
    /// </summary>
    private static float CriticalChance(PlayerObj player, MonsterObj monster, float health)
    {
        var talents = player.Talents;
        return player.curCrticalRate
            + (talents.lowHpAddCrtical_hpRate > health ? talents.lowHpAddCrtical_crRate : 0)
            + (IsInMech ? player.Wings.wing_crtical_up : 0)
            - monster.CriticalResistance;
    }

    /// <summary>Rolls whether a hit is critical.</summary>
    private static bool RollCritical(PlayerObj player, float chance, out bool isSecondChance)
    {
        // The chance is cleared before the roll, so it is gone even if the first roll succeeds or
        // the second fails.
        bool hasSecondChance = player.Talents.mustCrticalRate != 0 && Registry.HasSecondCriticalChance;
        if (hasSecondChance)
            Registry.HasSecondCriticalChance = false;
        bool isCritical = Happens(chance);
        isSecondChance = hasSecondChance && !isCritical;
        return isCritical || (isSecondChance && Happens(player.Talents.mustCrticalRate));
    }

    private static long RaiseCritical(PlayerObj player, long damage, float bonusOfWings, bool isSecondChance)
    {
        float rate = player.curCrticalDamageRate + bonusOfWings;
        if (Happens(player.Talents.addCrticalDamageRate))
            rate += player.Talents.addCrticalDamageValue;
        // Only a critical hit from the first roll grants a new second chance, so second chances
        // cannot chain. This must run after RollCritical, which clears the flag.
        if (!isSecondChance)
            Registry.HasSecondCriticalChance = true;
        return Raise(damage, rate);
    }

    /// <summary>
    /// Drops the fraction: 0.1 of 255 gives 25. Without an affix it is 0.
    /// </summary>
    private static long EatHealth(GDEEquipEpicRootData? affix, MonsterObj monster) =>
        affix == null ? 0 : (long)(affix.value1_ps * monster.maxHp);
}
