/*
 * Handles a click on an offer's buy button. Offers in gold or above a price limit lead to a
 * question, and the others are bought at once. The purchase itself is left to the subclass through
 * Buy.
 */
namespace EmberWilds;

public abstract partial class ShopRow
{
    private const int MostCoinsUnasked = 10000;

    /// <summary>A <see cref="ConfirmKind"/>.</summary>
    protected abstract int Question { get; }

    /// <summary>
    /// Gold is asked about at any price, other currencies only from 10001 up.
    /// </summary>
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
            Choose(); // the question is about the chosen offer
            Registry.Hud.Confirm(Question, currency, price);
        }
    }

    public void buyNow() =>
        SaveUtil.AllOrNothing(() =>
        {
            if (!Buy())
                return;
            updateInfo();
            Cheer.Flash(item_icon);
        });

    /// <summary>
    /// False means that nothing was bought, and the row is not redrawn.
    /// </summary>
    protected abstract bool Buy();
}
