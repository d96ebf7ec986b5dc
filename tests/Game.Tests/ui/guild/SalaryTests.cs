/*
 * Checks the guild salary: when a day's pay can be claimed, how often, and what the last claim of
 * a cycle resets. Open prepares an account through Ways.EarnSalary and walks it to the salary
 * window, where the tests tap rows and compare the purse before and after. Restarts between the
 * steps show that claims outlast the session. The longest test instead earns its points by signing
 * in and donating.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class SalaryTests
{
    private const string NinthReward = ItemKey.OrangeDefenceGem;

    /// <summary>The points that the first day's salary asks for. The second day asks for twice as many, and so on.</summary>
    private const int DailyAim = 225;
    private static List<GuildSalaryData> Days => Registry.GuildWindows.guildSalaryData;

    /// <summary>
    /// The cases lie on both sides of two limits. With the start one day ago, day 2 asks for 2 *
    /// 225 = 450 points, so 449 fail and 450 pass. A start of 0 leaves day 2 in the future, and -1
    /// puts even day 1 there, however many points there are.
    /// </summary>
    [Theory]
    // daysAgo: when the salary's first day was
    [InlineData(0, DailyAim, 1, true)]
    [InlineData(0, 9 * DailyAim, 2, false)]
    [InlineData(1, 2 * DailyAim - 1, 2, false)]
    [InlineData(1, 2 * DailyAim, 2, true)]
    [InlineData(8, 9 * DailyAim, 9, true)]
    [InlineData(-1, 9 * DailyAim, 1, false)]
    public void A_days_salary_can_be_claimed_from_that_day_on_by_a_member_with_enough_points(
        int daysAgo,
        int contribution,
        int day,
        bool isPaid
    )
    {
        using var game = new TestGame();
        Ways.EarnSalary(daysAgo, contribution);
        Assert.Equal(
            isPaid,
            new GuildSalaryData(day, DailyAim * day, ItemKey.Coins, itemCount: 1).CheckCanGet()
        );
    }

    [Fact]
    public void A_days_salary_can_be_claimed_once_and_a_second_time_for_a_ticket()
    {
        using var session = Open(daysAgo: 0, contribution: DailyAim);
        session.Player.Bag.Gain(new(ItemKey.AdvertTicket, 1), PlayerItemListObj.NotInServerLog, isTold: false);
        var (coins, tickets) = (Purse.Held(Currency.Coins), AdOrTicket.Tickets);
        // Number 0 is the ninth day, which has a place of its own on the screen
        session.Tap("UI_GuildSalaryItem[1]/getBtn");
        // Calls the handler past the screen, as a second claim of the same row. The coins below
        // may rise by one salary only.
        Registry.GuildWindows.uiSalaryItem[0].clickBuyBtn();
        const int firstSalary = 2000;
        Assert.Equal(coins + firstSalary, Purse.Held(Currency.Coins));

        session.Tap("UI_GuildSalaryItem[1]/adTipBtn");
        session.Tap("chooseBtn1");
        // The second tap must offer no choice, since the ticket has already paid for the repeat.
        session.Tap("UI_GuildSalaryItem[1]/adTipBtn");
        Assert.False(session.IsShown("chooseBtn1"));

        session.Restart();
        Ways.Find("guild_salary")!.Walk(session);
        Assert.Equal((coins + 2 * firstSalary, tickets - 1), (Purse.Held(Currency.Coins), AdOrTicket.Tickets));
        Assert.False(session.IsShown("getBtnRot"));
    }

    [Fact]
    public void The_last_claim_begins_a_new_cycle()
    {
        // Covers the ninth day's 9 * 225 = 2025 points, so no row is refused for lack of them.
        const int enoughForAll = 2100;
        using var session = Open(daysAgo: 8, enoughForAll);
        int gems = Purse.Held(NinthReward);
        // The separate ninth row comes last; once all nine are claimed, the cycle starts again at
        // day 1 with no points.
        foreach (var row in Registry.GuildWindows.uiSalaryItem.Append(Registry.GuildWindows.fixeddSalaryItem))
            session.Tap(row.getBtn);
        Assert.Equal(
            (gems + 1, 0, 1),
            (Purse.Held(NinthReward), GuildData.ContributedThisCycle(), SalaryCycle.Today)
        );
        // Points to spend are counted apart from the cycle's points and survive its reset.
        Assert.Equal(enoughForAll, GuildData.PointsToSpend());
        Assert.All(Days, day => Assert.Equal((0, 0), (day.canGet, day.RewardTaken)));

        session.Restart();
        Assert.All(Days, day => Assert.Equal((0, 0), (day.canGet, day.RewardTaken)));
    }

    [Fact]
    public void A_member_who_signs_in_and_donates_every_day_earns_the_whole_salary()
    {
        const int DaysOfSalary = 9,
            PointsADay = 350;
        using var session = new Session(Ways.Find("guild_donations")!.Setup);
        for (int day = 1; day <= DaysOfSalary; day++)
        {
            if (day > 1)
                session.Restart(away: TimeSpan.FromDays(1));
            Ways.Find("guild_signin")!.Walk(session);
            foreach (string key in (string[])["btn_signin_silver", "btn_signin_gold"])
            {
                session.Tap(key);
                session.Tap("btn_ok");
            }
            session.Back();

            session.Tap("btn_hall_donate");
            Registry.GuildWindows.uidonateItemItem.ForEach(crate => session.Tap(crate.supply_1_Btn));
            session.Back();

            session.Tap("btn_hall_salary");
            // Single throws unless just one row can be claimed, so this also checks that no day is
            // left over or missing. Day n asks for 225n points and the member has 350n.
            session.Tap(
                Registry
                    .GuildWindows.uiSalaryItem.Append(Registry.GuildWindows.fixeddSalaryItem)
                    .Single(row => row.getBtnRot.Active)
                    .getBtn
            );
            session.Back();
        }
        Assert.Equal((1, 0), (SalaryCycle.Today, GuildData.ContributedThisCycle()));
        Assert.Equal(DaysOfSalary * PointsADay, GuildData.PointsToSpend());

        float attack = session.Player.AttackShareAdded;
        session.Tap("btn_hall_skill");
        session.Tap("skill_up_btn");
        Assert.True(session.Player.AttackShareAdded > attack);
    }

    private static Session Open(int daysAgo, int contribution)
    {
        var session = new Session(
            new SessionSetup { Account = Account.Mid, Prepare = _ => Ways.EarnSalary(daysAgo, contribution) }
        );
        Ways.Find("guild_salary")!.Walk(session);
        return session;
    }
}
