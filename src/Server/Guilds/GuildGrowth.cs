namespace EmberWilds.Server.Guilds;

/// <summary>What a guild's experience and its chapter fights amount to: level, seats and chapter.</summary>
internal static class GuildGrowth
{
    /// <summary>The highest level of a guild, which is also that of its skills.</summary>
    private const int HighestLevel = 20;
    private const int ExpOfFirstLevel = 1000,
        FirstSeats = 10,
        SeatsALevel = 2,
        LastGuildChapter = 40,
        FightsOfFirstChapter = 4;

    /// <summary>The guild's level, the experience gathered in it, and how much the next level needs.</summary>
    public static (int Level, long Exp, long Needed) LevelOf(long exp) =>
        Climb(exp, HighestLevel, level => ExpOfFirstLevel * level * level);

    /// <summary>How many members a guild of this level can have.</summary>
    public static int Seats(int level) => FirstSeats + SeatsALevel * (level - 1);

    /// <summary>The guild's chapter, and how many percent of it are fought. Only the last chapter ever shows 100.</summary>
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
