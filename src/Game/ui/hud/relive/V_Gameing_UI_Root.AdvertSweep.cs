namespace EmberWilds;

// The day's last try of a special quest, which is a sweep paid for with an advert or a ticket
public partial class V_Gameing_UI_Root
{
    public void activeQuestAdPlayOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, SweepSpecialQuest, failure: " 特殊任务看广告回调异常 = ");

    public void SweepSpecialQuest()
    {
        RunSweep(SweepKind.SpecialQuest);
        Registry.Account.SpecialQuestTriesLeft[Registry.ChosenSpecialQuestIdx]--;
        SaveUtil.saveActiveQuestAbout();
        Announce.To(() => Registry.RewardWindows?.RefreshSpecialQuests());
        Registry.Player.NewYearEvent?.CountDeed(NewYearQuestKind.SpecialQuest);
    }
}
