namespace EmberWilds;

/// <summary>One of the day's trades: materials for coins.</summary>
public partial class GuildRecyclingData
{
    /// <summary>Its place in the table of trades, and 1 once it was made today.</summary>
    public int index,
        hasGet;
}
