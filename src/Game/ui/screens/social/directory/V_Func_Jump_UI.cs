/*
 * Opens, closes and refreshes the window. Start binds the close button and the tabs.
 * open_jump_List opens the door, fills the dictionaries if they are empty, shows the tasks,
 * scrolls to a waiting reward and sets the tabs' alert points. Rows live in three lists, for the
 * tasks, the middle tabs and the arcade; RowsOf picks one by the tab's number, and closing clears
 * all three.
 */
namespace EmberWilds;

/// <summary>The window with the directory of features.</summary>
public sealed partial class V_Func_Jump_UI : Component
{
    /// <summary>
    /// Tabs strictly between these two share placePage and the list Places, so these numbers also
    /// fix how many hosts are needed.
    /// </summary>
    private const int TasksTab = 1,
        ArcadeTab = 5;

    public SceneObject funcJumpItemPb;
    public SceneObject ui_jump_main;
    public SceneObject close_jump_btn;

    /// <summary>
    /// The pages of the window: the tasks of the day, the features of the next three tabs, and the arcade's games.
    /// </summary>
    public SceneObject jumpPage,
        placePage,
        placeItemPb,
        arcadeHall,
        arcadeItemPb;

    /// <summary>
    /// One host for each tab between the first and the last: 5 - 1 - 1 = 3.
    /// </summary>
    [Count(ArcadeTab - TasksTab - 1)]
    public SceneObject[] placeHosts;
    public Grid jump_grid,
        placeGrid,
        arcadeGrid;
    public ScrollView jump_scrollView,
        placeScroll;
    public Label titleTxt,
        tipTxt;

    /// <summary>
    /// Given to Rows as its list of shown rows, which is how ShowFirstReward can search the tasks'
    /// rows.
    /// </summary>
    public List<UI_FuncJumpItem> uiJumpItemJsList = [];

    public IReadOnlyList<UI_FuncJumpItem> ShownRows => RowsOf(cur_jump_list_type).Rows;

    private WindowDoor Directory =>
        new(ui_jump_main, close_jump_btn_click, Door.HidesHud | Door.ClosesOnBackKey);
    /// <summary>
    /// Made at the first read and then kept, so that filling and clearing work on the same list.
    /// </summary>
    private RowList<UI_FuncJumpItem> Rows => field ??= new(funcJumpItemPb, jump_grid, uiJumpItemJsList);
    private RowList<UI_FuncJumpItem> Places => field ??= new(placeItemPb, placeGrid, shown: []);
    private RowList<UI_FuncJumpItem> Machines => field ??= new(arcadeItemPb, arcadeGrid, shown: []);

    public void open_jump_List()
    {
        if (!Directory.Open())
            return;
        if (grow_dict.Count == 0)
            FillTabs();
        // Must come before ShowFirstReward, which searches the rows that this fills. The window
        // starts on the tasks, whichever tab was open last.
        showList(TasksTab);
        ShowFirstReward();
        var account = Registry.Account;
        tab_2_blue_alert_point.Active = false;
        tab_3_blue_alert_point.Active = Reminders.HasFreebieLeftToday;
        tab_4_blue_alert_point.Active = Reminders.HasMissionOnOffer || Reminders.HasMail;
        tab_5_blue_alert_point.Active = account.FeatureTasks.checkShowGameAlert();
    }

    public void close_jump_btn_click(SceneObject? btn = null)
    {
        if (!Directory.Close(btn))
            return;
        Rows.Clear();
        Places.Clear();
        Machines.Clear();
    }

    public void BeginDay()
    {
        // A closed window needs no redraw, since opening it fills the tasks' rows anyway.
        if (Directory.IsOpen)
            ShowTab(cur_jump_list_type);
    }

    private RowList<UI_FuncJumpItem> RowsOf(int tab) =>
        tab switch
        {
            TasksTab => Rows,
            ArcadeTab => Machines,
            _ => Places,
        };

    /// <summary>Scrolls to the first reward that waits, which can lie far below.</summary>
    private void ShowFirstReward()
    {
        int first = uiJumpItemJsList.FindIndex(row => row.funcJumpObj?.canGetReward() == true);
        jump_scrollView.ScrollToCell(Math.Max(0, first) / jump_grid.Columns, jump_grid.Cell.Y);
    }

    protected override void Start()
    {
        close_jump_btn.OnClick(close_jump_btn_click);
        Tabs.Bind(showList);
    }

    private static IEnumerable<(int Code, CollectObj Thing, FuncJumpObj? Task)> Tasks()
    {
        var account = Registry.Account;
        // The announcement comes before the tasks and has none itself. It needs open contests, a
        // region past its first day and no hunting contest running now.
        if (Registry.AreContestsOpen && Registry.RegionDay != 1 && !account.HuntingContest.isOpen)
            yield return (FeatureKind.HuntTomorrow, new CollectObj(ItemKey.Gold, count: 1), null);
        foreach (var task in account.FeatureTasks.allFuncList)
            yield return (task.type, task.showItem, task);
    }
}
