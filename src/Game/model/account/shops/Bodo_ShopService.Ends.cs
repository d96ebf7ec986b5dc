namespace EmberWilds;

public partial class Bodo_ShopService
{
    public void clearByRefresh() => curBodoShopList.RemoveAll(offer => !offer.IsSold);

    public void delOne(ShopItemObj itemObj)
    {
        curBodoShopList.Remove(itemObj);
        saveCurBodoShopList();
    }

    /// <summary>Keeps ended offers some minutes longer while the player looks at the shop, but not beyond midnight.</summary>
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

    public void checkTimeOver(DateTime curTime)
    {
        curBodoShopList.RemoveAll(offer => offer.EndsAt <= curTime);
        saveCurBodoShopList();
    }

    /// <summary>Marks the offers that come along with this purchase as paid for.</summary>
    /// <param name="giftsShownWithPurchase">
    /// The gifts that the player was promised with the purchase. If this is null, all gifts for a purchase of
    /// that price count as paid for.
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
