namespace EmberWilds;

// How long the offers in Bodo's shop stay
public partial class Bodo_ShopService
{
    /// <summary>
    /// Removes the offers that aren't paid for.
    /// Offers that a purchase has paid for stay until the player fetches them.
    /// </summary>
    public void clearByRefresh() => curBodoShopList.RemoveAll(offer => !offer.IsSold);

    public void delOne(ShopItemObj itemObj)
    {
        curBodoShopList.Remove(itemObj);
        saveCurBodoShopList();
    }

    /// <summary>Gives a few more minutes to offers that have ended while the player looks at the shop, but not into the next day.</summary>
    public void checkTimeOverUp10(DateTime curTime)
    {
        var ended = curBodoShopList.FindAll(offer => offer.EndsAt <= curTime);
        var midnight = ClacUtil.NextMidnight(curTime);
        foreach (var offer in ended)
        {
            offer.EndsAt = curTime.AddSeconds(Util.rndInt(180, 300));
            if (offer.EndsAt > midnight)
                offer.EndsAt = midnight.AddSeconds(-1);
        }
        if (ended.Count > 0)
            saveCurBodoShopList();
    }

    /// <inheritdoc cref="checkTimeOverUp10"/>
    public void KeepEndedALittleLonger(DateTime curTime) => checkTimeOverUp10(curTime);

    /// <summary>Takes away the offers that have ended.</summary>
    public void checkTimeOver(DateTime curTime)
    {
        curBodoShopList.RemoveAll(offer => offer.EndsAt <= curTime);
        saveCurBodoShopList();
    }

    /// <summary>Marks the offers that a purchase has paid for. They wait a year to be fetched.</summary>
    /// <param name="giftsShownWithPurchase">
    /// The gifts that the purchase was shown with; null when that isn't known: then every offer of that price is paid.
    /// </param>
    public void checkDoCharge(string yuan, string[]? giftsShownWithPurchase = null)
    {
        var paid = curBodoShopList.FindAll(offer => offer.TakeCharge(yuan, giftsShownWithPurchase));
        if (paid.Count == 0)
            return;
        foreach (var offer in paid)
            offer.EndsAt = offer.EndsAt.AddYears(1);
        saveCurBodoShopList();
        Announce.To(() => Registry.Hud?.BodoShopWindow?.updateByCharge());
    }
}
