namespace EmberWilds;

// The hours of the day that bring new gifts, and what an open page shows then
public partial class V_Charge_Sys_UI
{
    /// <summary>Midnight, noon's or the evening's gift: the last hour of this day that has brought something.</summary>
    private DateTime? _lastGiftHour;

    /// <summary>Gifts that open while the player stands in a hub get their dots at once.</summary>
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
            MyHttpUtil.getServerTime(_ => BeginGiftHour(), _ => _lastGiftHour = default(DateTime)); // the next look asks again
    }

    /// <summary>An open page would go on selling yesterday's goods.</summary>
    private void BeginGiftHour()
    {
        RenewOffersAndDots();
        if (!ChargeDoor.IsOpen)
            return;
        // the month cards, the day's offers, the week's road and the passes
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
