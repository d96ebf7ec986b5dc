namespace EmberWilds;

// The tabs of the friends' window: friends, requests, search and players to meet
public partial class V_Friend_Sys_UI
{
    /// <summary>The red dot on the tab of requests, shown while somebody asks for the player's friendship.</summary>
    public SceneObject friendTab2NewIcon;

    /// <summary>The widgets below the list that belong to one tab only, in the order of the tabs.</summary>
    [Count(Lists)]
    public SceneObject[] friendPages;

    private TabBar Tabs =>
        new(
            [friendTab1, friendTab2, friendTab3, friendTab4],
            [friendTab1Choose, friendTab2Choose, friendTab3Choose, friendTab4Choose]
        )
        {
            Pages = friendPages,
            AsksAgain = true,
        };

    /// <summary>Shows the tab with the player's friends.</summary>
    public void friendTab1Click(SceneObject? btn = null) => Choose(FriendList.Friends);

    /// <summary>Shows the tab with those who ask for the player's friendship.</summary>
    public void friendTab2Click(SceneObject? btn = null)
    {
        Registry.ShelterWindows.HideFriendDots();
        Choose(FriendList.Requests);
    }

    public void friendTab3Click(SceneObject? btn) => Choose(FriendList.Search);

    /// <summary>Shows the tab with recommended players.</summary>
    public void friendTab4Click(SceneObject? btn = null) => Choose(FriendList.Recommended);

    public void changeBtnClick(SceneObject? btn) => Choose(FriendList.Recommended);

    private void Choose(int friendList)
    {
        if (FriendDoor.IsOpen)
            showList(friendList);
    }

    public void updateTab() => Tabs.Show(curFriendListType);
}
