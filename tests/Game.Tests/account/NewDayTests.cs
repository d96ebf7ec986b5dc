/*
 * Checks what a change of day does to an account: daily tries and gifts are refilled, day counters
 * move on, and passes and survival seasons begin anew. Each test puts Account, Player or a saved
 * record into a known state, calls NewDay and compares the fields or the saved records. Restart
 * loads the account from the save again, so it comes after Save when a record has to be read, and
 * after NewDay when the test asks whether the new values were stored. A new account stands on
 * player day 2, so the first NewDay leads to day 3.
 */
namespace EmberWilds.Tests;

public class NewDayTests : AccountGame
{
    [Fact]
    public void Tries_and_gifts_of_the_day_come_back_and_are_saved()
    {
        Account.WeekCardGifts[3] = 1;
        Account.FriendsGivenGift.Add("77");
        // The "core battles" are the fights with mutants
        (Account.GraveyardVisitsToday, Account.WorldBossDamageInTenThousands, Account.CoreBattlesLeft) = (
            4,
            12.5f,
            0
        );
        Account.LimitChallengeTriesLeft = Account.RescueTriesLeft = 0;
        (Account.NumberGame.GamesLeft, Account.NumberGame.curHighestScore, Account.JewelGame.ReportedScore) = (
            0,
            900,
            900
        );
        NewDay();
        // The account is read back from the save here, so a value that NewDay renewed only in
        // memory would fail the checks below.
        Restart();
        Assert.DoesNotContain(1, Account.WeekCardGifts);
        Assert.Empty(Account.FriendsGivenGift);
        Assert.Equivalent(
            new
            {
                cur998NpcRewardCount = 2,
                curSleepCount = 2,
                curBigMapRewardCount = 3,
                curHasRushKuangDongCount = 1,
                curHasRushDeepHoleCount_2 = 1,
            },
            Account
        );
        Assert.Equivalent(
            new
            {
                curJiJiaBattleLastCount = 3,
                curSpeedBattleLastCount = 2,
                curMuDiCount = 2,
                curCaiHongCount = 2,
                curMiJingACount = 3,
                curGuildChapterCount = 2,
            },
            Account
        );
        Assert.Equal((2, 2), (Account.LimitChallengeTriesLeft, Account.RescueTriesLeft));
        Assert.Equivalent(
            new
            {
                curMuDiIdx = 0,
                curWorldBossDamage = 0f,
                curWorldBossCount = 1,
                coreBattleCount = 3,
            },
            Account
        );
        // Both games had a score of 900. The number game keeps its best score and only gets its
        // games back, while the jewel game starts over with 50 moves and a score of 0.
        Assert.Equivalent(new { curHavePlayTime = 2, curHighestScore = 900 }, Account.NumberGame);
        Assert.Equivalent(new { curStep = 50, curHighestScore = 0 }, Account.JewelGame);
    }

    [Fact]
    public void Days_without_play_bring_only_survival_keys()
    {
        (Account.SurvivalKeys, Account.DaysWithSwordPack) = (1, 1);
        // This is a single login after three days. Keys are added for each day that passed, 1 + 3
        // * 4 = 13, but the pack counts logins, so it only goes from 1 to 2.
        NewDay(days: 3);
        const int keysADay = 4;
        Assert.Equal((1 + 3 * keysADay, 2), (Account.SurvivalKeys, Account.DaysWithSwordPack));
    }

    [Fact]
    public void A_damaged_date_brings_no_more_survival_keys_than_one_day()
    {
        // keys for islands | when the last one came | furthest island | …
        Save("Play_Live_About", "5|soon|0|1|1|0|0");
        // The record must be loaded before the day changes, or NewDay would work with the
        // undamaged date in memory. As "soon" is no date, the days since then can't be counted,
        // and one day's four keys are added to the five.
        Restart();
        NewDay();
        Assert.Equal(5 + 4, Account.SurvivalKeys);
    }

    [Fact]
    public void Worn_skins_add_tries_and_gifts_to_each_day()
    {
        Player.curLevel = 20; // this level allows a second advert, but no third one
        NewDay();
        Assert.Equivalent(
            new
            {
                vornRankLikeCount = 3,
                baseCityRankLikeCount = 3,
                chapterRushAdCount = 2,
            },
            Account
        );
        // Behind each number stands the player who was visited last today; -1 is nobody
        Assert.Equal("2,-1|2,-1|30,-1", Saved("Player_Daily_Visit_Count_Str"));
        WearSkin(group: SkinGroup.Motorcycle, MotorcycleLook.Adverts);
        WearSkin(group: SkinGroup.Ranking, RankingLook.MoreLikesAndCoins);
        NewDay();
        Assert.Equivalent(
            new
            {
                vornRankLikeCount = 3 + 1,
                baseCityRankLikeCount = 3 + 1,
                guaJiRankLikeCount = 3, // the skin doesn't count in this ranking
                chapterRushAdCount = 2 + 3, // the motorcycle's skin always brings three
            },
            Account
        );
        // The value of 3 is added to the first of the three allowances only: 2 + 3 = 5, while the
        // others stay at 2 and 30.
        WearSkin(group: SkinGroup.Ranking, RankingLook.MoreVisitsAndRedName, value: 3);
        NewDay();
        Assert.Equal("5,-1|2,-1|30,-1", Saved("Player_Daily_Visit_Count_Str"));
    }

    /// <summary>
    /// A count of 0 means that the pack isn't running, so it stays 0. The other count goes from 9
    /// to 10 on the first new day and stays there on the second.
    /// </summary>
    [Fact]
    public void The_packs_for_first_purchases_count_ten_days()
    {
        (Account.DaysWithPetPack, Account.DaysWithSwordPack) = (0, 9);
        NewDay();
        NewDay();
        Assert.Equal((0, 10), (Account.DaysWithPetPack, Account.DaysWithSwordPack));
    }

    /// <summary>
    /// After a claim day 3 leads to day 4, and day 7 leads back to day 1. Without a claim the day
    /// stays, so the reward isn't lost. Both flags are down afterwards in either case.
    /// </summary>
    [Theory]
    [InlineData(7, true, 1)]
    [InlineData(7, false, 7)]
    [InlineData(3, true, 4)]
    public void The_next_archery_reward_comes_the_day_after_the_last_one_was_taken(
        int day,
        bool wasTaken,
        int expected
    )
    {
        (Account.ArcheryDay, Account.IsNextArcheryDayDue, Account.IsArcheryRewardTaken) = (
            day,
            wasTaken,
            wasTaken
        );
        NewDay();
        Assert.Equal(
            (expected, false, false),
            (Account.ArcheryDay, Account.IsNextArcheryDayDue, Account.IsArcheryRewardTaken)
        );
    }

    [Fact]
    public void On_its_seventh_day_the_forest_has_gear_to_give()
    {
        (Player.curLevel, Account.ForestDay) = (Consts.LumberCampOpensAt - 1, 6);
        // One level below the opening of the lumber camp the count stands still at 6, and no gear
        // is chosen.
        NewDay();
        Assert.Equal((6, Noted.None), (Account.ForestDay, Account.ForestRewardGear));
        Player.curLevel = Consts.LumberCampOpensAt;
        NewDay();
        Assert.Equal((7, 3), (Account.ForestDay, Account.ForestFightsLeft));
        Assert.Equal(Rarity.Red, new CollectObj(Account.ForestRewardGear, 1).Record.rarity);
        Account.IsForestRewardTaken = true;
        // The count returns to 1 only because the reward was taken; this also clears the gear and
        // the flag for the next round.
        NewDay();
        Assert.Equal(
            (1, Noted.None, false),
            (Account.ForestDay, Account.ForestRewardGear, Account.IsForestRewardTaken)
        );
    }

    /// <summary>The game begins on a Monday, and the vein opens on the Tuesday after it.</summary>
    [Theory]
    [InlineData(Consts.GuildVeinOpensAt, 1, true)]
    [InlineData(Consts.GuildVeinOpensAt - 1, 1, false)]
    [InlineData(Consts.GuildVeinOpensAt, 2, false)]
    public void Guild_members_hear_when_the_ore_vein_opens(int level, int days, bool isTold)
    {
        Player.curLevel = level;
        // One day leads to Tuesday and two days lead to Wednesday. A player who skips Tuesday gets
        // no letter later, even at the right level.
        NewDay(days);
        const string hotSoup = "water5";
        // The title says that the guild's ore vein is open on Tuesday. The letter is looked up by
        // it, and Find gives null when there is none.
        var mail = Mails().Find(m => m.title == "周2-联盟矿脉已开启！");
        Assert.Equal(isTold, mail != null);
        if (isTold)
            Assert.Equal((hotSoup, 5), (mail!.rewardList[0].Key, mail.rewardList[0].count));
    }

    /// <summary>Each track has seven tiers.</summary>
    [Theory]
    [InlineData(1, 7, 6, 1)]
    [InlineData(0, 7, 7, 1)]
    [InlineData(1, 7, 7, 3)]
    public void A_pass_begins_anew_once_both_tracks_are_done(
        int goldBought,
        int coinSteps,
        int goldSteps,
        int startDay
    )
    {
        (Account.timePassWeekStartDay, Account.timePassWeekCoinHasFire, Account.timePassWeekGoldHasFire) = (
            1,
            1,
            goldBought
        );
        (Account.timePassWeekCoinHasGetIdx, Account.timePassWeekGoldHasGetIdx) = (coinSteps, goldSteps);
        // With six of seven gold tiers taken the pass goes on, and so it does when the gold track
        // wasn't bought, whatever its index says. Only a bought gold track with 7 and 7 tiers
        // taken moves the start day from 1 to 3.
        NewDay();
        const int today = 3; // on this day a new pass begins, which the player hasn't bought yet
        Assert.Equal(
            (startDay, startDay == today ? 0 : 1),
            (Account.timePassWeekStartDay, Account.timePassWeekCoinHasFire)
        );
    }

    [Fact]
    public void A_feature_that_fails_to_begin_its_day_does_not_stop_the_others()
    {
        // Without its object the jewel game's step of the new day fails. The number game starts
        // with no games left, so the 2 at the end shows that its own step still ran.
        Account.JewelGame = null!;
        Account.NumberGame.GamesLeft = 0;
        NewDay();
        Game.ExpectError("new day: jewel game");
        Assert.Equal(2, Account.NumberGame.GamesLeft);
    }

    [Fact]
    public void A_month_passes_with_a_login_every_day()
    {
        Player.curLevel = 60;
        // The level has to be saved, because each Restart in the loop reads the player from the
        // save.
        SaveUtil.savePlayerLevel();
        for (int day = 0; day < 30; day++)
        {
            NewDay();
            Restart();
            // The purchase is booked after the restart, so the total is right only if it survives
            // the restart of the following day.
            Account.BookPurchase(yuan: 35);
            Account.FeatureTasks.CountUse(FeatureKind.Archery);
        }
        Assert.Equal((32, 30 * 35, 30), (Registry.PlayerDay, Account.YuanPaid, Account.playerChargeCount));
        Assert.Equal("30", Saved("Day_Mail_Reward_Info"));
        // Season 2 begins on day 21 and clears the keys of the first one. Day 32 is eleven days
        // later, at four keys a day.
        Assert.Equal((2, 11 * 4), (Account.SurvivalSeason, Account.SurvivalKeys));
        // The forest counts its days until the player takes the gear of the seventh, and this player never does. A
        // feature's task begins anew each day
        Assert.Equal((30, 1), (Account.ForestDay, Account.FeatureTasks.allFuncList[0].curProgress));
    }
}
