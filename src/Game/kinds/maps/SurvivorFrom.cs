namespace EmberWilds;

/// <summary>Where a survivor can turn up.</summary>
public static class SurvivorFrom
{
    public const int Chapter = 1;

    /// <summary>An exploration: without a fight, the motorcycle fetches the loot of a chapter that was won earlier.</summary>
    public const int Exploration = 2;
}
