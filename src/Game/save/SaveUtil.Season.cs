namespace EmberWilds;

public static partial class SaveUtil
{
    public static string LoadSeasonInfo() => Saved("season_info", whenEmpty: "1|0|0|0|0|0|0|0|0|0|0|0|0|0");

    public static void saveSeasonInfo() =>
        Save(
            "season_info",
            Row(
                Registry.Account.SeasonLevelReached,
                Registry.Account.SeasonExperience,
                Registry.Account.PassOwned,
                Registry.Account.SeasonPoints,
                Registry.Account.SeasonNumber,
                Registry.Account.SeasonTicketTaken
            ) + SpareFields(7)
        );

    /// <summary>Forgets the last season when a new one begins. What could be exchanged only once stays exchanged, and the week cards stay as they are.</summary>
    public static void clearSeason() =>
        Clear(
            "season_info",
            "pass_reward_list",
            "pass_change_item_list",
            "Season_week_quest_about",
            "Season_daily_quest_about",
            "Season_daily_quest_or_change_Refresh_Time"
        );

    /// <summary>The idle reward, the likes left in most rankings, and the seasons whose rewards were paid.</summary>
    public static string loadGuaJiAbout() => Load("gua_ji_About");

    public static void SaveIdleRewardAndLikes() => saveGuaJiAbout();

    public static void saveGuaJiAbout()
    {
        var a = Registry.Account;
        object[] fields =
        [
            ClacUtil.timeToStr(a.IdleSince),
            // no longer read, but keeps the other fields in their places
            a.curDayGuaJiGet,
            a.PowerLikesLeft,
            a.LatestPowerSeason,
            string.Join('_', a.SettledPowerSeasons),
            a.HeadquartersLikesLeft,
            a.LatestHeadquartersSeason,
            string.Join('_', a.SettledHeadquartersSeasons),
            a.IdleGearTaken,
            ClacUtil.timeToStr(a.NextIdleGear),
            a.SeasonLikesLeft,
            a.HallLikesLeft,
            a.ShelterLikesLeft,
            a.AdventureLikesLeft,
            a.MineLikesLeft,
            a.AbyssLikesLeft,
            a.ChapterLikesLeft,
        ];
        Save("gua_ji_About", string.Join('|', fields) + SpareFields(4));
    }
}
