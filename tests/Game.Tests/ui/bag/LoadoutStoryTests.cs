/*
 * Plays whole stories with gear, tools and pets by tapping named widgets, then checks the bag,
 * what is worn or deployed, and what the windows show. The test framework makes a new instance for
 * each test case, so each starts from a fresh Account.Mid session, which Dispose ends. Give puts
 * items straight into the bag, and the stories do so before they open the window that lists them.
 * The order of taps matters, as a widget can be tapped only once the earlier taps have brought it
 * up. A few tests at the end ask the rule classes directly.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class LoadoutStoryTests : IDisposable
{
    private readonly Session _session = new(Account.Mid);
    /// <summary>
    /// Read anew at each use, so that it gives the bag of the current player after a restart too.
    /// </summary>
    private static PlayerItemListObj Bag => Registry.Player.Bag;
    /// <summary>
    /// Takes the second of the label's parts between spaces as a whole number, and throws if the
    /// label has another form.
    /// </summary>
    private static int ShownPower => int.Parse(Registry.Hud.player_p_arr[0].Text.Split(' ')[1]);

    public void Dispose() => _session.Dispose();

    /// <summary>
    /// Inserts at the front, so the item given last comes first in the bag. Tests that tap a cell
    /// by its index or compare lists in order rely on this.
    /// </summary>
    private static CollectObj Give(string key, int count = 1)
    {
        var item = new CollectObj(key, count);
        Bag.Items.Insert(0, item);
        return item;
    }

    /// <summary>
    /// A set, so comparisons ignore the order of the cells.
    /// </summary>
    private static HashSet<CollectObj> Held(List<UI_BagItem> cells) => [.. cells.Select(cell => cell.Item)];

    private void Tap(params string[] keys) => Array.ForEach(keys, _session.Tap);

    /// <summary>
    /// The item must have a cell in an open window, or there is nothing to tap. The keys are then
    /// tapped in turn, usually on the card that this opens.
    /// </summary>
    private void Tap(CollectObj item, params string[] keys)
    {
        _session.Tap(item.Cell!);
        Tap(keys);
    }

    [Fact]
    public void Gear_that_is_put_on_or_dismantled_disappears_from_the_gear_list()
    {
        var old = Registry.Player.UsualGear.Worn(EquipType.Clothes)!.Item;
        var crossbow = Bag.Items.Find(item => item.Key.StartsWith("ak2"))!;
        var (coat, junk) = (Give("clothes_30_7"), Give("hat_10_2"));
        Tap("UI_B", "equipListOpenBtn");
        // Read once the window is open and before the coat is put on, to have a value to compare
        // with.
        int power = ShownPower;
        Tap(coat, "itemInfoUseBtn");
        // Dismantling takes a second tap to confirm.
        Tap(junk, "itemInfoDelBtn", "twiceOkBtn");

        Assert.True(ShownPower > power);
        Assert.Equal(Doll.Worn(coat, skinId: 0), Registry.Hud.player_clothes_arr[0].Art);
        // The coat and the junk are gone, and the clothes that the coat replaced have joined the
        // crossbow.
        Assert.Equal([old, crossbow], Held(Registry.Hud.ShownGearCells));
        Tap("equipListCloseBtn");
        Assert.Equal(Bag.Items.Where(BagRules.HasCell).ToHashSet(), Held(Registry.Hud.ShownBagCells));
        Tap(old);
        Assert.Same(old, Registry.ItemOnCard);
    }

    [Fact]
    public void A_follower_is_offered_only_weapons_of_his_kind_and_a_replaced_one_returns_to_the_list()
    {
        var follower = Registry.Follower!;
        var old = follower.InHand!.Item;
        // The weapon's key is built from the follower's own family, so the test holds whoever the
        // account's follower is.
        var (own, hat) = (Give($"{GearListRules.WeaponOf(follower.Who).Family}_30_5"), Give("hat_30_5"));
        Give("ak1_30_5");
        (Registry.ShelterWindows.IsFollowerSheetOpen, Registry.ShelterWindows.ShownFollower) = (
            true,
            FollowerPosts.First
        );
        Registry.Hud.openEquipListClick();
        // The hat was given after the weapon and so comes first. The ak1 is of another family and
        // must not appear.
        Assert.Equal([hat, own], Registry.Hud.ShownGearCells.Select(cell => cell.Item));

        Tap(own, "itemInfoUseBtn");
        Assert.Same(own, follower.InHand!.Item);
        Assert.DoesNotContain(own, Held(Registry.Hud.ShownGearCells));
        Assert.Contains(hat, Held(Registry.Hud.ShownGearCells));
        // The list must agree with the bag about the replaced weapon, whether or not it went back
        // there.
        Assert.Equal(Bag.Items.Contains(old), Held(Registry.Hud.ShownGearCells).Contains(old));
    }

    [Fact]
    public void Raising_a_tool_uses_up_no_locked_items()
    {
        const string Saw = "bodyTool1_0_7";
        var (locked, lockedFood) = (Ways.GiveTool(Saw), Ways.GiveTool("bodyTool2_0_4"));
        locked.IsLocked = lockedFood.IsLocked = true;
        // The only copy that may be used up, since the other one is locked.
        var copy = Ways.GiveTool(Saw);
        // At level 15 a tool needs a breakthrough before it can rise further
        var tool = Ways.GiveTool(Saw, level: 15);
        Give(ItemKey.BodyToolFood, 25);
        Tap("UI_B");
        Tap(tool, "itemInfoUseBodyToolBtn", "GadgetBay[0]/fitKey");
        Assert.Same(tool, Registry.Player.BodyTools.Fitted[0]);
        int power = ShownPower;

        // At level 15 these taps lead to the breakthrough instead of a higher level. It counts
        // "1/1": one copy is needed, and the locked one is not counted as held.
        Tap("GadgetBay[0]/raiseKey", "bodyTool_level_up_one_key_btn", "bodyTool_level_up_btn");
        Assert.Equal("1/1", Registry.RewardWindows.bodyTool_break_m_num_txt.Text);
        Tap("bodyTool_break_btn", "bodyTool_break_close_btn");
        // The breakthrough took the copy and left all 25 pieces of food, which are for the levels
        // that follow.
        Assert.Equal(25, Bag.getItem(ItemKey.BodyToolFood)!.count);
        Assert.DoesNotContain(copy, Bag.Items);

        Tap("itemInfoLevelUpBodyToolBtn", "bodyTool_level_up_one_key_btn");
        // Kept before the upgrade is confirmed, to compare the promised attack with what the tool
        // then has.
        string promised = Registry.RewardWindows.bodyTool_level_up_val_3_2.Text;
        Tap("bodyTool_level_up_btn");
        int level = tool.BodyToolRecord!.level,
            shown = ShownPower;
        Assert.Equal(
            ($"攻击+{tool.Attack}", $"{level}"),
            (promised, Registry.Hud.player_body_tool_1.corner.Text)
        );
        // A level above 15 proves that the breakthrough took effect.
        Assert.True(level > 15 && shown > power);

        _session.Restart();
        // Fetched again, because the variable from before the restart still points to the old
        // session's tool.
        var kept = Registry.Player.BodyTools.Fitted[0]!;
        Assert.Equal((1, level), (kept.body_tool_step, kept.BodyToolRecord!.level));
        // The locked saw and the locked food tool are both still there.
        Assert.Equal(2, Bag.Items.Count(item => item.IsLocked));
        Tap("UI_B");
        Assert.Equal(shown, ShownPower);
    }

    [Fact]
    public void The_list_of_materials_leaves_out_chosen_ones_and_tools_that_are_red_or_raised_or_stored()
    {
        // Of the four tools given as materials, the first is red, the second raised and the third
        // stored; only bodyTool3_0_5 may be listed.
        Ways.GiveTool("bodyTool2_0_7");
        Ways.GiveTool("bodyTool2_0_4", level: 2);
        Ways.GiveTool("bodyTool2_0_4").isInStoreRoom = true;
        Ways.GiveTool("bodyTool3_0_5");
        var tool = Ways.GiveTool("bodyTool1_0_6");
        Give(ItemKey.BodyToolFood, 12);
        Tap("UI_B");
        Tap(tool, "itemInfoLevelUpBodyToolBtn", "bodyTool_level_up_rarity_arr[0]", "bodyToolBtn");
        Tap("bodyTool_level_up_rarity_arr[1]");
        // Of the 12 pieces of food, 5 are already chosen, which leaves x7. The other cell is the
        // one tool that qualifies, at level 1.
        Assert.Equal(
            ["x7", "1级"],
            Registry.RewardWindows.uiBodyToolItemJsList.Select(cell => cell.levelLabel.Text)
        );
    }

    [Fact]
    public void A_pet_that_the_second_slot_refuses_goes_into_the_first_and_stays_there()
    {
        var (first, second) = (Registry.Player.Pets.InSlots[0]!, Registry.Player.Pets.InSlots[1]);
        var gold = Give("pet1_0_5");
        Tap("btnBarOpen", "UI_PET_BTN", "UI_PetItem[0]", "itemInfoUsePet");
        Assert.DoesNotContain(Registry.RewardWindows.petChooseBtnArr, slot => slot.Keys.Contains(Key.Enter)); // it would send another pet away
        Assert.Equal([true, false], Registry.RewardWindows.petChooseAddArr[..2].Select(plus => plus.Active));
        // The refused slot can still be tapped, but the tap must change nothing.
        Tap("petChooseBtnArr[1]");
        Assert.Same(second, Registry.Player.Pets.InSlots[1]);

        Tap("petChooseBtnArr[0]");
        // The two pets have traded places: the one from the slot is now the only one in the list.
        Assert.Same(first, Assert.Single(Registry.RewardWindows.uiPetItemJsList).Item);
        Assert.Same(gold, Registry.ItemOnCard);
        _session.Restart();
        // Compared by OwnKey, since the pet from before the restart is another object.
        Assert.Equal(gold.OwnKey, Registry.Player.Pets.InSlots[0]!.OwnKey);
    }

    [Fact]
    public void The_pet_is_on_its_card_again_after_the_player_has_looked_at_a_material()
    {
        Tap("btnBarOpen", "UI_PET_BTN", "itemInfoPetBreakBtn", "cost/frame");
        // Two steps back, for the two windows opened on top of the pet's card: the breakthrough
        // and the material.
        _session.Back();
        _session.Back();
        Assert.True(Registry.Hud.ItemCardWindow.Active);
    }

    [Fact]
    public void A_pet_on_show_leaves_its_place_while_it_follows_the_player()
    {
        // The pet given last is listed first, so "UI_PetItem[0]" is other and "UI_PetItem[1]" is
        // shown.
        var (shown, other) = (Give("pet3_0_6"), Give("pet1_0_6"));
        Tap(
            "btnBarOpen",
            "UI_PET_BTN",
            "UI_PetItem[1]",
            "itemInfoPetShowBtn",
            "itemInfoUsePet",
            "petChooseBtnArr[0]"
        );
        Assert.Same(shown, Registry.Player.Pets.InSlots[0]);
        Assert.DoesNotContain(shown, Hub.Here!.show_pet_item_arr);

        // Sending out the other pet frees the first one, which must return to its place without
        // being put on show again.
        Tap("UI_PetItem[0]", "itemInfoUsePet", "petChooseBtnArr[0]");
        Assert.Same(other, Registry.Player.Pets.InSlots[0]);
        Assert.Contains(shown, Hub.Here.show_pet_item_arr);
    }

    [Fact]
    public void The_list_for_picking_a_pet_leaves_out_white_pets_and_closing_it_leaves_the_window_below_open()
    {
        Give("pet1_0_1");
        var green = Give("pet2_0_2");
        Tap("UI_B");
        Registry.RewardWindows.openPetList(ItemView.PetPicker);
        Tap("PetPen[0]");
        // In the picker a tap on a pet chooses it and opens no card.
        Assert.False(Registry.Hud.ItemCardWindow.Active);
        Assert.Same(green, Assert.Single(Registry.RewardWindows.uiPetItemJsList).Item);
        Tap("pet_close_btn");
        Assert.True(Registry.Hud.IsAsideForWindow);
    }

    /// <param name="deployed">
    /// What the pet in each slot adds: a is attack, d defence, h health, and b both attack and defence.
    /// </param>
    [Theory]
    [InlineData("a-a-", 'a', 0, null)]
    [InlineData("a-a-", 'a', 3, "攻击")]
    [InlineData("dd--", 'b', 2, "防御")]
    // If the pet in a slot adds both attack and defence, only the attack counts
    [InlineData("bd--", 'd', 2, null)]
    [InlineData("h--h", 'h', 1, "生命")]
    public void At_most_two_pets_may_add_the_same_value(
        string deployed,
        char candidate,
        int slot,
        string? refusedFor
    )
    {
        // The candidate replaces the pet in its slot before the count. In "a-a-" an attack pet may
        // go to slot 0, as there are still two, but in slot 3 it would be the third.
        var refusal = PetRules.Refusal(Pet(candidate)!, slot, [.. deployed.Select(Pet)], playerLevel: 30);
        Assert.Equal(refusedFor == null ? null : $"同时只能上阵2只增加{refusedFor}的宠物", refusal?.Text);

        // A dash stands for an empty slot. Only whether a bare value is above zero matters here,
        // so 1 is enough.
        static CollectObj? Pet(char sort) =>
            sort == '-'
                ? null
                : new("pet1_0_6", 1)
                {
                    BareAttack = sort is 'a' or 'b' ? 1 : 0,
                    BareDefence = sort is 'd' or 'b' ? 1 : 0,
                    BareHealth = sort == 'h' ? 1 : 0,
                };
    }

    /// <summary>
    /// One bonus for each full ten levels, so 45 lights 4. TakeWhile stops at the first unlit
    /// bonus, so a gap in the row would fail the test.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(45, 4)]
    [InlineData(230, 23)]
    public void Every_ten_levels_of_the_weakest_mech_part_light_a_bonus(int lowest, int lit) =>
        Assert.Equal(lit, MechBonus.OfLevels(lowest).TakeWhile(bonus => bonus.IsActive).Count());

    [Fact]
    public void A_rarer_wing_gives_more_of_all_three_values_and_replaces_no_weapon()
    {
        var (gold, red) = (Give("wing_2_5"), Give("wing_2_7"));
        Assert.True(
            red.BareAttack > gold.BareAttack
                && red.BareDefence > gold.BareDefence
                && red.BareHealth > gold.BareHealth
        );
        Assert.Null(Wearer.InPlaceOf(red));
    }
}
