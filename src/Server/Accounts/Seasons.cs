/*
 * Computes the seasons from the time and the first zone's opening alone, so nothing about them is
 * stored. They follow each other without a gap.
 */
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Accounts;

/// <summary>The seasons of the season pass.</summary>
internal static class Seasons
{
    private const int Weeks = 5;
    private const long OneWeek = 7 * Calendar.OneDay;
    private const long Pause = 2 * Calendar.OneDay;
    /// <summary>
    /// 5 weeks and 2 days make 37 days.
    /// </summary>
    public const long LengthInSeconds = Weeks * OneWeek + Pause;

    /// <summary>The number counts from 1.</summary>
    public static (long Number, long Start) NumberAt(long now, long opened)
    {
        // On day 40 after the opening, past is 1: season 2, begun on day 37. A time before the
        // opening counts as season 1.
        long past = Math.Max(0, now - opened) / LengthInSeconds;
        return (past + 1, opened + past * LengthInSeconds);
    }

    public static object At(long now, long opened)
    {
        var (season, start) = NumberAt(now, opened);
        // During the two days of pause, curWeek is 6.
        return new
        {
            seasonNo = $"{season}",
            curWeek = (int)((now - start) / OneWeek) + 1,
            seasonST = start,
            seasonET = start + LengthInSeconds,
            seasonET_T = start + Weeks * OneWeek,
        };
    }

    public static Reply Read(Call call)
    {
        long opened = Zones.FirstOpened(call);
        return new()
        {
            ["event"] = At(call.Now, opened),
            ["nextEvent"] = At(call.Now + LengthInSeconds, opened),
        };
    }
}
