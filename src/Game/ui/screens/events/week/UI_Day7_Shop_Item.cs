/*
 * Shows one shop offer and adds this event's price texts, gold check, saving and dots to what the
 * discount row does.
 */
namespace EmberWilds;

/// <summary>An offer in the shop of the event for new servers.</summary>
public sealed class UI_Day7_Shop_Item : DiscountRow
{
    public Day7ShopObj day7ShopObj = null!;

    protected override ServerDayOffer Offer => day7ShopObj;
    protected override (string Money, string Thing) PurposesInLog =>
        (
            $"新服活动-第{day7ShopObj.day}天:{day7ShopObj.Record.item_key}",
            $"新服活动任商店购买天：{day7ShopObj.day}"
        );

    public void init(Day7ShopObj offer)
    {
        day7ShopObj = offer;
        updateInfo();
    }

    public override void updateInfo()
    {
        // Must run first: the last line puts its prefix before the text already in price_2_txt.
        // Without fresh text from the base, a second call would add the prefix twice.
        base.updateInfo();
        price_1_txt.Text = $"原价: {day7ShopObj.UsualPrice}";
        price_2_txt.Text = $"现价: {price_2_txt.Text}";
    }

    protected override bool Admits(Price price)
    {
        // Only a price in gold that the player can't afford is refused here, with a toast; other
        // currencies pass.
        if (price.Kind != Currency.Gold || price.IsAffordable)
            return true;
        Announce.Toast("金币不足");
        return false;
    }

    protected override void SaveSale() => SaveUtil.saveDay7ShopAbout();

    protected override void TellBought() => Registry.Hud.NewServerWindow.RefreshDots();
}
