namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>When the player next gets stamina.</summary>
    public static string getPlayerHealTime() => Load("Player_heal_times");

    public static void SaveNextStamina(DateTime overTime) => savePlayerHealTime(overTime);

    public static void savePlayerHealTime(DateTime overTime) => Save("Player_heal_times", overTime);

    /// <summary>When the travelling merchant comes next; "" before the first time.</summary>
    public static string getTripShopTime() => Load("trip_shop_info");

    public static void saveTripShopTime(DateTime overTime) => Save("trip_shop_info", overTime);

    public static void clearTripShopTime() => Clear("trip_shop_info");

    /// <summary>The time from which first-aid kits can be bought again in the window that announces the mech.</summary>
    public static string getJiJiaReadyTime() => Load("ji_jia_ready_get_time");

    public static string LoadNextFirstAidOfMechPreview() => getJiJiaReadyTime();

    public static void saveJiJiaReadyTime(DateTime overTime) => Save("ji_jia_ready_get_time", overTime);

    public static void SaveNextFirstAidOfMechPreview(DateTime overTime) => saveJiJiaReadyTime(overTime);

    public static string getRushDeepHole1000CanUseTime() => Load("rush_deep_hole_1000_can_use_time");

    public static void saveRushDeepHole1000CanUseTime(DateTime overTime) =>
        Save("rush_deep_hole_1000_can_use_time", overTime);

    public static void clearRushDeepHole1000CanUseTime() => Clear("rush_deep_hole_1000_can_use_time");
}
