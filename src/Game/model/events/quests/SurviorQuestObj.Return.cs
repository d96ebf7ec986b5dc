namespace EmberWilds;

// The survivors come back once the server's time has reached the end
public partial class SurviorQuestObj
{
    private const int RetrySeconds = 10;

    /// <summary>The server is being asked whether it has ended.</summary>
    public bool isReadySurviorQuestRefreshNeting;

    /// <summary>Looks whether the survivors are back, and shows how long they still take.</summary>
    /// <param name="settlesOverdue">With the server: its answer is looked at, or asked for where there is none yet. Else only the sign for waiting rewards appears.</param>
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

    /// <summary>The server has told the time: the survivors are back, or it is asked again later.</summary>
    public void surviorQuestRefreshReadySucc(GetTimeResultData reply)
    {
        isReadySurviorQuestRefreshNeting = false;
        // Two answers may come; the first one has settled it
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
