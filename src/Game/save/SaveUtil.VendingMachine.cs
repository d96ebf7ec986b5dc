/*
 * Saves the state of the vending machine event: its id, gift packs, draw rewards and score. Saves
 * without a parameter take their data from Registry.VendingMachineEvent, which must be set before
 * they are called, or they fail on null. clearAutoSellActivityData resets these records together
 * with those of the event's quests, exchange and shop.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    /// <summary>
    /// Resets the saved records but leaves Registry.VendingMachineEvent untouched, so a later save
    /// would write its old contents back unless the event is replaced or reset too.
    /// </summary>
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
        // The score is set to 0 instead of being cleared with the rest, so its record holds a
        // number after a reset.
        Save("autoSell_Score", 0);
    }

    public static string loadAutoSellIdInfo() => Load("autoSell_activity_id_info");

    public static void saveAutoSellIdInfo(string record) => Save("autoSell_activity_id_info", record);

    public static string loadAutoSellLoginGiftAbout() => Load("autoSell_login_giftbag_about");

    public static void saveAutoSellLoginGiftAbout() =>
        Save("autoSell_login_giftbag_about", Gifts(Registry.VendingMachineEvent!.AutoSellLoginGiftListObj));

    public static string loadAutoSellRechargeGiftAbout() => Load("autoSell_recharge_giftbag_about");

    public static void saveAutoSellRechargeGiftAbout() =>
        Save(
            "autoSell_recharge_giftbag_about",
            Packs(Registry.VendingMachineEvent!.AutoSellRechargeGiftListObj)
        );

    /// <summary>The rewards for a number of draws, and which of them were taken.</summary>
    public static string loadAutoSellFeedbackAbout() => Load("autoSell_feedback_about");

    /// <summary>
    /// Writes the reward's key and its taken state joined by '_', with '|' between rewards; a key
    /// containing either sign would break the record apart.
    /// </summary>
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

    public static string loadAutoSellScore() => Load("autoSell_Score");

    public static void saveAutoSellScore() =>
        Save("autoSell_Score", Registry.VendingMachineEvent!.curAutoSellScore);
}
