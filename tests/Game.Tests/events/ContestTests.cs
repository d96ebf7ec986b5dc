/*
 * Checks which contest the calendar gives for a day and how a contest is settled and paid. A
 * hunting contest first closes in SettleOrOpen and keeps its result. The server's reply with the
 * places then goes to sendRewardNow, which mails the rewards and opens the next contest. Each
 * payment is tied to a contest's number, so a repeated reply must not pay again.
 */
namespace EmberWilds.Tests;

public class ContestTests : EventGame
{
    /// <summary>From day 2 on, two days of hunting follow each day of fun.</summary>
    [Theory]
    [InlineData(1, null, "1 of kind 1")]
    [InlineData(2, null, "2 of kind 2")]
    [InlineData(3, "1 of kind 1, day 1", null)]
    [InlineData(4, "1 of kind 1, day 2", null)]
    [InlineData(5, null, "3 of kind 3")]
    [InlineData(7, "2 of kind 2, day 2", null)]
    [InlineData(8, null, "4 of kind 4")]
    [InlineData(9, "3 of kind 3, day 1", null)]
    [InlineData(11, null, "5 of kind 1")]
    public void Contests_take_turns(int day, string? hunting, string? fun)
    {
        Assert.Equal(
            hunting,
            ContestCalendar.Hunting(day) is { } h ? $"{h.Id} of kind {h.Kind}, day {h.Day}" : null
        );
        Assert.Equal(fun, ContestCalendar.Fun(day) is { } f ? $"{f.Id} of kind {f.Kind}" : null);
    }

    [Fact]
    public void The_next_contest_opens_as_soon_as_the_last_one_is_settled()
    {
        Registry.AreContestsOpen = true;
        OnServerDay(3);
        var hunt = Account.HuntingContest;
        hunt.SettleOrOpen();
        Assert.Equal((true, HuntingStyle.Free, 1), (hunt.isOpen, hunt.KindToday, hunt.ContestId));
        (hunt.FreeEntriesOfFirstDay, hunt.day_1_score) = (0, 500);

        // Day 3 plus three days is day 6, the first day of hunting contest 2. Contest 1 is still
        // unpaid, so SettleOrOpen closes it but keeps its number and its score of 500.
        Wait(TimeSpan.FromDays(3));
        hunt.SettleOrOpen();
        Assert.Equal((false, 1, 500), (hunt.isOpen, hunt.ContestId, hunt.day_1_score));
        // Places arrive as strings or as numbers. Place 11 and group place 2 each bring a letter,
        // while guild place "0" brings none.
        var places = Json(
            """{"hunting":{"lastHuntingRankNo":"11","lastGuildHuntingRankNo":"0","lastGroupHuntingRankNo":2}}"""
        );
        hunt.sendRewardNow(places, contestId: 1);
        hunt.sendRewardNow(places, contestId: 1);
        Assert.Equal(
            ["[4DF8FF]狩猎竞技-排名结算！[-]", "[4DF8FF]狩猎竞技-小组赛结算！[-]"],
            Mails().Select(m => m.title)
        );
        Assert.Contains("第11名", Mails()[0].content);
        // Paying contest 1 has opened contest 2 without another call of SettleOrOpen, with fresh
        // entries and no score.
        Assert.Equal((true, HuntingStyle.Melee, 2), (hunt.isOpen, hunt.KindToday, hunt.ContestId));
        Assert.Equal((1, 3, 0), (hunt.FreeEntriesOfFirstDay, hunt.BuyableEntriesOfFirstDay, hunt.day_1_score));
    }

    [Fact]
    public void A_reply_that_cant_be_read_settles_the_contest_all_the_same()
    {
        var fun = Account.OneDayContest;
        // Six contests are settled, but the list keeps the latest five, so "1" has dropped out.
        for (int id = 1; id <= 6; id++)
            fun.sendRewardNow(Json("""{"myRankNo":false}"""), id);
        Assert.Equal(["2", "3", "4", "5", "6"], fun.has_get_list);
        // A place that is no number is reported as an error, yet the contest is still listed as
        // settled, so it isn't tried again and again.
        fun.sendRewardNow(Json("""{"myRankNo":"?"}"""), contestId: 7);
        Game.ExpectError("paying for contest 7");
        Assert.Equal("7", fun.has_get_list[^1]);
        Assert.Empty(Mails());
    }
}
