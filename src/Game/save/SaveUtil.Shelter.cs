/*
 * Stores the shelter's level and survivors, the sleeps left, the daily skin material and a few
 * single values. Most saves take their values from Registry.Account or an argument and replace the
 * record, while saveDailySkinMCount first reads what is stored.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private const int WholeRecord = -1;

    /// <summary>
    /// Fields count from 0: in a new game field 0 is "1" and field 1 is "0". A number beyond the
    /// last field throws, as does any negative one except WholeRecord.
    /// </summary>
    public static string getBaseCityInfo(int field = WholeRecord)
    {
        string record = Saved("Base_City_Info", whenEmpty: "1|0|1|0|0|0|0|0|0"); // level 1, whose milestone counts as claimed
        return field == WholeRecord ? record : record.Split('|')[field];
    }

    public static void saveBaseCityInfo() =>
        Save(
            "Base_City_Info",
            Row(
                Registry.Account.ShelterLevel,
                Registry.Account.Survivors,
                Registry.Account.ClaimedShelterMilestone
            ) + SixSpareFields
        );

    public static void SaveShelterLevelAndSurvivors() => saveBaseCityInfo();

    public static string getChapterHasSurviorMapId() => Load("chapter_has_survior_map_id");

    public static void saveChapterHasSurviorMapId(int mapId) => Save("chapter_has_survior_map_id", mapId);

    public static int loadSleepHealCount() => Number("Player_Sleep_Count");

    public static void saveSleepHealCount() => Save("Player_Sleep_Count", Registry.Account.SleepsLeft);

    public static int loadM12GetDay() => Number("Player_m12_day");

    public static void saveM12GetDay() => Save("Player_m12_day", Registry.Account.ElectronicsWaitFromDay);

    /// <summary>The day's material for new skins of the shelter: when it was laid out, and 1 once it is picked up.</summary>
    public static string loadDailySkinMAbout() => Load("Player_Daily_Skin_Material_About");

    public static void saveDailySkinMAbout(string day, int count) =>
        Save("Player_Daily_Skin_Material_About", $"{day}|{count}");

    /// <summary>
    /// Changes the count and keeps the day, so "D|0" becomes "D|1" for a count of 1. Without a
    /// record there is no day to keep, and nothing is written.
    /// </summary>
    public static void saveDailySkinMCount(int count)
    {
        if (loadDailySkinMAbout() is { Length: > 0 } saved)
            saveDailySkinMAbout(saved.Split('|')[0], count);
    }
}
