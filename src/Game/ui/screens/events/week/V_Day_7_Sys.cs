/*
 * Opens, times and closes the event's window, which covers two weeks of seven days. A click asks
 * for the server's time, and openDay7MainSucc then checks the day, opens the door, sets the week
 * and shows the first tab. Most of the class reads the week through quest_main_type, so ShowWeek
 * must come before any tab is filled. While the window is open, Update runs the countdown and
 * closes the window at the week's end.
 */
namespace EmberWilds;

/// <summary>The window of the event for new servers.</summary>
public partial class V_Day_7_Sys : Component
{
    private const int DaysOfWeek = 7;

    public SceneObject btnDay7Btn;
    public SceneObject btnDay7BtnAlertPoint;
    public Label btnDay7BtnTxt;
    public SceneObject day_7_main;

    public SceneObject day_7_tab_1_main,
        day_7_tab_2_main,
        day_7_tab_3_main,
        close_btn;

    public Label main_title_txt,
        main_time_txt,
        tab_1_txt,
        tab_1_choose_txt;

    /// <summary>Which week is shown, 1 or 2; 0 before the window opens.</summary>
    public int quest_main_type;

    /// <summary>Seconds until the countdown ticks.</summary>
    public float time_tip = 0.1f;

    /// <summary>True while the window lies over another one.</summary>
    public bool isSecondLayer;
    private bool HasBeenOpen => quest_main_type != 0;

    /// <summary>
    /// Also false before the first opening, when quest_main_type is 0, so code that may run that
    /// early checks HasBeenOpen first.
    /// </summary>
    private bool IsFirstWeek => quest_main_type == Day7QuestListObj.FirstWeek;

    /// <summary>
    /// Seven days after the server's first day for the first week, fourteen for the second.
    /// </summary>
    private DateTime End => Registry.ServerFirstDay.AddDays(IsFirstWeek ? DaysOfWeek : 2 * DaysOfWeek);

    /// <summary>
    /// Built from isSecondLayer at each read. The flag must therefore keep its value from opening
    /// to closing, or the door would close with other rules than it opened with.
    /// </summary>
    private WindowDoor EventDoor =>
        new(
            day_7_main,
            day7MainCloseBtnClick,
            Door.ClosesOnBackKey
                | Door.ClosesPreview
                | (isSecondLayer ? Door.None : Door.OnlyWhenNoneIsOpen | Door.HidesHud)
        );

    /// <summary>
    /// The event's own button opens the window as the lowest layer. To open it over another window,
    /// isSecondLayer has to be true before readyOpenDay7 is called.
    /// </summary>
    public void btnDay7BtnClick(SceneObject? btn)
    {
        isSecondLayer = false;
        readyOpenDay7();
    }

    public void readyOpenDay7() =>
        MyHttpUtil.getServerTime(
            OnSameMap.Call<GetTimeResultData>(openDay7MainSucc),
            _ => ErrorLine.NoConnection()
        );

    /// <param name="result">Not used.</param>
    public void openDay7MainSucc(GetTimeResultData result)
    {
        // The window below may have closed while the server was asked
        isSecondLayer = isSecondLayer && Registry.Hud.IsAsideForWindow;
        // Comes before the check for the end, so a player who returns after day 14 can still get
        // the first week's reward.
        AskForRewardOfFirstWeek();
        if (Registry.ServerDay > 2 * DaysOfWeek)
        {
            TellEnd();
            return;
        }
        // If the door doesn't open, the week, the score and the lists stay untouched.
        if (!EventDoor.Open())
            return;
        WindowLayer.Place(day_7_main.Get<Panel>(), isSecondLayer);
        ItemSlot.ClosePreview();
        Registry.Player.NewServerEvent.BeginDay();
        Registry.Player.NewServerEvent.CountReached();
        // From day 8 on the button gets the name of the second event; until then the score is sent
        // to the server.
        if (Registry.ServerDay > DaysOfWeek)
            btnDay7BtnTxt.Text = LangUtil.getStr("半月活动");
        else
            MyHttpUtil.SendNewServerScore();
        // Sets the week on which the titles, padlocks and lists of the first tab depend.
        ShowWeek();
        tab_1_Click();
    }

    public void day7MainCloseBtnClick(SceneObject? btn = null)
    {
        if (!EventDoor.Close(btn))
            return;
        // Reset only after the door has closed, since EventDoor reads the flag.
        isSecondLayer = false;
        rankNote.Forget();
    }

    /// <summary>Goes where a quest can be done.</summary>
    public void LeaveFor(int feature)
    {
        // Counted before closing, which resets isSecondLayer. With three windows in the list this
        // gives 2, so after this window closes, the loop closes two more. As the lowest layer it
        // gives 0 and the loop is skipped.
        int below = isSecondLayer ? OpenWindows.curOpenWinList.Count - 1 : 0;
        day7MainCloseBtnClick();
        for (; below > 0; below--)
            OpenWindows.CloseTop();
        Util.GoToFeature(feature);
    }

    protected override void Awake()
    {
        btnDay7Btn.OnClick(btnDay7BtnClick);
        close_btn.OnClick(day7MainCloseBtnClick);
        Tabs.Bind(tab_1_Click, tab_2_Click, tab_3_Click);
        WireDays();
        item_arr.OnClickAt(score_reward_click);
    }

    protected override void Update()
    {
        // Without a week End would be wrong, so nothing is counted before the first opening.
        if (!day_7_main.Active || !HasBeenOpen)
            return;
        // Uses real time and writes the text once a second rather than in each frame.
        time_tip -= Clock.RealDelta;
        if (time_tip > 0)
            return;
        time_tip = 1;
        if (Registry.ServerNow < End)
        {
            string left = ClacUtil.DaysAndHours(End, Registry.ServerNow);
            main_time_txt.Text = LangUtil.getStr("距离活动结束剩余: {0}", left);
            return;
        }
        main_time_txt.Text = "活动已结束";
        // Closing makes day_7_main inactive, so the next Update returns early and the end is told
        // once.
        day7MainCloseBtnClick();
        TellEnd();
    }

    /// <summary>Tells the player that the week is over.</summary>
    private void TellEnd()
    {
        // The button stays after the first week, as day 8 is within 14, and goes from day 15 on.
        // The &= can only switch it off, never back on.
        btnDay7Btn.Active &= Registry.ServerDay <= 2 * DaysOfWeek;
        Registry.Hud.ArrangeTopKeys();
        Announce.Toast("活动已结束");
    }

    private void ShowWeek()
    {
        quest_main_type = Registry.Player.NewServerEvent.Week;
        string title = IsFirstWeek ? LangUtil.getStr("新服7日活动") : "新服半月活动";
        main_title_txt.Text = tab_1_txt.Text = tab_1_choose_txt.Text = title;
        // Makes the next Update write the remaining time at once instead of leaving the old text
        // for up to a second.
        time_tip = 0;
        NameDays();
    }
}
