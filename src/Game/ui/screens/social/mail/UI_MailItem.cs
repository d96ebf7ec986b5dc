/*
 * Draws a mail's row and opens the mail when tapped. init keeps the mail and calls updateInfo,
 * which derives the picture, seal, postmark and button text from it.
 */
namespace EmberWilds;

/// <summary>The row of a mail in the mailbox.</summary>
public partial class UI_MailItem : Component
{
    public MailInfoData mailInfoData = new();
    public Image rairty_img,
        item_icon;
    public Label countLabel,
        mail_name,
        getViewBtnTxt;
    public Button getViewBtn;
    public SceneObject seal;
    public SceneObject postmark;

    public void init(MailInfoData mail)
    {
        getViewBtn.OnClick(clickViewMail);
        mailInfoData = mail;
        updateInfo();
    }

    public void updateInfo()
    {
        // Only the first reward is pictured; a mail without any hides the picture and leaves the
        // count empty.
        var first = mailInfoData.rewardList.FirstOrDefault();
        bool isPurchase = mailInfoData.RedeliveredPurchase != "";
        // A redelivered purchase shows the gold item as a mere sign, so the count below is left
        // empty for it.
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
        // Must be set before openMailInfo, which reads the mail from the chosen row.
        Registry.ChosenLetter = this;
        Registry.ShelterWindows.openMailInfo();
        Audio_Util.Play("ui_click");
        // Changes the label only. The next updateInfo sets it from claimed again, so an unclaimed
        // mail goes back to unviewed.
        ShowViewed(isViewed: true);
    }

    private void ShowViewed(bool isViewed) =>
        getViewBtnTxt.Text = LangUtil.getStr(isViewed ? "已查看" : "查看");
}
