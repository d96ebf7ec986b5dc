namespace EmberWilds;

// The list of gear that nobody wears. It lies over the bag's cells, or over the follower's talents
public partial class V_Gameing_UI_Root
{
    public SceneObject equipListMain,
        equipListOpenBtn,
        uiEquipNullTxt,
        gearRoom;

    /// <summary>The button that closes the list of spare gear.</summary>
    public SceneObject equipListCloseBtn;

    /// <summary>The cells of the gear that nobody wears.</summary>
    public Grid equipGrid;

    public Label equipListWeaponTip;
    public AttachedTween equipListMainTween;

    /// <summary>The cells of the list of spare gear, in the grid's order; empty while the list is closed.</summary>
    public List<UI_BagItem> uiEquipItemJsList = [];

    /// <inheritdoc cref="uiEquipItemJsList"/>
    public ref List<UI_BagItem> ShownGearCells => ref uiEquipItemJsList;

    /// <summary>
    /// The most cells that leave room for the picture of a workshop below them: two lines of nine. RowList calls each
    /// cell a row.
    /// </summary>
    private const int MostGearAboveFiller = 18;

    private RowList<UI_BagItem> GearCells =>
        field ??= new(bagItemPb, equipGrid, ShownGearCells)
        {
            Empty = uiEquipNullTxt,
            Filler = gearRoom,
            MostRowsAboveFiller = MostGearAboveFiller,
        };
    private WindowDoor GearListDoor =>
        new(equipListMain, equipListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <summary>Lists the gear that nobody wears, for the player or the follower in view.</summary>
    public void openEquipListClick(SceneObject? btn = null)
    {
        if (!GearListDoor.Open())
            return;
        ShelterWindows.uiFollowerTalentGrid?.Active = false;
        var (family, tip) = GearListRules.WeaponOf(Wearer.Follower?.Who);
        equipListWeaponTip.Text = LangUtil.getStr(tip);
        var spares = Registry.Player.Bag.Items.Where(item => GearListRules.Offers(item, family));
        GearCells.Fill(spares, (cell, item) => cell.Hold(item));
        equipListMainTween.Rewind();
        equipListMainTween.PlayForward();
    }

    /// <summary>Closes the card of a worn piece, which would cover the list, and opens the list of spare gear.</summary>
    public void openEquipListClickByFollorerChangeBtn(SceneObject? btn)
    {
        closeItemInfo();
        openEquipListClick(btn);
    }

    /// <summary>Closes the list of spare gear.</summary>
    public void equipListCloseClick(SceneObject? btn = null)
    {
        if (!GearListDoor.Close(btn))
            return;
        closeItemInfo();
        UI_BagItem.Choose(cell: null);
        GearCells.Clear();
        ShelterWindows.uiFollowerTalentGrid?.Active = true;
        // An item remembers only one cell, which was its cell in this list. Hold makes it the cell in the bag again,
        // and draws that cell anew, since the piece may have been locked or identified in the list
        foreach (var cell in ShownBagCells.Where(cell => GearListRules.IsGear(cell.Item)))
            cell.Hold(cell.Item);
    }

    /// <param name="cellBefore">The cell whose place the new cell takes; null puts the new cell last.</param>
    public void addEquipPrefabToGrid(CollectObj item, UI_BagItem? cellBefore)
    {
        if (!equipListMain.Active || !GearListRules.IsGear(item))
            return;
        int place = ShownGearCells.IndexOf(cellBefore!);
        (place < 0 ? GearCells.Add() : GearCells.Insert(place)).Hold(item);
        GearCells.LayOut(backToStart: false);
    }

    /// <summary>
    /// Takes a cell out of the list of spare gear. The cell is given by its object or by its component.
    /// </summary>
    public void delItemFromEquipList(SceneObject? cellObject, UI_BagItem? itsCell)
    {
        if (!equipListMain.Active)
            return;
        if ((itsCell ?? cellObject?.Find<UI_BagItem>()) is { } cell)
        {
            if (Registry.ChosenCell == cell)
                UI_BagItem.Choose(cell: null);
            GearCells.Remove(cell);
        }
        GearCells.LayOut(backToStart: false);
    }

    /// <summary>Marks the gear in the list of spare gear that is better than the worn pieces.</summary>
    public void updateEquipListNewIcon() => ShownGearCells.ForEach(cell => cell.checkShowNewIcon());

    private void WireEquipList()
    {
        equipListOpenBtn.OnClick(openEquipListClick);
        equipListCloseBtn.OnClick(equipListCloseClick);
    }
}
