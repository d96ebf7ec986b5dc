/*
 * Draws the part above the tiers: the chosen tab, the promise, and for each lane either its buy
 * button or its stamp.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public Label ji_jin_tip_txt,
        ji_jin_coin_buy_btn_txt,
        ji_jin_gold_buy_btn_txt;
    public SceneObject ji_jin_coin_buy_btn,
        ji_jin_coin_bought,
        ji_jin_gold_buy_btn,
        ji_jin_gold_bought;

    /// <summary>
    /// Exactly one of the two is visible, and any value but 0 counts as bought.
    /// </summary>
    private static void ShowLane(SceneObject key, SceneObject stamp, int bought)
    {
        key.Active = bought == 0;
        stamp.Active = bought != 0;
    }

    private void ShowFundHead(FundPlan plan)
    {
        // Funds are numbered from 1, the list from 0.
        var fund = Registry.Account.growthFunds[plan.Number - 1];
        FundTabs.Show(plan.Number);
        if (tab_3_main.Active)
            main_title_txt.Text = LangUtil.getStr(plan.Title);
        ji_jin_tip_txt.Text = plan.Promise;
        ji_jin_tip_txt.Tint = plan.PromiseColour;
        // FundPrice goes by ji_jin_type and not by plan, so ji_jin_type must be set before this
        // method runs.
        ji_jin_coin_buy_btn_txt.Text = FundPrice.Text;
        ji_jin_gold_buy_btn_txt.Text = $"{plan.Yuan}元";
        ShowLane(ji_jin_coin_buy_btn, ji_jin_coin_bought, fund.CoinTrackBought);
        ShowLane(ji_jin_gold_buy_btn, ji_jin_gold_bought, fund.GoldTrackBought);
        ShowCoinDots();
    }
}
