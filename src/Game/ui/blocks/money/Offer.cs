namespace EmberWilds;

public enum OfferState
{
    Open,

    /// <summary>If the player lacks gold, the button still works, and leads to where gold is sold.</summary>
    TooDear,

    Locked,
    SoldOut,
}

public sealed record Offer(CollectObj Item, Price Price)
{
    /// <summary>How many more can be bought; null = any number.</summary>
    public int? Stock { get; init; }

    public int SoldFromLevel { get; init; }

    /// <summary>The price as a share of the usual price; 0 and 1 mean no discount.</summary>
    public float Share { get; init; }

    public OfferState State => StateFor(Registry.Player.curLevel, Purse.Held(Price.Kind));

    /// <summary>The discount as text, such as "7.5折"; empty without one.</summary>
    public string Discount => Share is > 0 and not 1 ? ClacUtil.Rounded(Share * 10, decimals: 2) + "折" : "";

    public OfferState StateFor(int level, int money) =>
        Stock <= 0 ? OfferState.SoldOut
        : level < SoldFromLevel ? OfferState.Locked
        : money < Price.Amount ? OfferState.TooDear
        : OfferState.Open;

    /// <summary>Takes the price, lets the shop note the sale and hands the item over, all in one save.</summary>
    /// <remarks>Make a new offer for each purchase: it keeps the stock of the moment in which it was made.</remarks>
    public bool Buy(string purpose, Action noteSale)
    {
        if (State is OfferState.SoldOut or OfferState.Locked)
            return false;
        bool isPaid = false;
        SaveUtil.AllOrNothing(() =>
        {
            isPaid = Price.Amount == 0 || Price.Pay(purpose);
            if (!isPaid)
                return;
            noteSale();
            var bought = new CollectObj(Item.Key, Item.count);
            Registry.Player.Bag.Gain(bought, purpose);
        });
        return isPaid;
    }
}

public readonly record struct OfferRow(Image Frame, Image Icon, Label Name, Label Price, SceneObject BuyKey)
{
    public Label? Count { get; init; }
    public Image? CurrencyIcon { get; init; }

    public Label? Discount { get; init; }

    public Label? Note { get; init; }
    public SceneObject? SoldStamp { get; init; }

    public void Show(Offer offer)
    {
        const float SoldAlpha = 0.45f;
        var state = offer.State;
        ItemSlot.Show(Frame, Icon, Count, offer.Item);
        ItemSlot.Name(Name, offer.Item);
        offer.Price.Show(Price, CurrencyIcon);
        Discount?.Text = offer.Discount;
        Discount?.Object.Parent!.Active = offer.Discount != "";
        Note?.Text =
            state == OfferState.Locked ? EntryKey.OpensAt(offer.SoldFromLevel)
            : offer.Stock > 0 ? LangUtil.getStr("剩余{0}", $"{offer.Stock}")
            : "";
        Frame.Alpha = state == OfferState.SoldOut ? SoldAlpha : 1;
        SoldStamp?.Active = state == OfferState.SoldOut;
        BuyKey.Active = state != OfferState.SoldOut;
        BuyKey.Get<Button>().Usable = state != OfferState.Locked;
        var (price, currency) = (Price, CurrencyIcon);
        BuyKey.RefusesWhile(() => !offer.Price.IsAffordable, redraw: () => offer.Price.Show(price, currency));
    }
}
