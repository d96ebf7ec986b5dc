namespace EmberWilds;

/// <summary>A quest of an event that counts from the opening of the server.</summary>
public abstract class ServerDayQuest : EventQuest<GDEQuestRootData>
{
    /// <summary>The goal.</summary>
    public int value1;

    /// <summary>Which thing counts: a rarity, a box, a kind.</summary>
    public int value2;

    protected ServerDayQuest(GDEQuestRootData row, int curProgress, int claimed)
        : base(row, curProgress, claimed)
    {
        var goal = new SavedRecord(row.Key, row.val_str, '*');
        (value1, value2) = (goal.Int(0), goal.Int(1));
    }

    /// <summary>Takes in what was reported for the quest's kind; false when it changes nothing.</summary>
    /// <param name="value_ps">Which thing it was, for quests that ask for one: a rarity, a box, a kind.</param>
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
    public static bool IsBestOf(int type) =>
        type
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

    private static bool AsksForThing(int type) =>
        type
            is EventQuestKind.MergePet
                or EventQuestKind.MergeStone
                or EventQuestKind.BreakBodyTool
                or EventQuestKind.OwnSkin
                or EventQuestKind.OpenPetBox
                or EventQuestKind.OpenStoneBox
                or EventQuestKind.MergeGem
                or EventQuestKind.MergeCore;
}
