/*
 * Keeps the week-card tracks and picks the one for the current theme. The constructor reads all
 * saved tracks and then corrects start dates that lie in the future. Later, setOneWeekBonusByGroup
 * finds a theme's track or begins a new one. Each save writes the whole of allWeekBonusList, so a
 * track that isn't in the list is lost with the next save.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The week cards: for each theme a track of seven days.</summary>
public partial class WeekBonusService
{
    private const int Days = 7;

    public List<OneWeekBonus> allWeekBonusList = [];

    public OneWeekBonus? curOneWeekBonus;

    public WeekBonusService()
    {
        foreach (string entry in SaveUtil.loadWeekBonusAbout().Split('|'))
        {
            // An empty save still splits into one empty entry, which has no comma and is passed
            // over here.
            if (entry.IndexOf(',') > 0)
                Load(new SavedRecord("weekly card", entry, separator: ','));
        }
        // This waits until every entry is read, because it may save, and a save halfway through
        // would drop the tracks that are still to come.
        BringBack();
    }

    /// <summary>Lets a track begin today if it was begun while the clock was ahead.</summary>
    private void BringBack()
    {
        bool isAnyChanged = false;
        foreach (var track in allWeekBonusList)
        {
            var start = ClacUtil.strToTime(track.startTime);
            // The latest start allowed is midnight of the last known server day.
            if (!SavedWaits.CutToLatest(ref start, latest: Registry.LastServerTime.Date))
                continue;
            track.startTime = ClacUtil.timeToStr(start);
            isAnyChanged = true;
        }
        if (isAnyChanged)
            saveWeekBonusAbout();
    }

    private void Load(SavedRecord saved)
    {
        int group = saved.Amount(0);
        // A track needs a row for its first day and a readable date. Otherwise it is logged and
        // left out of the list.
        if (
            RowOf(group, day: 1) == null
            || !DateTime.TryParse(saved.Text(1), CultureInfo.InvariantCulture, out _)
        )
        {
            Log.Warn($"weekly card: no track of group \"{saved.Text(0)}\" begins on \"{saved.Text(1)}\"");
            return;
        }
        var track = new OneWeekBonus(
            group,
            startTime: saved.Text(1),
            advancedCard: saved.Text(2),
            ordinaryCard: saved.Text(3)
        );
        var days = saved.Group(4, separator: '#');
        // Reads at most seven days. A save with fewer gives a shorter track, and "1_0" as a day
        // means that only the ordinary reward was taken.
        for (int day = 1; day <= Math.Min(days.Count, Days); day++)
        {
            var claims = days.Group(day - 1, separator: '_');
            track.rewardList.Add(
                new WeekBonusRewardObj(
                    group,
                    day,
                    ordinaryTaken: claims.Amount(0),
                    advancedTaken: claims.Amount(1)
                )
            );
        }
        allWeekBonusList.Add(track);
    }

    private static GDEWeekBonusRootData? RowOf(int group, int day) =>
        GdeRootUtil.getRootData<GDEWeekBonusRootData>($"week_bonus_{group}_{day}");

    /// <summary>Chooses the track of a theme.</summary>
    public void setOneWeekBonusByGroup(int group, DateTime time)
    {
        // A theme that comes round again gets its earlier track back, with its claims, and only
        // the current day is worked out anew.
        curOneWeekBonus = allWeekBonusList.Find(t => t.group == group);
        if (curOneWeekBonus != null)
        {
            curOneWeekBonus.clacCurDay(time);
            return;
        }
        // A new track starts at midnight, not at the given time, and is saved at once so that its
        // start date stays.
        curOneWeekBonus = new OneWeekBonus(
            group,
            ClacUtil.timeToStr(ClacUtil.MidnightBefore(time)),
            advancedCard: Noted.No,
            ordinaryCard: Noted.No
        )
        {
            curDay = 1,
        };
        for (int day = 1; day <= Days; day++)
            curOneWeekBonus.rewardList.Add(
                new WeekBonusRewardObj(group, day, ordinaryTaken: 0, advancedTaken: 0)
            );
        allWeekBonusList.Add(curOneWeekBonus);
        saveWeekBonusAbout();
    }

    public void saveWeekBonusAbout() =>
        SaveUtil.saveWeekBonusAbout(string.Join('|', allWeekBonusList.Select(t => t.Written())));
}
