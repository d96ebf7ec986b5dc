namespace EmberWilds;

// The purchase week: rewards for spending enough real money on several days of a week
public partial class SysObj
{
    private const int RewardedDays = 5;

    public DateTime joinChargeEndTime;

    public ref DateTime PurchaseWeekEnd => ref joinChargeEndTime;

    /// <summary>The player's day that <see cref="DaysOfEnoughSpending"/> counted last.</summary>
    public int joinChargeEnoughDayCur;

    /// <inheritdoc cref="joinChargeEnoughDayCur"/>
    public ref int LastDayOfEnoughSpending => ref joinChargeEnoughDayCur;

    public int joinChargeEnoughDayCurFire;

    public ref int TodayHasEnoughSpending => ref joinChargeEnoughDayCurFire;

    public int joinChargeEnoughDayCount;

    public ref int DaysOfEnoughSpending => ref joinChargeEnoughDayCount;

    public int joinChargeCheckSkipDay1,
        joinChargeFreeHasGet1,
        joinChargeCheckSkipDay2,
        joinChargeFreeHasGet2;

    public ref int FirstDailyGiftTaken => ref joinChargeFreeHasGet1;

    public ref int SecondDailyGiftTaken => ref joinChargeFreeHasGet2;

    /// <summary>The player's day on which the gift of 13:00 was last offered.</summary>
    public ref int FirstDailyGiftOpenedOn => ref joinChargeCheckSkipDay1;

    public ref int SecondDailyGiftOpenedOn => ref joinChargeCheckSkipDay2;

    public int joinChargeLastHasGet;

    public ref int PurchaseWeekPrizeTaken => ref joinChargeLastHasGet;

    /// <summary>For each counted day of the purchase week, "1" once its reward was taken.</summary>
    public string[] joinCharge5RewardHasGetArr = [];

    /// <inheritdoc cref="joinCharge5RewardHasGetArr"/>
    public ref string[] PurchaseDaysTaken => ref joinCharge5RewardHasGetArr;

    public string[] join_charge_5_day_reward =
    [
        ItemKey.GoldStoneBox,
        ItemKey.GoldPetBox,
        ItemKey.GoldAttackGem,
        ItemKey.OrangeSkinTicket,
        ItemKey.GoldHealthGem,
    ];

    /// <summary>The prizes for spending enough on five days of a week.</summary>
    public string[] join_charge_last_day_reward =
    [
        GradedKey.OfPlayersLevel("ak2", Rarity.Red), // a crossbow
        ItemKey.RedHealthGem,
        ItemKey.RedStoneBox,
        ItemKey.RedAttackGem,
        ItemKey.RedStoneBox,
        ItemKey.RedDefenceGem,
    ];

    // PlayerDay counts from 1, so on day 7 this is already the end of the second week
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

    /// <summary>
    /// Begins a new purchase week once the last one has ended. Rewards that the player didn't claim go into his bag.
    /// </summary>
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

/// <summary>Chooses the prize for spending enough on five days of a purchase week.</summary>
public static class ChargeWeek
{
    private const int Rewards = 6,
        WeeksInOrder = 6,
        RewardOfTwelfthWeek = 2; // this also holds for the 18th week, the 24th and so on

    /// <param name="dayOfAccount">1 on the day of registration.</param>
    public static int RewardAt(int dayOfAccount)
    {
        int week = (dayOfAccount + 6) / 7;
        if (week > WeeksInOrder)
            week %= Rewards;
        return week == 0 ? RewardOfTwelfthWeek : week - 1;
    }
}
