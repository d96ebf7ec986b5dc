namespace EmberWilds;

public partial class PlayerItemListObj
{
    public void sortAllItem()
    {
        Items = ItemOrder.Sort(Items, ItemOrder.Bag);
        SaveUtil.SavePlayerItemList();
    }

    /// <param name="isEq">Not used.</param>
    public void sortByImgId(List<CollectObj> things, List<CollectObj> sorted, bool isEq = false) =>
        sorted.AddRange(ItemOrder.RarestFirst(things));
}
