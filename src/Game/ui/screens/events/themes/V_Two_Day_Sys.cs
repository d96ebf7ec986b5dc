/*
 * Opens, refreshes and closes the window of the theme days. A tap on the button asks the server
 * for the time, and only the answer opens the window, begins today's theme and calls ShowDay.
 * BeginDay takes the same path for a window that is already open. Update runs the countdown to
 * endTime and refreshes the red dots once an hour.
 */
namespace EmberWilds;

/// <summary>The window of the theme days.</summary>
public sealed partial class V_Two_Day_Sys : Component
{
    private const int Tabs = 5;

    private const int LoginGiftTab = 1,
        PaidGiftTab = 2,
        QuestTab = 3,
        ShopTab = 4,
        SecondQuestTab = 5;

    private const int LastDayWithoutShop = 14;

    public SceneObject two_day_main;
    public SceneObject close_btn;
    public Label main_tip_txt,
        main_time_txt;

    [Count(Tabs)]
    public SceneObject[] tab_arr;
    public Grid tab_grid;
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

    /// <summary>The hour in which the dots were last updated, since the login gifts open at certain hours.</summary>
    private int? _markedHour;

    /// <summary>True while the window lies over another one.</summary>
    public bool isSecondLayer;

    /// <summary>Midnight after the day that is shown.</summary>
    public DateTime endTime;

    private Countdown TimeLeft =>
        field ??= new(main_time_txt, "距离活动结束剩余: {0}", over: "活动已结束（请重新打开窗口）");

    /// <summary>
    /// Built anew at each read, so that it follows isSecondLayer. That flag must be set before
    /// opening: as a second layer, the window may open over another one and leaves the HUD alone.
    /// </summary>
    private WindowDoor EventDoor =>
        new(
            two_day_main,
            twoDayMainCloseBtnClick,
            Door.ClosesOnBackKey
                | Door.ClosesPreview
                | (isSecondLayer ? Door.None : Door.OnlyWhenNoneIsOpen | Door.HidesHud)
        );

    private TabBar TabKeys =>
        new(
            [tab_1, tab_2, tab_3, tab_4, tab_5],
            [tab_1_choose, tab_2_choose, tab_3_choose, tab_4_choose, tab_5_choose]
        );

    public void btnTwoDayBtnClick(SceneObject? btn) => readyOpenTwoDay();

    /// <summary>
    /// The time is fetched first because ShowDay works out endTime from the last server time. If
    /// the request fails, an error line appears and the window stays shut.
    /// </summary>
    public void readyOpenTwoDay() =>
        MyHttpUtil.getServerTime(
            OnSameMap.Call<GetTimeResultData>(openTwoDayMainSucc),
            _ => ErrorLine.NoConnection()
        );

    /// <param name="result">Not used.</param>
    public void openTwoDayMainSucc(GetTimeResultData result)
    {
        if (!EventDoor.Open())
            return;
        if (Registry.Player.ThemeDays.BeginTodaysTheme())
            updateMainBtnShow();
        ShowDay();
    }

    public void BeginDay()
    {
        updateMainBtnShow();
        if (EventDoor.IsOpen)
            ShowDay();
    }

    private void ShowDay()
    {
        // Goes back to the midnight that began the server's day and adds a day: at 15:30 the
        // countdown has 8.5 hours left.
        endTime = ClacUtil.MidnightBefore(Registry.LastServerTime).AddDays(1);
        ShowTheme();
        // The shop tab is hidden up to and including day 14 and appears on day 15. The grid is
        // laid out afterwards, so that it takes the change into account.
        tab_arr[ShopTab - 1].Active = Registry.ServerDay > LastDayWithoutShop;
        tab_grid.Reposition();
        tab_2_Click();
        Registry.Player.ThemeDays.RefreshMarks();
    }

    public void twoDayMainCloseBtnClick(SceneObject? btn = null)
    {
        // The flag is cleared only after a successful close, because EventDoor reads it to build
        // its rules. A refused close leaves the window a second layer.
        if (EventDoor.Close(btn))
            isSecondLayer = false;
    }

    protected override void Awake()
    {
        btnTwoDayBtnEvent.OnClick(btnTwoDayBtnClick);
        close_btn.OnClick(twoDayMainCloseBtnClick);
        TabKeys.Bind(tab_1_Click, tab_2_Click, tab_3_Click, tab_4_Click, tab_5_Click);
    }

    protected override void Update()
    {
        if (two_day_main.Active)
            TimeLeft.Show(endTime);
        // _markedHour starts as null, so the first check with a visible button refreshes the dots.
        // While the button is hidden the hour is not recorded, and the refresh follows as soon as
        // the button appears.
        if (!btnTwoDayBtn.Active || Registry.ServerNow.Hour == _markedHour)
            return;
        _markedHour = Registry.ServerNow.Hour;
        Registry.Player.ThemeDays.RefreshMarks();
    }
}
