/*
 * Tests the lists that hold what the player wears or has fitted: weapons, gear, pets, cores, mech
 * parts, wings, kits and tools. The constructor sets up a player with a bag and empty slots, and
 * Own puts prepared items straight into that bag. Tests then change slots and check the flags on
 * the items, the bonuses that the lists sum up and the text that is saved. Calling Load again
 * builds the lists anew from the saved text, as at a new start of the game, while the bag stays as
 * it is. Saved slots name their items by key and own key, so the items must still be in the bag.
 */
namespace EmberWilds.Tests;

/// <remarks>The last number of an item's key is its rarity.</remarks>
public sealed class SlotTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly PlayerObj _player;

    public SlotTests()
    {
        _player = _game.Player;
        // The record is written before the bag is created, so that the bag has something to load.
        SaveUtil.WriteRecord("p_c_itemList", $"{ItemKey.Biscuit}*1");
        _player.cur_map_id = MapId.Camp;
        _player.Bag = new PlayerItemListObj();
        _player.Buffs = new BuffListObj(isOfPlayer: true);
        _player.SurvivalBag = new PlayerLiveItemListObj();
        _player.SurvivalGear = new LiveEquipListObj();
        _player.SurvivalWeapons = new LiveWeaponListObj();
        Load();
        // In survival the breakthroughs of slots don't count, which keeps them out of the values
        // here. The test about breakthroughs turns this off for itself.
        Registry.IsInSurvival = true;
    }

    /// <summary>
    /// Replaces each list by one made from its saved text. The weapon list starts with the melee
    /// slot in hand, whatever was in hand before.
    /// </summary>
    private void Load()
    {
        _player.GearBreaks = new EqBreakListObj(SaveUtil.loadEqBreakAbout());
        _player.UsualGear = new NormalEquipListObj(
            SaveUtil.loadEquipList().Split('|'),
            readyPieces: null,
            isForPlayer: true,
            isSecondFollower: false
        );
        _player.UsualWeapons = new NormalWeaponListObj(
            SaveUtil.loadWeaponList().Split('|'),
            slotInHand: EquipType.Melee,
            isForPlayer: true
        );
        _player.Pets = new PetListObj();
        _player.Cores = new CoreListObj(SaveUtil.loadCoreList().Split('|'));
        _player.Mech = new JiJiaListObj(SaveUtil.LoadMech().Split('|'));
        _player.Wings = new WingListObj(SaveUtil.loadWingList().Split('|'));
        _player.Kits = new KitService(SaveUtil.loadCurKit().Split('|'));
        _player.BodyTools = new BodyToolListObj(SaveUtil.loadBodyToolList().Split('|'));
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The item has no random affixes, so its values can be predicted. It is added to Items
    /// directly and not through Gain, which would put it into an empty slot by itself. The prepare
    /// step runs before the item is in the bag or in a slot.
    /// </summary>
    private CollectObj Own(string key, Action<CollectObj>? prepare = null)
    {
        var item = new CollectObj(key, 1, withoutAffixes: true);
        prepare?.Invoke(item);
        _player.Bag.Items.Add(item);
        return item;
    }

    /// <summary>
    /// This is how slots are saved. The own key tells apart two items that share a key.
    /// </summary>
    private static string Name(CollectObj item) => $"{item.Key}*{item.OwnKey}";

    [Fact]
    public void A_found_weapon_fills_only_an_empty_slot_but_a_chosen_one_replaces_another()
    {
        var weapons = _player.UsualWeapons;
        CollectObj first = Own("usp1_10_3"),
            second = Own("usp1_10_4"),
            orange = Own("ak1_10_6");
        Assert.True(weapons.pickWeapon(first));
        // The player has to put on an orange weapon by hand
        Assert.Equal((false, false), (weapons.pickWeapon(second), weapons.pickWeapon(orange)));
        // The first weapon gets an accessory and a gem, and the second another gem in the same
        // socket, so that the swap below can be seen in both directions.
        first.FirstStone = Own("stone12_0_3");
        first.Gems[1] = Own(ItemKey.BlueAttackGem);
        var gemOfSecond = second.Gems[1] = Own("rock1_0_1");

        Assert.True(weapons.changeOneWeapon(second));
        Assert.Equal((false, true, true), (first.IsWorn, second.IsWorn, second.IsWornByPlayer));
        // The new weapon takes over the accessory and the gem of the old one, and the old one gets
        // what the new one had: no accessory, and the poorer gem.
        Assert.Equal(("stone12_0_3", ItemKey.BlueAttackGem), (second.FirstStone?.Key, second.Gems[1]!.Key));
        Assert.Equal((null, gemOfSecond), (first.FirstStone, first.Gems[1]));
        Assert.Equal($"null|{Name(second)}|null|", SaveUtil.loadWeaponList());

        weapons.setCurWeapon(EquipType.Handgun);
        weapons.addSomeButtle(new CollectObj(ItemKey.HandgunBullets, 30));
        Load();
        // The handgun comes back from the saved text. Nothing is in hand, though the handgun was
        // chosen before, because loading selects the melee slot and that is empty.
        Assert.Equal(
            (Name(second), null),
            (Name(_player.UsualWeapons.Slots[EquipType.Handgun]!.Item), _player.UsualWeapons.InHand)
        );
    }

    [Fact]
    public void Gear_and_potions_that_are_picked_up_go_into_empty_slots()
    {
        var bag = _player.Bag;
        // The last gun is rarer than the first but finds the slot taken, so it stays in the bag.
        foreach (string key in (string[])["usp1_10_3", "hat_10_3", ItemKey.Bandage, "usp1_10_4"])
            bag.Gain(new CollectObj(key, 1), sourceInServerLog: "箱子", goesToFrontOfBag: true);
        var gun = _player.UsualWeapons.Slots[EquipType.Handgun]!;
        var hat = _player.UsualGear.Worn(EquipType.Hat)!;
        Assert.Equal(
            ("usp1_10_3", "hat_10_3", ItemKey.Bandage),
            (gun.Item.Key, hat.Item.Key, _player.HealingItem!.Key)
        );
        // Five items came in, counting the biscuit from the constructor, yet three cells are in
        // use. This fits two worn pieces that take up no cell.
        Assert.Equal(3, bag.CellsInUse);

        // Spare rounds and those in the clip are added up, so that it doesn't matter how the gun
        // divides them. The bag's 30 bullets raise the sum, and removing 20 of them leaves 10 more
        // than at first.
        int rounds = gun.SpareRounds + gun.RoundsInClip;
        bag.Gain(
            new CollectObj(ItemKey.HandgunBullets, 30),
            sourceInServerLog: "箱子",
            goesToFrontOfBag: true
        );
        Assert.Equal(rounds + 30, gun.SpareRounds + gun.RoundsInClip);
        bag.delAnyItemByKey(ItemKey.HandgunBullets, 20);
        Assert.Equal(rounds + 10, gun.SpareRounds + gun.RoundsInClip);

        bag.Gain(new CollectObj("pet1_0_4", 1), sourceInServerLog: "箱子", goesToFrontOfBag: true);
        Assert.Equal((true, 4), (SaveUtil.IsFacilityOpen(System_Name_All.pet), bag.CellsInUse));
        // This was the last bandage, so the slot for healing items must not go on pointing to it.
        Assert.True(bag.Spend(ItemKey.Bandage, 1));
        Assert.Null(_player.HealingItem);
    }

    [Fact]
    public void More_worn_pieces_strengthen_a_set_but_imperfect_orange_ones_do_not_count()
    {
        var worn = _player.UsualGear;
        string[] keys = ["clothes_70_7_2", "shose_70_7_2", "pants_70_7_2", "hat_70_7_2", "armor_70_7_2"];
        // One entry for each piece that is put on. The fourth piece brings no new step, so the
        // third step stays until all five are worn.
        int[] steps = [0, SetStep.TwoPieces, SetStep.ThreePieces, SetStep.ThreePieces, SetStep.AllFivePieces];
        for (int i = 0; i < keys.Length; i++)
        {
            Assert.True(worn.changeOneEquip(Own(keys[i])));
            Assert.Equal(steps[i], worn.LandMineSetStep);
        }
        // Switches on a bonus by hand, so that the change of the hat below has something to take
        // away.
        worn.checkFireEqGroupEffect(ComboBonus.Attack, isOn: true, share: 0.05f, isPlayer: true);
        Assert.Equal(0.05f, worn.eqGroup_atk_up_rate);
        // While the quality is below 0, the player doesn't know it yet
        Assert.True(worn.changeOneEquip(Own("hat_70_6_2", h => h.OrangeQuality = -0.5f)));
        Assert.Equal((SetStep.ThreePieces, 0f), (worn.LandMineSetStep, worn.eqGroup_atk_up_rate));
        Assert.Null(worn.getEqGroupByType(setNumber: 2, step: SetStep.AllFivePieces));
        // The gear list refuses a weapon and reports this by its result.
        Assert.False(worn.changeOneEquip(Own("ak1_10_3")));
        Load();
        Assert.All(_player.UsualGear.Slots, Assert.NotNull);
    }

    [Fact]
    public void A_beginners_health_rises_with_the_first_piece_in_a_slot()
    {
        _player.curLevel = 9;
        // The health is written into the record before the armor is put on. The test doesn't call
        // Recompute, so putting it on must do that.
        var armor = Own("armor_10_3", a => a.EquipRecord!.hp = 50);
        _player.UsualGear.changeOneEquip(armor);
        Assert.Equal((50, 50), (armor.Health, _player.Health));
        // The slot is no longer empty, so the better armor doesn't raise the current health, which
        // stays at 50 and not 70.
        _player.UsualGear.changeOneEquip(Own("armor_10_3", a => a.EquipRecord!.hp = 70));
        Assert.Equal(50, _player.Health);
        Assert.Equal(5 + 2, SaveUtil.loadEquipList().Split('|').Length); // the pieces, and spare fields
    }

    [Fact]
    public void A_pet_takes_over_the_stars_and_the_level_of_the_one_that_it_replaces()
    {
        var pets = _player.Pets;
        CollectObj first = Own("pet1_0_6", p => (p.PetStars, p.FormOfPet) = (5, PetForm.Daskir)),
            second = Own("pet2_0_7");
        (first.FirstStone, first.SecondStone) = (Own("stone12_0_3"), Own("stone13_0_3"));
        // Level and breakthrough belong to the slot and not to the pet, so the next pet in this
        // slot has them too.
        pets.SlotLevels[0] = 10;
        pets.PutIntoSlot(first, slot: 0);
        pets.SlotBreaks[0].getExp(exp: 10);
        first.Recompute();
        // Noted while the pet still has its stars and the slot. At that time it is 211 above the
        // attack in its record. Once the pet has been replaced, just the attack of the record is
        // left.
        int attack = first.BareAttack;
        pets.PutIntoSlot(second, slot: 0);
        // Stars and form are exchanged, so the old pet ends up with the new one's 0 stars and
        // unchanged form. They are set above as PetStars and FormOfPet and compared here by the
        // members pet_star and petChangeType.
        Assert.Equivalent(new { pet_star = 5, petChangeType = PetForm.Daskir }, second);
        Assert.Equivalent(new { pet_star = 0, petChangeType = PetForm.Unchanged }, first);
        Assert.Equal((10, 0, 0), (pets.getPetLvByItem(second), pets.getPetLvByItem(first), pets.getMinLv()));
        Assert.Equal(first.EquipRecord!.atk + 211, attack);
        Assert.Equal((first.EquipRecord.atk, null), (first.BareAttack, pets.getPetBreakByItem(first)));
        Load();
        Assert.Equal(second.OwnKey, _player.Pets.InSlots[0]!.OwnKey);
        Assert.Equal(1, _player.Pets.SlotBreaks[0].SubLevelsInAll);
    }

    /// <summary>
    /// The columns are level, experience, the experience that fills this level, all sub-levels so
    /// far and the rarity. In the first row 20 points fill level 0, which is the amount that the
    /// next test gives.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 20, 0, Rarity.White)]
    [InlineData(3, 25, 100, 16, Rarity.Blue)]
    [InlineData(13, 0, 480, 256, Rarity.Pink)]
    public void The_breakthroughs_of_a_slot_give_its_sub_levels_and_its_rarity(
        int level,
        int experience,
        int full,
        int subLevels,
        int rarity
    )
    {
        var gear = new EqBreakObj(level, experience);
        Assert.Equal((full, subLevels, rarity), (gear.maxExp, gear.SubLevelsInAll, gear.getEqBreakRarity()));
    }

    [Fact]
    public void A_breakthrough_of_a_slot_strengthens_the_gear_worn_in_it()
    {
        var gun = Own("ak1_40_3", g => g.EquipRecord!.atk = 1000);
        _player.UsualWeapons.changeOneWeapon(gun);
        var record = _player.GearBreaks.eqBreakArr[0];
        // Full experience doesn't raise the level by itself. The record then waits for breakNow,
        // which makes it level 1 and sets the experience back to 0.
        record.getExp(exp: 20);
        Assert.True(record.NeedsBreak);
        record.breakNow();
        Assert.Equal("1|0|0|0", SaveUtil.loadEqBreakAbout().Split('#')[0]); // level, experience, and two spare fields
        gun.Recompute();
        Assert.Equal(1000, gun.Attack);
        // Changing the flag has no effect on values already stored, so Recompute has to run again.
        // Outside survival the first breakthrough adds 28 to 1000.
        Registry.IsInSurvival = false;
        gun.Recompute();
        Assert.Equal(1028, gun.Attack);
    }

    [Fact]
    public void Cores_need_open_slots_and_at_most_two_of_a_kind_can_be_fitted()
    {
        var cores = _player.Cores;
        // One level below the limit every slot is closed. The next line reaches the limit exactly,
        // and that is enough.
        _player.curLevel = Consts.CoresOpenAt - 1;
        Assert.False(cores.FitIntoFreeSlot(Own("core1_0_3")));
        _player.curLevel++;
        CollectObj first = Own("core1_0_3"),
            second = Own("core1_0_3");
        Assert.True(cores.FitIntoFreeSlot(first) && cores.FitIntoFreeSlot(second));
        // Another rarity doesn't make it another kind, so this would be the third of its kind and
        // is refused.
        Assert.False(cores.FitIntoFreeSlot(Own("core1_0_4")));
        Assert.True(cores.TakeOut(first));
        Assert.Equal((1, false), (cores.getCurEqCoreCount(), first.IsCoreFitted));
        float before = cores.skill_atk_up_rate;
        Assert.InRange(before, second.CoreRecord!.value1_float, 1);
        // Adds the effect of a core without fitting one. Three stars raise its 0.1 by a quarter,
        // so the sum grows by 0.125.
        cores.updateOneCoreEffect(
            new GDECoreRootData { type = CoreKind.Attack, value1_float = 0.1f },
            stars: 3
        );
        const float byThreeStars = 0.25f;
        Assert.Equal(before + 0.1f * (1 + byThreeStars), cores.skill_atk_up_rate, 5);
        // The second core keeps its place when the first is taken out. The empty place is saved as
        // null and isn't closed up.
        Assert.Equal("null|" + Name(second), string.Join('|', SaveUtil.loadCoreList().Split('|')[..2]));
    }

    /// <summary>
    /// In these rows two cores give 0.02 attack, and four also give 0.02 defence. Four gold ones
    /// add 0.03 health. Four red ones add 0.05 defence and 0.04 health to that, which makes 0.07
    /// each. A single core gives nothing, even a red one.
    /// </summary>
    [Theory]
    [InlineData(1, Rarity.Red, 0, 0, 0)]
    [InlineData(2, Rarity.Blue, 0.02f, 0, 0)]
    [InlineData(4, Rarity.Purple, 0.02f, 0.02f, 0)]
    [InlineData(4, Rarity.Gold, 0.02f, 0.02f, 0.03f)]
    [InlineData(4, Rarity.Red, 0.02f, 0.07f, 0.07f)]
    public void Many_cores_and_rare_ones_bring_a_bonus(
        int count,
        int rarity,
        float attack,
        float defence,
        float health
    )
    {
        var cores = _player.Cores;
        for (int i = 0; i < count; i++)
        {
            // Writes to the slots directly, since FitIntoFreeSlot would refuse the third core of a
            // kind. Without their records the cores have no effects of their own, and what is left
            // is the bonus for number and rarity.
            var core = cores.Fitted[i] = Own($"core1_0_{rarity}");
            core.CoreRecord = core.AbsorbedCore1 = core.AbsorbedCore2 = core.AbsorbedCore3 = null;
        }
        // Writing to Fitted updates nothing, so the sums have to be made here.
        cores.updateCoreP();
        Assert.Equal(attack, cores.skill_atk_up_rate, 5);
        Assert.Equal(defence, cores.skill_def_up_rate, 5);
        Assert.Equal(health, cores.skill_hp_up_rate, 5);
    }

    [Fact]
    public void A_complete_mech_has_the_level_of_its_weakest_part()
    {
        var mech = _player.Mech;
        int[] levels = [10, 19, 25, 30, 40, 99];
        for (int i = 0; i < 6; i++)
        {
            // Checked before each part is fitted. The level stays 0 while a part is missing, even
            // if the others have high levels.
            Assert.Equal((i, 0), (mech.curEquipCount, mech.getCurEqJiJiaMinLevel()));
            Assert.True(mech.changeOneJiJia(Own($"jijia1_{i + 1}_4", p => p.MechPartLevel = levels[i])));
        }
        Assert.Equal((10, 6), (mech.getCurEqJiJiaMinLevel(), mech.CountPartsFrom(Rarity.Purple)));
        var row = GdeRootUtil.getRootData<GDEJiJiaRootData>("ji_jia_enhance_epic_1")!;
        Assert.Equal(MechLevelKind.Attack, row.type);
        // With the weakest part at level 10, the mech gets the attack of the first row and no
        // defence yet. The 99 of the last part doesn't help.
        Assert.Equal(((int)row.value1_float, 0), (mech.LevelsAttack, mech.LevelsDefence));
        Assert.Equal(6 + 2, SaveUtil.LoadMech().Split('|').Length); // the parts, and spare fields
        Load();
        Assert.Equal(6, _player.Mech.curEquipCount);
    }

    [Fact]
    public void The_bonus_of_wings_depends_on_slot_and_rarity()
    {
        var wings = _player.Wings;
        wings.saveToLocal();
        // The -1 means that no wings are seen, as none are worn.
        Assert.Equal("null|null|null|-1", SaveUtil.loadWingList()); // three slots, and the number of the slot whose wings are seen
        CollectObj first = Own("wing_1_7"),
            third = Own("wing_3_3"),
            better = Own("wing_3_4");
        wings.changeOne(slot: 2, third);
        wings.changeOne(slot: 0, first);
        // The second bonus is 0 while the middle slot is empty. The values are rounded to five
        // decimals, because floats such as 0.15 aren't exact when they become doubles.
        float[] bonuses =
        [
            wings.wing_ming_zhong_up,
            wings.wing_crtical_up,
            wings.wing_crtical_damage_up,
            wings.MoreMechSeconds,
        ];
        Assert.Equal([0.15, 0, 0.06, 2.8], bonuses.Select(b => Math.Round(b, 5)));
        wings.changeOne(slot: 2, better);
        // The wings put on last are the ones that are seen, so the number at the end is now 2.
        Assert.Equal(
            (better, $"{Name(first)}|null|{Name(better)}|2"),
            (wings.ShownWing, SaveUtil.loadWingList())
        );
        Load();
        Assert.Equal("wing_3_4", _player.Wings.ShownWing!.Key);
    }

    [Fact]
    public void Only_one_kit_and_one_tool_of_each_kind_can_be_fitted()
    {
        CollectObj kit = Own("kit2_0_4"),
            better = Own("kit2_0_5"),
            saw = Own("bodyTool1_0_4"),
            betterSaw = Own("bodyTool1_0_6");
        Assert.True(_player.Kits.changeOneKit(kit, slot: 2));
        // A kit of this kind is already fitted in slot 2, so a better one can't go into another
        // slot. The saved text has three places, 0 to 2, so slot 3 is also past the last.
        Assert.Equal(
            (false, false),
            (_player.Kits.changeOneKit(better, slot: 0), _player.Kits.changeOneKit(better, slot: 3))
        );
        // In the same slot the better kit replaces the old one, so there is still one of the kind.
        Assert.True(_player.Kits.changeOneKit(better, slot: 2));
        Assert.Equal(
            ("null|null|" + Name(better), better, false),
            (SaveUtil.loadCurKit(), _player.Kits.getKitBySubType(KitKind.Defence), kit.IsKitFitted)
        );

        var tools = _player.BodyTools;
        Assert.True(tools.changeOneBodyTool(saw, slot: 3));
        // The rule is the same for tools: slot 0 is empty, but a saw is already fitted in slot 3.
        Assert.False(tools.changeOneBodyTool(betterSaw, slot: 0));
        // Taking out the saw must also take back what it did to the enemies' critical rate.
        tools.unUseBodyTool(saw);
        Assert.Equal((0f, "null|null|null|null"), (tools.de_Crtical_Rate, SaveUtil.loadBodyToolList()));
    }

    [Fact]
    public void Worn_tools_weaken_the_hazards_of_the_realm()
    {
        var tools = _player.BodyTools;
        // The two values are set before the saw is fitted, so that the list takes them over when
        // it adds up its tools.
        var saw = Own("bodyTool1_0_4");
        // The saw lowers two values of the enemies: their chance of critical hits, and the damage of such hits.
        (saw.BodyToolRecord!.value2, saw.BodyToolRecord.value2_ps) = (0.1f, 0.2f);
        tools.changeOneBodyTool(saw, slot: 2);
        Registry.HeadquartersHazards =
        [
            new GDEBodyToolRootData
            {
                type = BodyToolKind.Saw,
                value2 = 0.3f,
                value2_ps = 0.5f,
            },
            new GDEBodyToolRootData { type = BodyToolKind.Turret, value2 = 0.2f },
        ];
        // The hazards are already listed, but they have no effect until the player is in the
        // headquarters.
        Assert.Equal((0f, 0f), (tools.CriticalByEvents(criticalChance: 1), tools.EventsRaiseDamageBy()));
        Registry.IsInHeadquarters = true;
        // A chance of 1 makes the hit certain. The hazard adds 0.5 to its damage and the saw takes
        // away 0.2, so 1.5 becomes 1.8. No tool works against the turret, whose 0.2 stays whole,
        // and no hazard in the list brings a curse.
        Assert.Equal(
            // A critical hit counts 1.5 times
            (1.8f, 0.2f, false),
            (
                tools.CriticalByEvents(criticalChance: 1),
                tools.EventsRaiseDamageBy(),
                tools.HeadquartersAddsCurse()
            )
        );
        // The chance is 0.05 + 0.3 - 0.1 = 0.25, so about 250 of 1000 hits are critical. Without
        // the saw it would be about 350, and without the hazard about 50, both outside the range.
        // A result of 0 means that the hit wasn't critical.
        int hits = Enumerable.Range(0, 1000).Count(_ => tools.CriticalByEvents(criticalChance: 0.05f) > 0);
        Assert.InRange(hits, 200, 300);
    }
}
