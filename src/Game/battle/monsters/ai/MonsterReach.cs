/*
 * Tells how near a target must be before a monster starts its next attack; MonsterSeek asks for
 * this once, when it starts to walk. OfNextAttack settles flowers first, then monsters without an
 * order of attacks, then forts. For the rest it looks up the present entry among the skills that
 * bosses and elites share, and only if there is none does it fall back on the monster's own
 * attack. The class keeps no state, so an answer depends only on the monster and its entry at that
 * moment.
 */
using Kind = EmberWilds.Monster_All_Pb;
using Skill = EmberWilds.MonsterSkill;

namespace EmberWilds;

/// <summary>The distance to the target at which a monster begins an attack.</summary>
public static class MonsterReach
{
    /// <summary>In a boss's order of attacks, the entry for a plain attack.</summary>
    public const string PlainAttack = "atk";

    public const string AttackLikeOrdinaryMonster = "atk_n";

    private const float Summoning = 3.2f,
        RangedBoss = 3,
        Flower = 4,
        BossFlower = 6,
        Fort = 11;

    /// <summary>How near the target must be for the monster's next attack, in world units.</summary>
    public static float OfNextAttack(V_Monster monster)
    {
        var kind = monster.Kind;
        if (kind == Kind.flower)
            return monster.IsBossOrElite() ? BossFlower : Flower;
        if (!monster.FollowsAttackOrder)
        {
            // A summoner uses the longer fixed distance only while is_spawn_for_sp is false;
            // otherwise the range in its profile counts, which must be loaded by then.
            bool willSummon = monster is { Special: MonsterSpecial.Summons, is_spawn_for_sp: false };
            return willSummon ? Summoning : monster.KindProfile!.attack_range;
        }
        if (kind == Kind.fort)
            return Fort;
        string entry = monster.PresentAttack();
        // Strictly less than half: with 100 at most, 49 counts as wounded and 50 does not. Only
        // the reach of HealWhole depends on it, 3 instead of 0.8.
        bool isWounded = monster.Stats.curHp * 2 < monster.Stats.maxHp;
        return OfSharedSkill(entry, isWounded) ?? OfOwnAttack(monster, entry);
    }

    /// <summary>
    /// Skips the shared skills and the special cases for flowers and forts.
    /// </summary>
    public static float OfPlainAttack(V_Monster monster) => OfOwnAttack(monster, PlainAttack);

    /// <summary>The reach of a skill, if it is the same for all bosses and elites; null for other attacks.</summary>
    public static float? OfSharedSkill(string entry, bool isWounded) =>
        Skill.Of(entry) switch
        {
            Skill.Summon or Skill.Pull => 5,
            Skill.Spit
            or Skill.PoisonBalls
            or Skill.FireBalls
            or Skill.LightningBalls
            or Skill.Volley
            or Skill.IceBalls => 3,
            Skill.WindBlades
            or Skill.StunningBalls
            or Skill.SecondAttack
            or Skill.SecondAttackWithVolley
            or Skill.Guard => 3,
            Skill.BlackPools or Skill.FirePools or Skill.Swarms or Skill.MissileStrikes or Skill.PoisonDrops =>
                2.5f,
            Skill.Webs or Skill.LittleLightningChain or Skill.StunningPools or Skill.Curses => 2.5f,
            Skill.HealWhole => isWounded ? 3 : 0.8f,
            Skill.FireBreath => 1.3f,
            Skill.Claws or Skill.Bites or Skill.LightningRows => 1.5f,
            _ => null,
        };

    /// <summary>
    /// The pairs with a skill must stay above those that take any entry, because the first match
    /// wins: boss7 gets 7 for MissileSalvo but 1.3 for an entry not named here. A kind without a
    /// line of its own gets 1.
    /// </summary>
    public static float OfBigBoss(Kind kind, string entry) =>
        (kind, Skill.Of(entry)) switch
        {
            (Kind.boss1, Skill.Slam) => 6.5f,
            (Kind.boss2 or Kind.boss6, Skill.Charge) => 7,
            (Kind.boss4, Skill.Drop or Skill.BeetleDrop) => 3,
            (Kind.boss6, Skill.LifeDrain) => 4,
            (Kind.boss7, Skill.MissileSalvo) => 7,
            (Kind.boss7, Skill.LightningChain or Skill.MissileRain) => 3,
            (Kind.boss8, Skill.Whirlwind or Skill.SummonOne) => 5,
            (Kind.boss8, Skill.ThrownDoors) => 3,
            (Kind.boss9, Skill.GuardAndSummon or Skill.RollingRun) => 3,
            (Kind.boss11, Skill.LifeDrain) => 7,
            (Kind.boss11, Skill.NearBursts or Skill.TriangleBalls or Skill.LightBolts) => 3,
            (Kind.boss1 or Kind.boss2 or Kind.boss4 or Kind.boss6, _) => 1.5f,
            (Kind.boss7 or Kind.boss8 or Kind.boss11, _) => 1.3f,
            (Kind.boss3, _) => 1.1f,
            (Kind.boss5, _) => 0.9f,
            (Kind.boss9, _) => 2.5f,
            _ => 1,
        };

    private static float OfOwnAttack(V_Monster monster, string entry)
    {
        // Comes before the table, so a ranged boss has a reach of 3 whatever its entry is. The
        // table thus serves only big bosses that aren't ranged; other monsters use their profile.
        if (monster.IsBossOrElite() && monster.attackType == V_Monster.Ranged)
            return RangedBoss;
        return monster.isBigBoss() ? OfBigBoss(monster.Kind, entry) : monster.KindProfile!.attack_range;
    }
}
