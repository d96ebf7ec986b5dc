/*
 * Runs the page of growth funds. openTabBg3 works out the funds on offer and opens the level fund,
 * and updateJiJinList, also called by the tabs and after a purchase with coins, fills the page for
 * one fund. ji_jin_type remembers the fund on show for the price and the buy buttons.
 */
namespace EmberWilds;

// The tab of growth funds
public partial class V_Charge_Sys_UI
{
    public int ji_jin_type = 1;

    public SceneObject uiJiJinGrid,
        jiJinItemPb;
    public Grid jiJinGrid;
    public ScrollView jiJinScrollView;
    public SceneObject fundCoinDot;

    public List<UI_JiJinItem> jiJinItemJsList = [];

    private Price FundPrice => new(FundPlan.Of(ji_jin_type).CoinPrice, Currency.Coins);

    private static FundOffers FundsNow =>
        new(FundProgress.OfPlayer, number => Registry.Account.growthFunds[number - 1].IsUsedUp);

    /// <summary>
    /// Created on first use and then kept; it shares jiJinItemJsList, in which ScrollToFirstClaim
    /// looks for rows.
    /// </summary>
    private RowList<UI_JiJinItem> FundRows => field ??= new(jiJinItemPb, jiJinGrid, jiJinItemJsList);

    public void openTabBg3()
    {
        ShowTab(FundTab);
        var funds = FundsNow;
        OfferFunds([.. funds.Offered()]);
        updateJiJinList(funds.LevelFund);
    }

    public void OpenFundTab() => openTabBg3();

    /// <param name="fundKind">The fund's number, from 1.</param>
    public void updateJiJinList(int fundKind)
    {
        // Comes first because ShowFundHead reads the price through ji_jin_type.
        ji_jin_type = fundKind;
        var plan = FundPlan.Of(fundKind);
        ShowFundHead(plan);
        FundRows.Fill(
            Enumerable.Range(0, plan.Steps),
            (row, step) =>
                row.init(plan.Goals[step], plan.CoinItemCounts[step], plan.Gold[step], step, fundKind)
        );
        ScrollToFirstClaim();
    }

    private void ScrollToFirstClaim()
    {
        // Finds the first tier with any half untaken, even if its goal isn't reached; when all are
        // done FindIndex gives -1, which Math.Max turns into the top row.
        int first = jiJinItemJsList.FindIndex(row => !row.IsDone);
        jiJinScrollView.ScrollToCell(Math.Max(0, first), jiJinGrid.Cell.Y);
    }

    private void WireFunds()
    {
        ji_jin_coin_buy_btn.OnClick(ji_jin_coin_buy_btn_click);
        ji_jin_coin_buy_btn.RefusesWhile(
            () => !FundPrice.IsAffordable,
            redraw: () => ji_jin_coin_buy_btn_txt.Text = FundPrice.Text
        );
        ji_jin_gold_buy_btn.OnClick(ji_jin_gold_buy_btn_click);
        WireFundTabs();
    }
}
