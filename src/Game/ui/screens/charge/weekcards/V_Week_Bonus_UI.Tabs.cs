/*
 * Turns a click on a theme's tab into the group of week cards to open, and lights the tab and
 * drawing of the group shown. A click looks up the theme in WeekTheme.All and passes its group to
 * openWeekBonusMain, which asks the server for the time. Once the answer has set curGroup and the
 * window is open, ShowTabs draws the tabs from curGroup, so the lit tab follows the group shown
 * and not the click.
 */
namespace EmberWilds;

public sealed partial class V_Week_Bonus_UI
{
    [Count(6)]
    public SceneObject[] tab_arr;

    [Count(2)]
    public SceneObject[] tab_dlc_arr;
    public SceneObject tab_1,
        tab_2,
        tab_3,
        tab_4,
        tab_5,
        tab_6,
        tab_dlc_1,
        tab_dlc_2;
    public SceneObject tab_1_choose,
        tab_2_choose,
        tab_3_choose,
        tab_4_choose,
        tab_5_choose,
        tab_6_choose,
        tab_dlc_1_choose,
        tab_dlc_2_choose;

    /// <summary>The drawings behind the week cards, one for each theme, in the order of <see cref="WeekTheme.All"/>.</summary>
    [Count(8)]
    public SceneObject[] week_scene_arr;

    private TabBar Tabs =>
        new(
            [tab_1, tab_2, tab_3, tab_4, tab_5, tab_6],
            [tab_1_choose, tab_2_choose, tab_3_choose, tab_4_choose, tab_5_choose, tab_6_choose]
        )
        {
            List = rewardGrid,
        };
    private TabBar MechTabs =>
        new([tab_dlc_1, tab_dlc_2], [tab_dlc_1_choose, tab_dlc_2_choose]) { PageDepth = 1 };

    public void tab_1_Click(SceneObject? btn) => tab_click(tabIndex: 0);

    public void tab_2_Click(SceneObject? btn) => tab_click(tabIndex: 1);

    public void tab_3_Click(SceneObject? btn) => tab_click(tabIndex: 2);

    public void tab_4_Click(SceneObject? btn) => tab_click(tabIndex: 3);

    public void tab_5_Click(SceneObject? btn) => tab_click(tabIndex: 4);

    public void tab_6_Click(SceneObject? btn) => tab_click(tabIndex: 5);

    public void tab_dlc_1_Click(SceneObject? btn) => tab_dlc_click(tabIndex: 0);

    public void tab_dlc_2_Click(SceneObject? btn) => tab_dlc_click(tabIndex: 1);

    /// <summary>
    /// The index counts from 0 and Tab from 1: index 2 finds Tab 3, LimitChallengeWeek. Mech themes
    /// use Tab 1 and 2 as well, so IsOfMech must be compared too. An index without a theme throws,
    /// as Find then returns null.
    /// </summary>
    public void tab_click(int tabIndex) =>
        OpenTheme(Array.Find(WeekTheme.All, theme => !theme.IsOfMech && theme.Tab == tabIndex + 1)!.Group);

    public void tab_dlc_click(int tabIndex) =>
        OpenTheme(Array.Find(WeekTheme.All, theme => theme.IsOfMech && theme.Tab == tabIndex + 1)!.Group);

    public void checkTabShow(int tabFromZero) => Tabs.Show(tabFromZero + 1);

    public void checkTabDlcShow(int tabFromZero) => MechTabs.Show(tabFromZero + 1);

    private void OpenTheme(int group) => openWeekBonusMain(group);

    /// <summary>
    /// Needs curGroup to be a group in WeekTheme.All.
    /// </summary>
    private void ShowTabs()
    {
        var shown = WeekTheme.Of(curGroup);
        tab_grid.Active = !shown.IsOfMech;
        tab_dlc_grid.Active = shown.IsOfMech;
        // Drawings go by position in All, tabs by number within their own bar: MechWeek has
        // drawing 6 but tab_dlc_arr[0].
        foreach (var (i, theme) in WeekTheme.All.Index())
        {
            (theme.IsOfMech ? tab_dlc_arr : tab_arr)[theme.Tab - 1].Active = theme.IsOpen();
            week_scene_arr[i].Active = theme == shown;
        }
        if (shown.IsOfMech)
            checkTabDlcShow(tabFromZero: shown.Tab - 1);
        else
            checkTabShow(tabFromZero: shown.Tab - 1);
    }
}
