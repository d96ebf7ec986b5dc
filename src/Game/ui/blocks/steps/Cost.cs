/*
 * Sets the needed amount of a material against what the player holds, and opens a preview of the
 * material on a tap.
 */
namespace EmberWilds;

/// <summary>Shows the one material that an improvement of an item uses up.</summary>
public sealed class Cost : Component
{
    public Image frame,
        icon;
    public Label title,
        amount;

    public BreakCost Widgets => new(frame, icon, title, amount);

    public void Show(Need need) => Show(need.Key, need.Amount, Purse.Held(need.Key));

    /// <summary>
    /// Coins are drawn as the item of their key, but the amount held is read from the currency.
    /// </summary>
    public void ShowCoins(int need) => Show(ItemKey.Coins, need, Purse.Held(Currency.Coins));

    private void Show([ItemKey] string key, int need, int held)
    {
        Widgets.Show(ClacUtil.ItemRecordToRead(key), need, held);
        frame.OnClick(_ => ItemSlot.Preview(new CollectObj(key, count: 0)));
    }
}
