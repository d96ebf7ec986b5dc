/*
 * Checks what follows from payments: month cards, counted spending days, shop renewals, weekly
 * rewards, daily deals and funds. Tests bring the account into a state, through BookPurchase or by
 * setting its members, then move the clock and call the method under test. SetTime alone doesn't
 * begin a new day, so each test calls the step that it is about. Where saving matters, Restart
 * replaces Account, and the checks read the new object.
 */
namespace EmberWilds.Tests;

public class ChargeTests : AccountGame
{
    /// <summary>The last day of a month card that opens today, on 2 March, for thirty days.</summary>
    private static readonly DateTime LastDay = new(2026, 3, 31);

    [Fact]
    public void Month_cards_open_when_enough_was_paid_and_never_twice()
    {
        // One yuan opens the third card alone; a card that was never opened has the default date.
        Account.BookPurchase(yuan: 1);
        Assert.Equal(
            (default, default, LastDay),
            (Account.monthCard1EndTime, Account.monthCard2EndTime, Account.monthCard3EndTime)
        );
        // 1 + 59 makes 60, the sum named in the third mail. The further 100 adds to the total, but
        // neither moves the last day nor sends another mail.
        Account.BookPurchase(yuan: 59);
        Account.BookPurchase(yuan: 100);
        Assert.Equal(
            (LastDay, LastDay, 1 + 59 + 100),
            (Account.monthCard1EndTime, Account.monthCard2EndTime, Account.playerChargeNumForMonth1)
        );

        var mails = Mails();
        Assert.Equal(["1元月卡已激活！", "月卡已激活！", "高级月卡已激活！"], mails.Select(m => m.title));
        Assert.Equal(
            "由于你累计充值达到60元，高级月卡已自动激活（持续30天），请在充值功能进入月卡领取！",
            mails[2].content
        );
        Assert.Equal(
            [(ItemKey.Coins, 888), (ItemKey.Coins, 888), (ItemKey.Coins, 888)],
            mails[2].rewardList.Select(r => (r.Key, r.count))
        );
    }

    /// <summary>A month card that has run out stays open until the game checks it.</summary>
    [Fact]
    public void A_purchase_right_after_a_cards_last_day_opens_the_card_again()
    {
        Account.BookPurchase(yuan: 1);
        // Yesterday was the last day, but the date still stands there as if the card were open.
        // The next purchase must open the card anew and count from 1, not 2.
        Account.monthCard3EndTime = Registry.LastServerTime.Date.AddDays(-1);
        Account.BookPurchase(yuan: 1);
        Assert.Equal((LastDay, 1), (Account.monthCard3EndTime, Account.playerChargeNumForMonth3));
    }

    [Fact]
    public void A_day_with_purchases_of_35_yuan_counts_once()
    {
        // 20 is too little, 20 + 15 = 35 is just enough, and the third purchase brings 50 without
        // counting the day again.
        Account.BookPurchase(yuan: 20);
        Assert.Equal(0, Account.DaysOfEnoughSpending);
        Account.BookPurchase(yuan: 15);
        Account.BookPurchase(yuan: 15);
        Assert.Equal(
            (1, 2, 1),
            (Account.DaysOfEnoughSpending, Account.LastDayOfEnoughSpending, Account.TodayHasEnoughSpending)
        );

        // Only the clock moves, so the purchase itself has to notice the new day. The sum starts
        // again at 34, one short of the limit, and the day counted before is kept.
        SetTime(Registry.LastServerTime.AddDays(1));
        Account.BookPurchase(yuan: 34);
        Assert.Equal(
            (1, 34, 0),
            (Account.DaysOfEnoughSpending, Account.YuanOfSpendingDay, Account.TodayHasEnoughSpending)
        );
    }

    /// <summary>
    /// VIP levels 2 and 3 let the player renew the offers of Bodo's shop 4 and 5 times a day, and levels 12 and 13 let
    /// him do so 26 and 30 times. He never has more than 35 renewals left.
    /// </summary>
    [Theory]
    [InlineData(6, 1, 1, 2)]
    [InlineData(6480, 34, 1, 35)]
    [InlineData(7, 3, 1, 3)]
    public void A_higher_VIP_level_adds_renewals_of_the_shop_at_once(
        int chargedBefore,
        int rollsLeft,
        int charge,
        int expected
    )
    {
        // Going from 6 to 7 yuan lifts the level from 2 to 3 and adds the difference, 5 - 4 = 1,
        // to the one renewal left. From level 12 to 13 it would be 34 + 4 = 38, which is cut to
        // 35. From 7 to 8 the level stays, and nothing is added.
        Account.YuanPaid = chargedBefore;
        SaveUtil.saveBodoShopRefreshCount(rollsLeft);
        Account.BookPurchase(charge);
        Assert.Equal(expected.ToString(), SaveUtil.loadBodoShopRefreshCount());
    }

    [Fact]
    public void At_the_end_of_a_week_unclaimed_rewards_are_paid()
    {
        Account.DaysOfEnoughSpending = 3;
        // The first reward is marked as taken, so it must not be paid a second time at the end of
        // the week.
        Account.PurchaseDaysTaken[0] = Noted.Yes;
        // The last second of the week: nothing may be paid or reset yet. Midnight, a second later,
        // ends it.
        SetTime(new DateTime(2026, 3, 7, 23, 59, 59));
        Account.EndFinishedPurchaseWeek();
        Assert.Equal(3, Account.DaysOfEnoughSpending);

        SetTime(new DateTime(2026, 3, 8));
        Account.EndFinishedPurchaseWeek();
        // Adds up the stacks, as one item may lie in the bag in several entries.
        int Held(string key) => Player.Bag.Items.Where(i => i.Key == key).Sum(i => i.count);
        // With three days, the second and third rewards are paid. The first was taken already, and
        // the ticket needs more days than were reached.
        foreach (
            var (thing, count) in new[]
            {
                (ItemKey.GoldStoneBox, 0),
                (ItemKey.GoldPetBox, 1),
                (ItemKey.GoldAttackGem, 1),
                (ItemKey.OrangeSkinTicket, 0),
            }
        )
            Assert.Equal((thing, count), (thing, Held(thing)));
        Assert.Equal((0, new DateTime(2026, 3, 15)), (Account.DaysOfEnoughSpending, Account.PurchaseWeekEnd));
    }

    /// <summary>
    /// Days 1 to 7 are the first week, with reward 0, and day 8 begins the second, with reward 1.
    /// Day 42 ends the sixth week, and the seventh starts over at 0. It isn't a plain cycle of six,
    /// which would give 5 for day 84.
    /// </summary>
    [Theory]
    [InlineData(7, 0)]
    [InlineData(8, 1)]
    [InlineData(42, 5)]
    [InlineData(49, 0)]
    [InlineData(84, 2)] // the twelfth week has the third reward again
    public void The_last_reward_changes_from_week_to_week(int day, int reward) =>
        Assert.Equal(reward, ChargeWeek.RewardAt(day));

    [Fact]
    public void A_player_who_comes_back_weeks_later_gets_the_last_reward_of_the_week_that_he_paid_for()
    {
        (Account.PurchaseWeekEnd, Account.DaysOfEnoughSpending) = (new DateTime(2026, 3, 15), 5);
        // Day 33, in the fifth week, while the days were earned in the week that ended on 15
        // March, the second. The reward must follow the stored end of the week, not today's date.
        SetTime(new DateTime(2026, 4, 2));
        Account.EndFinishedPurchaseWeek();
        Assert.Contains(Player.Bag.Items, item => item.Key == ItemKey.RedHealthGem);
    }

    [Fact]
    public void A_pack_for_a_week_covers_seven_days()
    {
        (Account.PrepaidDaysLeft, Account.SmallDealState) = (7, DailyDeal.Prepaid);
        // The pack starts on day 1 with 7 days left, and each new day uses one: 6 on day 2, down
        // to 1 on day 7. The large deal is prepaid too, although only the small one was set.
        for (int day = 2; day <= 7; day++)
        {
            Account.BeginDayOfDeals();
            Assert.Equal((8 - day, DailyDeal.Prepaid), (Account.PrepaidDaysLeft, Account.LargeDealState));
        }
        // The eighth day uses up the last one, and the deals are for sale again.
        Account.BeginDayOfDeals();
        Assert.Equal((0, DailyDeal.ForSale), (Account.PrepaidDaysLeft, Account.SmallDealState));
        // Six goods are expected. A repeated one is lost in Distinct and one numbered 11 or higher
        // isn't counted, so either would make the count too small.
        const int drawn = 3 * 2,
            kindsForBeginners = 11;
        Assert.Equal(drawn, Account.DailyDealGoods.Distinct().Count(goods => goods < kindsForBeginners));
    }

    [Fact]
    public void Double_gold_for_first_purchases_is_offered_a_second_time()
    {
        // The record, part by part, with # between the parts:
        // the pack with pets, which isn't bought
        // the pack with the sword, which is in its third day
        // for each amount of gold on sale: 1 when the player has already got it doubled
        Save("first_charge_about", "0|0|0|0#3|1|0#1|1|0|0|0|0|0");
        // The record has to be written before the restart, which reads it. Loading clears the
        // marks for doubled gold and notes in playerResetDoubleCharge that this was done.
        Restart();
        Assert.Equal(
            (3, "0000000", 1),
            (Account.DaysWithSwordPack, string.Concat(Account.DoublingUsed), Account.playerResetDoubleCharge)
        );
        // A mark set after that has to survive the next restart, which shows that the clearing
        // happens only once.
        Account.DoublingUsed[2] = Noted.Yes;
        SaveUtil.saveFirstChargeAbout();
        Restart();
        Assert.Equal("0010000", string.Concat(Account.DoublingUsed));
    }

    [Fact]
    public void A_fund_is_used_up_when_every_reward_is_claimed()
    {
        const int steps = 18;
        // Makes sure that the constant matches the tables, since the last step is reached by it
        // below.
        Assert.Equal(steps, Account.jiJinGoldHasGetList_2.Count);
        (Account.jiJinCoinHasFire_2, Account.jiJinGoldHasFire_2) = (1, 1);
        foreach (
            int[] claims in (IEnumerable<int[]>)
                [.. Account.jiJinCoinHasGetList_2.Values, .. Account.jiJinGoldHasGetList_2.Values]
        )
            Array.Fill(claims, 1);
        // The arrays were filled in place, so saving and restarting proves that each claim is
        // written and read back.
        SaveUtil.saveJiJinAbout2();
        Restart();
        Assert.True(Account.isJiJin2HasGetOver());
        // A single open claim in the last step is enough for the fund not to be used up.
        Account.jiJinGoldHasGetList_2[steps - 1][1] = 0;
        Assert.False(Account.isJiJin2HasGetOver());
    }

    [Fact]
    public void Rewards_can_be_claimed_again_one_day_after_a_fast_clock_is_set_right()
    {
        var today = Registry.LastServerTime;
        // The clock runs 60 days ahead, so the calls below store day 62 while the true day is 2.
        // Left like that, the rewards would stay locked for two months.
        SetTime(today.AddDays(60));
        Account.BeginDayOfMonthCards();
        Account.BeginDayOfDeals();
        Account.FirstDailyGiftOpenedOn = Account.SecondDailyGiftOpenedOn = Registry.PlayerDay;
        Account.EndFinishedPurchaseWeek();
        Account.SurvivalGiftDay = Registry.PlayerDay;
        SaveUtil.SaveSurvival();
        Account.timePasses[0].Restart(Registry.PlayerDay);
        SaveUtil.saveTimePassAbout();
        Account.ElectronicsWaitFromDay = Registry.PlayerDay + 1;
        SaveUtil.saveM12GetDay();

        // The right time is set before the restart, which carries it over to the login. Nothing
        // else is called afterwards, so the stored days must be corrected while the account is
        // loaded.
        SetTime(today);
        Restart();
        // This one is a day to wait for, so it goes back to tomorrow; the others go back to today.
        Assert.Equal(Registry.PlayerDay + 1, Account.ElectronicsWaitFromDay);
        Assert.All(
            [
                Account.monthCardCheckSkipDay,
                Account.DailyDealsDay,
                Account.FirstDailyGiftOpenedOn,
                Account.SecondDailyGiftOpenedOn,
                Account.SurvivalGiftDay,
                Account.timePassWeekStartDay,
            ],
            day => Assert.Equal(Registry.PlayerDay, day)
        );
        Assert.InRange(Account.PurchaseWeekEnd, today, today.AddDays(7));
    }
}
