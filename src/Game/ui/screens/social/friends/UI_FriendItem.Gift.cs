/*
 * Gives the day's gift to the row's friend and sets the gift button from the account's record of
 * today's gifts.
 */
namespace EmberWilds;

public partial class UI_FriendItem
{
    public Label giftBtnTxt;

    public void ShowGift() => giftBtn.Usable = !Registry.Account.HadGiftToday(player_id);

    public void giftBtnClick(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (FriendGifts.AreGiftsUsedUp)
        {
            V_Friend_Sys_UI.SayGiftsAreUsedUp();
            return;
        }
        // Disabled at once so that a second tap can't ask again; both callbacks end in ShowGift,
        // which sets the button from the record.
        giftBtn.Usable = false;
        FriendGifts.Give(
            player_id,
            () =>
            {
                ShowGift();
                Announce.Toast("赠送成功", seconds: 1);
            },
            ShowGift
        );
    }
}
