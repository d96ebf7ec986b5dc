namespace EmberWilds;

/// <summary>The steps that a window takes when it opens, and takes back when it closes.</summary>
[Flags]
public enum Door
{
    /// <summary>It only shows and hides.</summary>
    None = 0,

    /// <summary>It doesn't open in the moment after another window has opened or closed.</summary>
    NotRightAfterWindowChange = 1,

    /// <summary>It doesn't open while another window is.</summary>
    OnlyWhenNoneIsOpen = 2,

    /// <summary>The head-up display steps aside, or refuses.</summary>
    HidesHud = 4,

    ClosesOnBackKey = 8,

    /// <summary>The game stands still behind it.</summary>
    PausesGame = 16,

    /// <summary>A preview that was opened from it closes with it.</summary>
    ClosesPreview = 32,

    /// <summary>A window that opens while none is open.</summary>
    OpensWhileNoneIsOpen =
        NotRightAfterWindowChange | OnlyWhenNoneIsOpen | HidesHud | ClosesOnBackKey | ClosesPreview,

    /// <summary>A window that opens over another one.</summary>
    OpensOverAnother = ClosesOnBackKey | ClosesPreview,
}

/// <summary>Opens and closes a window. It keeps no state, so a window makes it anew in a property.</summary>
/// <param name="Closer">The window's method that closes it: the back key calls it, and knows the window by it.</param>
public readonly record struct WindowDoor(
    SceneObject Window,
    OpenWindows.ActionFuncDele Closer,
    Door Steps = Door.OpensWhileNoneIsOpen,
    [SoundName] string Sound = ""
)
{
    /// <summary>The hero has come to a stand by then.</summary>
    private const float PauseDelaySeconds = 0.1f;

    public bool IsOpen => Window.Active;

    /// <summary>False when it was open already, or may not open now.</summary>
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
        if (Takes(Door.ClosesOnBackKey))
            OpenWindows.Add(Closer);
        if (Sound != "")
            Audio_Util.Play(Sound);
        if (Takes(Door.PausesGame))
            Timeline.Plan(PauseDelaySeconds, PauseIfStillOpen);
        return true;
    }

    /// <summary>False when it wasn't open.</summary>
    /// <param name="btn">The key that was clicked; null for the back key and for code.</param>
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

    /// <summary>Puts this window in front again for the back key, after refreshing the bag and the item's card has put the card there.</summary>
    public void BeFirstAtBackKey() => OpenWindows.Add(Closer);

    private bool Takes(Door step) => (Steps & step) != 0;

    /// <summary>A journey that has begun meanwhile would never arrive.</summary>
    private void PauseIfStillOpen()
    {
        if (Window.Exists && IsOpen && !Registry.IsMapChanging)
            Window.World.Clock.Scale = 0;
    }
}
