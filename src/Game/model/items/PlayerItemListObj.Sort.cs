namespace EmberWilds;

// The order of the bag
public partial class PlayerItemListObj
{
    public void sortAllItem()
    {
        Items = ItemOrder.Sort(Items, ItemOrder.Bag);
        SaveUtil.SavePlayerItemList();
    }

    /// <param name="isEq">Changes nothing.</param>
    public void sortByImgId(List<CollectObj> things, List<CollectObj> sorted, bool isEq = false) =>
        sorted.AddRange(ItemOrder.RarestFirst(things));
}
