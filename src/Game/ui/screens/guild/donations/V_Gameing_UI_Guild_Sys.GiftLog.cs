/*
 * Keeps and shows the log of gifts to the guild. AskForGifts empties the list and requests the
 * log, getGuildDonateLogData appends the reply, and addDonateLogItem puts the player's new gift on
 * top. All three call initDonateLogInfo, which rebuilds the whole text from donateLogList.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public Label donateLogTxt;
    public ScrollView donateInfoScrollView;

    public ServerListNote donateLogNote;

    public List<GuildDonateLog> donateLogList = [];

    private void AskForGifts(Action<JsonElement> answered, Action unreached)
    {
        // The reply is appended, so without this each opening would repeat the old lines.
        donateLogList.Clear();
        initDonateLogInfo();
        MyHttpUtil.getGuildDonateLog(answered, unreached);
    }

    /// <summary>Adds the gifts that the server tells of.</summary>
    public void getGuildDonateLogData(JsonElement reply)
    {
        donateLogList.AddRange(GuildRows.Of(reply, "logs", GuildDonateLog.Read));
        if (donateLogList.Count == 0)
            donateLogNote.Say("还没有人捐过东西");
        initDonateLogInfo();
    }

    public void addDonateLogItem(GuildDonateLog line)
    {
        donateLogList.Insert(0, line);
        donateLogNote.Object.Active = false;
        initDonateLogInfo();
    }

    public void initDonateLogInfo()
    {
        donateLogTxt.Text = string.Concat(donateLogList.Select(line => line.Text + "\n"));
        donateInfoScrollView.ScrollToStart();
    }
}
