namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadEveryDayRefreshTime() => Load("Player_Every_Day_Refresh_Time");

    /// <summary>When the game last began a new day for the player; "" before the first.</summary>
    public static string LoadLastNewDay() => loadEveryDayRefreshTime();

    public static void saveEveryDayRefreshTime(DateTime lastDay) =>
        Save("Player_Every_Day_Refresh_Time", lastDay);

    public static void SaveLastNewDay(DateTime lastDay) => saveEveryDayRefreshTime(lastDay);

    /// <summary>The day whose sign-in reward is next, and how many were taken in all.</summary>
    public static string getLoginRewardAbout() => Saved("Login_Reward_About", whenEmpty: "1|0");

    public static void saveLoginRewardAbout() =>
        Save(
            "Login_Reward_About",
            Row(Registry.Account.NextLoginRewardDay, Registry.Account.LoginRewardsTaken)
        );

    public static string getNextLoginRewardGetTime() => Load("Login_Reward_Next_Get_Time");

    public static void saveNextLoginRewardGetTime(DateTime claimableAt) =>
        Save("Login_Reward_Next_Get_Time", claimableAt);

    /// <summary>Which of the newcomer's nine gifts is next; 10 once all are taken.</summary>
    public static string getNewBieRewardAbout() => Saved("NewBie_Reward_About", whenEmpty: "1");

    public static void saveNewBieRewardAbout() => Save("NewBie_Reward_About", Registry.Account.NewcomerStep);

    public static string getNextNewBieRewardGetTime() => Load("NewBie_Reward_Next_Get_Time");

    public static void saveNextNewBieRewardGetTime(DateTime claimableAt) =>
        Save("NewBie_Reward_Next_Get_Time", claimableAt);

    /// <summary>For each theme of the week cards: 1 once today's gift was taken.</summary>
    public static string loadWeekDayGift() => Load("Week_Day_Gift");

    public static void saveWeekDayGift() =>
        Save("Week_Day_Gift", string.Join(',', Registry.Account.WeekCardGifts));

    public static void clearWeekDayGift() => Clear("Week_Day_Gift");

    /// <summary>For each facility of the shelter: 1 once today's gift for its skin was taken.</summary>
    public static string loadSkinDayGift() => Load("Skin_Day_Gift");

    public static void saveSkinDayGift() =>
        Save("Skin_Day_Gift", string.Join(',', Registry.Account.skinDayGiftStatusList));

    public static void clearSkinDayGift() => Clear("Skin_Day_Gift");

    public static string LoadNewDayRewardInfo() =>
        Saved("new_day_reward_info", whenEmpty: "0|0|0|0|0|0|0|0|0");

    public static void saveNewDayRewardInfo() =>
        Save(
            "new_day_reward_info",
            Row([
                .. Registry.Account.NewcomerDayGiftsTaken,
                Registry.Account.CampGiftTaken,
                Registry.Account.ShelterGiftTaken,
            ])
        );

    /// <summary>
    /// How many games of dice are left today, and how often <see cref="WayToCharge"/> has opened a window in the
    /// first week.
    /// </summary>
    public static string load998NpcRewardAbout() =>
        Saved("Player_998_Npc_Reward_About", whenEmpty: $"{DailyTries.Dice}|0|0|0|0|0|0");

    public static void SaveDice() => save998NpcRewardAbout();

    public static void save998NpcRewardAbout() =>
        Save(
            "Player_998_Npc_Reward_About",
            Row(Registry.Account.DiceGamesLeft, Registry.Account.TimesLedToChargeOrEvent) + SixSpareFields
        );

    /// <summary>How often the world map can still give supplies today.</summary>
    public static string loadBigMapRewardAbout() =>
        Saved("Player_Big_Map_Reward_About", whenEmpty: $"{DailyTries.MapSupplies}|0|0|0|0|0|0");

    public static void saveBigMapRewardAbout() =>
        Save("Player_Big_Map_Reward_About", Row(Registry.Account.MapSuppliesLeft) + SixSpareFields);

    /// <summary>Chapters whose reward was taken, each as "difficulty_chapter".</summary>
    public static string LoadHasGetChapterRewardList() => Load("chapter_has_get_reward_list");

    public static void saveHasGetChapterRewardList(string difficultyAndChapter) =>
        Save("chapter_has_get_reward_list", $"{LoadHasGetChapterRewardList()},{difficultyAndChapter}");

    public static string loadDayMailInfo() => Load("Day_Mail_Reward_Info");

    public static void saveDayMailInfo(int count) => Save("Day_Mail_Reward_Info", count);

    /// <summary>The next rewards of the archery challenge, the forest, the headquarters and the mine.</summary>
    public static string loadNpcQuestRewardAbout() => Saved("npc_quest_reward", whenEmpty: "1|1|1|1|0|0|0");

    public static void saveNpcQuestRewardAbout() =>
        Save(
            "npc_quest_reward",
            Row(
                Registry.Account.NextArcheryMilestone,
                Registry.Account.NextForestMilestone,
                Registry.Account.NextHeadquartersMilestone,
                Registry.Account.NextMineGiverMilestone
            ) + SpareFields(3)
        );
}
