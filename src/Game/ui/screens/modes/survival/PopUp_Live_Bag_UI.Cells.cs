/*
 * Keeps the cells and the fill bar of the survival bag in step with single changes, without
 * rebuilding the grid. Adding and removing cells does nothing while the bag is closed, because
 * opening it builds all cells from the items anew.
 */
namespace EmberWilds;

public partial class PopUp_Live_Bag_UI
{
    public Label bagFullTxt;
    public Bar bagFullPro;

    /// <inheritdoc cref="V_Gameing_UI_Root.addItemPrefabToGrid"/>
    public void addItemPrefabToGrid(
        CollectObj collectObj,
        bool laysOutGrid = true,
        UI_BagItem? inPlaceOf = null,
        bool goesToFrontOfBag = false
    )
    {
        if (!isOpening)
            return;
        // IndexOf gives -1 for null or for a cell that is no longer listed, and the new cell is
        // then added without a place. A cell found at 4 puts the new one at 4.
        int place = goesToFrontOfBag ? 0 : uiBagItemList.IndexOf(inPlaceOf!);
        var cell = place < 0 ? BagCells.Add() : BagCells.Insert(place);
        cell.Hold(collectObj);
        // An item of another tab still gets its cell, only hidden, so that changing tabs can show
        // it.
        cell.Object.Active = IsOnOpenTab(cell);
        if (laysOutGrid)
            BagCells.LayOut(backToStart: false);
    }

    /// <param name="cellObject">The object of the cell to remove; null when the item has no cell.</param>
    public void delItemFromBag(SceneObject? cellObject, UI_BagItem? itsCell = null)
    {
        if (!isOpening)
            return;
        // A null cellObject means no cell, even if itsCell is given. The layout and the count
        // below are still refreshed.
        if ((cellObject == null ? null : itsCell ?? cellObject.Find<UI_BagItem>()) is { } cell)
        {
            // The choice is dropped first, so that it doesn't point at a removed cell.
            if (Registry.ChosenCell == cell)
                UI_BagItem.Choose(cell: null);
            BagCells.Remove(cell);
        }
        BagCells.LayOut(backToStart: false);
        updateBagCount();
    }

    public void updateBagItemNewIcon()
    {
        if (isOpening)
            uiBagItemList.ForEach(cell => cell.checkShowNewIcon());
    }

    /// <summary>
    /// Needs no check for an open bag, as the list is empty while it is closed. Several cells can
    /// share the key, so the search doesn't stop at the first.
    /// </summary>
    public void updateOneBagView(string key)
    {
        foreach (var cell in uiBagItemList)
            if (cell.Item.Key == key)
                cell.updateInfo();
    }

    public void updateBagCount(bool countsAnew = true)
    {
        // With countsAnew false, the bag's last count is shown as it stands.
        if (countsAnew)
            Bag.updateCount();
        bagFullTxt.Text = BagRules.Filling(Bag.bag_count, BagRules.SurvivalCellLimit);
        bagFullPro.Value = (float)Bag.bag_count / BagRules.SurvivalCellLimit;
    }
}
