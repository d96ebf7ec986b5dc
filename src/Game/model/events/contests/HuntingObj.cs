namespace EmberWilds;

/// <summary>The hunting contest of two days: a few entries a day into its map, and three rankings.</summary>
public partial class HuntingObj : RankedContest
{
    /// <summary>Of each of the two days.</summary>
    public const int FreeEntries = 1,
        BuyableEntries = 3;

    /// <summary>First or second day.</summary>
    public int openDayIdx;

    /// <summary>1 on the first day, 2 on the second.</summary>
    public ref int DayOfHunt => ref openDayIdx;

    /// <summary>Free entries left.</summary>
    public int day1LastCount,
        day2LastCount;

    /// <inheritdoc cref="day1LastCount"/>
    public ref int FreeEntriesOfFirstDay => ref day1LastCount;

    /// <inheritdoc cref="day2LastCount"/>
    public ref int FreeEntriesOfSecondDay => ref day2LastCount;

    /// <summary>Entries that can still be bought.</summary>
    public int day1BuyLastCount,
        day2BuyLastCount;

    /// <inheritdoc cref="day1BuyLastCount"/>
    public ref int BuyableEntriesOfFirstDay => ref day1BuyLastCount;

    /// <inheritdoc cref="day2BuyLastCount"/>
    public ref int BuyableEntriesOfSecondDay => ref day2BuyLastCount;

    /// <summary>The best score of each day.</summary>
    public int day_1_score,
        day_2_score;

    private ref int FreeToday => ref DayOfHunt == 1 ? ref FreeEntriesOfFirstDay : ref FreeEntriesOfSecondDay;

    /// <summary>Of today, while a hunt runs.</summary>
    public int FreeEntriesLeft => isOpen ? FreeToday : 0;

    /// <inheritdoc cref="FreeEntriesLeft"/>
    public int BuyableEntriesLeft =>
        !isOpen ? 0
        : DayOfHunt == 1 ? BuyableEntriesOfFirstDay
        : BuyableEntriesOfSecondDay;

    /// <summary>The kills of today's best run.</summary>
    public int BestToday => DayOfHunt == 1 ? day_1_score : day_2_score;

    public HuntingObj()
    {
        var saved = new SavedRecord("hunting", SaveUtil.loadActivityHuntingData());
        ContestId = saved.Amount(0);
        (FreeEntriesOfFirstDay, BuyableEntriesOfFirstDay) = (saved.Amount(1), saved.Amount(2));
        (FreeEntriesOfSecondDay, BuyableEntriesOfSecondDay) = (saved.Amount(3), saved.Amount(4));
        (ContestKind, day_1_score, day_2_score) = (saved.Amount(5), saved.Amount(6), saved.Amount(7));
        ReadSettled(saved.Text(8));
    }

    protected override ContestCalendar.Contest? Today => ContestCalendar.Hunting(Registry.RegionDay);

    protected override void Open(ContestCalendar.Contest contest)
    {
        DayOfHunt = contest.Day;
        base.Open(contest);
    }

    protected override void ForgetResults()
    {
        FreeEntriesOfFirstDay = FreeEntriesOfSecondDay = FreeEntries;
        BuyableEntriesOfFirstDay = BuyableEntriesOfSecondDay = BuyableEntries;
        day_1_score = day_2_score = 0;
    }

    protected override void Save() => SaveUtil.saveActivityHuntingData();

    protected override void AskServer(int id) =>
        MyHttpUtil.getHuntingActivityData(sendRewardNow, errorCallback, id);

    /// <summary>The next look at the contest asks again.</summary>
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

    /// <summary>False when today's is used up.</summary>
    public bool TakeFreeEntry()
    {
        if (FreeEntriesLeft < 1)
            return false;
        FreeToday = 0;
        SaveUtil.saveActivityHuntingData();
        return true;
    }

    /// <summary>An arena run's kills count if they are the day's best.</summary>
    public void CountRun(int kills)
    {
        ref int best = ref DayOfHunt == 1 ? ref day_1_score : ref day_2_score;
        if (!isOpen || DayOfHunt is not (1 or 2) || kills <= best)
            return;
        best = kills;
        SaveUtil.saveActivityHuntingData();
        MyHttpUtil.updateHuntingRank(kills);
    }
}
