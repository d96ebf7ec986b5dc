/*
 * Buys a lane of the chosen pass: the coin lane is settled here and redrawn, the gold lane only
 * starts a payment.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public void time_pass_coin_buy_btn_click(SceneObject? btn)
    {
        var plan = PassPlan.Of(time_pass_type);
        bool isBought = BuyWithCoins(
            ref Registry.Account.timePasses[time_pass_type - 1].CoinTrackBought,
            plan.CoinPrice,
            plan.CoinLogName,
            SaveUtil.saveTimePassAbout
        );
        if (isBought)
            updateTimePassList(time_pass_type);
    }

    public void time_pass_gold_buy_btn_click(SceneObject? btn)
    {
        // The pass number goes along because passes 3 and 4 both cost 60 yuan.
        if (Registry.Account.timePasses[time_pass_type - 1].GoldTrackBought == 0)
            chargeNow(PassPlan.Of(time_pass_type).Yuan, PurchaseKind.TimePass, $"{time_pass_type}");
    }
}
