namespace EmberWilds;

/// <summary>Quests of the season pass: twelve for each week and three for the day. All that happens in the game is told here; the server's events hear it from this list.</summary>
public partial class PassQuestListObj
{
    private const int LastDailyRow = 10;

    /// <summary>Beginners aren't told of finished quests.</summary>
    private const int LastBeginnerLevel = 5;

    /// <summary>Week 1 to 5.</summary>
    public Dictionary<int, List<PassQuestObj>> weekPassQuestDict = [];

    /// <summary>Today's three.</summary>
    public List<PassQuestObj> dailyQuestList = [];

    public PassQuestListObj()
    {
        var weeks = new SavedRecord("week quests", SaveUtil.loadPassWeekQuestAbout());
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
        var entry = new SavedRecord("daily pass quest", text, separator: '_');
        if (GdeRootUtil.getRootData<GDEPassQuestRootData>("pass_daily_quest_" + entry.Text(0)) is { } row)
            dailyQuestList.Add(
                new PassQuestObj(row, curProgress: entry.Amount(1), rewardTaken: entry.Amount(2))
            );
        else
            Log.Warn($"daily pass quest: the save names \"{entry.Text(0)}\", which there isn't");
    }

    /// <summary>The first one is the same every day.</summary>
    public void genNewDailyQuest()
    {
        dailyQuestList.Clear();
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

    /// <summary>Quests of the weeks that have begun which ask for just this, and daily ones of the kind.</summary>
    /// <param name="detail">What their value2 asks for: a chapter, a rarity or a weapon's EquipType; 0 for other deeds.</param>
    public List<PassQuestObj> getQuestObjListByType(int questKind, int detail, string thing)
    {
        var found = new List<PassQuestObj>();
        int weeks = Math.Min(weekPassQuestDict.Count, Registry.Account.SeasonWeek);
        for (int week = 1; week <= weeks; week++)
        {
            foreach (var quest in weekPassQuestDict[week])
            {
                if (
                    quest.Record.type == questKind
                    && quest.Record.value2 == detail
                    && quest.Record.value3 == thing
                )
                    found.Add(quest);
            }
        }
        foreach (var quest in dailyQuestList)
        {
            if (quest.Record.type == questKind)
                found.Add(quest);
        }
        return found;
    }

    /// <summary>Something has happened that the pass's quests may ask for.</summary>
    /// <param name="detail">A chapter, a rarity or a weapon's EquipType; 0 for other deeds.</param>
    public void CountDeed(int questKind, int count = 1, int detail = 0, string thing = Noted.None) =>
        check_one_quest_progress(questKind, count, detail, thing);

    public void check_one_quest_progress(
        int questKind,
        int count = 1,
        int detail = 0,
        string thing = Noted.None
    )
    {
        Registry.HolidayEvent?.check_holiday_one_quest_progress(questKind, count);
        Registry.VendingMachineEvent?.check_AutoSell_one_quest_progress(questKind, count);
        bool isSeasonOver = Registry.Account.IsBetweenSeasons;
        if (QuestKinds.CurrentLevelFor(questKind) != null)
            TellQuietly(questKind, lastWeek: isSeasonOver ? 0 : Registry.Account.SeasonWeek);
        if (isSeasonOver)
            return;

        bool isAnyChanged = false;
        foreach (var quest in getQuestObjListByType(questKind, detail, thing))
        {
            if (quest.IsReached)
                continue;
            quest.curProgress += count;
            isAnyChanged = true;
            if (quest.EndIfDone())
                ShowFinished(quest);
        }
        if (!isAnyChanged)
            return;
        SaveUtil.savePassDailyQuestAbout();
        SaveUtil.savePassWeekQuestAbout();
    }

    /// <summary>Quests for a level know it in every week, as they do when the game starts; those after <paramref name="lastWeek"/> have nothing to announce.</summary>
    private void TellQuietly(int questKind, int lastWeek)
    {
        foreach (var (week, quests) in weekPassQuestDict)
        {
            if (week > lastWeek)
                quests.FindAll(quest => quest.Record.type == questKind).ForEach(quest => quest.EndIfDone());
        }
    }

    private static void ShowFinished(PassQuestObj quest)
    {
        if (Registry.Player.curLevel > LastBeginnerLevel)
            Announce.Toast(LangUtil.getStr("完成了赛季任务:{0}", quest.name), seconds: 3);
        if (quest.IsWaiting(Registry.Account.HasSeasonPass))
            Announce.To(() => Registry.Hud?.MarkPassButton());
    }
}
