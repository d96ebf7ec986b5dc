namespace EmberWilds;

/// <summary>A mail in the mailbox: an envelope, its first reward where the stamp belongs.</summary>
public partial class UI_MailItem : Component
{
    public MailInfoData mailInfoData = new();
    public Image rairty_img,
        item_icon;
    public Label countLabel,
        mail_name,
        getViewBtnTxt;
    public Button getViewBtn;

    /// <summary>The wax of a mail that hasn't been claimed.</summary>
    public SceneObject seal;

    /// <summary>The mark on the stamp of one that has.</summary>
    public SceneObject postmark;

    public void init(MailInfoData mail)
    {
        getViewBtn.OnClick(clickViewMail);
        mailInfoData = mail;
        updateInfo();
    }

    public void updateInfo()
    {
        var first = mailInfoData.rewardList.FirstOrDefault();
        bool isPurchase = mailInfoData.RedeliveredPurchase != "";
        var picture = isPurchase ? GdeRootUtil.Needed<GDEItemRootData>(ItemKey.Gold) : first?.Record;
        rairty_img.Object.Active = picture != null;
        if (picture != null)
            ItemSlot.Show(rairty_img, item_icon, picture);
        countLabel.Text = isPurchase || first == null ? "" : ItemSlot.Times(first.count);
        mail_name.Text = MailText.ColoursOnly(mailInfoData.title);
        seal.Active = !mailInfoData.claimed;
        postmark.Active = mailInfoData.claimed;
        ShowViewed(mailInfoData.claimed);
    }

    public void clickViewMail(SceneObject? btn)
    {
        Registry.ChosenLetter = this;
        Registry.ShelterWindows.openMailInfo();
        Audio_Util.Play("ui_click");
        ShowViewed(isViewed: true);
    }

    private void ShowViewed(bool isViewed) =>
        getViewBtnTxt.Text = LangUtil.getStr(isViewed ? "已查看" : "查看");
}
