namespace EmberWilds.Tests;

public class ModeTests : AccountGame
{
    /// <summary>The next level is reached at 100 points in all. Level 99 is the last one.</summary>
    [Theory]
    [InlineData(5, 40, 59, 5, 99, ModeGain.Gained)]
    [InlineData(5, 40, 60, 6, 100, ModeGain.LevelUp)]
    [InlineData(5, 40, 9000, 6, 9040, ModeGain.LevelUp)]
    [InlineData(99, 40, 60, 99, 40, ModeGain.AtTop)]
    [InlineData(99, 40, 59, 99, 99, ModeGain.Gained)]
    public void A_gain_raises_one_level_at_most(
        int level,
        int experience,
        int gain,
        int levelThen,
        int experienceThen,
        ModeGain expected
    )
    {
        Assert.Equal(expected, ModeExperience.Gain(ref level, ref experience, gain, nextExp: 100));
        Assert.Equal((levelThen, experienceThen), (level, experience));
    }

    [Fact]
    public void Levels_of_a_mode_outlast_a_restart()
    {
        int needed = Account.LimitChallengeRecord!.next_exp;
        Account.GainLimitChallengeExperience(needed);
        Restart();
        Assert.Equal(
            (2, needed, "ji_xian_level_2"),
            (
                Account.LimitChallengeProficiency,
                Account.LimitChallengeExperience,
                Account.LimitChallengeRecord!.Key
            )
        );
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(20, 1)]
    [InlineData(21, 2)]
    [InlineData(40, 2)]
    public void Survival_seasons_last_twenty_days(int day, int season) =>
        Assert.Equal(season, SurvivalCalendar.Season(day));

    [Fact]
    public void A_new_survival_season_clears_the_last_one_and_mails_its_unclaimed_rewards()
    {
        (Account.FurthestIslandWon, Account.NextSurvivalMilestone) = (5, 2); // with five islands won, three milestones are reached
        Player.SurvivalBag.Items.Add(new CollectObj(ItemKey.Biscuit, 3));
        SaveUtil.SaveLivePlayerItemList();

        SetTime(new DateTime(2026, 3, 24));
        Assert.True(Account.BeginSurvivalSeasonIfDue());
        // Three keys for each of the first four days of the season
        Assert.Equal((2, 3 * 4, 0), (Account.SurvivalSeason, Account.SurvivalKeys, Account.FurthestIslandWon));
        Assert.DoesNotContain(Player.SurvivalBag.Items, i => i.Key == ItemKey.Biscuit);
        Assert.False(Account.BeginSurvivalSeasonIfDue());
        var letter = Assert.Single(Mails());
        Assert.Equal(
            [ItemKey.GoldHealthGem, ItemKey.OrangeDefenceGem],
            letter.rewardList.Select(item => item.Key)
        );
    }

    [Fact]
    public void Mutants_and_their_buffs_are_drawn_within_their_ranges()
    {
        for (int i = 0; i < 300; i++)
        {
            bool isByCoin = i % 2 == 0;
            Account.genCoreBattleMonsterInfo(isByCoin);
            Account.genCoreBattleBuffInfo(isByCoin);
            // A player who pays with coins meets a rarer mutant with a higher reward
            var ((leastRarity, mostRarity), (leastFactor, mostFactor)) = isByCoin
                ? ((4, 7), (3, 5))
                : ((2, 3), (1, 2));
            Assert.InRange(Account.MutantRarity, leastRarity, mostRarity);
            Assert.InRange(Account.MutantKind, 1, 4);
            Assert.InRange(Account.MutantRewardFactor, leastFactor, mostFactor);

            Account.updateGuildMineBuffAttr(BuffType.Add);
            var drawn = Registry.VeinBuffs!;
            Assert.Equal([false, false, true], drawn.Select(n => n % 3 == 2));
            Assert.Equal(3, drawn.Distinct().Count());
        }
    }

    [Fact]
    public void Older_and_odd_records_are_understood()
    {
        // The record of the mine: level of the drill | floor | sweeps left | milestone
        Save("Kuang_Dong_Info", "4|7|1|2");
        // Damage | tries left | reward taken
        Save("world_boss_info", "|1|1|0");
        // Level | experience | kind of pass (3 doesn't exist, so the player has the free one) | points | season | ticket taken
        Save("season_info", "3|10|3|5|5|1");
        // The record of the idle reward, field by field:
        // since when the player is idle, and an unused field
        // 1, 2 and 2_3_5: the likes left for the power ranking, its latest season, its paid seasons
        // 0, 4 and nothing: the same for the ranking of the headquarters
        // how many pieces of idle gear were taken, and when the next is due
        // 1, 2 and 0: the likes left for the rankings of the season, the hall and the shelter
        // The other four rankings are missing, so each of them has all three likes left
        Save("gua_ji_About", "2026-03-01 10:00:00|9|1|2|2_3_5|0|4||6|2026-03-05 10:00:00|1|2|0");
        // Archery: tries left | highest floor | open courses | floors whose rewards are taken
        Save("Player_Speed_Battle_About", "1|25|3|10,20|0|0|0|0|0");
        Restart();
        Assert.Equivalent(
            new
            {
                NextMineFloor = 7,
                NextNightmareMineFloor = 1,
                NightmareMineSweepsLeft = 1,
                Key = "make_sys_zuan_4",
            },
            new
            {
                Account.NextMineFloor,
                Account.NextNightmareMineFloor,
                Account.NightmareMineSweepsLeft,
                Account.DrillRecord!.Key,
            }
        );
        Assert.Equal((0f, 1), (Account.WorldBossDamageInTenThousands, Account.WorldBossFightsLeft));
        Assert.Equal(
            (3, PassKind.Free, 1),
            (Account.SeasonLevelReached, Account.PassOwned, Account.SeasonTicketTaken)
        );
        Assert.Equal([2, 3, 5], Account.SettledPowerSeasons);
        Assert.Equal(
            (0, 3, 3),
            (Account.ShelterLikesLeft, Account.AdventureLikesLeft, Account.ChapterLikesLeft)
        );
        Assert.Equal([10, 20], Account.curBattleSpeedRewardChapter);
    }

    [Fact]
    public void A_new_season_begins_when_the_server_has_one()
    {
        (Account.SeasonNumber, Account.SeasonLevelReached, Account.PassOwned) = (5, 40, PassKind.Advanced);
        SaveUtil.saveSeasonInfo();
        Assert.False(Account.checkSeasonReset());
        Registry.Season!.seasonNo = "6";
        Assert.True(Account.checkSeasonReset());
        Assert.Equal(5, Account.SeasonNumber);
        Assert.Equal((1, PassKind.Free), (Account.SeasonLevelReached, Account.PassOwned));
        Assert.True(Account.curSeasonResetNow);
    }
}
