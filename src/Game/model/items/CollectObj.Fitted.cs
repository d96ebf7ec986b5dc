using System.Text.Json.Serialization;

namespace EmberWilds;

public partial class CollectObj
{
    public int myRockHasByUseCount,
        myStoneHasByUseCount;

    [JsonIgnore]
    public ref int GemCountInSockets => ref myRockHasByUseCount;

    [JsonIgnore]
    public ref int StoneCountInSockets => ref myStoneHasByUseCount;

    public CollectObj? hasStone,
        hasStone_2;

    [JsonIgnore]
    public ref CollectObj? FirstStone => ref hasStone;

    [JsonIgnore]
    public ref CollectObj? SecondStone => ref hasStone_2;

    /// <summary>The <see cref="OwnKey"/>s of the two accessories, as the saved record names them.</summary>
    public string hasStoneLocalKey = "",
        hasStoneLocalKey_2 = "";

    [JsonIgnore]
    public ref string FirstStoneOwnKey => ref hasStoneLocalKey;

    [JsonIgnore]
    public ref string SecondStoneOwnKey => ref hasStoneLocalKey_2;

    public CollectObj?[] hasRockList = new CollectObj?[3];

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

    /// <summary>Which variant of each gem affix the piece has, from 1.</summary>
    public int[] rockEpicIdArr = [1, 1, 1, 1, 1];

    /// <inheritdoc cref="rockEpicIdArr"/>
    [JsonIgnore]
    public ref int[] GemAffixVariants => ref rockEpicIdArr;

    public List<GDERockEpicRootData> rockEpicList = [];

    [JsonIgnore]
    public ref List<GDERockEpicRootData> ActiveGemAffixes => ref rockEpicList;

    /// <summary>The <see cref="CoreKind"/> of each affix that breakthroughs give to a core.</summary>
    public int[] myCoreBreakEpicIdArr = [1, 1, 1, 1, 1];

    /// <inheritdoc cref="myCoreBreakEpicIdArr"/>
    [JsonIgnore]
    public ref int[] CoreAffixKinds => ref myCoreBreakEpicIdArr;

    public List<GDECoreRootData> myCoreBreakEpicList = [];

    [JsonIgnore]
    public ref List<GDECoreRootData> CoreAffixes => ref myCoreBreakEpicList;

    /// <summary>The variant of each affix that an accessory gets by breakthroughs, counted from 1.</summary>
    public int[] myStoneEpicIdArr = [1, 1, 1, 1, 1];

    /// <inheritdoc cref="myStoneEpicIdArr"/>
    [JsonIgnore]
    public ref int[] StoneAffixVariants => ref myStoneEpicIdArr;

    public List<GDERockEpicRootData> myStoneEpicList = [];

    [JsonIgnore]
    public ref List<GDERockEpicRootData> StoneAffixes => ref myStoneEpicList;
}
