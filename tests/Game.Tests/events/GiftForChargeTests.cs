/*
 * Checks when offers of gifts for purchases begin, how long they last and what happens to gifts
 * that nobody fetched. A login on a fitting day starts an offer, and purchases and spent coins
 * count towards it while it runs. Its state is saved, so a later login on the same day goes on
 * with it or finds it over. When the next offer begins, what was earned in the last one goes out
 * by mail.
 */
namespace EmberWilds.Tests;

public class GiftForChargeTests : EventGame
{
    private GiftForChargeListObj Gifts => Player.PurchaseGifts;

    /// <summary>Offers begin on days that end in 0, 3, 5 and 8.</summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    [InlineData(5, true)]
    [InlineData(6, false)]
    [InlineData(8, true)]
    public void Offers_begin_on_certain_days(int day, bool isOn)
    {
        OnServerDay(day);
        const int prices = 4;
        Assert.Equal((isOn, isOn ? prices : 0), (Gifts.IsRunning, Gifts.allGiftForChargeList.Count));
    }

    [Fact]
    public void An_offer_lasts_seventeen_hours_and_does_not_begin_again_on_the_same_day()
    {
        // The offer begins at 1:00, so its seventeen hours end at 18:00. The logins at 17 and 18
        // below stand on either side of that end.
        OnServerDay(10, hour: 1);
        SaveUtil.saveGiftForChargeAbout();
        // These are the prices on even dates.
        Assert.Equal(["6", "30", "98", "328"], Gifts.allGiftForChargeList.Select(g => g.Yuan));
        // No offer has the price 60, so this purchase must mark nothing, while 98 marks the third
        // offer.
        Gifts.check_gift_for_charge_quest_pro(yuan: "60");
        Gifts.check_gift_for_charge_quest_pro(yuan: "98");
        Assert.Equal([0, 0, 1, 0], Gifts.allGiftForChargeList.Select(g => g.PurchaseMade));
        foreach (int coins in (int[])[2500, 3000, 1000, 1000])
            Gifts.addCostCoint(coins);
        // The sum goes 2500, 5500, 6500 and then stays there: the last 1000 coins no longer count.
        Assert.Equal(2500 + 3000 + 1000, Gifts.CoinsSpent);

        OnServerDay(10, hour: 17);
        Assert.Equal(
            (true, 6500, 1),
            (Gifts.IsRunning, Gifts.CoinsSpent, Gifts.allGiftForChargeList[2].PurchaseMade)
        );
        OnServerDay(10, hour: 18);
        // The four offers are still listed after the end, but a purchase at a matching price must
        // not mark one any more.
        Gifts.check_gift_for_charge_quest_pro(yuan: "6");
        Assert.Equal(
            (false, 4, 0),
            (Gifts.IsRunning, Gifts.allGiftForChargeList.Count, Gifts.allGiftForChargeList[0].PurchaseMade)
        );
    }

    [Fact]
    public void Offers_go_on_when_a_clock_that_was_ahead_is_set_right()
    {
        // The save now holds an offer from day 40, which lies ahead of the corrected clock. On day
        // 10 it must not block a new one, whose end is counted from the login.
        OnServerDay(40);
        SaveUtil.saveGiftForChargeAbout();
        OnServerDay(10);
        Assert.Equal(Registry.LastServerTime.AddHours(17), Gifts.endTime);
        Game.Run(6); // the game saves the gifts five seconds after the login
        OnServerDay(13);
        // lastDay is the day on which the latest offer began
        Assert.Equal((true, 13), (Gifts.IsRunning, Gifts.lastDay));
    }

    [Fact]
    public void Gifts_that_were_earned_and_not_fetched_come_by_mail_once()
    {
        OnServerDay(10, hour: 1);
        // This goes past the first goal, which earns the first pot of coins. The purchase below
        // earns the content of the third offer.
        Gifts.addCostCoint(GiftForChargeListObj.FirstPotGoal + 500);
        Gifts.check_gift_for_charge_quest_pro(yuan: "98");
        (string, int)[] earned =
        [
            (ItemKey.Coins, GiftForChargeListObj.FirstPotCoins),
            .. Rewards(Gifts.allGiftForChargeList[2].Content),
        ];

        // Day 13 begins a new offer, so what is left from day 10 has to be sent before the
        // counters are cleared.
        OnServerDay(13);
        // Checking twice must not send the gifts twice. The rewards of all matching letters are
        // joined below, so a repeated letter would show up as extra items.
        Gifts.checkGiftForChargeRefresh();
        Gifts.checkGiftForChargeRefresh();
        var mails = SaveUtil.loadAllMail()!.FindAll(mail => mail.title == "充值加送漏领补发");
        Assert.Equal(earned, Rewards(mails.SelectMany(mail => mail.rewardList)));
        Assert.Equal((true, 13, 0), (Gifts.IsRunning, Gifts.lastDay, Gifts.CoinsSpent));
    }

    [Theory]
    [InlineData(29, 3)]
    [InlineData(30, 4)]
    [InlineData(40, 5)]
    public void More_kinds_of_gifts_can_come_at_higher_levels(int level, int gifts) =>
        Assert.Equal(gifts, GiftForChargeListObj.GiftsFor(level));
}
