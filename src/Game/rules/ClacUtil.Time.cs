using System.Globalization;

namespace EmberWilds;

public static partial class ClacUtil
{
    /// <summary>The moment from which seconds are counted: the beginning of 1970 in universal time, as clocks in China showed it.</summary>
    public static readonly DateTime dtStart = new(1970, 1, 1, 8, 0, 0);
    private const string FullForm = "yyyy-MM-dd HH:mm:ss";
    private const string DateForm = "yyyy-MM-dd";

    public static DateTime intToTime(long seconds) => dtStart.AddSeconds(seconds);

    public static long timeToInt(DateTime time) => (time - dtStart).Ticks / TimeSpan.TicksPerSecond;

    public static string intToTimeStr(long seconds) => timeToStr(intToTime(seconds));

    public static string timeToStr(DateTime time) => time.ToString(FullForm, CultureInfo.InvariantCulture);

    public static string DateText(DateTime time) => timeToShotStr(time);

    public static string timeToShotStr(DateTime time) => time.ToString(DateForm, CultureInfo.InvariantCulture);

    /// <summary>
    /// Reads a saved time. A damaged text gives a time long past, so that whatever waits for it is due at once.
    /// </summary>
    public static DateTime strToTime(string text)
    {
        if (DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time))
            return time;
        Log.Warn($"no time: \"{text}\"");
        return default;
    }

    public static double twoTimeSkipSecond(DateTime until, DateTime from) => (until - from).TotalSeconds;

    public static double twoTimeSkipHour(DateTime until, DateTime from) => (until - from).TotalHours;

    public static int twoTimeSkipDays(DateTime until, DateTime from) => (int)(until - from).TotalDays;

    public static string DaysAndHours(DateTime until, DateTime from, bool countsBegunHour = false) =>
        twoTimeSkipHour2(until, from, countsBegunHour);

    public static string twoTimeSkipHour2(DateTime until, DateTime from, bool countsBegunHour = false)
    {
        int hours = (int)twoTimeSkipHour(until, from) + (countsBegunHour ? 1 : 0);
        if (hours > 23)
            return $"{hours / 24}天{hours % 24}小时";
        return hours != 0 || countsBegunHour ? $"{hours % 24}小时" : "<1小时";
    }

    public static string twoTimeSkipMin(DateTime until, DateTime from)
    {
        var span = until - from;
        return $"{(int)span.TotalHours}小时{span.Minutes}分钟";
    }

    public static string HoursAndMinutes(DateTime until, DateTime from) => twoTimeSkipMin(until, from);

    /// <summary>The time between two moments, such as "3小时20分钟", without parts that are zero.</summary>
    public static string twoTimeSkipMin2(DateTime until, DateTime from)
    {
        var span = until - from;
        int hours = (int)span.TotalHours;
        return (hours >= 1 ? $"{hours}小时" : "") + (span.Minutes >= 1 ? $"{span.Minutes}分钟" : "");
    }

    public static string DurationText(double seconds, bool withoutHoursBelowADay = false) =>
        getTimeStrBySecond(seconds, withoutHoursBelowADay);

    public static string getTimeStrBySecond(double seconds, bool withoutHoursBelowADay = false)
    {
        var left = TimeSpan.FromSeconds(Math.Round(Math.Abs(seconds)));
        string hours =
            left.Days > 0 ? $"{left.Days}天 {left.Hours}:"
            : withoutHoursBelowADay ? ""
            : $"{left.Hours}:";
        return $"{hours}{formatVal(left.Minutes)}:{formatVal(left.Seconds)}";
    }

    public static string formatVal(int number) =>
        number <= 9 ? "0" + number : number.ToString(CultureInfo.InvariantCulture);

    public static string getResetTimeStr() => "0点";

    public static DateTime MidnightBefore(DateTime serverTime) => getDayZeroTime(serverTime);

    public static DateTime getDayZeroTime(DateTime serverTime) => serverTime.Date;

    public static DateTime NextMidnight(DateTime serverTime) => getNextDayZeroTime(serverTime);

    public static DateTime getNextDayZeroTime(DateTime serverTime) => serverTime.Date.AddDays(1);

    public static double getCurToNextDayZeroSec(DateTime serverTime) =>
        twoTimeSkipSecond(NextMidnight(serverTime), serverTime);

    /// <summary>The day of the week: 1 = Monday, 7 = Sunday.</summary>
    public static int getDayOfWeek(DateTime serverTime) =>
        serverTime.DayOfWeek == DayOfWeek.Sunday ? 7 : (int)serverTime.DayOfWeek;

    /// <summary>True when seven days or more lie between two times. The name says the opposite: callers ask whether the week is over.</summary>
    public static bool InSameWeek(DateTime baseTime, DateTime targetTime) =>
        twoTimeSkipDays(targetTime, baseTime) > 6;

    /// <inheritdoc cref="CurrentPowerSeason"/>
    public static int getCurPowerRankId() =>
        Registry.ServerDay switch
        {
            < 11 => 1,
            < 21 => 2,
            < 31 => 3,
            var days => (days - 16) / 15 + 3,
        };

    /// <summary>The number of the power ranking's present season.</summary>
    public static int CurrentPowerSeason() => getCurPowerRankId();

    public static DateTime getPowerRankEndDay(int id) =>
        Registry.ServerFirstDay.AddDays(id is >= 1 and <= 3 ? 10 * id : 15 * id - 15);
}
