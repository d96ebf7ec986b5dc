/*
 * Decides whether a draw may begin and takes its price. DemandDraw comes first; a single draw then
 * tries TakeFreeDraw and falls back on PayForOne, while ten at once go straight to Pay.
 */
namespace EmberWilds;

public partial class V_Activity_Blessing_UI
{
    /// <summary>
    /// Ten at once cost 20 gold less than ten single draws, which come to 500.
    /// </summary>
    private static readonly Price OnePrice = new(50, Currency.Gold),
        TenPrice = new(480, Currency.Gold);

    public Label free_draw_txt,
        one_draw_price_txt,
        ten_draw_price_txt;
    public SceneObject one_draw_price_obj;

    private bool DemandDraw()
    {
        if (isGachaIng)
            return false;
        // Without the event's data the list of ordinary items is empty, and a draw would have nothing to give
        bool isOpen =
            Registry.BlessingEvent!.IsRunning && Registry.BlessingEvent!.listBlessingNormalItem.Count > 0;
        if (!isOpen)
            Announce.Toast("活动已结束");
        return isOpen;
    }

    private static bool TakeFreeDraw()
    {
        if (Registry.BlessingEvent!.freeDrawCount < 1)
            return false;
        Registry.BlessingEvent!.freeDrawCount--;
        return true;
    }

    private static bool PayForOne()
    {
        if (!Pay(OnePrice, "祈福-单次"))
            return false;
        // Raised before BlessingDraws.One reads it, and only for paid draws: an item with a
        // oneTimeParam of 10 is due at the tenth paid draw, however many free ones came between.
        Registry.BlessingEvent!.oneDrawCount++;
        return true;
    }

    private static bool Pay(Price price, string purpose)
    {
        bool isPaid = price.Pay(purpose);
        if (!isPaid)
            Announce.Toast("金币不足");
        return isPaid;
    }
}
