namespace EmberWilds;

// The player buys the offer, after a question when it is dear
public abstract partial class ShopRow
{
    /// <summary>Up to so many coins are spent without a question.</summary>
    private const int MostCoinsUnasked = 10000;

    /// <summary>The <see cref="ConfirmKind"/> whose yes buys the chosen offer.</summary>
    protected abstract int Question { get; }

    /// <summary>So much is only spent after a question.</summary>
    public static bool AsksFirst(int price, int currency) =>
        currency == Currency.Gold || price > MostCoinsUnasked;

    public void clickBuyItem(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange || shopItemObj.IsSold)
            return;
        Audio_Util.Play("ui_click");
        var (price, currency) = (shopItemObj.price, shopItemObj.priceType);
        if (!AsksFirst(price, currency))
            buyNow();
        else if (Registry.Player.Bag.checkMoneyEnough(price, currency, offersCharge: true))
        {
            Choose();
            Registry.Hud.Confirm(Question, currency, price);
        }
    }

    /// <summary>Buys it without another question.</summary>
    public void buyNow() =>
        SaveUtil.AllOrNothing(() =>
        {
            if (!Buy())
                return;
            updateInfo();
            Cheer.Flash(item_icon);
        });

    protected abstract bool Buy();
}
