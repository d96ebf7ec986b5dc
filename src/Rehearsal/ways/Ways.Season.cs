using static EmberWilds.MyGameGolbal;

namespace EmberWilds.Rehearsal;

// The season's road, its tickets and its rankings
public static partial class Ways
{
    private const int FirstDayOfPause = 36,
        FirstDayOfSecond = 38,
        StopsEmptied = 7;

    private static Way[] Season =>
        [
            new("pass_new_season", "passBtn") { Account = Account.Camp, Stays = true },
            new("pass_new_season", "passBtn")
            {
                Page = "second",
                Account = Account.Camp,
                Day = FirstDayOfSecond,
                Needs = setup => setup with { Prepare = _ => BeginSeason() },
                Stays = true,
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
            InSeason("pass_sale", "", "buy_pass_btn"),
            InSeason("pass_levels", "", "buy_level_btn"),
            new("pass_level_up", Step.Call(() => vGameingUIRoot!.v_gameing_ui_pass_sys.getExp(SeasonLevel.ExpOfLevel)))
            {
                Account = Account.Camp,
                Stays = true,
            },
        ];

    /// <summary>The season's ticket is taken, and so is the gift that waits in the camp: it would open when the window closes.</summary>
    private static Way InSeason(string layout, string page, params Step[] steps) =>
        new(layout, ["passBtn", .. steps])
        {
            Page = page,
            Account = Account.Camp,
            Day = 17,
            Needs = setup => setup with { Prepare = _ => BeginSeason() },
        };

    private static void BeginSeason()
    {
        var account = sysObj!;
        (account.curSeasonNo, account.curSeasonIsGetQuan, account.newDayRewardCampHasGet) = (1, 1, 1);
        (account.curSeasonlevel, account.curSeasonExp, account.curSeasonPoint) = (9, 60, 120);
        SaveUtil.saveSeasonInfo();
        SaveUtil.saveNewDayRewardInfo();
        foreach (var stop in account.passRewardListObj.passRewardList.Take(StopsEmptied))
            stop.MarkTaken(0);
    }
}
