namespace EmberWilds;

/// <summary>A quest of any kind: its progress, and whether its reward was claimed.</summary>
public abstract class TrackedQuest<TRow>
    where TRow : IGDEData
{
    public TRow baseData;

    public ref TRow Record => ref baseData;

    /// <summary>A quest stays reached, even if its progress falls.</summary>
    public bool isOver;

    /// <inheritdoc cref="isOver"/>
    public ref bool IsReached => ref isOver;

    public int curProgress;

    public int hasGet;

    public ref int RewardTaken => ref hasGet;

    protected TrackedQuest(TRow row, int curProgress, int rewardTaken) =>
        (Record, this.curProgress, this.RewardTaken) = (row, curProgress, rewardTaken);

    public bool canGetReward() => IsReached && RewardTaken == 0;

    /// <summary>The quest's place in a sorted list: claimable quests first, claimed ones last.</summary>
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
