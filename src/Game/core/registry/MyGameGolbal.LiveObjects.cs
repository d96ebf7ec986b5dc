namespace EmberWilds;

// Lists of what lives in the scene
public static partial class MyGameGolbal
{
    /// <summary>Objects that take part in depth sorting; the battle scene root re-sorts it.</summary>
    public static List<SortLiveUtil> allLiveList = [];

    /// <summary>Every enabled monster; a monster joins when it is enabled.</summary>
    public static List<V_Monster> allMonsterList = [];

    /// <summary>Destructibles registered as cars.</summary>
    public static List<V_Destroy> allCarList = [];

    /// <summary>Monsters near enough to the player to aim at; null until there has been one.</summary>
    public static List<SortLiveUtil>? gb_near_monster_arr;

    /// <summary>Props near enough to aim at, likewise.</summary>
    public static List<SortLiveUtil>? gb_near_destroy_arr;

    /// <summary>Floor items of the map.</summary>
    public static List<V_Collect>? dropItemInFloorArr;

    /// <summary>Floor buffs of the map.</summary>
    public static List<SceneObject>? dropBuffInFloorArr;

    /// <summary>Battle areas of an abyss floor.</summary>
    public static List<int> deepHole100HasBattleAreaIdArr = [0, 1, 2, 3, 4];

    /// <summary>Floors of the limit challenge.</summary>
    public static List<int>? cur_jiXian_floor_arr;

    /// <summary>Floors of the archery challenge.</summary>
    public static List<int> cur_battleSpeed_floor_arr = [1, 2, 3, 4, 5];
}
