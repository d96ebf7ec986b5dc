/*
 * Shows the parts of the battle window that depend on the boss's status, and the countdown to his
 * flight. ShowState runs when a boss is drawn; ShowFlight also runs from Update while the window
 * is open.
 */
namespace EmberWilds;

public partial class V_Guild_Operate_UI
{
    /// <summary>
    /// Created at first use and then kept, as ShowFlight may need it in every frame.
    /// </summary>
    private Countdown Flight =>
        field ??= new(boss_escape_time_txt, "逃跑时间剩余{0}", over: "逃跑时间剩余00:00");

    private void ShowState(GuildOperateBoss boss)
    {
        btn_operate_battle_enter.Active = boss_escape_time_txt.Object.Active =
            boss.status == GuildOperateBoss.Open;
        obj_operate_killer.Active = boss.status == GuildOperateBoss.Beaten;
        obj_operate_no_times.Active = boss.status == GuildOperateBoss.TriedByPlayer;
        boss_killer_txt.Text = LangUtil.getStr(
            "击败者:{0}",
            ShownName.Of(boss.killerName, otherwise: "神秘组织")
        );
        // The number is fixed because each boss can be challenged only once.
        boss_challge_time_txt.Text = LangUtil.getStr("已挑战{0}次", "1");
        ShowFlight(boss);
    }

    private void ShowFlight(GuildOperateBoss boss)
    {
        // Measured against serverTime, not the device's clock. The text is hidden for every other
        // status, so it needs no update then.
        if (boss.status == GuildOperateBoss.Open)
            Flight.Show((boss.FleesAt - serverTime).TotalSeconds);
    }
}
