namespace EmberWilds;

/// <summary>An offer or a paid gift of the seven-day event.</summary>
public partial class Day7ShopObj : ServerDayOffer
{
    private const int OneThing = 1;

    /// <summary>The server's day on which the free gift was last renewed.</summary>
    public int reset_day;

    /// <summary>The day of the event's week, from 1 to 7.</summary>
    public int day;

    public Day7ShopObj(GDESellRootData row, int bought, int day, int resetDay)
        : base(row, bought)
    {
        (this.day, this.reset_day) = (day, resetDay);
        if (type == OneThing)
            Item = EventRewards.Item(row.item_key, row.item_str);
        else
            Content.AddRange(EventRewards.Of(row));
    }
}
