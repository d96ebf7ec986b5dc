namespace EmberWilds;

/// <summary>The season: a road of eighty stops with rewards, quests that bring one on, an exchange, and two rankings.</summary>
public partial class V_Gameing_UI_Pass_Sys : Component
{
    private const int NoTab = 0,
        RewardTab = 1,
        QuestTab = 2,
        ExchangeTab = 3,
        FloorTab = 4,
        LevelTab = 5;

    /// <summary>What the player reads in the pause between two seasons.</summary>
    private const string SeasonIsOver = "本赛季已结束，即将开启新赛季";

    /// <summary>The window of the season.</summary>
    public SceneObject pass_main;

    public SceneObject pass_reward_main,
        pass_quest_main,
        close_btn,
        help_btn;

    /// <summary>The page of what the season's points buy.</summary>
    public SceneObject pass_change_main;

    /// <summary>The page that ranks players by the floors of the headquarters.</summary>
    public SceneObject pass_rank_main;

    /// <summary>The page that ranks players by the level of the season.</summary>
    public SceneObject pass_rank_2_main;

    public SceneObject tab_1,
        tab_2,
        tab_3,
        tab_4,
        tab_5,
        tab_1_choose,
        tab_2_choose,
        tab_3_choose,
        tab_4_choose,
        tab_5_choose;

    /// <summary>Lit on a tab behind which something waits.</summary>
    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon;

    public Label main_title_txt,
        main_time_txt;

    /// <summary>Gear on the road follows the player's level, and is made anew when that has changed.</summary>
    public int lastOpenPlayerLevel;

    /// <summary>When the season ends, or the pause, in which the window was opened.</summary>
    private DateTime _closesAt;
    private float _untilLook;

    private WindowDoor PassDoor =>
        new(
            pass_main,
            passMainCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    private TabBar TabKeys =>
        new(
            [tab_1, tab_2, tab_3, tab_4, tab_5],
            [tab_1_choose, tab_2_choose, tab_3_choose, tab_4_choose, tab_5_choose]
        )
        {
            Pages = [pass_reward_main, pass_quest_main, pass_change_main, pass_rank_main, pass_rank_2_main],
        };

    /// <param name="isReset">Changes nothing: the road is drawn anew each time.</param>
    /// <param name="beginsWithRanking">Begins with the ranking of floors.</param>
    public void openPassMain(bool isReset = false, bool beginsWithRanking = false)
    {
        if (!PassDoor.Open())
            return;
        if (Registry.Player.curLevel != lastOpenPlayerLevel)
            Registry.Account.SeasonRewards.refreshRewardAndChangeList();
        lastOpenPlayerLevel = Registry.Player.curLevel;
        updateLevelInfo();
        NamePassKey();
        NameLevelKey();
        checkPassQuestNewIconShow();
        ShowTab(NoTab);
        if (beginsWithRanking)
            tab_4_Click();
        else
            tab_1_Click();
        checkPassRewardTabNewIconShow();
        Registry.Hud.passBtnNewIcon.Active = false;
        main_title_txt.Text = LangUtil.getStr("幸存者竞赛 第{0}季", $"{Registry.Account.SeasonNumber}");
        ShowTimeLeft();
        tab_3_new_icon.Active = CanTakeFirstOffer;
        tab_4_new_icon.Active = !beginsWithRanking && Registry.Account.HeadquartersLikesLeft > 0;
        tab_5_new_icon.Active = Registry.Account.SeasonLikesLeft > 0;
        if (!Registry.OpensPassSale)
            return;
        Registry.OpensPassSale = false;
        buy_pass_btn_Click();
    }

    public void passMainCloseBtnClick(SceneObject? btn = null)
    {
        if (!PassDoor.Close(btn))
            return;
        _closesAt = default;
        floorNote.Forget();
        levelNote.Forget();
        if (btn != null && ArrivalGift.Camp.State == ClaimState.Ready)
            Registry.Hud.NewcomerGifts.new_day_reward_btn_click();
    }

    public void tab_1_Click(SceneObject? btn = null)
    {
        tab_1_new_icon.Active = false;
        if (openReward())
            ShowTab(RewardTab);
        checkPassRewardTabNewIconShow();
    }

    public void tab_2_Click(SceneObject? btn)
    {
        if (openQuest())
            ShowTab(QuestTab);
    }

    public void tab_3_Click(SceneObject? btn)
    {
        if (openChange())
            ShowTab(ExchangeTab);
    }

    public void tab_4_Click(SceneObject? btn = null)
    {
        ShowTab(FloorTab);
        openFloorRank();
    }

    public void tab_5_Click(SceneObject? btn)
    {
        ShowTab(LevelTab);
        openPassRank();
        MyHttpUtil.updateSeasonLevelForRank(withProfile: true);
    }

    /// <summary>Lights the key at the top of the hub while anything waits in this window.</summary>
    public void checkPassAlert()
    {
        Registry.Hud.passBtnNewIcon.Active = false;
        checkPassRewardTabNewIconShow();
        checkPassQuestNewIconShow();
        if (
            Registry.Account.HeadquartersLikesLeft > 0
            || Registry.Account.SeasonLikesLeft > 0
            || CanTakeFirstOffer
        )
            Registry.Hud.MarkPassButton();
    }

    protected override void Awake()
    {
        TabKeys.Bind(tab_1_Click, tab_2_Click, tab_3_Click, tab_4_Click, tab_5_Click);
        close_btn.OnClick(passMainCloseBtnClick);
        help_btn.OnClick(_ => Registry.Hud.RewardWindows.ShowHelp(HelpTopic.SeasonPass));
        RewardRows.Reserve(SeasonLevel.Last);
        WireLevelSale();
        WirePassSale();
        WireNewSeason();
    }

    protected override void Update()
    {
        EndFlash();
        if (!pass_main.Active || _closesAt == default || (_untilLook -= Clock.RealDelta) > 0)
            return;
        _untilLook = 1;
        if (Registry.ServerNow < _closesAt)
            return;
        buy_pass_close_btn_Click();
        buy_level_close_btn_Click();
        passMainCloseBtnClick();
        Announce.Toast(SeasonIsOver, seconds: 3);
    }

    /// <param name="number">With <see cref="NoTab"/> the chosen one is made anew.</param>
    private void ShowTab(int number)
    {
        TabKeys.Show(number);
        buy_level_btn.Active = number is not (ExchangeTab or FloorTab);
        level_pro_main.Active = number != FloorTab;
    }

    /// <summary>The pause before the next season has begun; it lasts until <see cref="SysObj.curSeasonEndTime"/>.</summary>
    private static bool IsSeasonOver => Registry.Account.curSeasonQuestEndTime <= Registry.ServerNow;

    private void ShowTimeLeft()
    {
        var (now, end) = (Registry.ServerNow, Registry.Account.curSeasonQuestEndTime);
        _closesAt = IsSeasonOver ? Registry.Account.curSeasonEndTime : end;
        main_time_txt.Text = IsSeasonOver
            ? SeasonIsOver
            : LangUtil.getStr("赛季剩余时间:{0}", " " + ClacUtil.DaysAndHours(end, now));
    }
}
