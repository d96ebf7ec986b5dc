namespace EmberWilds;

// What lies in the item's sockets, and the affixes that it wakes
public partial class CollectObj
{
    /// <summary>How many pieces of a stack of gems or accessories sit in sockets.</summary>
    public int myRockHasByUseCount,
        myStoneHasByUseCount;

    /// <summary>Its two sockets for stones.</summary>
    public CollectObj? hasStone,
        hasStone_2;

    /// <summary>What lies in them, as the saved record names it.</summary>
    public string hasStoneLocalKey = "",
        hasStoneLocalKey_2 = "";

    /// <summary>Its three sockets for gems.</summary>
    public CollectObj?[] hasRockList = new CollectObj?[3];

    /// <inheritdoc cref="GemKeys"/>
    public string[] hasRockLocalKey = [Noted.None, Noted.None, Noted.None];

    /// <summary>Which variant each of the affixes is that gems wake in this piece, from 1.</summary>
    public int[] rockEpicIdArr = [1, 1, 1, 1, 1];

    /// <summary>The records of the affixes that its gems have woken.</summary>
    public List<GDERockEpicRootData> rockEpicList = [];

    /// <summary>A <see cref="CoreKind"/> for each affix that breaks bring to a core.</summary>
    public int[] myCoreBreakEpicIdArr = [1, 1, 1, 1, 1];

    /// <summary>The records of a core's affixes that act.</summary>
    public List<GDECoreRootData> myCoreBreakEpicList = [];

    /// <summary>Which variant each of the affixes is that breaks bring to an accessory, from 1.</summary>
    public int[] myStoneEpicIdArr = [1, 1, 1, 1, 1];

    /// <summary>The records of an accessory's affixes that act.</summary>
    public List<GDERockEpicRootData> myStoneEpicList = [];
}
