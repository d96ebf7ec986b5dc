namespace EmberWilds;

/// <summary>What a window does when it opens, and undoes when it closes.</summary>
[Flags]
public enum Door
{
    None = 0,
    NotRightAfterWindowChange = 1,
    OnlyWhenNoneIsOpen = 2,

    /// <summary>Hides the head-up display while the window is open.</summary>
    HidesHud = 4,

    ClosesOnBackKey = 8,
    PausesGame = 16,
    ClosesPreview = 32,

    OpensWhileNoneIsOpen =
        NotRightAfterWindowChange | OnlyWhenNoneIsOpen | HidesHud | ClosesOnBackKey | ClosesPreview,

    OpensOverAnother = ClosesOnBackKey | ClosesPreview,
}

/// <param name="Closer">The back key calls this method, and the list of open windows knows the window by it.</param>
/// <param name="NewsDot">
/// The red dot on the button that leads here, if it only tells of something new. It goes out when the window opens.
/// </param>
public readonly record struct WindowDoor(
    SceneObject Window,
    OpenWindows.ActionFuncDele Closer,
    Door Steps = Door.OpensWhileNoneIsOpen,
    [SoundName] string Sound = "",
    SceneObject? NewsDot = null
)
{
    /// <summary>The seconds between the opening of the window and the moment in which the game stops.</summary>
    private const float PauseDelaySeconds = 0.1f;

    public bool IsOpen => Window.Active;

    /// <summary>False when the window was open already, or can't open now.</summary>
    public bool Open()
    {
        if (
            IsOpen
            || (Takes(Door.NotRightAfterWindowChange) && !Registry.Hud.IsPastWindowChange)
            || (Takes(Door.OnlyWhenNoneIsOpen) && Registry.Hud.IsAsideForWindow)
        )
            return false;
        if (Takes(Door.HidesHud) && !Registry.Hud.MoveHudAside(showsFoodAndWater: true))
            return false;
        Window.Active = true;
        NewsDot?.Active = false;
        if (Takes(Door.ClosesOnBackKey))
            OpenWindows.Add(Closer);
        if (Sound != "")
            Audio_Util.Play(Sound);
        if (Takes(Door.PausesGame))
            Timeline.Plan(PauseDelaySeconds, PauseIfStillOpen);
        return true;
    }

    /// <param name="btn">Null for the back key and for code.</param>
    public bool Close(SceneObject? btn = null)
    {
        if (Takes(Door.ClosesOnBackKey))
            OpenWindows.Remove(Closer);
        if (!IsOpen)
            return false;
        if (Takes(Door.PausesGame))
            Window.World.Clock.Scale = 1;
        if (Takes(Door.ClosesPreview))
            ItemSlot.ClosePreview();
        Window.Active = false;
        if (Takes(Door.HidesHud))
            Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: btn != null);
        return true;
    }

    /// <summary>
    /// Call this after the bag and the item's card were refreshed. Otherwise the back key would close the card before
    /// this window.
    /// </summary>
    public void BeFirstAtBackKey() => OpenWindows.Add(Closer);

    private bool Takes(Door step) => (Steps & step) != 0;

    /// <summary>
    /// Stops the clock if the window is still open. During a journey the clock goes on: otherwise the player would
    /// never arrive.
    /// </summary>
    private void PauseIfStillOpen()
    {
        if (Window.Exists && IsOpen && !Registry.IsMapChanging)
            Window.World.Clock.Scale = 0;
    }
}
