/*
 * Shows the guilds ranked by their ore in a panel over the vein window. Opening clears the rows
 * and asks the server through guildRankNote; getGuildRankDataSucc fills them when the reply comes.
 * Closing calls Forget on the note before the panel shuts.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Guild_MineFight_UI
{
    public SceneObject guildRankPanel,
        btn_guild_rank_close,
        ui_guild_mineFight_pb,
        boardListFiller;
    public Grid guildRankGrid;
    public ServerListNote guildRankNote;
    public List<UI_GuildMineFightItem> uiGuildRankItem = [];

    private WindowDoor BoardDoor => new(guildRankPanel, closeGuildRankPanelBtnClick, Door.ClosesOnBackKey);
    private RowList<UI_GuildMineFightItem> BoardRows =>
        field ??= new(ui_guild_mineFight_pb, guildRankGrid, uiGuildRankItem) { Filler = boardListFiller };

    private void WireBoard()
    {
        guild_mineFight_rank_btn.OnClick(openGuildRankPanel);
        btn_guild_rank_close.OnClick(closeGuildRankPanelBtnClick);
    }

    public void openGuildRankPanel(SceneObject? btn)
    {
        BoardDoor.Open();
        // Cleared before asking, so that the previous ranking isn't shown while the reply is
        // awaited.
        BoardRows.Clear();
        guildRankNote.Ask(MyHttpUtil.getGuildMineRank, getGuildRankDataSucc);
    }

    public void getGuildRankDataSucc(JsonElement reply)
    {
        var guilds = GuildRankData.All(reply, "rank");
        // Each row measures its carts against this largest amount. DefaultIfEmpty makes it 0 for
        // an empty list, where Max alone would throw.
        long most = guilds.Select(guild => (long)guild.mineral).DefaultIfEmpty().Max();
        BoardRows.Fill(guilds, (row, guild) => row.Init(guild, most));
        if (guilds.Count == 0)
            guildRankNote.Say("还没有联盟上榜");
    }

    public void closeGuildRankPanelBtnClick(SceneObject? btn)
    {
        guildRankNote.Forget();
        BoardDoor.Close(btn);
    }
}
