using System.Globalization;

namespace EmberWilds;

// Whether a day has passed
public static partial class MyHttpUtil
{
    /// <summary>True when nothing was saved, or on another date. A damaged time is no new day.</summary>
    public static bool checkSkipOneDayUseTime(string loadTime, DateTime serverTime)
    {
        if (loadTime.Length == 0) return true;
        if (DateTime.TryParse(loadTime, CultureInfo.InvariantCulture, out var saved)) return saved.Date != serverTime.Date;
        Log.Error($" ex = \"{loadTime}\" is no time");
        return false;
    }
}
