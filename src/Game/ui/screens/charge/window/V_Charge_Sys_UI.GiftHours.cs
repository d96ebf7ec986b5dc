namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    /// <summary>
    /// When the latest gifts came: today's midnight, <see cref="NoonGiftHour"/> or <see cref="EveningGiftHour"/>.
    /// </summary>
    private DateTime? _lastGiftHour;

    private void NoticeGiftHour()
    {
        var now = Registry.ServerNow;
        var last = now.Date.AddHours(
            now.Hour >= EveningGiftHour ? EveningGiftHour
            : now.Hour >= NoonGiftHour ? NoonGiftHour
            : 0
        );
        bool isNew = _lastGiftHour != null && _lastGiftHour != last;
        _lastGiftHour = last;
        if (isNew && Registry.Hud.btnCharge.Active)
            MyHttpUtil.getServerTime(_ => BeginGiftHour(), _ => _lastGiftHour = default(DateTime)); // after a failure the next check asks again
    }

    /// <summary>Fills an open page anew, so that it stops selling yesterday's goods.</summary>
    private void BeginGiftHour()
    {
        RenewOffersAndDots();
        if (!ChargeDoor.IsOpen)
            return;
        if (tab_2_main.Active)
            OpenMonthTab();
        else if (tab_4_main.Active)
            OpenDealTab();
        else if (tab_5_main.Active)
            OpenWeekTab();
        else if (tab_7_main.Active)
            updateTimePassList(time_pass_type);
    }
}
