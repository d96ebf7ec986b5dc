namespace EmberWilds;

public partial class Day7QuestListObj
{
    public List<Day7QuestObj> getQuestListByType(int questKind) =>
        allDay7QuestList.FindAll(q =>
            q.Record.type == questKind && !q.IsReached && q.Record.day <= Registry.ServerDay
        );

    /// <param name="questKind">An <see cref="EventQuestKind"/>.</param>
    /// <param name="thing">What the deed was about, for quests that ask for a particular rarity, box or kind.</param>
    /// <param name="count">
    /// How many deeds to add. For kinds of quests that count the best result
    /// (<see cref="ServerDayQuest.CountsBestResult"/>), how far the player got.
    /// </param>
    public void CountDeed(int questKind, int count = 1, int thing = 0) =>
        check_one_quest_progress_for_day7(questKind, count, thing);

    public void NoteBest(int questKind, int reached) => CountDeed(questKind, count: reached);

    public void check_one_quest_progress_for_day7(int questKind, int count = 1, int thing = 0)
    {
        if (hasOver)
            return;
        bool isBest = ServerDayQuest.CountsBestResult(questKind) || questKind == EventQuestKind.Friends;
        bool isAnyChanged = false;
        foreach (var quest in getQuestListByType(questKind))
        {
            if (questKind == EventQuestKind.WearRedToolsWithBreaks)
                checkType40Quest(quest);
            else
                isAnyChanged |= quest.Take(count, thing, isBest);
            quest.EndIfDone();
            isAnyChanged |= quest.IsReached;
        }
        if (isAnyChanged)
            SaveUtil.saveDay7QuestAbout();
    }

    /// <summary>Completes a quest about red body tools once the player wears enough of them.</summary>
    public void checkType40Quest(Day7QuestObj day7QuestObj)
    {
        if (day7QuestObj.WhatCounts is < 1 or > 3)
            return;
        int tools = Registry.Player.BodyTools.Fitted.Count(t =>
            t?.Record.rarity == Rarity.Red && t.body_tool_step >= day7QuestObj.WhatCounts
        );
        if (tools >= day7QuestObj.Goal)
            day7QuestObj.curProgress = day7QuestObj.Goal;
    }
}
