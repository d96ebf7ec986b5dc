/*
 * Runs the store room window, with stored items on the left and the bag's storable items on the
 * right. An item stays in Bag.Items wherever it is shown; its isInStoreRoom flag alone decides the
 * side. Opening fills both lists from that flag, and MoveBetweenBagAndStore flips it, saves, and
 * then moves the single cell across without refilling the lists. Closing clears both lists.
 */
namespace EmberWilds;

// The store room
public partial class V_Gameing_UI_Root_2
{
    public SceneObject storeRoomMain,
        storeRoomLeftEmpty,
        storeRoomRightEmpty;
    public Button storeRoomCloseBtn;
    public Grid storeRoomLeftGrid,
        storeRoomRightGrid;

    public Label storeFullTxt;
    public Label storeBagFullTxt;

    public Bar storeFullPro,
        storeBagFullPro;

    public List<UI_BagItem> uiStoreRoomLeftJsList = [];

    public List<UI_BagItem> uiStoreRoomRightJsList = [];

    /// <summary>While the store room is open, using an item moves the item to the other side.</summary>
    public bool is_view_sotre_room_now => storeRoomMain.Active;

    /// <summary>
    /// Created on first use and then kept, so the grid and the empty sign must be assigned before
    /// the first read.
    /// </summary>
    private RowList<UI_BagItem> StoredCells =>
        field ??= new(Registry.Hud.bagItemPb, storeRoomLeftGrid, uiStoreRoomLeftJsList)
        {
            Empty = storeRoomLeftEmpty,
        };
    private RowList<UI_BagItem> StorableCells =>
        field ??= new(Registry.Hud.bagItemPb, storeRoomRightGrid, uiStoreRoomRightJsList)
        {
            Empty = storeRoomRightEmpty,
        };
    private WindowDoor StoreRoomDoor =>
        new(storeRoomMain, storeRoomCloseClick, Door.HidesHud | Door.ClosesOnBackKey, Sound: "ui_open_bag");

    public void openStoreRoomClick()
    {
        if (!StoreRoomDoor.Open())
            return;
        // Items at the end of the bag come first. The reversed copy is made once because both
        // sides are filled from it.
        var lastFirst = Enumerable.Reverse(Registry.Player.Bag.Items).ToList();
        StorableCells.Fill(lastFirst.Where(BagRules.MayBeStored), (cell, item) => cell.Hold(item));
        StoredCells.Fill(lastFirst.Where(item => item.isInStoreRoom), (cell, item) => cell.Hold(item));
        updateStroeCountTxt();
    }

    public void storeRoomCloseClick(SceneObject? btn)
    {
        // If the door did not close, the lists and the choice must stay as they are.
        if (!StoreRoomDoor.Close(btn))
            return;
        Registry.Hud.closeItemInfo();
        UI_BagItem.Choose(cell: null);
        StoredCells.Clear();
        StorableCells.Clear();
    }

    /// <param name="isRight">Whether the item goes to the bag's side.</param>
    public void addItemPrefabToStoreRoomGrid(CollectObj item, bool isRight)
    {
        // Goes to the front, where a moved item is easy to notice.
        var cell = SideOfStore(isRight).AddFirst();
        cell.Hold(item);
        World.Interface.Motions.ShowGain(cell.rairty_img);
    }

    public void delItemFromStoreRoomList(SceneObject? cellObject, UI_BagItem? itsCell, bool isRight)
    {
        // The given cell wins; otherwise the cell is looked up on the object. With neither,
        // nothing is removed.
        if ((itsCell ?? cellObject?.Find<UI_BagItem>()) is { } cell)
            SideOfStore(isRight).Remove(cell);
    }

    public void updateStroeCountTxt()
    {
        var bag = Registry.Player.Bag;
        // The recount comes before the four reads below, so that texts and bars show the state
        // after a move.
        bag.CountCells();
        storeFullTxt.Text = BagRules.Filling(bag.store_count, BagRules.StoreCellLimit);
        // The cast keeps the fraction: with a limit of 150, 75 items give 0.5, where whole-number
        // division would give 0.
        storeFullPro.Value = (float)bag.store_count / BagRules.StoreCellLimit;
        storeBagFullTxt.Text = BagRules.Filling(bag.CellsInUse, BagRules.CellLimit);
        storeBagFullPro.Value = (float)bag.CellsInUse / BagRules.CellLimit;
    }

    /// <summary>
    /// Checks only the side the item would go to, and returns null if it has room. A side is full
    /// once its count equals the limit. The text is an untranslated key, which the caller passes
    /// through getStr.
    /// </summary>
    public static string? RefusalToMove(CollectObj item)
    {
        var bag = Registry.Player.Bag;
        return item.isInStoreRoom
            ? (bag.CellsInUse >= BagRules.CellLimit ? "背包已满" : null)
            : (bag.store_count >= BagRules.StoreCellLimit ? "仓库只能存放150件物品" : null);
    }

    public void MoveBetweenBagAndStore(CollectObj item, UI_BagItem? cell)
    {
        if (RefusalToMove(item) is { } refusal)
        {
            Registry.Hud.showErrTxt(LangUtil.getStr(refusal));
            return;
        }
        // Taken before the flag flips, because every later step needs the direction of the move.
        // When storing, the cell leaves the right side and enters the left; when taking out, the
        // reverse.
        bool stores = !item.isInStoreRoom;
        item.isInStoreRoom = stores;
        SaveUtil.SavePlayerItemList();
        // Only putting an item in counts for the quest, not taking it out.
        if (stores)
            Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.StoreItem);

        UI_BagItem.Choose(cell: null);
        // The item's own cell object serves as a fallback when the caller passed no cell.
        delItemFromStoreRoomList(item.Cell, cell, isRight: stores);
        addItemPrefabToStoreRoomGrid(item, isRight: !stores);
        // The bag's side returns to its start only when it has just gained a cell at the front.
        StorableCells.LayOut(backToStart: !stores);
        StoredCells.LayOut();
        updateStroeCountTxt();
        Announce.Toast(stores ? "放入仓库" : "取出完成", seconds: 1);
        Audio_Util.Play("change_equip");
        Registry.Hud.closeItemInfo();
    }

    private void WireStoreRoom() => storeRoomCloseBtn.OnClick(storeRoomCloseClick);

    private RowList<UI_BagItem> SideOfStore(bool isRight) => isRight ? StorableCells : StoredCells;
}
