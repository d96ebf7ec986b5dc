namespace EmberWilds;

/// <summary>
/// The nine days of a salary. The next cycle begins on the day on which the player claims the last pay.
/// </summary>
public static class SalaryCycle
{
    /// <summary>
    /// The day of the cycle, from 1; null before the first cycle, and while the clock is set back to before the cycle's
    /// first day.
    /// </summary>
    public static int? Today
    {
        get
        {
            string start = SaveUtil.loadGuildSalaryRefreshTime();
            if (start == "")
                return null;
            int day = (Registry.LastServerTime.Date - ClacUtil.strToTime(start).Date).Days + 1;
            return day < 1 ? null : day;
        }
    }

    public static List<GuildSalaryData> Read()
    {
        List<GuildSalaryData> days = [.. GuildConst.dictSalaryData.Values];
        days.ForEach(day => day.canGet = day.RewardTaken = day.ClaimedForAdvert = 0);
        foreach (
            string piece in SaveUtil.loadGuildSalaryAbout().Split('|', StringSplitOptions.RemoveEmptyEntries)
        )
        {
            var saved = new SavedRecord("a day of the salary", piece, separator: '_');
            if (GuildConst.dictSalaryData.GetValueOrDefault(saved.Text(0)) is { } day)
                (day.RewardTaken, day.canGet, day.ClaimedForAdvert) = (
                    saved.Amount(1),
                    saved.Amount(2),
                    saved.Amount(3)
                );
        }
        return days;
    }

    public static void Begin()
    {
        SaveUtil.clearGuildData(); // this clears only the last cycle's claims, and what was earned in it
        SaveUtil.saveGuildSalaryRefreshTime(ClacUtil.timeToStr(Registry.LastServerTime.Date));
    }
}
