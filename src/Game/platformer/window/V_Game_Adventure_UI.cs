/*
 * Lists the adventure levels as pages of stamps and switches them between the two difficulties.
 * Awake registers the window and wires the buttons of all its panels. OpenGame then fetches the
 * account's levels into adventureObj, builds the stamps if there are none, and shows the simple
 * levels. From there each change of difficulty runs UpdateView, which refills the stamps and has
 * the helper jump to a page; the helper answers through updatePageView. Whatever reads
 * adventureObj needs OpenGame to have run first.
 */
namespace EmberWilds;

/// <summary>The adventure's own window.</summary>
public sealed partial class V_Game_Adventure_UI : Component
{
    private const int LevelsOnPage = 15,
        ChosenTrackPercent = 110;

    public SceneObject game_main;

    public SceneObject rot_rank_alert;

    /// <summary>The marks of the two difficulties.</summary>
    public SceneObject simple_lit,
        difficult_lit;
    public Button close_btn,
        rank_btn,
        simple_map_btn,
        difficult_map__btn,
        left_page_btn,
        right_page__btn;

    /// <summary>The template of a page of stamps, which has a child "Chapter_Grid".</summary>
    public SceneObject mapItem;

    /// <summary>
    /// The template of a stamp; it must carry a UI_AdventureItem.
    /// </summary>
    public SceneObject chapterItem;

    /// <summary>A picture of something in each level.</summary>
    [Count(45)]
    public Image[] sights;

    public SceneObject pagePointItem;
    public SceneObject mapGrid;
    public Grid pagePointGrid;
    public Image pagePointLight,
        pagePointDark;
    public Label totalStarLabel,
        difficultRefusal;

    public MyScrollRectHelper helper;

    /// <summary>
    /// The grid of the page made last, not of the page in view.
    /// </summary>
    public Grid? chapterGrid;
    public List<Image> ui_points = [];
    /// <summary>
    /// In the order of the levels over all pages: the stamp at index i belongs to Levels[i].
    /// </summary>
    public List<UI_AdventureItem> ui_allAdventItem = [];
    public GameAdventureObj? adventureObj;

    public AdventureObj? curSelectObj;
    /// <summary>
    /// Read from the Registry each time, so the window keeps no copy that could fall out of step.
    /// </summary>
    private static bool IsDifficult => Registry.AdventureMode == Game_Adventure_Type.difficult;

    protected override void Awake()
    {
        Registry.AdventureGameWindow = this;
        rank_btn.OnClick(gameAdventureRankBtnClick);
        close_btn.OnClick(gameAdventureCloseBtnClick);
        left_page_btn.OnClick(_ => helper.OnLeftBtnClick());
        right_page__btn.OnClick(_ => helper.OnRightBtnClick());
        simple_map_btn.OnClick(onOpenSimpleMapClick);
        difficult_map__btn.OnClick(onOpenDifficultMapClick);
        WireEntry();
        WirePause();
        WireResult();
    }

    protected override void OnDestroy()
    {
        // Another window may have registered itself in the meantime, and its entry must stay.
        if (Registry.AdventureGameWindow == this)
            Registry.AdventureGameWindow = null;
    }

    public void OpenGame()
    {
        Registry.Hud.MoveHudAside(showsFoodAndWater: true);
        Object.Active = game_main.Active = true;
        OpenWindows.Add(gameAdventureCloseBtnClick);
        Audio_Util.Play("mini_game_open");
        // Set before the view is filled, because the first jump to a page already calls it to
        // light the dots and show the arrows.
        helper.SetMoveEnd(updatePageView);
        adventureObj = Registry.Account.AdventureGame;
        // Brings the states up to date before the stamps are drawn from them.
        adventureObj.UpdateDataStatus();
        CreateViewFormData(adventureObj);
        onOpenSimpleMapClick();
        var opened = Registry.Account.FeatureTasks;
        opened.MarkOpenedToday(ref opened.AdventureOpenedToday);
    }

    public void BeginDay()
    {
        // Hidden parts can wait: OpenGame and onOpenResultPanel refresh them when they are next
        // shown.
        if (game_main.Active)
            UpdateView();
        if (result_main.Active)
            SuggestNextStep();
    }

    /// <summary>Closes the window. Between two levels this leads home.</summary>
    public void gameAdventureCloseBtnClick(SceneObject? btn)
    {
        // Entering a level calls this too, perhaps with the window closed already. Without the
        // test the Hud would be moved back twice, and between two levels GoHome could run again.
        if (!game_main.Active)
            return;
        game_main.Active = false;
        Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: false);
        OpenWindows.Remove(gameAdventureCloseBtnClick);
        if (IsBetweenLevels)
            GoHome();
        else
            Object.Active = false;
    }

    public void gameAdventureRankBtnClick(SceneObject? btn)
    {
        rot_rank_alert.Active = false;
        Registry.Hud.OpenRanking(ModeBoard.OfAdventure);
    }

    // ---- the stamps

    public void CreateViewFormData(GameAdventureObj levels)
    {
        // The stamps outlive a closing of the window, so they are built only once; later openings
        // just refill them.
        if (ui_allAdventItem.Count > 0)
            return;
        int count = levels.Levels.Count;
        // Rounds up: 45 levels give 59 / 15 = 3 pages, 46 give 60 / 15 = 4, and none give 0.
        helper.ITEM_NUM = (count + LevelsOnPage - 1) / LevelsOnPage;
        for (int page = 0; page < helper.ITEM_NUM; page++)
        {
            // The last page takes what is left: with 40 levels, page index 2 gets 40 - 30 = 10.
            MakePage(page, Math.Min(count - page * LevelsOnPage, LevelsOnPage));
            var dot = Copy(pagePointItem, pagePointGrid.Object);
            ui_points.Add(dot.Get<Image>());
        }
        pagePointGrid.Reposition();
        // Looks up the pages as children named "item_1", "item_2" and so on, so it must follow
        // MakePage, which gives them these names.
        helper.Init();
    }

    private void MakePage(int page, int levels)
    {
        var made = Copy(mapItem, mapGrid);
        made.Name = $"item_{page + 1}";
        // Pages lie side by side: at a width of 780, index 2 sits at x = 1560. The helper moves
        // the strip by the same width.
        MyScrollRectHelper.Put(made, new(helper.PAGE_WIDTH * page, 0));
        chapterGrid = made.FindBelow<Grid>()!;
        for (int i = 0; i < levels; i++)
        {
            var stamp = Copy(chapterItem, chapterGrid.Object).Get<UI_AdventureItem>();
            stamp.SetCallBack(onAdventureItemClick);
            // The count before the stamp is added is its index over all pages, so the first stamp
            // of the second page takes sights[15].
            stamp.sight.Art = sights[ui_allAdventItem.Count].Art;
            ui_allAdventItem.Add(stamp);
        }
        chapterGrid.Reposition();
    }

    private static SceneObject Copy(SceneObject template, SceneObject parent)
    {
        var copy = template.Clone(parent);
        // A clone of an inactive template would otherwise stay hidden.
        copy.Active = true;
        return copy;
    }

    public void UpdateView()
    {
        // Starts at 1, so the first page is shown even if no level is open.
        int stars = 0,
            lastOpen = 1;
        for (int i = 0; i < ui_allAdventItem.Count; i++)
        {
            var level = adventureObj!.Levels[i];
            ui_allAdventItem[i].init(level, helper.OnPressEvent);
            // A negative star value counts as 0 and can't lower the total.
            stars += Math.Max(0, IsDifficult ? level.difficultStar : level.simpleStar);
            if (level.simpleState != AdventureObj.Closed)
                lastOpen = i + 1;
        }
        totalStarLabel.Text = $"{stars}";
        // Rounds up to a page counted from 1: level 15 gives 29 / 15 = 1 and level 16 gives 30 /
        // 15 = 2.
        helper.OnGoToMap((lastOpen + LevelsOnPage - 1) / LevelsOnPage);
        rot_rank_alert.Active = Registry.Account.AdventureLikesLeft > 0;
    }

    public void updatePageView(int curPage)
    {
        for (int i = 0; i < ui_points.Count; i++)
            ui_points[i].Art = (curPage == i + 1 ? pagePointLight : pagePointDark).Art;
        // The helper sets both flags before it calls this method, so they already describe the new
        // page.
        left_page_btn.Object.Active = !helper.isHomePage;
        right_page__btn.Object.Active = !helper.isPageFoot;
    }

    // ---- the two difficulties

    public void onOpenSimpleMapClick(SceneObject? btn = null) => ShowDifficulty(Game_Adventure_Type.simple);

    /// <summary>
    /// Null means that the difficult levels may be opened. The first level stands for all of them,
    /// so the list mustn't be empty.
    /// </summary>
    private string? DifficultRefusal()
    {
        var first = adventureObj!.Levels[0];
        return first.difficultState != AdventureObj.Closed || Registry.IsAllOfAdventureOpen
            ? null
            : $"登录第{adventureObj.OpensOn(first, isDifficult: true)}天解锁困难难度";
    }

    public void onOpenDifficultMapClick(SceneObject? btn)
    {
        if (DifficultRefusal() is { } refusal)
            Say(refusal);
        else
            ShowDifficulty(Game_Adventure_Type.difficult);
    }

    private void ShowDifficulty(Game_Adventure_Type difficulty)
    {
        // Must come first, since the marks and UpdateView below read the mode through IsDifficult.
        Registry.AdventureMode = difficulty;
        Mark(simple_map_btn, simple_lit, !IsDifficult);
        Mark(difficult_map__btn, difficult_lit, IsDifficult);
        difficult_map__btn.RefusesFor(DifficultRefusal, difficultRefusal);
        UpdateView();
    }

    private static void Mark(Button button, SceneObject lit, bool isChosen)
    {
        // The float divisor matters: 110 / 100f is 1.1, while whole numbers would give 1 and no
        // visible change.
        button.Object.LocalScale = new(isChosen ? ChosenTrackPercent / 100f : 1);
        lit.Active = isChosen;
    }

    private static void Say(string text) => Registry.Hud.showAlertTxt(text);
}
