/*
 * Starts the chosen research after asking the server for the time. scienceUpClick keeps the chosen
 * row in its callback, scienceTimeReadySucc passes it on with the server's time, and
 * startScienceWork takes the materials, saves the key and the end, and gives the start rewards.
 * Effects, redraw and notice follow only if the materials were taken.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public void scienceUpClick(SceneObject? btn)
    {
        if (IsResearchRunning)
            ErrorLine.Show("正在研发中，无法同时研发更多科技！", seconds: 2);
        else if (Registry.ChosenScience is { } row)
            _researchStart.Start(now => scienceTimeReadySucc(row, now), TellResearchIsOffline);
    }

    /// <param name="row">The cell that was chosen when the server was asked.</param>
    public void startScienceWork(UI_ScienceItem row, DateTime serverTime)
    {
        // Checked again, because the state can change between the click and the server's answer.
        if (IsResearchRunning || row.State != ResearchState.Ready)
            return;
        var science = row.scienceObj;
        int seconds = ResearchRules.Seconds(science);
        SaveUtil.AllOrNothing(() =>
        {
            // Doubles as the result of the payment: if the materials can't be taken it stays
            // false, and nothing is saved or rewarded.
            IsResearchRunning = ResearchRules.MaterialsFor(science).Take();
            if (!IsResearchRunning)
                return;
            (curWorkScienceJs, curWorkScienceKey) = (row, science.Key);
            SaveUtil.saveWorkScience(curWorkScienceKey, ResearchEnd = serverTime.AddSeconds(seconds));
            RewardResearchStart();
        });
        if (!IsResearchRunning)
        {
            ErrorLine.Show("材料不足", seconds: 3);
            return;
        }
        Announce.Toast("开始研发科技！", seconds: 1);
        Audio_Util.Play("ui_science_start");
        Cheer.Absorb(sciencelevelUpMateriaIconArr, science_info_icon, science_burst);
        row.showWorking();
        RedrawResearch();
        ResearchWait.PlanNotice();
    }

    private void scienceTimeReadySucc(UI_ScienceItem row, DateTime serverTime)
    {
        ErrorLine.Clear();
        startScienceWork(row, serverTime);
    }

    private static void RewardResearchStart()
    {
        var player = Registry.Player;
        player.DailyQuests.CountDeed(DailyQuestKind.StartResearch);
        // Only a desk look that grants speed-ups adds any to the bag.
        if (ResearchRules.DeskLook.SpeedUps is > 0 and var count)
            player.Bag.Gain(new(ItemKey.ResearchSpeedUp, count), PlayerItemListObj.NotInServerLog);
        player.NewServerEvent.CountDeed(EventQuestKind.StartResearch);
    }
}
