using System.Text.Json.Serialization;

namespace EmberWilds;

// Plain names for what lies in an item's sockets
public partial class CollectObj
{
    /// <summary>How many pieces of this stack of gems sit in the sockets of gear.</summary>
    [JsonIgnore]
    public ref int GemCountInSockets => ref myRockHasByUseCount;

    /// <summary>How many pieces of this stack of accessories sit in the sockets of gear.</summary>
    [JsonIgnore]
    public ref int StoneCountInSockets => ref myStoneHasByUseCount;

    /// <inheritdoc cref="hasStone"/>
    [JsonIgnore]
    public ref CollectObj? FirstStone => ref hasStone;

    /// <inheritdoc cref="hasStone_2"/>
    [JsonIgnore]
    public ref CollectObj? SecondStone => ref hasStone_2;

    /// <inheritdoc cref="hasRockList"/>
    [JsonIgnore]
    public ref CollectObj?[] Gems => ref hasRockList;

    /// <summary>Which variant each of the affixes is that gems wake in this piece, from 1.</summary>
    [JsonIgnore]
    public ref int[] GemAffixVariants => ref rockEpicIdArr;

    /// <inheritdoc cref="rockEpicList"/>
    [JsonIgnore]
    public ref List<GDERockEpicRootData> ActiveGemAffixes => ref rockEpicList;

    /// <summary>Which variant each of the affixes is that breaks bring to an accessory, from 1.</summary>
    [JsonIgnore]
    public ref int[] StoneAffixVariants => ref myStoneEpicIdArr;

    /// <inheritdoc cref="myStoneEpicList"/>
    [JsonIgnore]
    public ref List<GDERockEpicRootData> StoneAffixes => ref myStoneEpicList;

    /// <inheritdoc cref="hasStoneLocalKey"/>
    [JsonIgnore]
    public ref string FirstStoneOwnKey => ref hasStoneLocalKey;

    /// <inheritdoc cref="hasStoneLocalKey_2"/>
    [JsonIgnore]
    public ref string SecondStoneOwnKey => ref hasStoneLocalKey_2;

    /// <summary>What lies in its sockets for gems: the gem's <see cref="OwnKey"/>, "@" and its <see cref="Key"/>, or <see cref="Noted.None"/>.</summary>
    [JsonIgnore]
    public ref string[] GemKeys => ref hasRockLocalKey;

    /// <inheritdoc cref="addStone"/>
    public void PutIntoFirstSocket(CollectObj stone) => addStone(stone);

    /// <inheritdoc cref="addStone_2"/>
    public void PutIntoSecondSocket(CollectObj stone) => addStone_2(stone);
}
