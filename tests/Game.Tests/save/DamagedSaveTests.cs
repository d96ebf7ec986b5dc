/*
 * Damages stored records and checks that the game still starts and keeps what the other records
 * can tell. Several tests follow one path: put the player into a known state, overwrite a record
 * with Save, call Restart so that the game loads it anew, and compare. The broadest test fills
 * many records through SaveEverything and then spoils all listed keys in the same way.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace EmberWilds.Tests;

public sealed class DamagedSaveTests : AccountGame
{
    /// <summary>
    /// Pairs a name for the failure message with a function from the whole record to its damaged
    /// text. The case below zero replaces only numbers at the start or behind a separator:
    /// "pet1_0|5" becomes "pet1_-1|-1", and the 1 in the name stays. 2000000000 still fits into an
    /// int, whose maximum is 2147483647, but twice that number doesn't.
    /// </summary>
    public static TheoryData<string, Func<string, string>> Damages =>
        new()
        {
            { "other text", _ => "x" },
            { "only separators", _ => "||||||||||||||||||||||||||||||" },
            { "the end is missing", record => record[..(record.Length / 2)] },
            { "letters instead of digits", record => record.Replace('0', 'O').Replace('1', 'l') },
            { "numbers below zero", record => Regex.Replace(record, "(?<=[|,#_]|^)[0-9]+", "-1") },
            { "numbers out of all bounds", record => Regex.Replace(record, "[0-9]+", "2000000000") },
        };

    /// <summary>
    /// Functions can't be serialized for test discovery, so the cases are listed only when the test
    /// runs.
    /// </summary>
    [Theory, MemberData(nameof(Damages), DisableDiscoveryEnumeration = true)]
    public void A_player_with_any_damaged_record_still_gets_into_the_game(
        string what,
        Func<string, string> damage
    )
    {
        SaveEverything();
        // The listed keys already carry the slot prefix, hence the two flags. The loop walks over
        // a copy, so that a change to the list during the writes can't break the enumeration.
        foreach (string key in SaveUtil.localDataKeyList.ToArray())
            SaveUtil.WriteRecord(
                key,
                damage(SaveUtil.ReadRecord(key, addsSlotPrefix: false)),
                hasSlotPrefix: true
            );
        Restart();
        Gen_Drop_Pool.BeginQueues();
        NewDay();
        Game.Run(0.1f);
        Assert.True(Player.maxHp > 0, what);
        Game.Errors.RemoveAll(e => e.Contains("怪物罐头") || e.Contains("itemInfoArr"));
    }

    [Theory]
    // difficulty | map | area | save point | …
    [InlineData("")]
    [InlineData("||||")]
    [InlineData("3|x|area0|0|9")]
    [InlineData("1|1|ar")]
    public void A_player_whose_saved_place_is_damaged_keeps_what_he_owns(string place)
    {
        Player.setCurAreaId(Player_in_area_id.area1, isSaveNow: true);
        Player.playerName = "阿烬";
        SaveUtil.NoteServerKnowsName();
        Player.Bag.Gain(new CollectObj(ItemKey.Wood, 7), PlayerItemListObj.NotInServerLog, isTold: false);
        Save("Player_difficult_map_area_id", place);
        Restart();
        Assert.Equal((7, "阿烬"), (Player.Bag.getItemCount(ItemKey.Wood), Player.playerName));
    }

    [Theory]
    // level | free talent points | …
    [InlineData("Player_Level_TalentPoint_QKey", "")]
    [InlineData("Player_Level_TalentPoint_QKey", "x|2|null|null|null|200|1|0")]
    [InlineData("Player_cur_exp", "")]
    public void A_lost_level_is_found_again_from_the_experience_and_the_other_way_round(
        string key,
        string record
    )
    {
        // From level 1, 29 steps lead to level 30. Level and experience are stored in separate
        // records, so either can be worked out from the one that is left.
        Player.levelUp(testLevels: 29);
        long experience = Player.TotalExperience;
        Save(key, record);
        Restart();
        Assert.Equal((1 + 29, experience), (Player.curLevel, Player.TotalExperience));
    }

    [Theory]
    [InlineData("")]
    [InlineData("x")]
    public void Followers_stay_unlocked_when_their_list_is_lost(string list)
    {
        SaveUtil.LoadFollowerKey(); // creates the record to which followers are added
        SaveUtil.saveNewFollowerFight("Farmer");
        SaveUtil.getFollowerFightInfo(FollowerFight_All_Pb.Farmer);
        // Farmer's name is gone from the list here, and he must still be found after the next
        // load, so an unlock can't rest on this list alone.
        Save("cur_follower_id", list);
        SaveUtil.LoadFollowerKey();
        SaveUtil.saveNewFollowerFight("Cowboy");
        Assert.All(["Farmer", "Cowboy"], name => Assert.True(SaveUtil.HasUnlockedFollower(name)));
    }

    [Theory]
    [InlineData("x|1")]
    [InlineData("7")]
    public void Draws_are_still_possible_when_their_count_is_damaged(string numbers)
    {
        Gen_Drop_Pool.BeginQueues();
        Save("core_gacha_info", numbers);
        var cores = new CoreLottery();
        Assert.Equal(
            (1, 10),
            (cores.genGachaResult(isTen: false).Count, cores.genGachaResult(isTen: true).Count)
        );
    }

    [Fact]
    public void A_guild_salary_whose_first_day_was_lost_can_be_taken()
    {
        SaveUtil.saveGuildSalaryRefreshTime("no day");
        const int lastDay = 9;
        // An unreadable first day must not put the cycle back to its beginning: it counts as day 9
        // or later.
        Assert.True(SalaryCycle.Today >= lastDay);
    }

    [Theory]
    // Offers begin with the item.
    [InlineData("guild_shop_item_list", "armor_35_99,1,360,1,False,0,2,null")]
    [InlineData("bodo_shop_item_list", "armor_35_0,1,360,1,False,0,2026-03-03 00:00:00,2")]
    [InlineData("Player_Survior_Quest_Has_Get", "survior_quest_2,3,armor_35_99*1,0,0|0")]
    public void An_impossible_piece_of_gear_in_a_shop_loses_only_its_own_offer(string key, string record)
    {
        Save(key, record);
        Restart();
        var offers = Account.GuildShop.curGuildShopList.Concat(Account.BodoShop.curBodoShopList);
        Assert.DoesNotContain(offers, offer => offer.ItemKeyOnOffer is "armor_35_99" or "armor_35_0");
        Game.Errors.RemoveAll(e => e.Contains("armor_35"));
    }

    [Fact]
    public void Supplies_go_on_after_a_damaged_day()
    {
        Registry.ServerDay = 2;
        // date _ whether the player has taken part _ day of the server, which is missing here
        Save("while_supplie_data", "20260301_1");
        // The old record is settled in spite of its missing third field, and the entry for the
        // next day takes its place.
        Assert.Equal("20260302", new WholeSupplieListObj().SettleAndGetToday().key);
    }

    [Fact]
    public void The_achievement_for_pets_goes_on_when_the_end_of_its_record_is_lost()
    {
        Save("Player_Achieve_For_Pet_Rarity_Progress", "5,7");
        // The record has only two fields, so saving kind 9 has to lengthen it. The fields in
        // between read as Noted.None and are left out of the comparison.
        SaveUtil.saveAchievePetRarityAbout(kind: 9, Rarity.Orange);
        Assert.Equal(
            ["5", "7", $"{Rarity.Orange}"],
            SaveUtil.BestPetRarities().Where(rarity => rarity != Noted.None)
        );
    }

    [Theory]
    [InlineData("0")]
    [InlineData("71")]
    public void The_login_rewards_go_on_after_an_impossible_day(string day)
    {
        // The day of the next reward | how many rewards were taken
        Save("Login_Reward_About", day + "|70");
        Restart();
        Assert.InRange(Account.NextLoginRewardDay, 1, 30);
    }

    [Fact]
    public void A_guild_day_whose_date_is_damaged_counts_as_over()
    {
        SaveUtil.saveGuildSignInData(isSignSilver: true, isSignGold: false);
        SaveUtil.saveGuildDailyRefreshTime("no day");
        var guild = new GuildData();
        // Had the old day still counted, the silver signing would remain and the record would read
        // "11".
        guild.NoteSigning(withGold: true);
        const string onlyWithGold = "10";
        const int giftsOfDay = 6;
        Assert.Equal(
            (onlyWithGold, giftsOfDay),
            (SaveUtil.loadGuildSignInData(), guild.donateListToday.Count)
        );
    }

    /// <summary>
    /// Gives the player gear of several kinds, puts some of it on and then calls the savers by
    /// reflection, so that a new saver without parameters is covered with no change here.
    /// </summary>
    private void SaveEverything()
    {
        (Player.curLevel, Player.cur_map_id, Player.curDifficult) = (75, MapId.Camp, Difficulty.Nightmare);
        foreach (
            string key in (string[])
                [
                    "armor_x_7",
                    "ak1_x_7",
                    "pet1_0_7",
                    "jijia_6x_7",
                    "wing_3x_7",
                    "core1_0_8",
                    "kit1_0_7",
                    "bodyTool1_0_7",
                    "stone12_0_8",
                    ItemKey.OrangeAttackGem,
                ]
        )
            Player.Bag.Items.Add(new CollectObj(key, 1));
        var bag = Player.Bag.Items;
        // Counted from the end, the ten items just added are found whatever the bag held before:
        // ^10 is the armor, ^9 the weapon and ^8 the pet. Another key at the end of the list would
        // shift these numbers.
        Player.UsualGear.changeOneEquip(bag[^10]);
        Player.UsualWeapons.changeOneWeapon(bag[^9]);
        Player.Pets.PutIntoSlot(bag[^8], slot: 0);
        Gen_Drop_Pool.BeginQueues();
        SaveUtil.SavePlayerItemList();
        SaveUtil.saveOneMail(new MailInfoData(id: -1, "a", "b"));
        SaveUtil.LoadFollowerKey();
        SaveUtil.saveNewFollowerFight("Farmer");
        SaveUtil.getFollowerFightInfo(FollowerFight_All_Pb.Farmer);
        foreach (var save in typeof(SaveUtil).GetMethods(BindingFlags.Public | BindingFlags.Static))
        {
            // The comparison is case-sensitive, so SavePlayerItemList with its capital S isn't
            // reached and needs the call of its own above.
            if (save.GetParameters().Length > 0 || !save.Name.StartsWith("save", StringComparison.Ordinal))
                continue;
            try
            {
                save.Invoke(null, null);
            }
            catch (TargetInvocationException error) when (error.InnerException is NullReferenceException) { } // a player without a guild has no record of it
        }
    }
}
