/*
 * Plays stories around the bag window with a mid-game account. A test puts items into the bag,
 * taps keys as a player would, and compares the bag's list, the cells on show and the item card.
 * Give changes the list without telling an open window, so items to be tapped are given before a
 * window shows them. After a restart the items are looked up again through Saved. The test
 * framework makes a new instance, and so a new session, for each test case.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class BagStoryTests : IDisposable
{
    private readonly Session _session = new(Account.Mid);

    /// <summary>
    /// As OrangeQuality this makes a piece count as unidentified until it is used for the first
    /// time.
    /// </summary>
    private const float NotRolled = -1;
    private const int OfAnyKind = 0;
    private static PlayerItemListObj Bag => Registry.Player.Bag;

    public void Dispose() => _session.Dispose();

    /// <summary>
    /// Puts an item at the front of the bag and saves, so that it outlasts a restart. Older stacks
    /// of a stackable key are dropped, which makes the count exact: Give(ItemKey.Biscuit, 2) leaves
    /// one stack of 2. Pieces that don't stack are simply added, so repeated calls fill the bag.
    /// </summary>
    private static CollectObj Give(string key, int count = 1)
    {
        var item = new CollectObj(key, count);
        Bag.Items.RemoveAll(other => item.IsStackable && other.Key == key);
        Bag.Items.Insert(0, item);
        SaveUtil.SavePlayerItemList();
        return item;
    }

    /// <summary>
    /// Searches by OwnKey, because a restart may put another object in the item's place. Null means
    /// that the item is gone.
    /// </summary>
    private static CollectObj? Saved(CollectObj item) =>
        Bag.getItemByLocalKey(item.OwnKey, linkType: OfAnyKind);

    private void Tap(params string[] keys) => Array.ForEach(keys, _session.Tap);

    /// <summary>
    /// Needs a cell, so a window that shows the item has to be open.
    /// </summary>
    private void Tap(CollectObj item, params string[] keys)
    {
        _session.Tap(item.Cell!);
        Tap(keys);
    }

    private static void AssertCellsMatchBag()
    {
        var shown = Registry.Hud.ShownBagCells.ConvertAll(cell => cell.Item);
        // The sets below would hide an item that is shown twice, so this is checked first. The
        // order of the cells isn't compared.
        Assert.Distinct(shown);
        Assert.Equal(Bag.Items.Where(BagRules.HasCell).ToHashSet(), shown.ToHashSet());
    }

    [Fact]
    public void A_new_box_has_a_dot_until_the_player_looks_at_it()
    {
        const string box = "other18";
        Bag.Gain(new CollectObj(box, 2), PlayerItemListObj.NotInServerLog);
        // The restart comes before the first look, so the mark for something new has to be in the
        // saved game.
        _session.Restart();
        Assert.True(_session.IsShown("bagPoint"));
        Tap("UI_B");
        Assert.True(Cell().unseenDot.Active);
        _session.Back();
        // Opening the bag is enough to clear the dot on the bag's key, but the box keeps its own
        // dot until it is tapped.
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
    public void A_new_coat_takes_over_the_accessory_of_the_old_one()
    {
        var old = Registry.Player.UsualGear.Worn(EquipType.Clothes)!.Item;
        // Taken before the change, as the old coat has lost it afterwards.
        var stone = old.FirstStone;
        var coat = Give("clothes_30_7");
        long health = Registry.Player.maxHp;
        Tap("UI_B");
        // The old coat is expected in the very place where the new one lay.
        var place = coat.Cell!.LocalPosition;
        Tap(coat);
        var line = Registry.Hud.itemCard.Written.OfType<StatLine>().Single(stat => stat.Name == "生命");
        // The plus sign is fixed, so the new coat must have more BareHealth than the old one.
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

    /// <summary>
    /// The found coat is one level above the worn one, 31 against 30. That makes it better at
    /// perfect quality or while not rolled, but not at 0.3.
    /// </summary>
    [Theory]
    [InlineData(CollectObj.PerfectQuality, true)]
    [InlineData(0.3f, false)]
    [InlineData(NotRolled, true)]
    public void A_coat_that_turned_out_badly_is_not_marked_as_better(float quality, bool isMarked)
    {
        Registry.Player.UsualGear.changeOneEquip(Give("clothes_30_6"));
        var found = Give("clothes_31_6");
        found.OrangeQuality = quality;
        // The quality is set directly, so the values that depend on it must be worked out again
        // before the bag compares the coats.
        found.Recompute();
        Tap("UI_B");
        Assert.Equal(isMarked, found.Cell!.Get<UI_BagItem>()!.new_icon.Active);
    }

    [Theory]
    [InlineData(0, false, "武器 · 远程 · [FF6A62]没有箭矢[-]")]
    [InlineData(1, true, "武器 · 远程 · 箭矢")]
    public void A_crossbow_without_arrows_is_not_marked_as_better(int arrows, bool isMarked, string sort)
    {
        Registry.Player.UsualWeapons.changeOneWeapon(Give("ak1_30_2"));
        // Give clears old stacks too, but isn't called for zero arrows, so the account's own must
        // go here.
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
    public void Loot_appears_in_the_open_bag_without_moving_the_first_item()
    {
        Give(ItemKey.Biscuit, 2);
        Tap("UI_B");
        var first = Registry.Hud.ShownBagCells[0].Item;
        Bag.Gain(new CollectObj(ItemKey.Biscuit, 3), PlayerItemListObj.NotInServerLog);
        Bag.Gain(new CollectObj("ak1_30_6", 2), PlayerItemListObj.NotInServerLog);
        AssertCellsMatchBag();
        Assert.Equal(first, Registry.Hud.ShownBagCells[0].Item);
        // The gain joins the stack that is there: 2 + 3 = 5.
        Assert.Equal(
            "x5",
            Registry.Hud.ShownBagCells.Find(cell => cell.Item.Key == ItemKey.Biscuit)!.countLabel.Text
        );
    }

    [Fact]
    public void A_gain_or_a_loss_leaves_the_rest_of_the_open_bag_as_it_was()
    {
        // Makes the list long enough to be scrolled.
        for (int i = 0; i < 60; i++)
            Give("hat_10_1");
        var (bandages, wood) = (Give(ItemKey.Bandage, 2), Give(ItemKey.Wood, 4));
        Tap("UI_B");
        Tap(wood);
        // Kept to be compared at the end: a bag that rebuilt its cells would lose the choice and
        // the scroll position.
        var chosen = Registry.ChosenCell;
        var list = Registry.Hud.bagGrid.Object.Parent!.Find<ScrollView>()!;
        list.ScrollTo(100);
        var before = Shown();

        var (cap, coat) = (new CollectObj("hat_30_6", 1), new CollectObj("clothes_30_6", 1));
        // Four changes with different results: the cap goes to the front, the coat to the end, the
        // wood joins its stack and stays where it is in spite of the flag, and the bandages are
        // used up and lose their cell.
        Bag.Gain(cap, PlayerItemListObj.NotInServerLog, goesToFrontOfBag: true);
        Bag.Gain(coat, PlayerItemListObj.NotInServerLog);
        Bag.Gain(new CollectObj(ItemKey.Wood, 3), PlayerItemListObj.NotInServerLog, goesToFrontOfBag: true);
        Bag.Spend(ItemKey.Bandage, 2);

        Assert.Equal([cap, .. before.Where(item => item != bandages), coat], Shown());
        Assert.Equal((chosen, 100), (Registry.ChosenCell, list.Offset));
        // 4 pieces of wood and 3 more.
        Assert.Equal("x7", chosen!.countLabel.Text);
        // CellsInUse is only as fresh as the last count.
        Bag.CountCells();
        Assert.Equal((float)Bag.CellsInUse / BagRules.CellLimit, Registry.Hud.bagFullPro.Value);

        static List<CollectObj> Shown() => Registry.Hud.ShownBagCells.ConvertAll(cell => cell.Item);
    }

    [Theory]
    [InlineData("hat_30_6")]
    [InlineData(ItemKey.Bandage)]
    public void A_gain_that_a_script_shows_itself_has_one_cell(string key)
    {
        Bag.Items.RemoveAll(item => item.Key == key);
        Tap("UI_B");
        var gain = new CollectObj(key, 1);
        // addItem enters the item in the list and the next call makes its cell. Together they must
        // not end in two cells.
        Bag.addItem(gain);
        Registry.Hud.addItemPrefabToGrid(gain, laysOutGrid: true, inPlaceOf: null, goesToFrontOfBag: true);
        AssertCellsMatchBag();
    }

    [Fact]
    public void A_hat_for_an_empty_slot_appears_on_the_sheet_beside_the_bag_and_gets_no_cell()
    {
        // The slots are counted from the clothes, so the hat's index is its distance from them.
        const int Hat = EquipType.Hat - EquipType.Clothes;
        // The hat leaves both the bag's list and the slot, since worn pieces are held in both.
        Bag.delItem(Registry.Player.UsualGear.Slots[Hat]!.Item);
        Registry.Player.UsualGear.Slots[Hat] = null;
        Tap("UI_B");
        Bag.Gain(new CollectObj("hat_10_3", 1), PlayerItemListObj.NotInServerLog);
        var worn = Registry.Player.UsualGear.Slots[Hat]!.Item;
        // The pictures on the sheet share the index of the slots.
        Assert.Equal(ItemPictures.Icon(worn), Registry.Hud.PLAYER_EQ_ARR[Hat].icon.Art);
        AssertCellsMatchBag();
    }

    [Fact]
    public void The_experience_line_is_shown_until_the_player_is_at_the_highest_level()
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
    public void Identifying_a_gun_reveals_its_values_for_good()
    {
        var gun = Give("ak1_30_6");
        gun.OrangeQuality = NotRolled;
        Tap("UI_B");
        Tap(gun);
        // An unidentified gun has no values on its card.
        Assert.Empty(Registry.Hud.itemCard.Written);
        // The first use identifies the gun and doesn't put it into the hero's hand.
        Tap("itemInfoUseBtn");
        Assert.False(gun.IsWorn || gun.IsUnidentified);
        Assert.NotEmpty(Registry.Hud.itemCard.Written);

        _session.Restart();
        // The rolled quality must come from the saved game and not be rolled anew on loading.
        Assert.Equal((gun.OrangeQuality, gun.Attack), (Saved(gun)!.OrangeQuality, Saved(gun)!.Attack));
    }

    [Fact]
    public void The_button_that_opens_ten_boxes_opens_three_if_there_are_only_three()
    {
        var boxes = Give(ItemKey.BlueStoneBox, 3);
        int stones = Stones();
        Tap("UI_B");
        Tap(boxes);
        Assert.Equal("开启3个", Registry.Hud.itemInfoUseBtn_10.Text);
        Tap("itemInfoUseBtn_10");
        // Each box holds one stone here, so three boxes add three.
        Assert.Equal(stones + 3, Stones());
        // A stack that is used up leaves the bag and doesn't stay with a count of 0.
        Assert.Null(Bag.getItem(ItemKey.BlueStoneBox));
        Assert.False(Registry.Hud.ItemCardWindow.Active);
        AssertCellsMatchBag();
        _session.Run(1);
        Assert.Equal(3, Registry.Hud.boxFinds.found.AllBelow<DrawnCell>().Count());
        // The window with the finds closes by itself, without a tap.
        _session.Run(2);
        Assert.False(Registry.Hud.boxFinds.found.Active);

        // Adds up the counts, as several stones can share one stack.
        static int Stones() => Bag.getItemsByType(ItemKind.Stone).Sum(stone => stone.count);
    }

    [Fact]
    public void The_card_of_a_kit_says_from_which_level_on_it_can_be_worn()
    {
        var kit = Give("kit3_0_6");
        Tap("UI_B");
        Tap(kit);
        Assert.Equal(
            (true, "36级开启"),
            (Registry.Hud.itemInfoUseKitBtn.Refuses, Registry.Hud.itemInfoGate.Text)
        );
        // The card is closed first, so that the next tap fills it in for the new level.
        _session.Back();
        // One level has to lift the gate, so the account must start just below level 36.
        Registry.Player.levelUp(testLevels: 1);
        Tap(kit);
        Assert.Equal(
            (false, false),
            (Registry.Hud.itemInfoUseKitBtn.Refuses, Registry.Hud.itemInfoGate.Object.Active)
        );
    }

    [Fact]
    public void The_wait_after_a_potion_also_ends_if_it_was_the_last_one()
    {
        var box = Give(ItemKey.GreenGearBox);
        var potion = Give(ItemKey.Bandage);
        // Leaves the potion something to heal, or it would not be used up.
        Registry.Player.changeHp(-Registry.Player.maxHp / 2);
        long hurt = Registry.Player.Health;
        Tap("UI_B");
        Tap(potion, "itemInfoSetQuickQBtn");
        Assert.Same(potion, Registry.Player.HealingItem);
        Tap("itemInfoUseBtn");
        Assert.True(Registry.Player.Health > hurt);

        // The wait that the potion began also holds back the box, so its count stays at 1.
        Tap(box, "itemInfoUseBtn");
        Assert.Equal(1, box.count);
        _session.Run(Consts.const_delay_eat_heal_cd);
        // The box is still on the card, so it needn't be chosen again after the wait.
        Tap("itemInfoUseBtn");
        Assert.Equal(0, box.count);
    }

    [Fact]
    public void An_item_is_used_up_only_if_it_does_something()
    {
        CollectObj cards = Give(ItemKey.DoubleExperienceCard, 2),
            meals = Give(ItemKey.HotMeal, 2),
            tickets = Give(ItemKey.TalentReset, 2);
        // One point short of the most: the first meal still does something, the second finds the
        // stamina full.
        Registry.Stamina = Consts.MostStamina - 1;
        Tap("UI_B");
        // The second tap on the use key must change nothing: cards and meals go from 2 to 1, not
        // to 0.
        Tap(cards, "itemInfoUseBtn", "itemInfoUseBtn", "itemInfoClose");
        Tap(meals, "itemInfoUseBtn", "itemInfoUseBtn", "itemInfoClose");
        Tap(tickets, "itemInfoUseBtn", "twiceCancelBtn");
        Assert.Equal((1, 1, 2), (cards.count, meals.count, tickets.count));
        Tap("itemInfoUseBtn", "twiceOkBtn");
        Assert.Equal(1, tickets.count);
        // The reset has just been done, so a further ticket has nothing to do: no question comes
        // up and the count stays at 1.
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
        // Chooses the slot directly. The tool from this slot is expected back in the bag.
        Registry.BodyToolSlotToFill = 0;
        Assert.True(tool.Cell!.Get<UI_BagItem>().useThisItem());
        Assert.Equal((true, false), (tool.IsBodyToolFitted, old.IsBodyToolFitted));
        // A newly fitted tool isn't ready at once.
        Assert.False(Registry.Hud.FirstToolKey.Get<SkillKey>().IsReady);
        AssertCellsMatchBag();
    }

    [Fact]
    public void Dismantling_many_pieces_at_once_spares_those_that_the_player_may_need()
    {
        // The hats are variations on junk, hat_10_4, the one hat that must go. The others are
        // locked, lie in the store room, end in 5 or 2, or have a higher middle number. The
        // trousers are dismantled singly from their card.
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
        // For a locked piece the key doesn't even ask.
        Assert.False(Registry.Hud.ConfirmWindow.Active);
        Tap("itemInfoClose");
        int coins = Bag.CountCoins();
        Tap(single, "itemInfoDelBtn", "twiceOkBtn");
        Assert.True(Bag.CountCoins() > coins);
        AssertCellsMatchBag();

        Tap("TAB_ARR[0]", "uiBagDelAllBtn", "uiBagDelAllRaritySetBtn");
        // The window warns of two pieces that beat the worn ones before the level key is tapped;
        // high and plain must still be there at the end.
        Assert.EndsWith("其中2件比身上的强", Registry.Hud.uiBagDelAllCountTxt.Text);
        Tap("uiBagDelAllLevelSetBtn", "uiBagDelAllOkBtn");
        AssertCellsMatchBag();
        // The outcome is read from the saved game, so pieces that vanished merely from the window
        // would be noticed.
        _session.Restart();
        Assert.All([locked, stored, rare, high, plain], item => Assert.NotNull(Saved(item)));
        Assert.All([junk, single], item => Assert.Null(Saved(item)));
    }

    [Fact]
    public void A_full_bag_takes_nothing_back_from_the_store_room()
    {
        var hat = Give("hat_30_4");
        Registry.RewardWindows.openStoreRoomClick();
        // While the store room is open, the use key moves a piece across and doesn't put it on.
        Tap(hat, "itemInfoUseBtn");
        Assert.False(hat.IsWorn);
        _session.Restart();
        hat = Saved(hat)!;
        Assert.True(hat.isInStoreRoom);

        // The count is renewed after each hat, since Give doesn't touch CellsInUse and the loop
        // would not end.
        for (Bag.CountCells(); Bag.CellsInUse < BagRules.CellLimit; Bag.CountCells())
            Give("hat_10_1");
        Registry.RewardWindows.openStoreRoomClick();
        Tap(hat, "itemInfoUseBtn");
        Assert.Equal((true, "背包已满"), (hat.isInStoreRoom, Registry.Hud.ErrorText.Text));
        Tap("itemInfoClose");
        // Moves another piece into the store room, which frees the cell that the hat needs. One
        // piece is in store before and after the exchange, hence 1/150 below.
        Tap(Registry.RewardWindows.uiStoreRoomRightJsList[0].Item, "itemInfoUseBtn");
        Tap(hat, "itemInfoUseBtn");
        Assert.False(hat.isInStoreRoom);
        Assert.Equal("容量:1/150", Registry.RewardWindows.storeFullTxt.Text);
    }

    /// <summary>The news that runs across the screen has links to items. The player can tap them while the bag is open.</summary>
    [Fact]
    public void Closing_a_linked_item_above_the_open_bag_does_not_bring_back_the_head_up_display()
    {
        Tap("UI_B");
        Registry.Hud.showBaseItemInfo(new CollectObj("hat_30_5", 1), PreviewKind.Link, darkens: true);
        // The first step back closes the card alone; the bag stays, and with it the head-up
        // display stays away.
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
    public void A_followers_new_weapon_takes_over_the_accessory_of_the_old_one()
    {
        var follower = Registry.Follower!;
        CollectObj first = Give("ak1_20_3"),
            second = Give("ak1_30_4");
        // With the follower's sheet open, useOneBagItem arms the follower and not the hero.
        Registry.ShelterWindows.IsFollowerSheetOpen = true;
        Assert.True(Registry.Hud.useOneBagItem(first, cell: null, withoutBagsWait: true));
        // The accessory goes in while the first weapon is in his hand, so that the change has
        // something to carry over.
        first.PutIntoFirstSocket(Give("stone1_0_3"));
        Assert.True(Registry.Hud.useOneBagItem(second, cell: null, withoutBagsWait: true));
        Assert.Same(second, follower.InHand!.Item);

        _session.Restart();
        // The follower is fetched anew and compared by key, since the variables above date from
        // before the restart.
        Assert.Equal(second.OwnKey, Registry.Follower!.InHand!.Item.OwnKey);
        Assert.Equal(
            (false, null, "stone1_0_3"),
            (Saved(first)!.IsWorn, Saved(first)!.FirstStone, Saved(second)!.FirstStone?.Key)
        );
    }
}
