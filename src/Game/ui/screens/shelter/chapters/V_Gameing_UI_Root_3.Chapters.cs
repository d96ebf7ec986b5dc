namespace EmberWilds;

// The chapters of one difficulty, and the card from which the player sets out for one
public partial class V_Gameing_UI_Root_3
{
    private const int ChapterTabWidth = 106,
        TabsBeforeChosen = 5,
        ChaptersInSight = 4;
    private const float ChapterRowHeight = 104;

    /// <summary>A <see cref="ChapterWindow"/>.</summary>
    public int chapter_window_type;
    public List<UI_ChapterItem> uiChapterItemJsList = [];

    /// <summary>The list of chapters, with the card of the chosen one.</summary>
    public SceneObject uiChapterMain;
    public SceneObject chapterItemPb,
        chapterInfoLock,
        uiChapterRankBtn,
        uiChapterRankBtnAlertPoint,
        chapterTimeRankBtn,
        chapterEnterBtn,
        chapterNextBtn,
        chapter_close_btn;

    /// <summary>One for each difficulty.</summary>
    [Count(15)]
    public SceneObject[] CHAPTER_TAB_ARR;

    [Count(15)]
    public SceneObject[] CHAPTER_TAB_CHOOSE_ARR;
    public Grid chapterGrid,
        chapter_tab_grid;
    public ScrollView chapterScrollView,
        chapter_tab_scrollView,
        chapterInfoDescScrollView;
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

    private WindowDoor ChapterDoor =>
        new(
            ChapterListWindow,
            chapterCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );
    private TabBar ChapterTabs => new(CHAPTER_TAB_ARR, CHAPTER_TAB_CHOOSE_ARR) { List = chapterGrid };
    private RowList<UI_ChapterItem> ChapterRows =>
        field ??= new(chapterItemPb, chapterGrid, uiChapterItemJsList);

    /// <param name="sysType">A <see cref="ChapterWindow"/>.</param>
    public void openChapter(int sysType)
    {
        if (ChapterDoor.IsOpen)
        {
            chapterCloseBtnClick();
            return;
        }
        if (!ChapterDoor.Open())
            return;
        chapter_window_type = sysType;
        chapterTabClick(Registry.Player.Reached.Difficulty, scrollsToTab: true);
        uiChapterRankBtnAlertPoint.Active = Registry.Account.ChapterLikesLeft > 0;
        ShowChapterStamina();
        ShowMotorcycle(sysType == ChapterWindow.Exploration);
        if (sysType == ChapterWindow.Exploration)
            return;
        Audio_Util.Play("ui_open_achieve");
        chapterTitleLabel.Text = LangUtil.getStr("章节选择");
        Announce.To(() => Registry.Hud?.GrowthQuestsWindow.ShowKeysToIt());
    }

    /// <summary>For who is sent to a certain chapter. It is chosen on the highest difficulty on which he may enter it.</summary>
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
        AimEnterAt(row.Object); // and not at once at the key that costs stamina
    }

    public void chapterCloseBtnClick(SceneObject? btn = null)
    {
        RowList.ChooseNone(ref Registry.ChosenChapter);
        if (ChapterDoor.Close(btn))
            ChapterRows.Clear();
    }

    public void chapterTabClick(int difficult, bool scrollsToTab)
    {
        var progress = ChapterProgress.Of(Registry.Player);
        if (difficult > progress.HighestOpenDifficulty)
        {
            Announce.Toast("通关当前难度后，开启下个难度");
            return;
        }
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
        ChapterRows.First?.Choose();
        ShowWayToNextChapter(difficult);

        for (int tab = Difficulty.Normal; tab <= Difficulty.Ruin; tab++)
            ChapterTabs.Offer(tab, tab <= progress.HighestOpenDifficulty);
        ChapterTabs.Show(difficult);
        chapter_tab_grid.Reposition();
        if (scrollsToTab)
            chapter_tab_scrollView.ScrollToCell(
                Math.Max(difficult - TabsBeforeChosen, 1) - 1,
                ChapterTabWidth
            );
    }

    /// <summary>The list begins at chapter 1, which is chosen. Where the journey goes on may lie below its edge, and Enter leads there first: setting out costs stamina.</summary>
    private void ShowWayToNextChapter(int difficulty)
    {
        var next = ChapterToGoOnWith(difficulty);
        chapterNextBtn.Active = next is { Chapter.chapter_id: > ChaptersInSight };
        if (next == null || next == ChapterRows.First)
            return;
        ChapterLooks.Title(chapterNextTxt, next.Chapter, gap: " ");
        AimEnterAt(chapterNextBtn.Active ? chapterNextBtn : next.Object);
    }

    private UI_ChapterItem? ChapterToGoOnWith(int difficulty)
    {
        var (reached, next) = ChapterProgress.Of(Registry.Player);
        return chapter_window_type == ChapterWindow.Select && difficulty == reached
            ? uiChapterItemJsList.Find(row => row.Chapter.chapter_id == next && row.Obstacle == "")
            : null;
    }

    private void AimEnterAt(SceneObject key)
    {
        foreach (
            var other in uiChapterItemJsList
                .Select(row => row.Object)
                .Append(chapterNextBtn)
                .Append(chapterEnterBtn)
        )
            other.Get<Button>().Keys = other == key ? [Key.Enter] : [];
    }

    private void GoToNextChapter(SceneObject? btn)
    {
        if (ChapterToGoOnWith(Registry.Player.Reached.Difficulty) is not { } row)
            return;
        Audio_Util.Play("ui_click");
        ShowChapter(row);
    }

    private void ShowChapter(UI_ChapterItem row)
    {
        chapterScrollView.ScrollToCell(uiChapterItemJsList.IndexOf(row), ChapterRowHeight, smoothly: true);
        row.Choose();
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
        string host = isOpen ? ChapterLooks.HostOf(chapter.chapter_id) : "";
        (chapterInfoBoss.Kind, chapterInfoMonster.Kind) = hasBoss ? (host, "") : ("", host);
        chapterInfoTip.Text = LangUtil.getStr(obstacle);
        chapterInfoLock.Active = !isOpen;
        chapterEnterBtn.Active = isSelect && isOpen;
        AimEnterAt(chapterEnterBtn);
        chapterTimeRankBtn.Active = isSelect && hasBoss;
        OfferExploration(!isSelect && isOpen);
    }

    public void chapterEnterBtnClick(SceneObject? btn)
    {
        if (Registry.ChosenChapter is not { } row || !AffordsChapter())
            return;
        Audio_Util.stopAllMoveSound();
        if (WasLeftHalfway(row.Chapter))
            Registry.Hud.openChoose(ChooseKind.ResumeChapter);
        else
            EnterChosenChapterAnew();
    }

    /// <summary>The player pays the stamina, and enters the chosen chapter at its start.</summary>
    public void EnterChosenChapterAnew()
    {
        if (Registry.ChosenChapter?.Chapter is not { } chapter)
            return;
        Stamina.Spend(Stamina.ChapterCost);
        Registry.Player.setCurDifficult(chapter.difficult);
        chapterCloseBtnClick();
        ChapterStart.Enter(chapter.chapter_id, ChapterStart.FirstArea(chapter.chapter_id));
    }

    public void chapterTimeRankBtnClick(SceneObject? btn) => Registry.Hud.OpenRanking(ModeBoard.OfChapterTime);

    public void uiChapterRankBtnClick(SceneObject? tab)
    {
        Audio_Util.Play("ui_click");
        uiChapterRankBtnAlertPoint.Active = false;
        Registry.Hud.OpenRanking(ModeBoard.OfChapters);
    }

    private static bool WasLeftHalfway(GDEChapterRootData chapter)
    {
        if (SaveUtil.loadLastChapterProgress() is not [var difficulty, var map, var areaName, var savePoint])
            return false;
        if (difficulty != $"{chapter.difficult}" || map != $"{chapter.chapter_id}")
            return false;
        var area = Enum.Parse<Player_in_area_id>(areaName);
        bool isAtStart = area == Player_in_area_id.area0 && savePoint == "0";
        bool isRightAfterTutorial =
            chapter.chapter_id == MapId.FirstChapter && area == Player_in_area_id.area1;
        return !isAtStart && !isRightAfterTutorial;
    }

    private void WireChapters()
    {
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
        WireExploration();
        ChapterRows.Reserve(Util.ChaptersOn(Difficulty.Ruin));
    }

    private void ShowChapterStamina() =>
        chapterHealNumTxt.Text = $"{LangUtil.getStr("体力:")} {Registry.Stamina}";

    /// <summary>He has the stamina for a chapter; else he is led to where he gets more.</summary>
    private bool AffordsChapter() => Stamina.HasOrLeadsToMore(Stamina.ChapterCost, chapterCloseBtnClick);
}
