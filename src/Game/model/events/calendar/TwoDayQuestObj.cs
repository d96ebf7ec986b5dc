namespace EmberWilds;

/// <summary>A quest or login gift of the day's theme.</summary>
public partial class TwoDayQuestObj : EventQuest<GDEQuestRootData>
{
    public int value1, value2;

    public TwoDayQuestObj(GDEQuestRootData row, int curProgress, int hasGet) : base(row, curProgress, hasGet) { }

    public bool checkHasOver() => NotBuilt.Yet<bool>();
    public void checkShowPoint() => NotBuilt.Yet();
}
