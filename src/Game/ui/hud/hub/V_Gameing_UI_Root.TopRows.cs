namespace EmberWilds;

// How the rows at the top are laid out
public partial class V_Gameing_UI_Root
{
    /// <summary>What waits for the player goes on waiting in a fight. The bar that folds out shows all keys in their places.</summary>
    public void ShowTopRows()
    {
        bool hidesSomebody = Registry.Player.getCurMapId() == MapId.GameRoom; // there one walks right up into that corner
        RewardWindows.NewsKeys.Object.Active = !IsFoeInSight;
        btnTopBarGrid.Object.Active = !IsFoeInSight && !hidesSomebody && !KeyBar.Active;
        ShowSignsOnLeft();
        if (!btnTopBarGrid.Object.Active && !KeyBar.Active)
            CallingKeys.BeginAnew();
        ArrangeTopKeys();
    }

    /// <summary>One row for all that calls: first the news beside the bag's key, then gifts and events.</summary>
    public void ArrangeTopKeys() => btnTopBarResetPos();

    public void btnTopBarResetPos() =>
        CallingKeys.Arrange(isBarOpen: KeyBar.Active, isSeen: !IsAsideForWindow, Clock.RealNow);

    public void btnTopBarResetPos2() => ArrangeTopKeys();

    /// <summary>The player has arrived.</summary>
    public void LayOutKeys()
    {
        CallingKeys.BeginAnew();
        ArrangeTopKeys();
        ArrangeMenuBar();
    }
}
