namespace EmberWilds;

// Plain names for what was paid, and what came with it
public partial class SysObj
{
    /// <summary>All that he has ever paid.</summary>
    public ref int YuanPaid => ref playerChargeNum;

    /// <summary>On how many days of this week he has spent enough.</summary>
    public ref int DaysOfEnoughSpending => ref joinChargeEnoughDayCount;

    /// <summary>The player's day that <see cref="DaysOfEnoughSpending"/> counted last.</summary>
    public ref int LastDayOfEnoughSpending => ref joinChargeEnoughDayCur;

    /// <summary>1 if today is one of <see cref="DaysOfEnoughSpending"/>.</summary>
    public ref int TodayHasEnoughSpending => ref joinChargeEnoughDayCurFire;

    /// <inheritdoc cref="joinChargeEndTime"/>
    public ref DateTime PurchaseWeekEnd => ref joinChargeEndTime;

    /// <summary>"1" once the reward of that day was.</summary>
    public ref string[] PurchaseDaysTaken => ref joinCharge5RewardHasGetArr;

    /// <summary><see cref="Noted.Yes"/> once today's was. Everybody gets it, also without a card.</summary>
    public ref string MonthCardGiftTaken => ref curDayMonthFreeHasGet;

    /// <summary>1 once today's was.</summary>
    public ref int OwnZonePowerGiftTaken => ref curDayPowerQuestFreeHasGet1;

    /// <summary>1 once today's was.</summary>
    public ref int AllZonesPowerGiftTaken => ref curDayPowerQuestFreeHasGet2;

    /// <summary>Gold for his place in the power ranking of his own zone.</summary>
    public ref List<PowerQuestObj> OwnZonePowerQuests => ref powerQuestsList1;

    /// <summary>Gold for his place in the power ranking of all zones.</summary>
    public ref List<PowerQuestObj> AllZonesPowerQuests => ref powerQuestsList2;

    /// <summary>The days since the pack for 9 yuan was bought, from 1; 0 = never.</summary>
    public ref int DaysWithSecondPack => ref playerHasBuyFirstCharge_2;

    /// <summary>1 once today's first free gift beside the week of purchases was taken.</summary>
    public ref int FirstDailyGiftTaken => ref joinChargeFreeHasGet1;

    /// <summary>1 once today's second one was taken.</summary>
    public ref int SecondDailyGiftTaken => ref joinChargeFreeHasGet2;

    /// <summary>1 once the prize for all five days was taken.</summary>
    public ref int PurchaseWeekPrizeTaken => ref joinChargeLastHasGet;

    /// <summary>The player's day to which <see cref="YuanOfSpendingDay"/> belongs.</summary>
    public ref int SpendingDay => ref playerChargeCurDay;

    /// <inheritdoc cref="playerChargeCurDayNum"/>
    public ref int YuanOfSpendingDay => ref playerChargeCurDayNum;

    /// <summary>The player's day on which it opened last, whether it was taken or not.</summary>
    public ref int FirstDailyGiftOpenedOn => ref joinChargeCheckSkipDay1;

    /// <inheritdoc cref="FirstDailyGiftOpenedOn"/>
    public ref int SecondDailyGiftOpenedOn => ref joinChargeCheckSkipDay2;

    /// <inheritdoc cref="checkJoinChargeRefresh"/>
    public void EndFinishedPurchaseWeek() => checkJoinChargeRefresh();
}
