/*
 * Holds one shop or charge offer of a day; type 1 fills the single Item, while other types fill
 * Content with a list of rewards.
 */
namespace EmberWilds;

public partial class Day7ShopObj : ServerDayOffer
{
    private const int OneThing = 1;

    public int reset_day;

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
