namespace EmberWilds;

public static partial class SaveUtil
{
    public static string loadBodoShopRefreshTime() => Load("Player_Bodo_Shop_Refresh_Time");

    public static void saveBodoShopRefreshTime(string lastRefresh) =>
        Save("Player_Bodo_Shop_Refresh_Time", lastRefresh);

    public static string loadBodoShopRefreshCount() => Saved("Player_Bodo_Shop_Refresh_Count", whenEmpty: "2");

    public static void saveBodoShopRefreshCount(int refreshesLeft) =>
        Save("Player_Bodo_Shop_Refresh_Count", refreshesLeft);

    /// <summary>How often the guild's shop can still be filled anew today; "" before it was first opened.</summary>
    public static string loadGuildShopRefreshCount() => Load("Player_Guild_Shop_Refresh_Count");

    public static void saveGuildShopRefreshCount(int refreshesLeft) =>
        Save("Player_Guild_Shop_Refresh_Count", refreshesLeft);
}
