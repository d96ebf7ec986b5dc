/*
 * Keeps the state of the holiday event in eight records: its id, login gifts, paid packs, charge
 * rewards, quests, offers, score and last shop refresh. Small formatters turn the event's lists
 * into entries that begin with a key or number, so entries can be matched by it and not by
 * position. Saves that read Registry.HolidayEvent need it to be set, and throw if it is null.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private static string Gifts(IEnumerable<LoginGift> gifts) =>
        string.Join('|', gifts.Select(gift => $"{gift.data.key}_{gift.hasGet}_{gift.canGet}"));

    private static string Packs(IEnumerable<PaidPack> packs) =>
        string.Join('|', packs.Select(pack => $"{pack.data.key}_{pack.CountedPurchases}_{pack.TakenGifts}"));

    /// <summary>
    /// Puts the quest's number before the shared progress text: number 7 with progress 3 and
    /// RewardTaken 0 becomes "7_3_0".
    /// </summary>
    private static string Quests(IEnumerable<ServerEventQuest> quests) =>
        string.Join('|', quests.Select(quest => $"{quest.Record.num}_{Progress(quest)}"));

    private static string Offers(IEnumerable<ExchangeOffer> offers) =>
        string.Join('|', offers.Select(offer => $"{offer.data.key},{offer.get_times}"));

    /// <summary>
    /// Empties all eight holiday records together, so that nothing of one event is read as progress
    /// in the next. A new holiday record belongs in this list too.
    /// </summary>
    public static void clearHolidayActivityData() =>
        Clear(
            "Holiday_cur_id_info",
            "Holiday_login_giftbag_about",
            "Holiday_recharge_giftbag_about",
            "Holiday_accumulate_about",
            "Holiday_quest_about",
            "holiday_change_item_list",
            "Holiday_cur_candy_charge_data",
            "holiday_shop_or_change_Refresh_Time"
        );

    public static string loadHolidayIdInfo() => Load("Holiday_cur_id_info");

    public static void saveHolidayIdInfo(string record) => Save("Holiday_cur_id_info", record);

    public static string loadHolidayLoginGiftAbout() => Load("Holiday_login_giftbag_about");

    public static void saveHolidayLoginGiftAbout() =>
        Save("Holiday_login_giftbag_about", Gifts(Registry.HolidayEvent!.holidayLoginGiftListObj));

    public static string loadHolidayRechargeGiftAbout() => Load("Holiday_recharge_giftbag_about");

    public static void saveHolidayRechargeGiftAbout() =>
        Save("Holiday_recharge_giftbag_about", Packs(Registry.HolidayEvent!.holidayRechargeGiftListObj));

    public static string loadHolidayAccumulateAbout() => Load("Holiday_accumulate_about");

    /// <summary>
    /// Here canGet is the second field, while in Gifts it is the third, so the two records can't be
    /// read with the same field order.
    /// </summary>
    public static void saveHolidayAccumulateAbout() =>
        Save(
            "Holiday_accumulate_about",
            string.Join(
                '|',
                Registry.HolidayEvent!.holidayTotalChargeObj.Select(gift =>
                    $"{gift.data.key}_{gift.canGet}_{gift.RewardTaken}"
                )
            )
        );

    public static string loadHolidayQuestAbout() => Load("Holiday_quest_about");

    public static void saveHolidayQuestAbout() =>
        Save("Holiday_quest_about", Quests(Registry.HolidayEvent!.holidayQuestListObj));

    /// <summary>How often each offer of the holiday's shop and of its exchange was taken.</summary>
    public static string loadHolidayChangeAbout() => Load("holiday_change_item_list");

    /// <summary>
    /// Shop offers come first, each followed by a bar, and the exchange offers continue the same
    /// list: shop offer a taken once and exchange offer b taken twice give "a,1|b,2". Without
    /// exchange offers the record ends in a bar.
    /// </summary>
    public static void saveHolidayChangeItemList() =>
        Save(
            "holiday_change_item_list",
            string.Concat(
                Registry.HolidayEvent!.holidayShopChangeListObj.Select(offer =>
                    $"{offer.data.key},{offer.get_times}|"
                )
            ) + Offers(Registry.HolidayEvent!.holidayExChangeListObj)
        );

    /// <summary>
    /// Shop and exchange offers share this record, and an entry doesn't tell which it is, so keys
    /// have to differ between the two.
    /// </summary>
    public static int getHolidayChange(string key) => TimesTaken("holiday_change_item_list", key);

    public static string loadHolidayCandyChargeData() => Load("Holiday_cur_candy_charge_data");

    /// <summary>
    /// While the event is closed nothing is written, so a record that was cleared stays empty.
    /// </summary>
    public static void saveHolidayCandyChargeData()
    {
        if (Registry.HolidayEvent!.IsOpen)
            Save(
                "Holiday_cur_candy_charge_data",
                $"{Registry.HolidayEvent!.CandyScore}_{Registry.HolidayEvent!.YuanPaid}"
            );
    }

    public static string loadHolidayShopOrChangeRefreshTime() => Load("holiday_shop_or_change_Refresh_Time");

    public static void saveHolidayShopOrChangeRefreshTime(string lastRefresh) =>
        Save("holiday_shop_or_change_Refresh_Time", lastRefresh);
}
