/*
 * Renews the offers, then sets the marks on tabs 2 to 7 and the one on the shop's button. It runs
 * when the shop opens, when a gift hour begins and when the bonus time has run out.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public SceneObject tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon,
        tab_6_new_icon,
        tab_7_new_icon;

    public void RenewOffersAndDots() => checkShowAlert();

    public void checkShowAlert()
    {
        // The renewals come first, because the marks below are read from the same account and
        // player.
        checkMonthFreeRefresh();
        checkDayChargeFreeRefresh();
        Registry.Account.EndFinishedPurchaseWeek();
        checkJoinFreeRefresh();
        Registry.Player.PurchaseGifts.checkGiftForChargeRefresh();

        tab_2_new_icon.Active = HasMonthClaim();
        tab_7_new_icon.Active = MarkPasses();
        tab_3_new_icon.Active = MarkFunds();
        // Must follow MarkPasses and MarkFunds, whose dots it reads.
        ShowCoinDots();
        tab_4_new_icon.Active =
            Registry.Account.DailyGiftState == DailyDeal.ForSale
            || DailyDeal.All.Any(deal => deal.State == DailyDeal.Prepaid);
        tab_5_new_icon.Active = HasPurchaseWeekClaim();
        tab_6_new_icon.Active = HasBonusClaim();
        ReadOnlySpan<SceneObject> tabs =
        [
            tab_2_new_icon,
            tab_3_new_icon,
            tab_4_new_icon,
            tab_5_new_icon,
            tab_6_new_icon,
            tab_7_new_icon,
        ];
        // The button is lit if at least one tab is.
        bool isAny = false;
        foreach (var dot in tabs)
            isAny |= dot.Active;
        Registry.Hud.chargeBtnNewIcon.Active = isAny;
    }
}
