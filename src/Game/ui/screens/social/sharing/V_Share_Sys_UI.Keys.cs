namespace EmberWilds;

// These buttons lie outside the part that is saved as a picture
public sealed partial class V_Share_Sys_UI
{
    public SceneObject btn_close,
        btn_close_2,
        no_share_btn,
        no_share_choose,
        btn_qq_share,
        btn_wechat_share,
        btn_wechat_friend_share,
        btn_ios_share,
        share_panel_android,
        share_panel_ios;

    /// <summary>Shows the card as the player sees it: with the buttons, and without the slogan.</summary>
    public void openSomeUi() => ShowKeys(areShown: true);

    /// <summary>Shows the card as it is saved: with the slogan in place of the buttons.</summary>
    public void closeSomeUi() => ShowKeys(areShown: false);

    public void no_share_btn_click(SceneObject? btn)
    {
        Registry.Account.shareCloseAll = no_share_choose.Active ? 0 : 1;
        no_share_choose.Active = !no_share_choose.Active;
        SaveUtil.saveShareAbout();
    }

    public void onBtnQQShareClick(SceneObject? btn) => Share("Share3");

    public void onBtnWeChatShareClick(SceneObject? btn) => Share("Share1");

    public void onBtnWeChatFriendShareClick(SceneObject? btn) => Share("Share2");

    public void onBtnIosShareClick(SceneObject? btn) => Share("Share1");

    private void ShowKeys(bool areShown)
    {
        no_share_btn.Active = btn_close.Active = areShown;
        no_share_choose.Active = Registry.Account.shareCloseAll == 1;
        btn_close_2.Active = lbl_share_game_desc_txt.Object.Parent!.Active = !areShown;
        share_panel_android.Active = true;
        share_panel_ios.Active = false;
    }
}
