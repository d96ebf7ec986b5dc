namespace EmberWilds;

/// <summary>The bag: every owned item outside the survival mode, and the one way in and out.</summary>
public partial class PlayerItemListObj
{
    /// <summary>In the order in which they are shown and saved.</summary>
    public List<CollectObj> itemList = [];

    /// <inheritdoc cref="itemList"/>
    public ref List<CollectObj> Items => ref itemList;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public int curWeight;

    /// <summary>Money that lies in the bag: gold, and coins.</summary>
    public int goldCount,
        silverCount;

    /// <inheritdoc cref="silverCount"/>
    public ref int CoinsHeld => ref silverCount;

    /// <summary>Occupied cells of the bag, as <c>updateCount</c> last counted them.</summary>
    public int bag_count;

    /// <summary>Of the bag.</summary>
    public ref int CellsInUse => ref bag_count;

    /// <summary>Occupied cells of the store room, likewise.</summary>
    public int store_count;

    /// <summary>The stones that were chosen last to be merged.</summary>
    public List<CollectObj> one_key_stone_result_list = [];
}
