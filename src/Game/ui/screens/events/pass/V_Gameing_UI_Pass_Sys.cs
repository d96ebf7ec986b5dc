/*
 * Opens and closes the window of the season, lights its marks and ends it on time. openPassMain
 * refreshes the data, hides the pages, opens the first tab or the floor ranking, and sets the
 * closing time. Update watches that time and closes the sales and then the window once it has
 * come. checkPassAlert works out the mark of the HUD button afresh, without opening the window.
 * Awake connects the keys, leaving those of the sales and the new season to their own Wire
 * methods.
 */
namespace EmberWilds;

/// <summary>The window of the season: rewards, quests, an exchange and two rankings.</summary>
public partial class V_Gameing_UI_Pass_Sys : Component
{
    private const string SeasonIsOver = "本赛季已结束，即将开启新赛季";

    public SceneObject pass_main;

    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon;

    public Label main_title_txt,
        main_time_txt;

    /// <summary>The player's level when the window was last open.</summary>
    public int lastOpenPlayerLevel;

    /// <summary>
    /// The time at which the open window closes by itself: the end of the season, or of the pause between two
    /// seasons.
    /// </summary>
    private DateTime _closesAt;
    /// <summary>
    /// Seconds until Update next compares the server's time with _closesAt.
    /// </summary>
    private float _untilLook;

    private WindowDoor PassDoor =>
        new(
            pass_main,
            passMainCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    /// <param name="isReset">Has no effect.</param>
    public void openPassMain(bool isReset = false, bool beginsWithRanking = false)
    {
        if (!PassDoor.Open())
            return;
        // The lists are renewed when the player's level has changed since the last opening. This
        // must happen before a tab opens, because the rows are filled from them.
        if (Registry.Player.curLevel != lastOpenPlayerLevel)
            Registry.Account.SeasonRewards.refreshRewardAndChangeList();
        lastOpenPlayerLevel = Registry.Player.curLevel;
        updateLevelInfo();
        NamePassKey();
        NameLevelKey();
        checkPassQuestNewIconShow();
        // Hiding the pages makes openReward and openQuest see them as new and fill them again.
        // Without this, a reopened window would keep its old rows.
        ShowTab(NoTab);
        if (beginsWithRanking)
            tab_4_Click();
        else
            tab_1_Click();
        checkPassRewardTabNewIconShow();
        Registry.Hud.passBtnNewIcon.Active = false; // the tabs' marks have lit it again
        main_title_txt.Text = LangUtil.getStr("幸存者竞赛 第{0}季", $"{Registry.Account.SeasonNumber}");
        ShowTimeLeft();
        tab_3_new_icon.Active = CanTakeFirstOffer;
        // The mark is left out when the window begins with this ranking, since the player is
        // looking at it already.
        tab_4_new_icon.Active = !beginsWithRanking && Registry.Account.HeadquartersLikesLeft > 0;
        tab_5_new_icon.Active = Registry.Account.SeasonLikesLeft > 0;
        if (!Registry.OpensPassSale)
            return;
        // The request to open the sale is used up here, so the next opening starts without it.
        Registry.OpensPassSale = false;
        buy_pass_btn_Click();
    }

    public void passMainCloseBtnClick(SceneObject? btn = null)
    {
        if (!PassDoor.Close(btn))
            return;
        // default means that no closing time is set, and Update then leaves the window alone.
        _closesAt = default;
        floorNote.Forget();
        levelNote.Forget();
        // Update closes the window without a button, so the gift isn't opened when the time has
        // run out.
        if (btn != null && ArrivalGift.Camp.State == ClaimState.Ready)
            Registry.Hud.NewcomerGifts.new_day_reward_btn_click();
    }

    public void checkPassAlert()
    {
        // The mark is put out first, and each check below can light it again.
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
        // The order of the handlers must match the tab numbers, as in TabKeys.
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
        // The order of the tests matters: the countdown runs down only while the window is open
        // with a closing time set. After the first look, the time is compared about once a second
        // instead of at every frame.
        if (!pass_main.Active || _closesAt == default || (_untilLook -= Clock.RealDelta) > 0)
            return;
        _untilLook = 1;
        if (Registry.ServerNow < _closesAt)
            return;
        // The sales can lie open above the window, so they are closed before it.
        buy_pass_close_btn_Click();
        buy_level_close_btn_Click();
        passMainCloseBtnClick();
        Announce.Toast(SeasonIsOver, seconds: 3);
    }

    /// <summary>True in the pause between two seasons, which lasts until <see cref="SysObj.curSeasonEndTime"/>.</summary>
    private static bool IsSeasonOver => Registry.Account.curSeasonQuestEndTime <= Registry.ServerNow;

    private void ShowTimeLeft()
    {
        var (now, end) = (Registry.ServerNow, Registry.Account.curSeasonQuestEndTime);
        // In the pause the end of the quests is already past. Using it then would make Update
        // close the window at its next look, so the end of the pause is taken instead.
        _closesAt = IsSeasonOver ? Registry.Account.curSeasonEndTime : end;
        main_time_txt.Text = IsSeasonOver
            ? SeasonIsOver
            : LangUtil.getStr("赛季剩余时间:{0}", " " + ClacUtil.DaysAndHours(end, now));
    }
}
