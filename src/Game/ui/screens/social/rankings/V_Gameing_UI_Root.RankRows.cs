/*
 * Turns the server's reply into the rows of a ranking. getRankSucc sends the hall's reply to
 * ShowHall and otherwise fills the player's own bar and the rows. FillRanking does the rows for
 * this window and for that of the game modes.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public List<UI_RankItem> uiRankItemJsList = [];

    private RowList<UI_RankItem> RankRows => field ??= new(rankItemPb, uiRankGrid, uiRankItemJsList);

    public void getRankSucc(JsonElement reply)
    {
        if (ShownRanking == RankType.Hall)
        {
            ShowHall(reply);
            return;
        }
        if (ShownRanking is RankType.ShelterLevel or RankType.ClosestInLevel)
            LoadVisits(ShownRanking);
        uiRankMyBar.Active = true;
        // The ranking of neighbours shows the player's level instead of a place. Elsewhere a
        // missing place, the mark for no place and "0" all read as not ranked.
        uiRankMyTxt.Text =
            ShownRanking == RankType.ClosestInLevel
                ? LangUtil.getStr("我的等级: {0}", $"{Registry.Player.curLevel}")
            : reply.Text("myRankNo") is { } place and not (Ranked.NoPlace or "0")
                ? LangUtil.getStr("我的排名: {0}", place)
            : LangUtil.getStr("我的排名: 未上榜");
        uiRankServerTxt.Text = isMuliServerPropRank ? "" : ZoneNames.Of(Registry.ZoneId);
        FillRanking(RankRows, uiRankNetTxt, reply);
    }

    private void FillRanking(RowList<UI_RankItem> rows, ServerListNote note, JsonElement reply)
    {
        var players = Ranked.Players(reply);
        // The index starts at 0 and places at 1, so the first player in the reply gets place 1.
        rows.FillInParts(
            this,
            [.. players.Index()],
            (row, player) => row.init(place: player.Index + 1, ShownRanking, player.Item)
        );
        if (players.Count == 0)
            note.Say("榜上还没有人");
    }
}
