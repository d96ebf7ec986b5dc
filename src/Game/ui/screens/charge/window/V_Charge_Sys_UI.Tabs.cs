/*
 * Links the shop's seven tabs to their pages. A click goes to the method that opens its tab, while
 * checkTabShow does the switching: it lights the tab, shows its page and sets the title and the
 * parts that belong to certain tabs. openCharge calls OfferTabs before it opens the first tab, so
 * that the bar holds the tabs the player may use.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    /// <summary>The tabs from top to bottom, numbered from 1.</summary>
    private const int GoldTab = 1,
        MonthTab = 2,
        FundTab = 3,
        DealTab = 4,
        WeekTab = 5,
        BonusTab = 6,
        PassTab = 7;

    public const int FundsOpenAt = 15,
        PassOpensAt = 20;

    /// <summary>
    /// In the order of the tabs. Its length is also the limit in checkTabShow, so a tab without a
    /// title here is ignored.
    /// </summary>
    private static readonly string[] Titles =
    [
        "充值",
        "月卡",
        "成长基金",
        "每日特惠",
        "连充有奖",
        "充值加送",
        "战令",
    ];

    public Label main_title_txt;
    public Grid tab_grid;

    /// <summary>
    /// Tab n is at index n - 1.
    /// </summary>
    [Count(7)]
    public SceneObject[] tab_arr;
    public SceneObject tab_1,
        tab_2,
        tab_3,
        tab_4,
        tab_5,
        tab_6,
        tab_7;
    public SceneObject tab_1_choose,
        tab_2_choose,
        tab_3_choose,
        tab_4_choose,
        tab_5_choose,
        tab_6_choose,
        tab_7_choose;

    public SceneObject tab_1_main,
        tab_2_main,
        tab_3_main,
        tab_4_main,
        tab_5_main,
        tab_6_main,
        tab_7_main;

    private TabBar Tabs =>
        new(
            [tab_1, tab_2, tab_3, tab_4, tab_5, tab_6, tab_7],
            [tab_1_choose, tab_2_choose, tab_3_choose, tab_4_choose, tab_5_choose, tab_6_choose, tab_7_choose]
        )
        {
            Pages = [tab_1_main, tab_2_main, tab_3_main, tab_4_main, tab_5_main, tab_6_main, tab_7_main],
        };

    public void tab_1_Click(SceneObject? btn) => OpenGoldTab();

    public void tab_2_Click(SceneObject? btn) => OpenMonthTab();

    public void tab_3_Click(SceneObject? btn) => OpenFundTab();

    public void tab_4_Click(SceneObject? btn) => OpenDealTab();

    public void tab_5_Click(SceneObject? btn) => OpenWeekTab();

    public void tab_6_Click(SceneObject? btn) => openTabBg6();

    public void tab_7_Click(SceneObject? btn) => OpenPassTab();

    /// <param name="tab">From 1: <see cref="GoldTab"/> and the others.</param>
    private void ShowTab(int tab) => checkTabShow(tab - 1);

    /// <param name="tab">From 0.</param>
    public void checkTabShow(int tab)
    {
        // With seven titles, 0 to 6 pass; another number leaves the page as it was.
        if (tab < 0 || tab >= Titles.Length)
            return;
        Tabs.Show(tab + 1);
        main_title_txt.Text = LangUtil.getStr(Titles[tab]);
        // The sum is taken before the pattern is tested: tab 1 gives 2, MonthTab, so the gold held
        // is shown there and on the gold tab, and hidden elsewhere.
        uiChargeCurGoldLbl.Object.Parent!.Active = tab + 1 is GoldTab or MonthTab;
        reChargeOrderBtn.Active = tab + 1 == GoldTab;
        ItemSlot.ClosePreview();
    }

    private void OfferTabs()
    {
        tab_arr[FundTab - 1].Active = Registry.Player.curLevel >= FundsOpenAt;
        tab_arr[BonusTab - 1].Active = Registry.Player.PurchaseGifts.IsRunning;
        tab_arr[PassTab - 1].Active = Registry.Player.curLevel >= PassOpensAt;
        // Comes last, so that the grid is laid out with the tabs as they were just switched.
        tab_grid.Reposition();
    }
}
