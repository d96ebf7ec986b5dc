namespace EmberWilds;

// What the player has paid for: charges, cards, offers, funds and passes
public static partial class SaveUtil
{
    /// <summary>How many purchases there were, for how many yuan, and what counts for month cards.</summary>
    public static string loadChargeAbout() => Saved("charge_about", whenEmpty: "0|0|0|0|0|1|0"); // on day 1

    /// <summary>Saves how many purchases there were and for how many yuan, what counts for each month card, and the last day with its total.</summary>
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

    /// <summary>Until when each month card is open, and what was claimed today.</summary>
    public static string LoadMonthCardInfo() => Saved("month_card_info", whenEmpty: "|||0#0|0|0|0");

    /// <summary>Saves until when each month card is open, and what was claimed today.</summary>
    public static void saveMonthCardInfo()
    {
        var a = Registry.Account;
        string ends = string.Join(
            '|',
            new[] { a.monthCard1EndTime, a.monthCard2EndTime, a.monthCard3EndTime }.Select(ClacUtil.timeToStr)
        );
        Save(
            "month_card_info",
            $"{ends}|{a.monthCardCheckSkipDay}#{a.MonthCardGiftTaken}|{a.curDayMonth1HasGet}|{a.curDayMonth2HasGet}|{a.curDayMonth3HasGet}"
        );
    }

    /// <summary>In a new game each of the six goods in the packs is that of place 1.</summary>
    public static string LoadDayChargeInfo() => Saved("day_charge_info", whenEmpty: "0|0|0|0|0|1#1#1#1#1#1|0");

    /// <summary>Saves what was taken and bought of the offers of the day.</summary>
    public static void saveDayChargeInfo()
    {
        var a = Registry.Account;
        Save(
            "day_charge_info",
            $"{a.DailyDealsDay}|{a.DailyGiftState}|{a.SmallDealState}|{a.MiddleDealState}|{a.LargeDealState}"
                + $"|{string.Join('#', a.DailyDealGoods)}|{a.PrepaidDaysLeft}"
        );
    }

    /// <summary>The packs for a first purchase: their days, and what was taken of them.</summary>
    public static string loadFirstChargeAbout() =>
        Saved("first_charge_about", whenEmpty: "0|0|0|0#0|0|0#0|0|0|0|0|0|0#0|0|0#0");

    /// <summary>Saves the gifts for a first purchase: which day of each pack it is (0 = not bought), and what was taken of it.</summary>
    public static void saveFirstChargeAbout()
    {
        var a = Registry.Account;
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
                Text(a.playerResetDoubleCharge) // 1 once his doublings were given back
            )
        );
    }

    /// <inheritdoc cref="SaveSetSale"/>
    public static string loadEqGroupSellAbout() => Saved("eq_group_sell_about", whenEmpty: "0#0#0#0#0#0");

    /// <summary>The offer of a gear set: what was bought of it, its two sets, when it ends, and the player's levels whose offer has come.</summary>
    public static void SaveSetSale() => saveEqGroupSellAbout();

    public static void saveEqGroupSellAbout()
    {
        var a = Registry.Account;
        Save(
            "eq_group_sell_about",
            $"{a.CheapSetState}#{a.DearSetState}#{a.FirstSetOnSale}#{a.SecondSetOnSale}"
                + $"#{ClacUtil.timeToStr(a.SetSaleEnd)}#{string.Join('|', a.eqGroupSellUseLevelList)}"
        );
    }

    /// <inheritdoc cref="SaveSpecialSale"/>
    public static string loadSpSellAbout() => Saved("sp_sell_about", whenEmpty: "0#0#0");

    /// <summary>The first special sale: its kind, its state, and when it ends.</summary>
    public static void SaveSpecialSale() => saveSpSellAbout();

    public static void saveSpSellAbout() =>
        Save(
            "sp_sell_about",
            Sale(Registry.Account.spSellType, Registry.Account.spSellGetType, Registry.Account.spSellEndTime)
        );

    /// <inheritdoc cref="saveSpSellAbout2"/>
    public static string loadSpSellAbout2() => Saved("sp_sell_about_2", whenEmpty: "0#0#0");

    /// <summary>The second special sale, with the same fields as the first.</summary>
    public static void saveSpSellAbout2() =>
        Save(
            "sp_sell_about_2",
            Sale(
                Registry.Account.spSellType2,
                Registry.Account.spSellGetType2,
                Registry.Account.spSellEndTime2
            )
        );

    private static string Sale(int kind, int state, DateTime end) =>
        $"{kind}#{state}#{ClacUtil.timeToStr(end)}";

    /// <summary>In a new game neither of the two free gifts has come yet, and so both count as taken.</summary>
    public static string loadJoinChargeAbout() =>
        Saved("join_charge_about", whenEmpty: "#0#0#0#0#1#0#1#0#0|0|0|0|0");

    /// <summary>Saves the week of purchases: its end, the days that counted, and what was taken of its gifts and rewards.</summary>
    public static void saveJoinChargeAbout()
    {
        var a = Registry.Account;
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
        Save(
            "join_charge_about",
            $"{ClacUtil.timeToStr(a.PurchaseWeekEnd)}#{string.Join('#', numbers)}#{string.Join('|', a.PurchaseDaysTaken)}"
        );
    }

    /// <summary>The passes that run out.</summary>
    public static string loadTimePassAbout() => Saved("Time_Pass_About", whenEmpty: "0|0|0|0|0#0|0|0|0|0");

    /// <summary>Saves the passes that run out.</summary>
    public static void saveTimePassAbout() =>
        Save("Time_Pass_About", string.Join('#', Registry.Account.timePasses.Select(p => p.Written())));

    private static string LoadFund(int number) => Saved(FundKey(number), GrowthFund.Fresh(number));

    public static void SaveFund(int number) =>
        Save(FundKey(number), Registry.Account.growthFunds[number - 1].Written());

    private static string FundKey(int number) => number == 1 ? "Ji_Jin_About" : $"Ji_Jin_About_{number}";

    /// <summary>Growth fund 1; the others have their numbers in their names.</summary>
    public static string loadJiJinAbout() => LoadFund(1);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout2() => LoadFund(2);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout3() => LoadFund(3);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout4() => LoadFund(4);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout5() => LoadFund(5);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout6() => LoadFund(6);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout7() => LoadFund(7);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout8() => LoadFund(8);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout9() => LoadFund(9);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout10() => LoadFund(10);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout11() => LoadFund(11);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout12() => LoadFund(12);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static string loadJiJinAbout13() => LoadFund(13);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static void saveJiJinAbout() => SaveFund(1);

    /// <inheritdoc cref="loadJiJinAbout"/>
    public static void saveJiJinAbout2() => SaveFund(2);

    public static void saveJiJinAbout3() => SaveFund(3);

    public static void saveJiJinAbout4() => SaveFund(4);

    public static void saveJiJinAbout5() => SaveFund(5);

    public static void saveJiJinAbout6() => SaveFund(6);

    public static void saveJiJinAbout7() => SaveFund(7);

    public static void saveJiJinAbout8() => SaveFund(8);

    public static void saveJiJinAbout9() => SaveFund(9);

    public static void saveJiJinAbout10() => SaveFund(10);

    public static void saveJiJinAbout11() => SaveFund(11);

    public static void saveJiJinAbout12() => SaveFund(12);

    public static void saveJiJinAbout13() => SaveFund(13);

    /// <summary>For each reward of the own zone's power ranking: "1" once it was taken.</summary>
    public static string[] loadPowerQuest1() => Claims("load_Power_Quest_1");

    /// <summary>For each reward of the power ranking of all zones: "1" once it was taken.</summary>
    public static string[] loadPowerQuest2() => Claims("load_Power_Quest_2");

    /// <inheritdoc cref="loadPowerQuest1"/>
    public static void savePowerQuest1() =>
        Save(
            "load_Power_Quest_1",
            string.Join('|', Registry.Account.OwnZonePowerQuests.Select(q => q.RewardTaken))
        );

    /// <inheritdoc cref="loadPowerQuest2"/>
    public static void savePowerQuest2() =>
        Save(
            "load_Power_Quest_2",
            string.Join('|', Registry.Account.AllZonesPowerQuests.Select(q => q.RewardTaken))
        );

    private static string[] Claims(string key) => Load(key) is { Length: > 0 } saved ? saved.Split('|') : [];

    /// <summary>Which free gifts of the power quests were taken today.</summary>
    public static string LoadPowerQuestFreeInfo() => Saved("power_quest_free_info", whenEmpty: "0|0|0|0|0|0");

    /// <summary>Saves which free gifts of the power quests were taken today.</summary>
    public static void savePowerQuestFreeInfo() =>
        Save(
            "power_quest_free_info",
            Row(Registry.Account.OwnZonePowerGiftTaken, Registry.Account.AllZonesPowerGiftTaken)
                + SpareFields(5)
        );
}
