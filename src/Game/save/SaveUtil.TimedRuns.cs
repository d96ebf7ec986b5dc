/*
 * Stores the player's standing in the limit challenge and in the rescue, one row per mode, built
 * from the fields of Registry.Account. The account must be up to date before a save, since the
 * whole row is rewritten.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// An empty record stands for level 1, no experience and a full day's tries, in the field order
    /// that saveJiXianAbout writes.
    /// </summary>
    public static string loadJiXianAbout() =>
        Saved("Player_Ji_Xian_About", whenEmpty: $"1|0|{DailyTries.LimitChallenges}|0|0|0|0|0|0|0|0|0");

    public static void SaveLimitChallenge() => saveJiXianAbout();

    public static void saveJiXianAbout() =>
        Save(
            "Player_Ji_Xian_About",
            Row(
                Registry.Account.LimitChallengeProficiency,
                Registry.Account.LimitChallengeExperience,
                Registry.Account.LimitChallengeTriesLeft,
                Registry.Account.NextLimitChallengeMilestone,
                Registry.Account.BestLimitChallengeSeconds
            ) + SixSpareFields
        );

    public static string loadYingJiuAbout() =>
        Saved("Player_Ying_Jiu_About", whenEmpty: $"1|0|{DailyTries.Rescues}|0|0|0|0|0|0|0|0|0|0|0");

    public static void SaveRescue() => saveYingJiuAbout();

    /// <summary>
    /// The first five fields follow the layout of the limit challenge; the ranking place and its
    /// reward come after them, before the spare fields. Inserting a field in between would shift
    /// those in existing saves.
    /// </summary>
    public static void saveYingJiuAbout() =>
        Save(
            "Player_Ying_Jiu_About",
            Row(
                Registry.Account.RescueLevel,
                Registry.Account.RescueExperience,
                Registry.Account.RescueTriesLeft,
                Registry.Account.ClaimedRescueMilestone,
                Registry.Account.BestRescueSeconds,
                Registry.Account.LastRescueRankingPlace,
                Registry.Account.RescueRankingRewardTaken
            ) + SixSpareFields
        );
}
