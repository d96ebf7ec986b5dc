namespace EmberWilds;

// On which days the guilds dig against each other, and when their places are rewarded
public sealed partial class GuildMineData
{
    private const int Monday = 1;

    public bool CanChallengeToday() => IsContestDay(Registry.ServerNow);

    /// <summary>Guilds dig against each other on this day of the week.</summary>
    public bool IsContestToday() => CanChallengeToday();

    /// <summary>Tuesday, Thursday and Saturday.</summary>
    public static bool IsContestDay(DateTime day) => ClacUtil.getDayOfWeek(day) is 2 or 4 or 6;

    /// <summary>Between the days of fighting, and on Monday also without a place.</summary>
    public bool CanGetReward()
    {
        int weekday = ClacUtil.getDayOfWeek(Registry.LastServerTime);
        return PlaceRewardTaken == 0 && weekday % 2 == 1 && (rank > 0 || weekday == Monday);
    }
}
