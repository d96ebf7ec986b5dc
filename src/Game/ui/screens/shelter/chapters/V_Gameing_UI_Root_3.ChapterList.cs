/*
 * Builds the list of chapters for one difficulty and the row of tabs above it. chapterTabClick is
 * the way in, both when the window opens and when a tab is clicked; it reads chapter_window_type,
 * which must be set before. It fills the rows, chooses the first and then updates the tabs.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int ChapterTabWidth = 106,
        TabsBeforeChosen = 5;
    private const float ChapterRowHeight = 104;

    public List<UI_ChapterItem> uiChapterItemJsList = [];

    [Count(15)]
    public SceneObject[] CHAPTER_TAB_ARR;

    [Count(15)]
    public SceneObject[] CHAPTER_TAB_CHOOSE_ARR;
    public Grid chapterGrid,
        chapter_tab_grid;
    public ScrollView chapterScrollView,
        chapter_tab_scrollView,
        chapterInfoDescScrollView;

    private TabBar ChapterTabs => new(CHAPTER_TAB_ARR, CHAPTER_TAB_CHOOSE_ARR) { List = chapterGrid };
    private RowList<UI_ChapterItem> ChapterRows =>
        field ??= new(chapterItemPb, chapterGrid, uiChapterItemJsList);

    public void chapterTabClick(int difficult, bool scrollsToTab)
    {
        var progress = ChapterProgress.Of(Registry.Player);
        // A closed difficulty leaves the present list and choice untouched.
        if (difficult > progress.HighestOpenDifficulty)
        {
            Announce.Toast("通关当前难度后，开启下个难度");
            return;
        }
        // Read before the rows are filled, since each row compares its own number with it.
        Registry.MapOfSureSurvivor = SaveUtil.getChapterHasSurviorMapId().ToWhole();
        bool marksSurvivor = chapter_window_type == ChapterWindow.Select && !Registry.Account.IsShelterFull;
        ChapterRows.Fill(
            Enumerable.Range(1, progress.Rows(difficult, chapter_window_type)),
            (row, chapter) =>
                row.init(
                    $"chapter_{difficult}_{chapter}",
                    hasSurvior: marksSurvivor && chapter == Registry.MapOfSureSurvivor,
                    chapter_window_type
                )
        );
        // Choosing the first row also fills the card, so that it doesn't go on describing a row of
        // the former list.
        ChapterRows.First?.Choose();
        ShowWayToNextChapter(difficult);

        for (int tab = Difficulty.Normal; tab <= Difficulty.Ruin; tab++)
            ChapterTabs.Offer(tab, tab <= progress.HighestOpenDifficulty);
        ChapterTabs.Show(difficult);
        chapter_tab_grid.Reposition();
        // Keeps some earlier tabs in view: difficulty 8 scrolls to cell 2, while 6 and below
        // scroll to cell 0.
        if (scrollsToTab)
            chapter_tab_scrollView.ScrollToCell(
                Math.Max(difficult - TabsBeforeChosen, 1) - 1,
                ChapterTabWidth
            );
    }
}
