/*
 * Redraws the open patrol window about once a second: time away, sacks, reward button and the wait
 * for gear. Collecting rewards also calls updateTitle directly, so the new IdleSince shows at
 * once.
 */
namespace EmberWilds;

public partial class V_GUA_JI_UI
{
    /// <summary>The sacks that show how much the hero has earned, one more every four hours.</summary>
    [Count(Sacks)]
    public SceneObject[] gua_ji_sack_arr;

    public float checkBattleShowTip;

    private static double SecondsAway => (Registry.ServerNow - Registry.Account.IdleSince).TotalSeconds;

    private void TickIdle()
    {
        if (!gua_ji_main.Active || (checkBattleShowTip -= Clock.RealDelta) > 0)
            return;
        checkBattleShowTip = 1;
        updateTitle();
        updateBattle();
    }

    public void updateTitle()
    {
        double away = SecondsAway;
        gua_ji_title_txt.Text = "挂机时间: " + ClacUtil.DurationText(away);
        bool isReady = away >= IdlePay.PeriodSeconds;
        gua_ji_reward_btn_alert_point.Active = isReady;
        gua_ji_reward_btn.Get<Button>().Refuses = !isReady;
        // Starts the tween only from progress 0, so the redraw each second doesn't restart one
        // that is under way.
        if (!isReady)
            gua_ji_reward_btn_tween.Rewind();
        else if (gua_ji_reward_btn_tween.Progress == 0)
            gua_ji_reward_btn_tween.PlayForward();
        // The first sack appears as soon as one period of 1800 seconds has passed.
        for (int i = 0; i < Sacks; i++)
            gua_ji_sack_arr[i].Active = IdlePay.Fullness(away) * Sacks > i && isReady;
        // Negative until the gear is due, and 0 or more from then on.
        double overdue = (Registry.ServerNow - Registry.Account.NextIdleGear).TotalSeconds;
        gua_ji_eq_time_txt.Text = overdue >= 0 ? "当前可领取" : ClacUtil.DurationText(overdue) + "后可领";
    }
}
