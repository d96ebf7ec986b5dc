namespace EmberWilds;

/// <summary>A quest of a new server's first fourteen days.</summary>
public partial class Day7QuestObj : ServerDayQuest
{
    public string name;

    public Day7QuestObj(GDEQuestRootData row, int curProgress, int claimed)
        : base(row, curProgress, claimed)
    {
        checkHasOver();
        name = QuestKinds.Name(row.type, row.name, value1, value2);
    }

    public bool checkHasOver()
    {
        curProgress = QuestKinds.LevelAsked(baseData.type) ?? curProgress;
        if (EndIfReached(value1) && hasGet == 0)
            checkShowDayOnePoint();
        return isOver;
    }

    /// <summary>Marks the quest's day in the window. Some are done long before their day has come.</summary>
    public void checkShowDayOnePoint()
    {
        int day = baseData.day;
        if (!canGetReward() || day > Registry.ServerDay)
            return;
        if (Registry.Hud?.NewServerWindow is not { } window)
            return;
        Announce.To(() =>
            window.showPointForQuest(day <= Day7QuestListObj.DaysOfWeek ? day : day - Day7QuestListObj.DaysOfWeek)
        );
    }
}
