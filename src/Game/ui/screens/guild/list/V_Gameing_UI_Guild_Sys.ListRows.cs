/*
 * Fetches a page of guilds and fills the list with it. updateGuildListByPage empties the list and
 * asks the server; TakePage stores the guilds and the number of pages; ShowGuildListData makes the
 * rows, which report applications to joinGuildCallBack.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    private const int GuildsOnAPage = 20;

    public Grid guildListGrid;
    public ServerListNote guildListNote;

    public List<UI_GuildItem> uiGuildItem = [];

    private RowList<UI_GuildItem> GuildRowsToJoin =>
        field ??= new(guildItemPb, guildListGrid, uiGuildItem) { Filler = guildListFiller };

    public void updateGuildListByPage(int page, int crowd)
    {
        // The old guilds go before the request, so that the rows of another page or tab do not
        // stand under the new page number.
        Membership.canApplyGuildList = [];
        GuildRowsToJoin.Clear();
        ShowPages();
        guildListNote.Ask(
            (hear, fail) => MyHttpUtil.getGuildList(page, crowd, GuildsOnAPage, hear, fail),
            reply => TakePage(reply, crowd)
        );
    }

    private void TakePage(JsonElement reply, int crowd)
    {
        Membership.canApplyGuildList = GuildRows.Of(reply, "ranks", Guild.FromList);
        // A reply without a total leaves the number of pages as it was.
        if (reply.Has("total"))
        {
            // Rounds up, with at least one page: 41 guilds give (41 + 19) / 20 = 3, 40 give 2, and
            // 0 give 1.
            int pages = Math.Max(1, (reply.Text("total").ToWhole() + GuildsOnAPage - 1) / GuildsOnAPage);
            if (crowd == Full)
                maxFullPage = pages;
            else
                maxNoFullPage = pages;
        }
        ShowGuildListData(crowd);
    }

    public void ShowGuildListData(int crowd)
    {
        ShowPages();
        GuildRowsToJoin.Fill(
            Membership.canApplyGuildList.Index(),
            (row, guild) =>
            {
                row.SetCallBack(joinGuildCallBack);
                // Index counts from 0 and places count from 1, so the first row of each page has
                // place 1.
                row.Init(guild.Index + 1, guild.Item);
            }
        );
        // An empty later page does not prove that there are no guilds, so the note appears on page
        // 1 only.
        if (Membership.canApplyGuildList.Count == 0 && CurPage == 1)
            guildListNote.Say(crowd == Full ? "暂无符合条件的联盟" : "暂无联盟，快快创建第1个联盟吧");
    }
}
