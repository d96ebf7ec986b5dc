namespace EmberWilds;

/// <summary>A quest of the season pass.</summary>
public partial class PassQuestObj : TrackedQuest<GDEPassQuestRootData>
{
    /// <summary>The rarity of a quest whose reward needs a bought pass.</summary>
    public const int Elite = 5;

    public string data_key;

    /// <summary>The name that the player reads, with the goal filled in.</summary>
    public string name;

    public PassQuestObj(GDEPassQuestRootData row, int curProgress, int rewardTaken)
        : base(row, curProgress, rewardTaken)
    {
        data_key = row.Key;
        EndIfDone();
        name = QuestKinds.Name(row.type, row.name, row.value1, row.value2);
    }

    /// <summary>Whether the player needs a bought pass to get the quest's reward.</summary>
    public bool IsElite => Record.rariry == Elite;

    /// <summary>Whether the reward can be claimed now.</summary>
    public bool IsWaiting(bool hasPass) => canGetReward() && (hasPass || !IsElite);

    /// <summary>Marks the quest as reached if it is done now, and returns whether it is reached.</summary>
    public bool checkHasOver()
    {
        if (QuestKinds.CurrentLevelFor(Record.type) is { } level)
            curProgress = Math.Min(level, Record.value1);
        return EndIfReached(Record.value1);
    }

    /// <inheritdoc cref="checkHasOver"/>
    public bool EndIfDone() => checkHasOver();
}
