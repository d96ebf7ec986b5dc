namespace EmberWilds;

/// <summary>A quest of the new-year event.</summary>
public partial class NewYearQuestObj : EventQuest<GDEQuestRootData>
{
    public int value1, value2;

    public NewYearQuestObj(GDEQuestRootData row, int curProgress, int hasGet) : base(row, curProgress, hasGet) { }

    public bool checkHasOver() => NotBuilt.Yet<bool>();
    public void checkShowPoint() { }
}
