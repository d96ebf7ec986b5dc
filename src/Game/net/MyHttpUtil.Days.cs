using System.Globalization;

namespace EmberWilds;

// The server's time, and whether a day has passed
public static partial class MyHttpUtil
{
    /// <summary>A question about the day is on its way.</summary>
    public static bool isGetSkipDayIng;

    public static void getServerTime(Action<GetTimeResultData>? resultCallback, Action<GetResultError>? errorCallback) => NotBuilt.Yet();

    /// <summary>Asks the server whether a saved time lies on another day; the answer comes with the server's time as text. A question too many is dropped.</summary>
    public static void checkSkipOneDay(string loadTime, Action<bool, string> resultSuccCallback) => NotBuilt.Yet();

    /// <summary>True when nothing was saved, or on another date. A damaged time is no new day.</summary>
    public static bool checkSkipOneDayUseTime(string loadTime, DateTime serverTime)
    {
        if (loadTime.Length == 0) return true;
        if (DateTime.TryParse(loadTime, CultureInfo.InvariantCulture, out var saved)) return saved.Date != serverTime.Date;
        Log.Error($" ex = \"{loadTime}\" is no time");
        return false;
    }
}
