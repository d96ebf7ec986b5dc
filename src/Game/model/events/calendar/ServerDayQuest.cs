namespace EmberWilds;

/// <summary>A quest of an event that counts from the opening of the server.</summary>
public abstract class ServerDayQuest : EventQuest<GDEQuestRootData>
{
    /// <summary>The goal, and which thing counts: a rarity, a box, a kind.</summary>
    public int value1,
        value2;

    protected ServerDayQuest(GDEQuestRootData row, int curProgress, int hasGet)
        : base(row, curProgress, hasGet)
    {
        var goal = new SavedRecord(row.Key, row.val_str, '*');
        (value1, value2) = (goal.Int(0), goal.Int(1));
    }

    /// <summary>Takes in what was reported for the quest's kind; false when it changes nothing.</summary>
    /// <param name="isBest">The number is a level that was reached, not an amount.</param>
    public bool Take(int num, int value_ps, bool isBest)
    {
        if (isBest)
            return TakeBest(num);
        if (AsksForThing(baseData.type) && value2 != value_ps)
            return false;
        curProgress += num;
        return true;
    }

    private bool TakeBest(int num)
    {
        if (num < value1 && num <= curProgress)
            return false;
        curProgress = Math.Min(num, value1);
        return true;
    }

    /// <summary>Kinds that the events of a new server share and that go by the best result.</summary>
    public static bool IsBestOf(int type) => type is 1 or 7 or 10 or 14 or 18 or 23 or 30 or 34 or 37 or 38 or 39;

    private static bool AsksForThing(int type) => type is 4 or 9 or 15 or 16 or 28 or 29 or 33 or 53;
}
