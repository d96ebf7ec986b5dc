namespace EmberWilds;

/// <summary>A row of an event shop: a thing at a discount, a few times.</summary>
public abstract class DiscountRow : Component
{
    /// <summary>The width of a digit that is struck out.</summary>
    private const int StrikeOfDigit = 12;

    /// <summary>Says that the thing is of no use yet.</summary>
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

    /// <summary>The usual price, which is struck out.</summary>
    public Label price_1_txt;

    /// <summary>The price that is asked.</summary>
    public Label price_2_txt;

    public Button buyBtn;
    public SceneObject buyBtnAlertPoint;

    /// <summary>The first offer of the list, if this row shows it.</summary>
    private ServerDayOffer? _first;

    /// <summary>Strikes the old price out.</summary>
    public Image shopItem_line;

    protected abstract ServerDayOffer Offer { get; }

    /// <summary>What the server's log says the money and the thing were for.</summary>
    protected abstract (string Money, string Thing) PurposesInLog { get; }

    public virtual void updateInfo()
    {
        var (offer, item) = (Offer, Offer.Item!);
        ItemSlot.Show(rairty_img, item_icon, countLabel, item);
        ItemSlot.Name(itemName, item);
        if (ItemGate.Of(item.Record) is { } opens)
            (itemDesc.Text, itemDesc.Tint) = (opens, Gated);
        else
            ItemTitles.Describe(itemDesc, item, otherwise: Colour.White);
        price_1_icon.Art = price_2_icon.Art = Purse.Icon(offer.price_type);
        price_1_txt.Text = $"{offer.UsualPrice}";
        price_2_txt.Text = offer.Price.Text;
        shopItem_line.Width = StrikeOfDigit * $"{offer.UsualPrice}".Length;
        offTxt.Text = $"[i]{offer.Record.off}折[i]";
        lastCountLabel.Text = LangUtil.getStr("剩余:{0}", $"{offer.TimesLeft}");
        buyBtn.Usable = !offer.IsSoldOut;
        buyBtn.RefusesWhile(() => !offer.Price.IsAffordable, redraw: updateInfo);
        buyBtnAlertPoint.Active = offer == _first && offer.WantsRedDot;
    }

    /// <summary>The first offer is marked until it is tried.</summary>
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

    /// <summary>False when the price alone forbids it.</summary>
    protected virtual bool Admits(Price price) => true;

    protected abstract void SaveSale();

    protected abstract void TellBought();

    private bool Buy()
    {
        var (offer, price) = (Offer, Offer.Price);
        if (offer.IsSoldOut || !Admits(price))
            return false;
        bool isPaid = false;
        SaveUtil.AllOrNothing(() =>
        {
            isPaid = price.Pay(PurposesInLog.Money);
            if (!isPaid)
                return;
            offer.TimesBought++;
            SaveSale();
            var (key, count) = (offer.Item!.Key, offer.Item.count);
            EventRewards.Give(new CollectObj(key, count), PurposesInLog.Thing);
        });
        return isPaid;
    }
}
