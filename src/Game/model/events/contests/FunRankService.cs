/*
 * Keeps the player's scores in the one-day contest, reports them to the server and mails the
 * reward for the place reached. ContestCalendar decides from the region's day whether a contest
 * runs and of which kind. CountPick and CountSearch raise a score only while their own kind is on,
 * save it each time and report it at intervals. For a finished contest AskServer fetches the
 * ranking, and MailRewards turns the reply into a letter.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>The contest of one day in something that players do anyway: picking up, combos, searching or defeating.</summary>
public partial class FunRankService : RankedContest
{
    /// <summary>How much the score must grow before the server is told: for things picked up, for searches and for kills.</summary>
    public const int PicksInReport = 30,
        SearchesInReport = 20,
        KillsInReport = 50;

    public int todayPickItemCount,
        todayHighComboCount,
        todayKillCount,
        todaySearchItemCount;

    public FunRankService()
    {
        // The order of the fields is fixed by the save: id, things picked up, best combo, kills,
        // searches, kind and then the settled contests.
        var saved = new SavedRecord("fun contest", SaveUtil.loadFunRankData());
        (ContestId, todayPickItemCount, todayHighComboCount) = (
            saved.Amount(0),
            saved.Amount(1),
            saved.Amount(2)
        );
        (todayKillCount, todaySearchItemCount, ContestKind) = (
            saved.Amount(3),
            saved.Amount(4),
            saved.Amount(5)
        );
        ReadSettled(saved.Text(6));
    }

    protected override ContestCalendar.Contest? Today => ContestCalendar.Fun(Registry.RegionDay);

    /// <summary>
    /// All four scores go back to zero, whichever kind was on.
    /// </summary>
    protected override void ForgetResults() =>
        todayPickItemCount = todayHighComboCount = todayKillCount = todaySearchItemCount = 0;

    protected override void Save() => SaveUtil.saveFunRankData();

    /// <summary>
    /// The reply goes to sendRewardNow, so the reward isn't known yet when this returns.
    /// </summary>
    protected override void AskServer(int id) =>
        MyHttpUtil.getFunRank(sendRewardNow, "fun_rank_" + id, places: 1, id);

    protected override string Label =>
        ContestKind switch
        {
            FunContestKind.PickingUp => "拾取竞技-",
            FunContestKind.LongestCombo => "连击竞技-",
            FunContestKind.Searching => "搜索竞技-",
            FunContestKind.Defeating => "击败竞技-",
            _ => "",
        };

    protected override bool MailRewards(JsonElement reply, int id)
    {
        // Without a place of at least 1 there is nothing to mail, and false tells the caller so.
        if (RankRewards.PlaceIn(reply) is not { } place || place < 1)
            return false;
        // ContestKind must still be that of the contest being settled, as it chooses the rewards:
        // kind 2 reads rows that begin with "fun_rank_type2_rank_".
        var row = RankRewards.RowFor(place, $"fun_rank_type{ContestKind}_rank_", rowCount: 11);
        var mail = RankRewards.Mail(
            $"[4DF8FF]{Label}排名结算！[-]",
            $"恭喜你在[4DF8FF]{Label}[-]中获得:\n第{place}名\n请查收奖励。",
            row
        );
        (mail.RankingPeriod, mail.rank_type, mail.rank_sub_type) = (id, EventRankType.Fun, ContestKind);
        SaveUtil.saveOneMail(mail);
        return true;
    }

    protected override void ShowButton()
    {
        SettleOrOpen();
        Registry.OneDayContestWindow?.checkShowBtn();
    }

    /// <summary>
    /// The answer is the same for the day before a contest, its own day and the day after: region
    /// days 4, 5 and 6 all give kind 3.
    /// </summary>
    public int getNextType() => ContestCalendar.NextFun(Registry.RegionDay);

    public string getNextTypeStr() =>
        getNextType() switch
        {
            FunContestKind.LongestCombo => "连击",
            FunContestKind.Searching => "搜索",
            FunContestKind.Defeating => "击败",
            _ => "拾取",
        };

    public void CountPick() => Count(FunContestKind.PickingUp, ref todayPickItemCount, PicksInReport);

    public void CountSearch() => Count(FunContestKind.Searching, ref todaySearchItemCount, SearchesInReport);

    private void Count(int contest, ref int score, int reportsEvery)
    {
        // Deeds outside an open contest of this kind are neither counted nor saved.
        if (!isOpen || KindToday != contest)
            return;
        score++;
        // Only full steps are reported: with 30 picks to a report, the server hears of 30 and then
        // 60, while 31 to 59 are only saved. The saved score goes on after a restart, so the steps
        // stay the same.
        if (score % reportsEvery == 0)
            MyHttpUtil.updateFunRank(score);
        SaveUtil.saveFunRankData();
    }
}
