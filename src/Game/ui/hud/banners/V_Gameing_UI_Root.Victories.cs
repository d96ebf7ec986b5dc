/*
 * Announces victories and finished quests on the chapter-won banner. The public methods choose a
 * title and a line for their occasion and hand both to ShowWon, which fills the two labels and
 * shows the banner for 5 seconds. Titles are passed untranslated, because ShowWon looks them up;
 * the line must arrive ready to show.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void ShowChapterWon(int map)
    {
        // A map without a chapter gets no banner.
        if (Chapter(map) is not { } chapter)
            return;
        string difficulty =
            chapter.difficult > Difficulty.Normal ? ChapterLooks.DifficultyName(chapter.difficult) : "";
        ShowWon("章节通关", difficulty + NumberOf(chapter) + chapter.name);
    }

    public void ShowIslandWon() => ShowWon("海岛通关", LangUtil.getStr("本季可以在海图上速通了"));

    /// <summary><paramref name="seconds"/> is how long the fight took.</summary>
    public void ShowLastIslandWon(int seconds) =>
        ShowWon("海岛通关", LangUtil.getStr("战斗用时: {0}", ClacUtil.DurationText(seconds)));

    /// <param name="isLast">The last guardian's prize is claimed in the forest's window; the others leave a box.</param>
    public void ShowGuardianBeaten(bool isLast) =>
        ShowWon(
            "伐木场通关",
            isLast
                ? LangUtil.getStr("可以回伐木场领红色装备了")
                : LangUtil.getStr("{0}倒下了", uiBossNameTxt.Text)
        );

    /// <summary>
    /// Reads both amounts at the moment of the call, so they must be set before it.
    /// </summary>
    public void ShowGuildChapterWon() =>
        ShowWon(
            "联盟副本完成",
            LangUtil.getStr(
                "贡献点+{0}，联盟经验+{1}",
                $"{V_Guild_Chapter_UI.ContributionOfEntry}",
                $"{V_Guild_Chapter_UI.ExpOfEntry}"
            )
        );

    public void ShowStageWon(int stage)
    {
        if (stage == HolidayUpdateListObj.Stages)
            ShowWon("二十关通关", LangUtil.getStr("灯全亮了，庆典明天收摊"));
        else
            ShowWon("挑战通过", LangUtil.getStr("第{0}章", $"{stage}"));
    }

    public void ShowQuestDone(GDEQuestRootData quest) => ShowWon("任务完成", LangUtil.getStr(quest.name));

    /// <summary>
    /// The labels are shared: a second call within the 5 seconds replaces the text of the first.
    /// </summary>
    private void ShowWon(string title, string line)
    {
        chapterWonTitle.Text = LangUtil.getStr(title);
        chapterWonTxt.Text = line;
        ChapterWonBanner.Show(seconds: 5);
    }
}
