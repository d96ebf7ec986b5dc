namespace EmberWilds;

// The key to the friends, and the dot of those who ask
public partial class V_Gameing_UI_Root_3
{
    public SceneObject btnFriendNewIcon;

    /// <summary>Somebody asks for the player's friendship: marks the keys that lead there.</summary>
    public void openFriendNewIcon()
    {
        btnFriendNewIcon.Active = true;
        Registry.Hud.FriendsWindow.friendTab2NewIcon.Active = true;
        Registry.Hud.MarkMenuBarWhileFolded();
    }

    /// <summary>Nobody asks any more, or he has seen who does.</summary>
    public void HideFriendDots() =>
        btnFriendNewIcon.Active = Registry.Hud.FriendsWindow.friendTab2NewIcon.Active = false;

    public void btnFriendClick(SceneObject? btn)
    {
        btnFriendNewIcon.Active = false;
        Registry.Hud.FriendsWindow.openFriendList();
    }
}
