/*
 * Records spending and purchases while an offer runs, and saves after each change.
 */
namespace EmberWilds;

public partial class GiftForChargeListObj
{
    public void addCostCoint(int addCoin)
    {
        // Counting stops at the second goal, though the last step may pass it: 5900 + 500 is kept
        // as 6400, and later spending is ignored.
        if (!IsRunning || CoinsSpent >= SecondPotGoal)
            return;
        CoinsSpent += addCoin;
        Announce.To(() => Registry.Hud?.PurchaseWindow?.RenewOffersAndDots());
        SaveUtil.saveGiftForChargeAbout();
    }

    public IEnumerable<GiftForChargeObj> WaitingFor(string yuan) =>
        IsRunning
            ? allGiftForChargeList.Where(g =>
                g.PurchaseMade == 0 && g.TimesTaken < g.MostPurchases && g.Yuan == yuan
            )
            : [];

    /// <param name="giftsShownWithPurchase">
    /// The keys of the gifts that the player was promised with the purchase; null when that isn't known.
    /// </param>
    public void check_gift_for_charge_quest_pro(string yuan, string[]? giftsShownWithPurchase = null)
    {
        // Without a list of keys the comparison yields null, which isn't false, so all waiting
        // gifts of that price pass.
        var bought = WaitingFor(yuan)
            .Where(g => giftsShownWithPurchase?.Contains(g.Record.Key) != false)
            .ToList();
        if (bought.Count == 0)
            return;
        // A marked gift no longer counts as waiting, so another purchase at this price doesn't
        // match it again.
        bought.ForEach(g => g.PurchaseMade = 1);
        SaveUtil.saveGiftForChargeAbout();
    }
}
