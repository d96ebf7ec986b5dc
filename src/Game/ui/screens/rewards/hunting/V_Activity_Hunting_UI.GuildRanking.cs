/*
 * Fills the guild tab with the ranking of guilds, whose rows lead on to the members panel of the
 * guild that was clicked.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Activity_Hunting_UI
{
    public List<UI_HuntingGuildRankItem> uiGuildRankList = [];

    private RankPage<UI_HuntingGuildRankItem> Guilds =>
        field ??= new(
            new(guildRankItemPb, guild_grid_rank, uiGuildRankList)
            {
                Filler = guildCampfire,
                MostRowsAboveFiller = MostRowsWithCampfire,
            },
            new(guildRewardItemPb, guild_grid_reward, shown: []),
            guildNote
        );

    public void btn_guild_click(SceneObject? btn) =>
        Guilds.Ask(Bands(HuntRanking.Guilds), MyHttpUtil.getHuntingGuildRankData, getGuildRankSucc);

    public void getGuildRankSucc(JsonElement reply)
    {
        // Without "myRankNo" the label keeps its text, which tab_click emptied before it asked.
        if (reply.Has("myRankNo"))
            my_rank_txt.Text = RankPage.PlaceIn(reply, whose: "我的联盟排名");
        Guilds.Fill(
            reply.List<HuntingGuildData>("rank"),
            (row, _, guild) =>
            {
                // The click hands over the row's guild, whose guildid then names the members'
                // board.
                row.SetCallBack(onHuntingGuildRankItemClick);
                row.Init(guild);
            }
        );
    }
}
