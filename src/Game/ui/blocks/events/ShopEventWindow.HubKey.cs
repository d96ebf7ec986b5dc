namespace EmberWilds;

// The event's key in the hub, and its dots
public abstract partial class ShopEventWindow
{
    /// <summary>The server has told of the event, now or once more: rows on the screen would show the old one.</summary>
    public void openEnterBtn()
    {
        UpdateRodDot();
        checkBtnShow();
        if (Main.Active)
            Pages[ShownTab](null);
    }

    /// <summary>Hides the key in the hub that leads to the window.</summary>
    public void closeEnterBtn() => btnOpen.Active = false;

    /// <summary>The key is for the player's own hubs, once he has the shelter.</summary>
    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        Registry.Hud.ArrangeTopKeys();
    }

    /// <summary>Lights the red dots of the key and of the tabs.</summary>
    /// <param name="recounts">Looks first what has changed.</param>
    public void UpdateRodDot(bool recounts = true)
    {
        btnRedDot.Active = Event.HasRedDot(EventDot.Anywhere, recounts);
        foreach (var (dot, kind) in tabRedDot.Zip(DotKinds))
            dot.Active = Event.HasRedDot(kind, recounts: false);
    }
}
