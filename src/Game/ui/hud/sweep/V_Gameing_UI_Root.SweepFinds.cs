/*
 * Shows what a sweep has brought, as cells in a grid and as one best find above the rest.
 * SweepPayout calls ShowSweptItem for each item, before the item goes into the bag. Weapons,
 * equipment and body tools get a cell each, and other items are added up by key.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject rushOverItemPb;

    public SceneObject rushResultNothing;

    public List<UI_RushOverItem> rushResultOverItemList = [];

    public SceneObject sweepBest;
    public Image sweepBestFrame,
        sweepBestIcon;
    public Label sweepBestName;

    private int _bestRarity;

    /// <summary>
    /// Built at first use and then kept, over the same list that ShowSweptItem searches for equal
    /// keys.
    /// </summary>
    private RowList<UI_RushOverItem> SweepCells =>
        field ??= new(rushOverItemPb, rushResultOverGrid, rushResultOverItemList)
        {
            Empty = rushResultNothing,
        };

    /// <summary>Shows an item that the sweep has brought.</summary>
    private void ShowSweptItem(CollectObj item)
    {
        view_over_list.Add(item);
        ShowIfBest(item);
        if (item.Record.type is ItemKind.Weapon or ItemKind.Equipment or ItemKind.BodyTool)
            addRushResultOverGrid(item);
        else if (rushResultOverItemList.Find(cell => cell.Item!.Key == item.Key) is { } same)
        {
            // This changes the cell's own CollectObj, made below for the first item of the key, so
            // the count of the item in the bag is untouched.
            same.Item!.count += item.count;
            same.updateInfo();
        }
        else
            addRushResultOverGrid(new CollectObj(item.Key, item.count));
    }

    public void addRushResultOverGrid(CollectObj item)
    {
        // Notable finds go to the front of the grid, the others to the end.
        bool isNotable = item.Record.rarity > Rarity.Green || item.Record.type == ItemKind.Box;
        var cell = isNotable ? SweepCells.AddFirst() : SweepCells.Add();
        cell.init(item);
        SweepCells.LayOut();
        Cheer.Flash(cell.icon);
    }

    private void ShowIfBest(CollectObj item)
    {
        // An equal rarity doesn't replace the best find, so the first of its rarity stays.
        if (item.Record.rarity <= _bestRarity)
            return;
        _bestRarity = item.Record.rarity;
        sweepBest.Active = true;
        ItemSlot.Show(sweepBestFrame, sweepBestIcon, item);
        ItemSlot.Name(sweepBestName, item);
        Cheer.Flash(sweepBestIcon);
    }
}
