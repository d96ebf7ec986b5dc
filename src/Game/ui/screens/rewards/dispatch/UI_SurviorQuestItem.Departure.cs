namespace EmberWilds;

public partial class UI_SurviorQuestItem
{
    /// <summary>
    /// The id of the notification that the device shows when a mission is over. A new notification with the same id
    /// replaces the last one.
    /// </summary>
    private const int NoticeId = 2;

    private bool AreEnoughPeople => Registry.Account.FreeSurvivors >= Mission.SurvivorsNeeded;

    private bool DemandPeople()
    {
        if (AreEnoughPeople)
            return true;
        Announce.Toast("任务所需幸存者数量不足！", seconds: 3);
        return false;
    }

    public void startQuestNow(DateTime serverTime)
    {
        var player = Registry.Player;
        Mission.startNow(serverTime);
        player.SurvivorMissions.updateShowSurviorQuestList();
        Registry.Account.CountFreeSurvivors();
        Registry.RewardWindows.updateSurviorFreePeople();
        updateInfo();
        if (Registry.ChosenMissionRow == this)
            Registry.RewardWindows.showSurviorQuestInfo(this);
        Announce.Toast(LangUtil.getStr("{0}名幸存者前往执行任务！", $"{Mission.SurvivorsNeeded}"), seconds: 3);
        Audio_Util.Play("ui_science_start");
        Mission.checkOverTime(settlesOverdue: true, answer: null);
        player.DailyQuests.CountDeed(DailyQuestKind.SendSurvivors);
        player.Achievements.check_Achieve_survior_quest_count();
        player.NewServerEvent?.CountDeed(EventQuestKind.SendSurvivors);
        player.ThemeDays?.CountDeed(EventQuestKind.SendSurvivors);
    }
}
