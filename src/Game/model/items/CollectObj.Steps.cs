/*
 * Holds the counters for an item's growth: levels, breakthroughs, stars and experience for each
 * kind of item. The properties return references to the fields, so both names stand for one value
 * and can't drift apart. JsonIgnore keeps the second name out of JSON.
 */
using System.Text.Json.Serialization;

namespace EmberWilds;

// A "step" is a breakthrough
public partial class CollectObj
{
    /// <summary>
    /// From level 1 on, UpdateStat adds the growth of mech parts and no longer looks at wing_level.
    /// </summary>
    public int ji_jia_level,
        ji_jia_step;

    [JsonIgnore]
    public ref int MechPartLevel => ref ji_jia_level;

    [JsonIgnore]
    public ref int MechPartStep => ref ji_jia_step;

    /// <summary>
    /// Picks the entry of const_stone_break_rate_arr by which WriteStone raises both numbers of an
    /// accessory.
    /// </summary>
    public int stone_break_lv;

    [JsonIgnore]
    public ref int StarsOfAccessory => ref stone_break_lv;

    public int core_break_lv;

    [JsonIgnore]
    public ref int StarsOfCore => ref core_break_lv;

    public int wing_level;

    public int wing_step;

    public int eq_make_step;

    [JsonIgnore]
    public ref int TimesRebuilt => ref eq_make_step;

    /// <summary>
    /// Picks the entry of const_pet_star_up_rate_arr that equipPUpValInt adds to the other bonus
    /// rates.
    /// </summary>
    public int pet_star;

    [JsonIgnore]
    public ref int PetStars => ref pet_star;

    public int myBodyToolExp;

    [JsonIgnore]
    public ref int BodyToolExperience => ref myBodyToolExp;

    public int body_tool_step;
    public int myKitExp;

    [JsonIgnore]
    public ref int KitExperience => ref myKitExp;

    public int kit_step;
    public int myJiJiaExp,
        myWingExp;

    [JsonIgnore]
    public ref int MechPartExperience => ref myJiJiaExp;

    [JsonIgnore]
    public ref int WingExperience => ref myWingExp;

    /// <summary>The number of the equipment set to which the piece belongs; 0 = none.</summary>
    public int eq_group_type;

    /// <inheritdoc cref="eq_group_type"/>
    [JsonIgnore]
    public ref int GearSet => ref eq_group_type;

    /// <summary>
    /// The constructor looks this up only for weapons and equipment with a set number other than 0;
    /// otherwise it stays null.
    /// </summary>
    public GDEEqGroupRootData? eqGroupRoot;

    [JsonIgnore]
    public ref GDEEqGroupRootData? GearSetRecord => ref eqGroupRoot;
}
