/*
 * Checks how a player gains experience and what a higher level brings: health, talent points,
 * recipes, mails and gear. Most tests change the Player of the FighterGame base class through
 * GainExp, levelUp or curLevel, then compare his fields with the records that SaveUtil reads. The
 * tests of damaged or old saves need a fixed order: raise the level, overwrite the saved
 * experience, then call readLocalData, which takes the player back from those records.
 * ExperienceGain and OpeningMails are asked directly, with plain numbers.
 */
namespace EmberWilds.Tests;

public sealed class PlayerLevelTests : FighterGame
{
    /// <summary>
    /// A monster five levels below the player gives 75% of 200, one twenty levels below gives
    /// nothing, and a stronger one gives no extra. Half of 301 from a swept raid is 150.5 and comes
    /// out as 150. A reward of 150000 is cut to 200, while 99999 still counts in full, and an idle
    /// reward of 150000 is left alone.
    /// </summary>
    [Theory]
    // number, big boss, bonus, player's and monster's level, source, doubled → amount
    [InlineData(200, false, 0, 30, 25, ExperienceFrom.Kill, false, 150)]
    [InlineData(200, false, 0, 30, 10, ExperienceFrom.Kill, false, 0)]
    [InlineData(200, false, 0, 30, 31, ExperienceFrom.Kill, false, 200)]
    [InlineData(0, true, 0, 1, 0, ExperienceFrom.Kill, false, 1800)] // 0 stands for the usual amount
    [InlineData(0, false, 0.101f, 1, 0, ExperienceFrom.Kill, false, 221)]
    [InlineData(200, false, 0, 1, 0, ExperienceFrom.Kill, true, 400)]
    [InlineData(301, false, 0, 1, 0, ExperienceFrom.SweptRaid, false, 150)]
    [InlineData(150000, false, 0, 1, 0, ExperienceFrom.Reward, false, 200)]
    [InlineData(150000, false, 0, 1, 0, ExperienceFrom.IdleReward, false, 150000)]
    [InlineData(99999, false, 0.1f, 1, 0, ExperienceFrom.Reward, true, 219998)]
    public void Each_source_gives_its_own_share_of_experience(
        int number,
        bool isBigBoss,
        float bonus,
        int player,
        int monster,
        int source,
        bool isDoubled,
        int amount
    ) => Assert.Equal(amount, ExperienceGain.Of(number, isBigBoss, bonus, player, monster, source, isDoubled));

    [Fact]
    public void One_gain_of_experience_raises_at_most_one_level_and_heals_the_player()
    {
        // With 1 point of health at the start, the equality with maxHp below can hold only if the
        // rise in level has healed him.
        Player.Health = 1;
        Player.addBuff(new BuffObj(BuffKey.DoubleExperience, BuffObj.SecondsOfRecord));
        Assert.Equal(new(80000, IsDoubled: true), Player.GainExp(40000, ExperienceFrom.Kill));
        Assert.Equal(
            (2, Player.maxHp, "80000"),
            (Player.curLevel, Player.Health, SaveUtil.ReadRecord("Player_cur_exp"))
        );
        // The 80000 points already exceed what level 3 takes, but one call raises one level at
        // most. The surplus is kept, so a single further point is enough for the next rise.
        Player.GainExp(1, ExperienceFrom.Reward);
        Assert.Equal((3, 3), (Player.curLevel, SaveUtil.getPlayerLevel()));
        Player.curLevel = Consts.TopLevel;
        Assert.Equal(0, Player.GainExp(1000, ExperienceFrom.Reward).Amount);
    }

    [Fact]
    public void A_level_raised_for_a_test_brings_the_experience_of_that_level()
    {
        Player.levelUp(testLevels: 3);
        Assert.Equal((4, Player.LevelBeginsAt), (Player.curLevel, Player.TotalExperience));
        // The equality above would also hold if both values were 0.
        Assert.True(Player.TotalExperience > 0);
    }

    [Fact]
    public void A_player_whose_experience_was_damaged_keeps_his_level()
    {
        Player.levelUp(testLevels: 30);
        // The level survives because it does not depend on this text. When the text is no number,
        // loading puts the experience at the beginning of level 31, which is 1 + 30.
        SaveUtil.WriteRecord("Player_cur_exp", "damaged");
        Player.readLocalData();
        Assert.Equal((31, Player.LevelBeginsAt), (Player.curLevel, Player.TotalExperience));
    }

    [Theory]
    [InlineData(30, "678068", 31)] // the first three saves have less experience than their level takes today
    [InlineData(30, "748803", 31)]
    [InlineData(200, "186000000", 201)]
    [InlineData(26, "554143", 27)]
    [InlineData(12, "53524", 12)]
    public void A_player_with_an_old_save_keeps_his_level_and_is_no_farther_from_the_next_one(
        int level,
        string experience,
        int afterKill
    )
    {
        // levelUp adds to the present level, so it gets the difference and not the level itself.
        Player.levelUp(testLevels: level - Player.curLevel);
        SaveUtil.WriteRecord("Player_cur_exp", experience);
        Player.readLocalData();
        // Loading alone must not change the level, even when the saved experience is too low for
        // it. A rise may come only from the kill below, whose 200 points are enough in every row
        // but the last.
        Assert.Equal(level, Player.curLevel);
        Player.GainExp(200, ExperienceFrom.Kill);
        Assert.Equal(afterKill, Player.curLevel);
        Assert.True(Player.TotalExperience >= Player.LevelBeginsAt);
    }

    [Fact]
    public void A_player_at_the_top_level_has_just_the_experience_that_it_takes()
    {
        Player.levelUp(testLevels: Consts.TopLevel - Player.curLevel);
        // This number does not survive loading: at the top level the experience is set to exactly
        // LevelBeginsAt.
        SaveUtil.WriteRecord("Player_cur_exp", "186000000");
        Player.readLocalData();
        Assert.Equal(Player.LevelBeginsAt, Player.TotalExperience);
    }

    [Fact]
    public void A_player_rises_to_the_top_level_with_his_talent_points_and_recipes()
    {
        const int top = Consts.TopLevel;
        // Each call raises one level at most, so the gap to the next level is worked out anew on
        // every turn. Reaching NextLevelAt exactly has to raise the level, or the gap would stay 0
        // and the loop would not end.
        while (Player.curLevel < top)
            Player.GainExp((int)(Player.NextLevelAt - Player.TotalExperience), ExperienceFrom.Test);
        Assert.Equal((top, top - 4), (SaveUtil.getPlayerLevel(), SaveUtil.getTalentFreePoint()));
        Assert.Equal((top, Player.maxHp), (Player.Record.level, Player.Health));
        int recipes = Player.WorkbenchRecipes.Count;
        // Six general recipes come before the weapons, so index 16 is the eleventh weapon. The
        // test of recipes below checks the same layout at level 17.
        Assert.Equal("ak2_219_5", Player.CraftsmanRecipes[16].item_key);
        Player.readLocalData();
        Assert.Equal((top, Player.TotalExperience), (Player.curLevel, Player.LevelBeginsAt));
        // Loading the game also removes recipes for gear that the player has outgrown
        Assert.True(Player.WorkbenchRecipes.Count < recipes);
    }

    [Theory]
    [InlineData(Consts.RealmsOpenAt - 1, 1)]
    [InlineData(Consts.GraveyardOpensAt, 2)]
    [InlineData(Consts.MineOpensAt, 2)]
    [InlineData(Consts.KitsOpenAt, 0)] // the mail about the kits waits for their update
    [InlineData(100, 0)]
    public void A_player_gets_a_mail_when_new_features_open(int level, int mails) =>
        Assert.Equal(mails, OpeningMails.For(level).Count());

    [Fact]
    public void A_mail_about_new_features_names_their_levels_and_brings_items()
    {
        // The mail about kits is held back until this flag is set, as the row for KitsOpenAt above
        // shows, so it must be set before the mails are asked for.
        Registry.IsKitUpdateOut = true;
        var mail = Assert.Single(OpeningMails.For(level: 35));
        Assert.Contains("36级开启", mail.content);
        // The line break at the start shows that each feature stands on a line of its own within
        // the one mail.
        Assert.Contains("\n42级开启挑战变异生物", mail.content);
        Assert.Equal(
            [(ItemKey.HandgunBullets, 50), (ItemKey.RifleBullets, 50), (ItemKey.Arrows, 50)],
            mail.rewardList.Select(r => (r.Key, r.count))
        );
    }

    [Theory]
    [InlineData(28, new[] { "21", "25" }, new[] { "20" })]
    [InlineData(19, new[] { "20" }, new[] { "21", "25" })]
    public void The_bench_offers_gear_around_the_players_level(int level, string[] offered, string[] gone)
    {
        Player.curLevel = level;
        // The list is built from curLevel, so the level has to be set first.
        Player.initMakeList();
        // The second part of a key such as clothes_21_5 is the level of the gear.
        var shirts = Player
            .WorkbenchRecipes.Where(r => r.item_key.StartsWith("clothes_"))
            .Select(r => r.item_key.Split('_')[1])
            .ToHashSet();
        // Shirts of further levels may be offered too; only the listed ones are required.
        Assert.Superset(offered.ToHashSet(), shirts);
        Assert.Empty(gone.Intersect(shirts));
    }

    [Fact]
    public void Recipes_come_for_whole_sets_of_gear_at_certain_levels()
    {
        // The player already has recipes, which would shift the exact lists below.
        Player.WorkbenchRecipes.Clear();
        // From level 21, the five pieces are spread over levels 21, 22, 23, 27 and 28. The toolbox
        // in key_5 is passed on only to the trousers and the armour.
        Player.createEquipGroupMakeRule(level: 21, new GDEMakeItemRootData { key_5 = ItemKey.Toolbox });
        Assert.Equal(
            ["clothes_21_5", "shose_22_5", "pants_23_5", "armor_27_5", "hat_28_5"],
            Player.WorkbenchRecipes.Select(r => r.item_key)
        );
        Assert.Equal(
            [Noted.None, Noted.None, ItemKey.Toolbox, ItemKey.Toolbox, Noted.None],
            Player.WorkbenchRecipes.Select(r => r.key_5)
        );

        const int everyLevels = 6,
            weapons = 11;
        Player.curLevel = 17;
        Player.initNpcMakerList();
        Assert.Equal(everyLevels + weapons, Player.CraftsmanRecipes.Count);
        Assert.Equal(
            ("usp1_11_5", "ak2_19_5"),
            (Player.CraftsmanRecipes[everyLevels].item_key, Player.CraftsmanRecipes[^1].item_key)
        );
        // The new set is added behind the five recipes made above, so its shirt is at index 5.
        // Level 39 begins no set and returns false.
        Assert.True(Player.createOneLevelMakeRule(38)); // the gear of the forties comes two levels early
        Assert.Equal("clothes_40_5", Player.WorkbenchRecipes[5].item_key);
        Assert.False(Player.createOneLevelMakeRule(39));
    }

    [Fact]
    public void Affixes_are_sorted_by_the_pieces_that_may_carry_them()
    {
        // The counts below are exact, so they need a player whose lists hold nothing but the four
        // affixes sorted here.
        var sorted = new PlayerObj(level: 1);
        const int AllPieces = 1,
            WeaponsShoesArmour = 9,
            ShoesTrousersHat = 13,
            Blades = 11;
        const int ForNoPet = 5,
            FirstSuper = 1000;
        sorted.initOneEpicBase(new GDEEquipEpicRootData { use_in_part = AllPieces, type = ForNoPet });
        sorted.initOneEpicBase(
            new GDEEquipEpicRootData { use_in_part = WeaponsShoesArmour, type = FirstSuper + 5 }
        );
        sorted.initOneEpicBase(
            new GDEEquipEpicRootData { use_in_part = ShoesTrousersHat, type = AffixKind.Critical }
        );
        sorted.initOneEpicBase(new GDEEquipEpicRootData { use_in_part = Blades, type = FirstSuper });
        // The first affix enters every list but that for pets. The critical one adds 1 to shoes,
        // trousers and hats and is the one that pets get. The other two have types from 1000 up
        // and are missing here, because they go to the super lists.
        Assert.Equal(
            // How many affixes fit blades, guns, clothes, shoes, trousers, hats, armour, pets and body tools.
            [1, 1, 1, 2, 2, 2, 1, 1, 1],
            new[]
            {
                sorted.epicRateForNear,
                sorted.epicRateForGun,
                sorted.epicRateFor11,
                sorted.epicRateFor12,
                sorted.epicRateFor13,
                sorted.epicRateFor14,
                sorted.epicRateFor15,
                sorted.epicRateForPet,
                sorted.epicRateForBodyTool,
            }.Select(l => l.Count)
        );
        // Blades have 2 because both super affixes fit them. Guns, shoes and armour get only the
        // one with type 1005.
        Assert.Equal(
            // How many super affixes fit the same things.
            [2, 1, 0, 1, 0, 0, 1, 1, 1],
            new[]
            {
                sorted.s_epicRateForNear,
                sorted.s_epicRateForGun,
                sorted.s_epicRateFor11,
                sorted.s_epicRateFor12,
                sorted.s_epicRateFor13,
                sorted.s_epicRateFor14,
                sorted.s_epicRateFor15,
                sorted.s_epicRateForPet,
                sorted.s_epicRateForBodyTool,
            }.Select(l => l.Count)
        );
    }
}
