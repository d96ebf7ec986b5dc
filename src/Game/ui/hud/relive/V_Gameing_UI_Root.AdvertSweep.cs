namespace EmberWilds;

// The day's last try of a special quest, a sweep that an advert or a ticket pays for
public partial class V_Gameing_UI_Root
{
    /// <summary>Sweeps a special quest if its advert was watched to the end.</summary>
    public void activeQuestAdPlayOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, SweepSpecialQuest, failure: " 特殊任务看广告回调异常 = ");

    /// <summary>Sweeps a special quest, which uses up one of the day's tries.</summary>
    public void SweepSpecialQuest()
    {
        RunSweep(SweepKind.SpecialQuest);
        Registry.Account.SpecialQuestTriesLeft[Registry.ChosenSpecialQuestIdx]--;
        SaveUtil.saveActiveQuestAbout();
        Announce.To(() => Registry.RewardWindows?.RefreshSpecialQuests());
        Registry.Player.NewYearEvent?.CountDeed(NewYearQuestKind.SpecialQuest);
    }
}
