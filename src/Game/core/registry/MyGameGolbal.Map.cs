namespace EmberWilds;

// The current map
public static partial class MyGameGolbal
{
    /// <summary>The rain of the current area; null where none falls. Areas have no other weather.</summary>
    public static SceneObject? curAreaFog;

    /// <inheritdoc cref="curAreaFog"/>
    public static ref SceneObject? AreaFog => ref curAreaFog;

    /// <summary>The house in which the player is.</summary>
    public static GroupBuildReset? curGroupBuild;

    /// <inheritdoc cref="curGroupBuild"/>
    public static ref GroupBuildReset? House => ref curGroupBuild;

    /// <summary>True while the player is in a house.</summary>
    public static bool curGroupBuildIs;

    /// <inheritdoc cref="curGroupBuildIs"/>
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

    /// <summary>The area of the map that the player entered last.</summary>
    public static SceneObject? lastArea;

    /// <inheritdoc cref="lastArea"/>
    public static ref SceneObject? AreaEnteredLast => ref lastArea;

    /// <summary>The gates of <see cref="AreaEnteredLast"/>.</summary>
    public static SceneObject? lastAreaOb;

    /// <summary>The dust and sparks of <see cref="AreaEnteredLast"/>.</summary>
    public static SceneObject? lastAreaLizi;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static SceneObject[]? lastAreaSBuild;

    /// <summary>The subway train the player rides; null elsewhere.</summary>
    public static Map_5_subway_train_main? map_5_subway_train_main;

    /// <inheritdoc cref="map_5_subway_train_main"/>
    public static ref Map_5_subway_train_main? SubwayTrain => ref map_5_subway_train_main;

    /// <summary>The monsters' raid on the shelter; null elsewhere.</summary>
    public static Map_999_monster_wave? map_999_monster_wave;

    /// <inheritdoc cref="map_999_monster_wave"/>
    public static ref Map_999_monster_wave? ShelterRaid => ref map_999_monster_wave;

    /// <summary>The shine over the motorcycle, for a moment after it has gained a level.</summary>
    public static SceneObject? motor_repair_shine;

    /// <inheritdoc cref="motor_repair_shine"/>
    public static ref SceneObject? MotorcycleShine => ref motor_repair_shine;

    /// <summary>The shine over the drill, for a moment after it has gained a level.</summary>
    public static SceneObject? zuan_jing_ji_level_up_shine;

    /// <inheritdoc cref="zuan_jing_ji_level_up_shine"/>
    public static ref SceneObject? DrillShine => ref zuan_jing_ji_level_up_shine;

    /// <summary>The shine over the lumber machine, for a moment after it has gained a level.</summary>
    public static SceneObject? fa_mu_ji_level_up_shine;

    /// <inheritdoc cref="fa_mu_ji_level_up_shine"/>
    public static ref SceneObject? LumberMachineShine => ref fa_mu_ji_level_up_shine;

    /// <summary>The ore vein in the guild's mine at which the player digs.</summary>
    public static V_Guild_Kuang? Cur_V_Guild_Kuang;

    /// <inheritdoc cref="Cur_V_Guild_Kuang"/>
    public static ref V_Guild_Kuang? GuildVein => ref Cur_V_Guild_Kuang;

    /// <summary>The person or thing to which the player can talk where he stands.</summary>
    public static M_Can_Talk? is_click_can_talk;

    /// <inheritdoc cref="is_click_can_talk"/>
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
