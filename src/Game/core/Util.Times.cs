using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace EmberWilds;

public static partial class Util
{
    private static int? _timeZoneOffset;

    /// <summary>Seconds as a short text, such as "59s" or "2:5".</summary>
    public static string convertLeftTime(float seconds)
    {
        int whole = (int)MathF.Floor(seconds);
        return whole < 60 ? whole + "s" : $"{whole / 60}:{whole % 60}";
    }

    public static int getTimeZoneOffset() =>
        _timeZoneOffset ??= Math.Clamp(TimeZoneInfo.Local.GetUtcOffset(DateTime.Now).Hours, -12, 12);

    public static string CreateMD5(string input) =>
        Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(input)));

    public static string getDateTimeMeanStr() =>
        DateTime.Now.ToString("yyyyMMddHHmmssffff", CultureInfo.InvariantCulture);

    /// <summary>
    /// Writes seconds since 1970 as a date and a time. Despite the name, they aren't shifted to the local time zone.
    /// </summary>
    public static string toLocalTimeStr(int seconds) =>
        DateTime.UnixEpoch.AddSeconds(seconds).ToString(CultureInfo.CurrentCulture);

    /// <summary>The device's time in seconds since 1970.</summary>
    public static string getTimeStamp() =>
        Math.Round((DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds).ToString(CultureInfo.InvariantCulture);
}
