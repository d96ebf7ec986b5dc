using System.Text.Json;

namespace EmberWilds;

/// <summary>A contest of players that comes again and again.</summary>
public abstract class RankedContest
{
    private const int SettledKept = 5,
        NoContest = -1;
    private const float ToastSeconds = 5;

    public bool isOpen;

    /// <summary>The kind of today's contest; -1 when there is none.</summary>
    public int activity_type = NoContest;

    /// <inheritdoc cref="activity_type"/>
    public ref int KindToday => ref activity_type;

    /// <summary>The contest to which the player's results belong; 0 before his first.</summary>
    public int cur_id;

    /// <inheritdoc cref="cur_id"/>
    public ref int ContestId => ref cur_id;

    /// <summary>The kind of the contest that <see cref="ContestId"/> names, even after its end.</summary>
    public int last_activity_type;

    /// <inheritdoc cref="last_activity_type"/>
    public ref int ContestKind => ref last_activity_type;

    public List<string> has_get_list = [];

    protected abstract ContestCalendar.Contest? Today { get; }
    protected abstract void AskServer(int id);
    protected abstract void ForgetResults();
    protected abstract void Save();

    protected void ReadSettled(string saved) =>
        has_get_list = [.. saved.Split('#', StringSplitOptions.RemoveEmptyEntries)];

    public void checkRefresh()
    {
        isOpen = false;
        if (!Registry.AreContestsOpen)
            return;
        // A player who has missed some contests still gets the reward of the last one that he took part in
        if (ContestId != 0 && ContestId != Today?.Id && !IsSettled(ContestId))
            sendReward(ContestId);
        else if (Today is { } contest)
            Open(contest);
        else
            KindToday = NoContest;
    }

    public void SettleOrOpen() => checkRefresh();

    protected virtual void Open(ContestCalendar.Contest contest)
    {
        (isOpen, KindToday, ContestKind) = (true, contest.Kind, contest.Kind);
        if (contest.Id == ContestId)
            return;
        ForgetResults();
        ContestId = contest.Id;
        Save();
    }

    private bool IsSettled(int id) => has_get_list.Contains($"{id}");

    public void sendReward(int id) => AskServer(id);

    /// <summary>
    /// Settles a contest with the server's answer. The contest counts as settled even if the answer can't be used.
    /// </summary>
    public void sendRewardNow(JsonElement data1, int contestId)
    {
        // Two answers may come for one contest
        if (IsSettled(contestId))
            return;
        SaveUtil.AllOrNothing(() => Settle(data1, contestId));
        SettleOrOpen();
        Announce.To(ShowButton);
    }

    private void Settle(JsonElement reply, int id)
    {
        try
        {
            if (MailRewards(reply, id))
                Announce.Toast(LangUtil.getStr("{0}排名奖励已发送至邮箱", Label), ToastSeconds);
        }
        catch (Exception error)
        {
            Log.Error($"{GetType().Name}: paying for contest {id} has failed", error);
        }
        has_get_list.Add($"{id}");
        if (has_get_list.Count > SettledKept)
            has_get_list.RemoveAt(0);
        Save();
    }

    protected abstract string Label { get; }

    protected abstract bool MailRewards(JsonElement reply, int id);
    protected abstract void ShowButton();
}
