using System.Text.Json.Serialization;

namespace EmberWilds;

// What lies in the item's sockets, and the affixes that it wakes
public partial class CollectObj
{
    /// <summary>How many pieces of a stack of gems or accessories sit in sockets.</summary>
    public int myRockHasByUseCount,
        myStoneHasByUseCount;

    /// <summary>How many pieces of this stack of gems sit in the sockets of gear.</summary>
    [JsonIgnore]
    public ref int GemCountInSockets => ref myRockHasByUseCount;

    /// <summary>How many pieces of this stack of accessories sit in the sockets of gear.</summary>
    [JsonIgnore]
    public ref int StoneCountInSockets => ref myStoneHasByUseCount;

    /// <summary>Its two sockets for stones.</summary>
    public CollectObj? hasStone,
        hasStone_2;

    /// <inheritdoc cref="hasStone"/>
    [JsonIgnore]
    public ref CollectObj? FirstStone => ref hasStone;

    /// <inheritdoc cref="hasStone_2"/>
    [JsonIgnore]
    public ref CollectObj? SecondStone => ref hasStone_2;

    /// <summary>What lies in them, as the saved record names it.</summary>
    public string hasStoneLocalKey = "",
        hasStoneLocalKey_2 = "";

    /// <inheritdoc cref="hasStoneLocalKey"/>
    [JsonIgnore]
    public ref string FirstStoneOwnKey => ref hasStoneLocalKey;

    /// <inheritdoc cref="hasStoneLocalKey_2"/>
    [JsonIgnore]
    public ref string SecondStoneOwnKey => ref hasStoneLocalKey_2;

    /// <summary>Its three sockets for gems.</summary>
    public CollectObj?[] hasRockList = new CollectObj?[3];

    /// <inheritdoc cref="hasRockList"/>
    [JsonIgnore]
    public ref CollectObj?[] Gems => ref hasRockList;

    /// <inheritdoc cref="GemKeys"/>
    public string[] hasRockLocalKey = [Noted.None, Noted.None, Noted.None];

    /// <summary>What lies in its sockets for gems: the gem's <see cref="OwnKey"/>, "@" and its <see cref="Key"/>, or <see cref="Noted.None"/>.</summary>
    [JsonIgnore]
    public ref string[] GemKeys => ref hasRockLocalKey;

    /// <summary>Which variant each of the affixes is that gems wake in this piece, from 1.</summary>
    public int[] rockEpicIdArr = [1, 1, 1, 1, 1];

    /// <summary>Which variant each of the affixes is that gems wake in this piece, from 1.</summary>
    [JsonIgnore]
    public ref int[] GemAffixVariants => ref rockEpicIdArr;

    /// <summary>The records of the affixes that its gems have woken.</summary>
    public List<GDERockEpicRootData> rockEpicList = [];

    /// <inheritdoc cref="rockEpicList"/>
    [JsonIgnore]
    public ref List<GDERockEpicRootData> ActiveGemAffixes => ref rockEpicList;

    /// <summary>A <see cref="CoreKind"/> for each affix that breaks bring to a core.</summary>
    public int[] myCoreBreakEpicIdArr = [1, 1, 1, 1, 1];

    /// <summary>A <see cref="CoreKind"/> for each affix that breaks bring to a core.</summary>
    [JsonIgnore]
    public ref int[] CoreAffixKinds => ref myCoreBreakEpicIdArr;

    /// <summary>The records of a core's affixes that act.</summary>
    public List<GDECoreRootData> myCoreBreakEpicList = [];

    /// <inheritdoc cref="myCoreBreakEpicList"/>
    [JsonIgnore]
    public ref List<GDECoreRootData> CoreAffixes => ref myCoreBreakEpicList;

    /// <summary>Which variant each of the affixes is that breaks bring to an accessory, from 1.</summary>
    public int[] myStoneEpicIdArr = [1, 1, 1, 1, 1];

    /// <summary>Which variant each of the affixes is that breaks bring to an accessory, from 1.</summary>
    [JsonIgnore]
    public ref int[] StoneAffixVariants => ref myStoneEpicIdArr;

    /// <summary>The records of an accessory's affixes that act.</summary>
    public List<GDERockEpicRootData> myStoneEpicList = [];

    /// <inheritdoc cref="myStoneEpicList"/>
    [JsonIgnore]
    public ref List<GDERockEpicRootData> StoneAffixes => ref myStoneEpicList;
}
