namespace EmberWilds;

// Gives the player the goods of a purchase: those that he was shown when he tapped the price, or else those on offer
// now
public sealed partial class PurchasedGoods
{
    private string[] ShownGoods => purchase.Shown?.Goods ?? [];

    /// <summary>Adds the item that comes with every purchase of this price.</summary>
    public void AddExtra()
    {
        if (EventRewards.Read(purchase.Row.reward3) is { } extra)
            Give(extra, "充值附赠");
    }

    /// <summary>
    /// Adds the gifts that were promised with the purchase, but are no longer on offer. Each gift is given only once,
    /// so it is struck from the player's other orders.
    /// </summary>
    public void AddLateGifts()
    {
        if (purchase.Shown is not { Gifts.Length: > 0 } shown)
            return;
        foreach (string gift in shown.Gifts.Except(ChargeGifts.WaitingFor($"{purchase.Yuan}")))
        foreach (var thing in ChargeGifts.ThingsOf(gift))
            Give(thing, "充值附赠");
        SaveUtil.StrikeGiftsFromOrders(shown.Gifts);
    }

    private void Give(CollectObj item, string sourceInServerLog)
    {
        EventRewards.Give(item, sourceInServerLog);
        Items.Add(item);
    }

    /// <param name="now">What the offer brings now. This is given only when the order has kept no goods.</param>
    private void GiveAll(IEnumerable<CollectObj> now, string sourceInServerLog)
    {
        var shown = ShownGoods.Select(Util.ToItemObj).OfType<CollectObj>().ToList();
        foreach (
            var thing in shown.Count > 0 ? shown : now.Select(some => new CollectObj(some.Key, some.count))
        )
            Give(thing, sourceInServerLog);
    }

    /// <param name="offer">The offer that was bought; null when a patch has taken it out of the game. Then the goods that were shown are given.</param>
    private void GiveAll(EventOffer? offer, string sourceInServerLog) =>
        GiveAll(offer?.Content ?? [], sourceInServerLog + purchase.PaidWith);
}
