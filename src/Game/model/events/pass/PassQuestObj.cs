namespace EmberWilds;

/// <summary>A quest of the season pass.</summary>
public partial class PassQuestObj : TrackedQuest<GDEPassQuestRootData>
{
    /// <summary>The rarity whose reward needs a bought pass.</summary>
    public const int Elite = 5;

    public string data_key;
    public string name;

    public PassQuestObj(GDEPassQuestRootData data, int curProgress, int claimed)
        : base(data, curProgress, claimed)
    {
        data_key = data.Key;
        EndIfDone();
        name = QuestKinds.Name(data.type, data.name, data.value1, data.value2);
    }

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

    public bool EndIfDone() => checkHasOver();
}
