namespace EmberWilds;

public partial class V_First_Charge_UI
{
    private float _secondsToNextTick;

    public Label eq_group_charge_main_btn_time;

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

    private static void TellTime(DateTime end, Label onKey, Label? inWindow)
    {
        double left = (end - Registry.ServerNow).TotalSeconds;
        string time = left > 0 ? ClacUtil.DurationText(left) : "";
        onKey.Text = time;
        inWindow?.Text = left > 0 ? $"剩余时间: {time}后消失" : "活动即将结束";
    }

    /// <summary>
    /// Whether an offer that is over can be withdrawn. It stays while an order for it is open, since the player may
    /// have paid.
    /// </summary>
    private static bool IsWithdrawn(bool isOver, int yuan, int kind, string detail = "") =>
        isOver && SaveUtil.FindOrder(yuan, kind, detail) == null;

    private static void CloseWithdrawn(OpenWindows.ActionFuncDele close)
    {
        close(button: null);
        Announce.Toast("这份礼包已下架", seconds: 3);
    }
}
