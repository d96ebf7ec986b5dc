namespace EmberWilds;

/// <summary>
/// What does nothing for whoever would wear it. Dots, lamps, cards, keys and warnings all ask here, so that none invites to what another calls idle.
/// </summary>
public static class Idle
{
    /// <summary>Stands behind an effect that is for the hero alone.</summary>
    public const string NotForFollowers = "（追随者无效）";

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

    /// <summary>Sets of gear that improve the hero's own skills do nothing on a follower.</summary>
    /// <param name="bonus">From 0: that of two, three and five pieces.</param>
    public static bool IsSetBonusOfHero(int set, int bonus) =>
        set switch
        {
            GearSetKind.LandMine or GearSetKind.Fury => true,
            GearSetKind.BladeAndShield => bonus == 0,
            _ => false,
        };

    /// <summary>Whether nothing that the set gives is for followers.</summary>
    public static bool IsSetOfHero(int set) =>
        IsSetBonusOfHero(set, bonus: 0) && IsSetBonusOfHero(set, bonus: 1);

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
