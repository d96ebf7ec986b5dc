/*
 * Tests how reports of the player's progress raise achievements, how their rewards are claimed,
 * and how both survive a restart. A test calls a check method on Achievements and then reads the
 * level from Info or a running total from Registry. Thresholds come from the game's own rows
 * through Row, so most expectations follow the data instead of fixed numbers. Restart shows what
 * has really reached the save.
 */
namespace EmberWilds.Tests;

public sealed class AchievementTests : AccountGame
{
    private AchieveListObj Achievements => Player.Achievements;

    /// <summary>
    /// curLevel is the level being worked on, not the last one finished: 1 means that none is
    /// finished, and one above max_level means that all are.
    /// </summary>
    private AchieveCurInfo Info(int type) => Achievements.getAchieveCurInfoByType(type);

    /// <summary>
    /// Levels count from 1. A missing row gives null despite the exclamation mark, and the test
    /// then fails where the row is used.
    /// </summary>
    private static GDEAchieveRootData Row(int type, int level) =>
        GdeRootUtil.getRootData<GDEAchieveRootData>($"achieve{type}_{level}")!;

    /// <summary>
    /// The biscuit is a mere carrier: its record is replaced, so the checks see the kind, subtype
    /// and rarity given here. EquipRecord starts blank, and a test that needs an equipment type
    /// sets its own.
    /// </summary>
    private static CollectObj Item(int kind, int subType, int rarity) =>
        new(ItemKey.Biscuit, 1, withoutAffixes: true)
        {
            Record = new GDEItemRootData
            {
                type = kind,
                subType = subType,
                rarity = rarity,
            },
            EquipRecord = new(),
        };

    [Fact]
    public void One_report_raises_an_achievement_by_no_more_than_one_level()
    {
        int first = Row(AchieveKind.FoodMade, level: 1).value1,
            second = Row(AchieveKind.FoodMade, level: 2).value1;
        Achievements.check_Achieve_make_food_count(first - 1);
        Assert.Equal((1, 0), (Info(AchieveKind.FoodMade).curLevel, Registry.TotalAchievements));
        // The argument is added to the total, which is now first - 1 + second and so enough for
        // level 2 as well. The level still moves from 1 to 2 only, and the restart does not catch
        // up; the next report, of a single meal, does.
        Achievements.check_Achieve_make_food_count(second);
        Assert.Equal((2, 1), (Info(AchieveKind.FoodMade).curLevel, Registry.TotalAchievements));
        Restart();
        Assert.Equal((first - 1 + second, 2), (Registry.TotalFoodMade, Info(AchieveKind.FoodMade).curLevel));
        Achievements.check_Achieve_make_food_count(1);
        Assert.Equal(3, Info(AchieveKind.FoodMade).curLevel);
        // One achievement counts the finished levels of all others.
        Player.curLevel = Row(AchieveKind.PlayerLevel, level: 1).value1;
        // The total of 3 is two levels of food and one of player level. The level that this
        // achievement gains itself is not added.
        Achievements.check_Achieve_player_level_up();
        Assert.Equal((2, 3), (Info(AchieveKind.Achievements).curLevel, Registry.TotalAchievements));
    }

    [Fact]
    public void Rewards_wait_until_they_are_taken()
    {
        // kind, level that is worked on, levels whose reward was taken.
        Save("Player_Achieve_cur_status", "x,3,0*1*2|x,2,0|tmp,bad,0");
        // Saved entries are matched to achieveTypeArr by position, not by name, so "x" and "tmp"
        // do no harm. The level "bad" cannot be read and becomes 1.
        Restart();
        int first = Achievements.achieveTypeArr[0],
            second = Achievements.achieveTypeArr[1],
            third = Achievements.achieveTypeArr[2];
        Assert.Equal(
            [AchieveCurInfo.Claimed, AchieveCurInfo.Claimed, AchieveCurInfo.NotReached],
            Enumerable.Range(1, 3).Select(level => Info(first).getRewardType(Row(first, level)))
        );
        Assert.Equal(
            (AchieveCurInfo.Claimable, 1),
            (Info(second).getRewardType(Row(second, level: 1)), Info(third).curLevel)
        );

        // The second achievement works on level 2 with only the 0 in its list, so level 1 is
        // finished but its reward is still waiting.
        var reward = Util.ToItemObj(Row(second, level: 1).reward_str_1)!;
        int before = Player.Bag.getItemCount(reward.Key);
        Achievements.getAchieveReward(Row(second, level: 1));
        Assert.Equal(before + reward.count, Player.Bag.getItemCount(reward.Key));
        // Reading the save again proves that the claim was stored and not just kept in memory.
        Restart();
        Assert.Equal(AchieveCurInfo.Claimed, Info(second).getRewardType(Row(second, level: 1)));
        // The list of levels whose reward is taken always begins with a 0
        Assert.StartsWith(
            $"ach_{first},3,0*1*2|ach_{second},2,0*1|ach_{third},1,0|",
            Saved("Player_Achieve_cur_status")
        );
        // Six spare entries follow the last achievement, each at level 1 with nothing taken.
        Assert.EndsWith(
            $"|ach_{AchieveKind.SpecialSurvivors},1,0|tmp,1,0|tmp,1,0|tmp,1,0|tmp,1,0|tmp,1,0|tmp,1,0",
            Saved("Player_Achieve_cur_status")
        );
    }

    [Fact]
    public void An_achievement_with_all_levels_reached_counts_no_further()
    {
        int last = Row(AchieveKind.Kills, level: 1).max_level;
        Info(AchieveKind.Kills).updateCurInfo(last, Row(AchieveKind.Kills, last));
        // One kill short of the last threshold, the first of three reports finishes the
        // achievement. The other two must leave both the level and the total as they are.
        Registry.TotalKills = Row(AchieveKind.Kills, last).value1 - 1;
        for (int i = 0; i < 3; i++)
            Achievements.check_Achieve_kill_monster_count();
        Assert.Equal(
            (last + 1, Row(AchieveKind.Kills, last).value1),
            (Info(AchieveKind.Kills).curLevel, Registry.TotalKills)
        );
        Restart();
        Assert.True(Info(AchieveKind.Kills).IsComplete);
        // The lists are rebuilt by this call, so it has to come before they are read.
        Achievements.updateShowAchieveList();
        Assert.DoesNotContain(Achievements.progressAchieveList, a => a.Record.type == AchieveKind.Kills);
    }

    [Fact]
    public void A_new_level_of_an_achievement_is_shown_as_new_only_once()
    {
        // Reporting the same survivor twice must still give a single new entry.
        Achievements.CountSpecialSurvivor("阿宽");
        Achievements.CountSpecialSurvivor("阿宽");
        Achievements.updateShowAchieveList();
        Assert.Equal(
            $"achieve{AchieveKind.SpecialSurvivors}_1",
            Assert.Single(Achievements.newAchieveList).data_key
        );
        Assert.Empty(Achievements.overAchieveList);
        // The achievement stays in the progress list with its next level while its finished level
        // is listed as new. The check for "{" ensures that placeholders in the texts have been
        // filled in.
        Assert.Equal(Achievements.achieveTypeArr.Count, Achievements.progressAchieveList.Count);
        Assert.All(
            Achievements.progressAchieveList,
            a => Assert.DoesNotContain("{", a.Record.name + a.Record.desc)
        );
        // The second update moves the finished level from the new list to the finished one.
        Achievements.updateShowAchieveList();
        Assert.Equal(
            $"achieve{AchieveKind.SpecialSurvivors}_1",
            Assert.Single(Achievements.overAchieveList).data_key
        );
        Assert.Empty(Achievements.newAchieveList);
    }

    [Fact]
    public void Cleared_chapters_and_worn_gear_count_for_their_achievements()
    {
        Achievements.check_Achieve_player_chapter_clear(
            Row(AchieveKind.Chapters, level: 1).value1,
            Difficulty.Hard
        );
        Assert.Equal(1, Info(AchieveKind.Chapters).curLevel); // chapters count on the first difficulty only
        Achievements.check_Achieve_player_chapter_clear(
            Row(AchieveKind.Chapters, level: 1).value1,
            Difficulty.Normal
        );
        // Reaching the threshold is not enough, as the highest open difficulty is not yet cleared.
        // The level rises once the value is one higher.
        Player.HighestOpenDifficulty = Row(AchieveKind.Difficulties, level: 1).value1;
        Achievements.check_difficult_clear();
        Assert.Equal((2, 1), (Info(AchieveKind.Chapters).curLevel, Info(AchieveKind.Difficulties).curLevel));
        // Unlike a report of food, this one report raises two levels, from 2 to 4.
        Achievements.check_Achieve_player_chapter_clear(curMapId: 3, Difficulty.Normal); // chapter 2 counts, too
        Assert.Equal(4, Info(AchieveKind.Chapters).curLevel);
        Player.HighestOpenDifficulty++;
        Achievements.check_difficult_clear();
        Assert.Equal(2, Info(AchieveKind.Difficulties).curLevel);

        int rarity = Row(AchieveKind.RarityWorn, level: 1).value2;
        for (int i = 0; i < 3; i++)
            Player.UsualWeapons.Slots[i] = new WeaponObj(
                recordKey: "",
                Item(ItemKind.Weapon, subType: 0, rarity),
                fighter: FighterId.Player
            );
        // Three weapons are already in place, so each round checks with zero to four pieces of
        // gear and must find the level unchanged. Only the fifth piece, checked after the loop,
        // completes the eight.
        for (int i = 0; i < 5; i++)
        {
            Achievements.check_Achieve_Equip_rarity_all();
            Assert.Equal(1, Info(AchieveKind.RarityWorn).curLevel);
            Player.UsualGear.Slots[i] = new EquipObj(
                recordKey: "",
                Item(ItemKind.Equipment, subType: 0, rarity)
            );
        }
        Achievements.check_Achieve_Equip_rarity_all();
        Assert.Equal(2, Info(AchieveKind.RarityWorn).curLevel);
    }

    [Fact]
    public void Ten_kinds_of_pets_of_one_rarity_reach_an_achievement()
    {
        int rarity = Row(AchieveKind.PetRarity, level: 1).value1;
        for (int kind = 1; kind <= 10; kind++)
        {
            // Each kind is first reported one rarity too low, which must not count. In the tenth
            // round nine kinds qualify, and the level is still 1 until the right rarity follows.
            Achievements.check_Achieve_pet_rarity(Item(ItemKind.Pet, kind, rarity - 1));
            Assert.Equal(1, Info(AchieveKind.PetRarity).curLevel);
            Achievements.check_Achieve_pet_rarity(Item(ItemKind.Pet, kind, rarity));
        }
        Assert.Equal(2, Info(AchieveKind.PetRarity).curLevel);
        // A worse pet of a kind already counted must not lower its best rarity. Kind 1 is stored
        // at index 0, as text.
        Achievements.check_Achieve_pet_rarity(Item(ItemKind.Pet, subType: 1, Rarity.White));
        Assert.Equal(rarity.ToString(), SaveUtil.BestPetRarities()[0]);
    }

    [Fact]
    public void A_set_counts_as_made_only_when_each_of_its_pieces_was_made()
    {
        string set = Row(AchieveKind.SetMade, level: 1).value1.ToString();
        // The loop relies on the type constants from Clothes to Armour being consecutive. The
        // level is checked before each piece, so a set that still lacks one must not count.
        for (int type = EquipType.Clothes; type <= EquipType.Armour; type++)
        {
            Assert.Equal(1, Info(AchieveKind.SetMade).curLevel);
            var piece = Item(ItemKind.Equipment, subType: 0, Rarity.Red);
            piece.EquipRecord = new GDEEquipRootData { type = type };
            // The same piece is reported for another group first, which must not fill a place in
            // this set.
            Achievements.check_Achieve_make_group_equip(piece, group: "99");
            Achievements.check_Achieve_make_group_equip(piece, set);
        }
        Assert.Equal(2, Info(AchieveKind.SetMade).curLevel);
    }
}
