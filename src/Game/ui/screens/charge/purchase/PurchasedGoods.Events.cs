/*
 * Grants the paid gifts of three events in the same way. Each method looks for the live offer, or
 * else builds a substitute from the table row, and hands it to GiveAll, which prefers the goods
 * kept with the order. Only a live offer has its purchase counted, saved and redrawn.
 */
namespace EmberWilds;

// The player gets a paid gift even if the event no longer offers it
public sealed partial class PurchasedGoods
{
    private GDESellRootData? SellRow => GdeRootUtil.getRootData<GDESellRootData>(purchase.Detail);

    private string GrantSevenDayGift()
    {
        var gift = Registry.Player.NewServerEvent?.getChargeObjByKey(purchase.Detail);
        // The substitute only supplies contents and a day for the log; its zeros are not saved. If
        // the row is missing too, null leaves GiveAll with the goods shown at the order.
        var given = gift ?? (SellRow is { } row ? new Day7ShopObj(row, bought: 0, day: 0, resetDay: 0) : null);
        GiveAll(given, $"新服活动充值{given?.day}");
        if (gift != null)
        {
            gift.TimesBought++;
            SaveUtil.saveDay7ChargeAbout();
            Announce.ToEach(
                () => Registry.ChosenFirstWeekOffer?.updateInfo(),
                () => Registry.Player.NewServerEvent!.RefreshMarks(),
                () => Registry.Hud.NewServerWindow.checkCurTitleAlertPoint(gift.day)
            );
        }
        MyHttpUtil.SendNewServerScore();
        return Line("新服活动");
    }

    private string GrantThemedGift()
    {
        // Once IsStillOn is false, the live offer is passed over, so its count stays unchanged.
        var gift = IsStillOn ? Registry.Player.ThemeDays?.getChargeObjByKey(purchase.Detail) : null;
        var given =
            gift
            ?? (SellRow is { } row ? new TwoDayShopObj(row, bought: 0, TwoDayShopObj.ForRealMoney) : null);
        GiveAll(given, given?.event_name + "主题活动充值");
        if (gift != null)
        {
            gift.TimesBought++;
            SaveUtil.saveTwoDayChargeAbout();
            Announce.ToEach(
                () => Registry.ChosenThemeOffer?.updateInfo(),
                () => Registry.Player.ThemeDays!.RefreshMarks()
            );
        }
        MyHttpUtil.SendNewServerScore();
        return Line("主题活动");
    }

    private string GrantNewYearGift()
    {
        var gift = IsStillOn ? Registry.Player.NewYearEvent?.getChargeObjByKey(purchase.Detail) : null;
        GiveAll(
            gift ?? (SellRow is { } row ? new NewYearChargeObj(row, left: 1) : null),
            (gift != null ? "春节活动充值" : "春节活动") + purchase.Detail
        );
        if (gift != null)
        {
            // This counter holds the purchases left, so it goes down where the other two events
            // count up.
            gift.lastBuyCount--;
            SaveUtil.saveNewYearChargeAbout();
            Announce.To(() => Registry.ChosenNewYearOffer?.updateInfo());
        }
        return Line(Registry.NewYearTitle + "活动充值");
    }
}
