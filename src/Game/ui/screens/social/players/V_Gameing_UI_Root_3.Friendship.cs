/*
 * Sends or withdraws friendship with the player held in curOtherPlayerData. The card's delete
 * button goes through the question in AskToPart first. Both requests end in callbacks, which may
 * run when a different card is open or none is.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject baseCityInfoDelFriendBtn;
    public Button baseCityInfoAddFriendBtn;

    public void baseCityInfoAddFriendBtnClick(SceneObject? btn)
    {
        if (!Registry.Player.KnowsCamp)
        {
            Announce.Toast("抵达营地后可以申请好友");
            return;
        }
        if (curOtherPlayerData is not { } asked || asked.Has("other_server") || !asked.Has("userid"))
            return;
        baseCityInfoAddFriendBtn.Usable = false;
        MyHttpUtil.addFriend(
            asked.Text("userid"),
            asked: () => Announce.Toast("申请成功，请等待对方同意", seconds: 1),
            failed: () =>
            {
                // The button is shared by the cards of different players, so a late failure turns
                // it on again only while the same user id is shown. After a success it stays off,
                // which prevents a second request.
                if (curOtherPlayerData?.Text("userid") == asked.Text("userid"))
                    baseCityInfoAddFriendBtn.Usable = true;
            }
        );
    }

    /// <summary>Asks whether the player really wants to remove the friend.</summary>
    private void AskToPart(SceneObject? btn) =>
        V_Gameing_Message.Show(
            LangUtil.getStr("是否删除好友【{0}】", other_player_name.Text),
            () => baseCityInfoDelFriendBtnClick()
        );

    public void baseCityInfoDelFriendBtnClick(SceneObject? btn = null)
    {
        if (curOtherPlayerData is not { } shown || !shown.Has("userid"))
            return;
        // Kept in a local before the card closes, so the callback still forgets the right friend.
        string friend = shown.Text("userid");
        closeMyBaseCityInfo();
        MyHttpUtil.delFriend(
            friend,
            removed: () =>
            {
                SaveUtil.ForgetFriend(friend);
                Announce.Toast("删除成功");
                Announce.To(() => Registry.Hud?.FriendsWindow.friendTab1Click());
            }
        );
    }
}
