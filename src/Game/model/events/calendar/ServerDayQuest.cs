namespace EmberWilds;

/// <summary>A quest of an event that counts from the server's opening.</summary>
public abstract class ServerDayQuest : TrackedQuest<GDEQuestRootData>
{
    public int value1;

    public ref int Goal => ref value1;

    /// <summary>
    /// The rarity, box or kind of thing that the quest asks for, or the breakthroughs that a body tool needs.
    /// </summary>
    public int value2;

    /// <inheritdoc cref="value2"/>
    public ref int WhatCounts => ref value2;

    protected ServerDayQuest(GDEQuestRootData row, int curProgress, int rewardTaken)
        : base(row, curProgress, rewardTaken)
    {
        var goal = new SavedRecord(row.Key, row.val_str, separator: '*');
        (Goal, WhatCounts) = (goal.Int(0), goal.Int(1));
    }

    /// <param name="isBest">Whether the number is a level that was reached, and not an amount to add.</param>
    public bool Take(int count, int thing, bool isBest)
    {
        if (isBest)
            return TakeBest(count);
        if (AsksForThing(Record.type) && WhatCounts != thing)
            return false;
        curProgress += count;
        return true;
    }

    private bool TakeBest(int count)
    {
        if (count < Goal && count <= curProgress)
            return false;
        curProgress = Math.Min(count, Goal);
        return true;
    }

    public static bool CountsBestResult(int questKind) =>
        questKind
            is EventQuestKind.ClearGivenChapter
                or EventQuestKind.AbyssFloor
                or EventQuestKind.ShelterReaches
                or EventQuestKind.BodyToolReaches
                or EventQuestKind.LimitChallengeFloor
                or EventQuestKind.ArcheryFloor
                or EventQuestKind.MineFloor
                or EventQuestKind.DrillReaches
                or EventQuestKind.MotorcycleReaches
                or EventQuestKind.LumberMachineReaches
                or EventQuestKind.ResearchReaches;

    private static bool AsksForThing(int questKind) =>
        questKind
            is EventQuestKind.MergePet
                or EventQuestKind.MergeStone
                or EventQuestKind.BreakBodyTool
                or EventQuestKind.OwnSkin
                or EventQuestKind.OpenPetBox
                or EventQuestKind.OpenStoneBox
                or EventQuestKind.MergeGem
                or EventQuestKind.MergeCore;
}
