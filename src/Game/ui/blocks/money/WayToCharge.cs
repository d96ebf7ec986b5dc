namespace EmberWilds;

/// <summary>
/// Leads a player who has too little gold to the charge window, which sells it for real money. In a server's first
/// week, every other time leads to the seven-day event instead. Both open over the current window.
/// </summary>
public static class WayToCharge
{
    /// <summary>Opens the charge window, or in the first week sometimes the seven-day event.</summary>
    public static void Lead() =>
        Lead(() =>
        {
            var charges = Registry.Hud.PurchaseWindow;
            charges.isSecondLayerCharge = true;
            charges.openCharge();
        });

    /// <param name="openCharge">Opens the charge window in the way that the calling window needs.</param>
    public static void Lead(Action openCharge)
    {
        var firstWeek = Registry.Hud.NewServerWindow;
        bool isBelow = firstWeek.day_7_main.Active; // the player opens the charge window from that event
        if (Registry.ServerDay > ServerWeek.First.LastDay || isBelow)
        {
            openCharge();
            return;
        }
        bool leadsToEvent = Registry.Account.TimesLedToChargeOrEvent++ % 2 == 0;
        SaveUtil.SaveDice(); // this also saves TimesLedToChargeOrEvent
        if (!leadsToEvent)
        {
            openCharge();
            return;
        }
        firstWeek.isSecondLayer = true;
        firstWeek.readyOpenDay7();
    }
}
