namespace EmberWilds;

// The shelter and its machines
public static partial class SaveUtil
{
    /// <summary>One field, or the whole record for -1.</summary>
    public static string getBaseCityInfo(int idx)
    {
        string record = Saved("Base_City_Info", "1|0|1|0|0|0|0|0|0");
        return idx == -1 ? record : record.Split('|')[idx];
    }

    public static void saveBaseCityInfo() => Save("Base_City_Info",
        Row(Account.curBaseCityLevel, Account.curBaseCitySurvivorCount, Account.curBaseCityRewardGetLevel) + SixZeros);

    public static string getChapterHasSurviorMapId() => Load("chapter_has_survior_map_id");
    public static void saveChapterHasSurviorMapId(int mapId) => Save("chapter_has_survior_map_id", mapId);

    public static int loadSleepHealCount() => Number("Player_Sleep_Count");
    public static void saveSleepHealCount() => Save("Player_Sleep_Count", Account.curSleepCount);
    public static int loadM12GetDay() => Number("Player_m12_day");
    public static void saveM12GetDay() => Save("Player_m12_day", Account.curM12GetDay);

    public static string loadBodoShopRefreshTime() => Load("Player_Bodo_Shop_Refresh_Time");
    public static void saveBodoShopRefreshTime(string str) => Save("Player_Bodo_Shop_Refresh_Time", str);
    public static string loadBodoShopRefreshCount() => Saved("Player_Bodo_Shop_Refresh_Count", "2");
    public static void saveBodoShopRefreshCount(int count) => Save("Player_Bodo_Shop_Refresh_Count", count);
    public static string loadGuildShopRefreshCount() => Load("Player_Guild_Shop_Refresh_Count");
    public static void saveGuildShopRefreshCount(int count) => Save("Player_Guild_Shop_Refresh_Count", count);
}
