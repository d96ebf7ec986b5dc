using System.Text.Json.Serialization;

namespace EmberWilds;

// Code says these for fields whose given names speak Chinese, or of something else than they hold.
// The reader of the server's offers, which are things, too, has no use for them
public partial class CollectObj
{
    /// <summary>That shows the item now, in the bag or in another window.</summary>
    [JsonIgnore]
    public ref SceneObject? Cell => ref myPb;

    /// <summary>For a pet: it is in one of the four slots, also when it only helps there.</summary>
    [JsonIgnore]
    public ref bool IsWorn => ref is_equip_ing;

    /// <summary>Its number; 0 = it belongs to none.</summary>
    [JsonIgnore]
    public ref int GearSet => ref eq_group_type;

    /// <summary>The set of gear that it belongs to; null = none.</summary>
    [JsonIgnore]
    public ref GDEEqGroupRootData? GearSetRecord => ref eqGroupRoot;

    /// <inheritdoc cref="curMingzhongRate"/>
    [JsonIgnore]
    public ref float HitRate => ref curMingzhongRate;

    /// <inheritdoc cref="curShanbiRate"/>
    [JsonIgnore]
    public ref float DodgeRate => ref curShanbiRate;

    [JsonIgnore]
    public ref int MechPartLevel => ref ji_jia_level;

    /// <summary>The share of its full values that an orange piece has; 0 = all of them, and below 0 until the player is told of it.</summary>
    [JsonIgnore]
    public ref float OrangeQuality => ref orange_bad_rate;

    /// <summary>The share of its full values that a red piece has; 0 = all of them.</summary>
    [JsonIgnore]
    public ref float RedQuality => ref red_bad_rate;

    /// <summary>How often the part was raised by a break.</summary>
    [JsonIgnore]
    public ref int MechPartStep => ref ji_jia_step;

    [JsonIgnore]
    public ref int MechPartExperience => ref myJiJiaExp;

    /// <inheritdoc cref="myJiJiaHasByUse"/>
    [JsonIgnore]
    public ref bool IsInMech => ref myJiJiaHasByUse;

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

    /// <summary>Another core whose effect this one has, too; null = none.</summary>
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

    /// <summary>Something more that a part of the mech does; null = none.</summary>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn1 => ref hasJiJiaBase1;

    /// <inheritdoc cref="AddOn1"/>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn2 => ref hasJiJiaBase2;

    /// <inheritdoc cref="AddOn1"/>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn3 => ref hasJiJiaBase3;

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

    /// <summary>Its own copy of its row in the table of items: affixes that were rolled, and shown texts, are written into it.</summary>
    [JsonIgnore]
    public ref GDEItemRootData Record => ref baseData;

    /// <summary>That of its row in the table of items, such as "other2".</summary>
    [JsonIgnore]
    [ItemKey]
    public ref string Key => ref data_key;

    /// <summary>No other thing of this save has it; "" for plain stacks.</summary>
    [JsonIgnore]
    public ref string OwnKey => ref local_key;

    /// <summary>He keeps it: it isn't dismantled, nor used up for another.</summary>
    [JsonIgnore]
    public ref bool IsLocked => ref isLock;

    /// <inheritdoc cref="curAtk"/>
    [JsonIgnore]
    public ref int Attack => ref curAtk;

    /// <inheritdoc cref="curHp"/>
    [JsonIgnore]
    public ref int Health => ref curHp;

    /// <inheritdoc cref="curDef"/>
    [JsonIgnore]
    public ref int Defence => ref curDef;

    /// <summary>Without any bonus, as the other bare values. A worn pet's has grown with its level already; what a mech part or a wing gains by its level comes on top.</summary>
    [JsonIgnore]
    public ref int BareAttack => ref initAtk;

    /// <inheritdoc cref="initHp"/>
    [JsonIgnore]
    public ref int BareHealth => ref initHp;

    /// <inheritdoc cref="initDef"/>
    [JsonIgnore]
    public ref int BareDefence => ref initDef;

    /// <inheritdoc cref="initCrticalRate"/>
    [JsonIgnore]
    public ref float BareCriticalRate => ref initCrticalRate;

    /// <inheritdoc cref="initMingzhongRate"/>
    [JsonIgnore]
    public ref float BareHitRate => ref initMingzhongRate;

    /// <inheritdoc cref="curCrticalRate"/>
    [JsonIgnore]
    public ref float CriticalRate => ref curCrticalRate;

    /// <inheritdoc cref="curCrticalDamageRate"/>
    [JsonIgnore]
    public ref float CriticalDamageRate => ref curCrticalDamageRate;

    /// <summary>How often an accessory was raised by a break.</summary>
    [JsonIgnore]
    public ref int StarsOfAccessory => ref stone_break_lv;

    /// <summary>How often a core was raised by a break.</summary>
    [JsonIgnore]
    public ref int StarsOfCore => ref core_break_lv;

    [JsonIgnore]
    public ref int PetStars => ref pet_star;

    /// <summary>A <see cref="PetForm"/>.</summary>
    [JsonIgnore]
    public ref int FormOfPet => ref petChangeType;

    /// <summary>Visitors of the shelter see it.</summary>
    [JsonIgnore]
    public ref bool IsPetOnShow => ref isPetShow;

    [JsonIgnore]
    public ref List<GDEPetSkillRootData> PetSkills => ref hasPetSkillList;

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

    /// <summary>A <see cref="CoreKind"/> for each affix that breaks bring to a core.</summary>
    [JsonIgnore]
    public ref int[] CoreAffixKinds => ref myCoreBreakEpicIdArr;

    /// <inheritdoc cref="myCoreBreakEpicList"/>
    [JsonIgnore]
    public ref List<GDECoreRootData> CoreAffixes => ref myCoreBreakEpicList;

    /// <inheritdoc cref="eq_make_step"/>
    [JsonIgnore]
    public ref int TimesRebuilt => ref eq_make_step;

    /// <summary>By him rather than by a follower.</summary>
    [JsonIgnore]
    public ref bool IsWornByPlayer => ref is_eq_by_player;

    /// <inheritdoc cref="hasStoneLocalKey"/>
    [JsonIgnore]
    public ref string FirstStoneOwnKey => ref hasStoneLocalKey;

    /// <inheritdoc cref="hasStoneLocalKey_2"/>
    [JsonIgnore]
    public ref string SecondStoneOwnKey => ref hasStoneLocalKey_2;

    /// <summary>What lies in its sockets for gems: the gem's <see cref="OwnKey"/>, "@" and its <see cref="Key"/>, or <see cref="Noted.None"/>.</summary>
    [JsonIgnore]
    public ref string[] GemKeys => ref hasRockLocalKey;

    /// <summary>The one in which it is worth something.</summary>
    [JsonIgnore]
    public ref int SeasonOfToken => ref use_in_season_no;

    /// <summary>The level in the name of a <see cref="ItemKind.LevelledBooster"/>, as in "60级攻击加强器"; nothing else depends on it.</summary>
    [JsonIgnore]
    public ref int LevelOfBooster => ref use_in_level_for_gem;

    [JsonIgnore]
    public ref int BodyToolExperience => ref myBodyToolExp;

    [JsonIgnore]
    public ref int KitExperience => ref myKitExp;

    [JsonIgnore]
    public ref int WingExperience => ref myWingExp;

    /// <summary>What the level of a part of the mech asks for; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? MechPartLevelRecord => ref myJiJiaExpBase;

    /// <summary>What the level of a wing asks for; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? WingLevelRecord => ref myWingExpBase;

    /// <summary>That of its last save or load.</summary>
    [JsonIgnore]
    public ref string SavedText => ref save_str;

    /// <inheritdoc cref="initEpicP"/>
    public void FindAffixRecords() => initEpicP();

    /// <inheritdoc cref="initCrticalDamageRate"/>
    [JsonIgnore]
    public ref float BareCriticalDamageRate => ref initCrticalDamageRate;

    /// <inheritdoc cref="initShanbiRate"/>
    [JsonIgnore]
    public ref float BareDodgeRate => ref initShanbiRate;

    /// <inheritdoc cref="initColString"/>
    public void RewriteTexts(bool asPinkStone = false) => initColString(asPinkStone);

    /// <inheritdoc cref="addStone"/>
    public void PutIntoFirstSocket(CollectObj stone) => addStone(stone);

    /// <inheritdoc cref="addStone_2"/>
    public void PutIntoSecondSocket(CollectObj stone) => addStone_2(stone);
}
