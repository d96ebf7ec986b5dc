/*
 * Plays the week card window: a gift for everyone, a card bought with coins, and a reward for each
 * of seven days. The long test walks through one whole week and into the next, and the others
 * check what the window leaves behind in the screens around it. Cards and Week look their objects
 * up at each use, so they stay valid after a restart. A tap is often doubled by a direct call of
 * its handler to show that a reward is paid once.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class WeekCardTests
{
    private static V_Week_Bonus_UI Cards => Registry.Hud.WeekCardWindow;
    private static OneWeekBonus Week => Registry.Account.WeekCards.curOneWeekBonus!;

    [Fact]
    public void A_week_card_gives_its_reward_once_a_day()
    {
        using var session = new Session(Account.Mid);
        var way = Ways.Find("week_cards.pet_week_btn")!;
        way.Walk(session);
        Ways.HoldExactly(0, ItemKey.Coins);
        session.Tap("buy_coin_pass_btn");
        session.Run(0.5f);
        Assert.False(session.IsShown("twiceOkBg"));

        // This is exactly the price, so a balance of zero shows one sale. The direct call of
        // buyPassNow after the confirmation must not start a second one.
        Ways.HoldExactly(58_000, ItemKey.Coins);
        session.Tap("buy_coin_pass_btn");
        session.Run(0.5f);
        session.Tap("twiceOkBtn");
        Cards.buyPassNow();
        session.Run(0.5f);
        Assert.Equal(
            (Noted.Yes, Noted.No, 0),
            (Week.OrdinaryCard, Week.AdvancedCard, Purse.Held(ItemKey.Coins))
        );

        const int gift = 5,
            firstDay = 30;
        int food = Purse.Held(ItemKey.PetFood);
        session.Tap("gift_item_btn");
        Cards.gift_item_btn_click();
        Assert.Equal(
            (food + gift, false),
            (Purse.Held(ItemKey.PetFood), Cards.pet_week_btn_alert_point.Active)
        );
        session.Tap("UI_WeekBonusReward[0]/reward_icon_1");
        Cards.uiWeekBonusRewardItemJsList[0].reward_1_click();
        // Neither tap may pay: one reward is for the advanced card, and the other for tomorrow
        session.Tap("UI_WeekBonusReward[0]/reward_icon_2");
        session.Tap("UI_WeekBonusReward[1]/reward_icon_1");
        Assert.Equal(
            (food + gift + firstDay, 0, 0),
            (Purse.Held(ItemKey.PetFood), Week.rewardList[0].AdvancedTaken, Week.rewardList[1].OrdinaryTaken)
        );

        session.Back();
        // Skips just to midnight: at 10:00 that would be 14 hours. The gift's dot returns once the
        // game has heard the new time.
        session.Skip(session.Server.Now.Date.AddDays(1) - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => Cards.gift_alert_point.Active, mostSeconds: 10);
        session.Tap("UI_WeekBonusReward[1]/reward_icon_1");
        Assert.Equal((1, 0), (Week.rewardList[1].OrdinaryTaken, Week.rewardList[2].OrdinaryTaken));

        // Day 1 plus the midnight above plus five days makes day 7. The rewards are counted from
        // 0, and 0 and 1 are already taken, so the loop takes 2 to 6.
        session.Restart(away: TimeSpan.FromDays(5));
        session.Run(2);
        way.Walk(session);
        Assert.Equal((7, 1), (Week.curDay, Week.rewardList[0].OrdinaryTaken));
        for (int day = 2; day < 7; day++)
            session.Tap($"UI_WeekBonusReward[{day}]/reward_icon_1");
        session.Run(3);
        // Taking the seventh reward completes the week. A new one starts at day 1 without a card,
        // and the card is for sale again.
        Assert.Equal((1, Noted.No, 0), (Week.curDay, Week.OrdinaryCard, Week.rewardList[6].OrdinaryTaken));
        Assert.True(session.IsShown("buy_coin_pass_btn"));
    }

    [Fact]
    public void Closing_the_week_cards_brings_back_the_pets_card()
    {
        using var session = new Session(Account.Mid);
        Ways.Find("week_cards.pet_week_btn")!.Walk(session);
        session.Back();
        Assert.True(session.IsShown("itemInfoPetLevelUpBtn"));
    }

    /// <summary>
    /// The second tab can't open while the server refuses to tell the time. The gift must then be
    /// booked on the pet week that is still shown, not on the stone week that was tapped.
    /// </summary>
    [Fact]
    public void The_gift_of_the_shown_tab_can_be_taken_even_if_another_tab_could_not_open()
    {
        using var session = new Session(Account.Mid);
        Ways.Find("week_cards.pet_week_btn")!.Walk(session);
        session.Server.Refuse("game.getServerTime");
        session.Tap("tab_1");
        session.Run(2);
        session.Server.Resume();
        session.Tap("gift_item_btn");
        Assert.Equal(
            (true, false),
            (
                WeekTheme.Of(V_Week_Bonus_UI.PetWeek).IsGiftTaken,
                WeekTheme.Of(V_Week_Bonus_UI.StoneWeek).IsGiftTaken
            )
        );
    }

    [Fact]
    public void The_pet_centre_counts_material_that_a_week_card_has_just_given()
    {
        using var session = new Session(Account.Late);
        Ways.Find("week_cards.pet_break_btn")!.Walk(session);
        session.Tap("gift_item_btn");
        session.Back();
        // The text shows the cost and the stock with a slash between them, so the second part is
        // the stock: "20/35" would give 35.
        string held = Registry.Hud.PetCentre.Pet_break_sheet.cost.amount.Text.Split('/')[1];
        Assert.Equal($"{Purse.Held(ItemKey.PetAdvance)}", held);
    }
}
