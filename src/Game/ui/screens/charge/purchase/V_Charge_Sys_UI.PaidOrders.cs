namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public void HearOfPayment()
    {
        _paysUntil = 0;
        // The newest order stands first, and is asked about next
        MyHttpUtil.chargeCheckOrderIdx = 0;
        checkChargeOver();
    }

    /// <summary>
    /// Tells the player that a payment wasn't made. The order stays open for a day, since some payments are late.
    /// </summary>
    public void TellUnpaid(string reason)
    {
        _paysUntil = 0;
        Registry.Hud.hideUiLoadingAnim();
        Registry.Hud.showErrTxt(reason != "" ? reason : "支付未完成，没有购买任何物品", seconds: 3);
    }

    public void checkChargeOver()
    {
        if (IsPayingWindowOpen())
            MyHttpUtil.getChargeOver(getChargeOverSucc);
    }

    private bool IsPayingWindowOpen()
    {
        var firstCharge = Registry.Hud.PackAndSaleWindows;
        ReadOnlySpan<SceneObject?> windows =
        [
            uiChargeMain,
            Registry.Hud.NewServerWindow.day_7_main,
            Registry.Hud.ThemeDaysWindow.two_day_main,
            firstCharge.pet_first_charge_main,
            firstCharge.first_charge_Main,
            firstCharge.first_charge_Main_2,
            firstCharge.eq_group_charge_main,
            firstCharge.sp_sell_main,
            Registry.Hud.SeasonPassWindow.buy_pass_main,
            Registry.VendingMachineWindow?.autoSell_main,
            Registry.Hud.HolidayWindow.holiday_main,
            Registry.Hud.NewYearWindow.new_year_quest_main,
        ];
        foreach (var window in windows)
            if (window is { Active: true })
                return true;
        return false;
    }
}
