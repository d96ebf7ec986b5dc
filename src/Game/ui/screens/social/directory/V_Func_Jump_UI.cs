namespace EmberWilds;

/// <summary>The directory of all that there is to do: the tasks of the day, and the ways to every feature.</summary>
public sealed class V_Func_Jump_UI : Component
{
    private const int TasksTab = 1,
        ArcadeTab = 5;

    public SceneObject funcJumpItemPb;

    /// <summary>The directory's window.</summary>
    public SceneObject ui_jump_main;
    public SceneObject close_jump_btn;

    /// <summary>The tabs: tasks of the day, shops and draws, freebies, everyday places, arcade.</summary>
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

    /// <summary>The tasks of the day, the places on the next tabs, and the hall in which the games stand.</summary>
    public SceneObject jumpPage,
        placePage,
        placeItemPb,
        arcadeHall,
        arcadeItemPb;

    /// <summary>Who stands beside the places, on each of their tabs.</summary>
    [Count(ArcadeTab - TasksTab - 1)]
    public SceneObject[] placeHosts;
    public Grid jump_grid,
        placeGrid,
        arcadeGrid;
    public ScrollView jump_scrollView,
        placeScroll;
    public Label titleTxt,
        tipTxt;

    /// <summary>The rows of the first tab: the tasks of the day.</summary>
    public List<UI_FuncJumpItem> uiJumpItemJsList = [];

    /// <summary>The open tab.</summary>
    public int cur_jump_list_type;

    /// <summary>The ways on the tabs after the first: the number of a feature, and the thing that stands for it.</summary>
    public OrderedDictionary<int, CollectObj> grow_dict = [],
        gift_dict = [],
        other_dict = [],
        game_dict = [];

    /// <summary>Of whichever tab is open.</summary>
    public IReadOnlyList<UI_FuncJumpItem> ShownRows => RowsOf(cur_jump_list_type).Rows;

    private WindowDoor Directory =>
        new(ui_jump_main, close_jump_btn_click, Door.HidesHud | Door.ClosesOnBackKey);
    private RowList<UI_FuncJumpItem> Rows => field ??= new(funcJumpItemPb, jump_grid, uiJumpItemJsList);
    private RowList<UI_FuncJumpItem> Places => field ??= new(placeItemPb, placeGrid, shown: []);
    private RowList<UI_FuncJumpItem> Machines => field ??= new(arcadeItemPb, arcadeGrid, shown: []);
    private TabBar Tabs =>
        new(
            [jump_tab1, jump_tab2, jump_tab3, jump_tab4, jump_tab5],
            [jump_tab1Choose, jump_tab2Choose, jump_tab3Choose, jump_tab4Choose, jump_tab5Choose]
        )
        {
            List = jump_grid,
        };

    /// <summary>Opens the directory.</summary>
    public void open_jump_List()
    {
        if (!Directory.Open())
            return;
        if (grow_dict.Count == 0)
            FillTabs();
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

    /// <summary>The tasks of yesterday pay no more.</summary>
    public void BeginDay()
    {
        if (Directory.IsOpen)
            ShowTab(cur_jump_list_type);
    }

    /// <param name="tab">The number of a tab.</param>
    public void showList(int tab)
    {
        ShowTab(tab);
        Audio_Util.Play("ui_open_achieve");
    }

    private void ShowTab(int tab)
    {
        cur_jump_list_type = tab;
        Tabs.Show(tab);
        tipTxt.Object.Active = tab == TasksTab;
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
        foreach (var (i, host) in placeHosts.Index())
            host.Active = tab == TasksTab + 1 + i;
        arcadeHall.Active = tab == ArcadeTab;
        RowsOf(tab).Fill(ways, (row, way) => row.init(way.Thing, way.Code, way.Task));
        placeScroll.ScrollToStart();
    }

    private RowList<UI_FuncJumpItem> RowsOf(int tab) =>
        tab switch
        {
            TasksTab => Rows,
            ArcadeTab => Machines,
            _ => Places,
        };

    /// <summary>It may lie far below, and it is why the key that opens the directory has a red dot.</summary>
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
        // On the region's first day, tomorrow still belongs to a fun contest: the first hunt begins on the third
        if (Registry.AreContestsOpen && Registry.RegionDay != 1 && !account.HuntingContest.isOpen)
            yield return (FeatureKind.HuntTomorrow, new CollectObj(ItemKey.Gold, count: 1), null);
        foreach (var task in account.FeatureTasks.allFuncList)
            yield return (task.type, task.showItem, task);
    }

    private static IEnumerable<(int Code, CollectObj Thing, FuncJumpObj? Task)> Ways(
        OrderedDictionary<int, CollectObj> tab
    ) => tab.Select(way => (way.Key, way.Value, (FuncJumpObj?)null));

    private void FillTabs()
    {
        Add(grow_dict, FeatureKind.BodoShop, ItemKey.Gold);
        Add(grow_dict, FeatureKind.Merchant, ItemKey.PurplePetBox);
        Add(grow_dict, FeatureKind.Shop, ItemKey.PurpleStoneBox);
        Add(grow_dict, FeatureKind.PetDraw, ItemKey.PetTicket);
        Add(grow_dict, FeatureKind.PetMerge, ItemKey.PurplePetBox);
        Add(grow_dict, FeatureKind.StoneDraw, ItemKey.StoneTicket);
        Add(grow_dict, FeatureKind.StoneMerge, ItemKey.PurpleStoneBox);
        Add(grow_dict, FeatureKind.GemMerge, GemMerge.Key(StatKind.Attack, Rarity.Gold));
        if (Registry.IsCoreUpdateOut)
        {
            Add(grow_dict, FeatureKind.CoreDraw, ItemKey.CoreTicket);
            Add(grow_dict, FeatureKind.CoreMerge, ItemKey.GoldCoreBox);
        }

        Add(gift_dict, FeatureKind.ChapterSweep, ItemKey.Experience);
        Add(gift_dict, FeatureKind.CoinExchange, ItemKey.Coins);
        Add(gift_dict, FeatureKind.Tent, ItemKey.MedicineChest);
        Add(gift_dict, FeatureKind.Television, ItemKey.Gold);
        Add(gift_dict, FeatureKind.PiggyBank, ItemKey.Coins);
        Add(gift_dict, FeatureKind.HarvestAll, ItemKey.Tomato);
        Add(gift_dict, FeatureKind.DailyGift, ItemKey.GreenGearBox);

        Add(other_dict, FeatureKind.Chapters, ItemKey.Toolbox);
        Add(other_dict, FeatureKind.DailyQuests, ItemKey.RifleBullets);
        Add(other_dict, FeatureKind.Dispatch, ItemKey.RedWeaponBox);
        Add(other_dict, FeatureKind.Rankings, ItemKey.Coins);
        Add(other_dict, FeatureKind.Mail, ItemKey.HeadquartersMap);
        Add(other_dict, FeatureKind.FollowerCamp, "Girl_Hunter");
        Add(other_dict, FeatureKind.StoreRoom, "mp3_1"); // a music record
        Add(other_dict, FeatureKind.Craftsman, ItemKey.WeaponParts);

        Add(game_dict, FeatureKind.Adventure, ItemKey.Coins);
        if (Registry.IsCoreUpdateOut)
            Add(game_dict, FeatureKind.Numbers, ItemKey.Coins);
        if (Registry.IsMechUpdateOut)
            Add(game_dict, FeatureKind.Jewels, ItemKey.FineMechFood);
        if (Registry.IsWingUpdateOut)
            Add(game_dict, FeatureKind.SpaceShooter, ItemKey.WingFood);
    }

    private static void Add(OrderedDictionary<int, CollectObj> tab, int code, [ItemKey] string thing) =>
        tab[code] = new CollectObj(thing, count: 1);
}
