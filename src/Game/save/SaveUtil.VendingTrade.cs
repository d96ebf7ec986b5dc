/*
 * Saves the trading side of the vending machine event: quests, exchange offers, shop offers, the
 * refresh time and the draws. The list saves need Registry.VendingMachineEvent to be set, while
 * the refresh time and the draws are stored as the caller's text.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadAutoSellQuestAbout() => Load("autoSell_quest_about");

    public static void saveAutoSellQuestAbout() =>
        Save("autoSell_quest_about", Quests(Registry.VendingMachineEvent!.AutoSellQuestListObj));

    public static string loadAutoSellChangeAbout() => Load("autoSell_change_item_list");

    public static void saveAutoSellChangeItemList() =>
        Save("autoSell_change_item_list", Offers(Registry.VendingMachineEvent!.AutoSellExChangeListObj));

    /// <summary>
    /// Looks the key up in the saved exchange record, not in the event's list, so a new exchange
    /// counts here after saveAutoSellChangeItemList has run.
    /// </summary>
    public static int getAutoSellChange(string key) => TimesTaken("autoSell_change_item_list", key);

    public static string loadAutoSellShopAbout() => Load("autoSell_shop_item_list");

    public static void saveAutoSellShopItemList() =>
        Save("autoSell_shop_item_list", Offers(Registry.VendingMachineEvent!.AutoSellShopListObj));

    public static string loadAutoSellShopOrChangeRefreshTime() => Load("autoSell_shop_or_change_Refresh_Time");

    public static void saveAutoSellShopOrChangeRefreshTime(string lastRefresh) =>
        Save("autoSell_shop_or_change_Refresh_Time", lastRefresh);

    public static string loadAutoSellDrawMachineTime() => Load("autoSell_drawmachine_Time");

    public static void saveAutoSellDrawMachineTime(string draws) => Save("autoSell_drawmachine_Time", draws);
}
