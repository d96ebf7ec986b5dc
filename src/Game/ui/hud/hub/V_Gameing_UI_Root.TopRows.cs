namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>Both rows of buttons are hidden in a fight.</summary>
    public void ShowTopRows()
    {
        bool hidesSomebody = Registry.Player.getCurMapId() == MapId.GameRoom; // in the game room the player can walk behind btnTopBarGrid
        RewardWindows.NewsKeys.Object.Active = !IsFoeInSight;
        btnTopBarGrid.Object.Active = !IsFoeInSight && !hidesSomebody && !KeyBar.Active;
        ShowSignsOnLeft();
        if (!btnTopBarGrid.Object.Active && !KeyBar.Active)
            CallingKeys.BeginAnew();
        ArrangeTopKeys();
    }

    public void ArrangeTopKeys() => btnTopBarResetPos();

    public void btnTopBarResetPos() =>
        CallingKeys.Arrange(isBarOpen: KeyBar.Active, isSeen: !IsAsideForWindow, Clock.RealNow);

    /// <summary>Used after a pack or a sale has changed the buttons.</summary>
    public void btnTopBarResetPos2() => ArrangeTopKeys();

    public void LayOutKeys()
    {
        CallingKeys.BeginAnew();
        ArrangeTopKeys();
        ArrangeMenuBar();
    }
}
