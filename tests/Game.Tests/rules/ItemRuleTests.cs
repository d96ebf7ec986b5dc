/*
 * Checks how ClacUtil makes items out of keys, scales the stats of gear and picks new affixes. A
 * key may leave its level or its kind open, and the record is completed from the player's level or
 * by chance when the copy is made. Tests of random choices repeat the call and compare the set of
 * results. The table of gear is static, so the test that adds a row to it relies on Dispose to
 * take it out again.
 */
namespace EmberWilds.Tests;

public sealed class ItemRuleTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose()
    {
        // Removes by prefix, which also catches rows that were derived from the test row under
        // another rarity. The keys are copied into a list first, so that the table isn't changed
        // while its keys are being read.
        foreach (
            string key in GdeRootUtil
                .EquipRoot.Keys.Where(k => k.StartsWith("eq_test", StringComparison.Ordinal))
                .ToList()
        )
            GdeRootUtil.EquipRoot.Remove(key);
        _game.Dispose();
    }

    /// <summary>
    /// Clothes go to the nearest step of five, so 27 gives 25 and 29 gives 30. The weapon shows
    /// that the level can also end up above the player's: 3 gives 10. A key that already has a
    /// level keeps it, even if the player is far above.
    /// </summary>
    [Theory]
    [InlineData(27, "hat_x_5", "hat_25_5")]
    [InlineData(29, "hat_x_5", "hat_30_5")]
    [InlineData(3, "ak1_x_6", "ak1_10_6")]
    [InlineData(240, "armor_x_7", "armor_240_7")]
    [InlineData(50, "hat_25_6", "hat_25_6")]
    public void Gear_without_a_level_gets_about_the_players_level(int level, string key, string made)
    {
        _game.Player.curLevel = level;
        var item = ClacUtil.CopyOfItemRecord(key);
        Assert.Equal((made, "eq_" + made, int.Parse(made[^1..])), (item.true_key, item.link_key, item.rarity));
    }

    /// <summary>
    /// A fourth number in the key names the set. Without it the set is still open, and the preview
    /// shows 0.
    /// </summary>
    [Theory]
    [InlineData("hat_50_7", 0)]
    [InlineData("hat_50_7_2", 2)]
    public void The_preview_of_a_piece_shows_its_set_only_if_the_set_is_certain(string key, int set) =>
        Assert.Equal(set, new CollectObj(key, 1).AsPromised().GearSet);

    /// <summary>
    /// The number before the x says how many kinds there are, and each must turn up within 100
    /// copies. Subtracting '0' turns the last character of the key into the rarity as a number.
    /// </summary>
    [Theory]
    [InlineData("kit_3x_5", "kit1_0_5 kit2_0_5 kit3_0_5")]
    [InlineData("wing_3x_6", "wing_1_6 wing_2_6 wing_3_6")]
    [InlineData("jijia_6x_7", "jijia1_1_7 jijia1_2_7 jijia1_3_7 jijia1_4_7 jijia1_5_7 jijia1_6_7")]
    public void A_key_that_names_only_a_family_can_give_each_kind_of_it(string key, string all)
    {
        var made = Enumerable.Range(0, 100).Select(_ => ClacUtil.CopyOfItemRecord(key)).ToList();
        Assert.Equal(all, string.Join(' ', made.Select(i => i.true_key).Distinct().Order()));
        Assert.All(made, item => Assert.Equal(key[^1] - '0', item.rarity));
    }

    [Fact]
    public void Changes_to_an_item_leave_the_master_record_alone()
    {
        // If the master record itself were returned, the new name would show up in the next copy.
        // An unknown key doesn't throw: it gives the tin and reports an error with the key in it,
        // which the test has to announce as expected.
        ClacUtil.CopyOfItemRecord(ItemKey.Biscuit).name = "mine";
        Assert.NotEqual("mine", ClacUtil.CopyOfItemRecord(ItemKey.Biscuit).name);
        Assert.Equal(ItemKey.MonsterTin, ClacUtil.CopyOfItemRecord("nothing_x_5").Key);
        _game.ExpectError("nothing_x_5");
    }

    [Theory]
    [InlineData(EquipType.Clothes, Rarity.Purple, false, 8, 1160, 110, 0.12f, 0.12f, 0.12f)]
    [InlineData(EquipType.Clothes, Rarity.Purple, true, 8, 1160, 110, 0.1f, 0.1f, 0.1f)]
    [InlineData(EquipType.Handgun, Rarity.Purple, false, 8, 1000, 100, 0.12f, 0.12f, 0.1f)]
    // A white weapon has no hit rate, and white and green ones have no critical damage.
    [InlineData(EquipType.Handgun, Rarity.White, false, 8, 1000, 100, 0, 0, 0.1f)]
    [InlineData(EquipType.Handgun, Rarity.Green, false, 8, 1000, 100, 0.101f, 0, 0.1f)]
    [InlineData(EquipType.Handgun, Rarity.White, true, 8, 1000, 100, 0.1f, 0.1f, 0.1f)]
    public void The_stats_of_gear_grow_with_its_rarity(
        int type,
        int rarity,
        bool keepsRatesOfTable,
        int attack,
        int health,
        int defence,
        float hit,
        float criticalDamage,
        float dodge
    )
    {
        // The table holds only the row for rarity 1, and the other rarities are worked out from
        // it. For purple clothes, health grows by 16 %, defence by 10 % and the rates from 0.1 to
        // 0.12. With keepsRatesOfTable the three rates stay at 0.1, but attack, health and defence
        // still grow.
        GdeRootUtil.EquipRoot["eq_test_10_1"] = new GDEEquipRootData
        {
            type = type,
            atk = 7,
            hp = 1000,
            def = 100,
            mingzhongRate_float = 0.1f,
            crticalDamageRate_float = 0.1f,
            shanbiRate_float = 0.1f,
        };
        var row = ClacUtil.ClacTrueEquipBaseData("eq_test_10_" + rarity, keepsRatesOfTable);
        // Only the four named members are compared, and the item key has lost its eq_ prefix.
        Assert.Equivalent(
            new
            {
                atk = attack,
                hp = health,
                def = defence,
                item_key = "test_10_" + rarity,
            },
            row
        );
        // The rates are products in single precision, so they are compared with a small tolerance.
        Assert.Equal(
            [hit, criticalDamage, dodge],
            [row.mingzhongRate_float, row.crticalDamageRate_float, row.shanbiRate_float],
            (a, b) => Math.Abs(a - b) < 1e-6f
        );
    }

    [Fact]
    public void A_breakthrough_adds_more_to_a_rarer_tool_or_kit()
    {
        // A red tool gains the full rate for each step, and a gold one a fifth of that. At step 0
        // there is no gain yet.
        const int redAtThird = 3 * Consts.body_tool_break_hp_grow_rate;
        Assert.Equal(
            (redAtThird / 5, 0, redAtThird),
            (
                ClacUtil.getBodyToolHpByBreak(step: 3, Rarity.Gold),
                ClacUtil.getBodyToolHpByBreak(step: 0, Rarity.Red),
                ClacUtil.getBodyToolHpByBreak(step: 3, Rarity.Red)
            )
        );
        // In single precision this is exactly 165, so it isn't rounded up to 166
        Assert.Equal(165, ClacUtil.getKitAtkByBreak(step: 3, Rarity.Purple));
    }

    /// <summary>
    /// Lists the different affixes that 200 rolls give to a handgun which already has the given
    /// ones. "0" means that a place is free.
    /// </summary>
    private string Affixes(int rarity, params string[] has) =>
        string.Join(
            ' ',
            Enumerable
                .Range(0, 200)
                .Select(_ =>
                    ClacUtil.genOneEpicP(
                        piece: EquipType.Handgun,
                        has.ElementAtOrDefault(0) ?? "0",
                        has.ElementAtOrDefault(1) ?? "0",
                        exclude3: "0",
                        rarity
                    )
                )
                .Distinct()
                .Order()
        );

    /// <summary>An affix's key ends with its level: 2 on gold gear, 7 on red.</summary>
    [Fact]
    public void A_piece_gains_only_affixes_that_it_does_not_have_yet()
    {
        // The rates are weights, so Hit comes up about three times as often as each of the others,
        // but only the set of results is checked here.
        _game.Player.epicRateForGun =
        [
            new() { type = AffixKind.Critical, get_rate = 1 },
            new() { type = AffixKind.Hit, get_rate = 3 },
            new() { type = AffixKind.Dodge, get_rate = 1 },
        ];
        Assert.Equal(
            $"epic_{AffixKind.Critical}_2 epic_{AffixKind.Hit}_2 epic_{AffixKind.Dodge}_2",
            Affixes(Rarity.Gold)
        );
        // An affix is excluded by its kind and not by its whole key: Critical at level 1 also
        // rules out Critical at level 7. Once Hit is taken from the list as well, no kind is left
        // and no affix comes back.
        Assert.Equal(
            $"epic_{AffixKind.Hit}_7",
            Affixes(Rarity.Red, $"epic_{AffixKind.Critical}_1", $"epic_{AffixKind.Dodge}_4")
        );
        _game.Player.epicRateForGun.RemoveAt(1);
        Assert.Equal("", Affixes(Rarity.Purple, $"epic_{AffixKind.Critical}_1", $"epic_{AffixKind.Dodge}_4"));
    }

    [Fact]
    public void An_axe_never_gets_the_super_affix_for_bleeding()
    {
        // Both affixes have the same weight, so 40 rolls without bleeding can't be luck. The light
        // sword below then shows that bleeding is ruled out only by the family: with the other
        // affix excluded it is the one choice left, and a single roll is enough.
        _game.Player.s_epicRateForNear =
        [
            new() { type = SuperAffix.Bleeding, get_rate = 1 },
            new() { type = SuperAffix.BoneBreaker, get_rate = 1 },
        ];
        Assert.All(
            Enumerable.Range(0, 40),
            _ =>
                Assert.Equal(
                    $"epic_{SuperAffix.BoneBreaker}_4",
                    ClacUtil.genOneSuperEpicP(
                        piece: EquipType.Melee,
                        exclude1: "0",
                        exclude2: "0",
                        equipRarity: Rarity.Orange,
                        weaponFamily: WeaponFamily.Axe // an axe makes its target bleed anyway
                    )
                )
        );
        Assert.Equal(
            $"epic_{SuperAffix.Bleeding}_7",
            ClacUtil.genOneSuperEpicP(
                piece: EquipType.Melee,
                $"epic_{SuperAffix.BoneBreaker}_1",
                exclude2: "0",
                equipRarity: Rarity.Pink,
                weaponFamily: WeaponFamily.LightSword
            )
        );
    }
}
