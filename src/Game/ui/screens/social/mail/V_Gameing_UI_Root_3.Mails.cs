using System.Text.Json;

namespace EmberWilds;

// The window of the mailbox: the server's mails, and those that the game writes itself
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

    public ScrollView uiMailScrollView;

    /// <summary>The picture of the mailbox that stands in the shelter.</summary>
    public Image mailboxLook;

    private Mailbox Mailbox => field ??= new();

    private WindowDoor MailDoor =>
        new(uiMailMain, mailCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    /// <summary>
    /// Asks the server for its mails, and opens the mailbox. Without an answer it shows only the game's own mails.
    /// </summary>
    public void openMailReady() =>
        MyHttpUtil.getTitleNews(
            OnSameMap.Call<JsonElement>(openMail),
            OnSameMap.Call(() => OpenMailbox(serverMails: null))
        );

    /// <summary>
    /// Opens the mailbox with these mails of the server and the game's own, or closes it when it is open.
    /// </summary>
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

    public void mailCloseBtnClick(SceneObject? btn = null)
    {
        if (MailDoor.Close(btn))
            ClearMails();
    }

    /// <summary>Shows the mails anew at midnight, when the game and the server may have written new ones.</summary>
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
