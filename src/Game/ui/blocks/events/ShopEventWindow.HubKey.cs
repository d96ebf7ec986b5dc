namespace EmberWilds;

// The event's key in the hub, and its dots
public abstract partial class ShopEventWindow
{
    /// <summary>Shows the event's key in the hub, and draws the shown page anew. Called whenever the server tells of the event.</summary>
    public void openEnterBtn()
    {
        UpdateRodDot();
        checkBtnShow();
        if (Main.Active)
            Pages[ShownTab](null);
    }

    /// <summary>Hides the key in the hub that leads to the window.</summary>
    public void closeEnterBtn() => btnOpen.Active = false;

    /// <summary>Shows the event's key, but only in the player's own hubs and once he has the shelter.</summary>
    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        Registry.Hud.ArrangeTopKeys();
    }

    /// <summary>Lights the red dots of the key and of the tabs.</summary>
    /// <param name="recounts">Whether to look first what has changed.</param>
    public void UpdateRodDot(bool recounts = true)
    {
        btnRedDot.Active = Event.HasRedDot(EventDot.Anywhere, recounts);
        foreach (var (dot, kind) in tabRedDot.Zip(DotKinds))
            dot.Active = Event.HasRedDot(kind, recounts: false);
    }
}
