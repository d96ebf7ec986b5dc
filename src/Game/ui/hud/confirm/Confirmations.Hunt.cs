namespace EmberWilds;

public static partial class Confirmations
{
    /// <summary>Whether this day of the hunt still runs. If not, the player is told so.</summary>
    private static bool IsHuntDay(int day)
    {
        var hunt = Registry.Account.HuntingContest;
        hunt.SettleOrOpen();
        bool goesOn = hunt.isOpen && hunt.DayOfHunt == day;
        if (!goesOn)
            Announce.Toast("活动已结束");
        return goesOn;
    }

    private static void HuntAgain()
    {
        if (Value == 1)
            Registry.Account.HuntingContest.BuyableEntriesOfFirstDay--;
        else
            Registry.Account.HuntingContest.BuyableEntriesOfSecondDay--;
        SaveUtil.saveActivityHuntingData();
        Registry.HuntingContestWindow!.goBattleNow();
    }
}
