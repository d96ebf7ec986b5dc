/*
 * Follows the quests, offers and scores of a new server's first two weeks, from counting deeds to
 * the mail for what was left unclaimed. Tests either put a quest of their own into the list or use
 * the rows of the tables. They then change the day with OnServerDay, which logs in again, or with
 * Wait, which doesn't. State that is set by hand must be saved before the next login. Rewards for
 * a week are settled on the day after its last, from a reply that holds the player's place, and
 * repeated settling must not pay twice.
 */
namespace EmberWilds.Tests;

public class Day7Tests : EventGame
{
    private Day7QuestListObj Event => Player.NewServerEvent;

    /// <summary>
    /// Goal and parameter are joined as in the tables, so a goal of 5 without a parameter becomes
    /// "5*0".
    /// </summary>
    private static Day7QuestObj Quest(int type, int goal, int parameter = 0, int day = 1) =>
        new(
            new GDEQuestRootData
            {
                type = type,
                val_str = $"{goal}*{parameter}",
                day = day,
                name = "q",
            },
            curProgress: 0,
            rewardTaken: 0
        );

    /// <param name="reports">Each report has an amount, and after the colon what it is about, such as a pet's rarity.</param>
    /// <param name="progress">The quest's progress after all reports.</param>
    [Theory]
    [InlineData(EventQuestKind.ShelterReaches, 5, 0, "3:0 2:0", 3, false)]
    [InlineData(EventQuestKind.ShelterReaches, 5, 0, "3:0 9:0", 5, true)]
    [InlineData(EventQuestKind.Friends, 5, 0, "3:0 3:0", 3, false)]
    [InlineData(EventQuestKind.MergePet, 2, Rarity.Gold, "1:4 1:5", 1, false)]
    // Progress that is an amount may go beyond the quest's goal.
    [InlineData(EventQuestKind.StartResearch, 5, 0, "10:0", 10, true)]
    public void Some_kinds_of_quests_add_up_amounts_and_others_keep_the_best_result(
        int type,
        int goal,
        int parameter,
        string reports,
        int progress,
        bool isOver
    )
    {
        OnServerDay(1);
        var quest = Quest(type, goal, parameter);
        // The list is replaced, not extended, so the reports below reach this quest alone.
        Event.allDay7QuestList = [quest];
        foreach (var report in reports.Split(' ').Select(r => r.Split(':')))
            Event.CountDeed(type, int.Parse(report[0]), int.Parse(report[1]));
        // Reports of 3 and 9 for a shelter with goal 5 keep the better one, held down to 5, while
        // 3 and 2 stay at 3 instead of adding up to 5. Of the two merged pets, just one has the
        // rarity asked for, which gives 1.
        Assert.Equal((progress, isOver), (quest.curProgress, quest.IsReached));
    }

    [Fact]
    public void A_quest_counts_no_deeds_before_its_day()
    {
        OnServerDay(2);
        var quest = Quest(EventQuestKind.StartResearch, goal: 1, day: 3);
        Event.allDay7QuestList.Add(quest);
        Event.CountDeed(EventQuestKind.StartResearch);
        Assert.Equal(0, quest.curProgress);
        // Noon of day 2 becomes noon of day 3, the quest's own day, without a login. The deed from
        // day 2 isn't made up for, so the one below has to meet the goal of 1.
        Wait(TimeSpan.FromDays(1));
        Event.CountDeed(EventQuestKind.StartResearch);
        Assert.True(quest.canGetReward());
    }

    [Fact]
    public void Skins_that_the_player_owned_before_are_counted_and_saved()
    {
        OnServerDay(7);
        var skins = Account.Skins.ByGroup.Values.SelectMany(group => group);
        // The stage is set directly, so no deed is reported for these skins, just as for skins
        // owned before the event.
        foreach (var skin in skins.Where(skin => skin.Record.rarity == Rarity.Green).Take(4))
            skin.OwnedStage = 1;
        // Reads what the player already has. The login after it shows that the result was saved
        // and not just held in memory.
        Event.CountReached();
        OnServerDay(7);
        const string fourGreenSkins = "day7_3_4_4";
        Assert.True(Event.allDay7QuestList.Find(quest => quest.Record.Key == fourGreenSkins)!.canGetReward());
    }

    [Fact]
    public void Quests_that_are_listed_under_a_title_ask_for_what_the_title_names()
    {
        // Titles that are missing here are passed over by TryGetValue, so a new title stays
        // unchecked until it gets an entry.
        Dictionary<string, int> asked = new()
        {
            ["特殊任务"] = EventQuestKind.StartSpecialQuest,
            ["宠物升级"] = EventQuestKind.GrowPet,
            ["无尽深渊"] = EventQuestKind.AbyssFloor,
            ["讨伐怪物"] = EventQuestKind.BreakUpMeeting,
            ["配件合成"] = EventQuestKind.MergeStone,
            ["怪物总部"] = EventQuestKind.Headquarters,
            ["装置升级"] = EventQuestKind.BodyToolReaches,
            ["外观回馈"] = EventQuestKind.OwnSkin,
            ["极限挑战"] = EventQuestKind.LimitChallenge,
            ["墓地精灵"] = EventQuestKind.Graveyard,
            ["装备进阶"] = EventQuestKind.AdvanceGear,
            ["宠物进阶"] = EventQuestKind.AdvancePet,
            ["矿洞挑战"] = EventQuestKind.MineFloor,
            ["世界首领"] = EventQuestKind.WorldBossFight,
            ["晶石合成"] = EventQuestKind.MergeGem,
            ["弓箭挑战"] = EventQuestKind.Archery,
            ["联盟副本"] = EventQuestKind.GuildChapter,
            ["钻井机"] = EventQuestKind.DrillReaches,
            ["核心回馈"] = EventQuestKind.MergeCore,
            ["伐木机"] = EventQuestKind.LumberMachineReaches,
            ["游戏之王"] = EventQuestKind.PlayAdventureOrSpace,
            ["摩托升级"] = EventQuestKind.MotorcycleReaches,
        };
        // On each day of the first week, the first two titles name lists of offers, not of quests. In the second week only
        // the first title does
        foreach (
            var (serverDay, titles, offers) in new[]
            {
                (7, DayTitles.FirstWeek, 2),
                (14, DayTitles.SecondWeek, 1),
            }
        )
        {
            OnServerDay(serverDay);
            // Index counts from 0 after the offers are skipped, while QuestsOf numbers groups from
            // 1. In the first week, the third title of a day therefore belongs to group 1. The
            // first quest of each group stands for the whole group.
            foreach (var (day, names) in titles)
            foreach (var (group, name) in names.Skip(offers).Index())
                if (asked.TryGetValue(name, out int kind))
                    Assert.Equal((name, kind), (name, Event.QuestsOf(day, group + 1).First().Record.type));
        }
    }

    [Fact]
    public void The_second_week_begins_with_nothing_and_the_fifteenth_day_ends_it()
    {
        // These are the numbers of rows loaded for each week, so adding or removing quests in the
        // tables means changing them here.
        const int questsOfFirstWeek = 280,
            questsOfSecondWeek = 210;
        OnServerDay(7);
        Assert.Equal(
            (questsOfFirstWeek, 7, 1),
            (Event.allDay7QuestList.Count, Event.allDay7ChargeList.Count, Event.Week)
        );
        var quest = Event.allDay7QuestList.Find(q => q.Record.type == EventQuestKind.StartResearch)!;
        Event.CountDeed(EventQuestKind.StartResearch);
        // TimesBought is set directly, so the shop must be saved by hand before the login below
        // reads it back.
        Event.allDay7ShopList[3][2].TimesBought = 2;
        SaveUtil.saveDay7ShopAbout();
        OnServerDay(7);
        Assert.Equal(
            (1, 2),
            (
                Event.allDay7QuestList.Find(q => q.Record.Key == quest.Record.Key)!.curProgress,
                Event.allDay7ShopList[3][2].TimesBought
            )
        );

        Wait(TimeSpan.FromDays(1));
        // The week must also change for a player who stays in the game past midnight. This runs
        // before any login on day 8, and the login then has to give the same lists.
        Account.BeginDay();
        Assert.Equal((questsOfSecondWeek, 0), (Event.allDay7QuestList.Count, Event.allDay7ChargeList.Count));

        OnServerDay(8);
        Assert.Equal(
            (questsOfSecondWeek, 0, 2),
            (Event.allDay7QuestList.Count, Event.allDay7ChargeList.Count, Event.Week)
        );
        // The purchase made in the first week must not carry over to an offer in the second.
        Assert.All(
            Event.allDay7ShopList.Values.SelectMany(offers => offers),
            o => Assert.Equal(0, o.TimesBought)
        );
        OnServerDay(15);
        Assert.True(Event.hasOver);
        // Nothing is asserted after this call: the test passes if a deed reported after the end
        // doesn't throw.
        Event.CountDeed(EventQuestKind.StartResearch);
    }

    [Fact]
    public void The_free_gift_is_renewed_each_day_at_its_reset_time()
    {
        OnServerDay(3);
        var gift = Event.allDay7ChargeList[2][0]; // last renewed on day 2
        // The record is copied so that the new reset time stays with this gift and doesn't change
        // the row for others that hold it.
        gift.Record = gift.Record.DeepClone();
        gift.Record.reset_time = 9;
        // At 8:00 on day 4 the reset time of 9 hasn't come, so the purchase and reset day 2 stay.
        // At 9:00 sharp the gift is renewed, and its reset day goes from 2 straight to 4.
        gift.TimesBought = 1;
        (Registry.ServerDay, Registry.LastServerTime) = (4, FirstDay.AddDays(3).AddHours(8));
        Event.RefreshMarks();
        Assert.Equal((1, 2), (gift.TimesBought, gift.reset_day));
        Registry.LastServerTime = FirstDay.AddDays(3).AddHours(9);
        Event.RefreshMarks();
        Assert.Equal((0, 4), (gift.TimesBought, gift.reset_day));
    }

    /// <summary>Brings the player to a later map.</summary>
    private void LeaveTheBeginning() => Player.setCurMapId(MapId.BrokenBridge, isSaveNow: true);

    [Theory]
    [InlineData(7, ItemKey.FirstWeekScore, ItemKey.WhiteStoneBox, 8, ItemKey.PetTicket, 1)]
    [InlineData(14, ItemKey.HalfMonthScore, ItemKey.GreenStoneBox, 8, ItemKey.PetTicket, 2)]
    public void Rewards_that_the_score_has_opened_come_by_mail_when_they_were_not_taken_in_time(
        int lastDay,
        string score,
        string third,
        int thirdCount,
        string fourth,
        int fourthCount
    )
    {
        OnServerDay(lastDay);
        LeaveTheBeginning();
        Give(score, 200);
        // The first two rewards are marked as taken, so of those that 200 points open, the letter
        // must hold just the third and the fourth.
        Event.allDay7ScoreGetList[0] = Event.allDay7ScoreGetList[1] = 1;
        SaveUtil.saveDay7ScoreRewardAbout();
        // The second round logs in and settles again on the same day. Assert.Single then fails if
        // another letter has been sent.
        for (int look = 0; look < 2; look++)
        {
            OnServerDay(lastDay + 1);
            Event.SettleSecondWeek(Json("""{"myRankNo":false}"""));
            // The letter is picked by its title because settling can also send one about the
            // ranking.
            var letter = Assert.Single(Mails(), mail => mail.title == "活动奖励补发");
            Assert.Equal([(third, thirdCount), (fourth, fourthCount)], Rewards(letter.rewardList));
        }
    }

    [Theory]
    [InlineData(7)]
    [InlineData(14)]
    public void A_finished_quest_that_nobody_claimed_pays_by_mail(int lastDay)
    {
        OnServerDay(lastDay);
        LeaveTheBeginning();
        // With every quest marked as taken, the one released below is the only one that can be
        // owed a reward.
        Event.allDay7QuestList.ForEach(quest => quest.RewardTaken = 1);
        // Choosing a kind for which CurrentLevelFor gives null leaves the progress written below
        // as the reason why the quest is finished.
        var forgotten = Event.allDay7QuestList.First(q =>
            !q.IsReached && QuestKinds.CurrentLevelFor(q.Record.type) == null
        );
        (forgotten.curProgress, forgotten.RewardTaken) = (forgotten.Goal, 0);
        // The login in the loop reads the quests from the save, so without this call the changes
        // above would be lost.
        SaveUtil.saveDay7QuestAbout();
        for (int look = 0; look < 2; look++)
        {
            OnServerDay(lastDay + 1);
            Event.SettleSecondWeek(Json("""{"myRankNo":false}"""));
            var letter = Assert.Single(Mails(), mail => mail.title == "任务奖励补发");
            // The letter must hold what reward_2_str names, and nothing from other quests.
            Assert.Equal(
                Rewards([Util.ToItemObj(forgotten.Record.reward_2_str)!]),
                Rewards(letter.rewardList)
            );
        }
    }

    /// <summary>Places 1 to 3 also bring a title.</summary>
    [Theory]
    [InlineData(7, """{"myRankNo":1}""", "第1名", "废土冠军称号")]
    [InlineData(7, """{"myRankNo":"False"}""", "第5000名", null)]
    [InlineData(14, """{"myRankNo":1}""", "第1名", "最强王者称号")]
    [InlineData(14, """{"myRankNo":false}""", "第5000名", null)]
    public void The_ranking_of_a_week_pays_once_and_changes_the_score_into_coins(
        int lastDay,
        string reply,
        string place,
        string? title
    )
    {
        int mailKind = lastDay == 7 ? MailRanking.FirstWeek : MailRanking.HalfMonth;
        string score = lastDay == 7 ? ItemKey.FirstWeekScore : ItemKey.HalfMonthScore;
        OnServerDay(lastDay);
        LeaveTheBeginning();
        Give(score, 29);
        // On the last day the week is still running, so settling must neither pay nor take the
        // score.
        Settle();
        Assert.Empty(Mails());
        OnServerDay(lastDay + 1);
        Settle();
        Settle();
        var mail = Assert.Single(Mails());
        // A reply of false, as a boolean or as the text "False", means that the player has no
        // place, and the letter then names place 5000.
        Assert.Contains(place, mail.content);
        // Without an expected title, the general word for a title stands in, so the check becomes
        // that the letter mentions none at all.
        Assert.Equal(title != null, mail.content.Contains(title ?? "称号"));
        // Each point becomes two coins, so 29 points give 58. They come last in the letter, after
        // the rewards for the place.
        Assert.Equal((ItemKey.Coins, 2 * 29), Rewards(mail.rewardList)[^1]);
        Assert.Equal((0, mailKind, MailRanking.HeldOnce), (Held(score), mail.rank_type, mail.RankingPeriod));
        // A later day with the same reply must not bring a second letter, so the settling has to
        // be remembered across logins.
        OnServerDay(lastDay + 2);
        Settle();
        Assert.Single(Mails());

        void Settle()
        {
            if (lastDay == 7)
                Event.SettleFirstWeek(Json(reply));
            else
                Event.SettleSecondWeek(Json(reply));
        }
    }
}
