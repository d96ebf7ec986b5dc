/*
 * Keeps the season's quests: weekly ones in a dictionary keyed by week from 1, daily ones in a
 * list. The constructor joins table rows with saved progress, and each quest checks on creation
 * whether it is already done. A new day replaces the daily list and saves it.
 */
namespace EmberWilds;

/// <summary>The quests of the season pass: twelve for each week and three for the day.</summary>
public partial class PassQuestListObj
{
    private const int LastDailyRow = 10;

    public Dictionary<int, List<PassQuestObj>> weekPassQuestDict = [];

    public List<PassQuestObj> dailyQuestList = [];

    public PassQuestListObj()
    {
        var weeks = new SavedRecord("week quests", SaveUtil.loadPassWeekQuestAbout());
        // Weeks start at 1 but saved groups at 0, so week 1 reads group 0. Quests within a week
        // are matched by position in the same way, so reordering them would move progress to
        // another quest.
        for (int week = 1; week <= Consts.WeeksInSeason; week++)
            weekPassQuestDict[week] = LoadWeek(week, weeks.Group(week - 1, separator: ','));
        foreach (
            string entry in SaveUtil
                .loadPassDailyQuestAbout()
                .Split('|', StringSplitOptions.RemoveEmptyEntries)
        )
            LoadDaily(entry);
    }

    private static List<PassQuestObj> LoadWeek(int week, SavedRecord saved)
    {
        var quests = new List<PassQuestObj>();
        for (int number = 1; number <= Consts.season_one_week_quest_count; number++)
        {
            var entry = saved.Group(number - 1, separator: '_');
            quests.Add(
                new PassQuestObj(
                    GdeRootUtil.Needed<GDEPassQuestRootData>($"pass_week_quest_{week}_{number}"),
                    curProgress: entry.Amount(0),
                    rewardTaken: entry.Amount(1)
                )
            );
        }
        return quests;
    }

    private void LoadDaily(string text)
    {
        // A daily entry names its row first: "7_20_0" is row 7 with progress 20 and its reward
        // unclaimed. An unknown row is dropped with a warning, and the others still load.
        var entry = new SavedRecord("daily pass quest", text, separator: '_');
        if (GdeRootUtil.getRootData<GDEPassQuestRootData>("pass_daily_quest_" + entry.Text(0)) is { } row)
            dailyQuestList.Add(
                new PassQuestObj(row, curProgress: entry.Amount(1), rewardTaken: entry.Amount(2))
            );
        else
            Log.Warn($"daily pass quest: the save names \"{entry.Text(0)}\", which doesn't exist");
    }

    /// <summary>
    /// Folds the experience of finished, unclaimed weekly quests into the given level and returns
    /// the result, without marking the quests as claimed. Two quests of 60 take level 5 with 0
    /// experience to 60, then to level 6 with 20.
    /// </summary>
    public SeasonLevel AddForgotten(SeasonLevel reached, bool hasPass) =>
        weekPassQuestDict
            .Values.SelectMany(week => week)
            .Where(quest => quest.IsWaiting(hasPass))
            .Aggregate(reached, (level, quest) => level.Gain(quest.Record.exp_count, out _));

    /// <summary>Makes the three quests of the day.</summary>
    public void genNewDailyQuest()
    {
        dailyQuestList.Clear();
        // Row 0 comes every day, joined by two different rows from 1 to 10, for example 0, 4 and
        // 9.
        foreach (int number in (int[])[0, .. ClacUtil.DrawDifferent(count: 2, least: 1, most: LastDailyRow)])
            dailyQuestList.Add(
                new PassQuestObj(
                    GdeRootUtil.Needed<GDEPassQuestRootData>("pass_daily_quest_" + number),
                    curProgress: 0,
                    rewardTaken: 0
                )
            );
        SaveUtil.savePassDailyQuestAbout();
    }

    public void checkTimeToRefreshDaily(bool isNewDay)
    {
        if (isNewDay)
            genNewDailyQuest();
    }
}
