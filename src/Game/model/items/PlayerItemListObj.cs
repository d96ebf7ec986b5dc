namespace EmberWilds;

/// <summary>The bag: every item that the player owns outside the survival mode. All gains and losses go through it.</summary>
public partial class PlayerItemListObj
{
    public List<CollectObj> itemList = [];

    public ref List<CollectObj> Items => ref itemList;

    public int curWeight;

    public int goldCount,
        silverCount;

    public ref int CoinsHeld => ref silverCount;

    /// <summary>How many cells of the bag are filled, as <c>updateCount</c> last counted them.</summary>
    public int bag_count;

    /// <inheritdoc cref="bag_count"/>
    public ref int CellsInUse => ref bag_count;

    /// <summary>How many cells of the store room are filled, as <c>updateCount</c> last counted them.</summary>
    public int store_count;

    public List<CollectObj> one_key_stone_result_list = [];
}
