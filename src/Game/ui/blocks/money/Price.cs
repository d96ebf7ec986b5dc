namespace EmberWilds;

/// <summary>An amount of a <see cref="Currency"/> that something costs.</summary>
public readonly record struct Price(int Amount, int Kind)
{
    public bool IsAffordable => Purse.Held(Kind) >= Amount;
    public string Text => IsAffordable ? $"{Amount}" : $"{Purse.NotEnoughColour}{Amount}[-]";

    /// <param name="oldAmount">Shown, struck out, if it was higher.</param>
    public void Show(Label amount, Image? icon = null, Label? old = null, int oldAmount = 0)
    {
        amount.Text = Text;
        icon?.Art = Purse.Icon(Kind);
        old?.Text = $"{oldAmount}";
        old?.Object.Active = oldAmount > Amount;
    }

    public bool Pay(string purpose) => Registry.Player.Bag.useMoney(Amount, Kind, purpose, offersCharge: true);

    public void GiveBack(string purpose) =>
        Registry.Player.Bag.Gain(new(Kind == Currency.Gold ? ItemKey.Gold : ItemKey.Coins, Amount), purpose);
}
