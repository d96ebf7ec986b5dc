namespace EmberWilds;

// The order of the bag
public partial class PlayerItemListObj
{
    public void sortAllItem()
    {
        itemList = ItemOrder.Sort(itemList, ItemOrder.Bag);
        SaveUtil.SavePlayerItemList();
    }

    public void sortByImgId(List<CollectObj> group, List<CollectObj> result, bool isEq) =>
        result.AddRange(ItemOrder.RarestFirst(group));
}
