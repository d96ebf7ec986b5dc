namespace EmberWilds;

public sealed partial class GuildMineData
{
    private const int Monday = 1;

    public bool CanChallengeToday() => IsContestDay(Registry.ServerNow);

    public bool IsContestToday() => CanChallengeToday();

    /// <summary>Whether there is a contest on this day: on Tuesday, Thursday and Saturday.</summary>
    public static bool IsContestDay(DateTime day) => ClacUtil.getDayOfWeek(day) is 2 or 4 or 6;

    /// <summary>
    /// The reward can be claimed on the days between the contests. On Monday even an unranked guild gets a reward.
    /// </summary>
    public bool CanGetReward()
    {
        int weekday = ClacUtil.getDayOfWeek(Registry.LastServerTime);
        return PlaceRewardTaken == 0 && weekday % 2 == 1 && (rank > 0 || weekday == Monday);
    }
}
