namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int RewardsOfLetter = 5;

    public SceneObject uiMailInfoMain,
        uiMailInfoHasGetTip,
        uiMailInfoCloseBtn;

    public SceneObject uiMailMiniRankBtn;
    public Button uiMailInfoGetBtn;
    public Label uiMailInfoTitle,
        uiMailInfoDesc,
        uiMailInfoUrl;
    public ScrollView uiMailInfoScrollView;

    [Count(RewardsOfLetter)]
    public Image[] ui_mail_info_item_rariry_arr,
        ui_mail_info_item_icon_arr;

    [Count(RewardsOfLetter)]
    public Label[] ui_mail_info_item_count_lbl_arr;

    private WindowDoor LetterDoor =>
        new(uiMailInfoMain, uiMailInfoCloseBtnClick, Door.ClosesOnBackKey | Door.ClosesPreview);

    /// <summary>
    /// The mail that the player is reading. This isn't taken from the tapped row, since that row may show another
    /// mail by now.
    /// </summary>
    private MailInfoData? OpenedMail { get; set; }

    public void openMailInfo()
    {
        if (Registry.ChosenLetter?.mailInfoData is not { } mail || !LetterDoor.Open())
            return;
        OpenedMail = mail;
        uiMailMiniRankBtn.Active = mail.rank_type > 0;
        uiMailInfoTitle.Text = MailText.OnPaper(mail.title);
        uiMailInfoDesc.Text = MailText.OnPaper(mail.content);
        uiMailInfoScrollView.ScrollToStart();
        uiMailInfoUrl.Object.Active = !string.IsNullOrEmpty(mail.url);
        uiMailInfoUrl.Text = MailText.OnPaper(mail.url_title ?? "");
        ShowMailClaim(mail);
        new RewardSlots(
            ui_mail_info_item_rariry_arr,
            ui_mail_info_item_icon_arr,
            ui_mail_info_item_count_lbl_arr
        ).Show(mail.RedeliveredPurchase == "" ? mail.rewardList : PurchasedWith(mail.RedeliveredPurchase));
    }

    public void uiMailInfoCloseBtnClick(SceneObject? btn)
    {
        if (LetterDoor.Close(btn))
            Audio_Util.Play("ui_click");
    }

    /// <summary>Opens the mail's web page. An address of another kind doesn't open.</summary>
    public void uiMailInfoUrlClick(SceneObject? btn)
    {
        if (OpenedMail is { url.Length: > 0 } mail)
            WebPage.Open(mail.url);
    }

    /// <summary>
    /// Claims the rewards of the mail that is read now, even if another mail is open when the server answers.
    /// </summary>
    public void uiMailInfoGetBtnClick(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (OpenedMail is { } mail)
            Mailbox.Claim(mail, () => getMailRewardSucc(mail));
    }

    private void ShowMailClaim(MailInfoData mail)
    {
        uiMailInfoHasGetTip.Active = mail.claimed;
        uiMailInfoGetBtn.Object.Active = !mail.claimed;
    }

    private static List<CollectObj> PurchasedWith(string key) =>
        GdeRootUtil.getRootData<GDEChargeRootData>(key) is { } offer
            ? RewardSlots.Read(offer.reward1, offer.reward2, offer.reward3)
            : [];

    private void WireLetter()
    {
        uiMailInfoCloseBtn.OnClick(uiMailInfoCloseBtnClick);
        uiMailInfoUrl.OnClick(uiMailInfoUrlClick);
        uiMailInfoGetBtn.OnClick(uiMailInfoGetBtnClick);
    }
}
