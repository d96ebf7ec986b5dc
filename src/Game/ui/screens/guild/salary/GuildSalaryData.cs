using System.Globalization;

namespace EmberWilds;

/// <summary>A day of the guild's salary.</summary>
public sealed class GuildSalaryData(int day, int needCount, string itemKey, int itemCount)
{
    public int day = day,
        needCount = needCount;
    public string itemKey = itemKey;
    public int itemCount = itemCount;

    /// <summary>1 once it can be claimed, was claimed, and was claimed again for an advert.</summary>
    public int canGet,
        hasGet,
        canViewAd;

    /// <summary>Whether its day has come and enough was contributed for it. The day on which the cycle begins is its first.</summary>
    public bool CheckCanGet()
    {
        string start = SaveUtil.loadGuildSalaryRefreshTime();
        if (start == "")
            return false;
        if (!DateTime.TryParse(start, CultureInfo.InvariantCulture, out var first))
        {
            Log.Warn($" ex = the salary can't begin at \"{start}\"");
            return false;
        }
        int today = (MyGameGolbal.gb_server_time.Date - first.Date).Days + 1;
        if (today < 1)
            return false;
        canGet = today >= day && GuildData.getUserContributionSeason() >= needCount ? 1 : 0;
        return canGet == 1;
    }
}
