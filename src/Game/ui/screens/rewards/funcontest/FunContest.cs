namespace EmberWilds;

/// <summary>One kind of the one-day contest: its name, its rules, and what is counted.</summary>
/// <param name="Kind">The kind, a <see cref="FunContestKind"/>.</param>
/// <param name="ReportedEvery">The count is rounded down to a multiple of this number before it is shown, or reported to the server.</param>
public sealed record FunContest(
    int Kind,
    string Name,
    string Rule,
    string CountText,
    Func<FunRankService, int> Count,
    int ReportedEvery
)
{
    private static readonly FunContest[] All =
    [
        new(
            FunContestKind.PickingUp,
            "拾取竞技",
            "今日累计拾取物品数量越多，排名越高",
            "我的拾取数量: ",
            service => service.todayPickItemCount,
            FunRankService.PicksInReport
        ),
        new(
            FunContestKind.LongestCombo,
            "连击竞技",
            "今日连击数越高，排名越高",
            "我的最高连击: ",
            service => service.todayHighComboCount,
            ReportedEvery: 1
        ),
        new(
            FunContestKind.Searching,
            "搜索竞技",
            "副本中搜索柜子、货架等次数越多排名越高",
            "我的搜索次数: ",
            service => service.todaySearchItemCount,
            FunRankService.SearchesInReport
        ),
        new(
            FunContestKind.Defeating,
            "击败竞技",
            "今日累计击败敌人数量越多，排名越高",
            "我的击败数量: ",
            service => service.todayKillCount,
            FunRankService.KillsInReport
        ),
    ];

    /// <summary>The beginning of the names of the records with this contest's rewards.</summary>
    public string BandFamily => $"fun_rank_type{Kind}_rank_";

    public string OwnCount
    {
        get
        {
            int count = Count(Registry.Account.OneDayContest);
            return CountText + count / ReportedEvery * ReportedEvery + (ReportedEvery > 1 ? "+" : "");
        }
    }

    public static FunContest? Of(int kind) => Array.Find(All, contest => contest.Kind == kind);
}
