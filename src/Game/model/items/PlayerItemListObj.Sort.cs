namespace EmberWilds;

// The order of the bag
public partial class PlayerItemListObj
{
    /// <summary>Sorts the bag for good, and saves it.</summary>
    public void sortAllItem()
    {
        Items = ItemOrder.Sort(Items, ItemOrder.Bag);
        SaveUtil.SavePlayerItemList();
    }

    /// <param name="isEq">Changes nothing.</param>
    public void sortByImgId(List<CollectObj> things, List<CollectObj> sorted, bool isEq = false) =>
        sorted.AddRange(ItemOrder.RarestFirst(things));
}
