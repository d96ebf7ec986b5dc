/*
 * Pairs a new-year gift's rewards with the number of purchases left, which the caller reads from
 * the save.
 */
namespace EmberWilds;

public partial class NewYearChargeObj : LimitedOffer
{
    public int lastBuyCount;

    public override int TimesLeft => lastBuyCount;

    public NewYearChargeObj(GDESellRootData row, int left)
        : base(row)
    {
        lastBuyCount = left;
        Content.AddRange(EventRewards.Of(row));
    }
}
