namespace EmberWilds;

public partial class GiftForChargeObj : EventOffer
{
    public int hasFire;

    public ref int PurchaseMade => ref hasFire;

    /// <summary>The price in yuan of the purchase that brings the gift, such as "30".</summary>
    public string Yuan => PurchaseKey;
    public int hasBuyCount;

    public ref int TimesTaken => ref hasBuyCount;

    public GiftForChargeObj(GDESellRootData baseData, int timesTaken, int purchaseMade)
        : base(baseData)
    {
        (TimesTaken, PurchaseMade) = (timesTaken, purchaseMade);
        // "c30" is the purchase for 30 yuan
        PurchaseKey = PurchaseKey.TrimStart('c');
        Content.AddRange(EventRewards.Of(baseData));
    }
}
