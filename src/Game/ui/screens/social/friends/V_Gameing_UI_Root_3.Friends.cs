namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject btnFriendNewIcon;

    public void openFriendNewIcon()
    {
        btnFriendNewIcon.Active = true;
        Registry.Hud.FriendsWindow.friendTab2NewIcon.Active = true;
        Registry.Hud.MarkMenuBarWhileFolded();
    }

    public void HideFriendDots() =>
        btnFriendNewIcon.Active = Registry.Hud.FriendsWindow.friendTab2NewIcon.Active = false;

    public void btnFriendClick(SceneObject? btn)
    {
        btnFriendNewIcon.Active = false;
        Registry.Hud.FriendsWindow.openFriendList();
    }
}
