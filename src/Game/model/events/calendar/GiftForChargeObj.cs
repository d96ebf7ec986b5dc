namespace EmberWilds;

/// <summary>A gift that comes with a purchase of its price.</summary>
public partial class GiftForChargeObj : EventOffer
{
    /// <summary>1 once that purchase was made.</summary>
    public int hasFire;
    public ref int Paid => ref hasFire;
    public int hasBuyCount;

    public GiftForChargeObj(GDESellRootData baseData, int claimed, int reached)
        : base(baseData)
    {
        (hasBuyCount, Paid) = (claimed, reached);
        // "c30" is the purchase for 30 yuan
        charge_key = charge_key.TrimStart('c');
        chargeRewardList.AddRange(EventRewards.Of(baseData));
    }
}
