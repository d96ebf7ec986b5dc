namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>Keeps a double click from opening a window twice, or from opening again what it has just closed.</summary>
    private const float WindowGuardSeconds = 0.2f;

    /// <summary>Below this share of his health, a player who opens a window in a fight probably looks for medicine.</summary>
    private const float WoundedShare = 0.7f;

    /// <summary>
    /// Whether a window is open. Windows aren't counted, so this is false as soon as one of two has closed.
    /// </summary>
    public bool isOpenAnyWindow;

    public ref bool IsAsideForWindow => ref isOpenAnyWindow;

    /// <summary>The real time from which the next window may open. Some windows stop the game's own clock.</summary>
    public float timeCanOpenWindow;

    private bool IsViewCovered => IsAsideForWindow || OpenWindows.curOpenWinList.Count > 0 || KeyBar.Active;

    public bool IsPastWindowChange => Clock.RealNow > timeCanOpenWindow;

    /// <summary>Lets the next window open at once.</summary>
    public void LetNextWindowOpen() => timeCanOpenWindow = 0;

    /// <summary>False when no window may open: in the car, after a death, in a story or between two maps.</summary>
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

    public bool MoveHudAside(bool showsFoodAndWater, bool hidesStamina = true) =>
        openWindow(showsFoodAndWater, hidesStamina);

    /// <param name="isSecondLayer">
    /// Whether another window is still open below, so that stick and fire button stay hidden.
    /// </param>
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

    public void MoveHudBack(bool lowersFoodAndWaterBars, bool playsClick, bool isSecondLayer = false) =>
        closeWindow(lowersFoodAndWaterBars, playsClick, isSecondLayer);

    /// <summary>Closes the windows when an enemy strikes the player, who can't defend himself behind them.</summary>
    public void CloseWindowsWhenStruck()
    {
        // The pause menu stops the fight a moment after it has opened
        if (!IsViewCovered || PauseWindow.Active)
            return;
        OpenWindows.CloseAllWindows();
        FoldButtonBar();
        bool isWounded = Registry.Player.Health < WoundedShare * Registry.Player.maxHp;
        showErrTxt(
            LangUtil.getStr(
                isWounded && Registry.Player.HealingItem != null
                    ? "有敌人！要吃药，按Q就行"
                    : "有敌人，打完再看！"
            )
        );
    }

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
