/*
 * Plays the event of the server's first fourteen days through its window: daily gifts, quests,
 * offers, points and likes, and the changes that come at midnight. A test starts a game with
 * OpenOnDay, acts by taps on named controls, and compares the items held with the counters in
 * Event and the state of the widgets in Week. After a Restart it has to call Open again before it
 * can tap in the window. Tests about midnight skip the server's clock, ask for its time and then
 * run frames until the window has reacted.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class SevenDaysTests : EventWindowGame
{
    private const string FreeGift = "UI_Day7_Charge_Item[0]/buyBtn",
        PaidGift = "UI_Day7_Charge_Item[1]/buyBtn";

    /// <summary>
    /// Both properties read the Registry on each use, so after a Restart they give the objects that
    /// are registered then. A quest or row kept in a local variable still belongs to the game
    /// before the restart.
    /// </summary>
    private static V_Day_7_Sys Week => Registry.Hud.NewServerWindow;
    private static Day7QuestListObj Event => Registry.Player.NewServerEvent;

    protected override void Open()
    {
        Game.Run(3); // the rewards for past rankings come two seconds after the arrival in the shelter
        Game.Tap("btnDay7Btn");
        Game.RunUntil(() => Week.day_7_main.Active);
        Game.Run(0.5f);
    }

    [Fact]
    public void Rewards_come_once_and_only_the_free_gift_comes_every_day()
    {
        const int freeCoins = 500,
            paidGold = 60;
        var session = OpenOnDay(1);
        int coins = Held(ItemKey.Coins);
        Assert.True(Week.tab1_title_btn_alert_point_arr[0].Active);
        TapTwice(FreeGift);
        // Two taps bring 500 coins and a count of 1, so the second tap has to be without effect.
        Assert.Equal((coins + freeCoins, 1), (Held(ItemKey.Coins), Event.allDay7ChargeList[1][0].TimesBought));
        Assert.False(Week.tab1_title_btn_alert_point_arr[0].Active);

        int gold = Held(ItemKey.Gold);
        session.Buy(PaidGift);
        // The purchase is counted some frames after the tap. Only then does the test wait for the
        // reward window and close it, so that it doesn't cover the controls tapped next.
        session.RunUntil(() => Event.allDay7ChargeList[1][1].TimesBought > 0);
        session.Run(4);
        session.Tap("getRewardShowOkBtn");
        session.Run(0.5f);
        Assert.Equal((gold + paidGold, 1), (Held(ItemKey.Gold), Event.allDay7ChargeList[1][1].TimesBought));

        Event.CountDeed(EventQuestKind.GrowPet);
        Week.RefreshDots();
        // Ready() gives an index into the whole row of tabs, not one counted from 2, so it fits
        // the name of the tab directly.
        session.Tap($"tab1_title_btn_arr[{Ready()}]");
        int row = Week.uiDay7QuestItemJsList.FindIndex(shown => shown.day7QuestObj.canGetReward());
        var quest = Week.uiDay7QuestItemJsList[row].day7QuestObj;
        string claim = $"UI_Day7_Quest_Item[{row}]/ui_get_btn";
        session.ScrollTo(claim);
        session.Tap(claim);
        // A second claim goes straight to the handler, past the state of the button. The score
        // held must still equal a single reward, which also needs the score to be 0 beforehand.
        Week.uiDay7QuestItemJsList[row].clickGetBtn();
        int score = Util.ToItemObj(quest.Record.reward_1_str)!.count;
        Assert.Equal((1, score), (quest.RewardTaken, Held(ItemKey.FirstWeekScore)));

        session.Restart();
        Open();
        Assert.False(Week.uiDay7ChargeItemJsList[0].buyBtn.Usable);
        // The list is read from the restarted game, so this shows that the claim was saved, and
        // for one quest only.
        Assert.Equal(1, Event.allDay7QuestList.Count(q => q.RewardTaken == 1));

        // A clock that is set back doesn't bring the gift another time
        session.Restart(away: TimeSpan.FromDays(1));
        Open();
        // Index 0 is day 1. Its list is chosen by hand because the server is now at day 2.
        session.Tap("day_btn_arr[0]");
        TapTwice(FreeGift);
        // The day goes from 2 to 1 and back to 2, with the marks refreshed at both steps. A
        // renewal on either step would put the free gift's count back to 0; the paid gift still
        // has its 1 from the first day.
        Registry.ServerDay--;
        Event.RefreshMarks();
        Registry.ServerDay++;
        Event.RefreshMarks();
        Assert.Equal(
            (1, 1),
            (Event.allDay7ChargeList[1][0].TimesBought, Event.allDay7ChargeList[1][1].TimesBought)
        );
    }

    [Fact]
    public void The_first_offer_has_a_dot_only_while_the_player_can_pay_for_it()
    {
        var session = OpenOnDay(1);
        session.Tap("tab1_title_btn_arr[1]");
        var offer = Week.uiDay7ShopItemJsList[0];
        var dots = (SceneObject[])[offer.buyBtnAlertPoint, Week.tab1_title_btn_alert_point_arr[1]];
        Assert.All(dots, dot => Assert.True(dot.Active));
        var bag = session.Player.Bag;
        // Taking away exactly the amount held leaves 0 of each currency, so the offer can't be
        // paid whichever of the two it costs.
        bag.delAnyItemByKey(ItemKey.Gold, bag.Held(Currency.Gold));
        bag.delAnyItemByKey(ItemKey.Coins, bag.Held(Currency.Coins));
        Week.RefreshDots();
        session.Run(0.5f);
        Assert.All(dots, dot => Assert.False(dot.Active));
        Assert.Contains(Purse.NotEnoughColour, offer.price_2_txt.Text);
    }

    [Fact]
    public void Rewards_that_wait_to_be_taken_stand_first()
    {
        const int Day = 1,
            Group = 1;
        OpenOnDay(Day);
        var last = Event.QuestsOf(Day, Group).Last();
        // The last quest of the group is made claimable because it has the longest way to the
        // front. The list is then shown anew, since its order is made there.
        last.IsReached = true;
        Week.showQuestList(Group);
        // Rows above this quest are allowed only if they can be claimed too. If it stands first,
        // there are no rows to check and the assertion holds.
        Assert.All(
            Week.uiDay7QuestItemJsList.TakeWhile(row => row.day7QuestObj != last),
            row => Assert.True(row.day7QuestObj.canGetReward())
        );
    }

    /// <summary>Returns which list of quests has a reward to take. The lists before index 2 hold gifts and offers.</summary>
    private static int Ready() =>
        Array.FindIndex(Week.tab1_title_btn_alert_point_arr, startIndex: 2, dot => dot.Active)
            is >= 0
                and var title
            ? title
            : throw new InvalidOperationException("no quest is done");

    /// <summary>
    /// Each week shows seven days. Day 3 shows as 3 and leaves 4 padlocks; day 9 shows as 9 - 7 = 2
    /// and leaves 5. The tapped index counts from 0, so index 6 in the second week is day 7 + 6 + 1
    /// = 14.
    /// </summary>
    [Theory]
    [InlineData(3, 3, 4, "第5天", "外观券")]
    [InlineData(9, 2, 6, "第14天", "珍品贩卖")]
    public void A_day_that_has_not_come_stays_shut(
        int day,
        int shown,
        int tapped,
        string name,
        string firstList
    )
    {
        var session = OpenOnDay(day);
        Assert.Equal(shown, Week.last_click_day);
        Assert.Equal(7 - shown, Week.day_lock_arr.Count(padlock => padlock.Active));
        Assert.Equal((name, firstList), (Week.dayNames[tapped].Text, Week.tab1_title_txt_arr[0].Text));
        session.TapAtOnce(Week.day_btn_arr[tapped]);
        session.Run(0.5f);
        Assert.Equal(shown, Week.last_click_day);
        // DaysWithNews counts days from 1, while the array of dots counts from 0. Skipping the
        // first shown dots therefore leaves just the days that are still shut.
        Assert.Equal(Enumerable.Range(1, shown), Event.DaysWithNews());
        Assert.DoesNotContain(Week.day_btn_alert_point_arr.Skip(shown), dot => dot.Active);
    }

    [Fact]
    public void The_points_of_the_first_week_bring_rewards_and_are_settled_on_the_eighth_day()
    {
        var session = OpenOnDay(7);
        const int rewards = 1500,
            thanksForLike = 100;
        Ways.HoldExactly(75, ItemKey.FirstWeekScore);
        session.Tap("tab_2");
        int coins = Held(ItemKey.Coins);
        TapTwice("item_arr[0]");
        TapTwice("item_arr[1]");
        // With 75 points the first two rewards can be taken, together worth 1500 coins. The third
        // stays at 0, and the tab's dot goes out because nothing more is within reach.
        Assert.Equal([1, 1, 0], Event.allDay7ScoreGetList.Take(3));
        Assert.Equal((coins + rewards, false), (Held(ItemKey.Coins), Week.tab_2_new_icon.Active));

        session.Tap("tab_3");
        // The ranking is filled after its tab opens, so the row with the like button may not exist
        // at first.
        session.RunUntil(() => Week.uiDay7RankItemJsList.Count > 5);
        TapTwice("UI_Day7_Rank_Item[1]/likeBtn");
        Assert.Equal((coins + rewards + thanksForLike, 2), (Held(ItemKey.Coins), Event.LikesLeft));

        session.Restart(away: TimeSpan.FromDays(1));
        Open();
        // The window is opened a second time on day 8 so that a settlement repeated at each
        // opening would show up as a second mail.
        session.Back();
        Open();
        Assert.Equal(
            (Day7QuestListObj.SecondWeek, 0, 1),
            (Event.Week, Held(ItemKey.FirstWeekScore), Event.day7_rank_reward_has_get)
        );
        const int RankingOfFirstWeek = 101;
        var mail = Assert.Single(SaveUtil.loadAllMail()!, letter => letter.rank_type == RankingOfFirstWeek);
        Assert.Contains("你的75新服积分转化获得", mail.content);
    }

    [Fact]
    public void The_end_of_the_event_closes_its_open_window()
    {
        var session = OpenOnDay(14);
        session.Skip(End - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => !Week.day_7_main.Active);
        Assert.False(Week.btnDay7Btn.Active || Registry.Hud.IsAsideForWindow);
        // The opening method is called directly because the button is gone. The window has to stay
        // shut by this way too.
        Week.readyOpenDay7();
        session.Run(1);
        Assert.False(Week.day_7_main.Active);
    }

    /// <summary>
    /// Fourteen days after the first day is the moment when day 15 begins; seven days less is the
    /// change between the two weeks.
    /// </summary>
    private static DateTime End => Registry.ServerFirstDay.AddDays(14);

    [Fact]
    public void At_midnight_the_open_window_unlocks_the_next_day()
    {
        var session = OpenOnDay(2);
        Assert.True(Week.day_lock_arr[2].Active);
        // The skip is what is left of the current day. At 10:00, for example, it is 14 hours.
        session.Skip(session.Server.Now.Date.AddDays(1) - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => !Week.day_lock_arr[2].Active, mostSeconds: 10);
        // Index 2 is day 3 and index 3 is day 4, so one midnight may open one day and no more.
        Assert.True(Week.day_lock_arr[3].Active);
    }

    [Fact]
    public void The_button_of_the_second_week_is_there_after_the_midnight_that_ends_the_first()
    {
        var session = OpenOnDay(7);
        session.Skip(End.AddDays(-7) - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => !Week.day_7_main.Active);
        session.Run(5);
        Assert.Equal((true, "半月活动"), (Week.btnDay7Btn.Active, Week.btnDay7BtnTxt.Text));
    }

    [Fact]
    public void A_quest_leads_to_its_place_even_if_its_list_was_opened_above_another_window()
    {
        var session = OpenOnDay(1);
        session.Back();
        session.Run(0.5f);
        session.Tap("btnCharge");
        session.Run(0.5f);
        // The flag is set by hand to open the list above the purchase window. Following the quest
        // must then close both windows, or its destination would lie behind one of them.
        Week.isSecondLayer = true;
        Week.readyOpenDay7();
        session.RunUntil(() => Week.day_7_main.Active);
        session.Tap("tab1_title_btn_arr[5]");
        session.Tap("UI_Day7_Quest_Item[0]/ui_get_btn");
        session.Run(1);
        Assert.False(Week.day_7_main.Active || Registry.Hud.PurchaseWindow.uiChargeMain.Active);
        Assert.NotEmpty(OpenWindows.curOpenWinList);
    }
}
