/*
 * Shows the page of the chosen pass, with its prices, bought marks and row of days. WirePasses
 * connects the buttons, and updateTimePassList does all the drawing, whether reached from a tab,
 * from opening the page or after a coin purchase. The chosen number in time_pass_type is shared
 * with the purchase handlers.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    public int time_pass_type = 1;

    public SceneObject time_pass_coin_buy_btn,
        time_pass_coin_bought,
        time_pass_gold_buy_btn,
        time_pass_gold_bought,
        timePassItemPb;

    public SceneObject passCoinDot;

    public Label time_pass_coin_buy_btn_txt,
        time_pass_gold_buy_btn_txt,
        time_pass_tip_txt;
    public Grid timePassGrid;
    public ScrollView timePassScrollView;
    public List<UI_TimePass_Item> timePassItemJsList = [];

    private Price PassPrice => new(PassPlan.Of(time_pass_type).CoinPrice, Currency.Coins);

    /// <summary>
    /// Created on first use and then kept, so later fills go through the same list of rows.
    /// </summary>
    private RowList<UI_TimePass_Item> PassRows =>
        field ??= new(timePassItemPb, timePassGrid, timePassItemJsList);

    public void openTabBg7()
    {
        // This comes first, since updateTimePassList writes the title only while tab_7_main is
        // active.
        ShowTab(PassTab);
        time_pass_tab_1_click();
    }

    public void OpenPassTab() => openTabBg7();

    /// <param name="passNumber">The pass's number, from 1.</param>
    public void updateTimePassList(int passNumber)
    {
        // Must be set before the price is drawn, because PassPrice reads it.
        time_pass_type = passNumber;
        var (plan, pass) = (PassPlan.Of(passNumber), Registry.Account.timePasses[passNumber - 1]);
        PassTabs.Show(passNumber);
        if (tab_7_main.Active)
            main_title_txt.Text = LangUtil.getStr(plan.Title);
        time_pass_tip_txt.Text = plan.Promise;
        time_pass_tip_txt.Tint = plan.PromiseColour;
        time_pass_coin_buy_btn_txt.Text = PassPrice.Text;
        time_pass_gold_buy_btn_txt.Text = $"{plan.Yuan}元";
        ShowLane(time_pass_coin_buy_btn, time_pass_coin_bought, pass.CoinTrackBought);
        ShowLane(time_pass_gold_buy_btn, time_pass_gold_bought, pass.GoldTrackBought);
        ShowCoinDots();
        PassRows.Fill(Enumerable.Range(1, pass.Days), (row, day) => row.init(day, passNumber));
        // The lane that lags behind decides where the list scrolls. With 5 coin days and 2 gold
        // days taken, this is 2; a lane with nothing taken keeps it at 0.
        int done = Math.Min(pass.CoinClaimed, pass.GoldClaimed);
        timePassScrollView.ScrollToCell(done, timePassGrid.Cell.X);
    }

    private void WirePasses()
    {
        PassTabs.Bind(
            time_pass_tab_1_click,
            time_pass_tab_2_click,
            time_pass_tab_3_click,
            time_pass_tab_4_click
        );
        time_pass_coin_buy_btn.OnClick(time_pass_coin_buy_btn_click);
        // Both functions read PassPrice when they run, so they follow the chosen pass without
        // being wired again.
        time_pass_coin_buy_btn.RefusesWhile(
            () => !PassPrice.IsAffordable,
            redraw: () => time_pass_coin_buy_btn_txt.Text = PassPrice.Text
        );
        time_pass_gold_buy_btn.OnClick(time_pass_gold_buy_btn_click);
    }
}
