/*
 * Draws one offer and sells it, for the shelter's shop and the travelling merchant alike. init
 * binds the offer and wires the button, updateInfo redraws the row from the offer's present state,
 * and clickBuyItem either buys at once or asks first. buyNow buys through the offer, then lets the
 * subclass note the purchase before the redraw. Subclasses name the shop and the question, and
 * keep their own chosen row through Mark.
 */
namespace EmberWilds;

/// <summary>The row of an offer of the shelter's shop or the travelling merchant.</summary>
public abstract class ShopRow : Component, IChoosable, ITouched
{
    private const float SoldAlpha = 0.45f;

    private const int MostCoinsUnasked = 10000;

    public ShopItemObj shopItemObj = null!;
    public GDEItemRootData itemBase = null!;
    public Image item_frame,
        item_icon,
        price_icon;
    public Label item_name,
        item_count,
        held_count,
        price_txt,
        off_txt;
    public SceneObject choose_img,
        hasBuyLbl,
        buy_btn;

    /// <summary>The shop's number in <see cref="ShopNames"/>.</summary>
    protected abstract int Shop { get; }

    /// <summary>The <see cref="ConfirmKind"/> of the question that the player answers before he buys the chosen offer.</summary>
    protected abstract int Question { get; }

    /// <summary>
    /// The limit itself still passes: 10000 coins are spent without a question, 10001 are not.
    /// </summary>
    public static bool AsksFirst(int price, int currency) =>
        currency == Currency.Gold || price > MostCoinsUnasked;

    public void init(ShopItemObj offer)
    {
        (shopItemObj, itemBase) = (offer, offer.Item.Record);
        buy_btn.OnClick(clickBuyItem);
        // A lambda, because Choose has an optional parameter and so can't be assigned directly as
        // an action without arguments.
        buy_btn.Get<Button>().ChosenByEnter = () => Choose();
        // The price is built anew at each check, so the refusal follows the offer's present price.
        buy_btn.RefusesWhile(
            () => !new Price(shopItemObj.price, shopItemObj.priceType).IsAffordable,
            redraw: updateInfo
        );
        updateInfo();
    }

    public virtual void updateInfo()
    {
        var (item, price) = (shopItemObj.Item, new Price(shopItemObj.price, shopItemObj.priceType));
        bool isSold = shopItemObj.IsSold;
        hasBuyLbl.Active = isSold;
        buy_btn.Active = !isSold;
        ItemSlot.Show(item_frame, item_icon, item);
        item_frame.Alpha = isSold ? SoldAlpha : 1;
        item_count.Text = ItemSlot.Times(shopItemObj.count);
        ItemSlot.Write(item_name, ItemTitles.Name(item, namesSet: true, step: 0), itemBase.rarity);
        held_count.Text = itemBase.type is ItemKind.Weapon or ItemKind.Equipment
            ? ""
            : $"{LangUtil.getStr("拥有数量:")} {Purse.Held(shopItemObj.ItemKeyOnOffer)}";
        string amount = isSold ? $"{price.Amount}" : price.Text;
        price_txt.Text = $"{LangUtil.getStr("价格:")} {amount} {Purse.NameOf(price.Kind)}";
        price_icon.Art = Purse.Icon(price.Kind);
        off_txt.Text = new Offer(item, price) { Share = shopItemObj.ShareOfPriceLeft }.Discount;
        // The label's parent is switched with it, so no empty badge stays on an offer without a
        // discount.
        off_txt.Object.Parent!.Active = off_txt.Text != "";
    }

    public void OnClick()
    {
        Audio_Util.Play("ui_click");
        Choose();
    }

    /// <summary>
    /// The kind decides how the preview treats the item; a restock passes PreviewKind.Offer instead
    /// of the default.
    /// </summary>
    public void Choose(int previewKind = PreviewKind.ShopOffer)
    {
        Mark();
        ItemSlot.Preview(shopItemObj.Item, previewKind);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void clickBuyItem(SceneObject? btn)
    {
        // A click is ignored while windows are changing, and on a sold offer, which keeps a second
        // click from buying it again.
        if (!Registry.Hud.IsPastWindowChange || shopItemObj.IsSold)
            return;
        Audio_Util.Play("ui_click");
        var (price, currency) = (shopItemObj.price, shopItemObj.priceType);
        if (!AsksFirst(price, currency))
            buyNow();
        else if (Registry.Player.Bag.checkMoneyEnough(price, currency, offersCharge: true))
        {
            // The question is about the chosen offer, so this row has to be chosen before it
            // opens.
            Choose();
            Registry.Hud.Confirm(Question, currency, price, about: this);
        }
    }

    public void buyNow() =>
        SaveUtil.AllOrNothing(() =>
        {
            if (!shopItemObj.buyThisItem(Shop))
                return;
            NotePurchase();
            updateInfo();
            Cheer.Flash(item_icon);
        });

    protected abstract void Mark();

    /// <summary>
    /// Runs only after a successful purchase, inside the same save step.
    /// </summary>
    protected abstract void NotePurchase();
}
