namespace EmberWilds;

/// <summary>What a notice in the ticker tells.</summary>
public static class NoticeKind
{
    /// <summary>The server's own; all others tell of players.</summary>
    public const int System = 1,
        ItemGained = 2,
        DifficultyCleared = 3,
        Feat = 4;
}
