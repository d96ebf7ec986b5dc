namespace EmberWilds;

/// <summary>A gift that comes with a purchase of its price.</summary>
public partial class GiftForChargeObj : EventOffer
{
    /// <summary>1 once that purchase was made.</summary>
    public int hasFire;

    /// <inheritdoc cref="hasFire"/>
    public ref int PurchaseMade => ref hasFire;

    /// <summary>The price of that purchase, such as "30".</summary>
    public string Yuan => PurchaseKey;
    public int hasBuyCount;

    public ref int TimesTaken => ref hasBuyCount;

    public GiftForChargeObj(GDESellRootData baseData, int timesTaken, int purchaseMade)
        : base(baseData)
    {
        (TimesTaken, PurchaseMade) = (timesTaken, purchaseMade);
        // "c30" is the purchase for 30 yuan; only the "30" stays, which players read
        PurchaseKey = PurchaseKey.TrimStart('c');
        Content.AddRange(EventRewards.Of(baseData));
    }
}
