namespace EmberWilds;

/// <summary>The player's daily quests.</summary>
public partial class QuestListObj
{
    private const int MostQuests = 30;

    /// <summary>All quests, in the order of their records.</summary>
    public List<QuestObj> allQuestList = [];

    /// <summary>Quests that the player works on.</summary>
    public List<QuestObj> progressQuestList = [];

    /// <summary>Quests whose reward was claimed.</summary>
    public List<QuestObj> overQuestList = [];

    /// <summary>Quests whose reward can be claimed.</summary>
    public List<QuestObj> rewardQuestList = [];

    public QuestListObj() => refreshList();

    public void refreshList()
    {
        allQuestList.Clear();
        var saved = new SavedRecord("daily quests", SaveUtil.loadQuestAbout());
        foreach (var row in GdeRootUtil.Series<GDEQuestRootData>("quest_", MostQuests))
        {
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

    /// <summary>Sorts the quests into the three lists, and notes whether a reward can be claimed.</summary>
    public void updateShowQuestList()
    {
        progressQuestList.Clear();
        overQuestList.Clear();
        rewardQuestList.Clear();
        foreach (var quest in allQuestList)
            addObjToList(quest);
        Registry.HasDailyQuestReward = rewardQuestList.Count > 0;
    }

    /// <summary>Puts the quest into its list. Returns whether its reward can be claimed.</summary>
    public bool addObjToList(QuestObj questObj)
    {
        var list =
            questObj.RewardTaken == 1 ? overQuestList
            : questObj.IsReached ? rewardQuestList
            : progressQuestList;
        list.Add(questObj);
        return list == rewardQuestList;
    }

    /// <summary>Returns the first quest of a kind that the player works on; null if there is none.</summary>
    public QuestObj? getQuestObjByType(int questKind) =>
        progressQuestList.Find(q => q.Record.type == questKind);

    /// <summary>Counts a deed for the first unfinished quest of its kind. Later quests of that kind don't count it.</summary>
    /// <param name="chapter">The chapter that was passed; 0 for any other deed.</param>
    public void CountDeed(int questKind, int count = 1, int chapter = 0) =>
        check_one_quest_progress(questKind, count, chapter);

    public void check_one_quest_progress(int questKind, int count = 1, int chapter = 0)
    {
        if (!Registry.Player.OwnsShelter || getQuestObjByType(questKind) is not { IsReached: false } quest)
            return;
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
        updateShowQuestList();
        Registry.Account?.SeasonQuests?.CountDeed(PassQuestKind.FinishDailyQuest);
        if (type is DailyQuestKind.FinishQuests or DailyQuestKind.FinishMoreQuests)
            return;
        CountDeed(DailyQuestKind.FinishQuests);
        CountDeed(DailyQuestKind.FinishMoreQuests);
    }

    /// <summary>Begins all quests anew on a new day.</summary>
    public void checkTimeToRefresh(bool isNewDay)
    {
        if (!isNewDay)
            return;
        SaveUtil.clearQuestAbout();
        refreshList();
        SaveUtil.saveQuestAbout();
    }
}
