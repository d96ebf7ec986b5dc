/*
 * Ends the running research once the server confirms that its time has come.
 * checkScienceWorkOverServerTime asks for the time, scienceTimeOverSucc compares it with
 * ResearchEnd, and scienceWorkOver clears the saved research and raises the science. An answer
 * that comes too early moves ResearchEnd later instead. The rows and the card are redrawn only
 * after the save step.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void checkScienceWorkOverServerTime() =>
        _researchEnd.Ask(scienceTimeOverSucc, TellResearchIsOffline);

    public void scienceWorkOver()
    {
        if (!IsResearchRunning || curWorkScienceJs is not { scienceObj: var science } row)
            return;
        row.hideWorking();
        IsResearchRunning = false;
        Audio_Util.Play("repair_success");
        // Clearing the research and raising the level belong together: one without the other would
        // lose the level or grant it twice.
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.clearWorkScience();
            if (science.curLevel < science.maxLevel)
                RaiseScience(science);
            Registry.Player.Achievements.check_science_point_count();
        });
        foreach (var each in ScienceRows.Rows)
            each.updateInfo();
        RedrawResearch();
        if (ScienceDoor.IsOpen)
            Cheer.Flash(row.science_icon);
    }

    private void scienceTimeOverSucc(DateTime serverTime)
    {
        // The research may have ended while the answer was on its way.
        if (!IsResearchRunning)
            return;
        if (serverTime < ResearchEnd)
        {
            if (ScienceDoor.IsOpen)
                ErrorLine.ClockIsWrong();
            ResearchEnd += ServerJob.Postponement;
            return;
        }
        ErrorLine.Clear();
        Registry.Hud.CloseSpeedUps(Wait.Research);
        scienceWorkOver();
    }

    private static void RaiseScience(ScienceObj science)
    {
        var player = Registry.Player;
        // Raised first, so that all that follows sees the new level: going from 2 to 3, the event
        // and the banner get 3.
        int level = ++science.curLevel;
        player.NewServerEvent.NoteBest(EventQuestKind.ResearchReaches, level);
        science.FindNextCost();
        Registry.Hud.ShowResult(ResultBanner.Science, science.Record.name, $"{level}");
        SaveUtil.SavePlayerScienceList(player.Research.Columns);
        player.ComputeStats();
        if (science.Record.type is ScienceKind.ShelterTime or ScienceKind.ShelterCost)
            Registry.Account.RefreshShelterNeeds();
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.FinishResearch);
    }
}
