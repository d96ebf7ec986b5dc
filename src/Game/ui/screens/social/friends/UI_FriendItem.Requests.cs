/*
 * Sends, refuses and accepts friend requests from a row. Buttons are disabled before the server is
 * asked, and come back through GiveBack if the request fails. Each answer is matched to the player
 * it was asked for, since the row may have changed meanwhile.
 */
namespace EmberWilds;

public partial class UI_FriendItem
{
    public void addBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        addBtn.Usable = false;
        string asked = player_id;
        MyHttpUtil.addFriend(
            asked,
            () => Announce.Toast("申请成功，请等待对方同意", seconds: 1),
            () => GiveBack(asked, addBtn)
        );
    }

    public void cancelBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        MyHttpUtil.cancelFriend(player_id);
        Announce.Toast("已拒绝", seconds: 3);
        Friends.Dismiss(this);
    }

    /// <summary>Accepts somebody's request.</summary>
    public void agreeBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        agreeBtn.Usable = cancelBtn.Usable = false;
        string asked = player_id;
        MyHttpUtil.agreeFriend(
            asked,
            isFriend =>
            {
                Announce.Toast(isFriend ? "成功加为好友" : "好友已满，无法添加", seconds: 3);
                // A full friend list leaves the request in place with both buttons usable again,
                // so the player can accept later or refuse. Success removes the row, but only if
                // it still shows this player.
                if (!isFriend)
                    GiveBack(asked, agreeBtn, cancelBtn);
                else if (IsStill(asked))
                    Friends.Dismiss(this);
            },
            () => GiveBack(asked, agreeBtn, cancelBtn)
        );
    }

    /// <summary>
    /// False for a hidden row as well as for one that init has given to another player.
    /// </summary>
    private bool IsStill(string player) => Object.ActiveInHierarchy && player_id == player;

    private void GiveBack(string player, params ReadOnlySpan<Button> keys)
    {
        if (!IsStill(player))
            return;
        foreach (var key in keys)
            key.Usable = true;
    }
}
