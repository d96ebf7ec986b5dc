namespace EmberWilds;

/// <summary>
/// A game that starts far from the day on which it was last played may have a wrong clock. Whatever ends for good, such as a season or
/// a card, waits then until the same clock is still believed some hours later.
/// </summary>
public static class ClockDoubt
{
    /// <summary>Nobody wonders about whoever stays away for a weekend.</summary>
    private const int UsualDaysAway = 3;

    /// <summary>After so many, events and contests wait as well.</summary>
    private const int LongDaysAway = 30;

    /// <summary>The doubt lasts this long.</summary>
    private const int HoursUntilSure = 3;

    /// <summary>The clock isn't believed yet.</summary>
    public static bool IsOn => IsDoubted(Since, Registry.LastServerTime);

    /// <summary>The clock has gone back, or more than a month ahead. Then events and contests wait, too; whoever comes back after a week finds the new ones at once.</summary>
    public static bool IsGrave => IsOn && Saved.Flag(1);

    /// <summary>Since when there is doubt, whether it is grave, and the last day that was played before.</summary>
    private static SavedRecord Saved => new("doubt in the clock", SaveUtil.LoadClockDoubt());
    private static DateTime Since => Saved.Time(0);

    /// <summary>At each start, before anything is loaded that might end.</summary>
    public static void CheckClock()
    {
        var now = Registry.LastServerTime;
        var played = new SavedRecord("last day", SaveUtil.LoadLastNewDay()).Time(0);
        if (played == default || IsDoubted(Since, now) || !IsLeap(played, now))
            return;
        if (IsRightAgain(played, now))
            SaveUtil.ForgetClockDoubt();
        else
            SaveUtil.SaveClockDoubt(now, IsLeap(played, now, LongDaysAway), played);
    }

    /// <summary>He was away for one start only, and is back at the day before it.</summary>
    private static bool IsRightAgain(DateTime played, DateTime now)
    {
        var believed = Saved.Time(2);
        return believed != default && !IsLeap(Since, played) && !IsLeap(believed, now);
    }

    private static bool IsLeap(DateTime played, DateTime now, int daysAway = UsualDaysAway) =>
        now < played.AddDays(-1) || now > played.AddDays(daysAway);

    private static bool IsDoubted(DateTime since, DateTime now) =>
        now >= since && now < since.AddHours(HoursUntilSure);
}
