namespace EmberWilds;

/// <summary>
/// An amount of a <see cref="Currency"/> that something costs. A key whose price the player can't pay is off, so that its <see cref="Text"/> stands red on grey:
/// on an orange or green key nobody could read it. A tap on it still says what is lacking, and for gold offers more.
/// </summary>
public readonly record struct Price(int Amount, int Kind)
{
    public bool IsAffordable => Purse.Held(Kind) >= Amount;

    /// <summary>The amount, red when the player has less.</summary>
    public string Text => IsAffordable ? $"{Amount}" : $"{Purse.NotEnoughColour}{Amount}[-]";

    /// <summary>Fills a PriceTag, or the price on a key.</summary>
    /// <param name="oldAmount">Is struck out beside the price when it was higher.</param>
    public void Show(Label amount, Image? icon = null, Label? old = null, int oldAmount = 0)
    {
        amount.Text = Text;
        icon?.Art = Purse.Icon(Kind);
        old?.Text = $"{oldAmount}";
        old?.Object.Active = oldAmount > Amount;
    }

    /// <summary>Takes the money. Where it isn't enough, the player is told so; for gold he is offered more.</summary>
    /// <param name="purpose">What the server's log says it was for.</param>
    public bool Pay(string purpose) => Registry.Player.Bag.useMoney(Amount, Kind, purpose, offersCharge: true);

    /// <summary>Of gold or coins: nothing has come of what they were paid for.</summary>
    public void GiveBack(string purpose) =>
        Registry.Player.Bag.Gain(new(Kind == Currency.Gold ? ItemKey.Gold : ItemKey.Coins, Amount), purpose);
}
