namespace EmberWilds;

/// <summary>What a notice in the ticker tells.</summary>
public static class NoticeKind
{
    /// <summary>A notice from the server itself.</summary>
    public const int System = 1;

    /// <summary>Notices about a player.</summary>
    public const int ItemGained = 2,
        DifficultyCleared = 3,
        Feat = 4;
}
