using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>Coins for yesterday's place among those who hurt the world boss, or who were quick in the rescue.</summary>
public sealed class RankMilestone(int kind) : Milestone
{
    private const int BeyondAll = 300;

    /// <summary>The last place of each band, and what each of the three slots holds.</summary>
    private static readonly (int Last, int Coins)[] Bands =
    [
        (0, 0),
        (1, 3600),
        (5, 2700),
        (10, 2200),
        (20, 1800),
        (50, 1400),
        (100, 1100),
        (200, 700),
        (500, 500),
        (1000, 400),
    ];

    private bool IsBoss => kind == MilestoneKind.WorldBossRank;
    private int Rank => IsBoss ? sysObj!.worldBossLastRank : sysObj!.curYingJiuLastRank;

    private ref int Claimed => ref IsBoss ? ref sysObj!.hasGetTodayBossReward : ref sysObj!.hasGetTodayYingJiuReward;

    public override string Title => LangUtil.getStr("排名奖励");
    public override string Tip => LangUtil.getStr("你上次获得第{0}名", $"{Rank}");

    public override List<CollectObj> Rewards =>
        [.. Enumerable.Range(0, 3).Select(_ => new CollectObj(ItemKey.Coins, CoinsFor(Rank), null, false))];

    public override bool IsReady => !IsClaimed;
    public override bool IsClaimed => Claimed != 0;

    public static int CoinsFor(int rank)
    {
        foreach (var (last, coins) in Bands)
            if (rank <= last)
                return coins;
        return BeyondAll;
    }

    public override void Mark()
    {
        Claimed = 1;
        if (IsBoss)
            SaveUtil.saveWorldBossInfo();
        else
            SaveUtil.saveYingJiuAbout();
    }

    public override void TellOwner() => Announce.To(() => vGameingUIRoot?.ShowRankRewards());
}
