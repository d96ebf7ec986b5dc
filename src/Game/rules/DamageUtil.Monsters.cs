namespace EmberWilds;

public static partial class DamageUtil
{
    private const float CriticalFactor = 1.8f;

    /// <param name="isByBoss">True only for the blow from which the damage of a boss's skill is worked out. It neither misses nor is blocked.</param>
    public static DamageObj clacMonsterAtkPlayer(V_Monster monster, bool isByBoss = false)
    {
        var player = Registry.Player;
        return Strike(
            monster,
            player,
            player.Defence,
            player.Buffs,
            player.BodyTools,
            isByBoss,
            scratch: (1, 2)
        );
    }

    public static DamageObj clacMonsterAtkFollowerFight(
        V_Monster monster,
        FollowerFightObj followerFightObj
    ) =>
        Strike(
            monster,
            followerFightObj,
            followerFightObj.curDef,
            followerFightObj.Buffs,
            Registry.Player.BodyTools,
            isByBoss: false,
            scratch: (2, 4)
        );

    public static DamageObj clacMonsterAtkOtherPlayer(V_Monster monster)
    {
        var other = Registry.OtherPlayer!;
        return Strike(
            monster,
            other,
            other.curDef,
            other.Buffs,
            tools: null,
            isByBoss: false,
            scratch: (2, 4)
        );
    }

    /// <param name="tools">The hero's body tools; null for a hit on another player.</param>
    /// <param name="scratch">The damage that is left when the defence stops the hit.</param>
    private static DamageObj Strike(
        V_Monster attacker,
        FighterStats defender,
        int defence,
        BuffListObj buffs,
        BodyToolListObj? tools,
        bool isByBoss,
        (int Least, int Most) scratch
    )
    {
        var monster = attacker.Stats;
        int kind = HitKind.Plain;
        long damage = monster.curAtk - Raise(defence, BuffOf(buffs, BuffKind.DefenceUp));
        damage = Raise(damage, Math.Max(0, tools?.EventsRaiseDamageBy() ?? 0));
        float critical = tools?.CriticalByEvents(monster.Record.crticalRate) ?? 0;
        if (critical <= 0 && Happens(monster.Record.crticalRate))
            critical = CriticalFactor;
        if (critical > 0)
            (damage, kind) = (RoundUp.LongShare(critical, damage), HitKind.Critical);

        if (monster.isLowAtk)
            damage = Lower(damage, byShare: 0.25f);
        if (attacker.attackType == V_Monster.Ranged)
            damage = Lower(damage, defender.curDownByRemoteDamageRate);
        if (attacker.attackType == V_Monster.Melee && attacker.IsBossOrElite())
            damage = Lower(damage, defender.curDownByLittleBossNearDamageRate);
        if (!isByBoss && PartsOfOneAttack(attacker) is > 1 and var parts)
            damage = (long)MathF.Ceiling(damage / parts);
        if (attacker.gb_is_low_atk_ing) // the attacker suffers from BuffKind.AttackDown
            damage = Lower(damage, byShare: 0.5f);
        if (!isByBoss)
        {
            if (Happens(defender.DodgeRate - monster.HitRate))
                kind = HitKind.Miss;
            if (Happens(defender.curBlockRate))
                kind = HitKind.BlockedByPlayersSide;
        }
        if (damage < 1)
            damage = Util.rndInt(scratch.Least, scratch.Most + 1);
        return new DamageObj(kind, damage);
    }

    /// <summary>
    /// The number by which the damage of each blow or shot is divided, since an attack can have several.
    /// </summary>
    private static float PartsOfOneAttack(V_Monster attacker) =>
        attacker.KindProfile?.attack_sp switch
        {
            MonsterSpecial.TwoBlows => 1.5f,
            _ when attacker.shootPoint2 != null => 1.5f,
            MonsterSpecial.ThreeBlows or MonsterSpecial.ThreeShots => 2.5f,
            _ => 1,
        };

    /// <summary>The damage of a boss's skill: a share of the player's health, or more when the boss is strong.</summary>
    /// <param name="healthShare">The share of the player's health; 0 = the share that the boss's present attack takes.</param>
    public static DamageObj clacMonsterAtkPlayerBySkill(V_Monster monster, float healthShare)
    {
        const float healthShareOfPlainBlow = 0.04f;
        var player = Registry.Player;
        float rate = healthShare == 0 ? monster.HealthShareOfPresentAttack() : healthShare;
        long blow = clacMonsterAtkPlayer(monster, isByBoss: true).damage;
        long damage = Math.Max(
            RoundUp.LongShare(rate, player.maxHp),
            (long)(rate * blow / healthShareOfPlainBlow)
        );
        damage = Lower(damage, player.curDownBySkillDamageRate);
        return new DamageObj(
            HitKind.Plain,
            damage < 1 ? Util.rndInt(2, 5) : damage,
            leastShareOfPlayersHealth: rate
        );
    }
}
