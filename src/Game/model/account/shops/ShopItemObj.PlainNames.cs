namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class ShopItemObj
{
    /// <summary>What the buyer gets, with the values that a piece of gear has been given.</summary>
    public ref CollectObj Item => ref collectObj;

    /// <inheritdoc cref="keyStr"/>
    public ref string ItemKeyOnOffer => ref keyStr;

    /// <summary>Paid for. What comes with a purchase still waits to be fetched then: see <see cref="IsWaitingForPlayer"/>.</summary>
    public ref bool IsSold => ref hasBuy;

    /// <summary>The thing comes free with a purchase of so many yuan that is made elsewhere; "0" = it has a price of its own.</summary>
    public ref string YuanOfPurchase => ref charge_key;

    /// <summary>What a discount leaves of the price; 0 = there is none.</summary>
    public ref float ShareOfPriceLeft => ref off_rate;

    /// <inheritdoc cref="overTime"/>
    public ref DateTime EndsAt => ref overTime;
}
