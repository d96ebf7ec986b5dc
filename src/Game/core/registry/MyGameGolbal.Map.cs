namespace EmberWilds;

// The current map
public static partial class MyGameGolbal
{
    /// <summary>Fog of the current area.</summary>
    public static SceneObject? curAreaFog;

    /// <summary>Current building group and whether one is set.</summary>
    public static GroupBuildReset? curGroupBuild;
    public static bool curGroupBuildIs;

    /// <summary>Current room-level view and its bar node.</summary>
    public static SceneObject? curRoomLevelView;
    public static SceneObject? curRoomLevelViewBloodNode;

    /// <summary>Previous area, its object and its particles.</summary>
    public static SceneObject? lastArea;
    public static SceneObject? lastAreaOb;
    public static SceneObject? lastAreaLizi;

    /// <summary>Previous area's buildings.</summary>
    public static SceneObject[]? lastAreaSBuild;

    /// <summary>The subway train script of map 5.</summary>
    public static Map_5_subway_train_main? map_5_subway_train_main;

    /// <summary>The monster-wave script.</summary>
    public static Map_999_monster_wave? map_999_monster_wave;

    /// <summary>Shelter machine highlights.</summary>
    public static SceneObject? motor_repair_shine;
    public static SceneObject? zuan_jing_ji_level_up_shine;
    public static SceneObject? fa_mu_ji_level_up_shine;

    /// <summary>The guild ore vein being worked.</summary>
    public static V_Guild_Kuang? Cur_V_Guild_Kuang;

    /// <summary>The talk spot in reach.</summary>
    public static M_Can_Talk? is_click_can_talk;

    /// <summary>Name of the current game scene; four letters, not an absent value.</summary>
    public static string TMP_CUR_GAME_SCENE = "null";
    public static string TMP_CUR_MAP_SCENE = "null";
}
