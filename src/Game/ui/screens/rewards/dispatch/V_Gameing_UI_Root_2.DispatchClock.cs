namespace EmberWilds;

// The dispatch board offers other missions every six hours, counted from its first offer
public partial class V_Gameing_UI_Root_2
{
    private const int RefreshSeconds = Consts.const_survior_quest_refresh_time_long,
        RetrySeconds = 10;

    public Label surviorQuestRefreshTimeLbl;

    /// <summary>When the board offers other missions next, by the server's clock.</summary>
    public DateTime nextSurviorQuestRefreshTime;

    /// <summary>True while the server is asked whether it is time for other missions.</summary>
    public bool isReadySurviorQuestRefreshNeting;

    private Countdown RefreshCountdown =>
        field ??= new(surviorQuestRefreshTimeLbl, "{0} 后刷新任务", over: "00:00:00");

    private void TickDispatch()
    {
        checkSurviorQuestOverTime(reply: null);
        checkSurviorQuestRefreshTime();
    }

    /// <summary>Ends the missions whose time is up, but only while the player looks at the board.</summary>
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
        // The window of the speed-ups belongs to one row. It closes, since that row may now show another mission
        Registry.Hud.CloseSpeedUps(Wait.Dispatch);
        refreshSurviorQuestListView();
    }

    public void surviorQuestRefreshReadyError(GetResultError error)
    {
        isReadySurviorQuestRefreshNeting = false;
        if (MissionWindow.Active)
            ErrorLine.NoConnection();
    }

    /// <summary>Makes the board's first offer, from which the six hours are counted.</summary>
    public void surviorQuestRefreshReadySuccFirst(GetTimeResultData reply)
    {
        ErrorLine.Clear();
        refreshSurviorQuestNow(reply.Time, isFirstEver: true);
        isReadySurviorQuestRefreshNeting = false;
    }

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
