/*
 * Keeps the bag of the survival mode: loads it, adds, removes and sorts items, and saves it.
 * pickItem goes through addItem and then counts again, as does delItem after a removal. Whoever
 * calls addItem directly must call updateCount, or bag_count stays behind.
 */
namespace EmberWilds;

public partial class PlayerLiveItemListObj
{
    public List<CollectObj> itemList;

    /// <summary>
    /// Returns the field by reference, so assigning to Items replaces itemList itself.
    /// </summary>
    public ref List<CollectObj> Items => ref itemList;

    /// <summary>How many entries are not worn, as <c>updateCount</c> last counted them.</summary>
    public int bag_count;

    public PlayerLiveItemListObj()
    {
        Items = SaveUtil.LoadLivePlayerItemList();
        foreach (var item in Items)
        {
            if (item.Record.type is ItemKind.Weapon or ItemKind.Equipment)
                item.Recompute();
        }
        updateCount();
    }

    public void pickItem(
        CollectObj item,
        bool isTold = true,
        bool isSaveNow = true,
        bool isUpdateViewNow = false
    )
    {
        addItem(item, isSaveNow);
        if (isTold)
            Announce.To(() => Registry.Hud?.showGetItemTxt(item));
        updateCount();
    }

    /// <summary><paramref name="isUpdateViewNow"/> isn't used.</summary>
    public void addItem(CollectObj item, bool isSaveNow = true, bool isUpdateViewNow = false)
    {
        // Adding 12 to a stack of 30 makes that stack 42. The item passed in then stays outside
        // the list and keeps its own count of 12. Anything else goes to the front as a new entry.
        if (item.IsStackable && Items.Find(i => i.Key == item.Key) is { } stack)
            stack.count += item.count;
        else
            Items.Insert(0, item);
        if (item.Record.type == ItemKind.Bullets)
            Registry.Player?.SurvivalWeapons?.addSomeButtle(item);
        if (isSaveNow)
            SaveUtil.SaveLivePlayerItemList();
    }

    public bool delItem(CollectObj item, bool isSaveNow = true, bool isUpdateViewNow = false)
    {
        try
        {
            // An item that isn't in the list ends the call here, with nothing saved or counted.
            if (!Items.Remove(item))
                return false;
            if (isSaveNow)
                SaveUtil.SaveLivePlayerItemList();
            updateCount();
            return true;
        }
        catch (Exception ex)
        {
            Log.Error(" 删除出错 = " + ex);
            return false;
        }
    }

    /// <summary>Saves the bag after an item was used.</summary>
    public void SaveAfterUse(CollectObj stack)
    {
        // delItem saves by itself, so the used-up stack needs no other save. The window's cell is
        // cleared only if the stack was really removed.
        if (stack.count > 0)
            SaveUtil.SaveLivePlayerItemList();
        else if (delItem(stack))
            TakeCellOf(stack);
    }

    private static void TakeCellOf(CollectObj stack) =>
        Announce.To(() => Registry.SurvivalBagWindow?.delItemFromBag(stack.Cell));

    /// <summary>
    /// Counts entries, not units: a stack of 42 is one.
    /// </summary>
    public void updateCount() => bag_count = Items.Count(i => !i.IsWorn);

    public void sortAllItem()
    {
        Items = ItemOrder.Sort(Items, ItemOrder.SurvivalBag);
        SaveUtil.SaveLivePlayerItemList();
    }

    public void sortByImgId(List<CollectObj> things, List<CollectObj> sorted, bool isEq = false) =>
        sorted.AddRange(ItemOrder.RarestFirst(things));
}
