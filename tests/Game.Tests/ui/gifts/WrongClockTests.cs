using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Whoever plays while his machine's clock is two months ahead, and then sets it right.</summary>
public sealed class WrongClockTests
{
    private static readonly TimeSpan Ahead = TimeSpan.FromDays(60);

    [Fact]
    public void Nothing_stays_shut_until_the_day_that_the_clock_showed()
    {
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.Mid,
                Prepare = _ => SaveUtil.OpenFacility(System_Name_All.login_reward),
            }
        );
        Ways.GatherPeople();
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
        Stamina.Spend(cost: 100);
        Registry.Hud.MechBattleWindow.OpenBattleUI();
        SaveUtil.SaveNextFirstAidOfMechPreview(
            Registry.LastServerTime.AddDays(V_Gameing_UI_MAP.DaysBetweenFirstAidKits)
        );

        session.Restart(away: -Ahead);
        session.Restart(away: TimeSpan.FromDays(1));
        session.Run(2);
        Assert.Equal(Consts.MostStamina, Registry.Stamina);
        Assert.True(Registry.LastServerTime >= Registry.Account.NextLoginReward);
        Assert.InRange((Registry.LastServerTime - Registry.Account.IdleSince).TotalDays, 0.9, 1.1);
        Assert.True(Registry.Hud.SupplyDropWindow.SecondsLeft > 0);
        Assert.Equal(2, SalaryCycle.Today);
        Assert.True(ClacUtil.strToTime(Registry.MechBattleFirstOpenedOn) < Registry.LastServerTime);
        // The wait was cut to a week when the clock was right again, and a day has passed since
        Assert.InRange(
            (ClacUtil.strToTime(SaveUtil.LoadNextFirstAidOfMechPreview()) - Registry.LastServerTime).TotalDays,
            5.9,
            6.1
        );
        OpenDispatch(session);
        var rows = Registry.RewardWindows.uiSurviorQuestItemList;
        Assert.Equal(
            [SurviorQuestObj.Finished, SurviorQuestObj.Offered],
            rows.Take(2).Select(row => row.surviorQuestObj!.State)
        );
    }

    [Fact]
    public void What_a_charge_has_brought_goes_on_paying_every_day()
    {
        using var session = new Session(Account.Mid);
        session.Restart(away: Ahead);
        Ways.HoldExactly(99, ItemKey.ChargeVoucher);
        var charges = Registry.Hud.PurchaseWindow;
        Registry.Account.timePasses[0].Restart(Registry.PlayerDay);
        charges.PayWithVouchers(yuan: 1, PurchaseKind.DailyDeal, detail: "");
        // The first pass, as above
        charges.PayWithVouchers(yuan: 98, PurchaseKind.TimePass, detail: "1");
        charges.month_card_3_get_btn_click(); // the month card that any payment opens
        Assert.Equal(Noted.Yes, Registry.Account.curDayMonth3HasGet);

        session.Restart(away: -Ahead);
        session.Restart(away: TimeSpan.FromDays(1));
        session.Run(2);
        Assert.Equal(
            (Noted.No, DailyDeal.ForSale),
            (Registry.Account.curDayMonth3HasGet, Registry.Account.SmallDealState)
        );
        Assert.True(Registry.Account.timePasses[0].HasClaim(Registry.PlayerDay));
        Assert.InRange((Registry.Account.PurchaseWeekEnd - Registry.LastServerTime).TotalDays, 0, 8);
    }

    /// <summary>The clock is right again at the next start.</summary>
    [Theory]
    [InlineData(400)]
    [InlineData(-400)]
    public void One_start_with_a_wrong_clock_ends_nothing_for_good(int days)
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = 5 });
        Ways.HoldExactly(99, ItemKey.ChargeVoucher);
        var charges = Registry.Hud.PurchaseWindow;
        charges.PayWithVouchers(yuan: 30, PurchaseKind.SeasonPass, detail: PassOffer.Ordinary);
        Registry.Account.FurthestIslandWon = 3;
        SaveUtil.SaveSurvival();
        session.Player.NewServerEvent.allDay7QuestList[0].curProgress = 1;
        SaveUtil.saveDay7QuestAbout();
        session.Run(4);
        string before = Lasting(session);
        Assert.DoesNotContain("card False", before);

        session.Restart(away: TimeSpan.FromDays(days));
        session.Run(10);
        charges = Registry.Hud.PurchaseWindow;
        charges.openCharge();
        charges.OpenMonthTab();
        session.Run(1);
        session.Restart(away: TimeSpan.FromDays(-days));
        session.Run(4);
        Assert.Equal(before, Lasting(session));
    }

    /// <summary>A feast and a hunt are on.</summary>
    [Theory]
    [InlineData(400)]
    [InlineData(-400)]
    public void One_start_with_a_wrong_clock_settles_no_event(int days)
    {
        const int dayOfHoliday = 12; // and of a hunt
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = dayOfHoliday });
        session.Run(4);
        Registry.HolidayEvent!.AddCandyScore(7);
        Assert.True(Registry.Account.HuntingContest.TakeFreeEntry());
        Registry.Hud.IdleAndPowerWindows.openPowerRank();
        session.Run(1);
        foreach (int away in new[] { days, -days })
        {
            session.Restart(away: TimeSpan.FromDays(away));
            session.Run(4);
            Registry.Hud.IdleAndPowerWindows.openPowerRank();
            session.Run(1);
        }
        Assert.Equivalent(
            new
            {
                IsRunning = true,
                Score = 7,
                isOpen = true,
                FreeEntriesLeft = 0,
                LatestPowerSeason = 2, // of the server's second ten days
            },
            new
            {
                Registry.HolidayEvent!.IsRunning,
                Registry.HolidayEvent.Score,
                Registry.Account.HuntingContest.isOpen,
                Registry.Account.HuntingContest.FreeEntriesLeft,
                Registry.Account.LatestPowerSeason,
            }
        );
        Assert.False(ClockDoubt.IsOn);
    }

    [Fact]
    public void After_a_long_absence_what_is_over_ends_some_hours_later()
    {
        using var session = new Session(Account.Mid);
        session.Run(4);
        int season = Registry.Account.SeasonNumber;
        session.Restart(away: TimeSpan.FromDays(60));
        Assert.Equal(season, Registry.Account.SeasonNumber);
        session.Restart(away: TimeSpan.FromHours(4));
        session.Run(2);
        Assert.Equal(season + 1, Registry.Account.SeasonNumber);
    }

    private static string Lasting(Session session)
    {
        var account = Registry.Account;
        // Card 2 is the one that any payment opens
        return $"season {account.SeasonNumber} {account.PassOwned}, island {account.FurthestIslandWon} {account.SurvivalSeason}, "
            + $"week {session.Player.NewServerEvent.allDay7QuestList[0].curProgress}, card {account.monthCards[2].IsOpen}";
    }

    private static void OpenDispatch(Session session)
    {
        session.Talk(System_Name_All.survior_quest);
        session.RunUntil(() => Registry.RewardWindows.MissionWindow.Active);
    }
}
