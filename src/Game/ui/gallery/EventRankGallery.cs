namespace EmberWilds;

/// <summary>Fills the rows of all event rankings with the players of the power ranking.</summary>
public sealed class EventRankGallery : Component
{
    public UI_Power_Rank_Item[] players;
    public UI_Day7_Rank_Item[] newcomers;
    public UI_HuntingTeamItem[] hunters;
    public UI_HuntingGuildRankItem[] guilds;
    public UI_HuntingGuildMemberItem[] members;

    protected override void Start() =>
        MyHttpUtil.getRank(
            reply => Show(Ranked.Players(reply)),
            $"power_rank_{ClacUtil.CurrentPowerSeason()}",
            places: 20
        );

    /// <summary>The row of the one-day contests is shown once for each kind of contest.</summary>
    public void Show(List<RankDataForOnePlayer> ranked)
    {
        foreach (var (i, row) in players.Index())
            row.init(i, ranked[i], Math.Min(i + 1, EventRankType.VendingMachine));
        for (int value = 1; value <= FunContestKind.Defeating; value++)
            players[^value].init(players.Length - value, ranked[^value], EventRankType.Fun, value);
        foreach (var (i, row) in newcomers.Index())
            row.init(i, ranked[i]);
        foreach (var (i, row) in hunters.Index())
            row.init(i, ranked[i + 2]); // the third and the fourth place: one with a medal, one without
        foreach (var (i, row) in guilds.Index())
            row.Init(
                new()
                {
                    guildname = $"第{i + 1}车间",
                    commandername = ranked[i].displayName,
                    membercount = 12,
                    rankNum = i + 1,
                    rankValue = 42_000 / (i + 1),
                }
            );
        foreach (var (i, row) in members.Index())
            row.Init(
                new()
                {
                    userid = ranked[i].userid,
                    displayName = ranked[i].displayName,
                    nameFlag = "1,2", // a red name, and the second title
                    level = "42",
                    rankNum = i + 1,
                    rankValue = 1200,
                },
                most: 2000
            );
        Object.Get<Widget>().Arrange();
    }
}
