namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class EventOffer
{
    public ref GDESellRootData Record => ref baseData;

    public ref List<CollectObj> Content => ref chargeRewardList;

    public ref string PurchaseKey => ref charge_key;

    public ref int MostPurchases => ref can_buy_count;

    public ref int UsualPrice => ref price1;

    public ref int AmountToPay => ref price2;
}
