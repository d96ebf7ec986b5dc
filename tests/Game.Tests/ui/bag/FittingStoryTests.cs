/*
 * Plays stories about fitting things into other things with a late-game account: kits, body tools,
 * mech parts, cores, pets, gems and accessories, for the hero and for followers. A test gives
 * itself items, taps its way to the right window and checks the slots. Many then call
 * AssertAllOutlastsARestart, which compares items, sockets and power ratings across a restart.
 * Items held from before that call have to be looked up through Kept.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class FittingStoryTests : IDisposable
{
    private const int OfAnyKind = 0;
    private readonly Session _session = new(Account.Late);
    private static PlayerItemListObj Bag => Registry.Player.Bag;

    public void Dispose() => _session.Dispose();

    /// <summary>
    /// Relies on HoldExactly leaving the item at the front of the bag. Of several items, the one
    /// given last therefore lies first.
    /// </summary>
    private static CollectObj Give(string key, int count = 1)
    {
        Ways.HoldExactly(count, key);
        return Bag.Items[0];
    }

    private static CollectObj Kept(CollectObj item) =>
        Bag.getItemByLocalKey(item.OwnKey, linkType: OfAnyKind)!;

    /// <summary>
    /// Lists gems first, then the two accessories. Empty sockets are null and drop out through
    /// OfType.
    /// </summary>
    private static IEnumerable<CollectObj> InSocketsOf(CollectObj piece) =>
        piece.Gems.Concat([piece.FirstStone, piece.SecondStone]).OfType<CollectObj>();

    /// <summary>
    /// The three ratings are compared as one value, so a bonus that is lost for any of the three
    /// shows up. Both followers must exist.
    /// </summary>
    private static (long Hero, long First, long Second) Powers =>
        (Registry.Player.PowerRating, Registry.Follower!.basePower, Registry.SecondFollower!.basePower);

    private void Tap(params string[] keys) => Array.ForEach(keys, _session.Tap);

    private void Tap(CollectObj item, params string[] keys)
    {
        _session.Tap(item.Cell!);
        Tap(keys);
    }

    private static void AssertBagShowsWhatItHolds()
    {
        var cells = Registry.Hud.ShownBagCells;
        // Compares sorted lists and not sets, so an item with two cells fails too.
        Assert.Equal(
            Bag.Items.Where(BagRules.HasCell).Select(item => item.OwnKey).Order(),
            cells.Select(cell => cell.Item.OwnKey).Order()
        );
        // The label counts the pieces that lie loose, not those in sockets. Cells without a number
        // are passed over.
        Assert.All(
            cells.Where(cell => cell.countLabel.Text != ""),
            cell => Assert.Equal(BagRules.Count(cell.Item.CountOutsideSockets), cell.countLabel.Text)
        );
    }

    private void AssertAllOutlastsARestart()
    {
        // Cells can be compared only while the bag is open; some stories end in another window.
        if (Registry.Hud.BagWindow.Active)
            AssertBagShowsWhatItHolds();
        // Taken as text before the restart, because the items themselves may be replaced by it.
        var (things, powers) = (Things(), Powers);
        _session.Restart();
        Assert.Equal(things, Things());
        Assert.Equal(powers, Powers);
        var socketed = Bag.Items.SelectMany(InSocketsOf).ToList();
        // What a stack lacks outside sockets must be found in sockets: of 3 gems with one inlaid,
        // 2 are loose and one socket holds the third.
        Assert.All(
            Bag.Items,
            item => Assert.Equal(socketed.Count(s => s == item), item.count - item.CountOutsideSockets)
        );

        // One line for each item, with loose and total count, such as "rock1_0_8 2/3", and the
        // keys of what is in its sockets. Sorted, so that a new order in the bag is no difference.
        static string[] Things() =>
            [
                .. Bag
                    .Items.Select(item =>
                        $"{item.Key} {item.CountOutsideSockets}/{item.count} {item.IsInUse} "
                        + string.Join(' ', InSocketsOf(item).Select(fitted => fitted.Key))
                    )
                    .Order(),
            ];
    }

    [Fact]
    public void A_kit_replaces_its_own_kind_only_and_comes_off_again()
    {
        var old = Registry.Player.Kits.Fitted[2]!;
        var kit = Give("kit3_0_7");
        Tap("UI_B");
        // The bay of another kind is tried first and must refuse the kit.
        Tap(kit, "itemInfoUseKitBtn", "GadgetBay[0]/fitKey");
        Assert.False(kit.IsInUse);

        // The kit is still chosen after the refusal, so tapping the right bay is enough.
        Tap("GadgetBay[2]/fitKey");
        Assert.Equal((kit, false), (Registry.Player.Kits.Fitted[2], old.IsInUse));
        AssertBagShowsWhatItHolds();

        Tap("GadgetBay[0]/slot", "itemInfoUnUseKitBtn");
        Assert.Null(Registry.Player.Kits.Fitted[0]);
        AssertAllOutlastsARestart();
    }

    [Fact]
    public void The_bonus_of_the_growth_guide_counts_as_soon_as_all_tools_are_raised()
    {
        Give(ItemKey.BodyToolFood, 100);
        Tap("UI_B", "player_body_tool_1");
        // The bay is the position among the fitted tools, which presumes no empty slot before one
        // of them.
        foreach (var (bay, tool) in Registry.Player.BodyTools.Fitted.OfType<CollectObj>().Index())
        {
            var level = tool.BodyToolRecord!;
            // Leaves the tool one point short of its next level, so that a little food raises it.
            // With next_exp 100 and 30 points gained so far, it adds 69 and stops at 99.
            tool.GainToolExperience(level.next_exp - 1 - tool.BodyToolExperience, level);
            // The windows of the tool before are still open; for the first tool there are none.
            if (bay > 0)
                Tap("bodyTool_level_up_close_btn", "itemInfoClose");
            Tap($"GadgetBay[{bay}]/raiseKey", "bodyTool_level_up_one_key_btn", "bodyTool_level_up_btn");
            Assert.True(tool.BodyToolRecord!.level > level.level);
        }
        AssertAllOutlastsARestart();
    }

    [Fact]
    public void A_mech_part_takes_over_what_was_in_the_sockets_of_the_old_one_which_can_then_be_dismantled()
    {
        var old = Registry.Player.Mech.Parts[1]!.Item;
        // Copied before the exchange. Read later, the query would find the sockets of the old part
        // empty.
        var fitted = InSocketsOf(old).ToList();
        // The middle number of a mech part's key is its place, counted from 1.
        var part = Give("jijia1_2_7");
        Tap("UI_B");
        Tap(part, "itemInfoJiJiaEquipBtn");
        Assert.True(Registry.Hud.player_ji_jia_bg.Active);
        Assert.Equal(fitted, InSocketsOf(part));
        AssertBagShowsWhatItHolds();

        // The old part has a cell now that it has come off, and its empty sockets let it be
        // dismantled.
        Tap(old, "itemInfoDelBtn", "twiceOkBtn");
        Assert.DoesNotContain(old, Bag.Items);
        AssertAllOutlastsARestart();
    }

    [Theory]
    [InlineData("clothes")]
    [InlineData("ak1")]
    public void In_the_survival_mode_too_the_old_piece_lies_where_the_new_one_lay(string sort)
    {
        var player = Registry.Player;
        CollectObj old = Find(Rarity.Blue),
            piece = Find(Rarity.Gold);
        // Puts the blue piece on without the window, so that the bag opens with it worn and the
        // gold one lying there.
        if (old.Record.type == ItemKind.Weapon)
            player.SurvivalWeapons.changeOneWeapon(old);
        else
            player.SurvivalGear.changeOneEquip(old, onlyIntoEmptySlot: false);
        Ways.Find("survival_bag")!.Walk(_session);
        var before = Shown();
        Tap(piece, "itemInfoUseBtn");
        Assert.Equal((true, false), (piece.IsWorn, old.IsWorn));
        // The order is otherwise kept: a, piece, b becomes a, old, b.
        Assert.Equal(before.Select(item => item == piece ? old : item), Shown());

        CollectObj Find(int rarity)
        {
            var item = new CollectObj(GradedKey.OfLevel(sort, level: 30, rarity), 1);
            player.SurvivalBag.addItem(item);
            return item;
        }

        static List<CollectObj> Shown() =>
            Registry.SurvivalBagWindow!.uiBagItemList.ConvertAll(cell => cell.Item);
    }

    /// <summary>
    /// Each text is a row of keys, parted by spaces, that leads to the card of a piece. From there
    /// on the steps are the same for mechs, wings and both followers.
    /// </summary>
    [Theory]
    [InlineData("UI_B player_ji_jia_btn player_ji_jia_arr[0]")]
    [InlineData("UI_B player_ji_jia_btn player_ji_jia_wing_rarity UI_EqWingItem[0]/slot")]
    [InlineData("followerFaceMain follower_info_weapon")]
    [InlineData("followerFaceMain2 follower_info_weapon")]
    public void Accessories_and_gems_also_fit_into_the_gear_of_mechs_and_followers(string toCard)
    {
        // Three gems and one accessory: after the fitting one stack is partly loose and the other
        // has nothing left outside, which the restart check then covers.
        var (gem, stone) = (Give("rock1_0_8", 3), Give("stone12_0_8"));
        Tap(toCard.Split(' '));
        var (piece, before) = (Registry.ItemOnCard!, Powers);
        Tap("itemCard/stones[1]/frame", "UI_StoneItem[0]", "stoneBtn");
        Tap("itemCard/gems[2]/frame", "UI_RockItem[0]", "RockBtn");

        // Sockets are counted from 0, so stones[1] is the second accessory.
        Assert.Equal((stone, gem), (piece.SecondStone, piece.getOneRockByIdx(socket: 2)));
        Assert.NotEqual(before, Powers);
        AssertAllOutlastsARestart();
    }

    [Fact]
    public void A_follower_is_dressed_from_his_sheet_and_the_new_hat_takes_the_gem()
    {
        const int Hat = EquipType.Hat - EquipType.Clothes;
        var (gem, fine) = (Give("rock3_0_8"), Give("hat_70_7"));
        var plain = Registry.SecondFollower!.Gear.Slots[Hat]!.Item;
        // Noted to prove that dressing the follower doesn't change the hero's hat.
        var heros = Registry.Player.UsualGear.Slots[Hat];
        Tap("followerFaceMain2", $"follower_info_equip_arr[{Hat}]");
        // The gem first goes into the old hat, so that the new one has something to take over.
        Tap("itemCard/gems[0]/frame", "UI_RockItem[0]", "RockBtn", "itemInfoChangeFollowerEqBtn");
        Tap(fine, "itemInfoUseBtn");

        Assert.Equal([gem], InSocketsOf(fine));
        Assert.Contains(plain, Registry.Hud.ShownGearCells.Select(cell => cell.Item));
        Assert.Same(heros, Registry.Player.UsualGear.Slots[Hat]);
        AssertAllOutlastsARestart();
        // After the restart the follower must wear the very object that is in the bag, not a
        // second one with the same values.
        Assert.Same(Kept(fine), Registry.SecondFollower!.Gear.Slots[Hat]!.Item);
    }

    [Theory]
    [InlineData("follower_info_weapon")]
    [InlineData("follower_info_btn")]
    public void Windows_opened_from_a_followers_sheet_close_when_he_rises_a_level(string key)
    {
        Tap("followerFaceMain", key);
        Registry.Player.curLevel++;
        // The follower's level follows from the player's, which is raised just before. This call
        // makes him rise and must close the windows about him.
        Registry.Follower!.CatchUpWithPlayer();
        Assert.Empty(OpenWindows.curOpenWinList);
    }

    [Fact]
    public void A_follower_who_falls_while_his_weapon_is_on_the_bench_keeps_it()
    {
        var (follower, weapon) = (Registry.Follower!, Give("near4_40_6"));
        follower.Arm(weapon);
        Tap("followerFaceMain", "follower_info_weapon", "itemInfoEqMakeBtn");
        // Twice his full health, so that he falls whatever he had left.
        follower.changeHp(-2 * follower.maxHp, showsGainInHud: false);
        Registry.FollowerActor!.playDead();
        _session.Run(5);
        // The bench may have closed when he fell. If it is still there, using it must not cost him
        // the weapon.
        if (_session.IsShown("eq_make_now_btn"))
            Tap("eq_make_now_btn");
        // A newly built follower shows what is on record for him, not what the old object still
        // holds.
        Assert.Same(weapon, new FollowerFightObj(follower.Who).InHand?.Item);
    }

    /// <summary>
    /// The two cores are fitted and taken off with different keys on the card, so both pairs are
    /// tried.
    /// </summary>
    [Theory]
    [InlineData("core19_0_7", "itemInfoUseBtn", "itemInfoUseBtn")]
    [InlineData("core19_0_8", "itemInfoUseCoreBtn", "itemInfoUnUseCoreBtn")]
    public void A_core_comes_off_and_another_takes_its_slot(string key, string fit, string takeOff)
    {
        var (old, core) = (Registry.Player.Cores.Fitted[0]!, Give(key));
        // Empties the slot first, so the new core goes into a free one.
        Tap("UI_B", "coreBtnForPlayer", "core_item_arr[0]", "itemInfoUseBtn");
        Tap(core, fit);
        Assert.Equal((core, false), (Registry.Player.Cores.Fitted[0], old.IsInUse));
        Tap("core_item_arr[0]", takeOff);
        // Both cores are loose again, and the one that came off last heads the list.
        Assert.Equal([core, old], Registry.Hud.CoreWindows.uiCoreItemList.Take(2).Select(row => row.Item));
        AssertAllOutlastsARestart();
    }

    /// <summary>The list of gems or accessories doesn't cover the last column of pets, so the test taps a pet there.</summary>
    [Theory]
    [InlineData("itemCard/gems[0]/frame", "UI_RockItem[0]", "RockBtn")]
    [InlineData("itemCard/stones[0]/frame", "UI_StoneItem[0]", "stoneBtn")]
    public void A_pet_that_stays_at_home_takes_neither_gem_nor_accessory(
        string socket,
        string row,
        string insert
    )
    {
        Give(ItemKey.RedAttackGem, 3);
        Give("stone12_0_7", 3);
        // Enough pets to fill the list as far as the row tapped below.
        foreach (int kind in Enumerable.Range(1, 6))
            Give($"pet{kind}_0_5");
        Tap("btnBarOpen", "UI_PET_BTN", socket, "UI_PetItem[4]");
        // Tapping the pet may have closed the list. If it is still open, its key must insert
        // nothing into a pet that isn't in use.
        if (_session.IsShown(row))
            Tap(row, insert);
        Assert.False(Registry.ItemOnCard!.IsInUse);
        Assert.Empty(InSocketsOf(Registry.ItemOnCard));
    }

    [Fact]
    public void A_pet_on_show_leaves_its_place_when_it_joins_the_fight()
    {
        // Slots are counted from 0, so this index is the first slot behind those for battle.
        var pet = Registry.Player.Pets.InSlots[PetRules.BattleSlots]!;
        // A pet in one of the last two slots comes along only with five stars.
        (pet.PetStars, pet.IsPetOnShow, Registry.Player.curPet3) = (StarSheet.Most - 1, true, null);
        var shelter = Hub.Here!;
        // The pet's state was set directly, so the shelter has to be told to show it.
        shelter.UpdateOwnPets();
        Assert.Contains(pet, shelter.show_pet_item_arr);
        foreach (int kind in Enumerable.Range(1, 3))
            Give($"pet{kind}_0_7");
        Tap("btnBarOpen", "UI_PET_BTN", $"petPens[{PetRules.BattleSlots}]", "itemInfoPetStarUpBtn");
        // The three pets given above fill the three frames; with them the pet gets its last star
        // and moves from the show into the fight.
        for (int i = 0; i < 3; i++)
            Tap($"Pet_star_up_sheet/frames[{i}]", "petInfoBtn");
        Tap("Pet_star_up_sheet/key");
        Assert.Equal((StarSheet.Most, pet), (pet.PetStars, Registry.Player.curPet3));
        Assert.DoesNotContain(pet, shelter.show_pet_item_arr);
    }

    [Fact]
    public void Pets_are_picked_as_material_one_by_one_but_none_that_is_locked_or_of_another_rarity()
    {
        // The pets lie in the bag in the opposite order, because each is put at the front: pet4
        // comes before pet3.
        var (locked, odd, second, first) = (
            Give("pet1_0_3"),
            Give("pet2_0_4"),
            Give("pet3_0_3"),
            Give("pet4_0_3")
        );
        locked.lockItem();
        _session.Talk(System_Name_All.pet_level_up);
        Tap("petNests[0]", "UI_PetItem[0]", "itemInfoUseBtn", "petNests[1]");
        // Three rows are tried, but just two pets may end up as material.
        Tap(
            "UI_PetItem[1]",
            "itemInfoUseBtn",
            "UI_PetItem[2]",
            "itemInfoUseBtn",
            "UI_PetItem[0]",
            "itemInfoUseBtn"
        );
        Assert.Equal([first, second], Registry.Hud.PetCentre.Pet_level_up_m_list);
        Assert.Contains(odd, Bag.Items);
    }

    [Fact]
    public void A_gem_that_is_gained_while_all_of_its_kind_are_inlaid_gets_a_cell()
    {
        // A stack with nothing outside sockets has no cell, which is where this story has to
        // start.
        var inlaid = Bag.Items.First(item => item is { Record.type: ItemKind.Gem, CountOutsideSockets: 0 });
        // Loose stacks of the same gem go, or the gain could join one that has a cell already.
        Bag.Items.RemoveAll(item => item.Key == inlaid.Key && item.CountOutsideSockets > 0);
        Tap("UI_B");
        Bag.Gain(new CollectObj(inlaid.Key, 2), PlayerItemListObj.NotInServerLog, goesToFrontOfBag: true);
        AssertBagShowsWhatItHolds();
    }
}
