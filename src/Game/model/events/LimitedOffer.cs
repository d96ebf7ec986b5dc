using System.Globalization;

namespace EmberWilds;

/// <summary>An offer or a gift that can be had a few times.</summary>
public abstract class LimitedOffer(GDESellRootData row) : EventOffer(row)
{
    private const string Free = "c0";

    /// <summary>How often he can still have it.</summary>
    public abstract int TimesLeft { get; }

    public bool IsSoldOut => TimesLeft <= 0;
    public bool IsFree => PurchaseKey == Free;

    /// <summary>The price of the purchase with the gift: 30 for "c30".</summary>
    public int Yuan => int.Parse(PurchaseKey[1..], CultureInfo.InvariantCulture);
}
