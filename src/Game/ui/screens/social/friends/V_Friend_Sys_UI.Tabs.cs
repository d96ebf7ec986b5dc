/*
 * Handles the four tabs of the friends' window. Each handler passes its list to Choose, which
 * calls showList only while the window is open; showList then calls updateTab to mark the tab.
 */
namespace EmberWilds;

public partial class V_Friend_Sys_UI
{
    public SceneObject friendTab2NewIcon;

    /// <summary>The widgets below the list that belong to one tab only, in the order of the tabs.</summary>
    [Count(Lists)]
    public SceneObject[] friendPages;

    /// <summary>
    /// Made anew at each use, so it keeps nothing between calls. Both arrays must stay in the same
    /// order, as a tab and its chosen look are paired by position.
    /// </summary>
    private TabBar Tabs =>
        new(
            [friendTab1, friendTab2, friendTab3, friendTab4],
            [friendTab1Choose, friendTab2Choose, friendTab3Choose, friendTab4Choose]
        )
        {
            Pages = friendPages,
            AsksAgain = true,
        };

    public void friendTab1Click(SceneObject? btn = null) => Choose(FriendList.Friends);

    public void friendTab2Click(SceneObject? btn = null)
    {
        // Opening the requests counts as having seen them, so both dots go out.
        Registry.ShelterWindows.HideFriendDots();
        Choose(FriendList.Requests);
    }

    public void friendTab3Click(SceneObject? btn) => Choose(FriendList.Search);

    public void friendTab4Click(SceneObject? btn = null) => Choose(FriendList.Recommended);

    /// <summary>
    /// Choosing the list already shown clears it and asks the server again.
    /// </summary>
    public void changeBtnClick(SceneObject? btn) => Choose(FriendList.Recommended);

    private void Choose(int friendList)
    {
        if (FriendDoor.IsOpen)
            showList(friendList);
    }

    public void updateTab() => Tabs.Show(curFriendListType);
}
