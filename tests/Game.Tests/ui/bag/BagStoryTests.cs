using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class BagStoryTests : IDisposable
{
    private readonly Session _session = new(Account.Mid);

    private const float NotRolled = -1;
    private const int OfAnyKind = 0;
    private static PlayerItemListObj Bag => Registry.Player.Bag;

    public void Dispose() => _session.Dispose();

    private static CollectObj Give(string key, int count = 1)
    {
        var item = new CollectObj(key, count);
        Bag.Items.RemoveAll(other => item.IsStackable && other.Key == key);
        Bag.Items.Insert(0, item);
        SaveUtil.SavePlayerItemList();
        return item;
    }

    private static CollectObj? Saved(CollectObj item) =>
        Bag.getItemByLocalKey(item.OwnKey, linkType: OfAnyKind);

    private void Tap(params string[] keys) => Array.ForEach(keys, _session.Tap);

    private void Tap(CollectObj item, params string[] keys)
    {
        _session.Tap(item.Cell!);
        Tap(keys);
    }

    private static void AssertCellsMatchBag() =>
        Assert.Equal(
            Bag.Items.Where(BagRules.HasCell).ToHashSet(),
            Registry.Hud.ShownBagCells.Select(cell => cell.Item).ToHashSet()
        );

    [Fact]
    public void A_new_box_calls_the_player_into_the_bag_and_has_a_dot_until_he_looks_at_it()
    {
        const string box = "other18";
        Bag.Gain(new CollectObj(box, 2), PlayerItemListObj.NotInServerLog);
        _session.Restart();
        Assert.True(_session.IsShown("bagPoint"));
        Tap("UI_B");
        Assert.True(Cell().unseenDot.Active);
        _session.Back();
        Assert.False(_session.IsShown("bagPoint"));

        Tap("UI_B");
        _session.Tap(Cell());
        Assert.False(Cell().unseenDot.Active);
        _session.Restart();
        Tap("UI_B");
        Assert.False(Cell().unseenDot.Active);

        static UI_BagItem Cell() => Registry.Hud.ShownBagCells.Single(cell => cell.Item.Key == box);
    }

    [Fact]
    public void A_better_piece_is_marked_and_compared_and_takes_over_the_accessory_of_the_old_one()
    {
        var old = Registry.Player.UsualGear.Worn(EquipType.Clothes)!.Item;
        var stone = old.FirstStone;
        var coat = Give("clothes_30_7");
        long health = Registry.Player.maxHp;
        Tap("UI_B");
        var place = coat.Cell!.LocalPosition;
        Tap(coat);
        var line = Registry.Hud.itemCard.Written.OfType<StatLine>().Single(stat => stat.Name == "生命");
        Assert.Equal($"+{coat.BareHealth - old.BareHealth}", line.Difference);

        Tap("itemInfoUseBtn");
        Assert.False(Registry.Hud.ItemCardWindow.Active);
        Assert.Equal(place, old.Cell!.LocalPosition);
        AssertCellsMatchBag();
        Assert.True(Registry.Player.maxHp > health);

        _session.Restart();
        Assert.True(Saved(coat)!.IsWorn);
        Assert.Equal(stone!.OwnKey, Saved(coat)!.FirstStone!.OwnKey);
        Assert.Null(Saved(old)!.FirstStone);
    }

    [Theory]
    [InlineData(CollectObj.PerfectQuality, true)]
    [InlineData(0.3f, false)]
    [InlineData(NotRolled, true)]
    public void A_coat_that_turned_out_badly_is_not_marked_as_better(float quality, bool isMarked)
    {
        Registry.Player.UsualGear.changeOneEquip(Give("clothes_30_6"));
        var found = Give("clothes_31_6");
        found.OrangeQuality = quality;
        found.Recompute();
        Tap("UI_B");
        Assert.Equal(isMarked, found.Cell!.Get<UI_BagItem>()!.new_icon.Active);
    }

    [Theory]
    [InlineData(0, false, "武器 · 远程 · [FF6A62]没有箭矢[-]")]
    [InlineData(1, true, "武器 · 远程 · 箭矢")]
    public void A_gun_without_bullets_in_the_bag_says_so_and_is_not_marked_as_better(
        int arrows,
        bool isMarked,
        string sort
    )
    {
        Registry.Player.UsualWeapons.changeOneWeapon(Give("ak1_30_2"));
        Bag.Items.RemoveAll(item => item.Key == ItemKey.Arrows);
        if (arrows > 0)
            Give(ItemKey.Arrows, arrows);
        var crossbow = Give("ak6_33_2");
        Tap("UI_B");
        Assert.Equal(isMarked, crossbow.Cell!.Get<UI_BagItem>()!.new_icon.Active);
        Tap(crossbow);
        Assert.Equal(sort, Registry.Hud.itemCard.sort.Text);
    }

    [Fact]
    public void Loot_that_flies_in_while_the_bag_is_open_is_seen_there_and_moves_nothing()
    {
        Give(ItemKey.Biscuit, 2);
        Tap("UI_B");
        var first = Registry.Hud.ShownBagCells[0].Item;
        Bag.Gain(new CollectObj(ItemKey.Biscuit, 3), PlayerItemListObj.NotInServerLog);
        Bag.Gain(new CollectObj("ak1_30_6", 2), PlayerItemListObj.NotInServerLog);
        AssertCellsMatchBag();
        Assert.Equal(first, Registry.Hud.ShownBagCells[0].Item);
        Assert.Equal(
            "x5",
            Registry.Hud.ShownBagCells.Find(cell => cell.Item.Key == ItemKey.Biscuit)!.countLabel.Text
        );
    }

    [Fact]
    public void The_experience_line_is_shown_only_below_the_top_level()
    {
        foreach (int level in (int[])[Consts.TopLevel - 1, Consts.TopLevel])
        {
            Registry.Player.curLevel = level;
            Tap("UI_B");
            Assert.Equal(level < Consts.TopLevel, Registry.Hud.exp_line.Active);
            _session.Back();
            _session.Run(1);
        }
    }

    [Fact]
    public void Identifying_reveals_a_piece_for_good_instead_of_wearing_it()
    {
        var gun = Give("ak1_30_6");
        gun.OrangeQuality = NotRolled;
        Tap("UI_B");
        Tap(gun);
        Assert.Empty(Registry.Hud.itemCard.Written);
        Tap("itemInfoUseBtn");
        Assert.False(gun.IsWorn || gun.IsUnidentified);
        Assert.NotEmpty(Registry.Hud.itemCard.Written);

        _session.Restart();
        Assert.Equal((gun.OrangeQuality, gun.Attack), (Saved(gun)!.OrangeQuality, Saved(gun)!.Attack));
    }

    [Fact]
    public void Opening_ten_of_three_boxes_opens_three_and_uses_nothing_that_came_out()
    {
        var boxes = Give(ItemKey.BlueStoneBox, 3);
        int stones = Stones();
        Tap("UI_B");
        Tap(boxes);
        Assert.Equal("开启3个", Registry.Hud.itemInfoUseBtn_10.Text);
        Tap("itemInfoUseBtn_10");
        Assert.Equal(stones + 3, Stones());
        Assert.Null(Bag.getItem(ItemKey.BlueStoneBox));
        Assert.False(Registry.Hud.ItemCardWindow.Active);
        AssertCellsMatchBag();
        _session.Run(1);
        Assert.Equal(3, Registry.Hud.boxFinds.found.AllBelow<DrawnCell>().Count());
        _session.Run(2);
        Assert.False(Registry.Hud.boxFinds.found.Active);

        static int Stones() => Bag.getItemsByType(ItemKind.Stone).Sum(stone => stone.count);
    }

    [Fact]
    public void A_kit_of_the_next_level_cannot_be_worn_yet_and_its_card_says_so()
    {
        var kit = Give("kit3_0_6");
        Tap("UI_B");
        Tap(kit);
        Assert.Equal(
            (true, "36级开启"),
            (Registry.Hud.itemInfoUseKitBtn.Refuses, Registry.Hud.itemInfoGate.Text)
        );
        _session.Back();
        Registry.Player.levelUp(testLevels: 1);
        Tap(kit);
        Assert.Equal(
            (false, false),
            (Registry.Hud.itemInfoUseKitBtn.Refuses, Registry.Hud.itemInfoGate.Object.Active)
        );
    }

    [Fact]
    public void After_the_last_potion_the_wait_for_the_next_one_still_ends()
    {
        var box = Give(ItemKey.GreenGearBox);
        var potion = Give(ItemKey.Bandage);
        Registry.Player.changeHp(-Registry.Player.maxHp / 2);
        long hurt = Registry.Player.Health;
        Tap("UI_B");
        Tap(potion, "itemInfoSetQuickQBtn");
        Assert.Same(potion, Registry.Player.HealingItem);
        Tap("itemInfoUseBtn");
        Assert.True(Registry.Player.Health > hurt);

        Tap(box, "itemInfoUseBtn");
        Assert.Equal(1, box.count);
        _session.Run(Consts.const_delay_eat_heal_cd);
        Tap("itemInfoUseBtn");
        Assert.Equal(0, box.count);
    }

    [Fact]
    public void Cards_and_drinks_are_used_up_only_when_they_do_something()
    {
        CollectObj cards = Give(ItemKey.DoubleExperienceCard, 2),
            meals = Give(ItemKey.HotMeal, 2),
            tickets = Give(ItemKey.TalentReset, 2);
        Registry.Stamina = Consts.MostStamina - 1;
        Tap("UI_B");
        Tap(cards, "itemInfoUseBtn", "itemInfoUseBtn", "itemInfoClose");
        Tap(meals, "itemInfoUseBtn", "itemInfoUseBtn", "itemInfoClose");
        Tap(tickets, "itemInfoUseBtn", "twiceCancelBtn");
        Assert.Equal((1, 1, 2), (cards.count, meals.count, tickets.count));
        Tap("itemInfoUseBtn", "twiceOkBtn");
        Assert.Equal(1, tickets.count);
        Tap(tickets, "itemInfoUseBtn");
        Assert.Equal((false, 1), (_session.IsShown("twiceOkBtn"), tickets.count));
        AssertCellsMatchBag();
    }

    [Fact]
    public void A_body_tool_goes_into_the_chosen_slot_and_the_old_one_into_the_bag()
    {
        var old = Registry.Player.BodyTools.Fitted[0]!;
        var tool = Give("bodyTool1_0_7");
        Tap("UI_B");
        Registry.BodyToolSlotToFill = 0;
        Assert.True(tool.Cell!.Get<UI_BagItem>().useThisItem());
        Assert.Equal((true, false), (tool.IsBodyToolFitted, old.IsBodyToolFitted));
        Assert.False(Registry.Hud.FirstToolKey.Get<SkillKey>().IsReady);
        AssertCellsMatchBag();
    }

    [Fact]
    public void Dismantling_spares_what_is_locked_stored_too_rare_or_still_to_be_grown_into()
    {
        CollectObj locked = Give("hat_30_4"),
            stored = Give("hat_20_2"),
            rare = Give("hat_30_5"),
            high = Give("hat_40_4"),
            plain = Give("hat_40_2"),
            junk = Give("hat_10_4"),
            single = Give("pants_30_5");
        stored.isInStoreRoom = true;
        Tap("UI_B");
        Tap(locked, "itemInfoLockBtn", "itemInfoDelBtn");
        Assert.False(Registry.Hud.ConfirmWindow.Active);
        Tap("itemInfoClose");
        int coins = Bag.CountCoins();
        Tap(single, "itemInfoDelBtn", "twiceOkBtn");
        Assert.True(Bag.CountCoins() > coins);
        AssertCellsMatchBag();

        Tap("TAB_ARR[0]", "uiBagDelAllBtn", "uiBagDelAllRaritySetBtn");
        Assert.EndsWith("其中2件比身上的强", Registry.Hud.uiBagDelAllCountTxt.Text);
        Tap("uiBagDelAllLevelSetBtn", "uiBagDelAllOkBtn");
        AssertCellsMatchBag();
        _session.Restart();
        Assert.All([locked, stored, rare, high, plain], item => Assert.NotNull(Saved(item)));
        Assert.All([junk, single], item => Assert.Null(Saved(item)));
    }

    [Fact]
    public void The_store_room_keeps_a_piece_and_gives_it_back_only_to_a_bag_with_room()
    {
        var hat = Give("hat_30_4");
        Registry.RewardWindows.openStoreRoomClick();
        Tap(hat, "itemInfoUseBtn");
        Assert.False(hat.IsWorn);
        _session.Restart();
        hat = Saved(hat)!;
        Assert.True(hat.isInStoreRoom);

        for (Bag.CountCells(); Bag.CellsInUse < BagRules.CellLimit; Bag.CountCells())
            Give("hat_10_1");
        Registry.RewardWindows.openStoreRoomClick();
        Tap(hat, "itemInfoUseBtn");
        Assert.Equal((true, "背包已满"), (hat.isInStoreRoom, Registry.Hud.ErrorText.Text));
        Tap("itemInfoClose");
        Tap(Registry.RewardWindows.uiStoreRoomRightJsList[0].Item, "itemInfoUseBtn");
        Tap(hat, "itemInfoUseBtn");
        Assert.False(hat.isInStoreRoom);
        Assert.Equal("容量:1/150", Registry.RewardWindows.storeFullTxt.Text);
    }

    /// <summary>The ticker runs above all windows, so its links can be tapped over the bag, too.</summary>
    [Fact]
    public void Closing_a_linked_item_above_the_open_bag_does_not_bring_back_the_head_up_display()
    {
        Tap("UI_B");
        Registry.Hud.showBaseItemInfo(new CollectObj("hat_30_5", 1), PreviewKind.Link, darkens: true);
        _session.Back();
        // The fire button, UI_FIRE, stands for the whole head-up display
        Assert.Equal(
            (true, true, false),
            (Registry.Hud.BagWindow.Active, Registry.Hud.IsAsideForWindow, Registry.Hud.FireKey.Active)
        );
        _session.Back();
        Assert.Equal(
            (false, false, true),
            (Registry.Hud.BagWindow.Active, Registry.Hud.IsAsideForWindow, Registry.Hud.FireKey.Active)
        );
    }

    [Fact]
    public void A_follower_takes_a_weapon_with_the_stone_of_his_last()
    {
        var follower = Registry.Follower!;
        CollectObj first = Give("ak1_20_3"),
            second = Give("ak1_30_4");
        Registry.ShelterWindows.IsFollowerSheetOpen = true;
        Assert.True(Registry.Hud.useOneBagItem(first, cell: null, withoutBagsWait: true));
        first.PutIntoFirstSocket(Give("stone1_0_3"));
        Assert.True(Registry.Hud.useOneBagItem(second, cell: null, withoutBagsWait: true));
        Assert.Same(second, follower.InHand!.Item);

        _session.Restart();
        Assert.Equal(second.OwnKey, Registry.Follower!.InHand!.Item.OwnKey);
        Assert.Equal(
            (false, null, "stone1_0_3"),
            (Saved(first)!.IsWorn, Saved(first)!.FirstStone, Saved(second)!.FirstStone?.Key)
        );
    }
}
