/*
 * Checks which item keys DropUtil can roll for drops, boxes and merges, and how results rolled in
 * advance are kept in saved queues. Rolls are random, so All gathers the different results of many
 * rolls, and a test compares the whole set or checks each key in it. The queue tests write and
 * read the records through SaveUtil: a record holds queues separated by |, and a queue holds
 * entries separated by commas. BeginQueues fills these records, and NextRolled takes the first
 * entry out of one queue. The constructor gives each case a new account and an empty bag.
 */
namespace EmberWilds.Tests;

/// <remarks>Keys of gear name the kind, the level and the rarity. The keys of other items have 0 for the level.</remarks>
public sealed class DropRuleTests : IDisposable
{
    private readonly TestGame _game = new();

    public DropRuleTests()
    {
        Registry.Account = new SysObj();
        _game.Player.Bag = new PlayerItemListObj();
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Returns the different results in ordinal order, so expected lists must be written in that
    /// order too. A result with a chance of 1 % is missing from 600 rolls about once in 400 runs,
    /// so rarer ones shouldn't be expected here.
    /// </summary>
    private static string All(Func<string> roll) =>
        string.Join(
            ' ',
            Enumerable.Range(0, 600).Select(_ => roll()).Distinct().Order(StringComparer.Ordinal)
        );

    /// <summary>The game drops pieces whose levels are near the player's.</summary>
    [Theory]
    [InlineData(3, "clothes_1_5 pants_3_5 shose_2_5")]
    [InlineData(7, "armor_5_5 armor_7_5 clothes_5_5 hat_5_5 hat_8_5 pants_5_5 shose_5_5")]
    [InlineData(
        12,
        "armor_10_5 clothes_10_5 clothes_11_5 hat_10_5 pants_10_5 pants_13_5 shose_10_5 shose_12_5"
    )]
    [InlineData(240, "armor_240_5 clothes_240_5 hat_240_5 pants_240_5 shose_240_5")]
    public void Dropped_clothes_have_a_level_near_the_players(int level, string expected)
    {
        _game.Player.curLevel = level;
        // The whole set is compared, so a piece that is missing fails the case just as one too
        // many does.
        Assert.Equal(expected, All(() => DropUtil.dropOneEquip(Rarity.Gold)));
    }

    /// <summary>
    /// The levels may lie on either side of the player's: at level 15 they run from 13 to 17. Not
    /// each family has a weapon near each level, so at level 9 no near weapon turns up.
    /// </summary>
    [Theory]
    [InlineData(3, "ak1_1_5 near1_1_5 usp1_1_5")]
    [InlineData(9, "ak1_5_5 usp1_5_5")]
    [InlineData(15, "ak1_16_5 ak3_13_5 near1_15_5 near2_15_5 usp2_14_5 usp3_17_5")]
    public void Dropped_weapons_have_a_level_near_the_players(int level, string expected)
    {
        _game.Player.curLevel = level;
        Assert.Equal(expected, All(() => DropUtil.dropOneWeapon(Rarity.Gold, suitsDifficulty: false)));
    }

    [Fact]
    public void Special_weapons_drop_at_every_level()
    {
        foreach (int level in (int[])[1, 4, 9, 33, 238, 240])
        {
            _game.Player.curLevel = level;
            for (int i = 0; i < 50; i++)
            {
                // CopyOfItemRecord answers an unknown key with the tin, so any other key proves
                // that the rolled weapon really exists. The levels include both ends, 1 and 240,
                // where a search around the player's level could easily find nothing.
                Assert.NotEqual(
                    ItemKey.MonsterTin,
                    ClacUtil.CopyOfItemRecord(DropUtil.dropOneWeaponGuangJian(Rarity.Orange)).Key
                );
                Assert.NotEqual(
                    ItemKey.MonsterTin,
                    ClacUtil.CopyOfItemRecord(DropUtil.DropSpecialWeapon(Rarity.Red)).Key
                );
            }
        }
    }

    /// <summary>
    /// Although the player has level 100 and red gear is asked for, the old chapter gives levels
    /// from 31 to 35, around the 33 noted for the first difficulty, and lowers the rarity to 4. In
    /// the shelter the same call keeps the red rarity, 7.
    /// </summary>
    [Fact]
    public void An_old_chapter_drops_gear_of_its_own_difficulty()
    {
        (_game.Player.curLevel, _game.Player.curDifficult, _game.Player.cur_map_id) = (
            100,
            Difficulty.Normal,
            MapId.ClockStreet
        );
        Registry.HighestGearLevels = [33, 55]; // the highest gear levels on the first two difficulties
        Assert.Equal(
            "armor_35_4 clothes_31_4 clothes_35_4 hat_35_4 pants_33_4 pants_35_4 shose_32_4 shose_35_4",
            All(() => DropUtil.dropOneEquip(Rarity.Red, suitsDifficulty: true))
        );
        _game.Player.cur_map_id = MapId.Shelter;
        Assert.All(
            All(() => DropUtil.dropOneEquip(Rarity.Red, suitsDifficulty: true)).Split(' '),
            key => Assert.EndsWith("_7", key)
        );
    }

    [Theory]
    [InlineData(BoxKind.RedLightSword, "near", "_7")]
    [InlineData(BoxKind.OrangeLightSword, "near", "_6")]
    [InlineData(BoxKind.LotteryGoldCore, "core", "_0_5")]
    [InlineData(BoxKind.BlueCore, "core", "_0_3")]
    [InlineData(BoxKind.RedStone, "stone", "_0_7")]
    [InlineData(BoxKind.RedPet, "pet", "_0_7")]
    [InlineData(99, "", "")]
    public void A_box_holds_what_its_name_promises(int box, string begins, string ends)
    {
        _game.Player.curLevel = 50;
        // The last number of a key is the rarity: 3 is blue, 5 gold, 6 orange and 7 red.
        Assert.All(
            All(() => DropUtil.openBoxKey(box)).Split(' '),
            key =>
            {
                Assert.StartsWith(begins, key);
                Assert.EndsWith(ends, key);
            }
        );
    }

    [Fact]
    public void New_seasons_add_pets_to_the_boxes()
    {
        // The season is read at the time of the roll, so the same box changes its contents as soon
        // as the number does.
        Registry.Account.SeasonNumber = 1;
        Assert.DoesNotContain("pet14", All(() => DropUtil.openBoxKey(BoxKind.OrangePet)));
        Registry.Account.SeasonNumber = 3;
        string third = All(() => DropUtil.openBoxKey(BoxKind.OrangePet));
        // pet15 comes only with the fourth season
        Assert.True(third.Contains("pet14_0_6") && third.Contains("pet17_0_6") && !third.Contains("pet15"));
    }

    [Fact]
    public void Merging_cores_of_one_kind_gives_that_kind()
    {
        // Builds gold cores of the given kinds, one object for each number.
        List<CollectObj> Cores(params int[] kinds) =>
            [.. kinds.Select(k => new CollectObj($"core{k}_0_5", 1, withoutAffixes: true))];
        Assert.Equal("core4_0_6", DropUtil.levelUpOneCore(Cores(4, 4, 4, 4, 4), Rarity.Orange));
        Assert.Equal("core2_0_8", DropUtil.levelUpOneCore(Cores(2, 2, 2), Rarity.Pink));
        // One core of another kind is enough to make the result random. More than five different
        // results can't come from the two kinds put in, so the new kind isn't chosen from among
        // them.
        Assert.True(
            All(() => DropUtil.levelUpOneCore(Cores(4, 4, 4, 4, 1), Rarity.Purple)).Split(' ').Length > 5
        );
    }

    [Theory]
    // Results are rolled in advance and wait in a queue. If fewer than ten wait, five more are rolled before the first one is taken out
    [InlineData("a,b,c,d,e,f,g,h,i,j", "a", 10 - 1)]
    [InlineData("a,b,c,d,e,f,g,h,i", "a", 9 + 5 - 1)]
    [InlineData("", "stone", 5 - 1)]
    public void New_results_are_rolled_before_a_queue_is_empty(string waiting, string next, int left)
    {
        // Red stones use the second queue of this record. The first one holds x and y, which must
        // come through unchanged.
        SaveUtil.WriteRecord("DDD_stone_level_up", $"x,y|{waiting}");
        Assert.StartsWith(next, SaveUtil.NextRolled(RolledAhead.MergedStone, what: Rarity.Red));
        string[] slots = SaveUtil.ReadRecord("DDD_stone_level_up").Split('|');
        Assert.Equal(("x,y", left), (slots[0], slots[1].Split(',').Length));
        // An empty queue that gets new entries must not begin with a comma, or an empty key would
        // later be handed out as an item.
        Assert.DoesNotContain(slots[1].Split(','), entry => entry.Length == 0);
    }

    /// <summary>
    /// The entry was rolled for level 25, but the level is replaced by x when it is taken out, and
    /// an item made from such a key gets its level from the player. Eleven entries wait, so nothing
    /// new is rolled first.
    /// </summary>
    [Fact]
    public void Gear_from_a_queue_gets_the_players_present_level()
    {
        SaveUtil.WriteRecord("DDD_eq_box", "hat_25_7,a,b,c,d,e,f,g,h,i,j");
        Assert.Equal("hat_x_7", SaveUtil.NextRolled(RolledAhead.GearBox, BoxKind.RedGear));
    }

    [Fact]
    public void Only_a_new_save_gets_new_queues()
    {
        _game.Player.curLevel = 30;
        Gen_Drop_Pool.BeginQueues();
        // Counts the entries of each queue. An empty queue needs its own case, because splitting
        // an empty text gives one entry and not none.
        int[] Sizes(string key) =>
            [.. SaveUtil.ReadRecord(key).Split('|').Select(s => s.Length == 0 ? 0 : s.Split(',').Length)];
        // Six results are rolled for a box, and five for a merge or a pet's skill. The first one is taken out at once
        Assert.Equal([4, 4], Sizes("DDD_stone_level_up"));
        Assert.Equal([5, 5, 5, 5], Sizes("DDD_core_box"));
        Assert.Equal([4, 4, 4, 4], Sizes("DDD_pet_skill"));
        // Quests aren't rolled in advance when the queues begin, so both of their queues are still
        // empty.
        Assert.Equal([0, 0], Sizes("DDD_survior_quest"));
        const int raritiesWithAddOns = 4,
            eachRolled = 5;
        // There is one queue for each pair of rarity and part, and nothing is taken out at the
        // start, so all five entries remain. The 0 is an empty last slot.
        Assert.Equal(
            [.. Enumerable.Repeat(eachRolled, raritiesWithAddOns * Gen_Drop_Pool.MechParts), 0],
            Sizes("DDD_jijia_skill")
        );
        Assert.Equal([3, 3, 3, 3, 0], Sizes("DDD_survior_reward"));

        string pets = SaveUtil.ReadRecord("DDD_pet_box");
        Gen_Drop_Pool.BeginQueues();
        // The second call must find the queues and leave them alone. If it rolled again, a player
        // could change the coming results by loading the game anew.
        Assert.Equal(pets, SaveUtil.ReadRecord("DDD_pet_box"));

        Assert.All(
            SaveUtil.ReadRecord("DDD_jijia_skill").Split('|', ',').Where(e => e.Length > 0),
            // Of a part's five add-ons, 1 and 2 exclude each other
            entry => Assert.True(entry.Count(c => c is '1' or '2') < 2, entry)
        );
        Assert.Equal(5, Gen_Drop_Pool.gen_next_pool_for_surviorQuest().Split(',').Distinct().Count());
        // The three skills of one entry are joined by _, and none may occur twice.
        Assert.All(
            Gen_Drop_Pool.gen_next_pool_for_petSkill(Rarity.Pink).Split(','),
            entry => Assert.Equal(3, entry.Split('_').Distinct().Count())
        );
    }

    [Theory]
    [InlineData("")]
    [InlineData("core1_0_6,core2_0_6")]
    public void A_queue_that_a_damaged_save_has_lost_begins_anew(string left)
    {
        Gen_Drop_Pool.BeginQueues();
        string pets = SaveUtil.ReadRecord("DDD_pet_box");
        // Only these two records are damaged: once emptied, once cut down to a single queue
        // without separators. The next BeginQueues has to rebuild them, while the intact pet
        // record keeps its text.
        foreach (string key in (string[])["DDD_core_box", "DDD_survior_reward"])
            SaveUtil.WriteRecord(key, left);
        Gen_Drop_Pool.BeginQueues();
        Assert.StartsWith("core", DropUtil.openBox(BoxKind.LotteryOrangeCore).Key);
        const int weapon = 2;
        // The rebuilt queue gives a weapon key with x for the level, like other gear that comes
        // from a queue.
        Assert.EndsWith("_x_6", SaveUtil.NextRolled(RolledAhead.MissionGear, weapon));
        Assert.Equal(pets, SaveUtil.ReadRecord("DDD_pet_box"));
    }
}
