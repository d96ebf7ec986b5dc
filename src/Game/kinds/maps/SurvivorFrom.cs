namespace EmberWilds;

/// <summary>Where a survivor can turn up.</summary>
public static class SurvivorFrom
{
    public const int Chapter = 1;

    /// <summary>A quick exploration: the motorcycle goes through a passed chapter, and the player isn't there.</summary>
    public const int Exploration = 2;
}
