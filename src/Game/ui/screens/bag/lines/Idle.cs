namespace EmberWilds;

/// <summary>Tells which gems, affixes, cores and sets do nothing for a wearer.</summary>
public static class Idle
{
    public const string NotForFollowers = "（追随者无效）";

    /// <summary>The number, from 0, of a gear set's bonus for five pieces.</summary>
    private const int AttackSpeedBonus = 2;

    /// <summary>Returns why a gem or an accessory does nothing in this item; null when it does something.</summary>
    public static string? InSocket(CollectObj gear, CollectObj fitting)
    {
        var stone = fitting.StoneRecord;
        int stat = stone == null ? GemMerge.StatOf(fitting.Record) : StatGrowth.RaisedBy(stone.type);
        if (stat != 0)
            return gear.HasStat(stat) ? null : WithoutStat(stat, RaisesWearer(fitting));
        if (stone == null)
            return null;
        if (StoneRules.LacksWeapon(gear, fitting))
            return StoneRules.OnlyForWeapons;
        return Wearer.IsForFollower(gear) && IsStoneOfHero(stone.type) ? "追随者用不上这项效果"
            : gear.Record.type == ItemKind.Pet && IsStoneOfGear(stone.type) ? "宠物用不上这项效果"
            : null;
    }

    /// <summary>Whether the gem or accessory does nothing at all in this item.</summary>
    public static bool IsWhollyIn(CollectObj gear, CollectObj fitting) =>
        !RaisesWearer(fitting) && InSocket(gear, fitting) != null;

    /// <summary>Whether the affix does nothing for followers.</summary>
    /// <param name="affixKind">An <see cref="AffixKind"/> or a <see cref="SuperAffix"/>.</param>
    public static bool IsAffixOfHero(int affixKind) =>
        affixKind
            is AffixKind.LessSkillDamage
                or AffixKind.Experience
                or AffixKind.Drops
                or AffixKind.RareDrops
                or SuperAffix.GainRage;

    /// <summary>Whether a core of this kind does nothing for followers.</summary>
    /// <param name="coreKind">A <see cref="CoreKind"/>.</param>
    public static bool IsCoreOfHero(int coreKind) =>
        coreKind is (>= CoreKind.RageDamage and <= CoreKind.ShieldStrength) or CoreKind.InstantSearchChance;

    public static bool IsCoreOfHero(CollectObj core) =>
        new[]
        {
            core.CoreRecord,
            core.AbsorbedCore1,
            core.AbsorbedCore2,
            core.AbsorbedCore3,
            core.AbsorbedCore4,
        }
            .Concat(core.CoreAffixes)
            .All(effect => effect == null || IsCoreOfHero(effect.type));

    /// <summary>Whether a bonus of the set does nothing for the follower.</summary>
    /// <param name="bonus">0 for the bonus of two pieces, 1 for three, 2 for five.</param>
    public static bool IsSetBonusFor(FollowerFightObj? follower, int set, int bonus)
    {
        bool shoots = follower?.Who != FollowerFight_All_Pb.Farmer;
        return (set, bonus) switch
        {
            (GearSetKind.LandMine or GearSetKind.Fury, _) => true,
            (GearSetKind.Gun, < AttackSpeedBonus) => !shoots,
            (GearSetKind.BladeAndShield, 0) => true,
            (GearSetKind.BladeAndShield, < AttackSpeedBonus) => shoots,
            _ => false,
        };
    }

    public static bool IsSetFor(FollowerFightObj? follower, int set) =>
        Enumerable.Range(0, count: 3).All(bonus => IsSetBonusFor(follower, set, bonus));

    private static bool RaisesWearer(CollectObj fitting) => fitting.Record.rarity == Rarity.Pink;

    private static string WithoutStat(int stat, bool raisesWearer) =>
        LangUtil.getStr(
            raisesWearer ? "它没有{0}属性，只有角色加成起作用" : "它没有{0}属性，这项加成不起作用",
            LangUtil.getBasePNameByType(stat)
        );

    private static bool IsStoneOfHero(int stoneKind) =>
        stoneKind is (>= StoneKind.ResetAllSkills and <= StoneKind.ResetShield) or StoneKind.InstantSearch
        || IsStoneOfGear(stoneKind);

    /// <summary>Whether the accessory works only in what the hero wears, and not in a pet.</summary>
    private static bool IsStoneOfGear(int stoneKind) => stoneKind is StoneKind.WiderFury or StoneKind.DropCoin;
}
