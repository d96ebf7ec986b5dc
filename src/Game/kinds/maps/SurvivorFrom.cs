namespace EmberWilds;

/// <summary>Where a survivor can turn up.</summary>
public static class SurvivorFrom
{
    public const int Chapter = 1;
    public const int Exploration = 2;
}
