/*
 * Gives Session two short ways to buy: by price and kind through the purchase window, or by
 * tapping a button on the screen. Both end at the confirming button.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

internal static class Buyer
{
    public static void Buy(this Session session, int yuan, int kind, string detail = "")
    {
        Registry.Hud.PurchaseWindow.chargeNow(yuan, kind, detail);
        session.Tap("twiceOkBtn");
    }

    public static void Buy(this Session session, string key)
    {
        session.Tap(key);
        session.Run(Session.GlanceSeconds);
        // The place is noted before the first tap, so the second lands on the same spot even if
        // the button has gone by then.
        var yes = Front.PixelOf(session.Find("twiceOkBtn"));
        session.TapAt(yes);
        session.TapAt(yes);
    }
}
