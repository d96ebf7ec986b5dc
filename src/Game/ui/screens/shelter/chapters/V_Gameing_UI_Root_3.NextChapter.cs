namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject chapterLootStrip,
        chapterEnterAside;

    private Placement? _usualPlaceOfEnter;

    /// <summary>Opens the list at this chapter, on the highest difficulty on which the player may enter it.</summary>
    public void OpenAtChapter(int chapter)
    {
        openChapter(ChapterWindow.Select);
        if (!ChapterDoor.IsOpen)
            return;
        var progress = ChapterProgress.Of(Registry.Player);
        int difficulty = progress.HighestOpenDifficulty;
        while (difficulty > 0 && progress.Obstacle(difficulty, chapter, ChapterWindow.Select) != "")
            difficulty--;
        if (difficulty == 0)
            return;
        if (difficulty != progress.HighestOpenDifficulty)
            chapterTabClick(difficulty, scrollsToTab: true);
        if (uiChapterItemJsList.Find(row => row.Chapter.chapter_id == chapter) is not { } row)
            return;
        ShowChapter(row);
        AimEnterAt(row.Object); // otherwise Enter would press the button that enters the chapter and costs stamina
    }

    /// <summary>
    /// Offers the next chapter in place of the first one, which the list has chosen by itself.
    /// </summary>
    private void ShowWayToNextChapter(int difficulty)
    {
        var next = ChapterToGoOnWith(difficulty);
        if (next == null || next == ChapterRows.First)
            return;
        OfferNextChapter(true);
        ShowBoxesFurtherDown();
        chapterNextTxt.Text = ChapterLooks.ShortTitle(next.Chapter);
        AimEnterAt(chapterNextBtn);
    }

    /// <summary>While the next chapter is offered, the button that enters the chosen one makes way for it.</summary>
    private void OfferNextChapter(bool isOffered)
    {
        chapterNextBtn.Active = isOffered;
        chapterLootStrip.Active = !isOffered;
        var enter = chapterEnterBtn.Get<Widget>();
        _usualPlaceOfEnter ??= enter.Place;
        enter.Place = isOffered ? chapterEnterAside.Get<Widget>().Place : _usualPlaceOfEnter;
        enter.Object.Parent!.Get<Widget>().Arrange();
    }

    /// <summary>
    /// Returns the row of the next chapter; null on a difficulty that the player has finished, and after the last
    /// chapter of all.
    /// </summary>
    private UI_ChapterItem? ChapterToGoOnWith(int difficulty)
    {
        var (reached, next) = ChapterProgress.Of(Registry.Player);
        return chapter_window_type == ChapterWindow.Select && difficulty == reached
            ? uiChapterItemJsList.Find(row =>
                row.Chapter.chapter_id == next && row.Obstacle == "" && !row.IsPassed
            )
            : null;
    }

    private void GoToNextChapter(SceneObject? btn)
    {
        if (ChapterToGoOnWith(Registry.Player.Reached.Difficulty) is not { } row)
            return;
        Audio_Util.Play("ui_click");
        ShowChapter(row);
    }

    public void ShowBoxesFurtherDown()
    {
        const int RowsInSight = 4;
        chapterNextBoxes.Active = uiChapterItemJsList.Skip(RowsInSight).Any(row => row.HasRewardWaiting);
    }

    private void ShowChapter(UI_ChapterItem row)
    {
        chapterScrollView.ScrollToCell(uiChapterItemJsList.IndexOf(row), ChapterRowHeight, smoothly: true);
        row.Choose();
    }
}
