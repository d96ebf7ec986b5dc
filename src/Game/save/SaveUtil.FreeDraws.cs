/*
 * Keeps the time of the next free draw for pets, stones and cores, each under its own key. The
 * methods come in pairs, where the second name just forwards to the first, so both reach the same
 * record. Nothing here decides whether a draw is free; callers compare the text they get.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>A time long past, so that the first draw is free at once.</summary>
    private static string LongAgo => ClacUtil.timeToStr(Registry.LastServerTime.AddYears(-5));

    /// <summary>
    /// LongAgo is worked out on this call even if a time is saved, so Registry.LastServerTime must
    /// already hold a date from which five years can be taken.
    /// </summary>
    public static string loadDailyFreePetRefreshTime() => Saved("Daily_Free_Pet_Refresh_Time", LongAgo);

    public static string NextFreePetDraw() => loadDailyFreePetRefreshTime();

    /// <summary>
    /// The text is stored as given. Readers may get LongAgo instead, so it should have the form
    /// that ClacUtil.timeToStr writes.
    /// </summary>
    public static void saveDailyFreePetRefreshTime(string nextDraw) =>
        Save("Daily_Free_Pet_Refresh_Time", nextDraw);

    public static void SaveNextFreePetDraw(string nextDraw) => saveDailyFreePetRefreshTime(nextDraw);

    public static string loadDailyFreeStoneRefreshTime() => Saved("Daily_Free_Stone_Refresh_Time", LongAgo);

    public static string NextFreeStoneDraw() => loadDailyFreeStoneRefreshTime();

    public static void saveDailyFreeStoneRefreshTime(string nextDraw) =>
        Save("Daily_Free_Stone_Refresh_Time", nextDraw);

    public static void SaveNextFreeStoneDraw(string nextDraw) => saveDailyFreeStoneRefreshTime(nextDraw);

    public static string loadDailyFreeCoreRefreshTime() => Saved("Daily_Free_Core_Refresh_Time", LongAgo);

    public static string NextFreeCoreDraw() => loadDailyFreeCoreRefreshTime();

    public static void saveDailyFreeCoreRefreshTime(string nextDraw) =>
        Save("Daily_Free_Core_Refresh_Time", nextDraw);

    public static void SaveNextFreeCoreDraw(string nextDraw) => saveDailyFreeCoreRefreshTime(nextDraw);
}
