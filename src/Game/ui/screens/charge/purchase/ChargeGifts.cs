namespace EmberWilds;

/// <summary>
/// The gifts that come with any purchase of a certain price. They are offered in Bodo's shop, in the guild's
/// shop and on a tab of the charge window. The name of a gift is the text of its <see cref="SavedThing"/>, or for
/// the tab's gifts the key of their row in the tables.
/// </summary>
public static class ChargeGifts
{
    /// <summary>Returns the gifts that a purchase of this price would bring along now.</summary>
    public static string[] WaitingFor(string yuan)
    {
        var account = Registry.Account;
        var offers = account.BodoShop.curBodoShopList.Concat(account.GuildShop.curGuildShopList);
        var slips = Registry.Player.PurchaseGifts?.WaitingFor(yuan) ?? [];
        return
        [
            .. offers.Where(offer => offer.IsGiftFor(yuan)).Select(offer => SavedThing.Text(offer.Item)),
            .. slips.Select(slip => slip.Record.Key),
        ];
    }

    /// <param name="gift">As <see cref="WaitingFor"/> names it.</param>
    public static IEnumerable<CollectObj> ThingsOf(string gift) =>
        GdeRootUtil.getRootData<GDESellRootData>(gift) is { } slip ? EventRewards.Of(slip)
        : SavedThing.Read(gift) is { } thing ? [thing]
        : [];
}
