namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class EventOffer
{
    public ref GDESellRootData Record => ref baseData;

    /// <inheritdoc cref="chargeRewardList"/>
    public ref List<CollectObj> Content => ref chargeRewardList;

    /// <summary>The price of the purchase that brings it: "c30" for 30 yuan, "c0" = free. A gift for a charge holds "30".</summary>
    public ref string PurchaseKey => ref charge_key;

    /// <inheritdoc cref="can_buy_count"/>
    public ref int MostPurchases => ref can_buy_count;

    /// <summary>The price that is crossed out; for a paid gift, what the things in it are worth in gold.</summary>
    public ref int UsualPrice => ref price1;

    /// <inheritdoc cref="price2"/>
    public ref int AmountToPay => ref price2;
}
