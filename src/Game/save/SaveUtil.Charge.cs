/*
 * Stores what the account has paid for: sums paid, month cards, daily deals, first-purchase packs,
 * purchase rewards and time passes. Savers build their text from Registry.Account, while loaders
 * return raw text and leave the account untouched. Fields have no names, so their order is the
 * format, and each default must keep the order of its saver.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadChargeAbout() => Saved("charge_about", whenEmpty: "0|0|0|0|0|1|0"); // the 1 is SpendingDay

    /// <summary>
    /// Seven numbers in the order of the default above; SpendingDay is the sixth, which is why the
    /// sixth field there starts at 1.
    /// </summary>
    public static void saveChargeAbout() =>
        Save(
            "charge_about",
            Row(
                Registry.Account.playerChargeCount,
                Registry.Account.YuanPaid,
                Registry.Account.playerChargeNumForMonth1,
                Registry.Account.playerChargeNumForMonth2,
                Registry.Account.playerChargeNumForMonth3,
                Registry.Account.SpendingDay,
                Registry.Account.YuanOfSpendingDay
            )
        );

    /// <summary>
    /// The three empty fields at the front are the end times of cards that were never bought.
    /// </summary>
    public static string LoadMonthCardInfo() => Saved("month_card_info", whenEmpty: "|||0#0|0|0|0");

    public static void saveMonthCardInfo()
    {
        var a = Registry.Account;
        // The end times take the first three fields, one for each card in order.
        string ends = string.Join(
            '|',
            new[] { a.monthCard1EndTime, a.monthCard2EndTime, a.monthCard3EndTime }.Select(ClacUtil.timeToStr)
        );
        // The pair joined by '#' counts as one field between bars, so the record splits into
        // seven: three end times, the pair, and a flag for each card.
        Save(
            "month_card_info",
            $"{ends}|{a.monthCardCheckSkipDay}#{a.MonthCardGiftTaken}|{a.curDayMonth1HasGet}|{a.curDayMonth2HasGet}|{a.curDayMonth3HasGet}"
        );
    }

    /// <summary>In a new game all six goods of the daily deals are the same: the one with the index 1.</summary>
    public static string LoadDayChargeInfo() => Saved("day_charge_info", whenEmpty: "0|0|0|0|0|1#1#1#1#1#1|0");

    public static void saveDayChargeInfo()
    {
        var a = Registry.Account;
        // The goods are joined by '#' so that they stay a single field, the sixth, however many
        // there are. PrepaidDaysLeft is then still the seventh.
        Save(
            "day_charge_info",
            $"{a.DailyDealsDay}|{a.DailyGiftState}|{a.SmallDealState}|{a.MiddleDealState}|{a.LargeDealState}"
                + $"|{string.Join('#', a.DailyDealGoods)}|{a.PrepaidDaysLeft}"
        );
    }

    /// <summary>
    /// The default has five groups and ends with the spare one. The sixth, for
    /// playerResetDoubleCharge, is in the text only once saveFirstChargeAbout has written it.
    /// </summary>
    public static string loadFirstChargeAbout() =>
        Saved("first_charge_about", whenEmpty: "0|0|0|0#0|0|0#0|0|0|0|0|0|0#0|0|0#0");

    public static void saveFirstChargeAbout()
    {
        var a = Registry.Account;
        // Groups are parted by '#' and their fields by bars. The spare group holds the fifth
        // place, so that the last value stays in the sixth.
        Save(
            "first_charge_about",
            string.Join(
                '#',
                Row(
                    a.DaysWithPetPack,
                    a.playerPetFirstChargeGet1,
                    a.playerPetFirstChargeGet2,
                    a.playerPetFirstChargeGet3
                ),
                Row(a.DaysWithSwordPack, a.playerFirstChargeGet1, a.playerFirstChargeGet2),
                string.Join('|', a.DoublingUsed),
                Row(a.DaysWithSecondPack, a.playerFirstChargeGet1_2, a.playerFirstChargeGet2_2),
                Noted.None, // a spare group
                Text(a.playerResetDoubleCharge) // 1 once the doubled bonus of every price has been renewed
            )
        );
    }

    /// <summary>In a new game, the day's two free gifts count as taken until they are first offered.</summary>
    public static string loadJoinChargeAbout() =>
        Saved("join_charge_about", whenEmpty: "#0#0#0#0#1#0#1#0#0|0|0|0|0");

    public static void saveJoinChargeAbout()
    {
        var a = Registry.Account;
        // The order matches the default, where the fifth and seventh numbers, the two gift-taken
        // flags, are 1.
        int[] numbers =
        [
            a.LastDayOfEnoughSpending,
            a.TodayHasEnoughSpending,
            a.DaysOfEnoughSpending,
            a.FirstDailyGiftOpenedOn,
            a.FirstDailyGiftTaken,
            a.SecondDailyGiftOpenedOn,
            a.SecondDailyGiftTaken,
            a.PurchaseWeekPrizeTaken,
        ];
        // The end of the week comes first and is empty in a new game. With the eight numbers and
        // the list of days taken, the record has ten groups.
        Save(
            "join_charge_about",
            $"{ClacUtil.timeToStr(a.PurchaseWeekEnd)}#{string.Join('#', numbers)}#{string.Join('|', a.PurchaseDaysTaken)}"
        );
    }

    public static string loadTimePassAbout() => Saved("Time_Pass_About", whenEmpty: "0|0|0|0|0#0|0|0|0|0");

    /// <summary>
    /// Each pass writes its own fields, and its place in timePasses is its place in the record. The
    /// default holds two passes of five fields.
    /// </summary>
    public static void saveTimePassAbout() =>
        Save("Time_Pass_About", string.Join('#', Registry.Account.timePasses.Select(p => p.Written())));
}
