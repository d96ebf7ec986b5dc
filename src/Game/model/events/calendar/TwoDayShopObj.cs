namespace EmberWilds;

/// <summary>An offer or a paid gift of the day's theme.</summary>
public partial class TwoDayShopObj : EventOffer
{
    public int hasBuyCount;
    public CollectObj? collectObj;
    public int reset_day, day;

    /// <summary>The theme, for the log of purchases.</summary>
    public string event_name = "";

    public TwoDayShopObj(GDESellRootData row, int hasBuyCount, int type) : base(row) => this.hasBuyCount = hasBuyCount;
}
