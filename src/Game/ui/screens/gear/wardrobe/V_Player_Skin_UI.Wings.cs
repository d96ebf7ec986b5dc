namespace EmberWilds;

// The three pairs of wings that the mech wears, and the list from which the player changes a pair
public partial class V_Player_Skin_UI
{
    /// <summary>The window of the three places for wings.</summary>
    public SceneObject player_wing_list_main;

    public SceneObject eqWingItemPb,
        wingItemPb,
        wingNothing,
        wingRoom;

    /// <summary>The list from which other wings are chosen for a place.</summary>
    public SceneObject wingListMain;

    /// <summary>The button that hangs the chosen wings in their place.</summary>
    public SceneObject wingChooseBtn;

    public Grid player_wing_grid,
        wingGrid;

    /// <summary>The button that closes the window of the three places.</summary>
    public Button player_wing_list_close_btn;

    /// <summary>The button that closes the list of spare wings.</summary>
    public Button wingListCloseBtn;

    public Image wingRarityBg,
        wingIcon;
    public Label wingListTitle,
        wingNullTxt,
        wingNameLabel,
        wingValuesLabel;

    /// <summary>The three places for wings.</summary>
    public List<UI_EqWingItem> uiEqWingJsList = [];

    /// <summary>The cells of the spare wings.</summary>
    public List<UI_WingItem> uiWingItemJsList = [];

    /// <summary>
    /// The place that the list of wings fills, from 0. Each place takes one kind of wings; kinds count from 1.
    /// </summary>
    public int curOpIdx;

    private WindowDoor WingsDoor =>
        new(player_wing_list_main, player_wing_list_close_btn_click, Door.HidesHud | Door.ClosesOnBackKey);
    private WindowDoor ChooserDoor =>
        new(wingListMain, wingListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");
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

    /// <summary>Opens the window of the three places for wings.</summary>
    public void openPlayerWingList(SceneObject? btn = null)
    {
        if (!WingsDoor.Open())
            return;
        updatePlayerWingList();
        Registry.Hud.GrowthQuestsWindow.ShowKeysToIt();
    }

    /// <summary>Closes the window of the three places.</summary>
    public void player_wing_list_close_btn_click(SceneObject? btn)
    {
        if (!WingsDoor.Close(btn))
            return;
        wingListCloseClick();
        Registry.Hud.closeItemInfo();
    }

    /// <summary>Shows anew which wings hang in the three places.</summary>
    public void updatePlayerWingList() =>
        WornRows.Fill(Registry.Player.Wings.WingArr.Index(), (row, slot) => row.init(slot.Item, slot.Index));

    /// <summary>Lists the spare wings for this place.</summary>
    /// <param name="slot">Counted from 0.</param>
    public void openWingList(int slot)
    {
        wingListCloseClick();
        ChooserDoor.Open();
        this.curOpIdx = slot;
        wingListTitle.Text = WingTexts.Kind(this.curOpIdx) + "列表";
        wingNullTxt.Text = "暂无" + WingTexts.Kind(this.curOpIdx);
        var spare = Registry.Player.Bag.Items.Where(item =>
            item.Record.type == ItemKind.Wing
            && item.Record.subType == this.curOpIdx + 1
            && !Registry.Player.Wings.WingArr.Contains(item)
        );
        Chooser.Offer(spare, ref Registry.ChosenWing, showWingInfo);
    }

    /// <summary>Describes a pair of spare wings.</summary>
    public void showWingInfo(CollectObj item)
    {
        ItemSlot.ShowOnCard(wingRarityBg, wingIcon, wingNameLabel, item);
        wingValuesLabel.Text = WingTexts.Values(item);
    }

    /// <summary>Hangs the chosen wings in their place.</summary>
    public void wingChooseBtnClick(SceneObject? btn)
    {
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

    /// <summary>Closes the list of spare wings.</summary>
    public void wingListCloseClick(SceneObject? btn = null)
    {
        if (ChooserDoor.Close(btn))
            Chooser.Clear(ref Registry.ChosenWing);
    }
}
