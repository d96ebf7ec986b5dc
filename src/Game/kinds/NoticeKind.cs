namespace EmberWilds;

/// <summary>What a notice in the ticker tells.</summary>
public static class NoticeKind
{
    /// <summary>The server's own.</summary>
    public const int System = 1;

    /// <summary>Tells of a player.</summary>
    public const int ItemGained = 2,
        DifficultyCleared = 3,
        Feat = 4;
}
