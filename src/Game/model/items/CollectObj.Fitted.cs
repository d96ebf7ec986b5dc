using System.Text.Json.Serialization;

namespace EmberWilds;

// The accessories and gems in the item's sockets, and the affixes that they activate
public partial class CollectObj
{
    /// <summary>How many pieces of this stack of gems or accessories sit in sockets.</summary>
    public int myRockHasByUseCount,
        myStoneHasByUseCount;

    /// <summary>How many pieces of this stack of gems sit in the sockets of gear.</summary>
    [JsonIgnore]
    public ref int GemCountInSockets => ref myRockHasByUseCount;

    /// <summary>How many pieces of this stack of accessories sit in the sockets of gear.</summary>
    [JsonIgnore]
    public ref int StoneCountInSockets => ref myStoneHasByUseCount;

    /// <summary>The accessories in the item's two sockets; null for an empty socket.</summary>
    public CollectObj? hasStone,
        hasStone_2;

    /// <summary>The accessory in the first socket; null if it is empty.</summary>
    [JsonIgnore]
    public ref CollectObj? FirstStone => ref hasStone;

    /// <summary>The accessory in the second socket; null if it is empty.</summary>
    [JsonIgnore]
    public ref CollectObj? SecondStone => ref hasStone_2;

    /// <summary>The <see cref="OwnKey"/>s of the two accessories, as the saved record names them.</summary>
    public string hasStoneLocalKey = "",
        hasStoneLocalKey_2 = "";

    /// <summary>The <see cref="OwnKey"/> of the accessory in the first socket, as the saved record names it.</summary>
    [JsonIgnore]
    public ref string FirstStoneOwnKey => ref hasStoneLocalKey;

    /// <summary>The <see cref="OwnKey"/> of the accessory in the second socket, as the saved record names it.</summary>
    [JsonIgnore]
    public ref string SecondStoneOwnKey => ref hasStoneLocalKey_2;

    /// <summary>The gems in the item's three sockets for gems; null for an empty socket.</summary>
    public CollectObj?[] hasRockList = new CollectObj?[3];

    /// <inheritdoc cref="hasRockList"/>
    [JsonIgnore]
    public ref CollectObj?[] Gems => ref hasRockList;

    /// <inheritdoc cref="GemKeys"/>
    public string[] hasRockLocalKey = [Noted.None, Noted.None, Noted.None];

    /// <summary>
    /// The gems in the sockets as the saved record names them: the gem's <see cref="OwnKey"/>, "@" and its <see cref="Key"/>, or
    /// <see cref="Noted.None"/>.
    /// </summary>
    [JsonIgnore]
    public ref string[] GemKeys => ref hasRockLocalKey;

    /// <summary>Which variant of each gem affix the piece has, from 1. Gems activate the affixes.</summary>
    public int[] rockEpicIdArr = [1, 1, 1, 1, 1];

    /// <inheritdoc cref="rockEpicIdArr"/>
    [JsonIgnore]
    public ref int[] GemAffixVariants => ref rockEpicIdArr;

    /// <summary>The records of the affixes that the gems have activated.</summary>
    public List<GDERockEpicRootData> rockEpicList = [];

    /// <inheritdoc cref="rockEpicList"/>
    [JsonIgnore]
    public ref List<GDERockEpicRootData> ActiveGemAffixes => ref rockEpicList;

    /// <summary>The <see cref="CoreKind"/> of each affix that breakthroughs give to a core.</summary>
    public int[] myCoreBreakEpicIdArr = [1, 1, 1, 1, 1];

    /// <inheritdoc cref="myCoreBreakEpicIdArr"/>
    [JsonIgnore]
    public ref int[] CoreAffixKinds => ref myCoreBreakEpicIdArr;

    /// <summary>The records of the affixes that breakthroughs have given to this core.</summary>
    public List<GDECoreRootData> myCoreBreakEpicList = [];

    /// <inheritdoc cref="myCoreBreakEpicList"/>
    [JsonIgnore]
    public ref List<GDECoreRootData> CoreAffixes => ref myCoreBreakEpicList;

    /// <summary>The variant of each affix that an accessory gets by breakthroughs, counted from 1.</summary>
    public int[] myStoneEpicIdArr = [1, 1, 1, 1, 1];

    /// <inheritdoc cref="myStoneEpicIdArr"/>
    [JsonIgnore]
    public ref int[] StoneAffixVariants => ref myStoneEpicIdArr;

    /// <summary>The records of the affixes that breakthroughs have given to this accessory.</summary>
    public List<GDERockEpicRootData> myStoneEpicList = [];

    /// <inheritdoc cref="myStoneEpicList"/>
    [JsonIgnore]
    public ref List<GDERockEpicRootData> StoneAffixes => ref myStoneEpicList;
}
