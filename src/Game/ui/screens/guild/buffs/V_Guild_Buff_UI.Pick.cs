/*
 * Lets the player choose the guild that receives a debuff. openGuildSelectPanel empties the list
 * and asks the server for the ranking; the reply goes through getGuildSelectSucc to
 * ShowGuildSelectData, which makes a row for each rival. Choosing a row leads to
 * selectGuildCallBack, which sends the debuff, counts and saves it, closes the panel and has new
 * offers drawn.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Guild_Buff_UI
{
    public SceneObject guild_select_main;
    public SceneObject ui_guild_select_pb,
        btn_select_close;
    public Grid selectGrid;
    public ServerListNote selectNote;
    public List<UI_GuildSelectItem> uiGuildSelectItem = [];

    private WindowDoor PickDoor => new(guild_select_main, closeGuildSelectPanelBtnClick, Door.ClosesOnBackKey);
    private RowList<UI_GuildSelectItem> PickRows =>
        field ??= new(ui_guild_select_pb, selectGrid, uiGuildSelectItem);

    private void WirePick() => btn_select_close.OnClick(closeGuildSelectPanelBtnClick);

    public void openGuildSelectPanel()
    {
        PickDoor.Open();
        PickRows.Clear();
        selectNote.Ask(MyHttpUtil.getGuildMineRank, getGuildSelectSucc);
    }

    public void getGuildSelectSucc(JsonElement reply) => ShowGuildSelectData(GuildRankData.All(reply, "rank"));

    public void ShowGuildSelectData(List<GuildRankData> guilds)
    {
        // The player's own guild is left out, so a ranking that holds only that guild leads to the
        // note below.
        var rivals = guilds.FindAll(guild => guild.id != Registry.GuildWindows.Membership.selfGuild?.id);
        PickRows.Fill(
            rivals,
            (row, guild) =>
            {
                row.Init(guild);
                row.SetCallBack(selectGuildCallBack);
            }
        );
        if (rivals.Count == 0)
            selectNote.Say("还没有别的联盟上榜");
    }

    public void selectGuildCallBack(GuildRankData rival)
    {
        // The debuff is sent before OfferOthers runs, whose delayed redraw replaces the offers.
        MyHttpUtil.commitDebuff(rival.id, Chosen.type, Chosen.value_float);
        Registry.GuildWindows.Membership.VeinDay.BurdensGivenToday++;
        SaveUtil.saveGuildMineDataToday();
        closeGuildSelectPanelBtnClick();
        OfferOthers();
    }

    public void closeGuildSelectPanelBtnClick(SceneObject? btn = null)
    {
        selectNote.Forget();
        PickDoor.Close(btn);
    }
}
