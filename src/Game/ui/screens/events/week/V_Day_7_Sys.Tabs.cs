/*
 * Switches between the window's three main tabs: each click fills its page first and then has
 * checkTabShow reveal it.
 */
namespace EmberWilds;

public partial class V_Day_7_Sys
{
    public SceneObject tab_1,
        tab_1_choose,
        tab_2,
        tab_2_choose,
        tab_3,
        tab_3_choose;

    /// <summary>
    /// Made anew at each read, so it must not hold state; what is shown lies in the scene objects.
    /// </summary>
    private TabBar Tabs =>
        new([tab_1, tab_2, tab_3], [tab_1_choose, tab_2_choose, tab_3_choose])
        {
            Pages = [day_7_tab_1_main, day_7_tab_2_main, day_7_tab_3_main],
        };

    public void tab_1_Click(SceneObject? btn = null)
    {
        openTabBg1();
        checkTabShow(tab: 0);
    }

    public void tab_2_Click(SceneObject? btn)
    {
        openTabBg2();
        checkTabShow(tab: 1);
    }

    public void tab_3_Click(SceneObject? btn)
    {
        openTabBg3();
        checkTabShow(tab: 2);
    }

    /// <param name="tab">Counted from 0.</param>
    public void checkTabShow(int tab)
    {
        // TabBar counts from 1 here, hence the added one.
        Tabs.Show(tab + 1);
        // The tip lies outside the pages' own switching. On tab 0 it is left as
        // tab1_title_btn_click has just set it.
        if (tab != 0)
            tab1_for_charge_tip.Active = false;
    }
}
