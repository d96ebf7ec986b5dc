namespace EmberWilds;

// Works that take their time, and times from which something is open again
public static partial class SaveUtil
{
    // Machines and the shelter grow one level at a time
    /// <summary>When the shelter has risen to its next level; "" while it isn't being raised.</summary>
    public static string getBaseCityLevelUpEndTime() => Load("baseCity_levelUp_endTime");

    /// <summary>Saves when the shelter has risen to its next level.</summary>
    public static void saveBaseCityLevelUpEndTime(DateTime overTime) =>
        Save("baseCity_levelUp_endTime", overTime);

    /// <summary>The shelter isn't being raised any more.</summary>
    public static void clearBaseCityLevelUpEndTime() => Clear("baseCity_levelUp_endTime");

    /// <summary>When the drill has risen to its next level; "" while it isn't being raised.</summary>
    public static string getZuanJingLevelUpEndTime() => Load("zuanJingJi_levelUp_endTime");

    /// <summary>Saves when the drill has risen to its next level.</summary>
    public static void saveZuanJingLevelUpEndTime(DateTime overTime) =>
        Save("zuanJingJi_levelUp_endTime", overTime);

    /// <summary>The drill isn't being raised any more.</summary>
    public static void clearZuanJingLevelUpEndTime() => Clear("zuanJingJi_levelUp_endTime");

    /// <summary>When the lumber machine has risen to its next level; "" while it isn't being raised.</summary>
    public static string getFaMuJiLevelUpEndTime() => Load("faMuJi_levelUp_endTime");

    /// <summary>Saves when the lumber machine has risen to its next level.</summary>
    public static void saveFaMuJiLevelUpEndTime(DateTime overTime) => Save("faMuJi_levelUp_endTime", overTime);

    /// <summary>The lumber machine isn't being raised any more.</summary>
    public static void clearFaMuJiLevelUpEndTime() => Clear("faMuJi_levelUp_endTime");

    // The research and the craftsman's job under way: what, and when it ends
    /// <inheritdoc cref="saveWorkScience"/>
    public static string getWorkScience() => Load("science_work_ing_key");

    /// <summary>What is being researched, and until when.</summary>
    public static void saveWorkScience(string scienceKey, DateTime overTime) =>
        Save("science_work_ing_key", $"{scienceKey}|{ClacUtil.timeToStr(overTime)}");

    /// <summary>Nothing is being researched any more.</summary>
    public static void clearWorkScience() => Clear("science_work_ing_key");

    /// <summary>The research ends at another time.</summary>
    public static void saveWorkScienceTime(DateTime overTime)
    {
        if (getWorkScience() is { Length: > 0 } work)
            saveWorkScience(work.Split('|')[0], overTime);
    }

    public static string getWorkNpcMaker() => Load("npc_maker_work_ing_key");

    public static void saveWorkNpcMaker(string makeKey, DateTime overTime) =>
        Save("npc_maker_work_ing_key", $"{makeKey}|{ClacUtil.timeToStr(overTime)}");

    public static void clearWorkNpcMaker() => Clear("npc_maker_work_ing_key");

    /// <inheritdoc cref="SaveNextStamina"/>
    public static string getPlayerHealTime() => Load("Player_heal_times");

    /// <summary>When the next three points of stamina come.</summary>
    public static void SaveNextStamina(DateTime overTime) => savePlayerHealTime(overTime);

    /// <inheritdoc cref="SaveNextStamina"/>
    public static void savePlayerHealTime(DateTime overTime) => Save("Player_heal_times", overTime);

    // Savings that grow from a time on
    /// <summary>When the piggy bank was last emptied; "" before the first time.</summary>
    public static string loadPiggyTime() => Load("Player_Get_Piggy_Time");

    /// <inheritdoc cref="loadPiggyTime"/>
    public static void savePiggyTime(DateTime getTime) => Save("Player_Get_Piggy_Time", getTime);

    /// <summary>When the player was last at the mine's entrance.</summary>
    public static string LoadLastMineVisit() => loadKuangTime();

    public static string loadKuangTime() => Load("Player_Get_Kuang_Time");

    /// <summary>Saves when the player was last at the mine's entrance.</summary>
    public static void SaveLastMineVisit(DateTime getTime) => saveKuangTime(getTime);

    public static void saveKuangTime(DateTime getTime) => Save("Player_Get_Kuang_Time", getTime);

    /// <summary>When the player was last at the lumber camp.</summary>
    public static string LoadLastLumberVisit() => loadFaMuTime();

    public static string loadFaMuTime() => Load("Player_Get_Famu_Time");

    /// <summary>Saves when the player was last at the lumber camp.</summary>
    public static void SaveLastLumberVisit(DateTime getTime) => saveFaMuTime(getTime);

    public static void saveFaMuTime(DateTime getTime) => Save("Player_Get_Famu_Time", getTime);

    // Open again from a time on
    /// <summary>When the travelling merchant comes next; "" before the first time.</summary>
    public static string getTripShopTime() => Load("trip_shop_info");

    /// <inheritdoc cref="getTripShopTime"/>
    public static void saveTripShopTime(DateTime overTime) => Save("trip_shop_info", overTime);

    /// <summary>The travelling merchant comes as if for the first time.</summary>
    public static void clearTripShopTime() => Clear("trip_shop_info");

    /// <summary>When the mech's preview sells first-aid kits again.</summary>
    public static string getJiJiaReadyTime() => Load("ji_jia_ready_get_time");

    /// <inheritdoc cref="getJiJiaReadyTime"/>
    public static string LoadNextFirstAidOfMechPreview() => getJiJiaReadyTime();

    /// <summary>Saves when the mech's preview sells first-aid kits again.</summary>
    public static void saveJiJiaReadyTime(DateTime overTime) => Save("ji_jia_ready_get_time", overTime);

    /// <inheritdoc cref="saveJiJiaReadyTime"/>
    public static void SaveNextFirstAidOfMechPreview(DateTime overTime) => saveJiJiaReadyTime(overTime);

    /// <summary>When the abyss can be swept again. For scripts: the game itself lets nobody wait for it.</summary>
    public static string getRushDeepHole1000CanUseTime() => Load("rush_deep_hole_1000_can_use_time");

    public static void saveRushDeepHole1000CanUseTime(DateTime overTime) =>
        Save("rush_deep_hole_1000_can_use_time", overTime);

    /// <summary>The abyss can be swept at once.</summary>
    public static void clearRushDeepHole1000CanUseTime() => Clear("rush_deep_hole_1000_can_use_time");

    // The last day that a feature has seen: another date means a new day
    /// <summary>The last day that the limit challenge has seen.</summary>
    public static string loadJiXianRefreshTime() => Load("Player_Ji_Xian_Refresh_Time");

    /// <inheritdoc cref="loadJiXianRefreshTime"/>
    public static void saveJiXianRefreshTime(string lastDaySeen) =>
        Save("Player_Ji_Xian_Refresh_Time", lastDaySeen);

    /// <summary>The last day that the rescue has seen.</summary>
    public static string loadYingJiuRefreshTime() => Load("Player_Ying_Jiu_Refresh_Time");

    /// <inheritdoc cref="loadYingJiuRefreshTime"/>
    public static void saveYingJiuRefreshTime(string lastDaySeen) =>
        Save("Player_Ying_Jiu_Refresh_Time", lastDaySeen);

    // The game itself uses none of the following; scripts may
    public static string loadActiveQuestRefreshTime() => Load("Player_Active_Quest_Refresh_Time");

    public static void saveActiveQuestRefreshTime(string time) =>
        Save("Player_Active_Quest_Refresh_Time", time);

    public static string loadBigMapDayRewardRefreshTime() => Load("big_map_daily_reward_refresh_time");

    public static void saveBigMapDayRewardRefreshTime(string time) =>
        Save("big_map_daily_reward_refresh_time", time);

    public static string loadCurDayTime() => Load("Player_Cur_Day_Time");

    public static void saveCurDayTime(string overTime) => Save("Player_Cur_Day_Time", overTime);
}
