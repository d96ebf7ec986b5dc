namespace EmberWilds;

/// <summary>The two places to which the player goes home.</summary>
public static class HomeKind
{
    public const int Shelter = 1;
    public const int Camp = 2;
}
