namespace EmberWilds;

// The player buys an offer of the shelter's shop or of the travelling merchant. If it costs gold or many coins, he is
// asked first
public abstract partial class ShopRow
{
    /// <summary>The most coins that are spent without a question.</summary>
    private const int MostCoinsUnasked = 10000;

    /// <summary>The <see cref="ConfirmKind"/> of the question before the chosen offer is bought.</summary>
    protected abstract int Question { get; }

    /// <summary>Whether the player is asked before he pays this price.</summary>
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

    /// <summary>Buys the offer without another question.</summary>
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
