namespace EmberWilds;

/// <summary>The steps that a window takes when it opens, and takes back when it closes.</summary>
[Flags]
public enum Door
{
    /// <summary>It only shows and hides.</summary>
    None = 0,

    /// <summary>It doesn't open in the moment after another window has opened or closed.</summary>
    DoubleClickGuard = 1,

    /// <summary>It doesn't open while another window is.</summary>
    Alone = 2,

    /// <summary>The head-up display steps aside, or refuses.</summary>
    Hud = 4,

    BackKey = 8,

    /// <summary>The game stands still behind it.</summary>
    Pause = 16,

    /// <summary>A preview that was opened from it closes with it.</summary>
    Preview = 32,

    /// <summary>A window that opens from the map.</summary>
    Main = DoubleClickGuard | Alone | Hud | BackKey | Preview,

    /// <summary>A window that opens over another one.</summary>
    Upper = BackKey | Preview,
}

/// <summary>Opens and closes a window. It keeps no state, so a window makes it anew in a property.</summary>
/// <param name="Closer">The window's method that closes it: the back key calls it, and knows the window by it.</param>
public readonly record struct WindowDoor(
    SceneObject Window,
    OpenWindows.ActionFuncDele Closer,
    Door Steps = Door.Main,
    [SoundName] string Sound = ""
)
{
    /// <summary>The hero has come to a stand by then.</summary>
    private const float PauseDelaySeconds = 0.1f;

    private static V_Gameing_UI_Root Hud => Registry.vGameingUIRoot!;

    public bool IsOpen => Window.Active;

    /// <summary>False when it was open already, or may not open now.</summary>
    public bool Open()
    {
        if (
            IsOpen
            || (Takes(Door.DoubleClickGuard) && !Hud.MayOpenWindow)
            || (Takes(Door.Alone) && Hud.isOpenAnyWindow)
        )
            return false;
        if (Takes(Door.Hud) && !Hud.openWindow(showsFoodAndWater: true))
            return false;
        Window.Active = true;
        if (Takes(Door.BackKey))
            OpenWindows.Add(Closer);
        if (Sound != "")
            Audio_Util.Play(Sound);
        if (Takes(Door.Pause))
            Timeline.Plan(PauseDelaySeconds, PauseIfStillOpen);
        return true;
    }

    /// <summary>False when it wasn't open.</summary>
    /// <param name="btn">The key that was clicked; null for the back key and for code.</param>
    public bool Close(SceneObject? btn = null)
    {
        if (Takes(Door.BackKey))
            OpenWindows.Remove(Closer);
        if (!IsOpen)
            return false;
        if (Takes(Door.Pause))
            Window.World.Clock.Scale = 1;
        if (Takes(Door.Preview))
            ItemSlot.ClosePreview();
        Window.Active = false;
        if (Takes(Door.Hud))
            Hud.closeWindow(returnsFoodAndWater: true, clicks: btn != null);
        return true;
    }

    /// <summary>Puts this window in front again for the back key, after refreshing the bag and the item's card has put the card there.</summary>
    public void KeepTurnAtBackKey() => OpenWindows.Add(Closer);

    private bool Takes(Door step) => (Steps & step) != 0;

    /// <summary>A journey that has begun meanwhile would never arrive.</summary>
    private void PauseIfStillOpen()
    {
        if (Window.IsAlive && IsOpen && !Registry.isChangeMapIng)
            Window.World.Clock.Scale = 0;
    }
}
