namespace EmberWilds;

/// <summary>
/// A row of the guild's shop: an offer for gold or guild points, or a gift for a payment of real money.
/// </summary>
public sealed class UI_Guild_ShopItem : GiftShopRow
{
    public SceneObject pointIcon,
        // The tag that calls the row a special offer; gifts have none
        offTip;

    protected override int Shop => ShopNames.Guild;
    protected override int Question => ConfirmKind.BuyInGuildShop;
    protected override bool IsInShop => Registry.Account.GuildShop.curGuildShopList.Contains(shopItemObj);

    public override void updateInfo()
    {
        base.updateInfo();
        pointIcon.Active = shopItemObj.priceType == Currency.GuildPoints;
        offTip.Active = !IsGift;
    }

    protected override void ShowPrice(Price price)
    {
        string amount =
            price.Kind == Currency.Gold
                ? $"{price.Text} {LangUtil.getStr("金币")}"
                : LangUtil.getStr("{0} 贡献点", price.Text);
        priceLabel.Text = $"{LangUtil.getStr("价格:")} {amount}";
    }

    protected override void Mark() => RowList.Choose(ref Registry.ChosenGuildOffer, this);

    protected override void LeaveShop() => Registry.Account.GuildShop.delOne(shopItemObj);

    protected override void ShowGone(string stamp)
    {
        base.ShowGone(stamp);
        if (IsGift)
            Registry.GuildWindows.ShowDots();
    }
}
