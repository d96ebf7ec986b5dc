namespace EmberWilds;

/// <summary>A monster's rank. Its health and attack depend on its rank and its level.</summary>
public static class MonsterType
{
    public const int Ordinary = 1;

    /// <summary>A monster that comes out of another one or out of a broken thing.</summary>
    public const int Spawned = 2;

    /// <summary>A real boss, who has a fight to himself.</summary>
    public const int BigBoss = 8;

    public const int LittleBoss = 9;
}
