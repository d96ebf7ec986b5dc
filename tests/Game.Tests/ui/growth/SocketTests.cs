/*
 * Plays the fitting, replacing and merging of accessories ("stone" keys) and gems ("rock" keys)
 * through the game's own windows. Nearly every test puts items into the bag, taps interface
 * elements by key and then compares the bag with the sockets of the piece. Bag and Clothes go
 * through the session's player at each use, so after a restart they show what was loaded, not
 * objects kept from before. The test of StoneRules.ChooseForStar works on plain lists and taps
 * nothing.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class SocketTests : IDisposable
{
    /// <summary>
    /// The last number of a key is the rarity: the merging test builds a key of a wanted rarity as
    /// stone2_0_{rarity}. Thus AnyOrange, AnyRed and PinkDefence are 6, 7 and 8, one step apart.
    /// </summary>
    private const string RedAttack = "stone12_0_7",
        RedHealth = "stone14_0_7",
        RedFireBalls = "stone15_0_7",
        RedMines = "stone6_0_7",
        PinkDefence = "stone13_0_8",
        SpringForAllSkills = "stone1_0_7",
        SmokeBomb = "stone10_0_7",
        HoledPurse = "stone18_0_7",
        AnyRed = "stone2_0_7",
        AnyOrange = "stone2_0_6";

    /// <summary>
    /// The windows for merging accessories and gems share these slot keys, so the window opened
    /// last decides what a tap on them does.
    /// </summary>
    private const string FirstSlot = "rarity_arr[0]",
        LastSlot = "rarity_arr[4]";

    /// <summary>
    /// xUnit creates the class anew for each test case, so each case has its own session and cannot
    /// see items given in another.
    /// </summary>
    private readonly Session _session = new(new SessionSetup { Account = Account.Mid });

    public void Dispose() => _session.Dispose();

    private PlayerItemListObj Bag => _session.Player.Bag;
    private CollectObj Clothes => _session.Player.UsualGear.Worn(EquipType.Clothes)!.Item;

    /// <summary>
    /// Sums over stacks because one key may lie in several of them. Pieces in sockets still belong
    /// to a stack's count, so adding up count would be too high by the fitted ones.
    /// </summary>
    private int Free(string key) =>
        Bag.Items.Where(item => item.Key == key).Sum(item => item.CountOutsideSockets);

    private void Give(string key, int count) => Bag.addItem(new CollectObj(key, count));

    /// <summary>
    /// The order matters: each tap must find its element on the screen that the taps before it have
    /// opened.
    /// </summary>
    private void Tap(params string[] keys) => Array.ForEach(keys, key => _session.Tap(key));

    /// <summary>
    /// One flow serves both kinds; the cases differ only in the keys of the socket, the row in the
    /// list and the button that fits the piece.
    /// </summary>
    [Theory]
    [InlineData(RedHealth, "stones[0]", "UI_StoneItem[0]", "stoneBtn")]
    [InlineData(ItemKey.RedHealthGem, "gems[0]", "UI_RockItem[0]", "RockBtn")]
    public void A_new_gem_or_accessory_puts_the_old_one_back_into_the_bag(
        string key,
        string socket,
        string row,
        string fit
    )
    {
        // A function and not a variable, because the piece in the socket changes with the tap and
        // is loaded anew by the restart.
        CollectObj InSocket() =>
            (key.StartsWith("stone") ? Clothes.FirstStone : Clothes.getOneRockByIdx(socket: 0))!;
        Give(key, 1);
        string old = InSocket().Key;
        // Both values must be taken before the taps, since the later checks are differences from
        // them.
        var (free, life) = (Free(old), _session.Player.maxHp);

        Tap("UI_B", "PLAYER_EQ_ARR[0]", $"itemCard/{socket}/frame", row, fit);

        // Checks the shown cells before the restart, which would rebuild them. The only new piece
        // is now in a socket, so its cell must be gone, while the old one must have a cell again.
        var cells = Registry.Hud.ShownBagCells.ConvertAll(cell => cell.Item.Key);
        Assert.Contains(old, cells);
        Assert.DoesNotContain(key, cells);
        Assert.True(_session.Player.maxHp > life);
        // Takes the raised value as the new measure, so that the restart must bring back the same
        // bonus and not merely some bonus.
        life = _session.Player.maxHp;
        _session.Restart();
        Assert.Equal(key, InSocket().Key);
        Assert.Equal((0, free + 1), (Free(key), Free(old)));
        Assert.Equal(life, _session.Player.maxHp);
    }

    [Fact]
    public void The_list_of_accessories_stays_open_after_the_player_has_chosen_one_for_a_pet()
    {
        Give(RedFireBalls, 1);
        Give(RedAttack, 1);
        Ways.Find("stone_list.pet")!.Walk(_session);
        var pet = Registry.ItemOnCard!;
        // The second round taps the same row without opening the list again. It can only work if
        // the list stayed open and was filled anew: with RedAttack in the socket, the first row
        // must now be RedFireBalls.
        Tap("UI_StoneItem[0]", "stoneBtn");
        Assert.Equal(RedAttack, pet.FirstStone!.Key);
        Tap("UI_StoneItem[0]", "stoneBtn");
        Assert.Equal((RedFireBalls, 1), (pet.FirstStone.Key, Free(RedAttack)));
    }

    [Fact]
    public void An_accessory_for_weapons_cannot_be_fitted_to_clothes()
    {
        Give(RedMines, 1);
        var old = Clothes.FirstStone;
        Tap("UI_B", "PLAYER_EQ_ARR[0]", "itemCard/stones[0]/frame", "UI_StoneItem[0]", "stoneBtn");
        // Compares the object itself, so even an exchange for an equal accessory would fail. The
        // free count below shows that the refused one was not used up.
        Assert.Same(old, Clothes.FirstStone);
        Assert.Equal(1, Free(RedMines));
    }

    [Theory]
    [InlineData("player_weapon_arr[0]", RedHealth, true)]
    [InlineData("player_weapon_arr[0]", RedAttack, false)]
    [InlineData("PLAYER_EQ_ARR[0]", RedHealth, false)]
    [InlineData("player_weapon_arr[0]", ItemKey.RedDefenceGem, true)]
    [InlineData("player_weapon_arr[0]", ItemKey.RedAttackGem, false)]
    public void A_gem_or_accessory_for_a_value_that_the_piece_lacks_brings_a_warning(
        string piece,
        string key,
        bool isIdle
    )
    {
        bool isStone = key.StartsWith("stone");
        Give(key, 1);
        Tap("UI_B", piece, isStone ? "itemCard/stones[0]/frame" : "itemCard/gems[0]/frame");
        // Only chooses the row and does not fit the piece, because the warning has to appear while
        // the player can still decide.
        Tap(isStone ? "UI_StoneItem[0]" : "UI_RockItem[0]");
        var hud = Registry.Hud;
        var warning = isStone ? hud.ShelterWindows.stoneIdleTxt : hud.GemWindows.RockIdleTxt;
        Assert.Equal(isIdle, warning.Text != "");
    }

    /// <summary>
    /// The way is a list of keys to tap, separated by spaces, that ends with the card of the piece
    /// open. The same accessory appears with different wearers: HoledPurse helps the player but
    /// neither the follower nor the pet.
    /// </summary>
    [Theory]
    [InlineData("UI_B PLAYER_EQ_ARR[0]", HoledPurse, true)]
    [InlineData("UI_B PLAYER_EQ_ARR[0]", RedMines, false)]
    [InlineData("followerFaceMain follower_info_equip_arr[0]", HoledPurse, false)]
    [InlineData("followerFaceMain follower_info_equip_arr[0]", SpringForAllSkills, false)]
    [InlineData("followerFaceMain follower_info_equip_arr[0]", SmokeBomb, true)]
    [InlineData("btnBarOpen UI_PET_BTN", HoledPurse, false)]
    [InlineData("btnBarOpen UI_PET_BTN", SpringForAllSkills, true)]
    [InlineData("followerFaceMain follower_info_weapon", PinkDefence, true)] // this accessory does nothing for the weapon, but strengthens the follower
    public void A_socket_has_a_dot_only_for_accessories_that_help_the_wearer(
        string way,
        string key,
        bool isUseful
    )
    {
        // Leaves the given accessory as the only one in the bag; any other useful one could light
        // the dot in a case that expects none.
        Bag.Items.RemoveAll(item => item.Record.type == ItemKind.Stone);
        Give(key, 1);
        Tap(way.Split(' '));
        var piece = Registry.ItemOnCard!;
        (piece.FirstStone, piece.SecondStone) = (null, null);
        // The card was drawn while the sockets may still have been filled, so it has to be shown
        // again before its dot is read.
        Registry.Hud.showItemInfo(piece);
        Assert.Equal(isUseful, Registry.Hud.itemCard.stones[0].alert.Active);
        Tap("itemCard/stones[0]/frame");
        // For PinkDefence the dot judges the wearer and the text the piece, so the two need not
        // agree and only the dot is checked.
        if (key != PinkDefence)
            Assert.Equal(isUseful, Registry.ShelterWindows.stoneIdleTxt.Text == "");
    }

    [Fact]
    public void Merging_never_takes_an_accessory_out_of_a_socket()
    {
        var worn = Clothes.FirstStone!;
        int rarity = worn.Record.rarity,
            socketed = worn.StoneCountInSockets;
        string other = $"stone2_0_{rarity}";
        Give(other, 4);
        // Fills up to exactly three free pieces, whatever the account already has. This needs an
        // account with no more than three of them outside sockets.
        Give(worn.Key, 3 - worn.CountOutsideSockets);
        // Moves the worn stack to the front of the bag, so that the first choice offers the very
        // stack that has pieces in sockets.
        Bag.Items.Remove(worn);
        Bag.Items.Insert(0, worn);
        // Counts by rarity and not by key, so the result does not depend on which accessory the
        // merging yields.
        int Better() =>
            Bag.getItemsByType(ItemKind.Stone).Where(s => s.Record.rarity > rarity).Sum(s => s.count);
        int better = Better();

        _session.Talk(System_Name_All.stone_level_up);
        // Three free pieces are too few here, and the socketed ones must not fill the gap, so this
        // attempt has to leave all three in place.
        Tap(FirstSlot, "stoneBtn", "stone_level_up_btn");
        Assert.Equal(3, Free(worn.Key));
        // Now the last slot is filled from the other stack. Five pieces are used, three worn ones
        // and two others, which leaves 4 - 2 = 2 of the other and makes one better accessory.
        Tap(LastSlot, "stoneBtn", "stone_level_up_btn");

        _session.Restart();
        Assert.Equal((socketed, 2, better + 1), (Clothes.FirstStone!.count, Free(other), Better()));
        Assert.Equal(rarity + 1, Registry.Account.BestStoneMerged);
    }

    [Fact]
    public void Three_red_accessories_merge_into_the_pink_one_that_the_player_has_chosen()
    {
        // For red ones three are enough, so a single choice fills what is needed and the merge
        // button begins to shine.
        Give(AnyRed, 3);
        _session.Talk(System_Name_All.stone_level_up);
        Tap(FirstSlot, "stoneBtn");
        Assert.True(_session.IsShown("stone_level_up_btn_guide_shine"));
        Tap("stone_level_up_tar_select_btn_arr[1]", "stone_level_up_btn");
        Assert.Equal((0, 1), (Free(AnyRed), Free(PinkDefence)));

        // Keeps the object, because the star must be added to this very accessory. One of the two
        // orange ones is spent on it, so one stays free.
        var pink = Bag.getItem(PinkDefence)!;
        Bag.Items.Insert(1, new CollectObj(AnyOrange, 2));
        Tap("stone_level_up_close_btn", "UI_B", "UI_BagItem[0]", "itemInfoStoneBreakBtn");
        Tap("offerings/frames[0]", "stoneBtn", "Stone_break_sheet/key");
        Assert.Equal((1, 1), (pink.StarsOfAccessory, Free(AnyOrange)));
    }

    [Theory]
    [InlineData(ItemKey.GoldAttackGem, 12, ItemKey.OrangeAttackGem, 2, 2)]
    [InlineData(ItemKey.RedDefenceGem, 7, "rock2_0_8", 2, 1)]
    [InlineData(ItemKey.RedDefenceGem, 3, "rock2_0_8", 1, 0)]
    [InlineData(ItemKey.GoldHealthGem, 4, ItemKey.OrangeHealthGem, 0, 4)]
    public void Five_gems_or_three_red_ones_merge_into_a_better_one(
        string key,
        int count,
        string better,
        int made,
        int left
    )
    {
        Give(key, count);
        _session.Talk(System_Name_All.rock_level_up);
        // The second tap must do no harm when too few are left. Twelve gold gems give 12 / 5 = 2
        // and leave 2; three red ones give 1 and leave none; four gold ones stay as they are.
        Tap(FirstSlot, "RockBtn", "Rock_level_up_btn", "Rock_level_up_btn");
        _session.Restart();
        Assert.Equal((made, left), (Free(better), Free(key)));
    }

    /// <summary>A stack is written as the number of its accessories that are in no socket. The new stack stands in brackets.</summary>
    [Theory]
    [InlineData("1", 3, 0, 1, "1 [1]")]
    [InlineData("3", 3, 2, 1, "[1]")]
    [InlineData("1 1", 2, 0, 2, "[2]")]
    [InlineData("1 1", 2, 0, 1, "[1] 1")]
    [InlineData("1 1", 2, 1, 2, "1 [2]")]
    [InlineData("2 1", 3, 0, 3, "[3]")]
    [InlineData("1 1 1", 3, 0, 2, "[2] 1")]
    [InlineData("1 1 1", 3, 1, 1, "1 [1] 1")]
    [InlineData("1 1 1", 3, 1, 2, "1 [2]")]
    [InlineData("2 1", 3, 2, 2, "2 [2]")]
    public void When_enough_is_chosen_for_a_star_a_new_stack_replaces_the_one_in_the_tapped_slot(
        string before,
        int need,
        int slot,
        int free,
        string after
    )
    {
        static CollectObj Stack(int count) => new(AnyRed, count);
        // The new stack must be told apart by identity, since others can have the same key and
        // count, as in "[1] 1".
        var (chosen, added) = (before.Split(' ').Select(int.Parse).Select(Stack).ToList(), Stack(free));
        // Changes the list in place. A slot counts pieces, not stacks: in "2 1" slot 2 is the
        // single one. If the need is not yet met, the new stack is only added. Otherwise it takes
        // the place of the tapped stack, and stacks behind the point where the need is met drop
        // out: "1 1 1" with two in slot 0 gives 2 + 1 = 3, so the third goes.
        StoneRules.ChooseForStar(chosen, added, need, slot);
        Assert.Equal(after, string.Join(' ', chosen.Select(s => s == added ? $"[{s.count}]" : $"{s.count}")));
    }
}
