namespace EmberWilds;

// The current map
public static partial class MyGameGolbal
{
    /// <summary>Fog of the current area.</summary>
    public static SceneObject? curAreaFog;

    /// <summary>The house in which the player is.</summary>
    public static GroupBuildReset? curGroupBuild;

    /// <summary>Whether he is in one.</summary>
    public static bool curGroupBuildIs;

    /// <summary>The storey on which he is.</summary>
    public static SceneObject? curRoomLevelView;

    /// <summary>Where blood on its floor belongs.</summary>
    public static SceneObject? curRoomLevelViewBloodNode;

    /// <summary>The area that the player has entered last.</summary>
    public static SceneObject? lastArea;

    /// <summary>Its gates.</summary>
    public static SceneObject? lastAreaOb;

    /// <summary>Its dust and sparks.</summary>
    public static SceneObject? lastAreaLizi;

    /// <summary>Previous area's buildings.</summary>
    public static SceneObject[]? lastAreaSBuild;

    /// <summary>The subway train script of map 5.</summary>
    public static Map_5_subway_train_main? map_5_subway_train_main;

    /// <summary>The monster-wave script.</summary>
    public static Map_999_monster_wave? map_999_monster_wave;

    /// <summary>The shine on the motorcycle, while it can be repaired.</summary>
    public static SceneObject? motor_repair_shine;

    /// <summary>The shine on the drill, while it can be raised.</summary>
    public static SceneObject? zuan_jing_ji_level_up_shine;

    /// <summary>The shine on the lumber machine, while it can be raised.</summary>
    public static SceneObject? fa_mu_ji_level_up_shine;

    /// <summary>The guild ore vein being worked.</summary>
    public static V_Guild_Kuang? Cur_V_Guild_Kuang;

    /// <summary>The talk spot in reach.</summary>
    public static M_Can_Talk? is_click_can_talk;

    /// <summary>Scene of the mini-game that is loaded; the text "null" for none.</summary>
    public static string TMP_CUR_GAME_SCENE = "null";

    /// <summary>Scene of the map that is loaded; the text "null" for none.</summary>
    public static string TMP_CUR_MAP_SCENE = "null";
}
