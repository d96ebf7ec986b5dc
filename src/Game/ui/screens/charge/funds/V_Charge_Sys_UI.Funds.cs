namespace EmberWilds;

// Growth funds: each is a climb whose steps pay in two lanes, one bought with coins and one with money
public partial class V_Charge_Sys_UI
{
    /// <summary>The fund that is shown.</summary>
    public int ji_jin_type = 1;

    public SceneObject uiJiJinGrid,
        jiJinItemPb;
    public Grid jiJinGrid;
    public ScrollView jiJinScrollView;
    public Label ji_jin_tip_txt,
        ji_jin_coin_buy_btn_txt,
        ji_jin_gold_buy_btn_txt;
    public SceneObject ji_jin_coin_buy_btn,
        ji_jin_coin_bought,
        ji_jin_gold_buy_btn,
        ji_jin_gold_bought;

    /// <summary>Lit on the key of the coin lane while he has the coins for it.</summary>
    public SceneObject fundCoinDot;

    public List<UI_JiJinItem> jiJinItemJsList = [];

    /// <summary>What the coin lane of the fund on show costs.</summary>
    private Price FundPrice => new(FundPlan.Of(ji_jin_type).CoinPrice, Currency.Coins);

    private static FundOffers FundsNow =>
        new(FundProgress.OfPlayer, number => Registry.Account.growthFunds[number - 1].IsUsedUp);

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

    public void ji_jin_coin_buy_btn_click(SceneObject? btn)
    {
        int number = ji_jin_type;
        var fund = Registry.Account.growthFunds[number - 1];
        bool isBought = BuyWithCoins(
            ref fund.CoinTrackBought,
            FundPlan.Of(number).CoinPrice,
            $"购买硬币基金{number}",
            () => SaveUtil.SaveFund(number)
        );
        if (isBought)
            updateJiJinList(number);
    }

    public void ji_jin_gold_buy_btn_click(SceneObject? btn)
    {
        if (Registry.Account.growthFunds[ji_jin_type - 1].GoldTrackBought == 0)
            chargeNow(FundPlan.Of(ji_jin_type).Yuan, PurchaseKind.GrowthFund, $"{ji_jin_type}");
    }

    /// <summary>Marks the coin lane of a fund or a pass as bought, with its price in the same save.</summary>
    private bool BuyWithCoins(ref int bought, int price, string purpose, Action save)
    {
        if (bought != 0)
            return false;
        var coins = new Price(price, Currency.Coins);
        if (!coins.IsAffordable)
            return coins.Pay(purpose); // says what is lacking
        bought = 1;
        SaveUtil.AllOrNothing(() =>
        {
            coins.Pay(purpose);
            save();
        });
        RenewOffersAndDots();
        Announce.Toast("激活成功");
        return true;
    }

    /// <summary>A lane's key makes room for a stamp once it is bought.</summary>
    private static void ShowLane(SceneObject key, SceneObject stamp, int bought)
    {
        key.Active = bought == 0;
        stamp.Active = bought != 0;
    }

    private void ShowFundHead(FundPlan plan)
    {
        var fund = Registry.Account.growthFunds[plan.Number - 1];
        FundTabs.Show(plan.Number);
        if (tab_3_main.Active)
            main_title_txt.Text = LangUtil.getStr(plan.Title);
        ji_jin_tip_txt.Text = plan.Promise;
        ji_jin_tip_txt.Tint = plan.PromiseColour;
        ji_jin_coin_buy_btn_txt.Text = FundPrice.Text;
        ji_jin_gold_buy_btn_txt.Text = $"{plan.Yuan}元";
        ShowLane(ji_jin_coin_buy_btn, ji_jin_coin_bought, fund.CoinTrackBought);
        ShowLane(ji_jin_gold_buy_btn, ji_jin_gold_bought, fund.GoldTrackBought);
        ShowCoinDots();
    }

    /// <summary>Steps that are done lie above.</summary>
    private void ScrollToFirstClaim()
    {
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
