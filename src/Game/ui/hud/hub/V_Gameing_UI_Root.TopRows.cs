namespace EmberWilds;

// The two rows of buttons at the top of the screen
public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// Shows or hides the rows at the top. Both are hidden in a fight. The longer one is also hidden while the bar is
    /// folded out, since its buttons are then in the bar.
    /// </summary>
    public void ShowTopRows()
    {
        bool hidesSomebody = Registry.Player.getCurMapId() == MapId.GameRoom; // in the game room the player can walk behind this row of buttons
        RewardWindows.NewsKeys.Object.Active = !IsFoeInSight;
        btnTopBarGrid.Object.Active = !IsFoeInSight && !hidesSomebody && !KeyBar.Active;
        ShowSignsOnLeft();
        if (!btnTopBarGrid.Object.Active && !KeyBar.Active)
            CallingKeys.BeginAnew();
        ArrangeTopKeys();
    }

    /// <summary>
    /// Arranges the row of buttons that have something for the player: first the news beside the bag's button, then
    /// gifts and events.
    /// </summary>
    public void ArrangeTopKeys() => btnTopBarResetPos();

    public void btnTopBarResetPos() =>
        CallingKeys.Arrange(isBarOpen: KeyBar.Active, isSeen: !IsAsideForWindow, Clock.RealNow);

    public void btnTopBarResetPos2() => ArrangeTopKeys();

    /// <summary>Lays the buttons out anew when the player has come to another map.</summary>
    public void LayOutKeys()
    {
        CallingKeys.BeginAnew();
        ArrangeTopKeys();
        ArrangeMenuBar();
    }
}
