namespace EmberWilds;

/// <summary>An offer on the rug of the travelling merchant.</summary>
public class UI_TripShopItem : ShopRow
{
    /// <summary>The shine that points at the bargain of the merchant's first visit.</summary>
    public SceneObject buy_shine;

    protected override int Shop => ShopNames.Travelling;
    protected override int Question => ConfirmKind.BuyFromMerchant;

    public override void updateInfo()
    {
        base.updateInfo();
        buy_shine.Active =
            shopItemObj
                is {
                    count: TripShopService.CheapFuelCount,
                    price: TripShopService.CheapFuelPrice,
                    priceType: Currency.Coins
                };
    }

    protected override void Mark() => RowList.Choose(ref Registry.ChosenMerchantOffer, this);

    protected override void NotePurchase() =>
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.BuyFromTraveller);
}
