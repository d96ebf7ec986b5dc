/*
 * Checks that saved dates survive a clock that jumps and an absence of many days. One group of
 * tests plays 60 days ahead, then uses GoBack to open the same save folder at the right date and
 * looks for waits that still point to the wrong one. The other group compares two texts made by
 * Calendar, one before and one after a jump, or one for each of two visiting habits. LookAround
 * has to run before Calendar, since some events are settled only when their window opens.
 */
using EmberWilds.Rehearsal;
using Database = EmberWilds.Server.Store.Database;

namespace EmberWilds.Tests;

/// <summary>Tests what a player finds after a long absence, or after his machine's clock was wrong for a while.</summary>
public sealed class WrongClockTests : IDisposable
{
    private static readonly TimeSpan Ahead = TimeSpan.FromDays(60);

    /// <summary>
    /// The sessions of one test share this folder, which is how the save made under the wrong clock
    /// reaches the session under the right one. Dispose removes it after the test.
    /// </summary>
    private readonly string _folder = PassingFolder.Make();

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>Sets the clock right.</summary>
    private Session GoBack(Session ahead)
    {
        // Has to be read before the session is disposed. If play began on day D and went on at
        // D+60, this gives about D again.
        var now = ahead.Server.Now - Ahead;
        ahead.Dispose();
        // Opened after the old session has let go of the server's store. Removes the rows whose
        // name contains "time", and Wait makes sure they are gone before the next session starts
        // on the same folder.
        using (var store = new Database(Path.Combine(_folder, "server", "server.db")))
            store.Work(session => session.Run($"DELETE FROM series WHERE name LIKE '%time%'")).Wait();
        return new Session(
            new SessionSetup
            {
                Account = Account.First,
                SaveFolder = _folder,
                Date = now,
            }
        );
    }

    [Fact]
    public void After_the_clock_was_set_right_nothing_waits_for_the_wrong_date()
    {
        // Not declared with using, because GoBack disposes this session.
        var session = new Session(
            new SessionSetup
            {
                Account = Account.Mid,
                SaveFolder = _folder,
                Prepare = _ => SaveUtil.OpenFacility(System_Name_All.login_reward),
            }
        );
        Ways.GatherPeople();
        // From here to GoBack the test starts as many timed things as it can, so that their dates
        // are saved 60 days too late.
        session.Restart(away: Ahead);
        SalaryCycle.Begin();
        session.Talk(System_Name_All.login_reward);
        session.Tap("UI_LoginRewardItem[0]/claimBtn");
        session.Run(1);
        session.Back();
        session.Tap("btnGuaJi");
        session.Tap("gua_ji_reward_btn");
        session.Run(1);
        session.Tap("uiRewardBgGetBtn");
        session.Run(3);
        session.Back();
        OpenDispatch(session);
        session.Tap("UI_SurviorQuestItem[0]/goBtn");
        session.Run(1);
        session.Back();
        // Leaves stamina below its maximum, so that its recovery is also timed by the wrong clock.
        Stamina.Spend(cost: 100);
        Registry.Hud.MechBattleWindow.OpenBattleUI();
        SaveUtil.SaveNextFirstAidOfMechPreview(
            Registry.LastServerTime.AddDays(V_Gameing_UI_MAP.DaysBetweenFirstAidKits)
        );

        using var later = GoBack(session);
        // With D as the right date, the session now stands at D+1, while the save was written at
        // D+60. The checks below expect what one day of absence brings.
        later.Restart(away: TimeSpan.FromDays(1));
        later.Run(2);
        Assert.Equal(Consts.MostStamina, Registry.Stamina);
        Assert.True(Registry.LastServerTime >= Registry.Account.NextLoginReward);
        // Idle time has to count from about D. A start left at D+60 would give about -59 days
        // here.
        Assert.InRange((Registry.LastServerTime - Registry.Account.IdleSince).TotalDays, 0.9, 1.1);
        Assert.True(Registry.Hud.SupplyDropWindow.SecondsLeft > 0);
        // The cycle began on its day 1 and one day has passed.
        Assert.Equal(2, SalaryCycle.Today);
        Assert.True(ClacUtil.strToTime(Registry.MechBattleFirstOpenedOn) < Registry.LastServerTime);
        // The wait was cut to a week when the clock was right again
        Assert.InRange(
            (ClacUtil.strToTime(SaveUtil.LoadNextFirstAidOfMechPreview()) - Registry.LastServerTime).TotalDays,
            5.9,
            6.1
        );
        OpenDispatch(later);
        // The quest that was sent out under the wrong clock has come to its end, and the one that
        // was never sent is still on offer.
        var rows = Registry.RewardWindows.uiSurviorQuestItemList;
        Assert.Equal(
            [SurviorQuestObj.Finished, SurviorQuestObj.Offered],
            rows.Take(2).Select(row => row.surviorQuestObj!.State)
        );
    }

    [Fact]
    public void Cards_bought_while_the_clock_was_ahead_go_on_giving_gifts_every_day()
    {
        var session = new Session(new SessionSetup { Account = Account.Mid, SaveFolder = _folder });
        session.Restart(away: Ahead);
        // The two purchases below cost 1 and 98, which together make 99.
        Ways.HoldExactly(99, ItemKey.ChargeVoucher);
        var charges = Registry.Hud.PurchaseWindow;
        Registry.Account.timePasses[0].Restart(Registry.PlayerDay);
        charges.PayWithVouchers(yuan: 1, PurchaseKind.DailyDeal, detail: "");
        // The detail "1" stands for the first pass, timePasses[0]
        charges.PayWithVouchers(yuan: 98, PurchaseKind.TimePass, detail: "1");
        charges.month_card_3_get_btn_click(); // any purchase from this window opens this month card, also one that vouchers pay for
        Assert.Equal(Noted.Yes, Registry.Account.curDayMonth3HasGet);

        using var later = GoBack(session);
        // One day after the right date, what was taken or bought under the wrong clock must be
        // open again: the month card's gift, the small deal and the pass's claim.
        later.Restart(away: TimeSpan.FromDays(1));
        later.Run(2);
        Assert.Equal(
            (Noted.No, DailyDeal.ForSale),
            (Registry.Account.curDayMonth3HasGet, Registry.Account.SmallDealState)
        );
        Assert.True(Registry.Account.timePasses[0].HasClaim(Registry.PlayerDay));
        // A week's end left over from the wrong clock would lie some 60 days ahead, far outside
        // this range.
        Assert.InRange((Registry.Account.PurchaseWeekEnd - Registry.LastServerTime).TotalDays, 0, 8);
    }

    /// <summary>When the machine's battery is flat, its clock shows a date years ago.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(12)]
    public void One_start_while_the_clock_is_years_behind_changes_nothing(int day)
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = day });
        Ways.HoldExactly(99, ItemKey.ChargeVoucher);
        Registry.Hud.PurchaseWindow.PayWithVouchers(
            yuan: 30,
            PurchaseKind.SeasonPass,
            detail: PassOffer.Ordinary
        );
        // Gives the island and the first quest values that Calendar prints, and saves them, so
        // that a restart which wiped them would show up as a difference.
        Registry.Account.FurthestIslandWon = 3;
        SaveUtil.SaveSurvival();
        session.Player.NewServerEvent.allDay7QuestList[0].curProgress = 1;
        SaveUtil.saveDay7QuestAbout();
        // Comes before the first snapshot as well; otherwise the later one would differ merely
        // because the windows had been opened.
        LookAround(session);
        string before = Calendar(session);
        var now = Registry.LastServerTime;
        // Goes back a little over six years and then forward by the same span. The calendar must
        // be unchanged at both stops, not just after the return.
        foreach (int days in new[] { -2250, 2250 })
        {
            session.Restart(away: TimeSpan.FromDays(days));
            LookAround(session);
            Assert.Equal(before, Calendar(session));
        }
        // The two jumps cancel out, which leaves just the short time that the session itself has
        // run.
        Assert.InRange(Registry.LastServerTime, now, now.AddMinutes(2));
    }

    [Fact]
    public void A_player_who_began_while_the_clock_was_years_behind_keeps_his_first_weeks()
    {
        using var session = new Session(
            new SessionSetup { Account = Account.Settler, Date = new(2020, 1, 1, 12, 0, 0) }
        );
        LookAround(session);
        string before = Calendar(session);
        // The jump forward is the clock being put right. It must not count as 2250 days of play,
        // which would end the first weeks.
        session.Restart(away: TimeSpan.FromDays(2250));
        LookAround(session);
        Assert.Equal(before, Calendar(session));
    }

    [Theory]
    [InlineData(4, 1)]
    [InlineData(7, 1)]
    [InlineData(40, 4)]
    [InlineData(400, 40)]
    public void A_player_who_stays_away_for_days_finds_the_same_events_as_one_who_came_every_day(
        int days,
        int daysBetweenVisits
    )
    {
        // Plays the same start in a session of its own and returns the calendar at the end. For 40
        // days with 4 between visits there are ten restarts, against a single one of 40 days. The
        // days must be a multiple of the step: 40 with a step of 3 would end on day 42.
        string AfterVisits(int everyDays)
        {
            using var session = new Session(new SessionSetup { Account = Account.Mid, Day = 5 });
            Ways.HoldExactly(99, ItemKey.ChargeVoucher);
            Registry.Hud.PurchaseWindow.PayWithVouchers(
                yuan: 30,
                PurchaseKind.SeasonPass,
                detail: PassOffer.Ordinary
            );
            LookAround(session);
            for (int day = 0; day < days; day += everyDays)
            {
                session.Restart(away: TimeSpan.FromDays(everyDays));
                LookAround(session);
            }
            return Calendar(session);
        }
        Assert.Equal(AfterVisits(daysBetweenVisits), AfterVisits(days));
    }

    /// <summary>Opens the windows that settle something only when they are opened.</summary>
    private static void LookAround(Session session)
    {
        // Lets the session settle after its start before windows are opened. The purchase window
        // is left open, so callers go on to Calendar or a restart.
        session.Run(4);
        Registry.Hud.IdleAndPowerWindows.openPowerRank();
        session.Run(1);
        session.Back();
        Registry.Hud.PurchaseWindow.openCharge();
        Registry.Hud.PurchaseWindow.OpenMonthTab();
        session.Run(1);
    }

    /// <summary>
    /// Writes the state of seasons, passes and events as text, one subject a line, so that a failed
    /// comparison shows which of them moved. An event that doesn't exist leaves blanks. It reads
    /// Registry, and therefore describes the session that is running now.
    /// </summary>
    private static string Calendar(Session session)
    {
        var account = Registry.Account;
        var week = session.Player.NewServerEvent;
        // A closed contest gives "none", so a change of its id while it is closed doesn't count as
        // a difference.
        static string Named(RankedContest contest) => contest.isOpen ? $"{contest.ContestId}" : "none";
        return string.Join(
            '\n',
            $"day {Registry.PlayerDay} of the player, {Registry.ServerDay} of the server, {Registry.RegionDay} of the region",
            $"season {account.SeasonNumber}, week {account.SeasonWeek}, pass {account.PassOwned}",
            $"survival season {account.SurvivalSeason}, keys {account.SurvivalKeys}, island {account.FurthestIslandWon}",
            $"first weeks: {week.Week}, over {week.hasOver}, {week.allDay7QuestList.FirstOrDefault()?.curProgress}",
            $"month cards {string.Join(' ', account.monthCards.Select(card => card.IsOpen))}",
            $"holiday {Registry.HolidayEvent?.IsRunning} until {Registry.HolidayEvent?.EndTime}",
            $"vending machine {Registry.VendingMachineEvent?.IsRunning} until {Registry.VendingMachineEvent?.EndTime}",
            $"blessing {Registry.BlessingEvent?.IsRunning} until {Registry.BlessingEvent?.EndTime}",
            $"hunt {Named(account.HuntingContest)}, contest {Named(account.OneDayContest)}",
            $"season of power {account.LatestPowerSeason}"
        );
    }

    private static void OpenDispatch(Session session)
    {
        session.Talk(System_Name_All.survior_quest);
        // The rows of the window are used right after this, so it waits until the window is really
        // there.
        session.RunUntil(() => Registry.RewardWindows.MissionWindow.Active);
    }
}
