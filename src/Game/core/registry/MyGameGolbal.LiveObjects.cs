namespace EmberWilds;

// Lists of all actors and things on the map
public static partial class MyGameGolbal
{
    /// <summary>Everything that is drawn in the order of its feet. The battle scene's root sorts it.</summary>
    public static List<SortLiveUtil> allLiveList = [];

    /// <inheritdoc cref="allLiveList"/>
    public static ref List<SortLiveUtil> DepthSorted => ref allLiveList;

    /// <summary>A monster joins the list when it is enabled.</summary>
    public static List<V_Monster> allMonsterList = [];

    /// <inheritdoc cref="allMonsterList"/>
    public static ref List<V_Monster> Monsters => ref allMonsterList;

    /// <summary>Vehicles that run over the player if he doesn't step aside.</summary>
    public static readonly List<RunsOver> VehiclesOnTheirWay = [];

    /// <summary>Every vehicle that can be wrecked or is wrecked, carriages of trains too.</summary>
    public static List<V_Destroy> allCarList = [];

    /// <inheritdoc cref="allCarList"/>
    public static ref List<V_Destroy> CarsAndWrecks => ref allCarList;

    /// <summary>Null until the main scene is there.</summary>
    public static List<SortLiveUtil>? gb_near_monster_arr;

    /// <inheritdoc cref="gb_near_monster_arr"/>
    public static ref List<SortLiveUtil>? MonstersInReach => ref gb_near_monster_arr;

    /// <summary>Null until the main scene is there.</summary>
    public static List<SortLiveUtil>? gb_near_destroy_arr;

    /// <inheritdoc cref="gb_near_destroy_arr"/>
    public static ref List<SortLiveUtil>? PropsInReach => ref gb_near_destroy_arr;

    /// <summary>
    /// The dropped items that a pet can fetch. Items that only the player can take are never in this list.
    /// </summary>
    public static List<V_Collect>? dropItemInFloorArr;

    /// <inheritdoc cref="dropItemInFloorArr"/>
    public static ref List<V_Collect>? ItemsToFetch => ref dropItemInFloorArr;

    public static List<SceneObject>? dropBuffInFloorArr;

    public static ref List<SceneObject>? DroppedBuffs => ref dropBuffInFloorArr;

    public static List<int> deepHole100HasBattleAreaIdArr = [0, 1, 2, 3, 4];

    public static ref List<int> AbyssAreasLeft => ref deepHole100HasBattleAreaIdArr;

    /// <summary>The streets that haven't had their turn yet in the limit challenge: numbers of its five maps, from 1.</summary>
    public static List<int>? cur_jiXian_floor_arr;

    /// <inheritdoc cref="cur_jiXian_floor_arr"/>
    public static ref List<int>? StreetMapsLeft => ref cur_jiXian_floor_arr;

    /// <summary>The streets that haven't had their turn yet in the archery challenge: numbers of its five maps, from 1.</summary>
    public static List<int> cur_battleSpeed_floor_arr = [1, 2, 3, 4, 5];

    /// <inheritdoc cref="cur_battleSpeed_floor_arr"/>
    public static ref List<int> ArcheryMapsLeft => ref cur_battleSpeed_floor_arr;
}
