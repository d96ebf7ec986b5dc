namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// Shows in the open bag that the player has gained, used up or taken off an item: gives it a cell, writes its count,
    /// or takes its cell away.
    /// </summary>
    /// <param name="goesToFrontOfBag">Whether a new cell comes before all others, and not after them.</param>
    public void ShowBagChange(CollectObj item, bool goesToFrontOfBag = false)
    {
        if (!BagWindow.Active && !equipListMain.Active)
            return;
        if (item.IsInUse)
            updatePlayerInfo(); // the player has put it on at once
        if (!BagRules.HasCell(item) || !Registry.Player.Bag.Items.Contains(item))
            delItemFromBag(item.Cell);
        else if (CellOf(item) != null)
            updateOneBagView(item.Key);
        else
        {
            addItemPrefabToGrid(item, goesToFrontOfBag: goesToFrontOfBag);
            updateBagCount();
        }
    }

    /// <summary>Lays a piece that another one has replaced into the list that shows spare gear now.</summary>
    /// <param name="cell">The cell of the new piece, whose place the old one takes; null puts it last.</param>
    public void ShowReplaced(CollectObj outgoing, UI_BagItem? cell)
    {
        if (Registry.IsInSurvival)
            Registry.SurvivalBagWindow?.addItemPrefabToGrid(outgoing, inPlaceOf: cell);
        else if (Wearer.Follower != null)
            addEquipPrefabToGrid(outgoing, cell);
        else
            addItemPrefabToGrid(outgoing, inPlaceOf: cell);
    }

    /// <summary>Gives the item a cell, unless it has one.</summary>
    /// <param name="inPlaceOf">The cell whose place the new cell takes; null puts the new cell last.</param>
    public void addItemPrefabToGrid(
        CollectObj item,
        bool laysOutGrid = true,
        UI_BagItem? inPlaceOf = null,
        bool goesToFrontOfBag = false
    )
    {
        if (!BagWindow.Active)
            return;
        // A script may call this for what it has just put into the bag, where a stack may have taken it in
        var bag = Registry.Player.Bag;
        if (!bag.Items.Contains(item))
            item = bag.getItem(item.Key) ?? item;
        int place = goesToFrontOfBag ? 0 : ShownBagCells.IndexOf(inPlaceOf!);
        var cell = CellOf(item) ?? (place < 0 ? BagCells.Add() : BagCells.Insert(place));
        cell.Hold(item);
        cell.Object.Active = BagRules.IsOnTab(_litBagTab, item.Record.type);
        if (laysOutGrid)
            BagCells.LayOut(backToStart: false);
        addEquipPrefabToGrid(item, inPlaceOf);
    }

    public void delItemFromBag(SceneObject? cellObject, UI_BagItem? itsCell = null)
    {
        var cell = cellObject == null ? null : itsCell ?? cellObject.Find<UI_BagItem>();
        // Spare gear has a cell in the bag and one in its own list, but knows only the cell that was drawn last
        if (cell?.Item is { } item && ShownGearCells.Find(spare => spare.Item == item) is { } spare)
        {
            delItemFromEquipList(spare.Object, spare);
            cell = CellOf(item);
        }
        if (!BagWindow.Active)
            return;
        if (cell != null)
        {
            if (Registry.ChosenCell == cell)
                UI_BagItem.Choose(cell: null);
            BagCells.Remove(cell);
        }
        BagCells.LayOut(backToStart: false);
        updateBagCount();
    }

    public void updateOneBagView(string key)
    {
        foreach (var cell in ShownBagCells)
            if (cell.Item.Key == key)
                cell.updateInfo();
    }

    /// <summary>Writes the count on the cell of the item that has this <see cref="CollectObj.OwnKey"/>.</summary>
    public void updateOneItemCountInBagByLk(string localKey) =>
        ShownBagCells.Find(cell => cell.Item.OwnKey == localKey)?.updateCountNum();

    private UI_BagItem? CellOf(CollectObj item) => ShownBagCells.Find(cell => cell.Item == item);
}
