/*
 * Drives a window of seven tabs, each listing ways for the player to get stronger.
 * open_pwoer_up_List decides which tabs are offered, lists the first one, and only then writes the
 * captions, the alert points, the power rating and the player's figure. A click on a tab, bound in
 * Awake, goes to showList, which switches the scenes, refills the one shared list of rows and
 * recomputes the player's stats. Tabs count from 1 and arrays from 0, so a tab's entry lies at tab
 * - 1.
 */
namespace EmberWilds;

/// <summary>The window of the guide to growing stronger, which says where the player can gain power next.</summary>
public class V_Power_Up_UI : Component
{
    /// <summary>
    /// The numbers must stay 1 to 7 without gaps, because the loop in open_pwoer_up_List runs from
    /// PetTab to MechTab and uses each number as an array position.
    /// </summary>
    private const int PetTab = 1,
        GearTab = 2,
        StoneTab = 3,
        DeviceTab = 4,
        BuildingTab = 5,
        KitTab = 6,
        MechTab = 7;

    public SceneObject ui_pwoer_up_main,
        powerUpItemPb,
        guide_room;
    public Grid pwoer_up_grid;
    public Button close_pwoer_up_btn;

    [Count(7)]
    public SceneObject[] pwoer_up_tab_arr,
        pwoer_up_tab_choose_arr,
        tab_alert_point_arr,
        guide_scenes,
        guide_works;
    public Label titleTxt,
        powerTxt;
    public Image guide_body;
    public Image[] guide_clothes;
    public List<UI_PowerUpItem> ui_pwoer_up_itemJsList = [];

    /// <summary>The open tab, from 1.</summary>
    public int cur_pwoer_up_list_type;

    private static PowerUpListObj Guide => Registry.Player.GrowthGuide;
    private WindowDoor GuideDoor =>
        new(
            ui_pwoer_up_main,
            close_pwoer_up_btn_click,
            Door.HidesHud | Door.ClosesOnBackKey,
            NewsDot: Registry.Hud.btnPowerUpAlertPoint
        );
    private TabBar Tabs => new(pwoer_up_tab_arr, pwoer_up_tab_choose_arr) { List = pwoer_up_grid };
    /// <summary>
    /// Built at the first access and then kept, unlike Tabs, which is made anew each time; the
    /// scene references it takes must be set by then.
    /// </summary>
    private RowList<UI_PowerUpItem> Rows =>
        field ??= new(powerUpItemPb, pwoer_up_grid, ui_pwoer_up_itemJsList)
        {
            Filler = guide_room,
            MostRowsAboveFiller = 2,
        };

    public void open_pwoer_up_List()
    {
        if (!GuideDoor.Open())
            return;
        int level = Registry.Player.curLevel;
        Tabs.Offer(DeviceTab, level >= Consts.BodyToolsOpenAt);
        Tabs.Offer(KitTab, Registry.IsKitUpdateOut && level >= Consts.KitsOpenAt);
        Tabs.Offer(MechTab, Registry.IsMechUpdateOut && level >= Consts.MechOpensAt);
        showList(PetTab);
        for (int tab = PetTab; tab <= MechTab; tab++)
        {
            pwoer_up_tab_arr[tab - 1].Get<Button>().Text = pwoer_up_tab_choose_arr[tab - 1]
                .Get<Button>()
                .Text = Title(tab);
            // The mech tab gets no point, and the guide isn't even asked about it, since && stops
            // at the first test.
            tab_alert_point_arr[tab - 1].Active = tab != MechTab && Guide.checkAlerPoint(tab);
        }
        powerTxt.Text = "我的战力: " + Registry.Player.PowerRating;
        new Doll(guide_body, guide_clothes).ShowPlayer();
    }

    public void close_pwoer_up_btn_click(SceneObject? btn = null) => GuideDoor.Close(btn);

    public void showList(int tab)
    {
        cur_pwoer_up_list_type = tab;
        Tabs.Show(tab);
        titleTxt.Text = Title(tab);
        // For tab 3 only index 2 becomes active, in both arrays; guide_works must be at least as
        // long as guide_scenes.
        for (int i = 0; i < guide_scenes.Length; i++)
            guide_scenes[i].Active = guide_works[i].Active = i == tab - 1;
        Rows.Fill(
            WaysOf(tab),
            (row, way) =>
            {
                // The way is updated before the row is set up, so the row reads its progress as it
                // is now.
                way.updatePro();
                row.init(way);
            }
        );
        Audio_Util.Play("ui_open_achieve");
        Registry.Player.ComputeStats();
    }

    protected override void Awake()
    {
        close_pwoer_up_btn.OnClick(close_pwoer_up_btn_click);
        // The point goes out on a click and not in showList, so the tab listed on opening keeps
        // its point.
        Tabs.Bind(tab =>
        {
            showList(tab);
            tab_alert_point_arr[tab - 1].Active = false;
        });
    }

    private static string Title(int tab) =>
        tab switch
        {
            PetTab => "宠物变强",
            GearTab => "装备变强",
            StoneTab => "配件晶石",
            DeviceTab => "装置变强",
            BuildingTab => "建筑变强",
            KitTab => Registry.IsCoreUpdateOut ? "套件核心" : "套件变强",
            _ => Registry.IsWingUpdateOut ? "翅膀机甲" : "机甲变强",
        };

    private static IEnumerable<PowerUpObj> WaysOf(int tab) =>
        tab switch
        {
            PetTab => Guide.tab_1_list,
            GearTab => Guide.tab_2_list.SkipLast( // the last way is the upgrade of followers
                Registry.Player.curLevel < Consts.FollowerBreaksOpenAt ? 1 : 0
            ),
            StoneTab => Guide.tab_3_list,
            DeviceTab => Guide.tab_4_list,
            BuildingTab => Guide.tab_5_list,
            KitTab => Guide.tab_6_list,
            _ => Guide.tab_7_list,
        };
}
