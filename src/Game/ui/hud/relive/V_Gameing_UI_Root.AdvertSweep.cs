namespace EmberWilds;

// The day's last try of a special quest is a sweep that an advert or a ticket pays for
public partial class V_Gameing_UI_Root
{
    /// <summary>The advert that pays for a special quest sweep is over.</summary>
    public void activeQuestAdPlayOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, SweepSpecialQuest, failure: " 特殊任务看广告回调异常 = ");

    /// <summary>Takes one of the day's tries.</summary>
    public void SweepSpecialQuest()
    {
        RunSweep(SweepKind.SpecialQuest);
        Registry.Account.SpecialQuestTriesLeft[Registry.ChosenSpecialQuestIdx]--;
        SaveUtil.saveActiveQuestAbout();
        Announce.To(() => Registry.RewardWindows?.RefreshSpecialQuests());
        Registry.Player.NewYearEvent?.CountDeed(NewYearQuestKind.SpecialQuest);
    }
}
