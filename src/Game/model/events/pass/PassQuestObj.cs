/*
 * Joins a season quest's table row to its progress and claimed flag, and tells when it is done and
 * claimable.
 */
namespace EmberWilds;

public partial class PassQuestObj : TrackedQuest<GDEPassQuestRootData>
{
    /// <summary>The rarity of a quest whose reward needs a bought pass.</summary>
    public const int Elite = 5;

    public string data_key;

    public string name;

    public PassQuestObj(GDEPassQuestRootData row, int curProgress, int rewardTaken)
        : base(row, curProgress, rewardTaken)
    {
        data_key = row.Key;
        EndIfDone();
        name = QuestKinds.Name(row.type, row.name, row.value1, row.value2);
    }

    public bool IsElite => Record.rariry == Elite;

    public bool IsWaiting(bool hasPass) => canGetReward() && (hasPass || !IsElite);

    public bool checkHasOver()
    {
        // Kinds with a current level take their progress from it, capped at the goal: for a goal
        // of 30, level 42 gives 30 and level 12 gives 12. Other kinds keep their counted progress.
        if (QuestKinds.CurrentLevelFor(Record.type) is { } level)
            curProgress = Math.Min(level, Record.value1);
        return EndIfReached(Record.value1);
    }

    public bool EndIfDone() => checkHasOver();
}
