namespace EmberWilds;

/// <summary>A quest of the season pass.</summary>
public partial class PassQuestObj : TrackedQuest<GDEPassQuestRootData>
{
    /// <summary>The rarity whose reward needs a bought pass.</summary>
    public const int Elite = 5;

    public string data_key;

    /// <summary>As the player reads it, with the goal in it.</summary>
    public string name;

    public PassQuestObj(GDEPassQuestRootData row, int curProgress, int rewardTaken)
        : base(row, curProgress, rewardTaken)
    {
        data_key = row.Key;
        EndIfDone();
        name = QuestKinds.Name(row.type, row.name, row.value1, row.value2);
    }

    /// <summary>Only a bought pass pays for it.</summary>
    public bool IsElite => Record.rariry == Elite;

    /// <summary>The player only has to take it.</summary>
    public bool IsWaiting(bool hasPass) => canGetReward() && (hasPass || !IsElite);

    /// <summary>Looks whether it is done now.</summary>
    public bool checkHasOver()
    {
        if (QuestKinds.CurrentLevelFor(Record.type) is { } level)
            curProgress = Math.Min(level, Record.value1);
        return EndIfReached(Record.value1);
    }

    /// <inheritdoc cref="checkHasOver"/>
    public bool EndIfDone() => checkHasOver();
}
