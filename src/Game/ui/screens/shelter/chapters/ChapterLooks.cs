namespace EmberWilds;

/// <summary>The pictures and the title by which a chapter is known.</summary>
public static class ChapterLooks
{
    /// <summary>The figure in each chapter: its boss, or a monster or person whom the player meets there often.</summary>
    [FigureName]
    private static readonly string[] Hosts =
    [
        "boss1",
        "pig",
        "boss2",
        "teacher",
        "boss_3_1",
        "flyBat",
        "boss4",
        "firemen",
        "boss5",
        "police",
        "boss6",
        "zhang_yu_guai",
        "boss7",
        "soldier",
        "boss8",
        "crab",
        "boss9",
        "qiu_fan",
        "boss10",
        "yi_xing1",
        "boss11",
    ];

    [PictureName]
    public static string Small([CheckedWith("Chapter.img_id")] int imgId) =>
        $"Res_Texture/chapter/icon_s/{imgId}";

    [PictureName]
    public static string Large([CheckedWith("Chapter.img_id")] int imgId) =>
        $"Res_Texture/chapter/icon_m/{imgId}";

    public static string HostOf(int chapter) => Hosts[chapter - 1];

    public static bool HasBoss(int chapter) => chapter % 2 == 1;

    public static string DifficultyName(int difficulty) =>
        LangUtil.getStr(Consts.DifficultyNames[difficulty - 1]);

    /// <param name="gap">The text between difficulty and number.</param>
    public static void Title(Label label, GDEChapterRootData chapter, string gap)
    {
        label.Text = Title(chapter, gap);
        label.Tint = Util.getColorByDifficult(chapter.difficult);
    }

    /// <inheritdoc cref="Title(Label, GDEChapterRootData, string)"/>
    public static string Title(GDEChapterRootData chapter, string gap = " ") =>
        $"{DifficultyName(chapter.difficult)}{gap}{ShortTitle(chapter)}";

    /// <summary>The title without the difficulty.</summary>
    public static string ShortTitle(GDEChapterRootData chapter) =>
        $"{LangUtil.getStr("第{0}章", $"{chapter.chapter_id}")} {chapter.name}";
}
