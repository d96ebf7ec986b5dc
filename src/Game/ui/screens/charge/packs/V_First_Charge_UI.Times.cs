namespace EmberWilds;

// Shows the time left for each offer, and closes the offer's window when the time is up
public partial class V_First_Charge_UI
{
    /// <summary>Seconds until the times are written again.</summary>
    private float _secondsToNextTick;

    /// <summary>How long gear sets are still on sale.</summary>
    public Label eq_group_charge_main_btn_time;

    /// <summary>How long the special sale still lasts.</summary>
    public Label sp_sell_main_btn_time,
        sp_sell_main_btn_time_2;

    protected override void Update()
    {
        _secondsToNextTick -= Clock.RealDelta;
        if (_secondsToNextTick > 0 || Registry.Account == null || Registry.Hud == null)
            return;
        _secondsToNextTick = 1;
        TickSale(place: 1, sp_sell_main_btn, sp_sell_main_btn_time);
        TickSale(place: 2, sp_sell_main_btn_2, sp_sell_main_btn_time_2);
        TickSets();
    }

    /// <summary>
    /// Writes the time left for an offer onto its button, and into its window while the window is open.
    /// </summary>
    private static void TellTime(DateTime end, Label onKey, Label? inWindow)
    {
        double left = (end - Registry.ServerNow).TotalSeconds;
        string time = left > 0 ? ClacUtil.DurationText(left) : "";
        onKey.Text = time;
        inWindow?.Text = left > 0 ? $"剩余时间: {time}后消失" : "活动即将结束";
    }

    /// <summary>
    /// Whether the window of an offer must close, because the offer has ended. The window stays open when the
    /// player has just paid for the offer.
    /// </summary>
    private static bool IsWithdrawn(bool isOver, int yuan, int kind, string detail = "") =>
        isOver && SaveUtil.FindOrder(yuan, kind, detail) == null;

    /// <summary>Closes the window of an offer that ended, and says so.</summary>
    private static void CloseWithdrawn(OpenWindows.ActionFuncDele close)
    {
        close(button: null);
        Announce.Toast("这份礼包已下架", seconds: 3);
    }
}
