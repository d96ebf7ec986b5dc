namespace EmberWilds;

// The button that opens the friends' window, and its dot for new requests
public partial class V_Gameing_UI_Root_3
{
    public SceneObject btnFriendNewIcon;

    /// <summary>Marks the buttons that lead to the requests, since somebody asks for the player's friendship.</summary>
    public void openFriendNewIcon()
    {
        btnFriendNewIcon.Active = true;
        Registry.Hud.FriendsWindow.friendTab2NewIcon.Active = true;
        Registry.Hud.MarkMenuBarWhileFolded();
    }

    /// <summary>
    /// Takes the marks away when nobody asks for friendship any more, or when the player has seen the requests.
    /// </summary>
    public void HideFriendDots() =>
        btnFriendNewIcon.Active = Registry.Hud.FriendsWindow.friendTab2NewIcon.Active = false;

    public void btnFriendClick(SceneObject? btn)
    {
        btnFriendNewIcon.Active = false;
        Registry.Hud.FriendsWindow.openFriendList();
    }
}
