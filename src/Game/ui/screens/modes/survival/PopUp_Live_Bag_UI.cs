/*
 * Shows the items of the survival bag in a grid with tabs, next to the player's sheet. ShowUI
 * leads to checkOpenBag, which draws the sheet, fills the grid and then applies the tab; HideUI
 * clears the cells again. isOpening and curOpenBagTabIdx are shared with the methods that add and
 * remove single cells, which rely on them to know whether and where a cell may be seen.
 */
namespace EmberWilds;

/// <summary>The bag of the survival mode, in which the player has only what he finds there.</summary>
public sealed partial class PopUp_Live_Bag_UI : SurvivalWindow
{
    private static UIInfoData? uiInfo;

    public SceneObject bagPanel,
        bag_close_btn,
        uiBagSortBtn,
        bagEmpty;
    public ScrollView bagScrollView;
    public SceneObject uiBagGrid;
    public Grid bagGrid;

    [Count(5)]
    public SceneObject[] TAB_ARR,
        TAB_CHOOSE_ARR;

    /// <summary>In the order of the grid; empty while the bag is closed.</summary>
    public List<UI_BagItem> uiBagItemList = [];
    public int curOpenBagTabIdx = BagRules.AllTab;
    /// <summary>
    /// True from the start of checkOpenBag until HideUI; while it is false, single item changes
    /// don't touch the grid.
    /// </summary>
    public bool isOpening;
    private static PlayerLiveItemListObj Bag => Registry.Player.SurvivalBag;
    private RowList<UI_BagItem> BagCells =>
        field ??= new(Registry.Hud.bagItemPb, bagGrid, uiBagItemList) { Empty = bagEmpty };
    private TabBar Tabs => new(TAB_ARR, TAB_CHOOSE_ARR) { List = bagGrid };

    public static UIInfoData UIInfo() => uiInfo ??= UIInfoData.For<PopUp_Live_Bag_UI>();

    public override void ShowUI(object?[] arguments)
    {
        base.ShowUI(arguments);
        checkOpenBag();
    }

    public override void HideUI(object?[] arguments)
    {
        isOpening = false;
        Registry.Hud.closeItemInfo();
        // The choice goes before the cells do, so that no removed cell stays chosen.
        UI_BagItem.Choose(cell: null);
        BagCells.Clear();
        base.HideUI(arguments);
    }

    public void checkOpenBag()
    {
        isOpening = true;
        updatePlayerInfo();
        updateBagGrid();
        // Comes after the grid is filled, because the filter works on existing cells. Each opening
        // starts on the tab of all items, whichever was open last.
        bagTabClick(BagRules.AllTab);
        Audio_Util.Play("ui_open_bag");
    }

    public void closeBag(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        UIManager.CloseUI(UIInfo());
    }

    public void updateBagGrid()
    {
        UI_BagItem.Choose(cell: null);
        Registry.Hud.closeItemInfo();
        // Worn items get no cell in the grid.
        BagCells.Fill(Bag.Items.Where(item => !item.IsWorn), (cell, item) => cell.Hold(item));
        updateBagCount();
    }

    public void bagTabClick(int tab)
    {
        // Set before the filter, since IsOnOpenTab reads it for each cell.
        curOpenBagTabIdx = tab;
        bagTabUpdate(tab);
        BagCells.Filter(IsOnOpenTab);
    }

    public void bagTabUpdate(int tab) => Tabs.Show(tab);

    public void bagSortNow(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_open_bag");
        Bag.sortAllItem();
        // The bag itself is already sorted by now; a closed window only skips the redraw.
        if (!isOpening)
            return;
        World.Interface.FadeToOtherRows(bagGrid);
        updateBagGrid();
        // Refilling makes cells for all tabs, so the open tab has to be applied again.
        bagTabClick(curOpenBagTabIdx);
        Announce.Toast("整理完成", seconds: 1);
    }

    protected override void Start()
    {
        Registry.SurvivalBagWindow = this;
        uiBagSortBtn.OnClick(bagSortNow);
        bag_close_btn.OnClick(closeBag);
        // The click sound is played here and not in bagTabClick, which opening and sorting also
        // call.
        Tabs.Bind(tab =>
        {
            Audio_Util.Play("ui_click");
            bagTabClick(tab);
        });
        WireSheet();
    }

    private bool IsOnOpenTab(UI_BagItem cell) => BagRules.IsOnTab(curOpenBagTabIdx, cell.Item.Record.type);
}
