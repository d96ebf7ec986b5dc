/*
 * Shows and hides the two dots for new friend requests, one on the main button and one on the
 * requests tab.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject btnFriendNewIcon;

    public void openFriendNewIcon()
    {
        Registry.Hud.ShowNews(btnFriendNewIcon);
        Registry.Hud.FriendsWindow.friendTab2NewIcon.Active = true;
    }

    public void HideFriendDots() =>
        btnFriendNewIcon.Active = Registry.Hud.FriendsWindow.friendTab2NewIcon.Active = false;

    public void btnFriendClick(SceneObject? btn)
    {
        // The tab's dot stays lit until the requests themselves are opened.
        btnFriendNewIcon.Active = false;
        Registry.Hud.FriendsWindow.openFriendList();
    }
}
