namespace EmberWilds;

/// <summary>An offer or a gift of an event that counts from the opening of the server: there a few times.</summary>
public abstract class ServerDayOffer(GDESellRootData row, int bought) : LimitedOffer(row)
{
    public int hasBuyCount = bought;

    /// <summary>What a shop offer sells.</summary>
    public CollectObj? collectObj;

    public Price Price => new(price2, price_type);

    public override int TimesLeft => can_buy_count - hasBuyCount;

    /// <summary>The first of a list has a red dot until it is tried, but only while the player can pay for it.</summary>
    public bool Calls => hasBuyCount == 0 && (IsFree || Price.IsAffordable);
}
