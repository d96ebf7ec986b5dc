/*
 * Stores the times at which several daily things were last refreshed, as text that is passed
 * through unchanged. Loaders have no fallback, so callers must handle an empty text before the
 * first save. Comparing the days and renewing things is left to those callers.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadJiXianRefreshTime() => Load("Player_Ji_Xian_Refresh_Time");

    /// <summary>
    /// The key is spelled out in both loader and saver; if just one changes, the saved time is no
    /// longer found.
    /// </summary>
    public static void saveJiXianRefreshTime(string lastDaySeen) =>
        Save("Player_Ji_Xian_Refresh_Time", lastDaySeen);

    public static string loadYingJiuRefreshTime() => Load("Player_Ying_Jiu_Refresh_Time");

    public static void saveYingJiuRefreshTime(string lastDaySeen) =>
        Save("Player_Ying_Jiu_Refresh_Time", lastDaySeen);

    public static string loadActiveQuestRefreshTime() => Load("Player_Active_Quest_Refresh_Time");

    public static void saveActiveQuestRefreshTime(string time) =>
        Save("Player_Active_Quest_Refresh_Time", time);

    public static string loadBigMapDayRewardRefreshTime() => Load("big_map_daily_reward_refresh_time");

    public static void saveBigMapDayRewardRefreshTime(string time) =>
        Save("big_map_daily_reward_refresh_time", time);

    public static string loadCurDayTime() => Load("Player_Cur_Day_Time");

    public static void saveCurDayTime(string overTime) => Save("Player_Cur_Day_Time", overTime);
}
