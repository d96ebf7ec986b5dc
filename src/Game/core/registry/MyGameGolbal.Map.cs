namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>The rain of the current area; null where it's dry.</summary>
    public static SceneObject? curAreaFog;

    /// <inheritdoc cref="curAreaFog"/>
    public static ref SceneObject? AreaFog => ref curAreaFog;

    public static GroupBuildReset? curGroupBuild;

    public static ref GroupBuildReset? House => ref curGroupBuild;

    public static bool curGroupBuildIs;

    public static ref bool IsInHouse => ref curGroupBuildIs;

    /// <summary>The player's storey of a house; null outside.</summary>
    public static SceneObject? curRoomLevelView;

    /// <inheritdoc cref="curRoomLevelView"/>
    public static ref SceneObject? PlayersRoom => ref curRoomLevelView;

    /// <summary>
    /// Holds what lies on the floor of <see cref="PlayersRoom"/>, such as blood, and is removed with that
    /// room.
    /// </summary>
    public static SceneObject? curRoomLevelViewBloodNode;

    /// <inheritdoc cref="curRoomLevelViewBloodNode"/>
    public static ref SceneObject? PlayersRoomLitter => ref curRoomLevelViewBloodNode;

    public static SceneObject? lastArea;

    public static ref SceneObject? AreaEnteredLast => ref lastArea;

    /// <summary>The gates of <see cref="AreaEnteredLast"/>.</summary>
    public static SceneObject? lastAreaOb;

    /// <summary>The dust and sparks of <see cref="AreaEnteredLast"/>.</summary>
    public static SceneObject? lastAreaLizi;

    public static SceneObject[]? lastAreaSBuild;

    public static Map_5_subway_train_main? map_5_subway_train_main;

    public static ref Map_5_subway_train_main? SubwayTrain => ref map_5_subway_train_main;

    public static Map_999_monster_wave? map_999_monster_wave;

    public static ref Map_999_monster_wave? ShelterRaid => ref map_999_monster_wave;

    public static SceneObject? motor_repair_shine;

    public static ref SceneObject? MotorcycleShine => ref motor_repair_shine;

    public static SceneObject? zuan_jing_ji_level_up_shine;

    public static ref SceneObject? DrillShine => ref zuan_jing_ji_level_up_shine;

    public static SceneObject? fa_mu_ji_level_up_shine;

    public static ref SceneObject? LumberMachineShine => ref fa_mu_ji_level_up_shine;

    public static V_Guild_Kuang? Cur_V_Guild_Kuang;

    public static ref V_Guild_Kuang? GuildVein => ref Cur_V_Guild_Kuang;

    public static M_Can_Talk? is_click_can_talk;

    public static ref M_Can_Talk? TalkInReach => ref is_click_can_talk;

    /// <summary>The scene of the mini-game that is loaded; the text "null" without one.</summary>
    public static string TMP_CUR_GAME_SCENE = Noted.Null;

    /// <inheritdoc cref="TMP_CUR_GAME_SCENE"/>
    public static ref string MiniGameScene => ref TMP_CUR_GAME_SCENE;

    /// <summary>The scene of the map that is loaded; the text "null" without one.</summary>
    public static string TMP_CUR_MAP_SCENE = Noted.Null;

    /// <inheritdoc cref="TMP_CUR_MAP_SCENE"/>
    public static ref string MapScene => ref TMP_CUR_MAP_SCENE;
}
