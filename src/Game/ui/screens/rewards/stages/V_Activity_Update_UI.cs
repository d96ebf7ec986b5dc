/*
 * Runs the window of the stage challenge and its key on the main page. Opening, and a new day
 * while the window is open, fill it through ShowActivityUpdatePanelData from
 * Registry.StageChallenge. While the panel is shown, Update looks about once a second whether the
 * challenge still runs, and TellEnd closes the window and hides the key when it doesn't.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The window of the stage challenge.</summary>
public partial class V_Activity_Update_UI : Component
{
    private const int LevelsOfNotice = 5;

    public SceneObject activityUpdatePanel;
    public SceneObject updateItemPb;
    public SceneObject btn_open;
    public SceneObject btn_close;
    public Label lbl_stop_time,
        lbl_remain_time;
    public Grid grid;
    public List<HolidayUpdateObj> rewardData = [];

    public List<UI_ActivityUpdateItem> uiUpdateItem = [];

    [Count(HolidayUpdateListObj.Stages)]
    public SceneObject[] lamps;

    /// <summary>
    /// Seconds until Update looks at the time again.
    /// </summary>
    private float _untilLook;
    private static int OpenLevel => Consts.version_update_active_quest_open_level;
    private static bool IsOpen => Registry.IsStageChallengeOpen && HolidayUpdateListObj.IsTime();

    private RowList<UI_ActivityUpdateItem> Rows => field ??= new(updateItemPb, grid, uiUpdateItem);
    private WindowDoor StagesDoor =>
        new(
            activityUpdatePanel,
            closeActivityUpdatePanelBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );

    public void openEnterBtn()
    {
        // The key appears five levels early: with an OpenLevel of 20 it shows from level 15, but a
        // click is still tested against 20.
        btn_open.Active = IsOpen && Registry.Player.curLevel >= OpenLevel - LevelsOfNotice;
        Registry.Hud.ArrangeTopKeys();
    }

    public void closeEnterBtn() => btn_open.Active = false;

    public void openActivityUpdatePanel()
    {
        // The time may have run out while the key was still on the screen, so it is tested again
        // at the click.
        if (!IsOpen)
            TellEnd();
        else if (StagesDoor.Open())
            ShowActivityUpdatePanelData();
    }

    public void BeginDay()
    {
        if (StagesDoor.IsOpen)
            ShowActivityUpdatePanelData();
    }

    public void ShowActivityUpdatePanelData()
    {
        // The end is kept as text and must be a whole number, or Parse throws before anything is
        // filled.
        long end = long.Parse(Registry.StageChallengeEnd, CultureInfo.InvariantCulture);
        lbl_stop_time.Text = LangUtil.getStr("结束时间:{0}", ClacUtil.intToTimeStr(end));
        lbl_remain_time.Text = LangUtil.getStr("今日剩余次数:{0}", $"{Registry.StageChallenge!.TriesLeft}");
        rewardData = Registry.StageChallenge!.updateObjs;
        // Sorts by status for display. OrderBy is stable, so stages of equal status keep their
        // order, and rewardData itself stays unsorted.
        Rows.Fill(rewardData.OrderBy(stage => stage.challengeStatus), (row, stage) => row.Init(stage));
        // Pairs by position in the unsorted list, so the third lamp belongs to the third stage
        // wherever its row stands. Zip stops at the shorter of the two.
        foreach (var (lamp, stage) in lamps.Zip(rewardData))
            lamp.Active = stage.IsCleared;
    }

    /// <summary>
    /// The button is optional, so that a row and TellEnd can close the window without a click on
    /// it.
    /// </summary>
    public void closeActivityUpdatePanelBtnClick(SceneObject? btn = null) => StagesDoor.Close(btn);

    protected override void Awake()
    {
        Registry.StageChallengeWindow = this;
        btn_open.OnClick(_ =>
        {
            if (EntryKey.Admits(OpenLevel))
                openActivityUpdatePanel();
        });
        EntryKey.TellLevel(btn_open, OpenLevel);
        btn_close.OnClick(closeActivityUpdatePanelBtnClick);
    }

    protected override void Update()
    {
        // The panel is tested first, so the timer doesn't run down while the window is closed.
        if (!activityUpdatePanel.Active || (_untilLook -= Clock.RealDelta) > 0)
            return;
        _untilLook = 1;
        if (!IsOpen)
            TellEnd();
    }

    private void TellEnd()
    {
        closeActivityUpdatePanelBtnClick();
        closeEnterBtn();
        // closeEnterBtn only hides the key, unlike openEnterBtn, which arranges the keys itself;
        // without this call a gap could stay.
        Registry.Hud.ArrangeTopKeys();
        Announce.Toast("活动已结束");
    }
}
