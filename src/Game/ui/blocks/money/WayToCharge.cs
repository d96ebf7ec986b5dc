namespace EmberWilds;

/// <summary>
/// Leads the player to the purchase window or, every second time in the server's first week, to that week's event.
/// </summary>
public static class WayToCharge
{
    public static void Lead() =>
        Lead(() =>
        {
            var charges = Registry.Hud.PurchaseWindow;
            charges.isSecondLayerCharge = true;
            charges.openCharge();
        });

    public static void Lead(Action openCharge)
    {
        var firstWeek = Registry.Hud.NewServerWindow;
        bool isBelow = firstWeek.day_7_main.Active;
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
