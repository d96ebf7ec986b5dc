namespace EmberWilds;

// The events that the server sets up. Each keeps the id of the event that its records belong to; a new one begins with empty records.
public static partial class SaveUtil
{
    private static string Gifts(IEnumerable<LoginGift> gifts) =>
        string.Join('|', gifts.Select(gift => $"{gift.data.key}_{gift.hasGet}_{gift.canGet}"));

    private static string Packs(IEnumerable<PaidPack> packs) =>
        string.Join('|', packs.Select(pack => $"{pack.data.key}_{pack.CountedPurchases}_{pack.TakenGifts}"));

    private static string Quests(IEnumerable<ServerEventQuest> quests) =>
        string.Join('|', quests.Select(quest => $"{quest.Record.num}_{Progress(quest)}"));

    private static string Offers(IEnumerable<ExchangeOffer> offers) =>
        string.Join('|', offers.Select(offer => $"{offer.data.key},{offer.get_times}"));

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

    /// <summary>Id of the event that the holiday's records belong to; "" for none.</summary>
    public static string loadHolidayIdInfo() => Load("Holiday_cur_id_info");

    /// <inheritdoc cref="loadHolidayIdInfo"/>
    public static void saveHolidayIdInfo(string record) => Save("Holiday_cur_id_info", record);

    public static string loadHolidayLoginGiftAbout() => Load("Holiday_login_giftbag_about");

    public static void saveHolidayLoginGiftAbout() =>
        Save("Holiday_login_giftbag_about", Gifts(Registry.HolidayEvent!.holidayLoginGiftListObj));

    /// <summary>How often each paid pack of the holiday was bought, and its gift taken.</summary>
    public static string loadHolidayRechargeGiftAbout() => Load("Holiday_recharge_giftbag_about");

    /// <summary>Saves how often each paid pack of the holiday was bought, and how often its gift was taken.</summary>
    public static void saveHolidayRechargeGiftAbout() =>
        Save("Holiday_recharge_giftbag_about", Packs(Registry.HolidayEvent!.holidayRechargeGiftListObj));

    /// <summary>Which rewards for all that was paid during the holiday can be taken, or were.</summary>
    public static string loadHolidayAccumulateAbout() => Load("Holiday_accumulate_about");

    /// <summary>Saves which rewards for all that was paid during the holiday can be taken, and which were.</summary>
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

    /// <summary>The offers of the shop, then those of the exchange. Where both have one, the shop's counts.</summary>
    public static string loadHolidayChangeAbout() => Load("holiday_change_item_list");

    /// <inheritdoc cref="loadHolidayChangeAbout"/>
    public static void saveHolidayChangeItemList() =>
        Save(
            "holiday_change_item_list",
            string.Concat(
                Registry.HolidayEvent!.holidayShopChangeListObj.Select(offer =>
                    $"{offer.data.key},{offer.get_times}|"
                )
            ) + Offers(Registry.HolidayEvent!.holidayExChangeListObj)
        );

    public static int getHolidayChange(string key) => TimesTaken("holiday_change_item_list", key);

    /// <summary>Candy gathered and money charged; both rest while the event is closed.</summary>
    public static string loadHolidayCandyChargeData() => Load("Holiday_cur_candy_charge_data");

    /// <inheritdoc cref="loadHolidayCandyChargeData"/>
    public static void saveHolidayCandyChargeData()
    {
        if (Registry.HolidayEvent!.IsOpen)
            Save(
                "Holiday_cur_candy_charge_data",
                $"{Registry.HolidayEvent!.CandyScore}_{Registry.HolidayEvent!.YuanPaid}"
            );
    }

    /// <summary>The last day on which the offers of the holiday were renewed.</summary>
    public static string loadHolidayShopOrChangeRefreshTime() => Load("holiday_shop_or_change_Refresh_Time");

    /// <inheritdoc cref="loadHolidayShopOrChangeRefreshTime"/>
    public static void saveHolidayShopOrChangeRefreshTime(string lastRefresh) =>
        Save("holiday_shop_or_change_Refresh_Time", lastRefresh);

    // Blessing
    private const string FirstBlessings = "3_0_0_0";

    public static void clearBlessingActivityData()
    {
        Clear("blessing_activity_id_info", "blessing_pool_reward_data", "blessing_score_reward_data");
        Save("blessing_activity_draw_data", FirstBlessings);
    }

    /// <summary>Id of the event that the blessing's records belong to; "" for none.</summary>
    public static string loadBlessingIdInfo() => Load("blessing_activity_id_info");

    /// <inheritdoc cref="loadBlessingIdInfo"/>
    public static void saveBlessingIdInfo(string record) => Save("blessing_activity_id_info", record);

    /// <summary>Free draws left, single draws and draws in tens made, and their score.</summary>
    public static string loadBlessingDrawData() => Saved("blessing_activity_draw_data", FirstBlessings);

    /// <inheritdoc cref="loadBlessingDrawData"/>
    public static void saveBlessingDrawData() =>
        Save(
            "blessing_activity_draw_data",
            $"{Registry.BlessingEvent!.freeDrawCount}_{Registry.BlessingEvent!.oneDrawCount}_{Registry.BlessingEvent!.tenDrawCount}_{Registry.BlessingEvent!.curDrawScore}"
        );

    /// <summary>Which rewards for the blessing's score were taken.</summary>
    public static string loadBlessingScoreRewardData() => Load("blessing_score_reward_data");

    /// <summary>Saves which rewards for the blessing's score were taken.</summary>
    public static void saveBlessingScoreRewardData() =>
        Save(
            "blessing_score_reward_data",
            string.Join(
                '|',
                Registry.BlessingEvent!.listBlessingScoreReward.Select(reward =>
                    $"{reward.Record.key}_{reward.RewardTaken}"
                )
            )
        );

    /// <summary>How often each rare thing of the blessing was won.</summary>
    public static string loadBlessingPoolRewardData() => Load("blessing_pool_reward_data");

    /// <summary>Saves how often each rare thing of the blessing was won.</summary>
    public static void saveBlessingPoolRewardData() =>
        Save(
            "blessing_pool_reward_data",
            string.Join(
                '|',
                Registry.BlessingEvent!.listBlessingPoolReward.Select(reward =>
                    $"{reward.Record.key}_{reward.hasGetNumber}"
                )
            )
        );

    /// <summary>Forgets all that he has done in the event of the vending machine.</summary>
    public static void clearAutoSellActivityData()
    {
        Clear(
            "autoSell_activity_id_info",
            "autoSell_login_giftbag_about",
            "autoSell_recharge_giftbag_about",
            "autoSell_feedback_about",
            "autoSell_quest_about",
            "autoSell_change_item_list",
            "autoSell_shop_item_list",
            "autoSell_shop_or_change_Refresh_Time",
            "autoSell_drawmachine_Time"
        );
        Save("autoSell_Score", 0);
    }

    /// <summary>Id of the event that the vending machine's records belong to; "" for none.</summary>
    public static string loadAutoSellIdInfo() => Load("autoSell_activity_id_info");

    /// <inheritdoc cref="loadAutoSellIdInfo"/>
    public static void saveAutoSellIdInfo(string record) => Save("autoSell_activity_id_info", record);

    /// <summary>Which gifts for logging in, in the event of the vending machine, were taken.</summary>
    public static string loadAutoSellLoginGiftAbout() => Load("autoSell_login_giftbag_about");

    /// <inheritdoc cref="loadAutoSellLoginGiftAbout"/>
    public static void saveAutoSellLoginGiftAbout() =>
        Save("autoSell_login_giftbag_about", Gifts(Registry.VendingMachineEvent!.AutoSellLoginGiftListObj));

    /// <summary>How often each paid pack of the vending machine was bought, and its gift taken.</summary>
    public static string loadAutoSellRechargeGiftAbout() => Load("autoSell_recharge_giftbag_about");

    /// <summary>Saves how often each paid pack of the vending machine was bought, and how often its gift was taken.</summary>
    public static void saveAutoSellRechargeGiftAbout() =>
        Save(
            "autoSell_recharge_giftbag_about",
            Packs(Registry.VendingMachineEvent!.AutoSellRechargeGiftListObj)
        );

    /// <summary>The rebates for draws, and which of them were taken.</summary>
    public static string loadAutoSellFeedbackAbout() => Load("autoSell_feedback_about");

    /// <inheritdoc cref="loadAutoSellFeedbackAbout"/>
    public static void saveAutoSellFeedbackAbout() =>
        Save(
            "autoSell_feedback_about",
            string.Join(
                '|',
                Registry.VendingMachineEvent!.AutoSellFeedbackListObj.Select(reward =>
                    $"{reward.data.key}_{reward.RewardTaken}"
                )
            )
        );

    /// <summary>The quests in the event of the vending machine.</summary>
    public static string loadAutoSellQuestAbout() => Load("autoSell_quest_about");

    /// <inheritdoc cref="loadAutoSellQuestAbout"/>
    public static void saveAutoSellQuestAbout() =>
        Save("autoSell_quest_about", Quests(Registry.VendingMachineEvent!.AutoSellQuestListObj));

    /// <summary>How often each offer of the vending machine's exchange was taken.</summary>
    public static string loadAutoSellChangeAbout() => Load("autoSell_change_item_list");

    /// <inheritdoc cref="loadAutoSellChangeAbout"/>
    public static void saveAutoSellChangeItemList() =>
        Save("autoSell_change_item_list", Offers(Registry.VendingMachineEvent!.AutoSellExChangeListObj));

    public static int getAutoSellChange(string key) => TimesTaken("autoSell_change_item_list", key);

    /// <summary>How often each offer of the vending machine's shop was bought.</summary>
    public static string loadAutoSellShopAbout() => Load("autoSell_shop_item_list");

    /// <inheritdoc cref="loadAutoSellShopAbout"/>
    public static void saveAutoSellShopItemList() =>
        Save("autoSell_shop_item_list", Offers(Registry.VendingMachineEvent!.AutoSellShopListObj));

    /// <summary>The last day on which the offers of the vending machine were renewed.</summary>
    public static string loadAutoSellShopOrChangeRefreshTime() => Load("autoSell_shop_or_change_Refresh_Time");

    /// <inheritdoc cref="loadAutoSellShopOrChangeRefreshTime"/>
    public static void saveAutoSellShopOrChangeRefreshTime(string lastRefresh) =>
        Save("autoSell_shop_or_change_Refresh_Time", lastRefresh);

    /// <summary>Draws that the machine has paid out.</summary>
    public static string loadAutoSellDrawMachineTime() => Load("autoSell_drawmachine_Time");

    /// <inheritdoc cref="loadAutoSellDrawMachineTime"/>
    public static void saveAutoSellDrawMachineTime(string draws) => Save("autoSell_drawmachine_Time", draws);

    /// <summary>His score in the event of the vending machine.</summary>
    public static string loadAutoSellScore() => Load("autoSell_Score");

    /// <inheritdoc cref="loadAutoSellScore"/>
    public static void saveAutoSellScore() =>
        Save("autoSell_Score", Registry.VendingMachineEvent!.curAutoSellScore);

    // The challenge of twenty stages
    private const string ChallengeKey = "activity_update_time_data";

    /// <summary>A new challenge's record has one more than are played; nobody reads it.</summary>
    private const int StagesOfNewRecord = HolidayUpdateListObj.Stages + 1;

    private static string NewChallenge =>
        $"{Registry.StageChallengeId}_{HolidayUpdateListObj.TriesOfDay}_{Registry.StageChallengeEnd}";

    /// <summary>The challenge, the tries left today, and its end in whole seconds.</summary>
    public static string loadActivityUpdateTimeData() => Saved(ChallengeKey, NewChallenge);

    /// <summary>A new challenge of twenty stages begins, with all tries of its first day.</summary>
    public static void clearActivityUpdateTimeData() => Save(ChallengeKey, NewChallenge);

    /// <param name="endsToday">All stages are cleared: the challenge ends with the day.</param>
    public static void saveActivityUpdateTimeData(string triesLeft, bool endsToday = false)
    {
        var saved = new SavedRecord("challenge", loadActivityUpdateTimeData(), separator: '_');
        string end = endsToday
            ? $"{ClacUtil.timeToInt(ClacUtil.NextMidnight(Registry.LastServerTime))}"
            : saved.Text(2);
        Save(ChallengeKey, $"{saved.Text(0)}_{triesLeft}_{end}");
    }

    /// <inheritdoc cref="saveActivityUpdateTimeData"/>
    public static void SaveStageChallengeTries(string triesLeft, bool endsToday = false) =>
        saveActivityUpdateTimeData(triesLeft, endsToday);

    /// <summary>How each of the twenty stages stands.</summary>
    public static string loadActivityUpdateData() =>
        Saved(
            "activity_update_data",
            string.Join('|', Enumerable.Range(1, StagesOfNewRecord).Select(stage => $"{stage},0"))
        );

    /// <inheritdoc cref="loadActivityUpdateData"/>
    public static void saveActivityUpdateData() =>
        Save(
            "activity_update_data",
            string.Join(
                '|',
                Registry.StageChallenge!.updateObjs.Select(stage =>
                    $"{stage.data_key},{stage.challengeStatus}"
                )
            )
        );

    /// <summary>None of the twenty stages is won yet.</summary>
    public static void clearActivityUpdateData() => Clear("activity_update_data");
}
