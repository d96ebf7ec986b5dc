/*
 * Works out what one hit by a follower or by the other player does to a monster. Both kinds of
 * ally take the same path: a dodge check, the damage after defence and bonuses, then a critical
 * roll and, only if that fails, the affixes. Smoke raises the outcome, and for the other player
 * driving and the tutorial can still change it. The order matters, because later steps replace or
 * scale what earlier ones left. The critical roll and the buff that follows it also serve hits on
 * props.
 */
namespace EmberWilds;

public static partial class DamageUtil
{
    /// <param name="shot">Tells only whether the hit is sure to be critical or triple.</param>
    public static DamageObj clacFollowerAtkMonster(
        V_Monster monster,
        V_Bullet? shot,
        FollowerFightObj follower
    )
    {
        if (Registry.Player.BodyTools.HeadquartersMakesAttackMiss() || Dodges(monster, follower))
            return new DamageObj(HitKind.Miss, damage: 0);
        long damage = AllyDamage(monster, follower, isShot: follower.Who != FollowerFight_All_Pb.Farmer);
        int kind = HitKind.Plain;
        if (TryCritical(follower, shot, monster.Stats.CriticalResistance, ref damage))
            kind = HitKind.Critical;
        else
        {
            float bonusOfCores = Registry.Account?.FollowerCores?.skill_sui_gu_damage_up_rate ?? 0;
            // The affix replaces the damage with a share of it: at 1.5 plus a core bonus of 0.1,
            // 100 becomes 160.
            if (Util.RollFollowersAffix(SuperAffix.BoneBreaker, follower) is { } breaker)
                (damage, kind) = (RoundedShare(breaker.value1_ps + bonusOfCores, damage), HitKind.ByAffix);
            // Comes after the bone breaker because it must beat the damage reached so far. Bosses
            // and elites are exempt.
            if (!monster.IsBossOrElite())
                EatHealth(
                    Util.RollFollowersAffix(SuperAffix.HealthEater, follower),
                    monster.Stats,
                    ref damage,
                    ref kind
                );
        }
        if (monster.SmokeClouds > 0)
            damage = RoundUp.LongShare(Util.rndFloat(1.2f, 1.6f), damage);
        if (kind == HitKind.Critical)
            GiveCriticalBuff(follower);
        return new DamageObj(kind, damage);
    }

    /// <summary>
    /// Registry.OtherPlayer must be set. Unlike a follower, the other player gets no core bonus and
    /// no buff for a critical hit.
    /// </summary>
    public static DamageObj clacOtherPlayerAtkMonster(V_Monster monster, bool isShoot)
    {
        var other = Registry.OtherPlayer!;
        if (Dodges(monster, other))
            return new DamageObj(HitKind.Miss, damage: 0);
        long damage = AllyDamage(monster, other, isShoot);
        int kind = HitKind.Plain;
        if (TryCritical(other, shot: null, monster.Stats.CriticalResistance, ref damage))
            kind = HitKind.Critical;
        else
        {
            if (Util.checkFireWpEpicForOtherPlayer(SuperAffix.BoneBreaker) is { } breaker)
                (damage, kind) = (RoundedShare(breaker.value1_ps, damage), HitKind.ByAffix);
            if (!monster.IsBossOrElite())
                EatHealth(
                    Util.checkFireWpEpicForOtherPlayer(SuperAffix.HealthEater),
                    monster.Stats,
                    ref damage,
                    ref kind
                );
        }
        if (monster.SmokeClouds > 0)
            damage = RoundUp.LongShare(Util.rndFloat(1.4f, 1.8f), damage);
        // Running a monster over discards everything worked out above, smoke included, but the
        // tutorial's cut below still applies.
        if (Registry.IsDriving)
            (damage, kind) = (RunOver(monster.Stats), HitKind.Critical);
        // In the tutorial the ally leaves something for the player to do
        if (Registry.IsWithTutorialHelper)
            damage = RoundUp.LongShare(Util.rndFloat(0.2f, 0.4f), damage);
        return new DamageObj(kind, damage);
    }

    private static bool Dodges(V_Monster monster, Companion ally) =>
        Happens(monster.Stats.DodgeRate - ally.HitRate);

    /// <summary>
    /// Applies the bonuses one after another, each to the result of the last, whereas the player's
    /// own hits on monsters sum them into one rate first. The floor of 0 comes before the target
    /// bonuses, so these never start from a negative number.
    /// </summary>
    private static long AllyDamage(V_Monster target, Companion ally, bool isShot)
    {
        long damage = Raise(ally.curAtk, BuffOf(ally.Buffs, BuffKind.AttackUp));
        damage = Math.Max(0, VarySlightly(Lower(damage, target.Stats.curDefRate)));
        var (size, nature, weapon) = TargetBonuses(ally, target, isShot);
        return Raise(Raise(Raise(damage, size), nature), weapon);
    }

    /// <summary>Raises the damage if the hit is critical, and returns whether it is.</summary>
    private static bool TryCritical(Companion ally, V_Bullet? shot, float resistance, ref long damage)
    {
        // A shot that is sure to be triple but not critical skips both the roll and the ally's
        // critical damage rate: 100 becomes 300. It still counts as critical.
        if (shot is { SureCritical: false, SureTriple: true })
            damage = (long)(3f * damage);
        else if (shot is { SureCritical: true } || Happens(ally.curCrticalRate - resistance))
            damage = Raise(damage, ally.curCrticalDamageRate);
        else
            return false;
        return true;
    }

    /// <summary>
    /// Deals a share of the monster's full health if that beats the damage so far: 0.1 of 2000
    /// replaces 150 but not 250. Without an affix both values stay.
    /// </summary>
    private static void EatHealth(
        GDEEquipEpicRootData? affix,
        MonsterObj monster,
        ref long damage,
        ref int kind
    )
    {
        if (affix != null && RoundedShare(affix.value1_ps, monster.maxHp) is var eaten && eaten > damage)
            (damage, kind) = (eaten, HitKind.ByAffix);
    }

    /// <summary>
    /// Math.Round takes an exact half to the even neighbour, so half of 5 gives 2.
    /// </summary>
    private static long RoundedShare(float rate, long of) => (long)Math.Round((double)(rate * of));

    private static void GiveCriticalBuff(FollowerFightObj follower)
    {
        var talents = follower.Talents;
        // The first talent with a time above 0 wins, so one critical hit brings at most one buff.
        var (buff, seconds) = talents switch
        {
            { DefenceUpSeconds: > 0 } => (BuffKey.TalentDefenceUp, talents.DefenceUpSeconds),
            { DamageUpSeconds: > 0 } => (BuffKey.TalentAttackUp, talents.DamageUpSeconds),
            { HitRateUpSeconds: > 0 } => (BuffKey.GreatHitRateUp, talents.HitRateUpSeconds),
            _ => ("", 0),
        };
        if (seconds > 0)
            follower.addBuff(new BuffObj(buff, seconds));
    }
}
