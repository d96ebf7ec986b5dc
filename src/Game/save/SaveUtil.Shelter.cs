namespace EmberWilds;

// The shelter: its level, machines, shops, plots and raids
public static partial class SaveUtil
{
    private const int WholeRecord = -1;

    /// <summary>One field, or without a number the whole record.</summary>
    public static string getBaseCityInfo(int field = WholeRecord)
    {
        string record = Saved("Base_City_Info", whenEmpty: "1|0|1|0|0|0|0|0|0"); // level 1, whose milestone counts as claimed
        return field == WholeRecord ? record : record.Split('|')[field];
    }

    /// <summary>Saves the shelter's level and how many survivors live there.</summary>
    public static void saveBaseCityInfo() =>
        Save(
            "Base_City_Info",
            Row(
                Registry.Account.ShelterLevel,
                Registry.Account.Survivors,
                Registry.Account.ClaimedShelterMilestone
            ) + SixSpareFields
        );

    /// <inheritdoc cref="saveBaseCityInfo"/>
    public static void SaveShelterLevelAndSurvivors() => saveBaseCityInfo();

    public static string getChapterHasSurviorMapId() => Load("chapter_has_survior_map_id");

    /// <summary>Saves on which map a survivor waits for certain.</summary>
    public static void saveChapterHasSurviorMapId(int mapId) => Save("chapter_has_survior_map_id", mapId);

    /// <summary>How often the player can still sleep today.</summary>
    public static int loadSleepHealCount() => Number("Player_Sleep_Count");

    /// <summary>Saves how often he can still sleep today.</summary>
    public static void saveSleepHealCount() => Save("Player_Sleep_Count", Registry.Account.SleepsLeft);

    public static int loadM12GetDay() => Number("Player_m12_day");

    /// <summary>Saves since when the electronics machine's output waits.</summary>
    public static void saveM12GetDay() => Save("Player_m12_day", Registry.Account.ElectronicsWaitFromDay);

    public static string loadBodoShopRefreshTime() => Load("Player_Bodo_Shop_Refresh_Time");

    public static void saveBodoShopRefreshTime(string lastRefresh) =>
        Save("Player_Bodo_Shop_Refresh_Time", lastRefresh);

    /// <summary>How often Bodo's shop can still be filled anew today.</summary>
    public static string loadBodoShopRefreshCount() => Saved("Player_Bodo_Shop_Refresh_Count", whenEmpty: "2");

    public static void saveBodoShopRefreshCount(int refreshesLeft) =>
        Save("Player_Bodo_Shop_Refresh_Count", refreshesLeft);

    /// <summary>How often the guild's shop can still be filled anew today; "" before it was first opened.</summary>
    public static string loadGuildShopRefreshCount() => Load("Player_Guild_Shop_Refresh_Count");

    public static void saveGuildShopRefreshCount(int refreshesLeft) =>
        Save("Player_Guild_Shop_Refresh_Count", refreshesLeft);

    // When each food spot of the camp was last used
    private const string CampFoodKey = "camp_food_info";
    private const int FoodSpots = 22,
        HoursToGrow = 3;

    public static string getCampFoodInfo() => Load(CampFoodKey);

    /// <summary>Notes that a plot is harvested now. The first time it notes all plots as grown instead, this one too.</summary>
    /// <param name="plotType">A <see cref="PlotType"/>.</param>
    /// <param name="plot">Its place among those of its type, from 0.</param>
    public static void saveCampFoodInfo(int plotType, int plot)
    {
        string grown = ClacUtil.timeToStr(Registry.LastServerTime.AddHours(-HoursToGrow));
        if (getCampFoodInfo().Length == 0)
            Save(CampFoodKey, string.Join('|', Enumerable.Repeat(grown, FoodSpots)));
        else
            SaveHarvest(PlotKind.Of(plotType).FirstSlot + plot, Registry.ServerNow);
    }

    /// <param name="spot">Its place among the plots of all kinds.</param>
    public static void SaveHarvest(int spot, DateTime harvestedAt)
    {
        string[] times = getCampFoodInfo().Split('|');
        Array.Resize(ref times, FoodSpots);
        if (spot >= 0 && spot < times.Length)
            times[spot] = ClacUtil.timeToStr(harvestedAt);
        Save(CampFoodKey, string.Join('|', times));
    }

    // The raid on the shelter
    public static string getMonsterWaveTimeInfo() => Load("monster_wave_time_info");

    public static void saveMonsterWaveTimeInfo(DateTime overTime) => Save("monster_wave_time_info", overTime);

    public static void clearMonsterWaveTimeInfo() => Clear("monster_wave_time_info");

    public static string getMonsterWaveCountInfo() => Load("monster_wave_count_info");

    public static void saveMonsterWaveCountInfo(int monstersLeft, int wavesToLoot) =>
        Save("monster_wave_count_info", Row(monstersLeft, wavesToLoot));

    /// <summary>The day's skin material: when it was laid out, and 1 once it is picked up.</summary>
    public static string loadDailySkinMAbout() => Load("Player_Daily_Skin_Material_About");

    public static void saveDailySkinMAbout(string day, int count) =>
        Save("Player_Daily_Skin_Material_About", $"{day}|{count}");

    /// <summary>1 once the day's skin material is picked up.</summary>
    public static void saveDailySkinMCount(int count)
    {
        if (loadDailySkinMAbout() is { Length: > 0 } saved)
            saveDailySkinMAbout(saved.Split('|')[0], count);
    }
}
