namespace EmberWilds;

/// <summary>What the platform is told of the player's role.</summary>
public static class RoleNews
{
    public const int Created = 2;
    public const int Enters = 3;
    public const int LevelUp = 4;
    public const int Leaves = 5;
}
