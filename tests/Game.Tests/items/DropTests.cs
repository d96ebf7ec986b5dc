/*
 * Checks what DropSerObj rolls from a row of the drop table, and what items give back when they
 * are dismantled. Row puts a row with a predictable result into the shared DropRoot; the
 * constructor of DropSerObj looks the key up, rolls, and leaves the result in Things, which Names
 * turns into text. Modes that are set in Registry, such as survival or the world boss, can replace
 * the row altogether. Dispose removes the added rows, so that no other test finds them.
 */
namespace EmberWilds.Tests;

public sealed class DropTests : IDisposable
{
    private readonly TestGame _game = new();

    public DropTests()
    {
        SaveUtil.WriteRecord("p_c_itemList", $"{ItemKey.Biscuit}*1");
        _game.Player.cur_map_id = MapId.Camp;
        _game.Player.Bag = new PlayerItemListObj();
        Registry.Account = new SysObj { skinService = new() };
    }

    public void Dispose()
    {
        GdeRootUtil.DropRoot.Remove("test");
        GdeRootUtil.DropRoot.Remove("h1m2_gb_boss");
        _game.Dispose();
    }

    private static string[] Names(DropSerObj drop) => [.. drop.Things.Select(i => $"{i.Key}*{i.count}")];

    /// <summary>
    /// Only rate7 has a weight, and in it only wood has a chance, so the three rolls of drop_times
    /// bring wood each time. The returned row is the object in the table, so a test can change it
    /// before it creates a DropSerObj.
    /// </summary>
    private static GDEDropRootData Row(string key = "test") =>
        // In rate7_in each entry is: chance | item
        GdeRootUtil.DropRoot[key] = new GDEDropRootData
        {
            Key = key,
            drop_times = "3,3",
            rate7 = 5,
            rate7_in = $"5|{ItemKey.Wood},0|{ItemKey.Gravel}",
            speical_drop1 = "0",
            speical_drop2 = "0",
            speical_drop3 = "0",
            speical_drop4 = "0",
            speical_drop5 = "0",
        };

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("drop_null")]
    public void Without_the_key_of_a_row_nothing_drops(string? key) =>
        Assert.Empty(new DropSerObj(key).Things);

    [Fact]
    public void A_row_rolls_its_categories_and_adds_its_special_drops_in_front()
    {
        // Each special drop goes to the front of the list, so the second one, the box, ends up
        // before the first.
        var row = Row();
        (row.speical_drop1, row.speical_drop2) = (
            $"{ItemKey.Coins}|7",
            $"drop_once_abc123_{ItemKey.WhiteStoneBox}|2"
        );
        Assert.Equal(
            [
                $"{ItemKey.WhiteStoneBox}*2",
                $"{ItemKey.Coins}*7",
                $"{ItemKey.Wood}*1",
                $"{ItemKey.Wood}*1",
                $"{ItemKey.Wood}*1",
            ],
            Names(new DropSerObj("test"))
        );
        // The box drops only once for each player, the coins each time
        Assert.Equal([$"{ItemKey.Coins}*7", $"{ItemKey.Wood}*1"], Names(new DropSerObj("test"))[..2]);

        (row.rate1, row.rate7) = (20, 0);
        // With rate7 at 0 all the rolls find nothing, and the coins still drop, because special
        // drops don't depend on the rolls.
        Assert.Equal(
            [$"{ItemKey.Coins}*7"],
            Names(new DropSerObj("test", difficultyOrVariant: Difficulty.Hard))
        );
        row.rate7 = 1E-6f;
        _game.Player.curDropItemRate = 1; // rate1 is the weight of finding nothing, and with this bonus it no longer counts
        Assert.Equal(4, new DropSerObj("test", difficultyOrVariant: Difficulty.Hard).Things.Count);
    }

    [Fact]
    public void A_skin_of_the_craftsmans_bench_brings_more_gear()
    {
        const int Gear = DropBand.Gear;
        Row().rate5 = 5;
        var drop = new DropSerObj("test");
        // The rate is read before the skin is worn and again from the same drop, so getOneRate has
        // to take the skin into account at each call.
        var (plain, skins) = (drop.getOneRate(Gear), Registry.Account.Skins);
        skins.Wear(skins.getSkinListByGroup(SkinGroup.Craftsman)[^1]);
        Assert.True(drop.getOneRate(Gear) > plain);
    }

    [Fact]
    public void The_table_can_give_a_range_for_the_number_of_dropped_items()
    {
        Row().speical_drop1 = $"{ItemKey.WhiteStoneBox}|2~5";
        // Both ends of the range belong to it. If the four counts are equally likely, the chance
        // that 80 draws miss one is about 4 * 0.75^80, less than one in a billion.
        var counts = Enumerable
            .Range(0, 80)
            .Select(_ => new DropSerObj("test", difficultyOrVariant: Difficulty.Hard).Things[0].count)
            .ToHashSet();
        Assert.Equal([2, 3, 4, 5], counts.Order());
    }

    [Fact]
    public void Extra_drops_can_be_added_to_the_rolled_ones_or_replace_them()
    {
        Row();
        // "drop_key_" names another row that drops items, and "null_other" leaves out the random items of the first row.
        var other = new DropSerObj(
            "nothing",
            difficultyOrVariant: Difficulty.Hard,
            extrasOrOtherRow: "drop_key_test"
        );
        // The name after "drop_key_" takes the place of the first key, and no extras remain, which
        // ExtraDrops shows as the word "null".
        Assert.Equal(("test", "null", 3), (other.data_key, other.ExtraDrops, other.Things.Count));
        // Extras are written as item,count and are put in front one by one, so the last in the
        // text comes first in the list.
        Assert.Equal(
            [$"{ItemKey.Painkiller}*1", $"{ItemKey.Bandage}*4"],
            Names(
                new DropSerObj(
                    "test",
                    difficultyOrVariant: Difficulty.Hard,
                    extrasOrOtherRow: $"null_other,0|{ItemKey.Bandage},4|{ItemKey.Painkiller},1"
                )
            )
        );
        Assert.Equal(
            [$"{ItemKey.Bandage}*4", $"{ItemKey.Wood}*1"],
            Names(
                new DropSerObj(
                    "test",
                    difficultyOrVariant: Difficulty.Hard,
                    extrasOrOtherRow: $"{ItemKey.Bandage},4"
                )
            )[..2]
        );
    }

    [Fact]
    public void A_big_boss_also_drops_things_of_its_chapter_and_of_the_players_level()
    {
        // Without random rolls, and with special drops of "0", only the things of the chapter and
        // the level are left in the result.
        Row("h1m2_gb_boss").drop_times = "0,0";
        var chapter = GdeRootUtil.getRootData<GDEChapterRootData>("chapter_1_2")!;
        var level = _game.Player.Record;
        string[] texts =
        [
            chapter.s_item_1,
            chapter.s_item_2,
            chapter.s_item_3,
            chapter.s_item_4,
            chapter.s_item_5,
            level.drop_for_boss_1,
            level.drop_for_boss_2,
            level.drop_for_boss_3,
            level.drop_for_big_boss_1,
            level.drop_for_big_boss_2,
        ];
        // An entry that drops once starts with "drop_once_", a mark and an underscore. Both are
        // cut off by length, which fits only marks of six characters, and the count after | goes
        // as well.
        string[] keys =
        [
            .. texts
                .Where(t => t != "0" && !t.Contains("part_")) // "0" means nothing, and parts don't drop
                .Select(t => (t.StartsWith("drop_once_") ? t["drop_once_abc123_".Length..] : t).Split('|')[0]),
        ];
        // If the tables named nothing, the comparison below would pass with two empty lists.
        Assert.NotEmpty(keys);
        var drop = new DropSerObj("h1m2_gb_boss");
        Assert.Equal((true, false), (drop.isBigBoss, drop.IsElite));
        Assert.Equal(keys.Order(), drop.Things.Select(i => i.Key).Order());
    }

    [Fact]
    public void The_gear_that_drops_in_survival_suits_the_island()
    {
        Registry.IsInSurvival = true;
        Registry.SurvivalIsland = 0;
        Assert.Empty(new DropSerObj("test").Things);
        // Piece and rarity are random, so the patterns are tried 30 times. The levels fit steps of
        // 40 for each pair of islands: island 3 is in the second pair and gives 80, island 8 is in
        // the fourth and gives 160.
        for (int i = 0; i < 30; i++)
        {
            Registry.SurvivalIsland = 3;
            // Two islands share a level of gear
            Assert.Matches(
                "^(usp|ak|near)[1-7]_80_[4-7]$",
                new DropSerObj("x_gb_little_boss").Things.Single().Key
            );
            // The registry still names island 3 here, so 160 shows that the argument 8 decides.
            Assert.Matches(
                "^(clothes|shose|pants|hat|armor)_160_[4-7]$",
                // In a sweep, the difficulty is the number of the island
                new DropSerObj("rush_live_chapter", difficultyOrVariant: 8)
                    .Things.Single()
                    .Key
            );
            // Island 12, in the sixth pair, would reach 240, but the gear stays at 200, and its
            // rarity starts at 5 instead of 4.
            Registry.SurvivalIsland = 12;
            Assert.Matches("_200_[5-7]$", new DropSerObj("x_gb_little_boss").Things.Single().Key);
        }
    }

    [Fact]
    public void The_reward_box_of_each_mode_has_its_own_loot()
    {
        Registry.ForestDayInFight = 2;
        Assert.Equal(
            [$"{ItemKey.FollowerAdvance}*10", .. Enumerable.Repeat($"{ItemKey.Electronics}*2", 12)],
            Names(new DropSerObj("lin_di_reward_box", extrasOrOtherRow: "pay"))
        );

        (Registry.Account.MutantRarity, Registry.Account.MutantRewardFactor) = (Rarity.Gold, 3);
        Assert.Equal(
            [
                $"{ItemKey.Coins}*1000",
                .. Enumerable.Repeat($"{ItemKey.WhiteCoreBox}*3", 3),
                $"{ItemKey.GreenCoreBox}*3",
            ],
            Names(new DropSerObj("core_battle_reward_box"))
        );

        Registry.IsInWorldBossFight = true;
        Assert.Equal(Enumerable.Repeat($"{ItemKey.Coins}*30", 3), Names(new DropSerObj("test")));
        // The world boss flag is still on, and yet the key of this box brings ten things instead
        // of the three lots of coins.
        Assert.Equal(10, new DropSerObj("cai_hong_reward_box").Things.Count);
    }

    [Theory]
    [InlineData("bodyTool1_0_5", $"{ItemKey.BodyToolFood}*2", 4)]
    [InlineData("kit1_0_5", $"{ItemKey.KitFood}*2,kit1_0_1*1,kit1_0_1*1", 4)]
    public void Dismantling_gives_back_experience_and_copies(string key, string parts, int copies)
    {
        // Both kinds of progress are set, but each item pays back only its own: the body tool
        // gives no kit food, and the kit no body tool food.
        var tool = new CollectObj(key, 1, withoutAffixes: true)
        {
            BodyToolExperience = 250,
            body_tool_step = 2,
            KitExperience = 245,
            kit_step = 2,
        };
        var bag = _game.Player.Bag;
        tool.resolveItem(callerRedrawsBag: true);
        Assert.Equal(copies, bag.getItemCount(key, isStack: false));
        var gained = bag.Items.Where(i => i.Key != key && i.Key != ItemKey.Biscuit);
        // The gains are sorted in descending order, so the parts in the test data have to be
        // written in that order too.
        Assert.Equal(parts.Split(','), gained.Select(i => $"{i.Key}*{i.count}").OrderDescending());
    }

    [Fact]
    public void Dismantling_gives_a_fixed_number_of_parts_for_each_item()
    {
        // The experience becomes 3 parts for 100 each and 1 for 85; the last 14 are too few for
        // another part and are lost.
        Assert.Equal(
            [new(ItemKey.EmberMechFood, 3), new(ItemKey.FineMechFood, 1)],
            DismantleYield.MechPart(experience: 3 * 100 + 85 + 14, step: 0)
        );
        Assert.Equal([new(ItemKey.WingCraft, 50)], DismantleYield.FreshWing(Rarity.Red));
        Assert.Equal(
            $"{ItemKey.RedStoneBox}*1 {ItemKey.OrangeStoneBox}*1 {ItemKey.OrangeStoneBox}*1 {ItemKey.GoldStoneBox}*1 {ItemKey.GoldStoneBox}*1 {ItemKey.OrangeStoneBox}*3 {ItemKey.RedStoneBox}*6",
            string.Join(' ', DismantleYield.Stone(breakLevel: 5).Select(p => $"{p.Key}*{p.Count}"))
        );
        Assert.Null(DismantleYield.GearRecipe(level: 15, Rarity.Orange));
        // 29 / 10 gives recipe 2, while 230 / 10 would be 23 and is held at 19.
        Assert.Equal(
            // Each ten levels have a recipe of their own, and the last recipe serves from level 190 on
            ("make_equip_group_2", "make_equip_group_19"),
            (
                DismantleYield.GearRecipe(level: 29, Rarity.Gold),
                DismantleYield.GearRecipe(level: 230, Rarity.Orange)
            )
        );
    }

    [Fact]
    public void Only_gear_that_nobody_wants_is_dismantled_automatically()
    {
        var gun = new CollectObj("ak1_10_4", 1, withoutAffixes: true);
        _game.Player.curLevel = 9;
        // The gun is of level 10 and rarity 4, the player of level 9. It is spared first because
        // its level is higher, then because its rarity is above blue, and then because it is
        // locked.
        Assert.False(gun.checkByAutoResolve(sparesHigherLevels: true, highestRarity: Rarity.Purple));
        Assert.False(gun.checkByAutoResolve(sparesHigherLevels: false, highestRarity: Rarity.Blue));
        gun.IsLocked = true;
        Assert.False(gun.checkByAutoResolve(sparesHigherLevels: false, highestRarity: Rarity.Purple));
        gun.IsLocked = false;
        Assert.True(gun.checkByAutoResolve(sparesHigherLevels: false, highestRarity: Rarity.Purple));
        const int coins = 40,
            materials = 3;
        // These are the yields of one gun, so the refused calls before must not have paid out
        // anything.
        Assert.Equal((coins, materials), (_game.Player.Bag.CoinsHeld, _game.Player.Bag.Items[1].count));
        Assert.False(
            new CollectObj(PetKey.First, 1, withoutAffixes: true).checkByAutoResolve(
                sparesHigherLevels: false,
                highestRarity: Rarity.Red
            )
        );
    }

    [Theory]
    [InlineData(5, "test", false, false)]
    [InlineData(5, "h1m2_gb_boss", false, true)]
    [InlineData(6, "test", true, true)]
    public void Beginners_find_no_weapons_and_get_rare_gear_only_from_a_big_boss(
        int level,
        string key,
        bool weapons,
        bool rare
    )
    {
        const int gear = DropBand.Gear;
        Row(key);
        _game.Player.curLevel = level;
        var drop = new DropSerObj(key);
        // Gathers what the gear category can give in 40 calls, without entries that have a chance
        // of 0. A null from getRateInside counts as an empty list. Rare means any rarity but 2 in
        // the check below.
        string[] possible =
        [
            .. Enumerable
                .Range(0, 40)
                .SelectMany(_ => drop.getRateInside(gear) ?? [])
                .Where(entry => !entry.StartsWith("0|")),
        ];
        // The keys of weapons contain "wpGroup_", and the last number of a key is the rarity
        Assert.Equal(
            (weapons, rare),
            (possible.Any(e => e.Contains("wpGroup_")), possible.Any(e => !e.EndsWith("_2")))
        );
    }
}
