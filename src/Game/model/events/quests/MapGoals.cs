/*
 * Supplies the two collection goals of a map and the text of its third quest, the way out.
 * MapQuestObj.setCurMapQuest reads both when a visit starts.
 */
namespace EmberWilds;

public static class MapGoals
{
    private const int LastMap = 21;

    /// <summary>
    /// The seven rows repeat over the maps: map 8 gives (8 - 1) % 7 = 0, the first row again. Each
    /// row needs two goals, because Of picks one by number - 1.
    /// </summary>
    private static readonly (string Key, int Count, string Unit)[][] Cycle =
    [
        [(ItemKey.MineralWater, 5, "瓶"), (ItemKey.Biscuit, 5, "块")],
        [(ItemKey.Biscuit, 6, "块"), (ItemKey.Bandage, 6, "个")],
        [(ItemKey.Wood, 8, "块"), (ItemKey.Gravel, 4, "块")],
        [(ItemKey.Gravel, 4, "块"), (ItemKey.Cloth, 4, "块")],
        [(ItemKey.Cloth, 4, "块"), (ItemKey.Rope, 4, "段")],
        [(ItemKey.Rope, 4, "段"), (ItemKey.Bandage, 6, "个")],
        [(ItemKey.RainWater, 8, "盆"), (ItemKey.Screws, 2, "颗")],
    ];

    /// <summary>Returns goal 1 or 2 of a map; null for a map outside the chapters.</summary>
    public static (string Key, int Count, string Unit)? Of(int mapId, int number) =>
        mapId is >= 1 and <= LastMap ? Cycle[(mapId - 1) % Cycle.Length][number - 1] : null;

    public static string WayOut(int mapId) =>
        mapId switch
        {
            MapId.Foundry => "成功逃离工厂",
            MapId.BrokenBridge => "沿公路前行",
            MapId.MinePit => "成功通过矿洞",
            MapId.MillTown => "小镇中搜寻妻儿",
            MapId.ClockStreet => "科技馆搜寻并前往教堂",
            _ => "通过关卡",
        };
}
