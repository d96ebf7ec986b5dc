/*
 * Ties one offer of the theme's shop to the shared discount row: init stores the offer that the
 * base class reads through Offer, and the overrides supply the log texts, the save and the refresh
 * of the red dots.
 */
namespace EmberWilds;

/// <summary>An offer in the shop of the day's theme.</summary>
public sealed class UI_Two_Day_Shop_Item : DiscountRow
{
    public TwoDayShopObj twoDayShopObj = null!;

    protected override ServerDayOffer Offer => twoDayShopObj;
    protected override (string Money, string Thing) PurposesInLog =>
        ($"主题活动-{twoDayShopObj.event_name}:{twoDayShopObj.Item!.Key}", "主题活动贩卖");

    public void init(TwoDayShopObj offer)
    {
        twoDayShopObj = offer;
        updateInfo();
    }

    protected override void SaveSale() => SaveUtil.saveTwoDayShopAbout();

    protected override void TellBought() => Registry.Player.ThemeDays.RefreshMarks();
}
