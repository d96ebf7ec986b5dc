/*
 * Gives gifts to all friends with one button and keeps the rows' gift buttons up to date. A tap
 * first checks the day's limit, then sends a single request; its answer is noted in FriendGifts
 * before the rows read the record again.
 */
namespace EmberWilds;

public partial class V_Friend_Sys_UI
{
    public Button oneKeySendBtn,
        meetBtn;

    private bool _givesToAll;

    public void BeginDay() => uiFriendItemJsList.ForEach(row => row.ShowGift());

    /// <summary>
    /// Shows the button for gifts. A player without friends sees the button to recommended players instead.
    /// </summary>
    private void ShowGiftKey(bool hasFriends) =>
        (oneKeySendBtn.Object.Active, meetBtn.Object.Active) = (hasFriends, !hasFriends);

    public static void SayGiftsAreUsedUp() =>
        Announce.Toast(LangUtil.getStr("每天可赠送{0}位好友", $"{FriendList.MostGiftsADay}"), seconds: 1);

    public void oneKeySendBtnClick(SceneObject? btn)
    {
        if (FriendGifts.AreGiftsUsedUp)
        {
            SayGiftsAreUsedUp();
            return;
        }
        if (_givesToAll)
            return;
        // Blocks further taps while a request is under way. Both callbacks clear it, and the first
        // does so before its early return, or the button would stay dead.
        _givesToAll = true;
        MyHttpUtil.friendOneKeySend(
            _ =>
            {
                _givesToAll = false;
                // A result of 0 means that nothing was noted, so the rows needn't be redrawn.
                if (FriendGifts.NoteAll() == 0)
                {
                    Announce.Toast("暂无可赠送好友");
                    return;
                }
                Announce.Toast("一键赠送成功！");
                foreach (var row in uiFriendItemJsList)
                    row.ShowGift();
            },
            () => _givesToAll = false
        );
    }
}
