/*
 * Builds the boards that rank chapters: one fixed ranking of progress over all zones, and a
 * ranking of clear times made anew for each chapter and difficulty. For the latter, ChosenChapter
 * settles on a chapter from the game's shared state and ChapterTime turns its record into a board.
 */
namespace EmberWilds;

public sealed partial record ModeBoard
{
    /// <summary>The ranking by chapters over all zones.</summary>
    public static readonly ModeBoard ChaptersOfAll = new(
        RankType.ChaptersInAllZones,
        Key: "chapter_muli_server",
        Places: 100,
        Title: "章节进度排行",
        Header: "进度排行"
    );

    /// <summary>
    /// Difficulty 2 of chapter 5 gets the key "instance_time_2_5". Its title takes ChapterTints[1];
    /// below 1 the title is white, above 7 pure red.
    /// </summary>
    public static ModeBoard ChapterTime(GDEChapterRootData chapter)
    {
        int difficulty = chapter.difficult;
        return new(
            RankType.ChapterTime,
            Key: $"instance_time_{difficulty}_{chapter.chapter_id}",
            Places: 20,
            LangUtil.getStr(RankedValue.DifficultyName(difficulty))
                + " "
                + LangUtil.getStr("第{0}章", $"{chapter.chapter_id}"),
            Header: "最短用时"
        )
        {
            HasInvitations = null,
            TitleTint =
                difficulty < 1 ? Colour.White
                : difficulty <= ChapterTints.Length ? ChapterTints[difficulty - 1]
                : new(1, 0, 0),
        };
    }

    /// <summary>Returns the chapter whose ranking is shown.</summary>
    private static GDEChapterRootData ChosenChapter()
    {
        // A chapter picked explicitly wins over the one last won, and that over the current map.
        if (Registry.ChosenChapter?.Chapter is { } chosen)
            return chosen;
        int map = Registry.Player.getCurMapId();
        int chapter =
            Registry.LastWonChapter != -1 ? Registry.LastWonChapter
            : map == MapId.BusStop ? MapId.ClockStreet
            : map == MapId.DispatchRoom ? MapId.FirstChapter
            : map;
        // The last two are looked up at the player's current difficulty.
        return GdeRootUtil.Needed<GDEChapterRootData>(
            $"chapter_{Registry.Player.getCurDifficult()}_{chapter}"
        );
    }
}
