namespace EmberWilds;

/// <summary>An offer or a paid gift of the seven-day event.</summary>
public partial class Day7ShopObj : EventOffer
{
    public int hasBuyCount;
    public CollectObj? collectObj;

    /// <summary>Server day on which the free gift was last renewed.</summary>
    public int reset_day;
    public int day;

    public Day7ShopObj(GDESellRootData row, int hasBuyCount, int day, int reset_day) : base(row) =>
        (this.hasBuyCount, this.day, this.reset_day) = (hasBuyCount, day, reset_day);
}
