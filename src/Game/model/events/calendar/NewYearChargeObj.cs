namespace EmberWilds;

/// <summary>A paid gift of the new-year event.</summary>
public partial class NewYearChargeObj : LimitedOffer
{
    /// <summary>How often the gift can still be bought today.</summary>
    public int lastBuyCount;

    public override int TimesLeft => lastBuyCount;

    public NewYearChargeObj(GDESellRootData row, int left)
        : base(row)
    {
        lastBuyCount = left;
        Content.AddRange(EventRewards.Of(row));
    }
}
