namespace EmberWilds;

/// <summary>What a notice in the ticker tells.</summary>
public static class NoticeKind
{
    public const int System = 1;

    public const int ItemGained = 2,
        DifficultyCleared = 3,
        Feat = 4;
}
