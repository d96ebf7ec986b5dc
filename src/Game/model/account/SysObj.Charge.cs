namespace EmberWilds;

// Charge bookkeeping, month cards and daily offers
public partial class SysObj
{
    public int playerChargeCount, playerChargeNum, playerChargeNumForMonth1, playerChargeNumForMonth2, playerChargeNumForMonth3;

    /// <summary>Total of one day, and the day that it belongs to.</summary>
    public int playerChargeCurDay, playerChargeCurDayNum;

    /// <summary>Last day of each card; the least time = not open.</summary>
    public DateTime monthCard1EndTime, monthCard2EndTime, monthCard3EndTime;
    public int monthCardCheckSkipDay;

    // Claims of the day: "0" open, "1" taken; for the three daily offers also "-1": paid for and waiting
    public string curDayMonthFreeHasGet = "0", curDayMonth1HasGet = "0", curDayMonth2HasGet = "0", curDayMonth3HasGet = "0";
    public int dayChargeCheckSkipDay;
    public string dayChargeFreeHasGet = "0", dayCharge1HasGet = "0", dayCharge2HasGet = "0", dayCharge3HasGet = "0";

    /// <summary>Six places in the table of daily goods.</summary>
    public List<int> dayChargeRewardKeyArr = [];
    public int dayChargeDay7LastDay;

    public string[] day_charge_item_key_arr =
        ["other90", "other33", "other20", "material12", "other96", "hp3", "other85", "other81", "other82", "other91", "other92", "rock1_0_4"];
    public int[] day_charge_item_key_count = [10, 5, 1, 6, 1, 6, 1, 12, 2, 10, 1, 1];
}
