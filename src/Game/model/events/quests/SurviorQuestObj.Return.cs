namespace EmberWilds;

public partial class SurviorQuestObj
{
    private const int RetrySeconds = 10;

    public bool isReadySurviorQuestRefreshNeting;

    /// <param name="settlesOverdue">
    /// Whether to end a mission whose time is up. This needs the server's time: <paramref name="answer"/>, or a new
    /// request if that is null.
    /// </param>
    public void checkOverTime(bool settlesOverdue, GetTimeResultData? answer)
    {
        double overdue = (Registry.ServerNow - EndsAt).TotalSeconds;
        if (overdue >= 0)
        {
            Registry.HasMissionReward = true;
            if (!settlesOverdue)
                return;
            if (answer != null)
                surviorQuestRefreshReadySucc(answer);
            else
                AskServer();
        }
        ShowTimeLeft(overdue);
    }

    private void AskServer()
    {
        if (isReadySurviorQuestRefreshNeting)
            return;
        isReadySurviorQuestRefreshNeting = true;
        MyHttpUtil.getServerTime(surviorQuestRefreshReadySucc, surviorQuestRefreshReadyError);
    }

    public void surviorQuestRefreshReadySucc(GetTimeResultData reply)
    {
        isReadySurviorQuestRefreshNeting = false;
        // A second answer may come after the mission has ended
        if (State != Running)
            return;
        if (reply.Time < EndsAt)
        {
            EndsAt = EndsAt.AddSeconds(RetrySeconds);
            ShowTimeError();
            return;
        }
        (State, EndsAt) = (Finished, default);
        SaveUtil.SaveMissions();
        Registry.Player.SurvivorMissions.updateShowSurviorQuestList();
        Registry.Account.CountFreeSurvivors();
        ShowFinished();
    }

    public void surviorQuestRefreshReadyError(GetResultError error)
    {
        isReadySurviorQuestRefreshNeting = false;
        ShowTimeError();
    }
}
