namespace EmberWilds;

/// <summary>
/// What does nothing for whoever would wear it. Dots, lamps, cards, keys and warnings all ask here, so that none invites to what another calls idle.
/// </summary>
public static class Idle
{
    /// <summary>Stands behind an effect that is for the hero alone.</summary>
    public const string NotForFollowers = "（追随者无效）";

    /// <summary>The bonus for five pieces also brings attack speed, of which everybody has something.</summary>
    private const int AttackSpeedBonus = 2;

    /// <summary>Why a gem or an accessory is idle in a piece; null when it isn't.</summary>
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

    /// <summary>It does nothing at all there. One of the top rarity raises the wearer, too, whatever the piece.</summary>
    public static bool IsWhollyIn(CollectObj gear, CollectObj fitting) =>
        !RaisesWearer(fitting) && InSocket(gear, fitting) != null;

    /// <summary>The hero alone learns, searches and rages, and a boss's skill goes by his resistance.</summary>
    /// <param name="affixKind">An <see cref="AffixKind"/> or a <see cref="SuperAffix"/>.</param>
    public static bool IsAffixOfHero(int affixKind) =>
        affixKind
            is AffixKind.LessSkillDamage
                or AffixKind.Experience
                or AffixKind.Drops
                or AffixKind.RareDrops
                or SuperAffix.GainRage;

    /// <summary>Followers have neither the hero's four skills nor his luck in searches.</summary>
    /// <param name="coreKind">A <see cref="CoreKind"/>.</param>
    public static bool IsCoreOfHero(int coreKind) =>
        coreKind is (>= CoreKind.RageDamage and <= CoreKind.ShieldStrength) or CoreKind.InstantSearchChance;

    /// <summary>No effect of the core is for followers, nor any that it has absorbed or its stars have woken.</summary>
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

    /// <summary>Followers don't have the skills that some sets of gear improve. Who shoots strikes no blows, and the other way round.</summary>
    /// <param name="bonus">From 0: that of two, three and five pieces.</param>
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

    /// <summary>Nothing that the set gives is for him.</summary>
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

    /// <summary>They count in what the hero has on, and not in a pet.</summary>
    private static bool IsStoneOfGear(int stoneKind) => stoneKind is StoneKind.WiderFury or StoneKind.DropCoin;
}
