namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static List<SortLiveUtil> allLiveList = [];

    public static ref List<SortLiveUtil> DepthSorted => ref allLiveList;

    public static List<V_Monster> allMonsterList = [];

    public static ref List<V_Monster> Monsters => ref allMonsterList;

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

    public static List<V_Collect>? dropItemInFloorArr;

    public static ref List<V_Collect>? ItemsToFetch => ref dropItemInFloorArr;

    public static List<SceneObject>? dropBuffInFloorArr;

    public static ref List<SceneObject>? DroppedBuffs => ref dropBuffInFloorArr;

    public static List<int> deepHole100HasBattleAreaIdArr = [0, 1, 2, 3, 4];

    public static ref List<int> AbyssAreasLeft => ref deepHole100HasBattleAreaIdArr;

    /// <summary>The maps of the limit challenge that haven't had their turn yet: numbers from 1 to 5.</summary>
    public static List<int>? cur_jiXian_floor_arr;

    /// <inheritdoc cref="cur_jiXian_floor_arr"/>
    public static ref List<int>? StreetMapsLeft => ref cur_jiXian_floor_arr;

    /// <summary>The maps of the archery challenge that haven't had their turn yet: numbers from 1 to 5.</summary>
    public static List<int> cur_battleSpeed_floor_arr = [1, 2, 3, 4, 5];

    /// <inheritdoc cref="cur_battleSpeed_floor_arr"/>
    public static ref List<int> ArcheryMapsLeft => ref cur_battleSpeed_floor_arr;
}
