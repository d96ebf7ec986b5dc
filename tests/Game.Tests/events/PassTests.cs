/*
 * Checks the quests, rewards and exchange offers of a season pass on the account that EventGame
 * provides. The tests change that account and the registry directly, let the game act through
 * calls such as CountDeed, NewDay or checkSeasonReset, and then read the result back. Where saved
 * state matters, Restart stands between the change and its check. Quests made by Add go into the
 * live weekly lists, so a test knows their goal and conditions exactly.
 */
namespace EmberWilds.Tests;

public class PassTests : EventGame
{
    private const int OwnKind = 900;

    private PassQuestListObj Quests => Account.SeasonQuests;

    /// <summary>
    /// The week must already have its list in weekPassQuestDict, as the quest is added to that live
    /// list. The record is new with each call, so a test can change its exp_count without touching
    /// another quest. The goal is value1: a progress of 2 finishes the quest.
    /// </summary>
    private PassQuestObj Add(int week, int chapter = 0, string thing = Noted.None, int rarity = Rarity.White)
    {
        var quest = new PassQuestObj(
            new GDEPassQuestRootData
            {
                type = OwnKind,
                value1 = 2,
                value2 = chapter,
                value3 = thing,
                rariry = rarity,
                name = "q",
            },
            curProgress: 0,
            rewardTaken: 0
        );
        Quests.weekPassQuestDict[week].Add(quest);
        return quest;
    }

    [Theory]
    [InlineData(2, 7, Noted.None, new[] { 1, 0, 0 })]
    [InlineData(3, 7, Noted.None, new[] { 1, 0, 1 })]
    [InlineData(3, 0, "3", new[] { 0, 1, 0 })]
    [InlineData(6, 7, Noted.None, new[] { 0, 0, 0 })]
    public void A_season_quest_counts_only_fitting_deeds_and_none_before_its_week(
        int currentWeek,
        int chapter,
        string thing,
        int[] progress
    )
    {
        Account.SeasonWeek = currentWeek;
        // A deed in chapter 7 during week 2 counts for the first quest only: the second wants
        // thing "3", and the week of the third has not come. In week 3 the third counts as well,
        // and in week 6 even the fitting quests stay at 0.
        PassQuestObj[] quests = [Add(week: 1, chapter: 7), Add(week: 2, thing: "3"), Add(week: 3, chapter: 7)];
        Quests.CountDeed(OwnKind, count: 1, chapter, thing);
        Assert.Equal(progress, quests.Select(q => q.curProgress));
    }

    [Fact]
    public void The_days_three_quests_and_the_progress_of_weekly_ones_outlast_a_restart()
    {
        const int weeks = 5,
            questsAWeek = 12;
        Account.SeasonWeek = 1;
        Assert.Equal(
            (weeks, questsAWeek, 0),
            (Quests.weekPassQuestDict.Count, Quests.weekPassQuestDict[5].Count, Quests.dailyQuestList.Count)
        );
        NewDay();
        string[] drawn = [.. Quests.dailyQuestList.Select(q => q.data_key)];
        Assert.Equal((3, "pass_daily_quest_0"), (drawn.Distinct().Count(), drawn[0]));
        var first = Quests.weekPassQuestDict[1][0];
        Account.SeasonWeek = 1;
        // The deed is built from the quest's own type and conditions, so it is sure to fit,
        // whatever the table holds for this quest.
        Quests.CountDeed(first.Record.type, count: 5, first.Record.value2, first.Record.value3);
        Restart();
        Assert.Equal(drawn, Quests.dailyQuestList.Select(q => q.data_key));
        Assert.Equal(5, Quests.weekPassQuestDict[1][0].curProgress);
    }

    [Fact]
    public void Quests_for_the_use_of_a_skill_count_only_that_skill()
    {
        (string Skill, int Kind)[] skills =
        [
            ("地雷", PassQuestKind.LayMine),
            ("暴怒", PassQuestKind.RageBurst),
            ("疾跑", PassQuestKind.Sprint),
            ("电磁盾", PassQuestKind.RaiseShield),
        ];
        var quests = GdeRootUtil
            .PassQuestRoot.Values.Select(row => (row.name, row.type))
            .Concat(GdeRootUtil.HolidayQuestRoot.Values.Select(row => (row.name, row.type)));
        // The words are looked for inside the quest names, and a name without one of them is
        // passed over. The name is part of both tuples only so that a failure shows which quest
        // has the wrong type.
        foreach (var (name, type) in quests)
        foreach (var (skill, kind) in skills)
            if (name.Contains(skill))
                Assert.Equal((name, kind), (name, type));
    }

    /// <summary>
    /// The rows fit a cycle of four: seasons 5 and 9 both give tool 1, season 11 gives 3 and season
    /// 12 gives 4.
    /// </summary>
    [Theory]
    [InlineData(5, 1)]
    [InlineData(9, 1)]
    [InlineData(11, 3)]
    [InlineData(12, 4)]
    public void Seasons_offer_the_body_tools_in_turn(int season, int tool) =>
        Assert.Equal(tool, PassRewardListObj.BodyToolOf(season));

    [Fact]
    public void An_exchanged_offer_comes_back_the_next_day_or_in_the_next_season_or_never()
    {
        const int rewards = 80,
            exchanges = 13;
        // Looks the offer up anew with each call, so after Restart it reads the list of the
        // current account and not an object from before.
        PassChangeItemObj Offer(int lasting) =>
            Account.SeasonRewards.passChangeItemList.First(o => o.Record.reset_type == lasting);
        Assert.Equal(
            (rewards, exchanges),
            (Account.SeasonRewards.passRewardList.Count, Account.SeasonRewards.passChangeItemList.Count)
        );
        Offer(PassChangeItemObj.Daily).get_times = Offer(PassChangeItemObj.Seasonal).get_times = 1;
        // The offer that can be had once is marked through its key in the save, not through
        // get_times. That mark has to outlast clearSeason, which resets the seasonal offer.
        SaveUtil.savePassChangeOnce(Offer(PassChangeItemObj.Once).Record.Key);
        NewDay();
        Restart();
        Assert.Equal(
            (0, 1, 1),
            (
                Offer(PassChangeItemObj.Daily).get_times,
                Offer(PassChangeItemObj.Seasonal).get_times,
                Offer(PassChangeItemObj.Once).get_times
            )
        );
        SaveUtil.clearSeason();
        Restart();
        Assert.Equal(
            (0, 1),
            (Offer(PassChangeItemObj.Seasonal).get_times, Offer(PassChangeItemObj.Once).get_times)
        );
    }

    [Fact]
    public void Finished_quests_whose_reward_nobody_took_still_raise_the_level_of_the_old_season()
    {
        Account.SeasonNumber = 5;
        var quest = Add(week: 1);
        quest.Record.exp_count = SeasonLevel.ExpOfLevel;
        quest.curProgress = 2;
        quest.EndIfDone();
        var second = Account.SeasonRewards.passRewardList[1];
        // Shows that the reward at index 1 is open at level 2 before the reset. Without this
        // check, the False further down would also hold for a reward that was not there at all.
        Assert.True(second.IsAnyWaiting(level: 2, hasPass: false));
        // The account is still in season 5, so a different number in the registry is what makes
        // checkSeasonReset act.
        Registry.Season!.seasonNo = "6";
        Assert.True(Account.checkSeasonReset());
        Assert.False(second.IsAnyWaiting(level: 2, hasPass: false));
        Assert.Equal(1, Account.SeasonLevelReached);
    }
}
