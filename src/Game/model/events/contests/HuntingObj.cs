/*
 * Holds the player's state in the two-day hunt: the day, the entries left for each day and the
 * best kill count of each. The constructor restores it from the save, and the base class opens
 * today's contest, resetting entries and scores if its id differs from the saved one. While the
 * contest is open, a free entry that is taken and a run that beats the day's best are saved, and
 * the run also goes to the server's ranking.
 */
namespace EmberWilds;

/// <summary>The hunting contest of two days: a few entries a day into its map, and three rankings.</summary>
public partial class HuntingObj : RankedContest
{
    public const int FreeEntries = 1,
        BuyableEntries = 3;

    public int openDayIdx;

    public ref int DayOfHunt => ref openDayIdx;

    public int day1LastCount,
        day2LastCount;

    public ref int FreeEntriesOfFirstDay => ref day1LastCount;

    public ref int FreeEntriesOfSecondDay => ref day2LastCount;

    public int day1BuyLastCount,
        day2BuyLastCount;

    public ref int BuyableEntriesOfFirstDay => ref day1BuyLastCount;

    public ref int BuyableEntriesOfSecondDay => ref day2BuyLastCount;

    public int day_1_score,
        day_2_score;

    /// <summary>
    /// Yields a reference, so that assigning to it changes the field of the current day. A day
    /// other than 1 leads to the second day's field.
    /// </summary>
    private ref int FreeToday => ref DayOfHunt == 1 ? ref FreeEntriesOfFirstDay : ref FreeEntriesOfSecondDay;

    public int FreeEntriesLeft => isOpen ? FreeToday : 0;

    public int BuyableEntriesLeft =>
        !isOpen ? 0
        : DayOfHunt == 1 ? BuyableEntriesOfFirstDay
        : BuyableEntriesOfSecondDay;

    public int BestToday => DayOfHunt == 1 ? day_1_score : day_2_score;

    public HuntingObj()
    {
        // The positions are the save's format and must match the order in which it is written: id,
        // free and buyable entries of day one, the same for day two, kind, two scores, settled
        // contests.
        var saved = new SavedRecord("hunting", SaveUtil.loadActivityHuntingData());
        ContestId = saved.Amount(0);
        (FreeEntriesOfFirstDay, BuyableEntriesOfFirstDay) = (saved.Amount(1), saved.Amount(2));
        (FreeEntriesOfSecondDay, BuyableEntriesOfSecondDay) = (saved.Amount(3), saved.Amount(4));
        (ContestKind, day_1_score, day_2_score) = (saved.Amount(5), saved.Amount(6), saved.Amount(7));
        ReadSettled(saved.Text(8));
    }

    protected override ContestCalendar.Contest? Today => ContestCalendar.Hunting(Registry.RegionDay);

    /// <param name="day">A day of the hunt, from 1.</param>
    public bool IsDay(int day) => Registry.AreContestsOpen && Today?.Day == day;

    protected override void Open(ContestCalendar.Contest contest)
    {
        // Set before the base call, which returns early for a contest that is already known; the
        // day would otherwise stay at its old value.
        DayOfHunt = contest.Day;
        base.Open(contest);
    }

    protected override void ForgetResults()
    {
        // Runs before the base class stores the new id and saves, so the fresh entries and the id
        // reach the save together.
        FreeEntriesOfFirstDay = FreeEntriesOfSecondDay = FreeEntries;
        BuyableEntriesOfFirstDay = BuyableEntriesOfSecondDay = BuyableEntries;
        day_1_score = day_2_score = 0;
    }

    protected override void Save() => SaveUtil.saveActivityHuntingData();

    /// <summary>
    /// The reply comes back through sendRewardNow, which settles the contest and then checks again
    /// whether one can open.
    /// </summary>
    protected override void AskServer(int id) =>
        MyHttpUtil.getHuntingActivityData(sendRewardNow, errorCallback, id);

    /// <summary>Does nothing.</summary>
    public void errorCallback() { }

    protected override void ShowButton() => Registry.HuntingContestWindow?.checkShowBtn();

    public int getNextType() => ContestCalendar.NextHunting(Registry.RegionDay);

    public string getNextTypeStr() =>
        getNextType() switch
        {
            HuntingStyle.Melee => "近战",
            HuntingStyle.Guns => "枪械",
            _ => "狩猎",
        };

    public bool TakeFreeEntry()
    {
        if (FreeEntriesLeft < 1)
            return false;
        FreeToday = 0;
        SaveUtil.saveActivityHuntingData();
        return true;
    }

    public void CountRun(int kills)
    {
        // Only a strictly better run counts: with a best of 30, another 30 is dropped, while 31 is
        // saved and sent. The day test below matters because this choice would treat day 0 as the
        // second day.
        ref int best = ref DayOfHunt == 1 ? ref day_1_score : ref day_2_score;
        if (!isOpen || DayOfHunt is not (1 or 2) || kills <= best)
            return;
        best = kills;
        SaveUtil.saveActivityHuntingData();
        MyHttpUtil.updateHuntingRank(kills);
    }
}
