namespace EmberWilds;

// Saves and loads what the vending machine's event exchanges, sells and draws, and its quests
public static partial class SaveUtil
{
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

    /// <summary>How often the player has drawn a prize from the vending machine.</summary>
    public static string loadAutoSellDrawMachineTime() => Load("autoSell_drawmachine_Time");

    /// <inheritdoc cref="loadAutoSellDrawMachineTime"/>
    public static void saveAutoSellDrawMachineTime(string draws) => Save("autoSell_drawmachine_Time", draws);
}
