/*
 * Checks the New Year event from its start to the letters for unclaimed rewards. Begin sets the
 * period of the event and logs in, which loads quests and gifts if the event runs. After that,
 * checkRefreshDay takes up a new day or the end of the event and may be called repeatedly.
 * Decorations belong to one event, which is told apart by its start time.
 */
namespace EmberWilds.Tests;

public class NewYearTests : EventGame
{
    private NewYearQuestListObj Event => Player.NewYearEvent;

    /// <summary>
    /// The event starts at 10:00 on day 1 and the login is at noon, so it is already running on its
    /// first day.
    /// </summary>
    private void Begin(int day)
    {
        (Registry.NewYearEventStart, Registry.NewYearEventEnd) = (FirstDay.AddHours(10), FirstDay.AddDays(20));
        OnServerDay(day);
    }

    [Fact]
    public void Without_the_event_nothing_is_loaded()
    {
        Assert.False(Event.isFire);
        // Deeds and refreshes are reported whether or not an event runs, so they must do nothing
        // here instead of failing on the empty lists.
        Event.CountDeed(NewYearQuestKind.KillMonster, KillCounts.AnyKill);
        Event.checkRefreshDay();
        Assert.Empty(Event.allNewYearQuestList);
    }

    [Fact]
    public void Each_day_of_the_event_brings_new_gifts()
    {
        Begin(day: 1);
        var last = Event.allNewYearQuestList[NewYearQuestKind.NewDay][^1];
        // The first gift is sold out. A refresh on the same day comes before the wait, so the
        // renewal below must come from the change of day.
        Event.newYearChargeList[0].lastBuyCount = 0;
        Event.checkRefreshDay();
        Wait(TimeSpan.FromDays(2));
        Event.checkRefreshDay();
        // The session goes from day 1 to day 3 without a refresh on day 2, and the progress still
        // equals the day of the event.
        Assert.Equal((3, 3), (Event.curDay, last.curProgress));
        Assert.Equal([1, 1, 1, 2, 2], Event.newYearChargeList.Select(g => g.TimesLeft));
        Assert.StartsWith("new_year_charge_3_", Event.newYearChargeList[0].Record.Key);
        Begin(day: 10);
        // The underscore after the number matters: set 1 is used again on day 10, and a key of a
        // set 10 wouldn't match.
        Assert.StartsWith("new_year_charge_1_", Event.newYearChargeList[0].Record.Key);
    }

    [Fact]
    public void Finished_quests_unlock_decorations_for_the_whole_event_and_no_longer()
    {
        Begin(day: 1);

        var green = Event
            .allNewYearQuestList[NewYearQuestKind.KillMonster]
            // In the rows of these quests, the field "day" holds the gift that the quest unlocks
            .Find(q => q.Record.day == NewYearGift.GreenFireworks)!;
        // The whole goal is reported in one deed, so this quest is finished at once and unlocks
        // its decoration without a claim.
        Event.CountDeed(NewYearQuestKind.KillMonster, green.WhatCounts, green.Goal);
        Assert.True(Event.isGreenFireWorksOpen);
        Assert.False(Event.isFlowerFireWorksOpen);
        Begin(day: 2);
        Assert.True(Event.isGreenFireWorksOpen);
        // Moving the start by one hour makes it another event, so decorations from the last one
        // must be locked again.
        Registry.NewYearEventStart = FirstDay.AddHours(11);
        OnServerDay(2);
        Assert.False(Event.isGreenFireWorksOpen);
    }

    /// <param name="returnsOn">The day on which the player comes back after the event has ended; null when he was there at its end.</param>
    /// <param name="isNextOn">Whether another event runs by then.</param>
    [Theory]
    [InlineData(null, false)]
    [InlineData(23, false)]
    [InlineData(50, true)]
    public void Unclaimed_rewards_of_quests_come_by_mail(int? returnsOn, bool isNextOn)
    {
        Begin(day: 19);
        Event.CountDeed(NewYearQuestKind.Charge, count: 30);
        int owed = Event
            .allNewYearQuestList.Values.SelectMany(quests => quests)
            .Count(quest => quest.canGetReward());
        // Without an owed reward, the test would say nothing about letters.
        Assert.True(owed > 0);
        if (returnsOn is { } day)
        {
            (Registry.NewYearEventStart, Registry.NewYearEventEnd) = isNextOn
                ? (FirstDay.AddDays(48), FirstDay.AddDays(57))
                : default;
            OnServerDay(day);
        }
        else
            Wait(TimeSpan.FromDays(3));
        // The event ends as day 21 begins. Waiting three days from day 19 leads to day 22, past
        // the end, with the session still running. The second call must not send the letters
        // again.
        Event.checkRefreshDay();
        Event.checkRefreshDay();
        Assert.NotEmpty(SaveUtil.loadAllMail()!.SelectMany(letter => letter.rewardList));
        int letters = SaveUtil.loadAllMail()!.Count;
        // One more login, on day 23, 24 or 51, must add no letter. Day 51 lies inside the next
        // event, so its quests are loaded then, while in the other cases the list stays empty.
        OnServerDay((returnsOn ?? 22) + 1);
        Event.checkRefreshDay();
        Assert.Equal(
            (letters, isNextOn),
            (SaveUtil.loadAllMail()!.Count, Event.allNewYearQuestList.Count > 0)
        );
    }
}
