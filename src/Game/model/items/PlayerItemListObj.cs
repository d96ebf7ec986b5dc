namespace EmberWilds;

/// <summary>The bag: every item that the player owns outside the survival mode.</summary>
public partial class PlayerItemListObj
{
    public List<CollectObj> itemList = [];

    public ref List<CollectObj> Items => ref itemList;

    public int curWeight;

    public int goldCount,
        silverCount;

    public ref int CoinsHeld => ref silverCount;

    public int bag_count;

    public ref int CellsInUse => ref bag_count;

    public int store_count;

    public List<CollectObj> one_key_stone_result_list = [];
}
