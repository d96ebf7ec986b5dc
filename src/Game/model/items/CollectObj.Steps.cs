using System.Text.Json.Serialization;

namespace EmberWilds;

// Levels and steps by kind. A step is how often the thing was raised by a break
public partial class CollectObj
{
    public int ji_jia_level,
        ji_jia_step;

    [JsonIgnore]
    public ref int MechPartLevel => ref ji_jia_level;

    /// <summary>How often the part was raised by a break.</summary>
    [JsonIgnore]
    public ref int MechPartStep => ref ji_jia_step;

    /// <summary>How often an accessory was raised by a break.</summary>
    public int stone_break_lv;

    /// <summary>How often an accessory was raised by a break.</summary>
    [JsonIgnore]
    public ref int StarsOfAccessory => ref stone_break_lv;

    /// <summary>How often a core was raised by a break.</summary>
    public int core_break_lv;

    /// <summary>How often a core was raised by a break.</summary>
    [JsonIgnore]
    public ref int StarsOfCore => ref core_break_lv;

    /// <summary>Of a wing of the mech.</summary>
    public int wing_level;

    /// <summary>How often a wing was raised by a break.</summary>
    public int wing_step;

    /// <summary>How often it was rebuilt.</summary>
    public int eq_make_step;

    /// <inheritdoc cref="eq_make_step"/>
    [JsonIgnore]
    public ref int TimesRebuilt => ref eq_make_step;

    public int pet_star;

    [JsonIgnore]
    public ref int PetStars => ref pet_star;

    public int myBodyToolExp;

    [JsonIgnore]
    public ref int BodyToolExperience => ref myBodyToolExp;

    /// <summary>How often a device was raised by a break.</summary>
    public int body_tool_step;
    public int myKitExp;

    [JsonIgnore]
    public ref int KitExperience => ref myKitExp;

    /// <summary>How often a kit was raised by a break.</summary>
    public int kit_step;
    public int myJiJiaExp,
        myWingExp;

    [JsonIgnore]
    public ref int MechPartExperience => ref myJiJiaExp;

    [JsonIgnore]
    public ref int WingExperience => ref myWingExp;

    /// <summary>Number of the equipment set; 0 = none.</summary>
    public int eq_group_type;

    /// <summary>Its number; 0 = it belongs to none.</summary>
    [JsonIgnore]
    public ref int GearSet => ref eq_group_type;

    public GDEEqGroupRootData? eqGroupRoot;

    /// <summary>The set of gear that it belongs to; null = none.</summary>
    [JsonIgnore]
    public ref GDEEqGroupRootData? GearSetRecord => ref eqGroupRoot;
}
