namespace EmberWilds;

// Plain names for the map, its houses and its chapter
public static partial class MyGameGolbal
{
    /// <summary>The record of what lives and lies in the current area.</summary>
    public static ref GDECurAreaSetRootData? AreaRecord => ref cur_area_set_base;

    /// <summary>The house in which he is.</summary>
    public static ref GroupBuildReset? House => ref curGroupBuild;

    /// <inheritdoc cref="curGroupBuildIs"/>
    public static ref bool IsInHouse => ref curGroupBuildIs;

    /// <summary>The player's storey of a house; null outside.</summary>
    public static ref SceneObject? PlayersRoom => ref curRoomLevelView;

    /// <summary>Holds what lies on the floor of <see cref="PlayersRoom"/>, such as blood, and goes with it.</summary>
    public static ref SceneObject? PlayersRoomLitter => ref curRoomLevelViewBloodNode;

    /// <summary>The scene of the map that is loaded; "null" without one.</summary>
    public static ref string MapScene => ref TMP_CUR_MAP_SCENE;

    /// <summary>The scene of the mini-game that is loaded; "null" without one.</summary>
    public static ref string MiniGameScene => ref TMP_CUR_GAME_SCENE;

    /// <inheritdoc cref="map_5_subway_train_main"/>
    public static ref Map_5_subway_train_main? SubwayTrain => ref map_5_subway_train_main;

    /// <summary>The monsters' raid on the shelter; null elsewhere.</summary>
    public static ref Map_999_monster_wave? ShelterRaid => ref map_999_monster_wave;

    /// <summary>The areas of the abyss still to come on this round.</summary>
    public static ref List<int> AbyssAreasLeft => ref deepHole100HasBattleAreaIdArr;

    /// <summary>The map on which a survivor waits for certain; 0 = none.</summary>
    public static ref int MapOfSureSurvivor => ref curHasSurviorMapId;

    /// <summary>The travelling merchant is in the camp.</summary>
    public static ref bool IsMerchantHere => ref isTripShopperIn;

    /// <summary>The streets that haven't had their turn yet in the limit challenge: numbers of its five maps, from 1.</summary>
    public static ref List<int>? StreetMapsLeft => ref cur_jiXian_floor_arr;

    /// <summary>The streets that haven't had their turn yet in the archery challenge: numbers of its five maps, from 1.</summary>
    public static ref List<int> ArcheryMapsLeft => ref cur_battleSpeed_floor_arr;

    /// <summary>The root of the map that is loaded: it knows which monsters live there.</summary>
    public static ref V_MapService_Main CurrentMap => ref curVMapService_Main;

    /// <inheritdoc cref="isChangeMapIng"/>
    public static ref bool IsMapChanging => ref isChangeMapIng;

    /// <summary>All that are in the field now.</summary>
    public static ref List<V_Monster> Monsters => ref allMonsterList;

    /// <summary>Every vehicle that can be wrecked or is, carriages of trains too.</summary>
    public static ref List<V_Destroy> CarsAndWrecks => ref allCarList;

    /// <inheritdoc cref="curAreaFog"/>
    public static ref SceneObject? AreaFog => ref curAreaFog;

    /// <summary>The record of the current chapter.</summary>
    public static ref GDEChapterRootData? ChapterRecord => ref cur_chapter_base;

    /// <summary>The area of the map that he entered last.</summary>
    public static ref SceneObject? AreaEnteredLast => ref lastArea;

    /// <summary>The shine over the lumber machine, for a moment after it was raised.</summary>
    public static ref SceneObject? LumberMachineShine => ref fa_mu_ji_level_up_shine;

    /// <summary>The drill's shine for a moment after it was raised.</summary>
    public static ref SceneObject? DrillShine => ref zuan_jing_ji_level_up_shine;

    /// <summary>The shine over the motorcycle, for a moment after it was raised.</summary>
    public static ref SceneObject? MotorcycleShine => ref motor_repair_shine;
}
