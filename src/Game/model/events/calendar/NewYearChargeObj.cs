namespace EmberWilds;

/// <summary>A paid gift of the new-year event.</summary>
public partial class NewYearChargeObj : EventOffer
{
    /// <summary>Purchases left today.</summary>
    public int lastBuyCount;

    public NewYearChargeObj(GDESellRootData row, int lastBuyCount_)
        : base(row)
    {
        lastBuyCount = lastBuyCount_;
        chargeRewardList.AddRange(EventRewards.Of(row));
    }
}
