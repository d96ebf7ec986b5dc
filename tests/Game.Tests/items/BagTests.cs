/*
 * Checks the player's bag: loading and saving its record, gaining, stacking, spending, sorting,
 * and the choice of material for upgrades and merges. Each test starts with one biscuit, which the
 * bag loads from its record. Add puts an object straight into Items, past the stacking and saving
 * of Gain, so a test can set up stacks that Gain would have merged. Tests of saving build a second
 * PlayerItemListObj, which reads back what was written.
 */
namespace EmberWilds.Tests;

/// <remarks>The last number of an item's key is its rarity.</remarks>
public sealed class BagTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly PlayerItemListObj _bag;

    public BagTests()
    {
        // The constructor of the bag reads this record, so it has to be written first. Entries are
        // key*count, with | between them.
        SaveUtil.WriteRecord("p_c_itemList", $"{ItemKey.Biscuit}*1");
        _game.Player.cur_map_id = MapId.Camp;
        _game.Player.Bag = _bag = new PlayerItemListObj();
    }

    public void Dispose() => _game.Dispose();

    private CollectObj Add(string key, int count = 1, Action<CollectObj>? prepare = null)
    {
        var item = new CollectObj(key, count, withoutAffixes: true);
        prepare?.Invoke(item);
        _bag.Items.Add(item);
        return item;
    }

    [Fact]
    public void The_same_reward_can_be_handed_out_again()
    {
        CollectObj coins = new(ItemKey.Coins, 40),
            pet = new("pet1_0_5", 1);
        // Each round adds 40 coins to the bag, but the reward object must stay at 40; if it became
        // the stack itself, later rounds would add wrong amounts. Each pet gets an OwnKey of its
        // own, though all three come from one object.
        for (int i = 0; i < 3; i++)
        {
            _bag.Gain(coins, PlayerItemListObj.NotInServerLog, isTold: false);
            _bag.Gain(pet, PlayerItemListObj.NotInServerLog, isTold: false);
        }
        Assert.Equal((40, 120), (coins.count, _bag.CoinsHeld));
        Assert.Equal(3, _bag.getItemsByOneKey("pet1_0_5").Select(p => p.OwnKey).Distinct().Count());
    }

    [Fact]
    public void Four_kits_that_are_gained_at_once_are_four_separate_items()
    {
        _bag.Gain(new CollectObj("kit1_0_3", 4), PlayerItemListObj.NotInServerLog, isTold: false);
        Assert.Equal([1, 1, 1, 1], _bag.getItemsByOneKey("kit1_0_3").Select(kit => kit.count));
    }

    [Fact]
    public void Gains_never_make_the_player_poorer()
    {
        Add(ItemKey.Coins, int.MaxValue - 5);
        // A plain sum would pass int.MaxValue by 35 and turn negative, so the count stops at the
        // limit.
        _bag.Gain(new CollectObj(ItemKey.Coins, 40), PlayerItemListObj.NotInServerLog, isTold: false);
        Assert.Equal(int.MaxValue, _bag.CoinsHeld);
    }

    [Fact]
    public void A_stack_grows_in_its_place_and_single_pieces_go_to_the_front()
    {
        Add(ItemKey.Coins, 100);
        _bag.Gain(new CollectObj(ItemKey.Coins, 40), PlayerItemListObj.NotInServerLog, isTold: false);
        _bag.Gain(new CollectObj("core1_0_3", 1), PlayerItemListObj.NotInServerLog, isTold: false);
        _bag.Gain(new CollectObj("core1_0_3", 1), PlayerItemListObj.NotInServerLog, isTold: false);
        Assert.Equal(
            ["core1_0_3", "core1_0_3", ItemKey.Biscuit, ItemKey.Coins],
            _bag.Items.Select(i => i.Key)
        );
        Assert.Equal((140, 140, 4), (_bag.CoinsHeld, _bag.getItemCount(ItemKey.Coins), _bag.CellsInUse));
        Assert.EndsWith($"|{ItemKey.Biscuit}*1|{ItemKey.Coins}*140", SaveUtil.ReadRecord("p_c_itemList"));
    }

    [Theory]
    [InlineData(7, true)]
    [InlineData(8, false)]
    public void First_week_points_can_be_gained_only_in_a_servers_first_week(int day, bool isAdded)
    {
        using var server = new FakeServer(_game);
        // Day 1 is the server's first day, so day 7 means a start six days ago and still counts,
        // while day 8 means seven. Points that come too late are dropped, with an entry in the
        // server's log.
        Registry.ServerFirstDay = Registry.ServerNow.AddDays(1 - day);
        _bag.addItem(new CollectObj(ItemKey.FirstWeekScore, 5));
        Assert.Equal(isAdded, _bag.getItem(ItemKey.FirstWeekScore) != null);
        Assert.Equal(isAdded ? [] : [("epic_item", "超时后获得新服积分5")], server.Log());
    }

    [Fact]
    public void Things_are_taken_from_the_first_stack_only()
    {
        Add(ItemKey.Wood, 10);
        var second = Add(ItemKey.Wood, 5);
        // The sign of the count doesn't matter: -4 takes four of the ten.
        Assert.True(_bag.Spend(ItemKey.Wood, -4));
        // Only the first stack counts, and not the second
        Assert.Equal(6, _bag.getItemCount(ItemKey.Wood));
        // Asking for more than the first stack holds uses it up and still returns true; the other
        // 93 aren't taken from the second stack.
        Assert.True(_bag.Spend(ItemKey.Wood, 99));
        Assert.Same(second, _bag.getItem(ItemKey.Wood));
        Assert.False(_bag.Spend(ItemKey.Gravel, 1));
        // delItem looks for the object itself; a new one with the same key and count isn't found,
        // although such a stack is in the bag.
        Assert.False(
            _bag.delItem(
                new CollectObj(ItemKey.Wood, 5),
                showsNow: false,
                sourceInServerLog: PlayerItemListObj.NotInServerLog
            )
        );
    }

    [Fact]
    public void Money_is_spent_only_if_there_is_enough()
    {
        using var server = new FakeServer(_game);
        _bag.Gain(new CollectObj(ItemKey.Gold, 100), PlayerItemListObj.NotInServerLog, isTold: false);
        _bag.Gain(new CollectObj(ItemKey.Coins, 40000), PlayerItemListObj.NotInServerLog, isTold: false);

        // useMoney ignores the sign as well: 40000 less 30 is 39970, the figure that the first log
        // entry starts from. This small amount leaves no entry of its own.
        Assert.True(_bag.useMoney(-30, Currency.Coins, purpose: "药"));
        Assert.True(_bag.useMoney(32000, Currency.Coins, purpose: "塔"));
        Assert.Equal(
            (7970, true, false),
            (
                _bag.CoinsHeld,
                _bag.checkMoneyEnough(price: 7970, Currency.Coins, offersCharge: false),
                _bag.useMoney(7971, Currency.Coins, purpose: "药")
            )
        );
        Assert.True(_bag.useMoney(100, Currency.Gold, purpose: "金"));
        Assert.True(_bag.useMoney(0, Currency.Gold, purpose: "无"));
        Assert.Equal(
            (0, false, false),
            (
                _bag.goldCount,
                _bag.getItem(ItemKey.Gold) != null,
                _bag.useMoney(1, Currency.Gold, purpose: "金")
            )
        );
        // Money before, change, money afterwards and purpose
        Assert.Equal(
            [("silver", "39970_-32000_7970_塔"), ("gold", "100_-100_0_金"), ("gold", "0_+0_0_无")],
            server.Log()
        );
        Assert.False(_bag.useMoney(1, priceType: 4, purpose: ""));

        // Guild points aren't items: they stand in a save record, and 12 less 5 leaves 7 there.
        // Before the record is written, nothing can be spent.
        Assert.False(_bag.useMoney(1, Currency.GuildPoints, purpose: "会"));
        SaveUtil.WriteRecord("guild_contribution_value", "12");
        Assert.True(_bag.useMoney(5, Currency.GuildPoints, purpose: "会"));
        Assert.Equal("7", SaveUtil.ReadRecord("guild_contribution_value"));
    }

    [Fact]
    public void Money_that_is_taken_away_cannot_be_spent()
    {
        _bag.Gain(new CollectObj(ItemKey.Gold, 150), PlayerItemListObj.NotInServerLog, isTold: false);
        // Spend takes gold as an item and useMoney takes it as a price, and both must see one
        // balance: 150 less 100 leaves 50.
        _bag.Spend(ItemKey.Gold, 100);
        Assert.False(_bag.useMoney(150, Currency.Gold, purpose: "金"));
        Assert.Equal(50, _bag.getGoldCount());
    }

    [Fact]
    public void Accessories_and_gems_are_found_again_even_if_another_item_has_the_same_key()
    {
        var gun = Add("ak1_40_6");
        // Core and accessory share one OwnKey, so the OwnKey alone can't tell which of them sits
        // in the gun. On loading, the core gets another one.
        Add("core1_0_3", 1, c => c.OwnKey = "same");
        gun.FirstStone = Add("stone12_0_3", 2, s => (s.OwnKey, s.StoneCountInSockets) = ("same", 2));
        // One of the three gems is in a socket, and the other two still fill a cell, the fourth
        // beside gun, core and biscuit.
        gun.Gems[2] = Add(ItemKey.PurpleAttackGem, 3, g => g.GemCountInSockets = 1);
        SaveUtil.SavePlayerItemList();

        var again = new PlayerItemListObj();
        var loaded = again.getItem("ak1_40_6")!;
        Assert.Equal(("stone12_0_3", ItemKey.PurpleAttackGem), (loaded.FirstStone?.Key, loaded.Gems[2]?.Key));
        Assert.NotEqual("same", again.getItem("core1_0_3")!.OwnKey);
        // The accessories are all in sockets, and fill no cell
        Assert.Equal((gun.Attack == 0, 4), (false, again.CellsInUse));
        Assert.True(loaded.Attack > gun.Attack);
    }

    [Fact]
    public void A_damaged_record_loses_only_its_own_item()
    {
        // The count "many" isn't a number, so this entry is reported and skipped, while its
        // neighbours on both sides load.
        SaveUtil.WriteRecord(
            "p_c_itemList",
            $"{ItemKey.Biscuit}*2|{ItemKey.Bandage}*many|{ItemKey.MineralWater}*3"
        );
        Assert.Equal(
            [ItemKey.Biscuit, ItemKey.MineralWater],
            new PlayerItemListObj().Items.Select(i => i.Key)
        );
        _game.ExpectError($" itemInfoArr[0] =  {ItemKey.Bandage} itemInfoArr[1] =  many error:");
    }

    [Fact]
    public void An_item_of_an_unknown_kind_stays_in_the_save()
    {
        var gun = Add("ak1_10_1");
        SaveUtil.SavePlayerItemList();
        var kind = GdeRootUtil.ItemRoot[gun.Key];
        // Without its row the gun's kind is unknown: the bag leaves it out of Items but has to
        // write it back on saving. The table is shared, so the row returns in finally even when an
        // assertion fails, and it must be back before the last load.
        GdeRootUtil.ItemRoot.Remove(gun.Key);
        try
        {
            _game.Player.Bag = new PlayerItemListObj();
            Assert.Equal([ItemKey.Biscuit], _game.Player.Bag.Items.Select(i => i.Key));
            _game.ExpectError(" 怪物罐头key = ak1_10_1");
            SaveUtil.SavePlayerItemList();
        }
        finally
        {
            GdeRootUtil.ItemRoot[gun.Key] = kind;
        }
        Assert.Equal(gun.OwnKey, new PlayerItemListObj().getItem(gun.Key)!.OwnKey);
    }

    [Fact]
    public void Sorting_groups_the_bag_and_puts_the_rarest_items_first()
    {
        foreach (
            string key in (string[])
                [
                    ItemKey.Biscuit,
                    "ak1_40_5",
                    ItemKey.HandgunBullets,
                    "ak1_40_7",
                    "hat_40_3",
                    ItemKey.GreenAttackGem,
                ]
        )
            Add(key);
        // An item in the store room goes last, whatever its rarity: this one ranks above
        // stone12_0_3.
        Add("stone12_0_5", 1, s => s.isInStoreRoom = true);
        Add("stone12_0_3");
        _bag.sortAllItem();
        string[] sorted =
        [
            "ak1_40_7",
            "ak1_40_5",
            "hat_40_3",
            "stone12_0_3",
            ItemKey.GreenAttackGem,
            ItemKey.HandgunBullets,
            ItemKey.Biscuit,
            ItemKey.Biscuit,
            "stone12_0_5",
        ];
        Assert.Equal(sorted, _bag.Items.Select(i => i.Key));
    }

    private string KeyOf(int kind) => GdeRootUtil.ItemRoot.Values.First(i => i.type == kind).Key;

    [Fact]
    public void Material_for_body_tools_and_mechs_is_chosen_in_portions()
    {
        var tool = Add("bodyTool1_0_4");
        Add(KeyOf(ItemKind.BodyToolMaterial), 12);
        Add("bodyTool2_0_5");
        var lesser = Add("bodyTool2_0_4");
        Add("bodyTool3_0_4", 1, t => t.IsLocked = true);
        // The 12 pieces of material make 5, 5 and 2. The tool that is to be improved must not be
        // offered as its own material.
        var chosen = _bag.PickForBodyTool(tool);
        // First the material, in portions of five, and then the tools that aren't locked, the one of lower rarity first
        Assert.Equal([5, 5, 2, 1, 1], chosen.Select(i => i.count));
        Assert.Same(lesser, chosen[3]);

        Add(KeyOf(ItemKind.MechMaterial), 45);
        const int twenties = 3;
        // Three portions of twenty could take 60, but only 45 are there, so the last portion is 5.
        Assert.Equal([20, 20, 5], _bag.PickForMech(twenties).Select(i => i.count));
    }

    [Fact]
    public void The_button_that_chooses_material_for_a_merge_takes_the_lowest_that_suffice()
    {
        Add(PetKey.First);
        // With fewer than three pets the choice holds what there is, and isn't empty.
        Add("pet1_0_3");
        // A merge takes three pets of one rarity
        Assert.Single(_bag.PickPetsToMerge());
        Add("pet2_0_3");
        Add("pet3_0_3");
        Assert.Equal(["pet1_0_3", "pet2_0_3", "pet3_0_3"], _bag.PickPetsToMerge().Select(p => p.Key));

        // Five orange gems make a red one, and three red ones a pink one.
        Add(ItemKey.OrangeAttackGem, 3);
        // Three orange gems are too few for a merge, but are still offered while there is nothing
        // better. Three red ones suffice, and then they come first.
        Assert.Equal(ItemKey.OrangeAttackGem, _bag.PickGemsToMerge()!.Key);
        Add(ItemKey.RedAttackGem, 3);
        Assert.Equal(ItemKey.RedAttackGem, _bag.PickGemsToMerge()!.Key);

        // Two of the four sit in sockets, so only two are free. With the three of stone2 they make
        // five, and stone3 isn't needed.
        Add("stone1_0_1", 4, s => s.StoneCountInSockets = 2);
        Assert.Equal(2, _bag.PickStonesToMerge().Sum(s => s.count - s.StoneCountInSockets));
        // Five accessories or cores of one rarity make a better one.
        Add("stone2_0_1", 3);
        Add("stone3_0_1", 3);
        Assert.Equal(["stone1_0_1", "stone2_0_1"], _bag.PickStonesToMerge().Select(s => s.Key));
        // Both rarities now have five free pieces, and the choice goes to the higher one. The
        // cores below follow the same rule.
        Add("stone4_0_2", 5);
        Assert.Equal(["stone4_0_2"], _bag.PickStonesToMerge().Select(s => s.Key));

        // Three of core1 and two of core2 count together, because only the rarity has to agree.
        foreach (string key in (string[])["core1_0_2", "core2_0_2", "core1_0_2", "core2_0_2", "core1_0_2"])
            Add(key);
        Assert.Equal(5, _bag.PickCoresToMerge().Count);
        for (int i = 0; i < 5; i++)
            Add("core3_0_4");
        Assert.All(_bag.PickCoresToMerge(), c => Assert.Equal("core3_0_4", c.Key));
    }
}
