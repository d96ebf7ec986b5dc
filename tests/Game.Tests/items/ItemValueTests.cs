/*
 * Tests how an item's attack, defence, health and critical rate follow from its record, levels,
 * quality, affixes, accessories and gems. Most tests build an artificial piece with Gear, so that
 * its base values are round numbers chosen by the test, change one influence, and read the result
 * through Recomputed. Gem affixes, affix records, tools and kits have update methods of their own,
 * which the tests call after changing what these depend on. Tests that need real values take them
 * from the master data.
 */
namespace EmberWilds.Tests;

/// <remarks>The last number of an item's key is its rarity.</remarks>
public sealed class ItemValueTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Starts from a toolbox without affixes and overwrites its kind, rarity and subtype. The new
    /// EquipRecord has just the values that the caller passes, and whatever is left out is 0, so
    /// nothing else gets into the sums.
    /// </summary>
    private static CollectObj Gear(
        int kind,
        int rarity,
        int atk = 0,
        int def = 0,
        int hp = 0,
        int subType = 0,
        float critical = 0
    )
    {
        var item = new CollectObj(ItemKey.Toolbox, 1, withoutAffixes: true);
        (item.Record.type, item.Record.rarity, item.Record.subType) = (kind, rarity, subType);
        item.EquipRecord = new GDEEquipRootData
        {
            atk = atk,
            def = def,
            hp = hp,
            crticalRate_float = critical,
        };
        return item;
    }

    /// <summary>
    /// Attack, Defence and Health are results that Recompute stores, so it has to run after the
    /// item was changed and before they are read.
    /// </summary>
    private static (int Attack, int Defence, int Health) Recomputed(CollectObj item)
    {
        item.Recompute();
        return (item.Attack, item.Defence, item.Health);
    }

    [Fact]
    public void A_plain_piece_has_the_values_of_its_record_and_nothing_else()
    {
        Assert.Equal((100, 0, 0), Recomputed(Gear(ItemKind.Weapon, Rarity.Blue, atk: 100)));
        Assert.Equal(
            (100, 20, 300),
            Recomputed(Gear(ItemKind.Pet, Rarity.Orange, atk: 100, def: 20, hp: 300))
        );
    }

    [Fact]
    public void Each_level_of_a_wing_or_mech_part_adds_to_its_values()
    {
        var wing = Gear(ItemKind.Wing, Rarity.Gold, atk: 100, def: 100, subType: StatKind.Defence);
        wing.wing_level = 10;
        // This wing's main stat is defence, which gets all that a level adds. Attack gets only a fifth, and still rises
        // more, since levels add far more attack than defence
        Assert.Equal((100 + 58, 100 + 27, 0), Recomputed(wing));

        var part = Gear(ItemKind.MechPart, Rarity.Gold, atk: 100);
        (part.MechPartLevel, part.wing_level) = (10, 10);
        Assert.Equal(100 + 306, Recomputed(part).Attack);
    }

    /// <summary>
    /// Half of 101 is 50.5, which becomes 51. The sign tells whether the quality is known and has
    /// no effect on the values, so -0.5 and 0.5 give the same result.
    /// </summary>
    [Theory]
    // Quality → attack and critical rate, which are 101 and 0.1 at full quality
    [InlineData(0, 101, 0.1f)] // 0 stands for full quality
    [InlineData(-2, 101, 0.1f)] // below 0 the player hasn't been told the quality yet; -2 also stands for full quality
    [InlineData(-0.5f, 51, 0.12535f)]
    [InlineData(0.5f, 51, 0.12535f)]
    public void Orange_gear_of_less_than_full_quality_has_less_attack_but_a_higher_critical_rate(
        float quality,
        int attack,
        float critical
    )
    {
        var weapon = Gear(ItemKind.Weapon, Rarity.Orange, atk: 101, critical: 0.1f);
        weapon.OrangeQuality = quality;
        Recomputed(weapon);
        Assert.Equal(attack, weapon.Attack);
        Assert.Equal(critical, weapon.CriticalRate, 5);
    }

    [Fact]
    public void Affixes_stones_and_gems_add_up_before_they_raise_the_value()
    {
        var weapon = Gear(ItemKind.Weapon, Rarity.Orange, atk: 1000);
        // The shares are added: 0.25 from the affix and 0.55 from the accessory, whose 0.5 grows
        // by a tenth for its one star. That makes 0.8, or 800 of 1000. Applied one after the other
        // they would give about 938. The defence affix with its huge value shows that other kinds
        // are left out.
        weapon.Affix2 = new GDEEquipEpicRootData { type = AffixKind.OwnAttack, value1_float = 0.25f };
        weapon.Affix3 = new GDEEquipEpicRootData { type = AffixKind.OwnDefence, value1_float = 9 };
        weapon.SecondStone = new CollectObj("stone1_0_3", 1, withoutAffixes: true) { StarsOfAccessory = 1 };
        weapon.SecondStone.StoneRecord = new GDEStoneRootData { type = StoneKind.Attack, value1_float = 0.5f };
        Assert.Equal(1000 + 800, Recomputed(weapon).Attack);

        // The first affix acts on the first socket alone
        for (int i = 0; i < 3; i++)
        {
            // Green gems let one gem affix work, the first. The key gives another rarity, so it is
            // set on the record.
            weapon.Gems[i] = new CollectObj("rock1_0_1", 1, withoutAffixes: true);
            (weapon.Gems[i]!.Record.value1, weapon.Gems[i]!.Record.rarity) = (0.1f, Rarity.Green);
        }
        var first = GdeRootUtil.getRootData<GDERockEpicRootData>("rock_epic_1_1")!;
        Assert.Equal(GemAffix.FirstSocket, first.type);
        float raised = 0.8f + 0.1f * (1 + first.value1) + 0.1f + 0.1f;
        // Rounding to two decimals comes before Ceiling, because a tiny float error above a whole
        // number would otherwise add a full point. Recompute starts from the record's 1000 again,
        // so the 800 from before isn't counted twice.
        Assert.Equal(1000 + (int)Math.Ceiling(Math.Round(raised * 1000, 2)), Recomputed(weapon).Attack);
    }

    /// <summary>
    /// Green gives one affix, blue two, gold three and red five, whatever the rarer gems beside it
    /// are.
    /// </summary>
    [Theory]
    [InlineData(Rarity.Green, Rarity.Gold, Rarity.Red, 1)]
    [InlineData(Rarity.Blue, Rarity.Red, Rarity.Red, 2)]
    [InlineData(Rarity.Gold, Rarity.Orange, Rarity.Red, 3)]
    [InlineData(Rarity.Red, Rarity.Red, Rarity.Pink, 5)]
    public void The_least_rare_gem_decides_how_many_gem_affixes_work(int a, int b, int c, int active)
    {
        var weapon = Gear(ItemKind.Weapon, Rarity.Orange, atk: 1);
        var rarities = new[] { a, b, c };
        for (int i = 0; i < 3; i++)
            weapon.Gems[i] = new CollectObj($"rock1_0_{rarities[i]}", 1, withoutAffixes: true);
        weapon.updateRockEpic();
        Assert.Equal(active, weapon.ActiveGemAffixes.Count);
        // All three sockets must be filled. With one of them empty, no gem affix works, even if
        // the other two gems are red.
        weapon.Gems[1] = null;
        weapon.updateRockEpic();
        Assert.Empty(weapon.ActiveGemAffixes);
    }

    [Fact]
    public void The_value_of_tools_and_kits_depends_on_level_and_rarity()
    {
        // The two calls differ in what they return, but both add their experience. The total is
        // 501, so the first 500 points aren't used up.
        var saw = new CollectObj("bodyTool1_0_6", 1, withoutAffixes: true);
        Assert.True(
            saw.GainToolExperience(exp: 500, GdeRootUtil.getRootData<GDEBodyToolRootData>("bodyTool1_5")!)
        );
        Assert.False(
            saw.GainToolExperience(exp: 1, GdeRootUtil.getRootData<GDEBodyToolRootData>("bodyTool1_5")!)
        );
        Assert.Equivalent(
            new
            {
                curAtk = 739,
                curDef = 0,
                curHp = 0,
                myBodyToolExp = 501,
            },
            saw
        );

        // A red kit keeps the value of its record, and its lightning strikes ten enemies at once (value1_ps).
        var kit = new CollectObj("kit1_0_7", 1, withoutAffixes: true);
        // Share and text are noted before updateTrueKitBaseVal runs again. The constructor has
        // already prepared the kit, and a second run must neither raise the value again nor add
        // the ending to the text twice. The ending means "opens at level 36".
        float share = kit.KitRecord!.value1;
        string text = kit.Record.desc;
        kit.updateTrueKitBaseVal();
        Assert.Equal(
            (GdeRootUtil.getRootData<GDEBodyToolRootData>("kit1_1")!.value1, 10f),
            (share, kit.KitRecord.value1_ps)
        );
        Assert.Equal((share, text), (kit.KitRecord.value1, kit.Record.desc));
        Assert.EndsWith("（36级开启）", text);
    }

    [Theory]
    [InlineData(Rarity.Red, '2')]
    [InlineData(Rarity.Pink, '7')]
    public void Only_pink_gear_has_every_affix_at_its_best_level(int rarity, char level)
    {
        // Any affix of level 2 will do. FindAffixRecords looks up the key in epic1, and for pink
        // gear the last digit becomes 7 whatever was rolled.
        string rolled = GdeRootUtil.EquipEpicRoot.Keys.First(key => key.EndsWith("_2"));
        var item = Gear(ItemKind.Weapon, rarity);
        item.Record.epic1 = rolled;
        item.FindAffixRecords();
        Assert.Equal(rolled[..^1] + level, item.Affix1!.Key);
    }

    [Theory]
    // Subtype 1 is a blade, and 2 and 3 are guns. Each digit is a variant that the fourth gem affix can have
    [InlineData(ItemKind.Weapon, 1, "13")]
    [InlineData(ItemKind.Weapon, 2, "12")]
    [InlineData(ItemKind.Weapon, 3, "12")]
    [InlineData(ItemKind.Pet, 1, "123")]
    public void A_weapons_fourth_gem_affix_is_never_one_for_another_way_of_fighting(
        int kind,
        int subType,
        string ids
    )
    {
        var item = Gear(kind, Rarity.Red, subType: subType);
        // The sets are sorted, so joining them gives the variants in rising order. The third affix
        // serves as a comparison, since it can have all three variants on every weapon.
        SortedSet<int> third = [],
            fourth = [];
        // If three variants are equally likely, 60 rolls miss one of them less than once in ten
        // billion runs.
        for (int i = 0; i < 60; i++)
        {
            item.genRockEpic();
            third.Add(item.GemAffixVariants[2]);
            fourth.Add(item.GemAffixVariants[3]);
        }
        Assert.Equal(("123", ids), (string.Concat(third), string.Concat(fourth)));
    }
}
