namespace EmberWilds;

// The list of gear that nobody wears
public partial class V_Gameing_UI_Root
{
    public SceneObject equipListMain,
        equipListOpenBtn,
        uiEquipNullTxt,
        gearRoom;

    public SceneObject equipListCloseBtn;
    public Grid equipGrid;
    public Label equipListWeaponTip;
    public AttachedTween equipListMainTween;

    /// <summary>The cells of the list, in the grid's order; empty while the list is closed.</summary>
    public List<UI_BagItem> uiEquipItemJsList = [];

    /// <inheritdoc cref="uiEquipItemJsList"/>
    public ref List<UI_BagItem> ShownGearCells => ref uiEquipItemJsList;

    /// <summary>The greatest number of cells that leaves room for the picture below the list.</summary>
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

    /// <summary>Closes the card of the worn piece first, since the card would cover the list.</summary>
    public void openEquipListClickByFollorerChangeBtn(SceneObject? btn)
    {
        closeItemInfo();
        openEquipListClick(btn);
    }

    public void equipListCloseClick(SceneObject? btn = null)
    {
        if (!GearListDoor.Close(btn))
            return;
        closeItemInfo();
        UI_BagItem.Choose(cell: null);
        GearCells.Clear();
        ShelterWindows.uiFollowerTalentGrid?.Active = true;
        // Each item remembers the last cell that held it. This must be a cell of the bag again, not of the closed
        // list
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

    /// <summary>Takes either the cell's object or its component.</summary>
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

    public void updateEquipListNewIcon() => ShownGearCells.ForEach(cell => cell.checkShowNewIcon());

    private void WireEquipList()
    {
        equipListOpenBtn.OnClick(openEquipListClick);
        equipListCloseBtn.OnClick(equipListCloseClick);
    }
}
