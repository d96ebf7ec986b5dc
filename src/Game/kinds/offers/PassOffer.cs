namespace EmberWilds;

/// <summary>The detail of a purchase of the kind <see cref="PurchaseKind.SeasonPass"/>.</summary>
public static class PassOffer
{
    public const string Ordinary = "1";
    public const string Advanced = "2";

    public const string Raise = "3";
}
