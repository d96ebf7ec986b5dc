/*
 * Adds deeds to the running event's quests of one kind and saves once if a quest moved. Quests
 * that were reached stay untouched, and a kind without a list is ignored.
 */
namespace EmberWilds;

public partial class NewYearQuestListObj
{
    public List<NewYearQuestObj>? getQuestListByType(int questKind, int thing)
    {
        var list = allNewYearQuestList.GetValueOrDefault(questKind);
        // Below 1, the deed goes to the whole list of its kind; otherwise only to quests whose
        // WhatCounts equals it.
        return thing < 1 ? list : list?.FindAll(q => q.WhatCounts == thing);
    }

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
            // For NewDay, count is the number of the event's day and replaces the progress
            quest.curProgress =
                quest.Record.type == NewYearQuestKind.NewDay ? count : quest.curProgress + count;
            // Checked right after the progress changes, so a monster quest that reaches its goal
            // unlocks its decoration at once.
            quest.EndIfDone();
            isAnyChanged = true;
        }
        if (isAnyChanged)
            SaveUtil.saveNewYearQuestAbout();
    }
}
