/*
 * Opens, closes and wires the window of chapters, which serves both for choosing a chapter and for
 * sending the motorcycle. openChapter stores the kind in chapter_window_type, which the list and
 * the card read, and then has the list filled. chapterCloseBtnClick undoes this by dropping the
 * choice and the rows. WireChapters ties the buttons to their methods.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>A <see cref="ChapterWindow"/>.</summary>
    public int chapter_window_type;

    public SceneObject uiChapterMain;

    /// <summary>
    /// Handed out by reference, so assigning to it replaces uiChapterMain.
    /// </summary>
    public ref SceneObject ChapterListWindow => ref uiChapterMain;

    public SceneObject chapterItemPb,
        chapterInfoLock,
        uiChapterRankBtn,
        uiChapterRankBtnAlertPoint,
        chapterTimeRankBtn,
        chapterEnterBtn,
        chapterNextBtn,
        chapterNextBoxes,
        chapter_close_btn;

    private WindowDoor ChapterDoor =>
        new(
            ChapterListWindow,
            chapterCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    /// <param name="sysType">A <see cref="ChapterWindow"/>.</param>
    public void openChapter(int sysType)
    {
        // Works as a toggle: a call while the window is open closes it, whichever kind is asked
        // for.
        if (ChapterDoor.IsOpen)
        {
            chapterCloseBtnClick();
            return;
        }
        if (!ChapterDoor.Open())
            return;
        // Must come before chapterTabClick, which uses it to count the rows and to set them up.
        chapter_window_type = sysType;
        chapterTabClick(Registry.Player.Reached.Difficulty, scrollsToTab: true);
        uiChapterRankBtnAlertPoint.Active = Registry.Account.ChapterLikesLeft > 0;
        ShowChapterStamina();
        ShowMotorcycle(sysType == ChapterWindow.Sweep);
        // ShowMotorcycle has already set the title and played the sound for this kind.
        if (sysType == ChapterWindow.Sweep)
            return;
        Audio_Util.Play("ui_open_achieve");
        chapterTitleLabel.Text = LangUtil.getStr("章节选择");
        Announce.To(() => Registry.Hud?.GrowthQuestsWindow.ShowKeysToIt());
    }

    public void chapterCloseBtnClick(SceneObject? btn = null)
    {
        // Registry.ChosenChapter is emptied here, so whoever still needs the chapter must take it
        // beforehand, as EnterAnew does with its parameter.
        RowList.ChooseNone(ref Registry.ChosenChapter);
        if (ChapterDoor.Close(btn))
            ChapterRows.Clear();
    }

    public void chapterTimeRankBtnClick(SceneObject? btn) => Registry.Hud.OpenRanking(ModeBoard.OfChapterTime);

    public void uiChapterRankBtnClick(SceneObject? tab)
    {
        Audio_Util.Play("ui_click");
        uiChapterRankBtnAlertPoint.Active = false;
        Registry.Hud.OpenRanking(ModeBoard.OfChapters);
    }

    private void WireChapters()
    {
        // A clicked tab is in view already, so the tabs aren't scrolled.
        ChapterTabs.Bind(difficulty =>
        {
            chapterTabClick(difficulty, scrollsToTab: false);
            Audio_Util.Play("ui_click");
        });
        chapter_close_btn.OnClick(chapterCloseBtnClick);
        chapterEnterBtn.OnClick(chapterEnterBtnClick);
        chapterNextBtn.OnClick(GoToNextChapter);
        uiChapterRankBtn.OnClick(uiChapterRankBtnClick);
        chapterTimeRankBtn.OnClick(chapterTimeRankBtnClick);
        WireSweeps();
        ChapterRows.Reserve(Util.ChaptersOn(Difficulty.Ruin));
    }
}
