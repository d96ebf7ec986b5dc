using System.Text.Json;

namespace EmberWilds;

/// <summary>A contest of players that comes again and again. Before a new one opens, the server says how the last one has ended.</summary>
/// <remarks>Nothing runs by itself: windows call <see cref="SettleOrOpen"/> when they are shown.</remarks>
public abstract class RankedContest
{
    private const int SettledKept = 5,
        NoContest = -1;
    private const float ToastSeconds = 5;

    /// <summary>One goes on today, and the last one is settled.</summary>
    public bool isOpen;

    /// <summary>What it is about today.</summary>
    public int activity_type = NoContest;

    /// <summary>Of today's contest; -1 when there is none.</summary>
    public ref int KindToday => ref activity_type;

    /// <summary>The contest of the results; 0 before the first.</summary>
    public int cur_id;

    /// <summary>The contest of the results; 0 before the first.</summary>
    public ref int ContestId => ref cur_id;

    /// <summary>What that contest was about.</summary>
    public int last_activity_type;

    /// <summary>Of the contest that <see cref="ContestId"/> names, also after its end; today's is <see cref="KindToday"/>.</summary>
    public ref int ContestKind => ref last_activity_type;

    /// <summary>The last contests that were settled.</summary>
    public List<string> has_get_list = [];

    protected abstract ContestCalendar.Contest? Today { get; }
    protected abstract void AskServer(int id);
    protected abstract void ForgetResults();
    protected abstract void Save();

    protected void ReadSettled(string saved) =>
        has_get_list = [.. saved.Split('#', StringSplitOptions.RemoveEmptyEntries)];

    /// <summary>Looks whether a contest goes on today, and pays for the last one.</summary>
    public void checkRefresh()
    {
        isOpen = false;
        if (!Registry.AreContestsOpen)
            return;
        // Whoever stayed away from some contests is paid for the last one that he took part in
        if (ContestId != 0 && ContestId != Today?.Id && !IsSettled(ContestId))
            sendReward(ContestId);
        else if (Today is { } contest)
            Open(contest);
        else
            KindToday = NoContest;
    }

    /// <summary>Pays for the last contest; once that is settled, today's opens.</summary>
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

    /// <summary>Any answer of the server settles the contest.</summary>
    public void sendRewardNow(JsonElement data1, int contestId)
    {
        // Two answers may come for one contest
        if (IsSettled(contestId))
            return;
        SaveUtil.AllOrNothing(() => Settle(data1, contestId));
        SettleOrOpen(); // the next one has waited for this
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

    /// <summary>The last contest's name as its letters begin with.</summary>
    protected abstract string Label { get; }

    /// <summary>False when there was nothing to pay.</summary>
    protected abstract bool MailRewards(JsonElement reply, int id);
    protected abstract void ShowButton();
}
