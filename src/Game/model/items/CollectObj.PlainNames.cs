using System.Text.Json.Serialization;

namespace EmberWilds;

// Code says these for fields whose given names speak Chinese, or of something else than they hold.
// The reader of the server's offers, which are things, too, has no use for them
public partial class CollectObj
{
    /// <summary>That shows the item now, in the bag or in another window.</summary>
    [JsonIgnore]
    public ref SceneObject? Cell => ref myPb;

    /// <summary>Or in the field, as a pet.</summary>
    [JsonIgnore]
    public ref bool IsWorn => ref is_equip_ing;

    [JsonIgnore]
    public ref int GearSet => ref eq_group_type;

    [JsonIgnore]
    public ref GDEEqGroupRootData? GearSetRecord => ref eqGroupRoot;

    [JsonIgnore]
    public ref float HitRate => ref curMingzhongRate;

    [JsonIgnore]
    public ref float DodgeRate => ref curShanbiRate;

    [JsonIgnore]
    public ref int MechPartLevel => ref ji_jia_level;

    [JsonIgnore]
    public ref float SpreadOfOrange => ref orange_bad_rate;

    [JsonIgnore]
    public ref float SpreadOfRed => ref red_bad_rate;

    [JsonIgnore]
    public ref int MechPartStep => ref ji_jia_step;

    [JsonIgnore]
    public ref int MechExperience => ref myJiJiaExp;

    [JsonIgnore]
    public ref bool IsInMech => ref myJiJiaHasByUse;

    [JsonIgnore]
    public ref GDEEquipRootData? EquipRecord => ref hasEquipBase;

    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix1 => ref hasEpicBase1;

    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix2 => ref hasEpicBase2;

    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix3 => ref hasEpicBase3;

    [JsonIgnore]
    public ref GDEEquipEpicRootData? SuperAffix1 => ref hasSuperEpicBase1;

    [JsonIgnore]
    public ref GDEEquipEpicRootData? SuperAffix2 => ref hasSuperEpicBase2;

    [JsonIgnore]
    public ref GDEStoneRootData? StoneRecord => ref myStoneBase;

    [JsonIgnore]
    public ref GDECoreRootData? CoreRecord => ref myCoreBase;

    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore1 => ref hasCoreBase1;

    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore2 => ref hasCoreBase2;

    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore3 => ref hasCoreBase3;

    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore4 => ref hasCoreBase4;

    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn1 => ref hasJiJiaBase1;

    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn2 => ref hasJiJiaBase2;

    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn3 => ref hasJiJiaBase3;

    [JsonIgnore]
    public ref GDEBodyToolRootData? BodyToolRecord => ref myBodyToolBase;

    [JsonIgnore]
    public ref GDEBodyToolRootData? KitRecord => ref myKitBase;

    [JsonIgnore]
    public ref bool IsBodyToolFitted => ref myBodyToolHasByUse;

    [JsonIgnore]
    public ref bool IsKitFitted => ref myKitHasByUse;

    [JsonIgnore]
    public ref bool IsCoreFitted => ref myCoreHasByUse;

    [JsonIgnore]
    public ref bool IsWingFitted => ref myWingHasByUse;

    [JsonIgnore]
    public ref int TimesGemSocketed => ref myRockHasByUseCount;

    [JsonIgnore]
    public ref int TimesStoneSocketed => ref myStoneHasByUseCount;

    [JsonIgnore]
    public ref CollectObj? FirstStone => ref hasStone;

    [JsonIgnore]
    public ref CollectObj? SecondStone => ref hasStone_2;

    [JsonIgnore]
    public ref CollectObj?[] Gems => ref hasRockList;
}
