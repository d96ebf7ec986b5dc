/*
 * Checks how attack, defence, health and the power rating are put together from level, gear,
 * titles, talents, pets, kits and the bonuses of a run. Each test places its sources straight into
 * the Player of FighterGame, and Stats() then gives attack, defence and health in that order. A
 * player without any of them has 100, 10 and 1000, so the expected values are written as additions
 * to these. The rating is read after a call of Stats(), and temporary bonuses, the weapon in hand
 * and the survival mode must leave it unchanged.
 */
namespace EmberWilds.Tests;

public sealed class PlayerStatTests : FighterGame
{
    [Fact]
    public void Without_gear_and_bonuses_the_players_stats_depend_only_on_his_level()
    {
        Assert.Equal((100, 10, 1000), Stats());
        Assert.Equal(
            (0.05f, 0.2f, 0f),
            (Player.curCrticalRate, Player.curCrticalDamageRate, Player.DodgeRate)
        );
        // The rating adds 1000 for health, 375 for 100 points of attack and 375 for 10 points of
        // defence.
        int rating = 1000 + 375 + 375;
        Assert.Equal((rating, rating), (Player.PowerRating, Player.AnnouncedPower)); // if AnnouncedPower were 0, the next change would be told as a gain from 0
    }

    [Fact]
    public void Temporary_bonuses_count_in_the_fight_but_neither_in_the_base_values_nor_in_the_rating()
    {
        Wear(slot: 0, Item(ItemKind.Equipment, atk: 50));
        AddTitle(effect: StatKind.Attack, value: 0.1f);
        // The rating has to take in the gear and the title before it is remembered, so that only
        // the buff can make a difference later.
        Stats();
        int rating = Player.PowerRating;
        var buff = Buff(BuffKind.AttackUp, value: 0.05f, mostStacks: 3);
        buff.StackCount = 2;
        Player.Buffs.buffList.Add(buff);
        // Gear makes the base 150. The title's 0.1 and two stacks of 0.05 add up to 20%, which
        // gives 180. LastingAttack leaves the buff out: 150 × 1.1 = 165.
        Assert.Equal(180, Stats().Attack);
        Assert.Equal((165, rating), (Player.LastingAttack, Player.PowerRating));
    }

    /// <summary>
    /// Gives the player a title that is earned and worn. The value is a share of the stat, so 0.1
    /// adds 10% and 1 doubles it.
    /// </summary>
    private void AddTitle(int effect, float value) =>
        Player.Titles.allTitleList.Add(
            new TitleObj(
                new GDETitleRootData { effect_type = effect, effect_value = value },
                cur_progress: 0,
                isEarned: 1,
                isWorn: 1,
                isShown: 0,
                isNewlyEarned: 0
            )
        );

    [Fact]
    public void Percentages_are_summed_first_and_rounded_up_once()
    {
        Wear(slot: 0, Item(ItemKind.Equipment, atk: 1));
        AddTitle(effect: StatKind.Attack, value: 0.06f);
        AddTitle(effect: StatKind.Attack, value: 0.04f);
        AddTitle(effect: StatKind.Defence, value: 0.01f);
        // 101 × 1.10 = 111.1 becomes 112. Rounding up after each title would give 108 and then
        // 113. Defence is 10 × 1.01 = 10.1, which becomes 11.
        Assert.Equal((112, 11, 1000), Stats());
    }

    [Fact]
    public void Titles_and_talents_number_their_bonuses_differently()
    {
        AddTitle(effect: StatKind.Defence, value: 0.5f);
        Assert.Equal((100, 15, 1000), Stats());
        // Without this, the title's 5 points of defence would still be in the second result.
        Player.Titles.allTitleList.Clear();
        Player.Talents.FirstColumn = new()
        {
            ["row_0"] =
            [
                Talent(type: TalentKind.Health, value: 0.05f, level: 10),
                Talent(type: TalentKind.Attack, value: 9, level: 0),
            ],
        };
        // A talent's value counts once per level: 10 × 0.05 adds 50% to health. The talent for
        // attack is at level 0 and adds nothing, whatever its value.
        Assert.Equal((100, 10, 1500), Stats());
    }

    private static TalentObj Talent(int type, float value, int level) =>
        new("talent1_1_a", col: 1, row: 1, level)
        {
            Record = new GDETalentRootData { type = type, value1_float = value },
        };

    /// <summary>The number that marks a row of stars, where other rows have their rarity.</summary>
    private const int RowOfStars = 999;

    /// <summary>
    /// An entry's state is 0 (missing), 1 (owned) or 2 (lit). A lit entry counts as many times as its place in the row:
    /// the third counts three times. In a row of stars, each lit entry adds 1 more. In any row, the first five entries
    /// add another 3 if all of them are lit.
    /// </summary>
    [Theory]
    [InlineData(Rarity.White, new[] { 0, 1, 2 }, 3)]
    [InlineData(RowOfStars, new[] { 0, 0, 2 }, 4)]
    [InlineData(Rarity.White, new[] { 2, 2, 2, 2, 2, 0 }, 1 + 2 + 3 + 4 + 5 + 3)]
    [InlineData(RowOfStars, new[] { 2, 2, 2, 2, 2, 1 }, 2 + 3 + 4 + 5 + 6 + 3)]
    [InlineData(Rarity.White, new[] { 2, 2 }, 1 + 2)]
    public void Lit_entries_of_the_collection_book_raise_health(int rarity, int[] states, int times)
    {
        // The key of a row is the record that says which stat it raises and by how much; the list
        // holds the states of its entries in order.
        Player.CollectionBook.PetRows[
            new GDEItemRootData
            {
                rarity = rarity,
                valueType2 = StatKind.Health,
                value2 = 7.9f,
            }
        ] = [.. states];
        // The value 7.9 is cut to 7 before it is multiplied. In the first row this gives 7 × 3 =
        // 21, while cutting 7.9 × 3 = 23.7 afterwards would give 23.
        Assert.Equal(1000 + 7 * times, Stats().Health);
    }

    [Fact]
    public void A_kit_has_no_effect_below_its_level_and_gets_stronger_with_each_breakthrough()
    {
        var kit = Item(ItemKind.Kit, rarity: Rarity.Gold, hp: 100);
        (kit.kit_step, kit.KitRecord) = (3, new GDEBodyToolRootData { type = KitKind.Defence });
        kit.SuperAffix1 = new GDEEquipEpicRootData { type = AffixKind.Dodge, value1_float = 0.25f };
        Player.Kits.Fitted[1] = kit;
        // The kit is already fitted here, so the unchanged stats show that the level alone holds
        // it back.
        Assert.Equal((100, 10, 1000), Stats());
        BeAtLevel(Consts.KitsOpenAt);
        // The kit has had three breakthroughs
        Assert.Equal((100 + 330, 10, 1100), Stats());
        // The player has no dodge of his own, so the kit's affix arrives as it is.
        Assert.Equal(0.25f, Player.DodgeRate);
    }

    [Fact]
    public void Body_tools_and_ranks_add_fixed_amounts_to_the_players_stats()
    {
        var tool = Item(ItemKind.BodyTool, rarity: Rarity.Red, atk: 5);
        (tool.body_tool_step, tool.BodyToolRecord) = (1, new GDEBodyToolRootData { type = BodyToolKind.Trap });
        Player.BodyTools.Fitted[3] = tool;
        // Rank 2 counts the first two steps of the list. The third, with 999, is not reached and
        // must not show in attack.
        Player.OwnRank.Number = 2;
        Player.OwnRank.allPlayerStepList =
        [
            Step(StatKind.Attack, value: 10),
            Step(StatKind.Health, value: 20.7f),
            Step(StatKind.Attack, value: 999),
        ];
        // The rank's 20.7 points of health are cut to 20. The 55 points of defence come from the
        // tool, as neither step gives any.
        Assert.Equal((100 + 5 + 10, 10 + 55, 1020), Stats());
    }

    /// <summary>
    /// A step uses the same record as a title, but its value is a fixed amount and not a share.
    /// </summary>
    private static GDETitleRootData Step(int effect, float value) =>
        new() { effect_type = effect, effect_value = value };

    [Fact]
    public void The_best_gems_and_accessories_raise_the_players_own_stats()
    {
        var gear = Item(ItemKind.Equipment, rarity: Rarity.Gold);
        gear.Gems[0] = Socketed(ItemKind.Gem, Rarity.Pink);
        (gear.Gems[0]!.Record.subType, gear.Gems[0]!.Record.value2) = (GemKind.Defence, 0.5f);
        gear.Gems[1] = Socketed(ItemKind.Gem, Rarity.Red);
        (gear.Gems[1]!.Record.subType, gear.Gems[1]!.Record.value2) = (GemKind.Defence, 9);
        gear.FirstStone = Stone(Rarity.Pink, StoneKind.Attack, stoneBreak: 5);
        gear.SecondStone = Stone(Rarity.Red, StoneKind.InstantSearch);
        Wear(slot: 2, gear);
        // Defence rises by 5, which is the pink gem's 0.5 of the base 10. The 9 of the red gem
        // does not show in defence.
        Assert.Equal((100 + 9, 10 + 5, 1000), Stats());
        Assert.Equal(0.3f, Player.InstantSearchChance);
        // This is the accessory's share for its gear, value1_float, and five stars do not change
        // it. It drops to 0 in the survival mode, where the usual gear does not count.
        Assert.Equal(0.3f, Player.getAllStoneValFromEquipListByType(stoneType: StoneKind.Attack));
        Registry.IsInSurvival = true;
        Assert.Equal(0, Player.getAllStoneValFromEquipListByType(stoneType: StoneKind.Attack));
    }

    private static CollectObj Socketed(int kind, int rarity) => Item(kind, rarity);

    private static CollectObj Stone(int rarity, int type, int stoneBreak = 0)
    {
        var stone = Item(ItemKind.Stone, rarity);
        stone.StoneRecord = new GDEStoneRootData
        {
            type = type,
            value1_ps = 0.05f, // a pink accessory raises the player's own stat by this share
            value1_float = 0.3f, // the accessory raises its gear's stat by this share; for InstantSearch, this is the chance
        };
        stone.StarsOfAccessory = stoneBreak;
        return stone;
    }

    /// <summary>
    /// One star adds nothing. From four stars to five only defence grows, from 11 to 12, because it
    /// is this pet's main stat. The pet's own 12 points are not added to the player.
    /// </summary>
    [Theory]
    [InlineData(1, 100, 10, 1000)]
    [InlineData(4, 106, 11, 1080)]
    [InlineData(5, 106, 12, 1080)]
    public void Stars_of_a_pet_raise_the_players_stats(int stars, int atk, int def, int hp)
    {
        var pet = Item(ItemKind.Pet);
        // A pet with any defence of its own has defence as its main stat
        (pet.PetStars, pet.BareDefence) = (stars, 12);
        Player.Pets.InSlots[0] = pet;
        Assert.Equal((atk, def, hp), Stats());
    }

    [Fact]
    public void In_the_survival_mode_only_its_own_gear_counts()
    {
        Wear(slot: 0, Item(ItemKind.Equipment, atk: 50));
        AddTitle(effect: StatKind.Attack, value: 1);
        Stats();
        int rating = Player.PowerRating;
        Registry.IsInSurvival = true;
        // Worn returns a reference to the slot, so the assignment puts the shirt on.
        Player.SurvivalGear.Worn(EquipType.Clothes) = new EquipObj(
            recordKey: "",
            Item(ItemKind.Equipment, def: 5)
        );
        // Neither the 50 points of the usual gear nor the title that doubles attack is in the 30.
        // Health comes down to the new maximum of 155, while the rating keeps its value from
        // outside the mode.
        Assert.Equal((30, 5, 155), Stats());
        Assert.Equal((155, rating), (Player.Health, Player.PowerRating));
        Registry.IsInSurvival = false;
        Assert.Equal((100 + 50) * 2, Stats().Attack);
    }

    [Fact]
    public void Only_the_weapon_in_hand_fights_but_all_count_in_the_rating()
    {
        var weapons = Player.UsualWeapons;
        // The slot and InHand must hold the same object, for the weapon in hand is one of those
        // carried.
        weapons.Slots[EquipType.Melee] = weapons.InHand = new WeaponObj(
            recordKey: "",
            Item(ItemKind.Weapon, atk: 40),
            fighter: FighterId.Player
        );
        weapons.Slots[EquipType.Handgun] = new WeaponObj(
            recordKey: "",
            Item(ItemKind.Weapon, atk: 100),
            fighter: FighterId.Player
        );
        Assert.Equal(140, Stats().Attack);
        int rating = Player.PowerRating;
        weapons.InHand = weapons.Slots[EquipType.Handgun];
        Assert.Equal(200, Stats().Attack);
        const int ofHealth = 1000,
            ofAttack = 900,
            ofDefence = 375;
        // Both weapons count in the rating: 100 + 40 + 100 = 240 points of attack, at 3.75 each,
        // make 900. The pairs check the sum of 2275 and also that changing the weapon has not
        // moved it.
        Assert.Equal((ofHealth + ofAttack + ofDefence, rating), (rating, Player.PowerRating));
    }

    [Fact]
    public void The_bonuses_of_a_run_end_with_the_run()
    {
        Player.UsualGear.GunSetStep = SetStep.AllFivePieces;
        Player.UsualGear.BladeAndShieldSetStep = SetStep.ThreePieces;
        Player.addOneJiXianBuffRoot(
            new GDEJiXianBuffRootData { type = RunBuffKind.Attack, value_float = 0.1f }
        );
        // A second buff of the same kind adds to the first: 100 × (1 + 0.1 + 0.1) = 120.
        // Multiplying them one after the other would give 121.
        Player.addOneJiXianBuffRoot(
            new GDEJiXianBuffRootData { type = RunBuffKind.Attack, value_float = 0.1f }
        );
        Player.addOneGuildMineBuffRoot(new GuildMineBuff(type: RunBuffKind.Attack, value: 5));
        Player.addOneGuildMineBuffRoot(new GuildMineBuff(type: RunBuffKind.MoveSpeed, value: 0.2f));
        Assert.Equal(120, Stats().Attack); // in the guild's ore vein, the buff for attack strengthens the monsters, and not the player
        // The complete set for guns brings the first two bonuses, and the mine brings the speed.
        Assert.Equal(
            (0.15f, 0.03f, 0.2f),
            (Player.curUpDamageByShootRate, Player.curAtkSpeedRateAdd, Player.curMoveSpeedUpRate)
        );
        Player.ResetRunRates();
        Assert.Equal(100, Stats().Attack);
    }
}
