namespace EmberWilds.Server.Guilds;

internal static class GuildGrowth
{
    private const int HighestLevel = 20;
    private const int ExpOfFirstLevel = 1000,
        FirstSeats = 10,
        SeatsALevel = 2,
        LastGuildChapter = 40,
        FightsOfFirstChapter = 4;

    /// <summary>Returns a guild's level, its experience since the beginning of this level, and how much the level takes.</summary>
    public static (int Level, long Exp, long Needed) LevelOf(long exp) =>
        Climb(exp, HighestLevel, level => ExpOfFirstLevel * level * level);

    public static int Seats(int level) => FirstSeats + SeatsALevel * (level - 1);

    /// <summary>Returns the chapter that a guild has reached, and how much of it is done.</summary>
    public static (int Chapter, long Percent) ChapterOf(long fights)
    {
        var (chapter, fought, needed) = Climb(
            fights,
            LastGuildChapter,
            chapter => FightsOfFirstChapter * chapter
        );
        return (chapter, 100 * fought / needed);
    }

    private static (int Step, long Gathered, long Needed) Climb(
        long gathered,
        int last,
        Func<int, long> neededAt
    )
    {
        int step = 1;
        while (step < last && gathered >= neededAt(step))
            gathered -= neededAt(step++);
        return (step, Math.Min(gathered, neededAt(step)), neededAt(step));
    }
}
