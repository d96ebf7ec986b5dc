namespace EmberWilds.Server;

/// <summary>Days and weeks as the game counts them: eight hours ahead of Greenwich, wherever the server stands.</summary>
public static class Calendar
{
    private const long OneHour = 60 * 60;

    public const long OneDay = 24 * OneHour;
    private const long Ahead = 8 * OneHour;
    private const long FirstMonday = 4; // 1970 began on a Thursday

    /// <summary>Days since the beginning of 1970.</summary>
    public static long Day(long seconds) => (seconds + Ahead) / OneDay;

    /// <summary>Grows by 1 each Monday.</summary>
    public static long Week(long seconds) => (Day(seconds) - FirstMonday) / 7;

    public static DayOfWeek Weekday(long day) => (DayOfWeek)((day - FirstMonday + 1) % 7); // weeks of .NET begin on Sunday

    public static long Hour(long seconds) => (seconds - Midnight(seconds)) / OneHour;

    public static DateOnly Date(long seconds) =>
        DateOnly.FromDateTime(DateTime.UnixEpoch.AddDays(Day(seconds)));

    /// <summary>In seconds since 1970.</summary>
    public static long Midnight(long seconds) => Day(seconds) * OneDay - Ahead;
}
