namespace EmberWilds;

/// <summary>The reward in coins for yesterday's place in a ranking.</summary>
public sealed class RankMilestone : Milestone
{
    private const int CoinsBelowAllBands = 300;

    /// <summary>For each range of places: the last place, and the coins in each of the three stacks of the reward.</summary>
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

    private readonly bool _isBoss;
    private readonly int _rank;
    private readonly string _day = SaveUtil.LoadLastNewDay();

    public RankMilestone(int kind)
    {
        _isBoss = kind == MilestoneKind.WorldBossRank;
        _rank = _isBoss ? Registry.Account.LastWorldBossRankingPlace : Registry.Account.LastRescueRankingPlace;
        IsClaimed = Claimed != 0;
    }

    private ref int Claimed =>
        ref _isBoss
            ? ref Registry.Account.WorldBossRankingRewardTaken
            : ref Registry.Account.RescueRankingRewardTaken;

    public override string Title => LangUtil.getStr("排名奖励");
    public override string Tip => LangUtil.getStr("你上次获得第{0}名", $"{_rank}");

    public override List<CollectObj> Rewards =>
        [.. Enumerable.Range(0, 3).Select(_ => new CollectObj(ItemKey.Coins, CoinsFor(_rank)))];

    public override bool IsReady => !IsClaimed;
    public override bool IsClaimed { get; }

    public static int CoinsFor(int rank)
    {
        foreach (var (last, coins) in Bands)
            if (rank <= last)
                return coins;
        return CoinsBelowAllBands;
    }

    /// <summary>
    /// Notes the reward as claimed, unless midnight has passed while it was shown: the claim would then count for the
    /// new day.
    /// </summary>
    public override void Mark()
    {
        if (_day != SaveUtil.LoadLastNewDay())
            return;
        Claimed = 1;
        if (_isBoss)
            SaveUtil.saveWorldBossInfo();
        else
            SaveUtil.SaveRescue();
    }

    public override void TellOwner() => Announce.To(() => Registry.Hud?.ShowRankRewards());
}
