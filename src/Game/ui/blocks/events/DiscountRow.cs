/*
 * Draws one discounted item and sells it. A subclass supplies Offer, and updateInfo redraws the
 * row from it. A tap runs clickBuyBtn, which calls Buy; only when Buy returns true is the row
 * redrawn and TellBought called. The red dot depends on _first, which showBtnAlertPoint sets and
 * updateInfo compares with the current offer.
 */
namespace EmberWilds;

/// <summary>A row of an event shop: an item at a discount, which can be bought a few times.</summary>
public abstract class DiscountRow : Component
{
    /// <summary>
    /// Width of the strike-through line for each character of the usual price.
    /// </summary>
    private const int StrikeOfDigit = 12;

    private static readonly Colour Gated = Colour.Parse("FFB35C");

    public Image rairty_img,
        item_icon,
        price_1_icon,
        price_2_icon;
    public Label countLabel,
        itemName,
        itemDesc,
        offTxt,
        lastCountLabel;

    public Label price_1_txt;

    public Label price_2_txt;

    public Button buyBtn;
    public SceneObject buyBtnAlertPoint;

    /// <summary>
    /// Null until showBtnAlertPoint runs, so before that updateInfo keeps the dot hidden.
    /// </summary>
    private ServerDayOffer? _first;

    public Image shopItem_line;

    protected abstract ServerDayOffer Offer { get; }

    protected abstract (string Money, string Thing) PurposesInLog { get; }

    public virtual void updateInfo()
    {
        var (offer, item) = (Offer, Offer.Item!);
        ItemSlot.Show(rairty_img, item_icon, countLabel, item);
        ItemSlot.Name(itemName, item);
        // An item that is still gated shows the gate's text in its own colour in place of the
        // description.
        if (ItemGate.Of(item.Record) is { } opens)
            (itemDesc.Text, itemDesc.Tint) = (opens, Gated);
        else
            ItemTitles.Describe(itemDesc, item, otherwise: Colour.White);
        price_1_icon.Art = price_2_icon.Art = Purse.Icon(offer.price_type);
        price_1_txt.Text = $"{offer.UsualPrice}";
        price_2_txt.Text = offer.Price.Text;
        // The line grows with the price text: a usual price of 128 has three characters, so the
        // line is 36 wide.
        shopItem_line.Width = StrikeOfDigit * $"{offer.UsualPrice}".Length;
        offTxt.Text = $"[i]{offer.Record.off}折[i]";
        lastCountLabel.Text = LangUtil.getStr("剩余:{0}", $"{offer.TimesLeft}");
        buyBtn.Usable = !offer.IsSoldOut;
        buyBtn.RefusesWhile(() => !offer.Price.IsAffordable, redraw: updateInfo);
        buyBtnAlertPoint.Active = offer == _first && offer.WantsRedDot;
    }

    public void showBtnAlertPoint()
    {
        _first = Offer;
        buyBtnAlertPoint.Active = _first.WantsRedDot;
    }

    public void reward_icon_click(SceneObject? btn) => ItemSlot.Preview(Offer.Item!, PreviewKind.RewardOnTop);

    public void clickBuyBtn(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        if (Buy())
        {
            updateInfo();
            TellBought();
        }
    }

    protected override void Awake()
    {
        buyBtn.OnClick(clickBuyBtn);
        item_icon.OnClick(reward_icon_click);
    }

    protected virtual bool Admits(Price price) => true;

    protected abstract void SaveSale();

    protected abstract void TellBought();

    private bool Buy()
    {
        var (offer, price) = (Offer, Offer.Price);
        // Both checks come before the transaction, so a sold-out offer or a price that Admits
        // turns down costs nothing.
        if (offer.IsSoldOut || !Admits(price))
            return false;
        // Set inside the lambda and read after it, because the lambda itself returns no result.
        bool isPaid = false;
        SaveUtil.AllOrNothing(() =>
        {
            isPaid = price.Pay(PurposesInLog.Money);
            if (!isPaid)
                return;
            // Counting, saving and giving share one AllOrNothing block with the payment, so that
            // they stand or fall together. Moving one of them out could leave a paid item ungiven
            // or a sale uncounted.
            offer.TimesBought++;
            SaveSale();
            var (key, count) = (offer.Item!.Key, offer.Item.count);
            EventRewards.Give(new CollectObj(key, count), PurposesInLog.Thing);
        });
        return isPaid;
    }
}
