namespace EmberWilds;

/// <summary>An offer or a gift of an event that counts from the opening of the server: there a few times.</summary>
public abstract class ServerDayOffer(GDESellRootData row, int bought) : LimitedOffer(row)
{
    public int hasBuyCount = bought;

    public ref int TimesBought => ref hasBuyCount;

    /// <summary>What a shop offer sells.</summary>
    public CollectObj? collectObj;

    /// <inheritdoc cref="collectObj"/>
    public ref CollectObj? Item => ref collectObj;

    public Price Price => new(AmountToPay, price_type);

    public override int TimesLeft => MostPurchases - TimesBought;

    /// <summary>The first of a list has a red dot until it is tried, but only while the player can pay for it.</summary>
    public bool WantsRedDot => TimesBought == 0 && (IsFree || Price.IsAffordable);
}
