/*
 * Replaces the bag's list with a sorted one and saves it, or appends things, rarest first, to
 * sorted.
 */
namespace EmberWilds;

public partial class PlayerItemListObj
{
    public void sortAllItem()
    {
        Items = ItemOrder.Sort(Items, ItemOrder.Bag);
        SaveUtil.SavePlayerItemList();
    }

    public void sortByImgId(List<CollectObj> things, List<CollectObj> sorted, bool isEq = false) =>
        sorted.AddRange(ItemOrder.RarestFirst(things));
}
