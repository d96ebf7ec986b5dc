using System.Globalization;

namespace EmberWilds;

/// <summary>An offer or a gift that the player can have only a few times.</summary>
public abstract class LimitedOffer(GDESellRootData row) : EventOffer(row)
{
    private const string Free = "c0";

    public abstract int TimesLeft { get; }

    public bool IsSoldOut => TimesLeft <= 0;
    public bool IsFree => PurchaseKey == Free;

    public int Yuan => int.Parse(PurchaseKey[1..], CultureInfo.InvariantCulture);
}
