/*
 * Checks the holiday, blessing and vending machine events, which open, save and end by
 * descriptions in JSON. Init takes the current description and opens the event or keeps its
 * progress. When an event is over or replaced, its debts are settled in three steps: Init with the
 * next description, InitRankScoreReward with the old one, and getRankSucc with the server's reply
 * about the player's place. Many tests repeat these steps to show that nothing is paid twice.
 * Config builds the descriptions, and rewards are read from the mails.
 */
namespace EmberWilds.Tests;

public class ServerEventTests : EventGame
{
    /// <summary>
    /// These three read the registry on each use, so a test gets the current event object even
    /// after the day was changed. A copy kept in a variable could be out of date by then.
    /// </summary>
    private HolidayActivityObj Holiday => Registry.HolidayEvent!;
    private BlessingActivityObj Blessing => Registry.BlessingEvent!;
    private AutoSellActivityObj Machine => Registry.VendingMachineEvent!;

    /// <summary>The server's description of an event. Its quest 1 asks for 80 slain humans.</summary>
    /// <remarks>
    /// A gift is for a "date" (month.day). Each of the "recharges" is a reward for purchases with real money. If
    /// "charge_type" is 0, only purchases at the price "charge" count, and at most "amount" of them. A "rank" is the
    /// number of a band of places: band 1 is the first place, band 4 the places from 4 to 10.
    /// </remarks>
    private static string Config(string id, string more = "", int days = 3)
    {
        // The event starts at the server time of this moment, so a test must call OnServerDay
        // before Config and not after it.
        long now = ClacUtil.timeToInt(Registry.LastServerTime);
        // Only double braces insert a value here; single ones belong to the JSON. The text in
        // "more" lands just before the closing brace, so it has to begin with a comma. It may name
        // a key a second time, as the test for the total of all purchases does with charge_type.
        // With days = 0 the event ends in the second in which it starts.
        return $$"""
            {"title":"糖果节","id":{{id}},"charge_type":"0","startat":{{now}},"endat":{{now
                + days * 86400}},"time":{{now}},
            "gifts":[{"key":"g1","date":"3.5","rewards":[{"name":"{{ItemKey.Biscuit}}","count":"3"}]},{"key":"g2","date":"12.31","rewards":[]}],
            "recharges":[{"key":"r1","charge":"6","amount":"2","rewards":[]},{"key":"r2","charge":"30","amount":"1","rewards":[]}],
            "tasks":{"tasks":"1,2"},
            "shop":[{"key":"s1","price":"10","amount":"3","reset":"1"}],"exchange":[{"key":"e1","price":"5","amount":"1","reset":"2"}],
            "rank":[{"key":"a","rank":"1","rewards":[{"name":"{{ItemKey.Gold}}","count":"500"}]},
                    {"key":"b","rank":"4","rewards":[{"name":"{{ItemKey.Biscuit}}","count":"25"},{"name":"food2","count":"2"},{"name":"food3","count":"3"},{"name":"food4","count":"4"}]}]
            {{more}}}
            """;
    }

    [Fact]
    public void A_holiday_event_keeps_its_progress_after_a_restart()
    {
        OnServerDay(5);
        Holiday.Init(Config(id: "7"));
        Assert.True(Holiday.IsOpen);
        Assert.Equal([1, 0], Holiday.holidayLoginGiftListObj.Select(g => g.canGet)); // it is 5 March
        // Reward r1 counts at most two purchases at 6 yuan, so the third one is lost. Reward r2
        // wants the price 30 and stays at 0.
        for (int i = 0; i < 3; i++)
            Holiday.checkDoCharge(yuan: "6");
        // The deed is reported to the season quests, yet it also has to reach quest 1 of the
        // holiday event, which asks for exactly these 80.
        Account.SeasonQuests.CountDeed(PassQuestKind.KillHuman, count: 80);
        Give(ItemKey.Candy, 40);
        // An animal horn is worth 100 points, so two of them and the 40 pieces of candy make 240.
        Holiday.AddCandyScore(new CollectObj(ItemKey.AnimalHorn, 2));
        Holiday.holidayShopChangeListObj[0].get_times = Holiday.holidayExChangeListObj[0].get_times = 1;
        SaveUtil.saveHolidayChangeItemList();

        OnServerDay(6);
        // This description has a later start and end than the one of day 5, but the same id, and
        // so the progress has to stay.
        Holiday.Init(Config(id: "7"));
        Assert.Equal(
            (2, 0),
            (
                Holiday.holidayRechargeGiftListObj[0].CountedPurchases,
                Holiday.holidayRechargeGiftListObj[1].CountedPurchases
            )
        );
        const int candy = 40 + 2 * 100;
        Assert.Equal((true, candy), (Holiday.holidayQuestListObj[0].canGetReward(), Holiday.CandyScore));
        Assert.Equal(
            (0, 1), // with reset "1" the offer comes back every day, and with "2" never
            (Holiday.holidayShopChangeListObj[0].get_times, Holiday.holidayExChangeListObj[0].get_times)
        );
        Assert.True(
            Holiday.HasRedDot(EventDot.Gifts, recounts: true)
                && Holiday.HasRedDot(EventDot.Quests, recounts: false)
        );

        Holiday.holidayShopChangeListObj[0].get_times = 1;
        SaveUtil.saveHolidayChangeItemList();
        // The clock goes back from day 6 to day 5. That is not a new day for the shop, so the
        // offer stays used.
        OnServerDay(5);
        Holiday.Init(Config(id: "7"));
        Assert.Equal(1, Holiday.holidayShopChangeListObj[0].get_times);
        // A saved refresh day that can't be read counts as a past one: the next Init gives the
        // daily offer back.
        SaveUtil.saveHolidayShopOrChangeRefreshTime("no day");
        Holiday.Init(Config(id: "7"));
        Assert.Equal(0, Holiday.holidayShopChangeListObj[0].get_times);
    }

    [Fact]
    public void An_event_pays_for_its_ranking_before_the_next_one_opens()
    {
        OnServerDay(5);
        Holiday.Init(Config(id: "7"));
        Holiday.AddCandyScore(100);
        string next = Config(id: "8");
        // Event 7 still has a score of 100 to be paid for, so event 8 must not open yet, however
        // often Init is called.
        Holiday.Init(next);
        Holiday.Init(next);
        Assert.False(Holiday.IsOpen);

        string rewards = Config(id: "7");
        Holiday.InitRankScoreReward(rewards, next);
        Holiday.InitRankScoreReward(rewards, next);
        // The second reply must bring no second mail. Place 7 lies in band 4, which lists four
        // rewards, but the mail carries only the first three.
        for (int i = 0; i < 2; i++)
            Holiday.getRankSucc(Json("""{"myRankNo":"7"}"""), next);
        var mail = Assert.Single(Mails());
        Assert.Equal([(ItemKey.Biscuit, 25), ("food2", 2), ("food3", 3)], Rewards(mail.rewardList));
        Assert.Equal(
            ("恭喜你在上期节日活动中获得:\n第7名\n请查收奖励。", 7, EventRankType.Holiday),
            (mail.content, mail.RankingPeriod, mail.rank_type)
        );
        // Once the old ranking is settled, getRankSucc itself opens the event given as the next
        // one, with its id saved and the score back at 0.
        Assert.Equal((true, "8", 0), (Holiday.IsOpen, Saved("Holiday_cur_id_info"), Holiday.CandyScore));
    }

    [Fact]
    public void Unclaimed_rewards_for_the_total_of_all_purchases_come_by_mail()
    {
        string old = Config(
            id: "7",
            $$"""
            ,"charge_type":"1","accumulate":[
                {"key":"a1","charge":"6","rewards":[{"name":"{{ItemKey.Biscuit}}","count":"1"}]},
                {"key":"a2","charge":"30","rewards":[{"name":"food2","count":"3"}]},
                {"key":"a3","charge":"98","rewards":[{"name":"food3","count":"9"}]}]
            """
        );
        Holiday.Init(old);
        // A total of 30 reaches a1 (6) and a2 (30), but not a3 (98). As a1 is marked as taken
        // below, only a2 is left for the mail.
        Holiday.checkAccumulateCharge(yuan: 30);
        Holiday.holidayTotalChargeObj[0].RewardTaken = 1;
        SaveUtil.saveHolidayAccumulateAbout();
        OnServerDay(9);
        for (int i = 0; i < 2; i++)
        {
            Holiday.Init("{}");
            Holiday.InitRankScoreReward(old, nextEventJson: "{}");
            // The reply "False" means that the player has no place in the ranking, so the one mail
            // expected below can't come from there.
            Holiday.getRankSucc(Json("""{"myRankNo":"False"}"""), nextEventJson: "{}");
        }
        Assert.Equal([("food2", 3)], Rewards(Assert.Single(Mails()).rewardList));
    }

    [Fact]
    public void Unclaimed_rewards_for_draws_come_by_mail()
    {
        // A reward opens when the blessing's score reaches "integration", or when the tries at the vending machine reach "amount"
        string old = Config(
            id: "7",
            $$"""
            ,"integral_rewards":[
                {"key":"g1","name":"{{ItemKey.Biscuit}}","count":"1","integration":"500"},
                {"key":"g2","name":"food2","count":"3","integration":"1000"},
                {"key":"g3","name":"food3","count":"9","integration":"3000"}],
            "rebates":[
                {"key":"f1","amount":"5","rewards":[{"name":"food4","count":"2"}]},
                {"key":"f2","amount":"10","rewards":[{"name":"food5","count":"4"}]}]
            """
        );
        Blessing.Init(old);
        // The score of 1000 reaches g1 and, exactly at its limit, g2, but not g3. With g1 taken,
        // only food2 is owed. For the machine, 5 tries reach f1 and not f2, which leaves food4.
        Blessing.curDrawScore = 1000;
        Blessing.listBlessingScoreReward[0].RewardTaken = 1;
        SaveUtil.saveBlessingDrawData();
        SaveUtil.saveBlessingScoreRewardData();
        Machine.Init(old);
        SaveUtil.saveAutoSellDrawMachineTime(draws: "5");
        // Both events go through the whole settlement twice. The second round must add no mail,
        // and the blessing's mail comes first because it is settled first.
        foreach (var ended in (ServerEvent[])[Blessing, Machine, Blessing, Machine])
        {
            ended.Init("{}");
            ended.InitRankScoreReward(old, nextEventJson: "{}");
            ended.getRankSucc(Json("""{"myRankNo":"False"}"""), nextEventJson: "{}");
        }
        Assert.Equal([("food2", 3), ("food4", 2)], Mails().SelectMany(mail => Rewards(mail.rewardList)));
    }

    [Theory]
    [InlineData("""{"myRankNo":"9000"}""", 25)]
    [InlineData("""{"myRankNo":1}""", 500)]
    [InlineData("""{"myRankNo":"False"}""", 0)]
    public void A_place_in_a_ranking_brings_the_reward_of_its_band(string reply, int firstReward)
    {
        Machine.Init(Config(id: "7"));
        Machine.Init("{}");
        Machine.InitRankScoreReward(Config(id: "7"), nextEventJson: "{}");
        Machine.getRankSucc(Json(reply), nextEventJson: "{}");
        // A place far behind the last band, such as 9000, still gets the reward of that band. The
        // reply can hold the place as text or as a number. Without a mail the count is taken as 0,
        // and more than one mail makes SingleOrDefault throw.
        Assert.Equal(firstReward, Mails().SingleOrDefault()?.rewardList[0].count ?? 0);
        Assert.Equal((false, ""), (Machine.IsOpen, Saved("autoSell_activity_id_info")));
    }

    [Theory]
    [InlineData(4, 0, false)]
    [InlineData(4, 2, true)]
    [InlineData(5, 0, true)]
    public void On_its_fourth_day_a_server_opens_no_event_that_is_nearly_over(
        int serverDay,
        int daysLeft,
        bool isOpen
    )
    {
        OnServerDay(serverDay);
        // Day 4 refuses an event that ends at once but takes one with two days left. From day 5
        // the time left no longer matters: the last row opens with none.
        Holiday.Init(Config(id: "7", days: daysLeft));
        Assert.Equal(isOpen, Holiday.IsOpen);
    }

    [Fact]
    public void Draws_from_the_vending_machine_earn_its_rewards()
    {
        Machine.Init(
            Config(
                id: "7",
                $$""","rebates":[{"key":"f1","amount":"10","rewards":[]}],"equipmentes":[{"key":"x","rewards":[{"name":"{{ItemKey.Biscuit}}","count":"2"}]}]"""
            )
        );
        Assert.Equal([(ItemKey.Biscuit, 2)], Rewards(Machine.AutoSellDrawListObj[0].Items));
        // The reward asks for 10 tries, so 9 leave the red dot off and 10 light it. The tries are
        // written to the save, and so the dot has to be counted again.
        SaveUtil.saveAutoSellDrawMachineTime(draws: "9");
        Assert.False(Machine.HasRedDot(EventDot.DrawRewards, recounts: true));
        SaveUtil.saveAutoSellDrawMachineTime(draws: "10");
        Assert.True(Machine.HasRedDot(EventDot.DrawRewards, recounts: true));
    }

    [Theory]
    [InlineData(19, false)]
    [InlineData(20, true)]
    public void Blessings_open_at_the_level_that_the_server_sets(int level, bool isOpen)
    {
        // Every 10th single try and every 30th set of ten tries brings a rare item
        string config = Config(
            id: "7",
            $$""","level":"20","rare_items":[{"key":"p1","name":"{{ItemKey.Gold}}","count":"2","number":"1","single":"10","multiple":"30","spare":"5"}]"""
        );
        // The level has to be set before Init, which compares it with the level 20 of the
        // description. At 19 the event stays closed and grants no free draws.
        Player.curLevel = level;
        Blessing.Init(config);
        const int freeDraws = 3;
        Assert.Equal((isOpen, isOpen ? freeDraws : 0), (Blessing.IsOpen, Blessing.freeDrawCount));
        if (!isOpen)
            return;
        // The number of rare items already won is saved, and a second Init with the same
        // description must load it again; otherwise the item could be won anew.
        Blessing.listBlessingPoolReward[0].hasGetNumber = 2;
        SaveUtil.saveBlessingPoolRewardData();
        Blessing.Init(config);
        Assert.False(Blessing.listBlessingPoolReward[0].CanGet());
    }

    [Fact]
    public void After_a_restore_from_the_cloud_an_event_does_not_pay_again()
    {
        Holiday.Init(Config(id: "7"));
        Holiday.AddCandyScore(100);
        Save("download_succ_holiday", "7"); // a restore writes this: the id of the event in the restored save
        // The fake server has to exist before Init, since the log line checked below is sent
        // during that call.
        using var server = new FakeServer(Game);
        Holiday.Init("{}");
        Assert.Contains("节日回档:当前存档活动Id:7 积分:100", server.Log().Select(line => line.Text));
        // With the saved id empty, no ended event is left for which a ranking reward could be
        // asked.
        Assert.Equal("", Saved("Holiday_cur_id_info"));
    }
}
