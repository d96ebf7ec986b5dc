namespace EmberWilds;

public partial class NewYearQuestObj : TrackedQuest<GDEQuestRootData>
{
    public int value1;

    public ref int Goal => ref value1;

    /// <summary>For a quest that asks for kills: which kills count, as a value of <see cref="KillCounts"/>.</summary>
    public int value2;

    /// <inheritdoc cref="value2"/>
    public ref int WhatCounts => ref value2;

    public NewYearQuestObj(GDEQuestRootData row, int curProgress, int rewardTaken)
        : base(row, curProgress, rewardTaken)
    {
        var goal = new SavedRecord(row.Key, row.val_str, separator: '*');
        (Goal, WhatCounts) = (goal.Int(0), goal.Int(1));
        EndIfDone();
    }

    public bool checkHasOver()
    {
        if (EndIfReached(Goal) && Record.type == NewYearQuestKind.KillMonster)
            Registry.Player.NewYearEvent?.Unlock(Record.day);
        return IsReached;
    }

    public bool EndIfDone() => checkHasOver();
}
