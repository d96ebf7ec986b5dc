/*
 * Checks the growth guide, which shows how far pets, gear, gems, accessories and the shelter have
 * come and what the next step brings. Most tests put items or levels on the account, build a
 * single entry from a made-up record with Entry, and let Measure refresh it and copy its numbers
 * into a Progress, which compares by value. Others go through the entries of a whole
 * PowerUpListObj, or ask the player's own guide for its alerts. An entry reads the account when it
 * is measured, so a test has to make its changes before that call.
 */
namespace EmberWilds.Tests;

public sealed class PowerUpTests : AccountGame
{
    /// <summary>
    /// With the default value of 100, the effects in these tests read as percentages of the
    /// record's value.
    /// </summary>
    private static PowerUpObj Entry(int main, int sub, int step = 1, float value = 100) =>
        new(
            new GDEPowerUpRootData
            {
                main_type = main,
                sub_type = sub,
                step_one = step,
                effet_type = StatKind.Attack,
                effect_value = value,
                show_item = ItemKey.PetTicket,
            }
        );

    /// <summary>
    /// The made-up record replaces that of the biscuit, so only the rarity matters. The kind stays
    /// Weapon even where the item serves as a pet, a gem or an accessory: the guide goes by the
    /// place the item is in.
    /// </summary>
    private static CollectObj Item(int rarity) =>
        new(ItemKey.Biscuit, 1, withoutAffixes: true)
        {
            Record = new GDEItemRootData { rarity = rarity, type = ItemKind.Weapon },
            EquipRecord = new(),
        };

    /// <summary>How far an entry of the guide has come.</summary>
    private record Progress(
        int Reached,
        int Target,
        int Enough,
        int Of,
        int Now,
        int Next,
        bool IsMax = false
    );

    private static Progress Measure(PowerUpObj entry)
    {
        // Has to come first, since the values below are results that it leaves in the entry.
        entry.updatePro();
        return new(
            entry.pro_rarity,
            entry.tar_val,
            entry.pro_enough_count,
            entry.pro_tar_count,
            entry.Effect,
            entry.NextEffect,
            entry.isMax
        );
    }

    /// <summary>
    /// Reached is the tier of the weakest slot, Target the one after it, and Enough the number of
    /// slots that are already at the target or above.
    /// </summary>
    [Fact]
    public void In_the_guide_the_weakest_pet_decides_the_tier()
    {
        var pets = Player.Pets.InSlots;
        (pets[0], pets[1], pets[2]) = (Item(Rarity.Gold), Item(Rarity.Orange), Item(Rarity.Orange));
        // An empty slot counts as a white pet.
        Assert.Equal(
            new Progress(Reached: Rarity.White, Target: Rarity.Green, Enough: 3, Of: 4, Now: 0, Next: 8),
            Measure(Entry(main: GuideArea.Pets, sub: GuideWay.Rarity))
        );
        // Gold, orange, orange and red: the gold pet holds the tier back, and the other three
        // already satisfy orange, hence 3 of 4.
        pets[3] = Item(Rarity.Red);
        Assert.Equal(
            new Progress(Reached: Rarity.Gold, Target: Rarity.Orange, Enough: 3, Of: 4, Now: 44, Next: 61),
            Measure(Entry(main: GuideArea.Pets, sub: GuideWay.Rarity))
        );
        // Nothing comes after pink, so the target stays where it is, the next effect is 0, and a
        // finished entry shows 1 as its count, not 4.
        for (int i = 0; i < 4; i++)
            pets[i] = Item(Rarity.Pink);
        Assert.Equal(
            new Progress(
                Reached: Rarity.Pink,
                Target: Rarity.Pink,
                Enough: 1,
                Of: 4,
                Now: 100,
                Next: 0,
                IsMax: true
            ),
            Measure(Entry(main: GuideArea.Pets, sub: GuideWay.Rarity))
        );
    }

    /// <summary>The shelter's entry has 14 tiers of 5 levels each.</summary>
    [Theory]
    [InlineData(27, 5, 6, 27, 30, false)]
    [InlineData(70, 14, 14, 1, 70, true)]
    [InlineData(90, 14, 14, 1, 70, true)]
    public void The_guide_counts_the_shelter_in_steps_of_five_levels(
        int level,
        int reached,
        int target,
        int enough,
        int of,
        bool isMax
    )
    {
        // Level 27 makes 27 / 5 = 5 whole tiers, and the sixth is full at 6 * 5 = 30. The last
        // tier ends at 14 * 5 = 70, so level 90 measures the same as level 70.
        Account.ShelterLevel = level;
        Assert.Equivalent(
            new
            {
                Reached = reached,
                Target = target,
                Enough = enough,
                Of = of,
                IsMax = isMax,
            },
            Measure(Entry(main: GuideArea.Shelter, sub: 0, step: 5))
        );
    }

    /// <summary>For some top tiers there is a table of bonuses in <c>PowerUpObj.Bonus.cs</c>.</summary>
    [Theory]
    [InlineData(7, 6, 31, 50)]
    [InlineData(7, 7, 50, 0)]
    [InlineData(8, 1, 0, 8)]
    [InlineData(12, 0, 0, 2)]
    [InlineData(12, 12, 100, 0)]
    [InlineData(14, 13, 84, 100)]
    [InlineData(9, 3, 0, 0)]
    public void Each_step_of_the_guide_brings_its_share_of_the_whole_bonus(
        int top,
        int reached,
        int now,
        int next
    )
    {
        // The tiers are passed in directly, so no pets are needed. A top tier without a table,
        // such as 9, gives 0 for both effects, and so does the next effect once the top is
        // reached.
        var entry = Entry(main: GuideArea.Pets, sub: GuideWay.Rarity);
        entry.updateEffectVal(top, reached);
        Assert.Equal((now, next), (entry.Effect, entry.NextEffect));
    }

    [Fact]
    public void Each_step_of_the_guide_is_worth_more_than_the_one_before()
    {
        var guide = new PowerUpListObj();
        foreach (
            var way in (List<PowerUpObj>)
                [
                    .. guide.tab_1_list,
                    .. guide.tab_2_list,
                    .. guide.tab_3_list,
                    .. guide.tab_4_list,
                    .. guide.tab_5_list,
                    .. guide.tab_6_list,
                    .. guide.tab_7_list,
                ]
        )
        {
            // Rarities start at white, the tier that even an empty slot has, while the other
            // scales start at 0.
            var (first, top) = way.Record.sub_type switch
            {
                GuideWay.Rarity => (Rarity.White, Rarity.Pink),
                GuideWay.Break => (0, 12),
                _ => (0, 14),
            };
            // Stops before the top, where the next effect is 0 and the comparison could not hold.
            for (int reached = first; reached < top; reached++)
            {
                way.updateEffectVal(top, reached);
                Assert.True(way.NextEffect > way.Effect, $"{way.Record.name} {reached}: {way.NextEffect}");
            }
        }
    }

    [Fact]
    public void The_guide_measures_worn_gear_apart_from_its_accessories_and_gems()
    {
        var weapons = Player.UsualWeapons;
        // Empties the hand, so that the first measurement finds no weapon there. The entry for
        // breaks starts by asking for 6 pieces, while those for rarity further down ask for all 8.
        weapons.InHand = null;
        Assert.Equal(
            new Progress(Reached: 0, Target: 1, Enough: 0, Of: 6, Now: 0, Next: 2),
            Measure(Entry(main: GuideArea.Gear, sub: GuideWay.Break))
        );
        // Three weapons here and five pieces of gear below make up the eight pieces that the later
        // counts refer to.
        for (int i = 0; i < 3; i++)
            weapons.Slots[i] = new WeaponObj(recordKey: "", Worn(), fighter: FighterId.Player);
        for (int i = 0; i < 5; i++)
            Player.UsualGear.Slots[i] = new EquipObj(recordKey: "", Worn());
        // The handgun has no sockets now, but the guide still asks for three gems on each of the eight pieces
        weapons.Slots[EquipType.Handgun]!
            .Item
            .Gems = [];
        // 8 pieces * 3 gems = 24. The handgun's missing gems do not pull the tier down to white;
        // the 21 gold ones decide it. A missing accessory is treated differently, as the last
        // check shows.
        Assert.Equivalent(
            new
            {
                Reached = Rarity.Gold,
                Target = Rarity.Orange,
                Enough = 0,
                Of = 24,
            },
            Measure(Entry(main: GuideArea.Gems, sub: GuideWay.Rarity))
        );
        Assert.Equivalent(
            new
            {
                Reached = Rarity.Purple,
                Target = Rarity.Gold,
                Enough = 0,
                Of = 8,
            },
            Measure(Entry(main: GuideArea.Accessories, sub: GuideWay.Rarity))
        );
        // For worn gear the scale ends at red, so the target stays there and the count is 1, as in
        // other finished entries.
        Assert.Equivalent(
            new
            {
                Reached = Rarity.Red,
                Target = Rarity.Red,
                Enough = 1,
                Of = 8,
            },
            Measure(Entry(main: GuideArea.Gear, sub: GuideWay.Rarity))
        );
        // One missing accessory counts as white and drags the tier down from purple. The other
        // seven are past green already, hence 7 of 8.
        Player.UsualGear.Worn(EquipType.Armour)!.Item.FirstStone = null;
        Assert.Equivalent(
            new
            {
                Reached = Rarity.White,
                Target = Rarity.Green,
                Enough = 7,
                Of = 8,
            },
            Measure(Entry(main: GuideArea.Accessories, sub: GuideWay.Rarity))
        );

        static CollectObj Worn()
        {
            // Each call makes a new item with its own gems, so emptying the handgun or taking the
            // armour's accessory leaves the other pieces as they were.
            var item = Item(Rarity.Red);
            (item.FirstStone, item.Gems) = (
                Item(Rarity.Purple),
                [Item(Rarity.Gold), Item(Rarity.Gold), Item(Rarity.Gold)]
            );
            return item;
        }
    }

    /// <summary>Entries are named by their rows: 11 is <c>power_up_11</c>.</summary>
    [Theory]
    [InlineData(false, new[] { 11, 12 }, new[] { 14, 15 })]
    [InlineData(true, new[] { 11, 12, 13 }, new[] { 14, 15, 16, 17 })]
    public void A_content_pack_adds_entries_to_the_guide(bool isOpen, int[] kits, int[] mech)
    {
        // Set before the guide is built and measured, since these flags decide which rows it
        // contains.
        Registry.IsCoreUpdateOut = Registry.IsWingUpdateOut = isOpen;
        var guide = new PowerUpListObj();
        guide.MeasureAll();
        Assert.Equal(kits, guide.tab_6_arr);
        Assert.Equal(mech, guide.tab_7_arr);
        Assert.Equal((kits.Length, mech.Length), (guide.tab_6_list.Count, guide.tab_7_list.Count));
    }

    [Fact]
    public void The_guide_has_a_dot_while_something_can_be_raised()
    {
        // Numbers of tabs, as checkAlerPoint takes them. checkAlertOne takes a GuideArea and a
        // GuideWay instead.
        const int pets = 1,
            shelter = 5,
            mechAndWings = 7;
        const int foodForLevel = 50;
        var guide = Player.GrowthGuide;
        SaveUtil.SaveNextFreePetDraw("2026-03-02 12:00:01");
        // One piece of food short of a level, and the free draw is still ahead, so neither way of
        // raising pets gives an alert.
        Player.Bag.Items = [new CollectObj(ItemKey.PetFood, foodForLevel - 1, withoutAffixes: true)];
        Assert.Equal(
            (false, false, false),
            (
                guide.checkAlertOne(GuideArea.Pets, GuideWay.Rarity),
                guide.checkAlertOne(GuideArea.Pets, GuideWay.Level),
                guide.checkAlerPoint(pets)
            )
        );
        Player.Bag.Items[0].count = foodForLevel;
        Assert.Equal(
            (true, true, false),
            (
                guide.checkAlertOne(GuideArea.Pets, GuideWay.Level),
                guide.checkAlerPoint(pets),
                guide.checkAlerPoint(mechAndWings)
            )
        );
        // The very second of the free draw is enough. The draw alerts the entry for rarity, while
        // food alerts the one for levels.
        SetTime(new DateTime(2026, 3, 2, 12, 0, 1));
        Assert.True(guide.checkAlertOne(GuideArea.Pets, GuideWay.Rarity));
        Assert.False(guide.checkAlertOne(GuideArea.Shelter, subType: 0));
        // Meets every current need of the shelter in full; before this its entry gave no alert.
        foreach (var need in SupplyNeed.Current)
            SaveUtil.AddSupplyPoints(need.Group, need.Slot, need.PointsNeeded, mostPoints: need.PointsNeeded);
        Assert.Equal(
            (true, true),
            (guide.checkAlertOne(GuideArea.Shelter, subType: 0), guide.checkAlerPoint(shelter))
        );

        Player.curLevel = 99;
        int needed = GdeRootUtil.getRootData<GDEMakeItemRootData>("make_sys_zuan_2")!.open_level;
        Account.NextMineFloor = needed;
        // A next floor equal to the required one is not enough; it has to be one higher. The
        // player's level of 99 does not make up for it.
        Assert.False(guide.checkAlertOne(GuideArea.Drill, subType: 0));
        Account.NextMineFloor++;
        Assert.True(guide.checkAlertOne(GuideArea.Drill, subType: 0));
    }
}
