namespace EmberWilds;

/// <summary>An offer or a paid gift of the seven-day event.</summary>
public partial class Day7ShopObj : EventOffer
{
    private const int OneThing = 1;

    public int hasBuyCount;

    /// <summary>What a shop offer sells.</summary>
    public CollectObj? collectObj;

    /// <summary>Server day on which the free gift was last renewed.</summary>
    public int reset_day;

    /// <summary>Day of the event, 1 to 7.</summary>
    public int day;

    public bool IsSoldOut => hasBuyCount >= can_buy_count;

    public Day7ShopObj(GDESellRootData row, int hasBuyCount, int day, int reset_day)
        : base(row)
    {
        (this.hasBuyCount, this.day, this.reset_day) = (hasBuyCount, day, reset_day);
        if (type == OneThing)
            collectObj = EventRewards.Item(row.item_key, row.item_str);
        else
            chargeRewardList.AddRange(EventRewards.Of(row));
    }
}
