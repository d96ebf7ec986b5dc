/*
 * Keeps the player's daily guild data in step with the server's date. ReadDay loads the signings,
 * gifts and trades from the save; on a new date BeginDay resets them and DrawLists draws new
 * offers. NoteSigning uses the same two steps when the date changes while the game is running.
 */
namespace EmberWilds;

public sealed partial class GuildData
{
    private const int GiftsADay = 6,
        TradesADay = 4,
        Monday = 1;

    public List<string> alreadyDonateList = [];

    /// <summary>
    /// Compares calendar dates, not hours: from 23:59 to 00:01 is a new day.
    /// </summary>
    private static bool IsNewDay =>
        new SavedRecord("day in the guild", SaveUtil.loadGuildDailyRefreshTime()).Time(0).Date
        != Registry.LastServerTime.Date;

    private void ReadDay()
    {
        ReadSignings(SaveUtil.loadGuildSignInData());
        // Both lists must be there; if one is missing, both are drawn again, even in the middle of
        // a day.
        bool hasLists = SaveUtil.loadGuildDonateToday() != "" && SaveUtil.loadGuildRecyclingToday() != "";
        alreadyDonateList = Pieces(SaveUtil.loadAlreadyGuildDonateToday(), '|');
        if (IsNewDay)
            BeginDay();
        else if (hasLists)
        {
            donateListToday =
            [
                .. Pieces(SaveUtil.loadGuildDonateToday(), '_').Select(place => place.ToWhole()),
            ];
            recyclingListToday ??= ReadTrades(SaveUtil.loadGuildRecyclingToday()); // an open scrapyard marks its trades in this list, so the list must stay
            return;
        }
        DrawLists();
    }

    /// <summary>
    /// Doesn't draw the offers, so the caller has to call DrawLists afterwards.
    /// </summary>
    private void BeginDay()
    {
        var now = Registry.LastServerTime;
        // Must be worked out before the next save overwrites the time of the last visit.
        bool wasHereYesterday =
            SaveUtil.loadGuildDailyRefreshTime() is { Length: > 0 } last
            && ClacUtil.strToTime(last).Date == now.Date.AddDays(-1);
        SaveUtil.saveGuildDailyRefreshTime(ClacUtil.timeToStr(now));
        isSignSilver = isSignGold = false;
        alreadyDonateList = [];
        SaveUtil.saveGuildSignInData(isSignSilver: false, isSignGold: false);
        SaveUtil.saveAlreadyGuildDonateToday(alreadyDonateList);
        if (ClacUtil.getDayOfWeek(now) != Monday || !wasHereYesterday) // on Monday the game must still know whether the reward for Saturday's contest was claimed on Sunday
            SaveUtil.clearGuildMineDataToday();
        // Comes after the possible clearing, so that the object in memory follows the save.
        VeinDay.ReadToday();
    }

    private static List<string> Pieces(string saved, char separator) =>
        [.. saved.Split(separator, StringSplitOptions.RemoveEmptyEntries)];
}
