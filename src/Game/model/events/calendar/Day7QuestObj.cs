/*
 * Ties a quest of the fourteen-day event to its goal, its display name and its red dot. The
 * constructor runs the same completion check as later progress does, so a quest that was already
 * met when loaded ends at once.
 */
namespace EmberWilds;

public partial class Day7QuestObj : ServerDayQuest
{
    public string name;

    public Day7QuestObj(GDEQuestRootData row, int curProgress, int rewardTaken)
        : base(row, curProgress, rewardTaken)
    {
        EndIfDone();
        name = QuestKinds.Name(row.type, row.name, Goal, WhatCounts);
    }

    public bool checkHasOver()
    {
        // Kinds with a current level take it as their progress; the others keep their stored
        // count.
        curProgress = QuestKinds.CurrentLevelFor(Record.type) ?? curProgress;
        if (EndIfReached(Goal) && RewardTaken == 0)
            checkShowDayOnePoint();
        return IsReached;
    }

    public bool EndIfDone() => checkHasOver();

    /// <summary>Lights the red dots of a quest whose reward can be claimed.</summary>
    public void checkShowDayOnePoint()
    {
        int day = Record.day;
        if (!canGetReward() || day > Registry.ServerDay)
            return;
        if (Registry.Hud?.NewServerWindow is not { } window)
            return;
        // The window counts days within a week, so day 10 becomes 3.
        Announce.To(() =>
            window.showPointForQuest(
                day <= Day7QuestListObj.DaysOfWeek ? day : day - Day7QuestListObj.DaysOfWeek
            )
        );
    }
}
