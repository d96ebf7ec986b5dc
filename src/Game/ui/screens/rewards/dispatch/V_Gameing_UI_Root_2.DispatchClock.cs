namespace EmberWilds;

// Every six hours the board offers other missions, in step with its first hour
public partial class V_Gameing_UI_Root_2
{
    private const int RefreshSeconds = Consts.const_survior_quest_refresh_time_long,
        RetrySeconds = 10;

    /// <summary>How long it is until the board offers other missions.</summary>
    public Label surviorQuestRefreshTimeLbl;

    /// <summary>By the server's clock.</summary>
    public DateTime nextSurviorQuestRefreshTime;

    /// <summary>The server is being asked whether it is time.</summary>
    public bool isReadySurviorQuestRefreshNeting;

    private Countdown RefreshCountdown =>
        field ??= new(surviorQuestRefreshTimeLbl, "{0} 后刷新任务", over: "00:00:00");

    /// <summary>Settles missions that are over, and counts down to the next offer.</summary>
    private void TickDispatch()
    {
        checkSurviorQuestOverTime(reply: null);
        checkSurviorQuestRefreshTime();
    }

    /// <summary>Ends are settled with the server while the player looks at the board.</summary>
    public void checkSurviorQuestOverTime(GetTimeResultData? reply) =>
        Registry.Player.SurvivorMissions.checkSurviorQuestOverTime(
            settlesOverdue: MissionWindow.Active,
            reply
        );

    public void checkSurviorQuestRefreshTime()
    {
        if (!MissionWindow.Active || RefreshCountdown.Show(nextSurviorQuestRefreshTime))
            return;
        if (isReadySurviorQuestRefreshNeting)
            return;
        isReadySurviorQuestRefreshNeting = true;
        MyHttpUtil.getServerTime(surviorQuestRefreshReadySucc, surviorQuestRefreshReadyError);
    }

    public void surviorQuestRefreshReadySucc(GetTimeResultData reply)
    {
        isReadySurviorQuestRefreshNeting = false;
        if (reply.Time < nextSurviorQuestRefreshTime)
        {
            if (MissionWindow.Active)
                ErrorLine.ClockIsWrong();
            nextSurviorQuestRefreshTime = nextSurviorQuestRefreshTime.AddSeconds(RetrySeconds);
            return;
        }
        ErrorLine.Clear();
        refreshSurviorQuestNow(reply.Time);
        if (!MissionWindow.Active)
            return;
        // Nobody can be sent on a mission that is offered no longer, and the rows change their places
        Registry.Hud.CloseSpeedUps(Wait.Dispatch);
        refreshSurviorQuestListView();
    }

    public void surviorQuestRefreshReadyError(GetResultError error)
    {
        isReadySurviorQuestRefreshNeting = false;
        if (MissionWindow.Active)
            ErrorLine.NoConnection();
    }

    /// <summary>The first offer of all, which begins the rhythm.</summary>
    public void surviorQuestRefreshReadySuccFirst(GetTimeResultData reply)
    {
        ErrorLine.Clear();
        refreshSurviorQuestNow(reply.Time, isFirstEver: true);
        isReadySurviorQuestRefreshNeting = false;
    }

    /// <summary>Offers other missions when the server says it is time.</summary>
    private void RefreshWhenDue(GetTimeResultData reply)
    {
        string saved = SaveUtil.loadSurviorQuestRefreshTime();
        if (saved == "")
        {
            surviorQuestRefreshReadySuccFirst(reply);
            return;
        }
        nextSurviorQuestRefreshTime = ClacUtil.strToTime(saved);
        if (reply.Time < nextSurviorQuestRefreshTime)
            return;
        ErrorLine.Clear();
        refreshSurviorQuestNow(reply.Time);
    }

    /// <summary>The board offers other missions.</summary>
    public void refreshSurviorQuestNow(DateTime serverTime, bool isFirstEver = false)
    {
        double late = isFirstEver ? 0 : (serverTime - nextSurviorQuestRefreshTime).TotalSeconds;
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Player.SurvivorMissions.genNewSurviorQuestList(isFirstEver);
            refreshSurviorQuestCdTime(serverTime, Math.Round(RefreshSeconds - late % RefreshSeconds));
        });
    }

    public void refreshSurviorQuestCdTime(DateTime serverTime, double secondsToNext)
    {
        nextSurviorQuestRefreshTime = serverTime.AddSeconds(secondsToNext);
        SaveUtil.saveSurviorQuestRefreshTime(nextSurviorQuestRefreshTime);
    }
}
