namespace EmberWilds;

public static class NoticeKind
{
    /// <summary>The server's own; all others tell of players.</summary>
    public const int System = 1;

    public const string ItemGained = "2",
        DifficultyCleared = "3",
        Feat = "4";
}
