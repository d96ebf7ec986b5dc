namespace Play;

/// <summary>The games of the arcade, each by a test player of its own.</summary>
internal static class ArcadeRuns
{
    public static Run[] All() => [];
}
