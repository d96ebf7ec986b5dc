/*
 * Fills the tab that rewards five days of spending at least 35 yuan. openTabBg5 first brings the
 * account up to date, then draws the gifts, the prizes and the progress road from it. The drawing
 * methods only read the account, so the renewal has to come before them.
 */
namespace EmberWilds;

// The tab on which payments with real money on five days bring prizes
public partial class V_Charge_Sys_UI
{
    private const int PurchaseDaysForPrize = 5;
    private const int YuanOfADay = 35;

    public Label join_charge_title;
    public Label join_charge_cd_txt;
    public Bar join_charge_pro;

    /// <summary>Which share of the progress road is lit after 0 to 5 days with enough payments.</summary>
    public float[] join_charge_pro_rate_arr = [0, 0.055f, 0.258f, 0.463f, 0.667f, 1];

    public void openTabBg5()
    {
        MyHttpUtil.getServerTime();
        ShowTab(WeekTab);
        _secondsToNextTick = 0;
        // A finished week must end before the prizes and the count of days are read, or the tab
        // would show the old week.
        Registry.Account.EndFinishedPurchaseWeek();
        checkJoinFreeRefresh();
        // Clears spending left from an earlier day, which RoadText would otherwise count as
        // today's.
        ForgetYesterday();
        // Must be set before ShowLastPrize, which draws this object; last_item_Click grants the
        // same one.
        join_charge_last_collectObj = Prize(
            Registry.Account.join_charge_last_day_reward[ChargeWeek.RewardAt(Registry.PlayerDay)]
        );
        ShowFreeGifts();
        ShowLastPrize();
        for (int day = 0; day < PurchaseDaysForPrize; day++)
            ShowPrize(day);
        // The array has six entries for 0 to 5 days, so the count is capped at 5 to stay inside
        // it.
        join_charge_pro.Value = join_charge_pro_rate_arr[
            Math.Min(Registry.Account.DaysOfEnoughSpending, PurchaseDaysForPrize)
        ];
        join_charge_title.Text = RoadText();
    }

    public void OpenWeekTab() => openTabBg5();

    private static string RoadText()
    {
        if (Registry.Account.DaysOfEnoughSpending >= PurchaseDaysForPrize)
            return "[85FFF5]恭喜你已完成本次连充活动！请等待下轮活动！[-]";
        bool isReached = Registry.Account.TodayHasEnoughSpending == 1;
        // Capping at 35 keeps the rest from going below zero: after 50 yuan the text says 35
        // charged and 0 to go. With two days done and 20 yuan today it says 15 to go for day 3.
        // Once today is reached, the count of days is taken to include it, so nothing is added.
        int charged = Math.Min(Registry.Account.YuanOfSpendingDay, YuanOfADay),
            day = Registry.Account.DaysOfEnoughSpending + (isReached ? 0 : 1);
        return $"[85FFF5]今日已充值[-][36FF48][u]{charged}元[/u][-][85FFF5]，再充值[-][36FF48]{YuanOfADay - charged}元[-]"
            + $"[85FFF5]即可领取第{day}{(isReached ? "天奖励（已达成）[-]" : "天奖励[-]")}";
    }

    private void WireChargeWeek()
    {
        // The order of the handlers must follow the order of the images, since each handler
        // carries a fixed day index.
        join_charge_item_rarity_arr.OnClick(
            join_charge_item_1_Click,
            join_charge_item_2_Click,
            join_charge_item_3_Click,
            join_charge_item_4_Click,
            join_charge_item_5_Click
        );
        join_charge_last_item.OnClick(last_item_Click);
        join_charge_free_get_btn_1.OnClick(join_charge_free_get_btn_1_click);
        join_charge_free_get_btn_2.OnClick(join_charge_free_get_btn_2_click);
    }
}
