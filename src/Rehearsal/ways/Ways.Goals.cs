/*
 * Lists the routes to the achievements and to the codex. InBook builds the codex routes for the
 * mid account, and the page of cores is written out because it needs the late one.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] Goals =>
        [
            new("achievements", "btnBarOpen", "UI_ACHIEVE_BTN_J") { Account = Account.Camp },
            new("achievements", Step.Call(ReachAchievements), "UI_MINI_Achieve")
            {
                Page = "reached",
                Account = Account.Camp,
            },
            InBook("pets"),
            InBook("shadow", "UI_HonorItem[1]"),
            InBook("stones", "honor_tab_arr[0]"),
            new("codex", "btnBarOpen", "ui_honor_btn", "honor_tab_arr[1]")
            {
                Page = "cores",
                Account = Account.Late,
            },
        ];

    private static Way InBook(string page, params Step[] steps) =>
        new("codex", ["btnBarOpen", "ui_honor_btn", .. steps]) { Page = page, Account = Account.Mid };

    private static void ReachAchievements()
    {
        // Each call counts one kill, so the loop makes 60 calls. The key is shown last, after the
        // checks, because the route's next step presses UI_MINI_Achieve.
        var list = Registry.Player.Achievements;
        const int Kills = 60;
        for (int i = 0; i < Kills; i++)
            list.check_Achieve_kill_monster_count();
        list.check_Achieve_kill_boss_count();
        list.check_Achieve_player_level_up();
        Registry.RewardWindows.ShowAchievementKey();
    }
}
