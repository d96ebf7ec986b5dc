/*
 * Fills the card that describes the chosen chapter. A row calls showChapterInfo when it is chosen;
 * the card takes its texts from the row's chapter, and row.Obstacle together with the kind of
 * window decides which buttons are offered.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Image chapterInfoIcon;
    public Puppet chapterInfoBoss,
        chapterInfoMonster;
    public Label chapterTitleLabel,
        chapterHealNumTxt,
        chapterNextTxt,
        chapterInfoName,
        chapterInfoDesc,
        chapterInfoP1,
        chapterInfoP2,
        chapterInfoTip;

    /// <summary>
    /// Created at the first read and then kept, so both buttons must be in place by then.
    /// </summary>
    private AnswerKeys ChapterKeys =>
        field ??= new(chapterEnterBtn.Get<Button>(), chapterNextBtn.Get<Button>());

    /// <summary>Lets Enter press this button of the window, and paints the button orange.</summary>
    /// <param name="isAdvised">False = the button stays pale.</param>
    private void AimEnterAt(SceneObject key, bool isAdvised = true)
    {
        ChapterKeys.Suggest(key.Get<Button>(), isAdvised);
        // Enter goes to the one row that is the given key. When the key is a button outside the
        // list, the loop takes Enter away from the rows.
        foreach (var row in uiChapterItemJsList)
            row.Object.Get<Button>().Keys = row.Object == key ? [Key.Enter] : [];
    }

    public void showChapterInfo(UI_ChapterItem row)
    {
        ItemSlot.ClosePreview();
        var chapter = row.Chapter;
        chapterInfoIcon.Art = ChapterLooks.Large(chapter.img_id);
        ChapterLooks.Title(chapterInfoName, chapter, gap: " ");
        chapterInfoDesc.Text = LangUtil.getChapterDesc(chapter.chapter_id);
        chapterInfoDescScrollView.ScrollToStart();
        chapterInfoP1.Text = LangUtil.DifficultyLine(line: 1, chapter.difficult);
        chapterInfoP2.Text = LangUtil.DifficultyLine(line: 2, chapter.difficult);

        string obstacle = row.Obstacle;
        bool isOpen = obstacle == "",
            isSelect = chapter_window_type == ChapterWindow.Select,
            hasBoss = ChapterLooks.HasBoss(chapter.chapter_id);
        // The host stays hidden while the chapter is closed. Chapter 5 is odd, so "boss_3_1" goes
        // to the boss puppet; chapter 4 puts "teacher" in the other one, and the unused puppet is
        // emptied.
        string host = isOpen ? ChapterLooks.HostOf(chapter.chapter_id) : "";
        (chapterInfoBoss.Kind, chapterInfoMonster.Kind) = hasBoss ? (host, "") : ("", host);
        chapterInfoTip.Text = LangUtil.getStr(obstacle);
        chapterInfoLock.Active = !isOpen;
        chapterEnterBtn.Active = isSelect && isOpen;
        OfferNextChapter(false);
        AimEnterAt(chapterEnterBtn, isAdvised: !row.IsPassed);
        chapterTimeRankBtn.Active = isSelect && hasBoss;
        OfferSweep(!isSelect && isOpen);
    }
}
