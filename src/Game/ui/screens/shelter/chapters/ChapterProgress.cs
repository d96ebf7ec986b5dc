namespace EmberWilds;

/// <summary>What the window of chapters is opened for.</summary>
public static class ChapterWindow
{
    public const int Select = 1;

    /// <summary>The list from which the player sends the motorcycle through passed chapters.</summary>
    public const int Sweep = 2;
}

/// <summary>
/// How far a player has come in the chapters, and what the list of chapters offers him because of it.
/// </summary>
/// <param name="HighestOpenDifficulty">The highest difficulty that is open.</param>
/// <param name="Next">The first chapter of that difficulty that the player hasn't passed.</param>
public readonly record struct ChapterProgress(int HighestOpenDifficulty, int Next)
{
    private const int FirstFromShelter = 4,
        LastOfFirstEvenings = 6;

    /// <summary>
    /// True while the player is new to the shelter, so that a shine still shows him which chapter comes next.
    /// </summary>
    public bool IsNewInShelter =>
        HighestOpenDifficulty == Difficulty.Normal && Next is >= FirstFromShelter and <= LastOfFirstEvenings;

    public static ChapterProgress Of(PlayerObj player) =>
        new(player.Reached.Difficulty, player.Reached.Chapter) { IsAtEnd = PlayerObj.HasReachedEnd };

    /// <summary>
    /// True when the player has passed the last chapter of all. <see cref="Next"/> is still that chapter then.
    /// </summary>
    public bool IsAtEnd { get; init; }

    /// <summary>Whether the list only announces the chapter.</summary>
    public static bool IsTeaser(int difficulty, int chapter) => chapter > OpenChapters(difficulty);

    public bool HasPassed(int difficulty, int chapter) =>
        !IsTeaser(difficulty, chapter)
        && (
            difficulty < HighestOpenDifficulty
            || (difficulty == HighestOpenDifficulty && (chapter < Next || IsAtEnd))
        );

    /// <param name="kind">A <see cref="ChapterWindow"/>.</param>
    public int Rows(int difficulty, int kind)
    {
        int open = OpenChapters(difficulty);
        bool showsOneAhead = kind == ChapterWindow.Select && difficulty == HighestOpenDifficulty;
        int rows = Math.Min(open, Furthest(difficulty) + (showsOneAhead ? 1 : 0));
        return rows == open && StillTeases(difficulty) ? rows + 1 : rows;
    }

    /// <summary>Returns why the chapter can't be entered or swept now; "" when it can.</summary>
    public string Obstacle(int difficulty, int chapter, int kind)
    {
        if (IsTeaser(difficulty, chapter))
            return difficulty == Difficulty.Normal ? "通关困难17章后开启" : "通关噩梦19章后开启";
        if (kind == ChapterWindow.Select)
            return chapter > Furthest(difficulty) ? "通关前一章后可进入" : "";
        return HasPassed(difficulty, chapter) ? "" : "通过后可快速探索";
    }

    private static int OpenChapters(int difficulty) => Util.ChaptersOn(difficulty);

    private int Furthest(int difficulty) =>
        difficulty == HighestOpenDifficulty ? Next
        : difficulty < HighestOpenDifficulty ? OpenChapters(difficulty)
        : 0;

    private bool StillTeases(int difficulty)
    {
        int harder = difficulty + 1;
        bool standsBeforeIt = HighestOpenDifficulty == harder && Next == OpenChapters(difficulty) + 1;
        return difficulty <= Difficulty.Hard && HighestOpenDifficulty <= harder && !standsBeforeIt;
    }
}
