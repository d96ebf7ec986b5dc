namespace EmberWilds;

/// <summary>A monster's rank, which chooses its health and attack among the columns of its level.</summary>
public static class MonsterType
{
    public const int Ordinary = 1;

    /// <summary>Made by another monster; as strong as an ordinary one.</summary>
    public const int Spawned = 2;

    public const int BigBoss = 8;
    public const int LittleBoss = 9;
}
