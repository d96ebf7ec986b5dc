namespace EmberWilds;

/// <summary>A quest of a new server's first fourteen days.</summary>
public partial class Day7QuestObj : EventQuest<GDEQuestRootData>
{
    public string name = "";
    public int value1, value2;

    public Day7QuestObj(GDEQuestRootData row, int curProgress, int hasGet) : base(row, curProgress, hasGet) { }

    public bool checkHasOver() => NotBuilt.Yet<bool>();
    public void checkShowDayOnePoint() => NotBuilt.Yet();
}
