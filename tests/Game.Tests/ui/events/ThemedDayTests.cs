/*
 * Checks the event whose theme changes over the days: its free and paid gifts, login gifts, quests
 * and offers. Each test starts on a chosen server day, moves between the tabs by taps, and
 * compares the items held with the counters in Event and the rows in Window. Time is moved in two
 * ways: by a restart after an absence, which needs a new call of Open, and by a skip of the clock
 * while the window stays open.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class ThemedDayTests : EventWindowGame
{
    /// <summary>
    /// The number in brackets is the row in its list. The two login gifts share a list, the morning
    /// one first, and allTwoDayLoginList has the same order.
    /// </summary>
    private const string FreeGift = "UI_Two_Day_Charge_Item[0]/buyBtn",
        MorningGift = "UI_Two_Day_Login_Item[0]/ui_get_btn",
        AfternoonGift = "UI_Two_Day_Login_Item[1]/ui_get_btn";

    /// <summary>
    /// The fourth tab, with the offers, is there on day 15 but not yet on day 14.
    /// </summary>
    private const int FirstDay = 8,
        DayWithOffers = 15;
    private static V_Two_Day_Sys Window => Registry.Hud.ThemeDaysWindow;
    private static TwoDayQuestListObj Event => Registry.Player.ThemeDays;

    protected override void Open()
    {
        Game.Run(3); // the rewards for past rankings come two seconds after the arrival in the shelter
        Game.Tap("btnTwoDayBtnEvent");
        Game.RunUntil(() => Window.two_day_main.Active);
        Game.Run(0.5f);
    }

    [Fact]
    public void Gifts_come_once_a_day_and_each_login_gift_at_its_hour()
    {
        var session = OpenOnDay(FirstDay);
        int coins = Held(ItemKey.Coins);
        TapTwice(FreeGift);
        const int freeCoins = 500;
        Assert.Equal((coins + freeCoins, false), (Held(ItemKey.Coins), Window.tab_2_new_icon.Active));

        session.Tap("tab_1");
        const int scoreOfGift = 5;
        int score = Held(ItemKey.HalfMonthScore);
        session.Tap(MorningGift);
        // The handler is called once more after the tap, so a guard in the button alone wouldn't
        // be enough to keep the score at one gift of 5.
        Window.uiTwoDayLoginItemJsList[0].clickGetBtn();
        TapTwice(AfternoonGift);
        // The afternoon gift was tapped twice before its hour and must still be 0. The dot on the
        // event's button is off for the same reason: a gift that can't be taken yet is no news.
        Assert.Equal([1, 0], Event.allTwoDayLoginList.Select(gift => gift.RewardTaken));
        Assert.Equal(
            (score + scoreOfGift, false),
            (Held(ItemKey.HalfMonthScore), Window.btnTwoDayBtnAlertPoint.Active)
        );

        // An hour and a half brings the hour of the second gift but not a new day, so the free
        // gift has to stay used up.
        session.Restart(away: TimeSpan.FromHours(1.5));
        Open();
        Assert.False(Window.uiTwoDayChargeItemJsList[0].buyBtn.Usable);
        session.Tap("tab_1");
        session.Tap(AfternoonGift);
        Assert.Equal([1, 1], Event.allTwoDayLoginList.Select(gift => gift.RewardTaken));

        session.Restart(away: TimeSpan.FromDays(1));
        Open();
        Assert.Equal("配件提升计划", Window.main_title_txt.Text);
        // A new day makes the free gift available again, under the title of another theme.
        Assert.True(Window.uiTwoDayChargeItemJsList[0].buyBtn.Usable);
    }

    [Fact]
    public void Offers_cost_their_price_and_move_to_the_end_when_they_are_sold_out()
    {
        const int goldOfGift = 60;
        var session = OpenOnDay(DayWithOffers);
        int gold = Held(ItemKey.Gold);
        session.Buy("UI_Two_Day_Charge_Item[1]/buyBtn");
        session.RunUntil(() => Event.allTwoDayChargeList[1].TimesBought > 0);
        // The reward window follows the counted purchase after a while and has to be closed before
        // the tabs can be tapped.
        session.Run(4);
        session.Tap("getRewardShowOkBtn");
        session.Run(0.5f);
        Assert.Equal((gold + goldOfGift, 1), (Held(ItemKey.Gold), Event.allTwoDayChargeList[1].TimesBought));

        // A known stock of gold has to cover all purchases of the offer; otherwise the taps would
        // stop for lack of gold and not at the limit.
        Ways.HoldExactly(1000, ItemKey.Gold);
        gold = Held(ItemKey.Gold);
        session.Tap("tab_4");
        var offer = Event.allTwoDayShopList[2];
        // The condition is <=, so there is one tap more than the offer allows. With a limit of 3
        // that makes 4 taps, and only 3 may be paid.
        for (int i = 0; i <= offer.MostPurchases; i++)
            session.Tap("UI_Two_Day_Shop_Item[2]/buyBtn");
        Assert.Equal(
            (0, gold - offer.MostPurchases * offer.AmountToPay),
            (offer.TimesLeft, Held(ItemKey.Gold))
        );
        Event.allTwoDayShopList[0].TimesBought = Event.allTwoDayShopList[0].MostPurchases;
        // Going to another tab and back shows the list anew, with its new order. The sold-out
        // offer was kept in a variable and is known wherever it stands; the expected first entry
        // is read from the event only after the switch.
        session.Tap("tab_3");
        session.Tap("tab_4");
        Assert.Equal(
            (Event.allTwoDayShopList[0], offer),
            (Window.uiTwoDayShopItemJsList[0].twoDayShopObj, Window.uiTwoDayShopItemJsList[^1].twoDayShopObj)
        );
    }

    [Fact]
    public void A_quest_pays_once_and_its_button_leads_to_the_place_where_it_is_done()
    {
        var session = OpenOnDay(FirstDay);
        var quest = Event.allTwoDayQuestList[0];
        // The whole goal is counted in one step, so the quest is done whatever number it asks for.
        Event.CountDeed(quest.Record.type, quest.Goal, quest.WhatCounts);
        session.Tap("tab_3");
        int coins = Held(ItemKey.Coins);
        session.Tap("UI_Two_Day_Quest_Item[0]/ui_get_btn");
        Window.uiTwoDayQuestItemJsList[0].clickGetBtn();
        Assert.Equal(
            (1, coins + Util.ToItemObj(quest.Record.reward_2_str)!.count),
            (quest.RewardTaken, Held(ItemKey.Coins))
        );
        // The second quest isn't done, so the same kind of button leads to a place instead of
        // paying. This window must give way to another one.
        session.Tap("UI_Two_Day_Quest_Item[1]/ui_get_btn");
        session.Run(1);
        Assert.False(Window.two_day_main.Active);
        Assert.NotEmpty(OpenWindows.curOpenWinList);
    }

    [Fact]
    public void At_midnight_the_open_window_turns_to_the_next_theme_and_pays_nothing_twice()
    {
        var session = OpenOnDay(DayWithOffers - 1);
        Assert.False(Window.tab_arr[3].Active);
        var quest = Event.allTwoDayQuestList[0];
        // The quest is finished but deliberately not claimed. When the theme ends, its reward has
        // to come by mail, and exactly one such mail may exist.
        Event.CountDeed(quest.Record.type, quest.Goal, quest.WhatCounts);
        session.Tap("tab_3");
        session.Skip(Window.endTime - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.Run(5);
        Assert.Single(SaveUtil.loadAllMail()!, mail => mail.title == "任务奖励补发");
        Assert.Equal(DayTheme.Of(Event.cur_event_type)!.Title, Window.main_title_txt.Text);
        // The first quest must be another one now; with the old list left in place the reward
        // could be claimed again after the mail.
        Assert.NotEqual(quest.Record.Key, Event.allTwoDayQuestList[0].Record.Key);
        Assert.True(Window.tab_arr[3].Active);
    }
}
