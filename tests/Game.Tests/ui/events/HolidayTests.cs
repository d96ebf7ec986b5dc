/*
 * Plays the holiday event by taps on two days, one on which candy is earned and exchanged and one
 * on which money paid earns rewards. After a reward is taken by a tap, the row's click method is
 * called directly to show that a second claim adds nothing. Each test then restarts the game and
 * reads the saved state back.
 */
namespace EmberWilds.Tests;

/// <summary><see cref="VendingTests"/> covers what this event has in common with the vending machine.</summary>
public sealed class HolidayTests : EventWindowGame
{
    private const int FirstDay = 11,
        DayOfSecondEdition = 40;

    private static V_Activity_Holiday_UI Window => Registry.HolidayWindow!;
    private static HolidayActivityObj Holiday => Registry.HolidayEvent!;

    protected override void Open()
    {
        Game.RunUntil(() => Window.btnOpen.Active);
        Game.Tap(Window.btnOpen);
        Game.Run(0.5f);
    }

    [Fact]
    public void Candy_is_earned_counted_and_spent()
    {
        const int candyOfToday = 20,
            priceOfFirst = 5;
        var session = OpenOnDay(FirstDay);
        session.Tap("UI_HolidayGiftLoginItem/ui_receive_btn");
        var quest = Holiday.holidayQuestListObj[0];
        // Passing the quest's own type and target fulfils it in one call.
        Holiday.check_holiday_one_quest_progress(quest.Record.type, quest.Record.value1);
        Assert.True(Window.tabRedDot[V_Activity_Holiday_UI.QuestTab].Active);
        session.Tap(Window.tabNormal[V_Activity_Holiday_UI.QuestTab]);
        session.Tap("UI_HolidayQuestItem[0]/ui_get_btn");
        Window.uiQuestItemJsList[0].clickGetBtn();
        int earned = candyOfToday + quest.reward_1_count;
        Assert.Equal(
            (earned, earned, false),
            (Held(ItemKey.Candy), Holiday.Score, Window.tabRedDot[V_Activity_Holiday_UI.QuestTab].Active)
        );

        session.Tap(Window.tabNormal[V_Activity_Holiday_UI.ExchangeTab]);
        session.Tap("UI_HolidayExchangeItem[0]/buyBtn");
        // The third offer stays at 0 purchases, so this tap must cost nothing. Only the first
        // offer's 5 candies are gone afterwards, while Score keeps the full amount earned.
        session.Tap("UI_HolidayExchangeItem[2]/buyBtn");
        session.Restart();
        Open();
        Assert.Equal((earned - priceOfFirst, earned), (Held(ItemKey.Candy), Holiday.Score));
        Assert.Equal([1, 0, 0], Holiday.holidayExChangeListObj.Take(3).Select(offer => offer.get_times));
    }

    [Fact]
    public void In_every_second_round_the_total_paid_earns_the_rewards()
    {
        var session = OpenOnDay(DayOfSecondEdition);
        session.Buy(yuan: 30, PurchaseKind.Gold);
        // The payment is credited while the game runs, so the reward can't be claimed before
        // YuanPaid has reached 30.
        session.RunUntil(() => Holiday.YuanPaid == 30);
        session.Run(4);
        session.Tap("getRewardShowOkBtn");
        session.Run(0.5f);
        session.Tap("UI_HolidayAccumulateItem[0]/ui_receive_btn");
        Window.uiHolidayAccumulateList[0].ui_receive_click();
        Assert.Equal((1, 100 + 30), (Held(ItemKey.AnimalHorn), Holiday.Score));
        session.Restart();
        Open();
        Assert.Equal([1, 0, 0], Holiday.holidayTotalChargeObj.Take(3).Select(total => total.RewardTaken));
        Assert.Contains("30元", Window.uiHolidayAccumulateList[0].gift_lbl_des.Text);
    }
}
