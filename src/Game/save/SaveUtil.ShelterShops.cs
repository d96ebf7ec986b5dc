namespace EmberWilds;

// Saves and loads how often the shops of Bodo and the guild can still be filled anew
public static partial class SaveUtil
{
    /// <summary>The last day on which Bodo's shop was filled anew.</summary>
    public static string loadBodoShopRefreshTime() => Load("Player_Bodo_Shop_Refresh_Time");

    /// <inheritdoc cref="loadBodoShopRefreshTime"/>
    public static void saveBodoShopRefreshTime(string lastRefresh) =>
        Save("Player_Bodo_Shop_Refresh_Time", lastRefresh);

    /// <summary>How often Bodo's shop can still be filled anew today.</summary>
    public static string loadBodoShopRefreshCount() => Saved("Player_Bodo_Shop_Refresh_Count", whenEmpty: "2");

    /// <inheritdoc cref="loadBodoShopRefreshCount"/>
    public static void saveBodoShopRefreshCount(int refreshesLeft) =>
        Save("Player_Bodo_Shop_Refresh_Count", refreshesLeft);

    /// <summary>How often the guild's shop can still be filled anew today; "" before it was first opened.</summary>
    public static string loadGuildShopRefreshCount() => Load("Player_Guild_Shop_Refresh_Count");

    /// <inheritdoc cref="loadGuildShopRefreshCount"/>
    public static void saveGuildShopRefreshCount(int refreshesLeft) =>
        Save("Player_Guild_Shop_Refresh_Count", refreshesLeft);
}
