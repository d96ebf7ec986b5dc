namespace EmberWilds;

// Lists of what lives in the scene
public static partial class MyGameGolbal
{
    /// <summary>Objects that take part in depth sorting; the battle scene root re-sorts it.</summary>
    public static List<SortLiveUtil> allLiveList = [];

    /// <summary>All that is drawn in the order of its feet.</summary>
    public static ref List<SortLiveUtil> DepthSorted => ref allLiveList;

    /// <summary>Every enabled monster; it joins when it is enabled.</summary>
    public static List<V_Monster> allMonsterList = [];

    /// <summary>All that are in the field now.</summary>
    public static ref List<V_Monster> Monsters => ref allMonsterList;

    /// <summary>What runs over the player if he doesn't step aside.</summary>
    public static readonly List<RunsOver> VehiclesOnTheirWay = [];

    /// <summary>Every vehicle that can be wrecked or is, carriages of trains too.</summary>
    public static List<V_Destroy> allCarList = [];

    /// <summary>Every vehicle that can be wrecked or is, carriages of trains too.</summary>
    public static ref List<V_Destroy> CarsAndWrecks => ref allCarList;

    /// <summary>Monsters near enough to the player to aim at; null until there has been one.</summary>
    public static List<SortLiveUtil>? gb_near_monster_arr;

    /// <summary>Monsters near enough to aim at; null until there has been one.</summary>
    public static ref List<SortLiveUtil>? MonstersInReach => ref gb_near_monster_arr;

    /// <summary>Props near enough to the player to aim at; null until there has been one.</summary>
    public static List<SortLiveUtil>? gb_near_destroy_arr;

    /// <summary>Things near enough to aim at; null before the first.</summary>
    public static ref List<SortLiveUtil>? PropsInReach => ref gb_near_destroy_arr;

    /// <summary>What lies on the map's floor and can be picked up.</summary>
    public static List<V_Collect>? dropItemInFloorArr;

    /// <summary>What has landed on the map's floor and a pet may fetch. Things that only he himself can take are never in it.</summary>
    public static ref List<V_Collect>? ItemsToFetch => ref dropItemInFloorArr;

    /// <summary>Powers that monsters have left on the map's floor.</summary>
    public static List<SceneObject>? dropBuffInFloorArr;

    /// <inheritdoc cref="dropBuffInFloorArr"/>
    public static ref List<SceneObject>? DroppedBuffs => ref dropBuffInFloorArr;

    /// <summary>The areas of the abyss still to come on this round.</summary>
    public static List<int> deepHole100HasBattleAreaIdArr = [0, 1, 2, 3, 4];

    /// <summary>The areas of the abyss still to come on this round.</summary>
    public static ref List<int> AbyssAreasLeft => ref deepHole100HasBattleAreaIdArr;

    /// <summary>The streets that haven't had their turn yet in the limit challenge: numbers of its five maps, from 1.</summary>
    public static List<int>? cur_jiXian_floor_arr;

    /// <summary>The streets that haven't had their turn yet in the limit challenge: numbers of its five maps, from 1.</summary>
    public static ref List<int>? StreetMapsLeft => ref cur_jiXian_floor_arr;

    /// <summary>The streets that haven't had their turn yet in the archery challenge: numbers of its five maps, from 1.</summary>
    public static List<int> cur_battleSpeed_floor_arr = [1, 2, 3, 4, 5];

    /// <summary>The streets that haven't had their turn yet in the archery challenge: numbers of its five maps, from 1.</summary>
    public static ref List<int> ArcheryMapsLeft => ref cur_battleSpeed_floor_arr;
}
