namespace EmberWilds;

/// <summary>
/// A game that starts far from the day on which it was last played may have a wrong clock. Whatever ends for good, such as a season or
/// a card, waits then until the same clock is still believed some hours later.
/// </summary>
public static class ClockDoubt
{
    /// <summary>Nobody wonders about whoever stays away for a weekend.</summary>
    private const int UsualDaysAway = 3,
        HoursUntilSure = 3;

    public static bool IsOn => IsDoubted(Since, Registry.gb_server_time);

    private static DateTime Since => new SavedRecord("doubt in the clock", SaveUtil.LoadClockDoubt()).Time(0);

    /// <summary>At each start, before anything is loaded that might end.</summary>
    public static void Look()
    {
        var now = Registry.gb_server_time;
        var played = new SavedRecord("last day", SaveUtil.loadEveryDayRefreshTime()).Time(0);
        if (played != default && !IsDoubted(Since, now) && IsLeap(played, now))
            SaveUtil.SaveClockDoubt(now);
    }

    public static bool IsLeap(DateTime played, DateTime now) =>
        now < played.AddDays(-1) || now > played.AddDays(UsualDaysAway);

    private static bool IsDoubted(DateTime since, DateTime now) => now >= since && now < since.AddHours(HoursUntilSure);
}
