namespace EmberWilds;

/// <summary>
/// Gifts for a payment of a certain amount, whatever the player buys with it. A gift from a shop is named by the text
/// of its <see cref="SavedThing"/>, any other gift by the key of its row in the tables.
/// </summary>
public static class ChargeGifts
{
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
