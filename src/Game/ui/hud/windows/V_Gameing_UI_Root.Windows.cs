namespace EmberWilds;

// The HUD steps aside for windows
public partial class V_Gameing_UI_Root
{
    /// <summary>Keeps a double click from opening a window twice, or from opening what it has just closed.</summary>
    private const float WindowGuardSeconds = 0.2f;

    /// <summary>A window is open. They aren't counted: when one of two closes, this is false.</summary>
    public bool isOpenAnyWindow;

    /// <summary>A window is open, and the HUD out of its way. They aren't counted: when one of two closes, this is false.</summary>
    public ref bool IsAsideForWindow => ref isOpenAnyWindow;

    /// <summary>Real time before which no window opens: some windows stop the game's clock.</summary>
    public float timeCanOpenWindow;

    /// <summary>He saw an enemy right before he opened the first of the windows that are open: he knows what goes on behind them.</summary>
    private bool _knowsOfEnemies;

    /// <summary>A window lies over the world, or a question, or the bar with the keys to all windows.</summary>
    private bool IsViewCovered => IsAsideForWindow || OpenWindows.curOpenWinList.Count > 0 || KeyBar.Active;

    /// <summary>False for a moment after a window has opened or closed, when a tap may be the second half of a double click.</summary>
    public bool IsPastWindowChange => Clock.RealNow > timeCanOpenWindow;

    /// <summary>Lets a window open right after another one, when the game opens it and no double click can be meant.</summary>
    public void LetNextWindowOpen() => timeCanOpenWindow = 0;

    /// <summary>False when no window may open: in the car, after a death, in a story or between two maps.</summary>
    /// <param name="showsFoodAndWater">Food and water are shown above the window.</param>
    /// <param name="hidesStamina">The stamina goes.</param>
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

    /// <param name="isSecondLayer">For scripts: another window is still open below, so stick and fire key stay away.</param>
    /// <param name="lowersFoodAndWaterBars">The bars of food and water go back down to their places.</param>
    /// <param name="playsClick">With the click of a key.</param>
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

    /// <summary>The head-up display returns after a window has closed.</summary>
    public void MoveHudBack(bool lowersFoodAndWaterBars, bool playsClick, bool isSecondLayer = false) =>
        closeWindow(lowersFoodAndWaterBars, playsClick, isSecondLayer);

    /// <summary>To be called in each frame.</summary>
    private void NoteEnemiesInSight()
    {
        if (!IsViewCovered)
            _knowsOfEnemies = Translucence.HasEnemies || BossHealthBar.Active;
    }

    /// <summary>
    /// An enemy has struck the hero. Who is surprised behind a window sees the fight at once.
    /// Who has opened one in sight of his enemies knows what he does, but nobody reads a note there on purpose.
    /// </summary>
    public void CloseWindowsWhenSurprised()
    {
        if (!IsViewCovered || (_knowsOfEnemies && !HoldsPaper))
            return;
        _knowsOfEnemies = true; // one that won't close isn't asked again
        OpenWindows.CloseAllWindows();
        FoldButtonBar();
        showErrTxt(LangUtil.getStr("有敌人，打完再看！"));
    }

    /// <summary>Closes what is said about an item, and the lists that this has opened.</summary>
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
