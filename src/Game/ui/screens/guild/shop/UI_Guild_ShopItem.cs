using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>An offer of the guild's shop: for gold, for the member's points, or a gift for whoever has made a charge of its amount.</summary>
public sealed class UI_Guild_ShopItem : Component, IChoosable, ITouched
{
    public ShopItemObj shopItemObj = null!;
    public GDEItemRootData itemBase = null!;
    public Image rairty_img,
        item_icon;
    public Label countLabel,
        priceLabel,
        itemName,
        hasBuyLbl;
    public Button buyBtn;
    public SceneObject choose_img,
        goldIcon,
        pointIcon,
        buyBtnNewIcon,
        offTip;

    private bool IsGift => shopItemObj.price == ShopItemObj.NoPrice;

    public void init(ShopItemObj offer)
    {
        (shopItemObj, itemBase) = (offer, offer.collectObj.baseData);
        buyBtn.OnClick(clickBuyItem);
        hasBuyLbl.Object.Parent!.Active = false;
        updateInfo();
    }

    public void updateInfo()
    {
        ItemSlot.Show(rairty_img, item_icon, countLabel, shopItemObj.collectObj);
        ItemSlot.Write(itemName, ItemTitles.Name(shopItemObj.collectObj, namesSet: true, step: 0), itemBase.rarity);
        buyBtnNewIcon.Active = false;
        goldIcon.Active = shopItemObj.priceType == Currency.Gold;
        pointIcon.Active = shopItemObj.priceType == Currency.GuildPoints;
        offTip.Active = !IsGift;
        buyBtn.Object.Active = !shopItemObj.hasBuy || IsGift;
        if (IsGift)
            ShowGift();
        else
            buyBtn.Text = LangUtil.getStr("购 买");
        updatePrice();
    }

    /// <summary>A price turns red when the purse is too light for it.</summary>
    public void updatePrice()
    {
        if (IsGift)
            return;
        var price = new Price(shopItemObj.price, shopItemObj.priceType);
        string amount =
            price.Kind == Currency.Gold
                ? $"{price.Text} {LangUtil.getStr("金币")}"
                : LangUtil.getStr("{0} 贡献点", price.Text);
        priceLabel.Text = $"{LangUtil.getStr("价格:")} {amount}";
    }

    /// <summary>Once its charge has come, the gift can be fetched.</summary>
    public void updateByCharge()
    {
        if (!shopItemObj.IsWaitingForPlayer)
            return;
        buyBtnNewIcon.Active = true;
        buyBtn.Text = LangUtil.getStr("领 取");
    }

    public void OnClick()
    {
        Audio_Util.Play("ui_click");
        Choose();
    }

    /// <summary>Marks it, and shows the card of its item.</summary>
    public void Choose()
    {
        RowList.Choose(ref last_click_guild_shop_item_js, this);
        ItemSlot.Preview(shopItemObj.collectObj, PreviewKind.ShopOffer);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void clickBuyItem(SceneObject? btn)
    {
        if (!vGameingUIRoot!.MayOpenWindow)
            return;
        Audio_Util.Play("ui_click");
        var (price, currency) = (shopItemObj.price, shopItemObj.priceType);
        if (shopItemObj.IsWaitingForPlayer)
            FetchGift();
        else if (IsGift)
            WayToCharge.Lead();
        else if (playerObj!.itemListObj.checkMoneyEnough(price, currency, true))
        {
            Choose();
            vGameingUIRoot.openTwiceOk(ConfirmKind.BuyInGuildShop, currency, price, "");
        }
    }

    public void buyNow() =>
        SaveUtil.Together(() =>
        {
            if (!shopItemObj.buyThisItem(ShopNames.Guild))
                return;
            sysObj!.guild_ShopService.delOne(shopItemObj);
            ShowGone("已购买");
        });

    private void ShowGift()
    {
        buyBtn.Object.Active = Build_Set.is_open_charge;
        if (!Build_Set.is_open_charge)
        {
            priceLabel.Text = LangUtil.getStr("缺货");
            return;
        }
        priceLabel.Text = LangUtil.getStr("在其它功能中,单笔充值") + shopItemObj.charge_key + LangUtil.getStr("元赠送");
        buyBtn.Text = LangUtil.getStr("前往充值");
        updateByCharge();
    }

    private void FetchGift()
    {
        var (shop, bag, gift) = (sysObj!.guild_ShopService, playerObj!.itemListObj, shopItemObj.collectObj);
        if (!shop.curGuildShopList.Contains(shopItemObj))
            return;
        int held = bag.getItemsByOneKey(gift.data_key).Sum(item => item.count);
        SaveUtil.Together(() =>
        {
            shop.delOne(shopItemObj);
            bag.pickItem(gift, true, true, false, ShopNames.Purchase(ShopNames.Guild, isVisiting: false));
        });
        MyHttpUtil.updateLog("reward_by_charge", $"{held}_+{gift.count}_{itemBase.name}{gift.data_key}_Bodo充值任务");
        Announce.Toast("领取成功", 2);
        ShowGone("已领取");
        vGameingGuildUIRoot!.updateRotStatus();
    }

    /// <summary>The row stays until the shop opens anew.</summary>
    private void ShowGone(string stamp)
    {
        buyBtn.Object.Active = buyBtnNewIcon.Active = false;
        hasBuyLbl.Text = LangUtil.getStr(stamp);
        hasBuyLbl.Object.Parent!.Active = true;
        Cheer.Flash(item_icon);
    }
}
