/*
 * Saves progress and remaining tries for two kinds of realm, each in one bar-separated record.
 * Fields are known only by position, so the default for a new game and the order in the save
 * method must change together.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// This default has six fields but saveMiJingInfo writes five, so only the first five are
    /// present in both.
    /// </summary>
    public static string LoadMiJingInfo() =>
        Saved(
            "Mi_Jing_info",
            whenEmpty: $"1|0|{SysObj.HeadquartersFloorsPassedAtFirst}|{DailyTries.BrokenUpMeeting}|0|0"
        );

    public static void SaveRealms() => saveMiJingInfo();

    public static void saveMiJingInfo() =>
        Save(
            "Mi_Jing_info",
            Row(
                Registry.Account.MeetingProficiency,
                Registry.Account.MeetingProficiencyExperience,
                Registry.Account.HeadquartersFloorsPassed,
                Registry.Account.MeetingRealmTriesLeft,
                Registry.Account.TotalHeadquartersFights
            )
        );

    public static string LoadCaiHongInfo() =>
        Saved("cai_hong_info", whenEmpty: $"{DailyTries.Rainbow}|0|0|0|0|0|0");

    public static void SaveRainbow() => saveCaiHongInfo();

    public static void saveCaiHongInfo() =>
        Save("cai_hong_info", Row(Registry.Account.RainbowTriesLeft) + SixSpareFields);
}
