/*
 * Plays the pet windows through a simulated session: drawing, merging, feeding, stars,
 * breakthroughs of slots and changes of look. Most tests fix the bag with Ways.HoldExactly, reach
 * a window by talking or through a pet's card, tap, and compare what was spent with what was
 * gained. A restart before the last checks shows that the result was saved. Levels and
 * breakthroughs belong to the slot, while stars, locks and looks belong to the pet in it.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class PetCentreTests : IDisposable
{
    /// <summary>
    /// The level at which pet stars open, so that the star window can be reached.
    /// </summary>
    private readonly Session _session = new(
        new SessionSetup { Account = Account.Mid, Level = ItemOffer.LevelOfPetStars }
    );

    public void Dispose() => _session.Dispose();

    private static V_PET_SYS_UI Centre => Registry.Hud.PetCentre;
    private PetListObj Slots => _session.Player.Pets;
    private PlayerItemListObj Bag => _session.Player.Bag;

    /// <summary>
    /// Sorted, so that tests can compare the whole list whatever the order in the bag.
    /// </summary>
    private List<string> SparePets =>
        [.. Bag.getItemsByType(ItemKind.Pet).Where(pet => !pet.IsWorn).Select(pet => pet.Key).Order()];

    /// <summary>
    /// The key is the button to press on the card of the pet in this slot, and it decides which
    /// window opens.
    /// </summary>
    private void OpenCard(int slot, string key)
    {
        _session.Tap("btnBarOpen");
        _session.Tap("UI_PET_BTN");
        _session.Tap($"petPens[{slot}]");
        _session.Tap(key);
    }

    /// <summary>
    /// The cell counts within the list as it is shown at that moment, so earlier choices can change
    /// which pet a number means.
    /// </summary>
    private void Choose(int frame, int cell)
    {
        _session.Tap($"frames[{frame}]");
        ChooseCell(cell);
    }

    /// <summary>
    /// Used alone when the list is already open and no frame needs to be tapped.
    /// </summary>
    private void ChooseCell(int cell)
    {
        _session.Tap($"UI_PetItem2[{cell}]");
        _session.Tap("petInfoBtn");
    }

    [Fact]
    public void Ten_draws_give_seven_pets_and_food()
    {
        const int foodOfDraw = 10;
        Ways.HoldExactly(10, ItemKey.PetTicket);
        int food = Purse.Held(ItemKey.PetFood);
        _session.Talk(System_Name_All.pet_level_up);
        _session.Tap("pet_go_gacha_btn");
        _session.RunUntil(() => Centre.Pet_gacha_main.Active);
        _session.Tap("draw_ten_btn");
        _session.Back(); // dismisses the cards that are falling
        Assert.Equal((true, false), (Centre.Pet_gacha_main.Active, Centre.Pet_result_bg.Active));

        _session.Restart();
        // The last character of a key is the rarity, so the text lists seven pets from worst to
        // best. The other three of the ten draws give ten pieces of food each.
        Assert.Equal("2223335", string.Concat(SparePets.Select(key => key[^1]).Order()));
        Assert.Equal((food + 3 * foodOfDraw, 0), (Purse.Held(ItemKey.PetFood), Purse.Held(ItemKey.PetTicket)));
        const string SecondTens = "1|2"; // the numbers of the next single draw and of the next set of ten
        Assert.Equal((SecondTens, 10), (SaveUtil.LoadPetGachaInfo(), Registry.Account.PetDrawsToday));
    }

    [Fact]
    public void A_late_answer_of_the_server_does_not_open_the_window_on_the_next_map()
    {
        // The answer is held back until the player has arrived on another map, and then released
        // with a second to do its work.
        _session.Server.HoldBack("game.getServerTime");
        _session.Talk(System_Name_All.pet_gacha);
        Registry.Hud.goToMap(MapId.BrokenBridge, Player_in_area_id.area0);
        _session.RunUntil(
            () => _session.Player.getCurMapId() == MapId.BrokenBridge && Entrance.HasArrived,
            mostSeconds: 60
        );
        _session.Server.Resume();
        _session.Run(1);
        Assert.False(Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void The_dinosaur_speaks_when_it_is_tapped_and_falls_silent_again()
    {
        _session.Talk(System_Name_All.pet_gacha);
        _session.RunUntil(() => Centre.Pet_gacha_main.Active);
        var dinosaur = Centre.Pet_gacha_main.FindBelow<pet_anim_for_charge>()!;
        _session.Tap(dinosaur.Object);
        string said = dinosaur.say_txt!.Text;
        // Which animation is playing is not fixed, so the expected words are chosen by it.
        Assert.Equal(dinosaur.curPlayAnim == pet_anim_for_charge.Begs ? "我想吃肉~~~" : "嗷~~~", said);

        _session.Tap(dinosaur.Object);
        // A second tap moves the index on but must leave the same words standing.
        Assert.True(dinosaur.curIdx > 1 && dinosaur.say_txt.Text == said);
        _session.RunUntil(() => !dinosaur.say_txt.Object.ActiveInHierarchy, mostSeconds: 3);
    }

    [Fact]
    public void Three_pets_become_one_and_a_locked_one_is_never_taken()
    {
        Ways.HoldExactly(1, "pet4_0_3", "pet4_0_3", "pet4_0_3", "pet7_0_3");
        // This pet has the same rarity as the other three, so the lock alone keeps it from being
        // taken.
        Bag.getItem("pet7_0_3")!.IsLocked = true;
        _session.Talk(System_Name_All.pet_level_up);
        _session.Tap("Pet_level_up_one_key_btn");
        _session.Tap(Centre.petNests[0].removeKey);
        _session.Tap("Pet_level_up_btn");
        // With one pet taken out again two are left in the nests, so the merge must not happen and
        // all four pets remain.
        Assert.Equal((2, 4), (Centre.Pet_level_up_m_list.Count, SparePets.Count));

        _session.Tap("petNests[2]");
        _session.Tap("UI_PetItem[1]");
        _session.Tap("itemInfoUseBtn");
        _session.Tap("Pet_level_up_btn");
        // A second tap at once must not start another merge; just one new pet is found after the
        // restart.
        _session.TapAtOnce(Centre.Pet_level_up_btn);
        Assert.Equal("pet_4", Centre.Pet_level_up_figure.Kind);

        _session.Restart();
        Assert.Equal(["pet4_0_4", "pet7_0_3"], SparePets);
        Assert.Equal(Rarity.Purple, Registry.Account.BestPetMerged);
    }

    [Fact]
    public void Red_and_pink_pets_mix_into_a_pink_one()
    {
        Ways.HoldExactly(1, "pet4_0_7", "pet4_0_7", "pet4_0_8");
        _session.Talk(System_Name_All.pet_level_up);
        for (int slot = 0; slot < PetSynthesis.Need; slot++)
        {
            _session.Tap($"petNests[{slot}]");
            // Cell 0 each time: a pet already chosen must not be offered again, or the three nests
            // would not get three different pets.
            _session.Tap("UI_PetItem[0]");
            _session.Tap("itemInfoUseBtn");
        }
        _session.Tap("Pet_level_up_btn");
        Assert.Equal(["pet4_0_8"], SparePets);
    }

    [Fact]
    public void A_pet_is_fed_to_the_last_level_and_no_further()
    {
        const int foodForLastLevel = 75;
        Slots.SlotLevels[0] = PetRules.LastLevel - 1;
        // Food for two levels, though just one is left to gain, so that a second feeding would
        // show in the count.
        Ways.HoldExactly(2 * foodForLastLevel, ItemKey.PetFood);
        int power = _session.Player.PowerRating;
        OpenCard(slot: 0, "itemInfoPetLevelUpBtn");
        _session.Tap("Pet_grow_up_btn");
        // The handler is called directly because the button is unusable by now. It must leave the
        // remaining 75 pieces alone.
        Centre.PetGrowUpClick();
        Assert.Equal(("已满级", false), (Centre.Pet_grow_up_btn.Text, Centre.Pet_grow_up_btn.Usable));
        Assert.True(_session.Player.PowerRating > power);

        _session.Restart();
        Assert.Equal(
            (PetRules.LastLevel, foodForLastLevel),
            (Slots.SlotLevels[0], Purse.Held(ItemKey.PetFood))
        );
    }

    [Fact]
    public void With_its_last_star_an_assisting_pet_joins_the_fight()
    {
        Slots.InSlots[2]!.PetStars = StarSheet.Most - 1;
        Ways.HoldExactly(1, "pet4_0_7", "pet7_0_7", "pet9_0_7", "pet8_0_7", "pet8_0_6");
        // The locked pet has the rarity that is wanted, but it must survive, as the last check
        // shows.
        Bag.getItem("pet8_0_7")!.IsLocked = true;
        OpenCard(slot: 2, "itemInfoPetStarUpBtn");
        Assert.EndsWith("可上阵参战", Centre.Pet_star_up_sheet.trait.Text);

        Choose(frame: 2, cell: 0);
        // The list staying open shows that this cell was not accepted.
        Assert.True(Centre.petListMain.Active);
        _session.Tap("petListCloseBtn");
        Choose(frame: 2, cell: 1);
        Choose(frame: 1, cell: 1);
        Assert.True(Centre.Pet_star_up_sheet.key.Refuses);
        _session.Tap(Centre.Pet_star_up_sheet.key.Object);
        // The slot holds a pet, yet it does not fight before its last star. Slots count from 0
        // here and fighters from 1, so slot 2 is number 3.
        Assert.Null(PetSlots.Pet(number: 3));
        // No frame is tapped here, as the list is still open for the one left to fill.
        ChooseCell(1);
        Assert.False(Centre.Pet_star_up_sheet.key.Refuses);
        _session.Tap(Centre.Pet_star_up_sheet.key.Object);
        Assert.NotNull(PetSlots.Pet(number: 3));

        _session.Restart();
        Assert.Equal(StarSheet.Most, Slots.InSlots[2]!.PetStars);
        Assert.Equal(["pet8_0_6", "pet8_0_7"], SparePets);
    }

    [Fact]
    public void A_slots_breakthrough_waits_until_all_pets_for_it_are_chosen()
    {
        Slots.SlotBreaks[0] = new(level: 2, exp: 70);
        Ways.HoldExactly(10, ItemKey.PetAdvance, ItemKey.PetBreak);
        Ways.HoldExactly(1, "pet4_0_3", "pet7_0_3");
        OpenCard(slot: 0, "itemInfoPetBreakBtn");
        var key = Centre.Pet_break_sheet.key.Object;
        _session.Tap(key);
        Choose(frame: 1, cell: 0);
        _session.Run(0.5f);
        Assert.True(key.Get<Engine.Button>().Refuses);
        _session.Tap(key);
        // One of the two pets is still missing, so the level, the PetBreak pieces and both pets
        // must be untouched. PetAdvance is not compared until the end.
        Assert.Equal(
            (2, 10, 2),
            (Slots.SlotBreaks[0].curLevel, Purse.Held(ItemKey.PetBreak), SparePets.Count)
        );

        ChooseCell(0);
        _session.Tap(key);
        _session.Restart();
        Assert.Equal((3, 0, 0), (Slots.SlotBreaks[0].curLevel, Slots.SlotBreaks[0].curExp, SparePets.Count));
        // The step takes all ten PetAdvance and eight of the ten PetBreak.
        Assert.Equal((0, 2), (Purse.Held(ItemKey.PetAdvance), Purse.Held(ItemKey.PetBreak)));
    }

    [Fact]
    public void A_new_look_is_free_for_the_first_pet_and_costs_coins_for_the_second()
    {
        const int priceOfSecond = 500,
            priceOfThird = 1000;
        int coins = Purse.Held(Currency.Coins);
        // A lock does not keep a pet from changing its look.
        Slots.InSlots[1]!.IsLocked = true;
        foreach (int slot in (int[])[0, 1])
        {
            Centre.openPetChange(PetForm.Daskir);
            _session.Tap("pet_change_start_add");
            _session.Tap($"UI_PetItem2[{slot}]");
            _session.Tap("petInfoBtn");
            _session.Tap("pet_change_change_btn");
            // A second click on the same pet must cost nothing; otherwise more than 500 coins
            // would be gone in the end.
            Centre.pet_change_change_btn_click();
            _session.Tap("pet_change_close_btn");
        }

        _session.Restart();
        Assert.Equal(
            [PetForm.Daskir, PetForm.Daskir, PetForm.Unchanged, PetForm.Unchanged],
            Slots.InSlots.Select(pet => pet!.FormOfPet)
        );
        // Uses are counted for each form by itself: two changes to Daskir raise its next price to
        // 1000, while Tavro is still free.
        Assert.Equal(
            (coins - priceOfSecond, 0, priceOfThird),
            (
                Purse.Held(Currency.Coins),
                PetLook.Of(PetForm.Tavro).Price.Amount,
                PetLook.Of(PetForm.Daskir).Price.Amount
            )
        );
    }
}
