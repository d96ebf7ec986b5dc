namespace EmberWilds;

/// <summary>A paid gift of the new-year event.</summary>
public partial class NewYearChargeObj : LimitedOffer
{
    /// <summary>Purchases left today.</summary>
    public int lastBuyCount;

    public override int Left => lastBuyCount;

    public NewYearChargeObj(GDESellRootData row, int lastBuyCount_)
        : base(row)
    {
        lastBuyCount = lastBuyCount_;
        chargeRewardList.AddRange(EventRewards.Of(row));
    }
}
