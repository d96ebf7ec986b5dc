/*
 * Fills the mail list anew from a server reply, or from none, in the order that Mailbox gives.
 * MailRows and mailJsList are filled and cleared together, but claimed rows can leave them at
 * different times.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Grid mailGrid;

    /// <summary>The rows of the list, without those of mails that were claimed since the list was filled.</summary>
    public List<UI_MailItem> mailJsList = [];

    private RowList<UI_MailItem> MailRows =>
        field ??= new(mailItemPb, mailGrid, shown: [])
        {
            Empty = uiNoMail,
            Filler = sortingRoom,
            MostRowsAboveFiller = 2,
        };

    private void ShowMails(JsonElement? serverMails)
    {
        ClearMails();
        foreach (var mail in Mailbox.InOrder(serverMails is { } sent ? ServerMails.Read(sent) : []))
            addMailItemPrefabToGrid(mail);
        MailRows.LayOut();
        // Null means that no reply came, whereas a reply without mails hides the note.
        // OfferClaimingAll reads it next.
        mailServerNote.Active = serverMails == null;
        OfferClaimingAll();
    }

    public void addMailItemPrefabToGrid(MailInfoData oneMail)
    {
        var row = MailRows.Add();
        row.init(oneMail);
        mailJsList.Add(row);
    }

    private void ClearMails()
    {
        MailRows.Clear();
        mailJsList.Clear();
    }
}
