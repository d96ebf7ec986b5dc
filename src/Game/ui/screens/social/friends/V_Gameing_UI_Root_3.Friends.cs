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

    public void btnFriendClick(SceneObject? btn)
    {
        btnFriendNewIcon.Active = false;
        Registry.Hud.FriendsWindow.openFriendList();
    }
}
