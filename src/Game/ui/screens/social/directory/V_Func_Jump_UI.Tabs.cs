/*
 * Switches the directory between its five tabs. showList adds a sound to ShowTab, which notes the
 * tab's number, marks the tab, picks the title and entries, shows the page and fills its rows.
 * BeginDay calls ShowTab directly, to redraw the open tab without the sound.
 */
namespace EmberWilds;

public sealed partial class V_Func_Jump_UI
{
    /// <summary>
    /// The tabs, in this order: tasks of the day, shops and draws, free gifts, everyday places, arcade.
    /// </summary>
    public SceneObject jump_tab1,
        jump_tab2,
        jump_tab3,
        jump_tab4,
        jump_tab5;
    public SceneObject jump_tab1Choose,
        jump_tab2Choose,
        jump_tab3Choose,
        jump_tab4Choose,
        jump_tab5Choose;
    public SceneObject tab_2_blue_alert_point,
        tab_3_blue_alert_point,
        tab_4_blue_alert_point,
        tab_5_blue_alert_point;

    public int cur_jump_list_type;

    private TabBar Tabs =>
        new(
            [jump_tab1, jump_tab2, jump_tab3, jump_tab4, jump_tab5],
            [jump_tab1Choose, jump_tab2Choose, jump_tab3Choose, jump_tab4Choose, jump_tab5Choose]
        )
        {
            List = jump_grid,
        };

    /// <param name="tab">From 1.</param>
    public void showList(int tab)
    {
        ShowTab(tab);
        Audio_Util.Play("ui_open_achieve");
    }

    private void ShowTab(int tab)
    {
        // BeginDay redraws the tab noted here, and ShownRows picks its list of rows by it.
        cur_jump_list_type = tab;
        Tabs.Show(tab);
        tipTxt.Object.Active = tab == TasksTab && !Registry.Player.IsAtTopLevel;
        var (title, ways) = tab switch
        {
            TasksTab => ("玩法指引", Tasks()),
            2 => ("商店及抽奖", Ways(grow_dict)),
            3 => ("福利", Ways(gift_dict)),
            4 => ("常用功能", Ways(other_dict)),
            _ => ("游戏厅", Ways(game_dict)),
        };
        titleTxt.Text = LangUtil.getStr(title);
        jumpPage.Active = tab == TasksTab;
        placePage.Active = tab is > TasksTab and < ArcadeTab;
        // Host i belongs to tab i + 2: on tab 3 only host 1 is active, and on tabs 1 and 5 none
        // is.
        foreach (var (i, host) in placeHosts.Index())
            host.Active = tab == TasksTab + 1 + i;
        arcadeHall.Active = tab == ArcadeTab;
        RowsOf(tab).Fill(ways, (row, way) => row.init(way.Thing, way.Code, way.Task));
        // The three middle tabs share this scroll view, which would otherwise keep the position of
        // the tab shown before.
        placeScroll.ScrollToStart();
    }
}
