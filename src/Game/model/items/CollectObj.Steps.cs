namespace EmberWilds;

// Levels and steps by kind. A step is how often the thing was raised by a break
public partial class CollectObj
{
    public int ji_jia_level,
        ji_jia_step;

    /// <summary>How often an accessory was raised by a break.</summary>
    public int stone_break_lv;

    /// <summary>How often a core was raised by a break.</summary>
    public int core_break_lv;

    /// <summary>Of a wing of the mech.</summary>
    public int wing_level;

    /// <summary>How often a wing was raised by a break.</summary>
    public int wing_step;

    /// <summary>How often it was rebuilt.</summary>
    public int eq_make_step;
    public int pet_star;
    public int myBodyToolExp;

    /// <summary>How often a device was raised by a break.</summary>
    public int body_tool_step;
    public int myKitExp;

    /// <summary>How often a kit was raised by a break.</summary>
    public int kit_step;
    public int myJiJiaExp,
        myWingExp;

    /// <summary>Number of the equipment set; 0 = none.</summary>
    public int eq_group_type;
    public GDEEqGroupRootData? eqGroupRoot;
}
