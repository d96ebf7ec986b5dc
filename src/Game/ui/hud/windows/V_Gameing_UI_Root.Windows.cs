namespace EmberWilds;

// How the head-up display makes room for windows
public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// For how many seconds after a window has opened or closed no other window opens. This keeps a double click
    /// from opening a window twice, or from opening again what it has just closed.
    /// </summary>
    private const float WindowGuardSeconds = 0.2f;

    /// <summary>
    /// Whether a window is open and the head-up display has made room for it.
    /// Windows aren't counted: when one of two closes, this is false.
    /// </summary>
    public bool isOpenAnyWindow;

    /// <inheritdoc cref="isOpenAnyWindow"/>
    public ref bool IsAsideForWindow => ref isOpenAnyWindow;

    /// <summary>
    /// Real time before which no window opens. Real time is used, since some windows stop the game's clock.
    /// </summary>
    public float timeCanOpenWindow;

    /// <summary>
    /// Whether the player saw an enemy right before he opened the first of the open windows, so that he knows what
    /// goes on behind them.
    /// </summary>
    private bool _knowsOfEnemies;

    /// <summary>
    /// Whether anything lies over the world: a window, a question, or the bar with the buttons that lead to all
    /// windows.
    /// </summary>
    private bool IsViewCovered => IsAsideForWindow || OpenWindows.curOpenWinList.Count > 0 || KeyBar.Active;

    /// <summary>
    /// Whether a window may open or close by a tap. For a moment after a window has opened or closed it may not,
    /// since a tap may be the second half of a double click.
    /// </summary>
    public bool IsPastWindowChange => Clock.RealNow > timeCanOpenWindow;

    /// <summary>
    /// Lets a window open right after another one. Only for windows that the game itself opens: no double click can
    /// open these by mistake.
    /// </summary>
    public void LetNextWindowOpen() => timeCanOpenWindow = 0;

    /// <summary>
    /// Makes room for a window. False when no window may open: in the car, after a death, in a story or between two
    /// maps.
    /// </summary>
    /// <param name="showsFoodAndWater">Whether food and water are shown above the window.</param>
    /// <param name="hidesStamina">Whether the stamina is hidden.</param>
    public bool openWindow(bool showsFoodAndWater, bool hidesStamina = true)
    {
        bool isTold = Registry.InControl == Guide.Scene || isPlayingStory;
        if (Registry.IsDriving || Registry.IsPlayerDead || isTold)
            return false;
        if (hidesStamina)
            HideStamina();
        Audio_Util.stopAllMoveSound();
        if (!IsAsideForWindow)
        {
            _barComesBack |= KeyBar.Active;
            NewsRound.NoteVisit();
        }
        IsAsideForWindow = true;
        if (showsFoodAndWater)
            resetLeftBarPos(isRaised: true);
        timeCanOpenWindow = Clock.RealNow + WindowGuardSeconds;
        WindowKeys.Active = PauseKey.Active = StickHolder.Active = FireKey.Active = false;
        ReleaseStick();
        Registry.Hero.Movement.stopMove();
        closeBtnBarClick();
        return true;
    }

    /// <inheritdoc cref="openWindow"/>
    public bool MoveHudAside(bool showsFoodAndWater, bool hidesStamina = true) =>
        openWindow(showsFoodAndWater, hidesStamina);

    /// <param name="isSecondLayer">Whether another window is still open below, so that stick and fire button stay hidden. For scripts.</param>
    /// <param name="lowersFoodAndWaterBars">Whether the bars of food and water go back down to their places.</param>
    /// <param name="playsClick">Whether the sound of a clicked button is played.</param>
    public void closeWindow(bool lowersFoodAndWaterBars, bool playsClick, bool isSecondLayer = false)
    {
        timeCanOpenWindow = Clock.RealNow + WindowGuardSeconds;
        if (playsClick)
            Audio_Util.Play("ui_click");
        IsAsideForWindow = false;
        if (lowersFoodAndWaterBars)
            resetLeftBarPos(isRaised: false);
        WindowKeys.Active = PauseKey.Active = true;
        ShowStaminaInHub();
        ShowStick();
        if (!isSecondLayer)
            StickHolder.Active = FireKey.Active = true;
    }

    /// <summary>Brings the head-up display back after a window has closed.</summary>
    public void MoveHudBack(bool lowersFoodAndWaterBars, bool playsClick, bool isSecondLayer = false) =>
        closeWindow(lowersFoodAndWaterBars, playsClick, isSecondLayer);

    /// <summary>Notes whether the player sees enemies. Call it in each frame.</summary>
    private void NoteEnemiesInSight()
    {
        if (!IsViewCovered)
            _knowsOfEnemies = Translucence.HasEnemies || BossHealthBar.Active;
    }

    /// <summary>
    /// Closes all windows when an enemy strikes the hero and the player didn't know of any enemy, so that he
    /// sees the fight at once. Windows that he has opened in sight of enemies stay open, except for a note:
    /// nobody reads one on purpose in a fight.
    /// </summary>
    public void CloseWindowsWhenSurprised()
    {
        if (!IsViewCovered || (_knowsOfEnemies && !HoldsPaper))
            return;
        _knowsOfEnemies = true; // so that windows that don't close now aren't told to close again at the next blow
        OpenWindows.CloseAllWindows();
        FoldButtonBar();
        showErrTxt(LangUtil.getStr("有敌人，打完再看！"));
    }

    /// <summary>Closes the card of an item, and the lists that were opened from it.</summary>
    public void closeItemInfo(SceneObject? btn = null)
    {
        if (ItemCardWindow.Active)
        {
            ItemCardWindow.Active = false;
            OpenWindows.Remove(closeItemInfo);
        }
        Registry.FittedCoreOnCard = null;
        CloseSocketLists();
    }
}
