/*
 * Shows the guild's announcement and lets the leader change it. When he leaves the field,
 * inputAnnouncentSum compares the text with guildAnnouncement, keeps a changed one in
 * _writtenAnnouncement and asks for confirmation. changeAnnouncement then sends it and, once the
 * server agrees, stores it in the guild and redraws. The guild holds the text in its sent form,
 * which getTrueAnnouncement makes readable.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public Label lbl_hall_announcement;
    public InputField input_hall_announcement;
    public ScrollView hallAnnouncementScroll;
    public SceneObject hallAnnouncementPen;
    public string guildAnnouncement = "";

    /// <summary>The text that the leader has written but not confirmed yet.</summary>
    private string _writtenAnnouncement = "";

    private void WireAnnouncement()
    {
        input_hall_announcement.Label = lbl_hall_announcement;
        input_hall_announcement.MostCharacters = Announcement.Longest;
        input_hall_announcement.WasLeft = inputAnnouncentSum;
        hallAnnouncementPen.OnClick(_ => World.Interface.Focus = input_hall_announcement);
    }

    /// <summary>
    /// Besides returning the text, this refreshes guildAnnouncement, against which edits are
    /// compared. It throws when there is no guild.
    /// </summary>
    public string getTrueAnnouncement() =>
        guildAnnouncement = Announcement.ToRead(Membership.selfGuild!.announcement);

    private void ShowAnnouncement()
    {
        bool mayWrite = Membership.LeadsGuild && !Registry.IsNamingClosed;
        input_hall_announcement.Usable = hallAnnouncementPen.Active = mayWrite;
        input_hall_announcement.Hint = LangUtil.getStr(mayWrite ? "写点什么给大家看" : "板上还什么都没写");
        // A redraw must not overwrite what the leader is typing.
        if (!input_hall_announcement.HasFocus)
            input_hall_announcement.Value = getTrueAnnouncement();
    }

    /// <summary>Asks the leader whether he wants to change the announcement, once he has left the field.</summary>
    public void inputAnnouncentSum()
    {
        // An unchanged text needs no question. An empty one, tested further down, only brings the
        // old text back, so the board can't be cleared this way.
        if (input_hall_announcement.Value == guildAnnouncement)
            return;
        if (Registry.IsNamingClosed)
        {
            Announce.Toast("功能调整中，数日后再次开放");
            cancelAnnouncement();
        }
        else if (input_hall_announcement.Value.Length == 0)
            cancelAnnouncement();
        else
        {
            Audio_Util.Play("ui_click");
            // Kept before the reset below, which leaves the old text in the field if the leader
            // declines.
            _writtenAnnouncement = input_hall_announcement.Value;
            cancelAnnouncement();
            V_Gameing_Message.Show(LangUtil.getStr("是否修改公告"), changeAnnouncement);
        }
    }

    public void changeAnnouncement()
    {
        input_hall_announcement.Value = _writtenAnnouncement; // if the request fails, the leader finds his text in the field, and can send it again
        // For example, "50%" goes out as "50&*$", five characters for three.
        string sent = Announcement.ToSend(_writtenAnnouncement);
        MyHttpUtil.updateGuildAnnouncement(
            sent,
            reply =>
            {
                if (!reply.IsDone())
                    return;
                Announce.Toast("修改成功");
                // Stored as sent, since ShowAnnouncement decodes it.
                Membership.selfGuild!.announcement = sent;
                ShowAnnouncement();
                ReadHallAnew();
            }
        );
    }

    public void cancelAnnouncement() => input_hall_announcement.Value = getTrueAnnouncement();
}
