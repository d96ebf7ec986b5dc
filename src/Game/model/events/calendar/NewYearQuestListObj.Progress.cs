namespace EmberWilds;

// What the event's quests count
public partial class NewYearQuestListObj
{
    /// <summary>Null for a list that there isn't; with a <paramref name="thing"/> only the quests that ask for it.</summary>
    public List<NewYearQuestObj>? getQuestListByType(int questKind, int thing)
    {
        var list = allNewYearQuestList.GetValueOrDefault(questKind);
        return thing < 1 ? list : list?.FindAll(q => q.WhatCounts == thing);
    }

    /// <summary>Something has happened that quests of the festival may ask for.</summary>
    public void CountDeed(int questKind, int thing = 0, int count = 1) =>
        check_one_quest_progress_for_new_year(questKind, thing, count);

    public void check_one_quest_progress_for_new_year(int questKind, int thing = 0, int count = 1)
    {
        if (!isFire || getQuestListByType(questKind, thing) is not { } quests)
            return;
        bool isAnyChanged = false;
        foreach (var quest in quests)
        {
            if (quest.IsReached)
                continue;
            // A new day tells the day of the event, which is no sum
            quest.curProgress =
                quest.Record.type == NewYearQuestKind.NewDay ? count : quest.curProgress + count;
            quest.EndIfDone();
            isAnyChanged = true;
        }
        if (isAnyChanged)
            SaveUtil.saveNewYearQuestAbout();
    }
}
