namespace EmberWilds;

// The button at the top of the screen that opens the event's window, and its red dots
public abstract partial class ShopEventWindow
{
    /// <summary>
    /// Shows the event's button at the top of the screen, and draws the shown page anew. Called whenever the server
    /// tells of the event.
    /// </summary>
    public void openEnterBtn()
    {
        UpdateRodDot();
        checkBtnShow();
        if (Main.Active)
            Pages[ShownTab](null);
    }

    /// <summary>Hides the button at the top of the screen that leads to the window.</summary>
    public void closeEnterBtn() => btnOpen.Active = false;

    /// <summary>
    /// Shows the event's button once the player has the shelter, but not in the survival mode or while he visits somebody.
    /// </summary>
    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        Registry.Hud.ArrangeTopKeys();
    }

    /// <summary>Shows or hides the red dots on the event's button at the top of the screen and on the tabs.</summary>
    /// <param name="recounts">Whether to find out first where something can be taken, instead of showing again what the last call has found.</param>
    public void UpdateRodDot(bool recounts = true)
    {
        btnRedDot.Active = Event.HasRedDot(EventDot.Anywhere, recounts);
        foreach (var (dot, kind) in tabRedDot.Zip(DotKinds))
            dot.Active = Event.HasRedDot(kind, recounts: false);
    }
}
