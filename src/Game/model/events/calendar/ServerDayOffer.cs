namespace EmberWilds;

/// <summary>An offer or a gift of an event that counts its days from the opening of the server.</summary>
public abstract class ServerDayOffer(GDESellRootData row, int bought) : LimitedOffer(row)
{
    public int hasBuyCount = bought;

    public ref int TimesBought => ref hasBuyCount;

    public CollectObj? collectObj;

    public ref CollectObj? Item => ref collectObj;

    public Price Price => new(AmountToPay, price_type);

    public override int TimesLeft => MostPurchases - TimesBought;

    public bool WantsRedDot => TimesBought == 0 && (IsFree || Price.IsAffordable);
}
