/*
 * Starts a mission by the server's time. The click checks the conditions and asks for the time,
 * and the reply checks them again before startQuestNow, since people, board and row may have
 * changed meanwhile.
 */
namespace EmberWilds;

public partial class UI_SurviorQuestItem
{
    /// <summary>True while the start waits for the server's time.</summary>
    public bool isStartQuestReadyNeting;

    public void startQuestBtnClick(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!DemandPeople())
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
        // The replies carry the mission that was clicked, because the row may show another by the
        // time they arrive.
        var mission = Mission;
        MyHttpUtil.getServerTime(
            reply => startSurviorQuestTimeReadySucc(mission, reply),
            _ => startSurviorQuestTimeReadyError(mission)
        );
    }

    /// <summary>Sends the survivors on the mission.</summary>
    private void startSurviorQuestTimeReadySucc(SurviorQuestObj mission, GetTimeResultData reply)
    {
        // init has already reset the flag for the row's new mission, so a reply for the old one
        // must leave it alone.
        if (mission != surviorQuestObj)
            return;
        isStartQuestReadyNeting = false;
        ErrorLine.Clear();
        bool isOffered =
            mission.State == SurviorQuestObj.Offered
            && Registry.Player.SurvivorMissions.Missions.Contains(mission);
        if (isOffered && DemandPeople())
            startQuestNow(reply.Time);
    }

    private void startSurviorQuestTimeReadyError(SurviorQuestObj mission)
    {
        if (mission == surviorQuestObj)
            isStartQuestReadyNeting = false;
        ErrorLine.Show("连接失败，请稍后再试。");
    }
}
