namespace EmberWilds;

/// <summary>One of the day's trades: the player gives material and gets coins.</summary>
/// <param name="index">The trade's place in the table of trades.</param>
public sealed record GuildRecyclingData(
    int index,
    string itemKey,
    int itemCount,
    string needKey,
    int needCount
)
{
    /// <summary>1 once the trade was made today.</summary>
    public int hasGet;
}
