/*
 * Binds one shop offer to a row and carries it from display to purchase. init stores the offer,
 * wires the button and lets updateInfo draw everything. A press goes to clickBuyItem, which hands
 * over a waiting gift, leads to charging, buys at once or asks first. Subclasses supply the shop
 * number, the question, the price display and the removal from the shop.
 */
namespace EmberWilds;

/// <summary>A row of a shop that also has gifts, which come with a purchase of gold for real money.</summary>
public abstract partial class GiftShopRow : Component, IChoosable, ITouched
{
    private static readonly Key[] EnterKey = [Key.Enter];

    public ShopItemObj shopItemObj = null!;
    public GDEItemRootData itemBase = null!;
    public Image rairty_img,
        item_icon;
    public Label countLabel,
        priceLabel,
        itemName;

    public Label hasBuyLbl;

    public Button buyBtn;
    public SceneObject choose_img,
        goldIcon,
        buyBtnNewIcon;

    /// <summary>
    /// The price holds a marker here instead of an amount, so code that pays or compares prices has
    /// to rule out gifts first.
    /// </summary>
    protected bool IsGift => shopItemObj.price == ShopItemObj.ComesWithPurchase;

    /// <summary>The shop's number in <see cref="ShopNames"/>.</summary>
    protected abstract int Shop { get; }

    /// <summary>The <see cref="ConfirmKind"/> of the question that the player answers before he buys the chosen offer.</summary>
    protected abstract int Question { get; }

    protected virtual bool AsksFirst => true;

    public void init(ShopItemObj offer)
    {
        (shopItemObj, itemBase) = (offer, offer.Item.Record);
        buyBtn.OnClick(clickBuyItem);
        buyBtn.ChosenByEnter = Choose;
        // A gift has no amount to afford, so it never refuses. For other offers the rule is asked
        // repeatedly, and updatePrice runs when the answer changes.
        buyBtn.RefusesWhile(
            () => !IsGift && !new Price(shopItemObj.price, shopItemObj.priceType).IsAffordable,
            redraw: updatePrice
        );
        hasBuyLbl.Object.Parent!.Active = false;
        updateInfo();
    }

    public virtual void updateInfo()
    {
        ItemSlot.Show(rairty_img, item_icon, countLabel, shopItemObj.Item);
        ItemSlot.Write(itemName, ItemTitles.Name(shopItemObj.Item, namesSet: true, step: 0), itemBase.rarity);
        buyBtnNewIcon.Active = false;
        goldIcon.Active = shopItemObj.priceType == Currency.Gold;
        // A gift passes even when sold; ShowGift then decides whether its button shows.
        buyBtn.Object.Active = !shopItemObj.IsSold || IsGift;
        // Reset before ShowGift, which may set it to true again through updateByCharge.
        buyBtn.CallsForEnter = false;
        // Enter must not spend gold, and GoldKeys doesn't see a price that stands beside the button
        buyBtn.Keys = IsGift || shopItemObj.priceType == Currency.Gold ? [] : EnterKey;
        if (IsGift)
            ShowGift();
        else
            buyBtn.Text = LangUtil.getStr("购 买");
        // Does nothing for a gift, so the text that ShowGift put in priceLabel stays.
        updatePrice();
    }

    public void updatePrice()
    {
        if (!IsGift)
            ShowPrice(new(shopItemObj.price, shopItemObj.priceType));
    }

    public void OnClick()
    {
        Audio_Util.Play("ui_click");
        Choose();
    }

    public void Choose()
    {
        Mark();
        ItemSlot.Preview(shopItemObj.Item, PreviewKind.ShopOffer);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void clickBuyItem(SceneObject? btn = null)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        var (price, currency) = (shopItemObj.price, shopItemObj.priceType);
        // Must come before the IsGift test, which would send the player to charge again instead of
        // handing over the waiting gift.
        if (shopItemObj.IsWaitingForPlayer)
            FetchGift();
        else if (IsGift)
            WayToCharge.Lead();
        else if (!AsksFirst)
            buyNow();
        else if (Registry.Player.Bag.checkMoneyEnough(price, currency, offersCharge: true))
        {
            Choose();
            Registry.Hud.Confirm(Question, currency, price, about: this);
        }
    }

    /// <summary>
    /// If buyThisItem returns false, the offer stays in the shop and the row keeps its button.
    /// </summary>
    public void buyNow() =>
        SaveUtil.AllOrNothing(() =>
        {
            if (!shopItemObj.buyThisItem(Shop))
                return;
            LeaveShop();
            ShowGone("已购买");
        });

    /// <summary>Marks the row as sold or taken.</summary>
    protected virtual void ShowGone(string stamp)
    {
        buyBtn.Object.Active = buyBtnNewIcon.Active = false;
        hasBuyLbl.Text = LangUtil.getStr(stamp);
        hasBuyLbl.Object.Parent!.Active = true;
        Cheer.Flash(item_icon);
    }

    protected abstract void ShowPrice(Price price);

    protected abstract void Mark();

    protected abstract void LeaveShop();
}
