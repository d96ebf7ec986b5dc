/*
 * Runs the window that ranks guilds, with one tab for the player's own server and one for the
 * larger area. Opening it selects the first tab; each tab goes through ShowRanking, which empties
 * the grid and asks the server, and the reply comes back through getGuildRankDataSucc to fill the
 * rows.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildRankPanel,
        guildRankItemPb,
        btn_guild_rank_close,
        btn_rank_server_self_on,
        btn_rank_server_self_off,
        btn_rank_server_area_on,
        btn_rank_server_area_off;
    public Grid guildRankGrid;
    public ServerListNote guildRankNote;

    public Label lbl_own_guild_rank,
        lbl_own_guild_exp;

    public List<UI_GuildRankItem> uiGuildRankItem = [];

    private WindowDoor RankDoor => new(guildRankPanel, closeGuildRankPanelBtnClick, Door.ClosesOnBackKey);

    /// <summary>
    /// Made on first use and then kept, so that Clear and Fill work on the same rows; RankDoor and
    /// RankTabs are built anew at each use.
    /// </summary>
    private RowList<UI_GuildRankItem> RankRows =>
        field ??= new(guildRankItemPb, guildRankGrid, uiGuildRankItem);

    /// <summary>
    /// The order of the buttons sets the tab numbers that ShowRanking passes, and must match the
    /// order of the handlers in WireRankings.
    /// </summary>
    private TabBar RankTabs =>
        new(
            [btn_rank_server_self_on, btn_rank_server_area_on],
            [btn_rank_server_self_off, btn_rank_server_area_off]
        )
        {
            List = guildRankGrid,
        };

    private void WireRankings()
    {
        btn_guild_rank_close.OnClick(closeGuildRankPanelBtnClick);
        RankTabs.Bind(guildRankServerSelfOnClick, guildRankServerAreaOnClick);
    }

    public void openGuildRankPanel(SceneObject? btn)
    {
        if (!RankDoor.Open())
            return;
        // Copied from the labels of the hall, so the window shows whatever stands there at the
        // moment of opening.
        lbl_own_guild_rank.Text = lbl_hall_rank.Text;
        lbl_own_guild_exp.Text = lbl_hall_exp.Text;
        guildRankServerSelfOnClick();
    }

    public void closeGuildRankPanelBtnClick(SceneObject? btn)
    {
        guildRankNote.Forget();
        RankDoor.Close(btn);
    }

    public void guildRankServerSelfOnClick(SceneObject? btn = null) =>
        ShowRanking(tab: 1, MyHttpUtil.getGuildZoneRank);

    public void guildRankServerAreaOnClick(SceneObject? btn) =>
        ShowRanking(tab: 2, MyHttpUtil.getGuildBigZoneRank);

    /// <summary>
    /// The old rows go before the request is sent, so that guilds of one tab don't stand under the
    /// other while the answer is on its way.
    /// </summary>
    private void ShowRanking(int tab, Action<Action<JsonElement>?, Action?> ask)
    {
        RankTabs.Show(tab);
        RankRows.Clear();
        guildRankNote.Ask((hear, fail) => ask(hear, fail), getGuildRankDataSucc);
    }

    /// <summary>
    /// Places are counted from the order of the reply, and a reply without "guilds" gives an empty
    /// list.
    /// </summary>
    public void getGuildRankDataSucc(JsonElement reply) =>
        ShowRankServerAreaData(GuildRankData.All(reply, "guilds"));

    /// <summary>
    /// An empty list still goes through Fill, and then the note tells the player that nobody is
    /// ranked.
    /// </summary>
    public void ShowRankServerAreaData(List<GuildRankData> rankList)
    {
        RankRows.Fill(rankList, (row, guild) => row.Init(guild));
        if (rankList.Count == 0)
            guildRankNote.Say("榜上还没有联盟");
    }
}
