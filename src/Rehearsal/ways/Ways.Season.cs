/*
 * Builds the ways to the windows of the season pass in its states: running, paused, paid and about
 * to begin anew. InSeason prepares a season under way through BeginSeason, opens the pass and lets
 * TakeTicket get past the window that may come first. WithPass does the same with a paid pass. The
 * ways of "pass_new_season" leave TakeTicket out, because that first window is what they are to
 * show.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// Day 17 lies in the third week, days 15 to 21. The pause begins after five full weeks and
    /// takes days 36 and 37, so the second season starts on day 38.
    /// </summary>
    private const int DayInThirdWeek = 17,
        FirstDayOfPause = 36,
        FirstDayOfSecondSeason = 38,
        StopsEmptied = 7;

    /// <summary>
    /// The page "second" joins a saved season number of 1 with a day in the second season.
    /// </summary>
    private static Way[] Season =>
        [
            new("pass_new_season", "passBtn") { Account = Account.Camp, ClosingIsntTried = true },
            new("pass_new_season", "passBtn")
            {
                Page = "second",
                Account = Account.Camp,
                Day = FirstDayOfSecondSeason,
                Needs = Having(_ => BeginSeason()),
                ClosingIsntTried = true,
            },
            new("pass_new_season", "passBtn")
            {
                Page = "pause",
                Account = Account.Camp,
                Day = FirstDayOfPause,
                ClosingIsntTried = true,
            },
            InSeason("pass", "road"),
            InSeason("pass", "quests", "tab_2"),
            InSeason("pass", "exchange", "tab_3"),
            InSeason("pass", "floors", "tab_4"),
            InSeason("pass", "levels", "tab_5"),
            InSeason("pass", "pause") with
            {
                Day = FirstDayOfPause,
            },
            InSeason("pass", "pause_quests", "tab_2") with
            {
                Day = FirstDayOfPause,
            },
            WithPass("pass", "paid"),
            WithPass("pass", "paid_quests", "tab_2"),
            InSeason("pass_sale", page: "", "buy_pass_btn"),
            WithPass("pass_sale", "upgrade", "buy_pass_btn"),
            InSeason("pass_sale", "pause", "buy_pass_btn") with
            {
                Day = FirstDayOfPause,
            },
            InSeason("pass_levels", page: "", "buy_level_btn"),
            new("pass_level_up", Step.Call(() => Registry.Hud.SeasonPassWindow.getExp(SeasonLevel.ExpOfLevel)))
            {
                // Gives the experience of one whole level by a direct call, without opening the
                // pass.
                Account = Account.Camp,
                ClosingIsntTried = true,
            },
        ];

    private static Way InSeason(string layout, string page, params Step[] steps) =>
        new(layout, ["passBtn", new Step(TakeTicket), .. steps])
        {
            Page = page,
            Account = Account.Camp,
            Day = DayInThirdWeek,
            Needs = Having(_ => BeginSeason()),
        };

    /// <summary>
    /// Replaces the Needs of InSeason instead of adding to them, so BeginSeason runs once, with the
    /// paid kind.
    /// </summary>
    private static Way WithPass(string layout, string page, params Step[] steps) =>
        InSeason(layout, page, steps) with
        {
            Needs = Having(_ => BeginSeason(PassKind.Ordinary)),
        };

    private static void TakeTicket(Session session)
    {
        var season = Registry.Hud.SeasonPassWindow;
        // Either window may follow the tap, and not at once. Asking for the alert without this
        // wait could miss it.
        session.RunUntil(() => season.pass_main.Active || season.pass_open_alert.Active);
        if (season.pass_open_alert.Active)
            session.Tap("pass_open_get_btn");
        // Holds at once if the pass was already open. Otherwise it waits until the tap has led
        // there, so that the next steps find their buttons.
        session.RunUntil(() => season.pass_main.Active);
    }

    private static void BeginSeason(int pass = PassKind.Free)
    {
        var account = Registry.Account;
        (account.SeasonNumber, account.SeasonTicketTaken, account.CampGiftTaken) = (1, 1, 1);
        (account.SeasonLevelReached, account.SeasonExperience, account.SeasonPoints) = (9, 60, 120);
        account.PassOwned = pass;
        SaveUtil.saveSeasonInfo();
        SaveUtil.saveNewDayRewardInfo();
        // Takes the free prize of the first 7 stops, fewer than the level 9 reached. With a paid
        // pass, the other prizes of these stops aren't marked by this.
        foreach (var stop in account.SeasonRewards.passRewardList.Take(StopsEmptied))
            stop.MarkTaken(PassRewardObj.FreePrize);
    }
}
