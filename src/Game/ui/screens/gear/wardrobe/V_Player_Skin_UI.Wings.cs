/*
 * Runs two wing windows: the list of worn wings, one row for each slot, and a chooser of spare
 * wings for one slot. openWingList stores the slot in curOpIdx and offers the wings that fit it; a
 * tap on a cell sets Registry.ChosenWing and calls showWingInfo. wingChooseBtnClick then puts the
 * chosen wing into the stored slot, refills the worn rows and closes the chooser. Closing the worn
 * list closes the chooser as well.
 */
namespace EmberWilds;

public partial class V_Player_Skin_UI
{
    public SceneObject player_wing_list_main;

    public SceneObject eqWingItemPb,
        wingItemPb,
        wingNothing,
        wingRoom;

    public SceneObject wingListMain;
    public SceneObject wingChooseBtn;

    public Grid player_wing_grid,
        wingGrid;

    public Button player_wing_list_close_btn;
    public Button wingListCloseBtn;

    public Image wingRarityBg,
        wingIcon;
    public Label wingListTitle,
        wingNullTxt,
        wingNameLabel,
        wingValuesLabel;

    public List<UI_EqWingItem> uiEqWingJsList = [];

    public List<UI_WingItem> uiWingItemJsList = [];

    /// <summary>The slot (from 0) for which the player chooses wings.</summary>
    public int curOpIdx;

    private WindowDoor WingsDoor =>
        new(player_wing_list_main, player_wing_list_close_btn_click, Door.HidesHud | Door.ClosesOnBackKey);
    private WindowDoor ChooserDoor =>
        new(wingListMain, wingListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");
    /// <summary>
    /// Made at first use and then kept, so a prefab or grid that is assigned later doesn't reach
    /// it. Chooser works the same way, while both doors are built anew at each access.
    /// </summary>
    private RowList<UI_EqWingItem> WornRows => field ??= new(eqWingItemPb, player_wing_grid, uiEqWingJsList);
    private Picker<UI_WingItem> Chooser =>
        field ??= new(
            new(wingItemPb, wingGrid, uiWingItemJsList)
            {
                Empty = wingNothing,
                Filler = wingRoom,
                MostRowsAboveFiller = Picker.MostCellsAboveFiller,
            },
            wingRarityBg,
            wingChooseBtn
        );

    public void openPlayerWingList(SceneObject? btn = null)
    {
        if (!WingsDoor.Open())
            return;
        updatePlayerWingList();
        Registry.Hud.GrowthQuestsWindow.ShowKeysToIt();
    }

    public void player_wing_list_close_btn_click(SceneObject? btn)
    {
        if (!WingsDoor.Close(btn))
            return;
        wingListCloseClick();
        Registry.Hud.closeItemInfo();
    }

    /// <summary>
    /// Index() pairs each entry with its position from 0, which the row gets as its slot.
    /// </summary>
    public void updatePlayerWingList() =>
        WornRows.Fill(Registry.Player.Wings.WingArr.Index(), (row, slot) => row.init(slot.Item, slot.Index));

    /// <param name="slot">Counted from 0.</param>
    public void openWingList(int slot)
    {
        // Ends the choice for the slot before, so that its wing can't be put into the new slot.
        wingListCloseClick();
        ChooserDoor.Open();
        this.curOpIdx = slot;
        wingListTitle.Text = WingTexts.Kind(this.curOpIdx) + "列表";
        wingNullTxt.Text = "暂无" + WingTexts.Kind(this.curOpIdx);
        // Slots count from 0 but subType from 1, so slot 0 lists wings of subType 1. Worn wings
        // are left out. The query is lazy and runs when Chooser walks it, after curOpIdx is set.
        var spare = Registry.Player.Bag.Items.Where(item =>
            item.Record.type == ItemKind.Wing
            && item.Record.subType == this.curOpIdx + 1
            && !Registry.Player.Wings.WingArr.Contains(item)
        );
        Chooser.Offer(spare, ref Registry.ChosenWing, showWingInfo);
    }

    public void showWingInfo(CollectObj item)
    {
        ItemSlot.ShowOnCard(wingRarityBg, wingIcon, wingNameLabel, item);
        wingValuesLabel.Text = WingTexts.Values(item);
    }

    public void wingChooseBtnClick(SceneObject? btn)
    {
        // The last test also gives the chosen cell its name; with no choice the click does
        // nothing.
        if (
            Registry.IsDriving
            || Registry.IsPlayerDead
            || Registry.InControl == Guide.Scene
            || Registry.IsMapChanging
            || Registry.ChosenWing is not { } chosen
        )
            return;
        Registry.Player.Wings.changeOne(curOpIdx, chosen.Item);
        Audio_Util.Play("change_equip");
        updatePlayerWingList();
        wingListCloseClick();
    }

    /// <summary>
    /// Drops the choice only if the door did close.
    /// </summary>
    public void wingListCloseClick(SceneObject? btn = null)
    {
        if (ChooserDoor.Close(btn))
            Chooser.Clear(ref Registry.ChosenWing);
    }
}
