/*
 * Checks the daily themes that begin on server day 8, with their gifts, quests and offers.
 * OnServerDay jumps to a day, while Wait with BeginDay lets the day change in the running game. A
 * theme belongs to its day: progress stays within the day and is cleared with the next theme, and
 * finished quests without a claimed reward are paid by mail. The last tests cover item keys and
 * paid gifts that depend on the day.
 */
namespace EmberWilds.Tests;

public class TwoDayTests : EventGame
{
    private TwoDayQuestListObj Event => Player.ThemeDays;

    /// <summary>Six themes take turns from day 8 on, and nine once all content packs are out.</summary>
    [Theory]
    [InlineData(8, false, 1)]
    [InlineData(13, false, 6)]
    [InlineData(14, false, 1)]
    [InlineData(16, true, 9)]
    [InlineData(17, true, 1)]
    public void Each_day_has_a_theme(int day, bool hasAllPacks, int theme)
    {
        // All three packs must be out for nine themes. Day 14 is then no longer the return to
        // theme 1; that comes on day 17, nine days after day 8.
        Registry.IsCoreUpdateOut = Registry.IsMechUpdateOut = Registry.IsWingUpdateOut = hasAllPacks;
        OnServerDay(day);
        Assert.Equal((theme, day), (Event.cur_event_type, Event.ThemeDay));
        Assert.Equal(
            new
            {
                Gifts = 2,
                Quests = 15,
                SecondQuests = 10,
                Offers = 6,
            },
            new
            {
                Gifts = Event.allTwoDayLoginList.Count,
                Quests = Event.allTwoDayQuestList.Count,
                SecondQuests = Event.allTwoDayQuestList2.Count,
                Offers = Event.allTwoDayChargeList.Count,
            }
        );
    }

    [Fact]
    public void A_new_theme_begins_in_the_running_game_and_mails_what_the_last_one_owes()
    {
        OnServerDay(7);
        // Day 7 is one day too early, so no theme begins. One day later Account.BeginDay starts it
        // without a restart.
        Assert.False(Event.BeginTodaysTheme());
        Wait(TimeSpan.FromDays(1));
        Account.BeginDay();
        Assert.Equal(8, Event.ThemeDay);
        var quest = Event.allTwoDayQuestList[0];
        Event.CountDeed(quest.Record.type, count: 1, quest.WhatCounts);
        Event.allTwoDayChargeList[1].TimesBought = 1;
        SaveUtil.saveTwoDayChargeAbout();
        OnServerDay(8);
        Assert.Equal(
            (1, 1),
            (Event.allTwoDayQuestList[0].curProgress, Event.allTwoDayChargeList[1].TimesBought)
        );
        // The theme of day 8 is running already; beginning it again would wipe the progress that
        // was just checked.
        Assert.False(Event.BeginTodaysTheme());
        // This quest reaches its goal but its reward is not taken, so the change of theme owes it
        // to the player.
        Event.allTwoDayQuestList[1].curProgress = Event.allTwoDayQuestList[1].Goal;
        SaveUtil.saveTwoDayQuestAbout();
        // Day 14 has the same theme number as day 8, since six themes take turns. The progress
        // must be cleared all the same, so the number alone can't tell whether a theme is new.
        OnServerDay(14);
        Assert.Equal(
            (1, 0, 0),
            (
                Event.cur_event_type,
                Event.allTwoDayQuestList[0].curProgress,
                Event.allTwoDayChargeList[1].TimesBought
            )
        );
        var letter = Assert.Single(SaveUtil.loadAllMail()!, mail => mail.title == "任务奖励补发");
        Assert.Equal([ItemKey.PetFood, ItemKey.Coins], letter.rewardList.Select(reward => reward.Key));
    }

    [Fact]
    public void Once_a_fast_clock_is_set_right_the_theme_changes_on_the_next_day()
    {
        OnServerDay(40);
        Event.allTwoDayLoginList[0].RewardTaken = 1;
        SaveUtil.saveTwoDayQuestAbout();
        // Going back from day 40 to day 10 keeps the theme and the taken gift. Day 11 is still
        // before day 40 but brings a new theme, number 11 - 7 = 4, with the gift open again.
        OnServerDay(10);
        Assert.Equal(1, Event.allTwoDayLoginList[0].RewardTaken);
        OnServerDay(11);
        Assert.Equal(
            (11 - 7, 11, 0),
            (Event.cur_event_type, Event.ThemeDay, Event.allTwoDayLoginList[0].RewardTaken)
        );
    }

    /// <summary>In a key, x stands for the kind of item that is on offer that day, and xx for the next day's.</summary>
    [Theory]
    [InlineData("kit_x_6", "kit2_0_6")]
    [InlineData("kit_xx_6", "kit3_0_6")]
    [InlineData("bodyTool_x_7", "bodyTool3_0_7")]
    [InlineData("jijia_x_7", "jijia1_5_7")]
    [InlineData("wing_xx_7", "wing_3_7")]
    [InlineData(ItemKey.Gold, ItemKey.Gold)]
    public void Some_offers_change_by_the_day(string key, string onTenthDay) =>
        Assert.Equal(onTenthDay, ThemeItems.Resolve(key, serverDay: 10));

    [Theory]
    [InlineData(14, 2)]
    [InlineData(15, 1)]
    public void Paid_gifts_bring_no_contest_points_after_day_fourteen(int day, int things)
    {
        // The day has to be set before the gift is built, as its content depends on it.
        OnServerDay(day);
        // sell_info: kind * how often * currency * price * old price * price in yuan
        // item_str_4: the contest points that come with the gift
        var row = new GDESellRootData
        {
            sell_info = "2*1*1*60*0*c6",
            item_key = ItemKey.Gold,
            item_str = "0*60",
            item_key_2 = Noted.None,
            item_key_3 = Noted.None,
            item_str_4 = "0*25",
        };
        var gift = new TwoDayShopObj(row, bought: 0, TwoDayShopObj.ForRealMoney);
        // The added points let one comparison serve both days. On day 14 the gift has two things,
        // and Take cuts the added one off; on day 15 it has one, and the added one fills the gap.
        // Whether the gift really holds the points is therefore decided by the count below.
        Assert.Equal(
            [(ItemKey.Gold, 60), (ItemKey.HalfMonthScore, 25)],
            Rewards(gift.Content).Concat([(ItemKey.HalfMonthScore, 25)]).Take(2)
        );
        Assert.Equal(things, gift.Content.Count);
    }
}
