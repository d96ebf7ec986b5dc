/*
 * Keeps the daily quests, growth quests, special quest tries and survivor missions as text
 * records. The quest and mission saves take no arguments: they rebuild the record from the lists
 * in Registry, so the model has to be changed before the save is called. Loading hands back the
 * text unsplit, with bars between entries and, for quests, underscores between fields.
 */
namespace EmberWilds;

// The entries of each record stand in the order of the quests in their list
public static partial class SaveUtil
{
    private const string NoQuest = "0_0_0",
        NoGoldQuest = "0_0";

    /// <summary>Spare entries behind the daily quests.</summary>
    private static readonly string RoomForDailyQuests = "||" + Repeated(NoQuest, count: 6);

    private static string Progress<T>(TrackedQuest<T> quest)
        where T : IGDEData => $"{quest.curProgress}_{quest.RewardTaken}";

    private static string Repeated(string entry, int count) =>
        string.Join('|', Enumerable.Repeat(entry, count));

    // The record of a new game has more entries than there are quests
    public static string loadQuestAbout() => Saved("Player_Day_Quest_Has_Get", Repeated(NoQuest, count: 24));

    /// <summary>
    /// Leaves an empty text, for which loadQuestAbout returns 24 untouched entries, as in a new
    /// game.
    /// </summary>
    public static void clearQuestAbout() => Clear("Player_Day_Quest_Has_Get");

    /// <summary>
    /// The quests are read inside the callback, so the record shows their state when it runs.
    /// Progress 2, RewardTaken 0 and AskedChapter 5 give "2_0_5".
    /// </summary>
    public static void saveQuestAbout() =>
        SaveLater(
            "Player_Day_Quest_Has_Get",
            record =>
            {
                AddList(
                    record,
                    '|',
                    Registry.Player.DailyQuests.allQuestList,
                    (text, q) => AddRow(text, '_', q.curProgress, q.RewardTaken, q.AskedChapter)
                );
                record.Append(RoomForDailyQuests);
            }
        );

    /// <summary>The growth quests.</summary>
    public static string loadGoldQuestAbout() =>
        Saved("Player_Gold_Quest_Has_Get", Repeated(NoGoldQuest, count: 94));

    public static void clearGoldQuestAbout() => Clear("Player_Gold_Quest_Has_Get");

    /// <summary>
    /// Entries carry no key, so a quest inserted in the middle of the list would take over the
    /// progress saved for another one.
    /// </summary>
    public static void saveGoldQuestAbout() =>
        Save(
            "Player_Gold_Quest_Has_Get",
            string.Concat(Registry.Player.GrowthQuests.allGoldQuestList.Select(q => Progress(q) + "|"))
                + Repeated(NoGoldQuest, count: 12)
        );

    public static string loadGoldQuestCheck6() => Load("Player_Gold_Quest_Check_6");

    public static void saveGoldQuestCheck6() => Save("Player_Gold_Quest_Check_6", "true");

    public static string loadActiveQuestAbout() => Load("Player_Active_Quest_Has_Get");

    public static void saveActiveQuestAbout() =>
        Save("Player_Active_Quest_Has_Get", Row(Registry.Account.SpecialQuestTriesLeft));

    /// <summary>
    /// Closes the missions record. It is written even when all missions are claimed, so that record
    /// is "0" and differs from the "" of one never saved.
    /// </summary>
    private const string EndOfMissions = "0";

    /// <summary>When the survivors next offer new missions; "" if they have never offered any.</summary>
    public static string loadSurviorQuestRefreshTime() => Load("Player_Survior_Quest_Refresh_Time");

    public static void saveSurviorQuestRefreshTime(DateTime overTime) =>
        Save("Player_Survior_Quest_Refresh_Time", overTime);

    public static string loadSurviorQuestAbout() => Load("Player_Survior_Quest_Has_Get");

    public static void SaveMissions() => saveSurviorQuestAbout();

    public static void saveSurviorQuestAbout() =>
        Save(
            "Player_Survior_Quest_Has_Get",
            string.Concat(
                Registry
                    .Player.SurvivorMissions.Missions.Where(mission =>
                        mission.State != SurviorQuestObj.Claimed
                    )
                    .Select(mission => Written(mission) + "|")
            ) + EndOfMissions
        );

    /// <summary>
    /// Commas and bars already separate fields and missions, so rewards use '#' and '*': two of
    /// item a and one of b give "a*2#b*1".
    /// </summary>
    private static string Written(SurviorQuestObj mission)
    {
        string rewards =
            mission.drop_list.Count == 0
                ? Noted.None
                : string.Join('#', mission.drop_list.Select(item => $"{item.Key}*{item.count}"));
        string end =
            mission.State == SurviorQuestObj.Running ? ClacUtil.timeToStr(mission.EndsAt) : Noted.None;
        return $"{mission.Key},{mission.State},{rewards},{end},{Flag(mission.isViewAd)}";
    }
}
