namespace EmberWilds;

/// <summary>
/// An offer or a gift of an event that counts its days from the opening of the server. The player can have it only a
/// limited number of times.
/// </summary>
public abstract class ServerDayOffer(GDESellRootData row, int bought) : LimitedOffer(row)
{
    public int hasBuyCount = bought;

    public ref int TimesBought => ref hasBuyCount;

    /// <summary>The item that a shop offer sells.</summary>
    public CollectObj? collectObj;

    /// <inheritdoc cref="collectObj"/>
    public ref CollectObj? Item => ref collectObj;

    public Price Price => new(AmountToPay, price_type);

    public override int TimesLeft => MostPurchases - TimesBought;

    /// <summary>Whether the first offer of a list needs a red dot: it wasn't taken yet, and the player can pay for it.</summary>
    public bool WantsRedDot => TimesBought == 0 && (IsFree || Price.IsAffordable);
}
