/*
 * Runs the achievement window: opening, its two tabs, the choice of a cell and closing. Opening
 * refreshes the player's lists, adds a cell for each level and counts the rewards that wait; a tab
 * then filters these cells and chooses one. The choice lives in Registry.ChosenAchievement, which
 * the claim and info code read too. Start calls initAchieve and WireAchievements once to tie the
 * clicks.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    /// <summary>
    /// These are the tab numbers, counted from 1.
    /// </summary>
    private const int InProgress = 1,
        Reached = 2;

    public SceneObject achieveMain,
        achieveItemPb,
        achieve_close_btn;
    public Grid achieveGrid;
    public ScrollView achieveScroll;

    [Count(2)]
    public SceneObject[] ACHIEVE_TAB_ARR,
        ACHIEVE_TAB_CHOOSE_ARR;
    public SceneObject achieve_main_tab_tip_icon,
        achieveNothing;
    public Label achieve_all_point_txt,
        achieveNothingTxt;

    public List<UI_AchieveItem> uiAchieveItemList = [];

    /// <summary>
    /// Counts waiting rewards whatever the player's level; checkAchieveTipIconShow adds the level
    /// check. It is set on opening and lowered by one with each claim.
    /// </summary>
    public int achieve_cur_can_get_count;

    private WindowDoor AchieveDoor =>
        new(
            achieveMain,
            achieveCloseBtnClick,
            Door.OpensWhileNoneIsOpen | Door.PausesGame,
            Sound: "ui_open_achieve"
        );

    /// <summary>
    /// Made at first use and then kept, unlike the door and the tabs, which are built anew at each
    /// call.
    /// </summary>
    private RowList<UI_AchieveItem> AchieveRows =>
        field ??= new(achieveItemPb, achieveGrid, uiAchieveItemList) { Empty = achieveNothing };

    private TabBar AchieveTabs => new(ACHIEVE_TAB_ARR, ACHIEVE_TAB_CHOOSE_ARR) { List = achieveGrid };

    public void achieveOpenBtnClick(SceneObject? btn) => OpenAchievements(InProgress);

    public void achieveMiniClick(SceneObject? btn) => OpenAchievements(Reached);

    /// <summary>
    /// checkOpenAchieve also closes an open window, and the door may refuse to open, so the tab is
    /// shown only if the window is there afterwards. The small key goes away in each case.
    /// </summary>
    private void OpenAchievements(int tab)
    {
        checkOpenAchieve();
        if (achieveMain.Active)
            achieveTabClick(tab);
        hideAchieveMini();
    }

    public void checkOpenAchieve()
    {
        if (achieveMain.Active)
        {
            achieveCloseBtnClick();
            return;
        }
        if (!AchieveDoor.Open())
            return;
        var list = Registry.Player.Achievements;
        list.updateShowAchieveList();
        achieve_cur_can_get_count = 0;
        // The order of the three lists is the order of the cells: levels in progress first, then
        // newly reached ones, then the older ones.
        foreach (
            var level in (IEnumerable<AchieveObj>)
                [.. list.progressAchieveList, .. list.newAchieveList, .. list.overAchieveList]
        )
            if (addAchievePrefabToGrid(level))
                achieve_cur_can_get_count++;
        checkAchieveTipIconShow();
        achieve_all_point_txt.Text = $"{Registry.TotalAchievements * AchieveListObj.PointsOfLevel}";
    }

    /// <summary>
    /// Returns whether the reward waits. The cell must get its data from init before updateInfo can
    /// draw it.
    /// </summary>
    public bool addAchievePrefabToGrid(AchieveObj achieveObj)
    {
        var row = AchieveRows.Add();
        row.init(achieveObj);
        return row.updateInfo();
    }

    public void achieveCloseBtnClick(SceneObject? btn = null)
    {
        // If the door doesn't close, the choice and the cells must stay, since the window still
        // shows them.
        if (!AchieveDoor.Close(btn))
            return;
        Registry.ChosenAchievement = null;
        AchieveRows.Clear();
    }

    /// <summary>Shows the tab, and chooses its first achievement whose reward waits, or else the first one.</summary>
    public void achieveTabClick(int tab)
    {
        AchieveTabs.Show(tab);
        achieveNothingTxt.Text = tab == InProgress ? "所有成就都达成了" : "还没有达成的成就";
        // Hides the cells of the other tab rather than removing them, so switching tabs needs no
        // rebuild.
        AchieveRows.Filter(row => row.achieveObj.isOver == (tab == Reached));
        // An empty tab has no first cell; the null clears the choice and hides the panel. On the
        // tab of reached levels, ChooseNextReward then replaces this choice if a reward waits.
        ChooseAchievement(AchieveRows.First);
        if (tab == Reached)
            ChooseNextReward();
    }

    public void ChooseAchievement(UI_AchieveItem? row)
    {
        RowList.Choose(ref Registry.ChosenAchievement, row);
        achieveInfo.Active = row != null;
        if (row != null)
            showAchieveInfo(row);
    }

    /// <summary>
    /// Sets the icons on the main button and on the tab together, so that they can't disagree after
    /// a claim.
    /// </summary>
    public void checkAchieveTipIconShow() =>
        achieve_main_btn_tip_icon.Active = achieve_main_tab_tip_icon.Active =
            achieve_cur_can_get_count > 0 && MayClaimAchievements;

    public void initAchieve()
    {
        achieve_close_btn.OnClick(achieveCloseBtnClick);
        achieve_progress_info_btn.OnClick(achieveProgressBtnClick);
        AchieveTabs.Bind(tab =>
        {
            Audio_Util.Play("ui_click");
            achieveTabClick(tab);
        });
    }

    private void WireAchievements()
    {
        UI_MINI_Achieve.OnClick(achieveMiniClick);
        achieve_info_get_reward_btn.OnClick(getAchieveRewardBtnClick);
    }
}
