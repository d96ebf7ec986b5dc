namespace EmberWilds.Tests;

public class WeeklyCardAndSupplyTests : EventGame
{
    [Fact]
    public void The_first_day_of_a_weekly_card_begins_at_the_midnight_before_the_player_sees_it()
    {
        var cards = Account.WeekCards;
        cards.setOneWeekBonusByGroup(group: V_Week_Bonus_UI.PetWeek, new DateTime(2024, 3, 5, 15, 0, 0));
        cards.curOneWeekBonus!.OrdinaryCard = Noted.Yes;
        cards.curOneWeekBonus.rewardList[0].OrdinaryTaken = 1;
        cards.saveWeekBonusAbout();
        // The parts of a card:
        // - its group
        // - its first day
        // - whether the player has the advanced card, and whether he has the ordinary one
        // - for each of seven days whether the ordinary reward was taken, and whether the advanced one was
        Assert.Equal(
            "3,2024-03-05 00:00:00,0,1,1_0#0_0#0_0#0_0#0_0#0_0#0_0",
            Saved("Player_Week_Bonus_About")
        );
        Restart();
        Account.WeekCards.setOneWeekBonusByGroup(
            group: V_Week_Bonus_UI.PetWeek,
            new DateTime(2024, 3, 12, 9, 0, 0)
        );
        var card = Account.WeekCards.curOneWeekBonus!;
        Assert.Equivalent(new { curDay = 8, OrdinaryCard = Noted.Yes }, card);
        Assert.Equal([1, 0, 0, 0, 0, 0, 0], card.rewardList.Select(day => day.OrdinaryTaken));
    }

    [Fact]
    public void A_weekly_card_whose_first_day_lies_in_the_future_begins_today()
    {
        Save("Player_Week_Bonus_About", "3,2026-04-20 00:00:00,1,0,0_0#0_0#0_0#0_0#0_0#0_0#0_0");
        OnServerDay(10);
        OnServerDay(12);
        Account.WeekCards.setOneWeekBonusByGroup(group: V_Week_Bonus_UI.PetWeek, Registry.LastServerTime);
        Assert.Equal(3, Account.WeekCards.curOneWeekBonus!.curDay);
    }

    [Fact]
    public void Supplies_of_a_past_day_come_by_mail_if_the_player_took_part()
    {
        // The parts of a day, with _ between them:
        // - its date
        // - 1 if the player has taken part, otherwise 0
        // - the day of the server, at most 8
        // - for each of the five rewards 1 if it was claimed, otherwise 0
        Save(
            "while_supplie_data",
            "20260301_1_1_0,0,0,0,0|20260302_0_2_0,0,0,0,0||20260302_1_9_0,0,0,0,0|soon_1_1_0"
        );
        OnServerDay(3);
        var supplies = Account.ZoneSupplies;
        Assert.Equal(2, supplies.wholeSupplies.Count); // an entry that isn't a day, or not one of the eight, is left out
        Assert.Equal("20260303", supplies.SettleAndGetToday().key);
        Assert.Equal([3, 2], Mails().Select(m => m.rewardList.Count));
        Assert.Equal(ItemKey.Biscuit, Mails()[0].rewardList[0].Key);
        Assert.InRange(Mails()[0].rewardList[0].count, 12, 23);
        supplies.SettleAndGetToday();
        supplies.SettleAndGetToday();
        Assert.Equal((1, 2), (supplies.wholeSupplies.Count, Mails().Count));
    }
}
