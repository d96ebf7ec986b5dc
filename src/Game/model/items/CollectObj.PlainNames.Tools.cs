using System.Text.Json.Serialization;

namespace EmberWilds;

// Plain names for tools, kits, mech parts and wings
public partial class CollectObj
{
    [JsonIgnore]
    public ref int MechPartLevel => ref ji_jia_level;

    /// <summary>How often the part was raised by a break.</summary>
    [JsonIgnore]
    public ref int MechPartStep => ref ji_jia_step;

    [JsonIgnore]
    public ref int MechPartExperience => ref myJiJiaExp;

    /// <inheritdoc cref="myJiJiaHasByUse"/>
    [JsonIgnore]
    public ref bool IsInMech => ref myJiJiaHasByUse;

    /// <summary>What a device does at its level; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? BodyToolRecord => ref myBodyToolBase;

    /// <summary>What a kit does at its level; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? KitRecord => ref myKitBase;

    /// <inheritdoc cref="myBodyToolHasByUse"/>
    [JsonIgnore]
    public ref bool IsBodyToolFitted => ref myBodyToolHasByUse;

    /// <inheritdoc cref="myKitHasByUse"/>
    [JsonIgnore]
    public ref bool IsKitFitted => ref myKitHasByUse;

    /// <inheritdoc cref="myCoreHasByUse"/>
    [JsonIgnore]
    public ref bool IsCoreFitted => ref myCoreHasByUse;

    /// <inheritdoc cref="myWingHasByUse"/>
    [JsonIgnore]
    public ref bool IsWingFitted => ref myWingHasByUse;

    [JsonIgnore]
    public ref int BodyToolExperience => ref myBodyToolExp;

    [JsonIgnore]
    public ref int KitExperience => ref myKitExp;

    [JsonIgnore]
    public ref int WingExperience => ref myWingExp;

    /// <summary>What the level of a part of the mech asks for; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? MechPartLevelRecord => ref myJiJiaExpBase;

    /// <summary>What a wing's level asks for; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? WingLevelRecord => ref myWingExpBase;
}
