namespace EmberWilds;

/// <summary>A quest of the new-year event.</summary>
public partial class NewYearQuestObj : TrackedQuest<GDEQuestRootData>
{
    /// <summary>The goal.</summary>
    public int value1;

    /// <summary>Which events count.</summary>
    public int value2;

    public NewYearQuestObj(GDEQuestRootData row, int curProgress, int claimed)
        : base(row, curProgress, claimed)
    {
        var goal = new SavedRecord(row.Key, row.val_str, '*');
        (value1, value2) = (goal.Int(0), goal.Int(1));
        EndIfDone();
    }

    /// <summary>A quest for beaten monsters unlocks a decoration, and names it where others name their day.</summary>
    public bool checkHasOver()
    {
        if (EndIfReached(value1) && Record.type == NewYearQuestKind.KillMonster)
            Registry.Player!.NewYearEvent?.Unlock(Record.day);
        return IsReached;
    }

    public bool EndIfDone() => checkHasOver();
}
