/*
 * Controls the event's button in the hub and the red dots on it and the tabs; openEnterBtn
 * refreshes both and, if the window is open, its current page.
 */
namespace EmberWilds;

public abstract partial class ShopEventWindow
{
    public void openEnterBtn()
    {
        UpdateRodDot();
        checkBtnShow();
        if (Main.Active)
            Pages[ShownTab](null);
    }

    public void closeEnterBtn() => btnOpen.Active = false;

    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        Registry.Hud.ArrangeTopKeys();
    }

    public void UpdateRodDot(bool recounts = true)
    {
        btnRedDot.Active = Event.HasRedDot(EventDot.Anywhere, recounts);
        // The first call has already recounted if asked, so the tabs reuse that. Dots and kinds
        // pair up by position.
        foreach (var (dot, kind) in tabRedDot.Zip(DotKinds))
            dot.Active = Event.HasRedDot(kind, recounts: false);
    }
}
