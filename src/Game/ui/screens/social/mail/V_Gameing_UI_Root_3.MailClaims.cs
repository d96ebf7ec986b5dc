/*
 * Claims mail rewards, all at once or one mail at a time, and takes claimed rows out of
 * mailJsList. Both ways end in OfferClaimingAll, which works out the claim-all button and the
 * by-hand note from what is left.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject mailClaimAllPoint;
    public Button oneKeyGetMailBtn;

    public void oneKeyGetMailBtnClick(SceneObject? btn)
    {
        var claimed = Mailbox.ClaimAll();
        foreach (var mail in claimed)
            if (mailJsList.Find(row => row.mailInfoData.id == mail.id) is { } row)
            {
                mailJsList.Remove(row);
                MailRows.Remove(row);
            }
        MailRows.LayOut();
        OfferClaimingAll();
        Announce.Toast(claimed.Count > 0 ? "领取成功" : "没有可一键领取的邮件");
    }

    /// <summary>Marks a mail as claimed.</summary>
    public void getMailRewardSucc(MailInfoData mail)
    {
        Announce.Toast("领取成功", seconds: 1);
        if (mailJsList.Find(row => row.mailInfoData.id == mail.id) is { } row)
        {
            row.mailInfoData.claimed = true;
            row.updateInfo();
            // The row leaves only this list. MailRows keeps it, so it stays on the screen, marked
            // as claimed, until ClearMails.
            mailJsList.Remove(row);
        }
        if (OpenedMail == mail)
            ShowMailClaim(mail);
        OfferClaimingAll();
    }

    private void OfferClaimingAll()
    {
        mailClaimAllPoint.Active = Mailbox.ClaimableAtOnce.Count > 0;
        // Reads mailServerNote, so ShowMails has to set that first.
        mailByHandNote.Active =
            !mailClaimAllPoint.Active
            && !mailServerNote.Active
            && mailJsList.Exists(row => !row.mailInfoData.claimed);
    }
}
