/*
 * Opens, closes and refreshes the mailbox. openMailReady asks the server first and opens the
 * window with the reply, or with null when the request fails, so that the list can say so. While
 * the window is open, BeginMailDay and mailAgainBtn fetch the mails again. WireMail connects the
 * buttons, including those of the letter and the ranking.
 */
using System.Text.Json;

namespace EmberWilds;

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
    public Image mailboxLook;

    private Mailbox Mailbox => field ??= new();

    private WindowDoor MailDoor =>
        new(uiMailMain, mailCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    /// <summary>Opens the mailbox.</summary>
    public void openMailReady() =>
        MyHttpUtil.getTitleNews(
            OnSameMap.Call<JsonElement>(openMail),
            OnSameMap.Call(() => OpenMailbox(serverMails: null))
        );

    public void openMail(JsonElement serverMails) => OpenMailbox(serverMails);

    private void OpenMailbox(JsonElement? serverMails)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        // Opening works as a toggle: a second call closes the window and drops the reply it
        // brought.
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
        // The rows go only when Close reports true, so a refused close keeps the list.
        if (MailDoor.Close(btn))
            ClearMails();
    }

    public void BeginMailDay()
    {
        if (MailDoor.IsOpen)
            AskForMailsAgain();
    }

    private void AskForMailsAgain(SceneObject? btn = null) =>
        MyHttpUtil.getTitleNews(news =>
        {
            // The player may have closed the window before the reply came.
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
