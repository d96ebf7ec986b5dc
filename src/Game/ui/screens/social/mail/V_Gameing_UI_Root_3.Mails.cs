using System.Text.Json;

namespace EmberWilds;

// The mailbox: the server's mails, and those that the game writes itself
public partial class V_Gameing_UI_Root_3
{
    public SceneObject uiMailMain,
        uiMailGrid,
        uiNoMail,
        sortingRoom,
        mailItemPb,
        closeMailBtn,
        mailServerNote,
        mailByHandNote,
        mailAgainBtn;

    /// <summary>The red dot on the key that claims all mails at once.</summary>
    public SceneObject mailClaimAllPoint;
    public Button oneKeyGetMailBtn;
    public ScrollView uiMailScrollView;
    public Grid mailGrid;

    /// <summary>The letter box that stands in the shelter.</summary>
    public Image mailboxLook;

    /// <summary>Without those that have been claimed since the window opened.</summary>
    public List<UI_MailItem> mailJsList = [];

    private Mailbox Mailbox => field ??= new();

    private WindowDoor MailDoor =>
        new(uiMailMain, mailCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_MailItem> MailRows =>
        field ??= new(mailItemPb, mailGrid, shown: [])
        {
            Empty = uiNoMail,
            Filler = sortingRoom,
            MostRowsAboveFiller = 2,
        };

    /// <summary>Without an answer there are still the mails that lie here.</summary>
    public void openMailReady() =>
        MyHttpUtil.getTitleNews(
            OnSameMap.Call<JsonElement>(openMail),
            OnSameMap.Call(() => OpenMailbox(serverMails: null))
        );

    /// <summary>Opens the mailbox, with these mails of the server and the game's own.</summary>
    public void openMail(JsonElement serverMails) => OpenMailbox(serverMails);

    private void OpenMailbox(JsonElement? serverMails)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        if (MailDoor.IsOpen)
        {
            mailCloseBtnClick();
            return;
        }
        if (!MailDoor.Open())
            return;
        Registry.RewardWindows.hideMailMini();
        Registry.HasUnreadMail = false;
        ShelterLooks.ShowWornLook(mailboxLook, SkinGroup.LetterBox);
        ShowMails(serverMails);
    }

    private void ShowMails(JsonElement? serverMails)
    {
        ClearMails();
        foreach (var mail in Mailbox.InOrder(serverMails is { } sent ? ServerMails.Read(sent) : []))
            addMailItemPrefabToGrid(mail);
        MailRows.LayOut();
        mailServerNote.Active = serverMails == null;
        OfferClaimingAll();
    }

    public void addMailItemPrefabToGrid(MailInfoData oneMail)
    {
        var row = MailRows.Add();
        row.init(oneMail);
        mailJsList.Add(row);
    }

    public void mailCloseBtnClick(SceneObject? btn = null)
    {
        if (MailDoor.Close(btn))
            ClearMails();
    }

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

    /// <summary>The row of a claimed mail stays until the window closes.</summary>
    public void getMailRewardSucc(MailInfoData mail)
    {
        Announce.Toast("领取成功", seconds: 1);
        if (mailJsList.Find(row => row.mailInfoData.id == mail.id) is { } row)
        {
            row.mailInfoData.claimed = true;
            row.updateInfo();
            mailJsList.Remove(row);
        }
        if (OpenedMail == mail)
            ShowMailClaim(mail);
        OfferClaimingAll();
    }

    private void OfferClaimingAll()
    {
        mailClaimAllPoint.Active = Mailbox.ClaimableAtOnce.Count > 0;
        mailByHandNote.Active =
            !mailClaimAllPoint.Active
            && !mailServerNote.Active
            && mailJsList.Exists(row => !row.mailInfoData.claimed);
    }

    /// <summary>Midnight has written letters, and so may the server have.</summary>
    public void BeginMailDay()
    {
        if (MailDoor.IsOpen)
            AskForMailsAgain();
    }

    private void AskForMailsAgain(SceneObject? btn = null) =>
        MyHttpUtil.getTitleNews(news =>
        {
            if (MailDoor.IsOpen)
                ShowMails(news);
        });

    private void ClearMails()
    {
        MailRows.Clear();
        mailJsList.Clear();
    }

    private void WireMail()
    {
        closeMailBtn.OnClick(mailCloseBtnClick);
        oneKeyGetMailBtn.OnClick(oneKeyGetMailBtnClick);
        oneKeyGetMailBtn.RefusesWhile(() => !mailClaimAllPoint.Active);
        mailAgainBtn.OnClick(AskForMailsAgain);
        WireLetter();
        WireMailRanks();
    }
}
