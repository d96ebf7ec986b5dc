namespace EmberWilds;

/// <summary>Where a survivor can turn up.</summary>
public static class SurvivorFrom
{
    public const int Chapter = 1;

    /// <summary>The motorcycle fetches the loot of a chapter that the player has won, without a fight.</summary>
    public const int Exploration = 2;
}
