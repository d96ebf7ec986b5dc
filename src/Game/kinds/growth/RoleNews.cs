namespace EmberWilds;

/// <summary>What the game reports to its platform about the player's hero.</summary>
public static class RoleNews
{
    public const int Created = 2;
    public const int Enters = 3;
    public const int LevelUp = 4;
    public const int Leaves = 5;
}
