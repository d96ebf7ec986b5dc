using System.Text.Json.Serialization;

namespace EmberWilds;

// Plain names for the records that tell what an item does: affixes, absorbed cores, a mech part's add-ons
public partial class CollectObj
{
    /// <summary>Its values and where it is worn; null for a thing that nobody wears.</summary>
    [JsonIgnore]
    public ref GDEEquipRootData? EquipRecord => ref hasEquipBase;

    /// <summary>One of its ordinary affixes; null = none.</summary>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix1 => ref hasEpicBase1;

    /// <inheritdoc cref="Affix1"/>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix2 => ref hasEpicBase2;

    /// <inheritdoc cref="Affix1"/>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix3 => ref hasEpicBase3;

    /// <summary>An affix that fires on a hit now and then; null = none.</summary>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? SuperAffix1 => ref hasSuperEpicBase1;

    /// <inheritdoc cref="SuperAffix1"/>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? SuperAffix2 => ref hasSuperEpicBase2;

    /// <summary>What it does as an accessory; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEStoneRootData? StoneRecord => ref myStoneBase;

    /// <summary>What it does as a core; null for anything else.</summary>
    [JsonIgnore]
    public ref GDECoreRootData? CoreRecord => ref myCoreBase;

    /// <summary>Another core whose effect this also has; null = none.</summary>
    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore1 => ref hasCoreBase1;

    /// <inheritdoc cref="AbsorbedCore1"/>
    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore2 => ref hasCoreBase2;

    /// <inheritdoc cref="AbsorbedCore1"/>
    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore3 => ref hasCoreBase3;

    /// <inheritdoc cref="AbsorbedCore1"/>
    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore4 => ref hasCoreBase4;

    /// <summary>Something more that a mech part does; null = none.</summary>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn1 => ref hasJiJiaBase1;

    /// <inheritdoc cref="AddOn1"/>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn2 => ref hasJiJiaBase2;

    /// <inheritdoc cref="AddOn1"/>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn3 => ref hasJiJiaBase3;
}
