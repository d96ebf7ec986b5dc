namespace EmberWilds;

// The player sends survivors on the mission, once the server has told the time
public partial class UI_SurviorQuestItem
{
    /// <summary>The start waits for the server's time.</summary>
    public bool isStartQuestReadyNeting;

    /// <summary>The player sends survivors on this mission.</summary>
    public void startQuestBtnClick(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!HasEnoughPeople())
            return;
        if (Registry.RewardWindows.isReadySurviorQuestRefreshNeting)
        {
            Announce.Toast("正在连接", seconds: 3);
            return;
        }
        if (isStartQuestReadyNeting)
            return;
        isStartQuestReadyNeting = true;
        Registry.Hud.showUiLoadingAnim();
        var mission = Mission;
        MyHttpUtil.getServerTime(
            reply => startSurviorQuestTimeReadySucc(mission, reply),
            _ => startSurviorQuestTimeReadyError(mission)
        );
    }

    /// <summary>By now the board may show another mission here, or offer this one no longer.</summary>
    private void startSurviorQuestTimeReadySucc(SurviorQuestObj mission, GetTimeResultData reply)
    {
        if (mission != surviorQuestObj)
            return;
        isStartQuestReadyNeting = false;
        ErrorLine.Clear();
        bool isOffered =
            mission.State == SurviorQuestObj.Offered
            && Registry.Player.SurvivorMissions.Missions.Contains(mission);
        if (isOffered && HasEnoughPeople())
            startQuestNow(reply.Time);
    }

    private void startSurviorQuestTimeReadyError(SurviorQuestObj mission)
    {
        if (mission == surviorQuestObj)
            isStartQuestReadyNeting = false;
        ErrorLine.Show("连接失败，请稍后再试。");
    }
}
