/*
 * Builds the bag window from the fixed Things table and answers its keys. Awake binds the buttons,
 * fills the player panel and clones the cells into _rows; only then can it pick a tab and a chosen
 * cell, since ShowTab and Choose work on those clones. AwakeHud then sets up the head-up display,
 * the other half of this class. Changing tabs doesn't rebuild the grid but switches its cells on
 * and off by Kind. Show and Hide keep a window's visibility and its entry in the list of open
 * windows in step.
 */
namespace EmberWilds;

/// <summary>Fills the bag window with a sample, and lets its keys work.</summary>
public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// The last number, Kind, is the tab that lists the thing. Entries without it get 0 and so
    /// appear only under tab 1, which shows everything.
    /// </summary>
    private static readonly SampleThing[] Things =
    [
        new(8, 43182, "Lv.60", 4),
        new(6, 43143, "Lv.52", 4),
        new(5, 42151, "Lv.48", 4),
        new(7, 41473, "Lv.55", 4),
        new(3, 42132, "Lv.30", 4),
        new(2, 41421, "Lv.22", 4),
        new(6, 10001, "★3", 5),
        new(4, 7412, "Lv.45", 4),
        new(5, 7515, "Lv.45", 4),
        new(2, 7504, "Lv.20", 4),
        new(3, 7209, "Lv.33", 4),
        new(4, 7110, "Lv.41", 4),
        new(7, 24107, "2", 5),
        new(5, 24205, "2", 5),
        new(8, 24108, "2", 5),
        new(6, 24106, "7", 5),
        new(4, 24104, "14", 5),
        new(3, 24103, "32", 5),
        new(3, 1003, "5", 2),
        new(2, 1004, "18", 2),
        new(2, 2003, "3", 3),
        new(1, 2002, "12", 3),
        new(1, 3001, "4", 3),
        new(3, 3004, "2", 3),
        new(1, 6001, "360", 4),
        new(3, 6002, "120", 4),
        new(5, 6004, "40", 4),
        new(1, 5007, "99"),
        new(2, 5012, "54"),
        new(4, 9042, "21"),
        new(6, 9043, "8"),
    ];

    /// <summary>
    /// Room is just the capacity shown in the text and bar. Cells is the number of clones, and has
    /// to be at least Things.Length or the last things get no cell.
    /// </summary>
    private const int Room = 120,
        Cells = 72;

    public SceneObject uiBagObj,
        uiBagGridPb,
        bagItemPb,
        uiBagDelAllTwiceAlert;
    public ScrollView bagScrollView;
    public Label bagFullTxt,
        player_name_txt,
        player_step_txt,
        player_power_txt,
        player_power_up_txt;
    public Bar bagFullPro;
    public Button bag_close_btn,
        uiBagSortBtn,
        uiBagDelAllBtn,
        uiBagDelAllOkBtn,
        uiBagDelAllOffBtn;
    public Button[] TAB_ARR,
        TAB_CHOOSE_ARR;
    public Label[] player_p_arr,
        player_equip_level_arr,
        player_weapon_level_arr;
    public Image[] player_equip_rarity_arr,
        player_equip_icon_arr,
        player_weapon_rarity_arr,
        player_weapon_icon_arr,
        player_clothes_arr;
    public Image uiBagSkinIcon;

    public Button btnCamp;

    public SceneObject? uiBagGrid;
    /// <summary>
    /// One entry for each cell in grid order, blanks included; the thing is kept beside its row so
    /// that ShowTab can filter by Kind.
    /// </summary>
    private readonly List<(UI_BagItem Row, SampleThing Thing)> _rows = [];
    private UI_BagItem? _chosen;

    protected override void Awake()
    {
        bag_close_btn.OnClick(_ => Hide(uiBagObj));
        uiBagSortBtn.OnClick(_ => ShowTab(1));
        uiBagDelAllBtn.OnClick(_ => Show(uiBagDelAllTwiceAlert));
        uiBagDelAllOffBtn.OnClick(_ => Hide(uiBagDelAllTwiceAlert));
        uiBagDelAllOkBtn.OnClick(_ => Hide(uiBagDelAllTwiceAlert));
        TAB_ARR.OnClick(_ => ShowTab(1), _ => ShowTab(2), _ => ShowTab(3), _ => ShowTab(4), _ => ShowTab(5));
        DressPlayer();
        // Has to run before ShowTab, which needs uiBagGrid, and before Choose, which is given the
        // second cell.
        FillGrid();
        ShowTab(1);
        Choose(_rows[1].Row);
        bagFullTxt.Text = $"[B9ADD0]容量[-]  {Things.Length} / {Room}";
        // The cast prevents integer division, which would give 0; 31 things in a room of 120 fill
        // about 0.26 of the bar.
        bagFullPro.Value = (float)Things.Length / Room;
        AwakeHud();
        btnCamp.OnClick(_ => Show(World.Interface.Open("core_merge")));
    }

    /// <summary>Shows a window until its own key or the back key closes it.</summary>
    internal static void Show(SceneObject window)
    {
        window.Active = true;
        // Hide removes the entry by the same name, so a window must keep its name while it is
        // open.
        V_Close_Win_Manager.addOpenWinToList(window.Name, _ => Hide(window));
    }

    internal static void Hide(SceneObject window)
    {
        window.Active = false;
        V_Close_Win_Manager.delOpenWinToList(window.Name);
    }

    private void FillGrid()
    {
        uiBagGrid = uiBagGridPb.Clone(bagScrollView.Object);
        for (int i = 0; i < Cells; i++)
        {
            // Cells past the end of the table are blank: with 31 things, those at index 31 to 71.
            var thing = i < Things.Length ? Things[i] : new(0, 0, "");
            var row = bagItemPb.Clone(uiBagGrid).Get<UI_BagItem>();
            row.Show(thing);
            // row is declared inside the loop, so each handler keeps its own cell.
            row.OnClick(_ => Choose(row));
            _rows.Add((row, thing));
        }
        // These marks go by position, so reordering Things moves them to other items.
        _rows[0].Row.new_icon.Active = _rows[8].Row.new_icon.Active = true;
        _rows[3].Row.lock_icon.Active = true;
    }

    private void Choose(UI_BagItem row)
    {
        // The old mark is cleared before the new one is set, so choosing the same cell twice
        // leaves it marked.
        if (_chosen is { } before)
            before.choose_img.Object.Active = false;
        _chosen = row;
        row.choose_img.Art = "Res_Texture/ui/ui_mobile_bag_choose_1";
        row.choose_img.Object.Active = true;
    }

    private void ShowTab(int tab)
    {
        // Tabs count from 1 and the arrays from 0: ShowTab(3) hides TAB_ARR[2] and shows
        // TAB_CHOOSE_ARR[2]. Both arrays must match in order and length.
        for (int i = 0; i < TAB_ARR.Length; i++)
        {
            TAB_ARR[i].Object.Active = i != tab - 1;
            TAB_CHOOSE_ARR[i].Object.Active = i == tab - 1;
        }
        // This only hides cells; a chosen cell that drops out of view remains _chosen and is still
        // marked when its tab returns.
        foreach (var (row, thing) in _rows)
            row.Object.Active = tab == 1 || thing.Kind == tab;
        // Comes after the switching, so that the grid is laid out for the cells now visible.
        uiBagGrid!.Get<Grid>().Reposition();
        bagScrollView.Restart();
    }

    private void DressPlayer()
    {
        player_name_txt.Text = "拾荒者 · 阿烬";
        player_step_txt.Text = "Lv.27  段位: 白银守夜人";
        player_power_txt.Text = "48,620";
        player_power_up_txt.Text = "1,280";
        uiBagSkinIcon.Art = "Res_Texture/ui/#player_skin/player_skin_0";
        string[] values = ["1,846", "722", "3,000", "24%"],
            levels = ["+12", "+12", "+9", "+10", "+6"];
        for (int i = 0; i < values.Length; i++)
            player_p_arr[i].Text = values[i];
        (int Rarity, int Image)[] gear = [(5, 7413), (6, 7518), (4, 7110), (5, 7214), (3, 7307)];
        // levels and gear are matched by index, so levels needs an entry for each piece of gear,
        // and the four widget arrays at least as many slots.
        for (int i = 0; i < gear.Length; i++)
        {
            player_equip_rarity_arr[i].Art = $"Res_Texture/ui/ui_mobile_equip_rarity_{gear[i].Rarity}";
            player_equip_icon_arr[i].Art = $"Res_Texture/item/item_{gear[i].Image}";
            player_equip_level_arr[i].Text = levels[i];
            player_clothes_arr[i].Art = $"Res_Texture/ui/#player_clothes/item_{gear[i].Image}";
        }
        player_weapon_rarity_arr[0].Art = "Res_Texture/ui/ui_mobile_equip_rarity_6";
        player_weapon_icon_arr[0].Art = "Res_Texture/item/item_43162";
        player_weapon_level_arr[0].Text = "+15";
    }
}
