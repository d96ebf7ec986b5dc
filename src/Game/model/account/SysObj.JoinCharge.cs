namespace EmberWilds;

// Charging on several days of a week
public partial class SysObj
{
    private const int RewardedDays = 5;

    /// <summary>When the week ends; DateTime.MinValue until the first one is set.</summary>
    public DateTime joinChargeEndTime;

    /// <inheritdoc cref="joinChargeEndTime"/>
    public ref DateTime PurchaseWeekEnd => ref joinChargeEndTime;

    /// <summary>The last day that counted.</summary>
    public int joinChargeEnoughDayCur;

    /// <summary>The player's day that <see cref="DaysOfEnoughSpending"/> counted last.</summary>
    public ref int LastDayOfEnoughSpending => ref joinChargeEnoughDayCur;

    /// <summary>Whether the last day that counted is today.</summary>
    public int joinChargeEnoughDayCurFire;

    /// <summary>1 if today is one of <see cref="DaysOfEnoughSpending"/>.</summary>
    public ref int TodayHasEnoughSpending => ref joinChargeEnoughDayCurFire;

    /// <summary>How many days have counted this week.</summary>
    public int joinChargeEnoughDayCount;

    /// <summary>On how many days of this week he has spent enough.</summary>
    public ref int DaysOfEnoughSpending => ref joinChargeEnoughDayCount;

    /// <summary>Two free gifts a day: the last day on which each has come, and 1 once it was taken.</summary>
    public int joinChargeCheckSkipDay1,
        joinChargeFreeHasGet1,
        joinChargeCheckSkipDay2,
        joinChargeFreeHasGet2;

    /// <summary>1 once today's first free gift beside the week of purchases was taken.</summary>
    public ref int FirstDailyGiftTaken => ref joinChargeFreeHasGet1;

    /// <summary>1 once today's second one was taken.</summary>
    public ref int SecondDailyGiftTaken => ref joinChargeFreeHasGet2;

    /// <summary>The player's day on which it opened last, whether it was taken or not.</summary>
    public ref int FirstDailyGiftOpenedOn => ref joinChargeCheckSkipDay1;

    /// <inheritdoc cref="FirstDailyGiftOpenedOn"/>
    public ref int SecondDailyGiftOpenedOn => ref joinChargeCheckSkipDay2;

    /// <summary>1 once the reward for all five days was taken.</summary>
    public int joinChargeLastHasGet;

    /// <summary>1 once the prize for all five days was taken.</summary>
    public ref int PurchaseWeekPrizeTaken => ref joinChargeLastHasGet;

    /// <summary>By counted day: "1" = claimed.</summary>
    public string[] joinCharge5RewardHasGetArr = [];

    /// <summary>"1" once the reward of that day was.</summary>
    public ref string[] PurchaseDaysTaken => ref joinCharge5RewardHasGetArr;

    /// <summary>By counted day.</summary>
    public string[] join_charge_5_day_reward =
    [
        ItemKey.GoldStoneBox,
        ItemKey.GoldPetBox,
        ItemKey.GoldAttackGem,
        ItemKey.OrangeSkinTicket,
        ItemKey.GoldHealthGem,
    ];

    /// <summary>For all five days; another one each week.</summary>
    public string[] join_charge_last_day_reward =
    [
        GradedKey.OfPlayersLevel("ak2", Rarity.Red), // a crossbow
        ItemKey.RedHealthGem,
        ItemKey.RedStoneBox,
        ItemKey.RedAttackGem,
        ItemKey.RedStoneBox,
        ItemKey.RedDefenceGem,
    ];

    // PlayerDay begins with 1: on the last day of a week this is already the end of the next
    private static DateTime EndOfChargeWeek => Registry.PlayerFirstDay.AddDays(Registry.PlayerDay / 7 * 7 + 7);

    public void initJoinChargeAbout()
    {
        var saved = new SavedRecord("charge week", SaveUtil.loadJoinChargeAbout(), separator: '#');
        PurchaseWeekEnd = saved.Time(0, Registry.PlayerFirstDay.AddDays(7));
        LastDayOfEnoughSpending = saved.Amount(1);
        TodayHasEnoughSpending = saved.Amount(2);
        DaysOfEnoughSpending = saved.Amount(3);
        FirstDailyGiftOpenedOn = saved.Amount(4);
        FirstDailyGiftTaken = saved.Amount(5);
        SecondDailyGiftOpenedOn = saved.Amount(6);
        SecondDailyGiftTaken = saved.Amount(7);
        PurchaseWeekPrizeTaken = saved.Amount(8);
        var claims = saved.Group(9);
        PurchaseDaysTaken =
        [
            .. Enumerable.Range(0, RewardedDays).Select(day => claims.Flag(day) ? Noted.Yes : Noted.No),
        ];
        bool isChanged =
            SavedWaits.CutToLatest(ref PurchaseWeekEnd, latest: EndOfChargeWeek)
            | SavedWaits.CutToLatest(ref FirstDailyGiftOpenedOn, latest: Registry.PlayerDay)
            | SavedWaits.CutToLatest(ref SecondDailyGiftOpenedOn, latest: Registry.PlayerDay);
        if (isChanged)
            SaveUtil.saveJoinChargeAbout();
    }

    /// <summary>Ends a week that is over: what was earned and not claimed goes into the bag.</summary>
    public void checkJoinChargeRefresh()
    {
        if (Registry.LastServerTime < PurchaseWeekEnd)
            return;
        HandOverForgottenRewards();

        PurchaseWeekPrizeTaken = DaysOfEnoughSpending = TodayHasEnoughSpending = LastDayOfEnoughSpending = 0;
        PurchaseWeekEnd = EndOfChargeWeek;
        Array.Fill(PurchaseDaysTaken, Noted.No);
        SaveUtil.saveJoinChargeAbout();
    }

    /// <inheritdoc cref="checkJoinChargeRefresh"/>
    public void EndFinishedPurchaseWeek() => checkJoinChargeRefresh();

    private void HandOverForgottenRewards()
    {
        for (int day = 0; day < RewardedDays; day++)
        {
            if (day < DaysOfEnoughSpending && PurchaseDaysTaken[day] == Noted.No)
                HandOver(join_charge_5_day_reward[day], "连充有奖漏领补发");
        }
        int lastDay = (PurchaseWeekEnd.Date - Registry.PlayerFirstDay).Days;
        if (DaysOfEnoughSpending >= RewardedDays && PurchaseWeekPrizeTaken == 0)
            HandOver(join_charge_last_day_reward[ChargeWeek.RewardAt(lastDay)], "连充有奖漏领补发最终奖");
    }

    private static void HandOver(string key, string sourceInServerLog) =>
        Registry.Player.Bag.Gain(new CollectObj(key, 1), sourceInServerLog);
}

/// <summary>Which final reward a charge week pays.</summary>
public static class ChargeWeek
{
    private const int Rewards = 6,
        WeeksInOrder = 6,
        RewardOfTwelfthWeek = 2; // and of the 18th, the 24th and so on

    /// <summary>In the week of that day. From the seventh on the rewards come round again, but the 12th, the 18th and so on have the third in place of the sixth.</summary>
    /// <param name="dayOfAccount">1 on the day of registration.</param>
    public static int RewardAt(int dayOfAccount)
    {
        int week = (dayOfAccount + 6) / 7;
        if (week > WeeksInOrder)
            week %= Rewards;
        return week == 0 ? RewardOfTwelfthWeek : week - 1;
    }
}
