/*
 * Holds the daily quests and sorts them by state into running, reached and taken lists.
 * refreshList builds the quests from the data rows and the saved progress. Deeds go through
 * check_one_quest_progress, which looks only in progressQuestList, so the lists must be rebuilt
 * whenever a quest changes state. A finished quest can in turn advance the quests that count
 * finished quests.
 */
namespace EmberWilds;

public partial class QuestListObj
{
    private const int MostQuests = 30;

    public List<QuestObj> allQuestList = [];

    public List<QuestObj> progressQuestList = [];

    public List<QuestObj> overQuestList = [];

    public List<QuestObj> rewardQuestList = [];

    public QuestListObj() => refreshList();

    public void refreshList()
    {
        allQuestList.Clear();
        var saved = new SavedRecord("daily quests", SaveUtil.loadQuestAbout());
        foreach (var row in GdeRootUtil.Series<GDEQuestRootData>("quest_", MostQuests))
        {
            // The list's size before the Add is the index of the saved group, so the save must
            // keep the order of the rows.
            var entry = saved.Group(allQuestList.Count, separator: '_');
            allQuestList.Add(
                new QuestObj(
                    row,
                    curProgress: entry.Amount(0),
                    rewardTaken: entry.Amount(1),
                    askedChapter: entry.Amount(2)
                )
            );
        }
        updateShowQuestList();
    }

    public void updateShowQuestList()
    {
        progressQuestList.Clear();
        overQuestList.Clear();
        rewardQuestList.Clear();
        foreach (var quest in allQuestList)
            addObjToList(quest);
        Registry.HasDailyQuestReward = rewardQuestList.Count > 0;
    }

    /// <summary>
    /// Taken is tested before reached, since a taken quest may also be reached. Returns true only
    /// when a reward is waiting.
    /// </summary>
    public bool addObjToList(QuestObj questObj)
    {
        var list =
            questObj.RewardTaken == 1 ? overQuestList
            : questObj.IsReached ? rewardQuestList
            : progressQuestList;
        list.Add(questObj);
        return list == rewardQuestList;
    }

    public QuestObj? getQuestObjByType(int questKind) =>
        progressQuestList.Find(q => q.Record.type == questKind);

    /// <summary>Counts a deed for the first unfinished quest of its kind.</summary>
    /// <param name="chapter">The chapter that was passed; 0 for any other deed.</param>
    public void CountDeed(int questKind, int count = 1, int chapter = 0) =>
        check_one_quest_progress(questKind, count, chapter);

    public void check_one_quest_progress(int questKind, int count = 1, int chapter = 0)
    {
        if (!Registry.Player.OwnsShelter || getQuestObjByType(questKind) is not { IsReached: false } quest)
            return;
        // A given chapter isn't counted by attempts: EndIfDone compares the chapter, and Finish
        // adds the progress once it matches.
        if (questKind != DailyQuestKind.ClearGivenChapter)
            quest.curProgress += count;
        if (quest.EndIfDone(chapter))
            Finish(quest);
        SaveUtil.saveQuestAbout();
    }

    private void Finish(QuestObj quest)
    {
        int type = quest.Record.type;
        if (type == DailyQuestKind.ClearGivenChapter)
            quest.curProgress++;
        // Moves the finished quest out of progressQuestList; otherwise the search would keep
        // finding it first and drop later deeds of its kind.
        updateShowQuestList();
        Registry.Account?.SeasonQuests?.CountDeed(PassQuestKind.FinishDailyQuest);
        // These two kinds count finished quests themselves; stopping here keeps them from
        // advancing each other.
        if (type is DailyQuestKind.FinishQuests or DailyQuestKind.FinishMoreQuests)
            return;
        CountDeed(DailyQuestKind.FinishQuests);
        CountDeed(DailyQuestKind.FinishMoreQuests);
    }

    public void checkTimeToRefresh(bool isNewDay)
    {
        if (!isNewDay)
            return;
        // Cleared first, because refreshList reads the progress back from the save. The save at
        // the end keeps the chapters that the new quests have drawn.
        SaveUtil.clearQuestAbout();
        refreshList();
        SaveUtil.saveQuestAbout();
    }
}
