/*
 * Ties the thirteen fund tabs to the funds' numbers. OfferFunds decides which tabs are visible,
 * WireFundTabs binds the clicks, and each click passes its fund to updateJiJinList, which redraws
 * the page and highlights the tab through FundTabs. Everything here relies on position: the tab in
 * place i, from 0, belongs to fund i + 1. A further fund therefore needs an entry at the same
 * place in the tab array, both lists of FundTabs, FundDots and the handlers in WireFundTabs.
 */
namespace EmberWilds;

// Only funds on offer show their tab
public partial class V_Charge_Sys_UI
{
    /// <summary>
    /// Holds the tabs in the order of the funds' numbers, because OfferFunds derives a number from
    /// the place in this array.
    /// </summary>
    [Engine.Count(13)]
    public SceneObject[] ji_jin_tab_arr;
    public Engine.Grid ji_jin_tab_grid;
    public SceneObject ji_jin_tab_1,
        ji_jin_tab_2,
        ji_jin_tab_3,
        ji_jin_tab_4,
        ji_jin_tab_5,
        ji_jin_tab_6,
        ji_jin_tab_7,
        ji_jin_tab_8,
        ji_jin_tab_9,
        ji_jin_tab_10,
        ji_jin_tab_11,
        ji_jin_tab_12,
        ji_jin_tab_13;
    /// <summary>
    /// The looks of a chosen tab, handed to the TabBar as its second list, in the same order as the
    /// tabs.
    /// </summary>
    public SceneObject ji_jin_tab_1_choose,
        ji_jin_tab_2_choose,
        ji_jin_tab_3_choose,
        ji_jin_tab_4_choose,
        ji_jin_tab_5_choose,
        ji_jin_tab_6_choose,
        ji_jin_tab_7_choose,
        ji_jin_tab_8_choose,
        ji_jin_tab_9_choose,
        ji_jin_tab_10_choose,
        ji_jin_tab_11_choose,
        ji_jin_tab_12_choose,
        ji_jin_tab_13_choose;
    public SceneObject ji_jin_tab_1_alert_point,
        ji_jin_tab_2_alert_point,
        ji_jin_tab_3_alert_point,
        ji_jin_tab_4_alert_point,
        ji_jin_tab_5_alert_point,
        ji_jin_tab_6_alert_point,
        ji_jin_tab_7_alert_point,
        ji_jin_tab_8_alert_point,
        ji_jin_tab_9_alert_point,
        ji_jin_tab_10_alert_point,
        ji_jin_tab_11_alert_point,
        ji_jin_tab_12_alert_point,
        ji_jin_tab_13_alert_point;

    /// <summary>
    /// Builds a new TabBar on each access, so the one that WireFundTabs binds is not the one that
    /// ShowFundHead calls Show on; nothing stored in the bar itself carries over between them. Both
    /// lists must keep the same order, as Show receives only the fund's number.
    /// </summary>
    private TabBar FundTabs =>
        new(
            [
                ji_jin_tab_1,
                ji_jin_tab_2,
                ji_jin_tab_3,
                ji_jin_tab_4,
                ji_jin_tab_5,
                ji_jin_tab_6,
                ji_jin_tab_7,
                ji_jin_tab_8,
                ji_jin_tab_9,
                ji_jin_tab_10,
                ji_jin_tab_11,
                ji_jin_tab_12,
                ji_jin_tab_13,
            ],
            [
                ji_jin_tab_1_choose,
                ji_jin_tab_2_choose,
                ji_jin_tab_3_choose,
                ji_jin_tab_4_choose,
                ji_jin_tab_5_choose,
                ji_jin_tab_6_choose,
                ji_jin_tab_7_choose,
                ji_jin_tab_8_choose,
                ji_jin_tab_9_choose,
                ji_jin_tab_10_choose,
                ji_jin_tab_11_choose,
                ji_jin_tab_12_choose,
                ji_jin_tab_13_choose,
            ]
        )
        {
            PageDepth = 1,
        };

    /// <summary>
    /// Place i holds the dot of fund i + 1, as with the tabs.
    /// </summary>
    private SceneObject[] FundDots =>
        [
            ji_jin_tab_1_alert_point,
            ji_jin_tab_2_alert_point,
            ji_jin_tab_3_alert_point,
            ji_jin_tab_4_alert_point,
            ji_jin_tab_5_alert_point,
            ji_jin_tab_6_alert_point,
            ji_jin_tab_7_alert_point,
            ji_jin_tab_8_alert_point,
            ji_jin_tab_9_alert_point,
            ji_jin_tab_10_alert_point,
            ji_jin_tab_11_alert_point,
            ji_jin_tab_12_alert_point,
            ji_jin_tab_13_alert_point,
        ];

    /// <summary>
    /// The handlers name their fund by kind, and that number comes back to FundTabs.Show through
    /// the plan. The tab clicked is the tab highlighted only as long as the kinds are numbered in
    /// the order of the tabs.
    /// </summary>
    public void ji_jin_tab_1_click(SceneObject? btn) => updateJiJinList(FundKind.Levels);

    public void ji_jin_tab_2_click(SceneObject? btn) => updateJiJinList(FundKind.Chapters);

    public void ji_jin_tab_3_click(SceneObject? btn) => updateJiJinList(FundKind.Abyss);

    public void ji_jin_tab_4_click(SceneObject? btn) => updateJiJinList(FundKind.LaterChapters);

    public void ji_jin_tab_5_click(SceneObject? btn) => updateJiJinList(FundKind.LaterAbyss);

    public void ji_jin_tab_6_click(SceneObject? btn) => updateJiJinList(FundKind.Mine);

    public void ji_jin_tab_7_click(SceneObject? btn) => updateJiJinList(FundKind.LaterLevels);

    public void ji_jin_tab_8_click(SceneObject? btn) => updateJiJinList(FundKind.LastAbyss);

    public void ji_jin_tab_9_click(SceneObject? btn) => updateJiJinList(FundKind.LaterMine);

    public void ji_jin_tab_10_click(SceneObject? btn) => updateJiJinList(FundKind.NightmareMine);

    public void ji_jin_tab_11_click(SceneObject? btn) => updateJiJinList(FundKind.LaterNightmareMine);

    public void ji_jin_tab_12_click(SceneObject? btn) => updateJiJinList(FundKind.NightmareAbyss);

    public void ji_jin_tab_13_click(SceneObject? btn) => updateJiJinList(FundKind.LaterNightmareAbyss);

    /// <param name="offered">The funds' numbers: values of <see cref="FundKind"/>.</param>
    private void OfferFunds(int[] offered)
    {
        // For offered = [1, 4], the tabs in places 0 and 3 stay visible and the other eleven are
        // hidden.
        foreach (var (i, tab) in ji_jin_tab_arr.Index())
            tab.Active = offered.Contains(i + 1);
        // Has to follow the loop, since the layout depends on which tabs are visible.
        ji_jin_tab_grid.Reposition();
    }

    /// <summary>
    /// Handlers are matched to tabs by position, so this order must equal that of the tabs in
    /// FundTabs.
    /// </summary>
    private void WireFundTabs() =>
        FundTabs.Bind(
            ji_jin_tab_1_click,
            ji_jin_tab_2_click,
            ji_jin_tab_3_click,
            ji_jin_tab_4_click,
            ji_jin_tab_5_click,
            ji_jin_tab_6_click,
            ji_jin_tab_7_click,
            ji_jin_tab_8_click,
            ji_jin_tab_9_click,
            ji_jin_tab_10_click,
            ji_jin_tab_11_click,
            ji_jin_tab_12_click,
            ji_jin_tab_13_click
        );
}
