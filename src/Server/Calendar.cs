namespace EmberWilds.Server;

/// <summary>Days and weeks as the game counts them: eight hours before Greenwich, wherever the server stands.</summary>
public static class Calendar
{
    public const long OneDay = 24 * 60 * 60;
    private const long Ahead = 8 * 60 * 60;
    private const long FirstMonday = 4; // 1970 began on a Thursday

    public static long Now(TimeProvider clock) => clock.GetUtcNow().ToUnixTimeSeconds();

    public static long Day(long seconds) => (seconds + Ahead) / OneDay;

    public static long Week(long seconds) => (Day(seconds) - FirstMonday) / 7;

    public static DayOfWeek Weekday(long day) => (DayOfWeek)((day - FirstMonday + 1) % 7);

    public static long Hour(long seconds) => (seconds - Midnight(seconds)) / 3600;

    public static DateOnly Date(long seconds) => DateOnly.FromDateTime(DateTime.UnixEpoch.AddDays(Day(seconds)));

    /// <summary>When the day began.</summary>
    public static long Midnight(long seconds) => Day(seconds) * OneDay - Ahead;
}
