using System.Text.Json.Serialization;

namespace EmberWilds;

// Code says these for fields whose given names speak Chinese, or of something else than they hold.
// The reader of the server's offers, which are things, too, has no use for them
public partial class CollectObj
{
    /// <summary>Shows the item now, in the bag or in another window.</summary>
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

    /// <summary>The share of its full values that an orange piece has; 0 = all of them, and below 0 until the player is told of it.</summary>
    [JsonIgnore]
    public ref float OrangeQuality => ref orange_bad_rate;

    /// <summary>The share of its full values that a red piece has; 0 = all of them.</summary>
    [JsonIgnore]
    public ref float RedQuality => ref red_bad_rate;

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

    /// <summary>He keeps it: it isn't dismantled or used up for another.</summary>
    [JsonIgnore]
    public ref bool IsLocked => ref isLock;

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

    /// <summary>The one in which it is worth something.</summary>
    [JsonIgnore]
    public ref int SeasonOfToken => ref use_in_season_no;

    /// <summary>The level in the name of a <see cref="ItemKind.LevelledBooster"/>, as in "60级攻击加强器"; nothing else depends on it.</summary>
    [JsonIgnore]
    public ref int LevelOfBooster => ref use_in_level_for_gem;

    /// <summary>That of its last save or load.</summary>
    [JsonIgnore]
    public ref string SavedText => ref save_str;

    /// <inheritdoc cref="initEpicP"/>
    public void FindAffixRecords() => initEpicP();

    /// <inheritdoc cref="initColString"/>
    public void RewriteTexts(bool asPinkStone = false) => initColString(asPinkStone);
}
