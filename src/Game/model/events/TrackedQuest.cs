namespace EmberWilds;

/// <summary>A quest of any kind: how far it has come, and whether its reward was taken.</summary>
public abstract class TrackedQuest<TRow>
    where TRow : IGDEData
{
    public TRow baseData;

    public ref TRow Record => ref baseData;

    /// <summary>The goal was reached; a quest never falls back.</summary>
    public bool isOver;

    /// <inheritdoc cref="isOver"/>
    public ref bool IsReached => ref isOver;

    /// <summary>How much of the goal is done.</summary>
    public int curProgress;

    /// <summary>1 once the reward was taken.</summary>
    public int hasGet;

    /// <summary>1 once it was.</summary>
    public ref int RewardTaken => ref hasGet;

    protected TrackedQuest(TRow row, int curProgress, int rewardTaken) =>
        (Record, this.curProgress, this.RewardTaken) = (row, curProgress, rewardTaken);

    /// <summary>It is done, and its reward waits.</summary>
    public bool canGetReward() => IsReached && RewardTaken == 0;

    /// <summary>For a list: claimable ones first, taken ones last.</summary>
    public int PlaceInList =>
        RewardTaken != 0 ? 2
        : IsReached ? 0
        : 1;

    protected bool EndIfReached(int goal)
    {
        if (curProgress >= goal)
            IsReached = true;
        return IsReached;
    }
}
