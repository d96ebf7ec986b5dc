/*
 * Keeps the end times of upgrades and running works as text records, one fixed key for each. An
 * upgrade's record is a bare time, while science and NPC maker works put the work's key before it.
 * SavedWaits passes some of these savers as callbacks, to pull back times that lie too far ahead.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string getBaseCityLevelUpEndTime() => Load("baseCity_levelUp_endTime");

    public static void saveBaseCityLevelUpEndTime(DateTime overTime) =>
        Save("baseCity_levelUp_endTime", overTime);

    public static void clearBaseCityLevelUpEndTime() => Clear("baseCity_levelUp_endTime");

    public static string getZuanJingLevelUpEndTime() => Load("zuanJingJi_levelUp_endTime");

    public static void saveZuanJingLevelUpEndTime(DateTime overTime) =>
        Save("zuanJingJi_levelUp_endTime", overTime);

    public static void clearZuanJingLevelUpEndTime() => Clear("zuanJingJi_levelUp_endTime");

    public static string getFaMuJiLevelUpEndTime() => Load("faMuJi_levelUp_endTime");

    public static void saveFaMuJiLevelUpEndTime(DateTime overTime) => Save("faMuJi_levelUp_endTime", overTime);

    public static void clearFaMuJiLevelUpEndTime() => Clear("faMuJi_levelUp_endTime");

    public static string getWorkScience() => Load("science_work_ing_key");

    /// <summary>
    /// The key must not contain "|", since readers split there: the key is the first part, the time
    /// the last.
    /// </summary>
    public static void saveWorkScience(string scienceKey, DateTime overTime) =>
        Save("science_work_ing_key", $"{scienceKey}|{ClacUtil.timeToStr(overTime)}");

    public static void clearWorkScience() => Clear("science_work_ing_key");

    public static void saveWorkScienceTime(DateTime overTime)
    {
        // Without a running work nothing is written; otherwise "|" plus a time would look like a
        // work without a key.
        if (getWorkScience() is { Length: > 0 } work)
            saveWorkScience(work.Split('|')[0], overTime);
    }

    public static string getWorkNpcMaker() => Load("npc_maker_work_ing_key");

    public static void saveWorkNpcMaker(string makeKey, DateTime overTime) =>
        Save("npc_maker_work_ing_key", $"{makeKey}|{ClacUtil.timeToStr(overTime)}");

    public static void clearWorkNpcMaker() => Clear("npc_maker_work_ing_key");
}
