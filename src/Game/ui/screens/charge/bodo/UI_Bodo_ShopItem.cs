/*
 * Draws one offer of Bodo's shop by filling in the hooks of GiftShopRow, and adds a countdown to
 * it. The shop window passes its own copy of the server's time to updateTime about once a second,
 * and the row turns that into a remaining time. hasGet is the switch for the countdown: updateInfo
 * clears it, StopClock sets it, and updateTime does nothing while it is set.
 */
namespace EmberWilds;

/// <summary>A row of Bodo's shop: an offer with a time limit, or a gift for a payment of real money.</summary>
public sealed class UI_Bodo_ShopItem : GiftShopRow
{
    /// <summary>True once the offer was bought, or the gift earned by a payment.</summary>
    public bool hasGet;
    public Label timeLabel,
        offTxt;
    public SceneObject silverIcon;

    protected override int Shop => ShopNames.Bodo;
    protected override int Question => ConfirmKind.BuyInBodoShop;
    protected override string GiftSource => base.GiftSource + "：";
    protected override bool AsksFirst => ShopRow.AsksFirst(shopItemObj.price, shopItemObj.priceType);
    protected override bool IsInShop => Registry.Account.BodoShop.curBodoShopList.Contains(shopItemObj);

    public override void updateInfo()
    {
        // Cleared before the base call, so that a StopClock reached during that call keeps its
        // effect.
        hasGet = false;
        silverIcon.Active = shopItemObj.priceType == Currency.Coins;
        offTxt.Object.Parent!.Active = !IsGift;
        base.updateInfo();
    }

    public override void updateByCharge()
    {
        base.updateByCharge();
        if (shopItemObj.IsWaitingForPlayer)
            StopClock();
    }

    public void updateTime(DateTime serverTime)
    {
        // StopClock has emptied the label, and without this check the next tick would write a time
        // into it again.
        if (hasGet)
            return;
        double left = (shopItemObj.EndsAt - serverTime).TotalSeconds;
        // An offer past its end stays in the list here and reads 00:00. With an end at 12:00:30
        // and a server time of 12:00:00, DurationText gets 30.
        timeLabel.Text = LangUtil.getStr("剩余时间:{0}", left > 0 ? ClacUtil.DurationText(left) : "00:00");
    }

    protected override void ShowPrice(Price price)
    {
        // The discount follows from the currency alone and isn't worked out from the price: 7.5折
        // means 75% of the full price, for gold, and 8.5折 means 85%, for all other kinds.
        offTxt.Text = price.Kind == Currency.Gold ? "[i]7.5折[i]" : "[i]8.5折[i]";
        priceLabel.Text = $"{LangUtil.getStr("价格:")} {price.Text} {Purse.NameOf(price.Kind)}";
    }

    protected override void Mark() => RowList.Choose(ref Registry.ChosenBodoOffer, this);

    protected override void LeaveShop() => Registry.Account.BodoShop.delOne(shopItemObj);

    protected override void ShowGone(string stamp)
    {
        base.ShowGone(stamp);
        StopClock();
    }

    private void StopClock()
    {
        hasGet = true;
        timeLabel.Text = "";
    }
}
