namespace EmberWilds;

/// <summary>A quest of any kind: how far it has come, and whether its reward was taken.</summary>
public abstract class EventQuest<TRow>
    where TRow : IGDEData
{
    public TRow baseData;

    /// <summary>The goal was reached; a quest never falls back.</summary>
    public bool isOver;
    public int curProgress;

    /// <summary>1 once the reward was taken.</summary>
    public int hasGet;

    protected EventQuest(TRow row, int curProgress, int claimed) =>
        (baseData, this.curProgress, this.hasGet) = (row, curProgress, claimed);

    /// <summary>It is done, and its reward waits.</summary>
    public bool canGetReward() => isOver && hasGet == 0;

    /// <summary>For a list: what can be taken first, and what is taken last.</summary>
    public int PlaceInList =>
        hasGet != 0 ? 2
        : isOver ? 0
        : 1;

    protected bool EndIfReached(int goal)
    {
        if (curProgress >= goal)
            isOver = true;
        return isOver;
    }
}
