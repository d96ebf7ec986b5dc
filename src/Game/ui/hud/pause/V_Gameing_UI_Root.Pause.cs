/*
 * Opens and closes the pause menu and switches between its two tabs. initPause wires the buttons
 * and loads the saved settings. After that, openPause and closePauseBtnClick work as a pair: the
 * first moves the HUD aside, pauses ambience and music and adds the close handler to OpenWindows,
 * and the second undoes this. PauseWindow.Active tells both of them whether the menu is open. The
 * game's clock stops a moment after opening, through a call planned on Timeline.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float ClockStopsAfterSeconds = 0.1f,
        RestingTabWidth = 0.9f;
    private const int SettingsTab = 1,
        AccountTab = 2;
    private const string AccountTabSeen = "get_share_reward",
        ChosenTabColour = "[FFF6E0]",
        RestingTabColour = "[B9ADD0]";

    public SceneObject uiPauseMain,
        uiPauseTab1,
        uiPauseTab2;

    public ref SceneObject PauseWindow => ref uiPauseMain;

    /// <summary>The star that marks the account tab as new until the player opens it for the first time.</summary>
    public SceneObject uiPauseShareStar;

    public SceneObject[] pauseTabPlain,
        pauseTabChosen;
    public Button uiPauseCloseBtn,
        uiPauseTabBtn1,
        uiPauseTabBtn2;
    public Label uiPauseTabTxt1,
        uiPauseTabTxt2,
        uiPauseServerTimeTxt;

    /// <summary>
    /// A new TabBar is built at each read, so a value set on the bar itself would be gone at the
    /// next read.
    /// </summary>
    private TabBar PauseTabs => new(pauseTabPlain, pauseTabChosen) { Pages = [uiPauseTab1, uiPauseTab2] };

    /// <summary>The pause menu doesn't open on a lift or in a car.</summary>
    private static bool IsOnRide => Registry.IsOnLift || Registry.IsDriving;

    /// <summary>
    /// The button fields must be set before this runs. LoadSettings needs them too, as it shows or
    /// hides the switches.
    /// </summary>
    public void initPause()
    {
        PauseKey.OnClick(openPause);
        uiPauseCloseBtn.OnClick(closePauseBtnClick);
        uiPauseTabBtn1.OnClick(closePauseTapBtnClick1);
        uiPauseTabBtn2.OnClick(closePauseTapBtnClick2);
        ad_pause_btn.OnClick(ad_pause_btn_click); // this button is on the cover over an advert, not in this menu
        WireSettings();
        WirePauseJourneys();
        WireExit();
        WireHelpPage();
        WireAccountTab();
        WireGiftCode();
        WireCloud();
        WireConsole();
        LoadSettings();
        uiPauseShareStar.Active = Util.HasNeverHappened(AccountTabSeen);
    }

    public void openPause(SceneObject? btn = null)
    {
        // These checks stand before the one for an open menu, so while one of them holds, the
        // pause key doesn't close the menu either.
        if (
            Registry.IsTravelling
            || Clock.Now < Registry.NoPauseUntil
            || Registry.InControl == Guide.Scene
            || Registry.IsPlayerDead
        )
            return;
        if (PauseWindow.Active)
        {
            closePauseBtnClick();
            return;
        }
        // MoveHudAside stands last because it acts as well as answers: it runs once the other
        // checks have passed, so they can refuse without touching the HUD.
        if (IsAsideForWindow || Registry.IsMapChanging || IsOnRide || !MoveHudAside(showsFoodAndWater: true))
            return;

        // The label stays blank until the server's reply reaches uiPauseGetServerTimeSucc, so the
        // time of an earlier opening is not shown.
        uiPauseServerTimeTxt.Text = "";
        MyHttpUtil.getServerTime(uiPauseGetServerTimeSucc);
        World.Sounds.Ambience.Paused = World.Sounds.Music.Paused = true;
        OpenWindows.Add(closePauseBtnClick);
        PauseWindow.Active = true;
        openPauseTab(SettingsTab);
        ShowJourneys();
        ShowAccountKeys();
        // Closing the menu doesn't cancel this plan, so the callback has to check for itself that
        // the menu is still open.
        Timeline.Plan(ClockStopsAfterSeconds, StopClockWhilePaused, ignoreTimeScale: true);
    }

    public void closePauseBtnClick(SceneObject? btn = null)
    {
        // Without this check, a call while the menu is closed would move the HUD back and set the
        // clock running.
        if (!PauseWindow.Active)
            return;
        // A tap on the close button passes the button and plays the click. The call from openPause
        // passes none and is silent.
        MoveHudBack(lowersFoodAndWaterBars: true, playsClick: btn != null);
        PauseWindow.Active = false;
        Clock.Scale = 1;
        ResumeSounds();
        OpenWindows.Remove(closePauseBtnClick);
    }

    /// <summary>
    /// openPause calls this too, so the click is also heard when the menu opens.
    /// </summary>
    public void openPauseTab(int tab)
    {
        PauseTabs.Show(tab);
        StylePauseTab(uiPauseTabBtn1, uiPauseTabTxt1, "设置", tab == SettingsTab);
        StylePauseTab(uiPauseTabBtn2, uiPauseTabTxt2, "账号", tab == AccountTab);
        Audio_Util.Play("ui_click");
    }

    public void closePauseTapBtnClick1(SceneObject? btn) => openPauseTab(SettingsTab);

    public void closePauseTapBtnClick2(SceneObject? btn)
    {
        openPauseTab(AccountTab);
        // The star doubles as the note that the tab is unseen, so the mark is written at the first
        // visit and later taps stop here.
        if (!uiPauseShareStar.Active)
            return;
        Util.MarkAsHappened(AccountTabSeen);
        uiPauseShareStar.Active = false;
    }

    public void uiPauseGetServerTimeSucc(GetTimeResultData result) =>
        uiPauseServerTimeTxt.Text = ClacUtil.timeToStr(result.Time);

    /// <summary>
    /// A resting tab is drawn at 0.9 of its width and full height. The caption is put between a
    /// colour tag and the closing [-], as in [FFF6E0]…[-] for the chosen tab.
    /// </summary>
    private static void StylePauseTab(Button tab, Label caption, string name, bool isChosen)
    {
        tab.Object.LocalScale = new(isChosen ? 1 : RestingTabWidth, 1);
        tab.Object.Get<Widget>().Arrange(); // or the tab would move when the screen changes its size
        caption.Text = $"{(isChosen ? ChosenTabColour : RestingTabColour)}{LangUtil.getStr(name)}[-]";
    }

    /// <summary>Stops the clock. Does nothing if the menu was closed again or a journey has begun.</summary>
    private void StopClockWhilePaused()
    {
        if (PauseWindow.ActiveInHierarchy && !Registry.IsMapChanging)
            Clock.Scale = 0;
    }

    /// <summary>
    /// Also called after an advert, so it frees the effects as well, which openPause itself doesn't
    /// pause.
    /// </summary>
    private void ResumeSounds() =>
        World.Sounds.Effects.Paused = World.Sounds.Ambience.Paused = World.Sounds.Music.Paused = false;
}
