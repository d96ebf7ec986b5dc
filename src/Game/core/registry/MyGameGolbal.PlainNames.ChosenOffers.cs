namespace EmberWilds;

// Plain names for the offer that is chosen in each shop
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="last_click_shop_item_js"/>
    public static ref UI_ShopItem? ChosenShopOffer => ref last_click_shop_item_js;

    /// <inheritdoc cref="last_click_box_shop_item_js"/>
    public static ref UI_BoxShopItem? ChosenBoxTrade => ref last_click_box_shop_item_js;

    /// <inheritdoc cref="last_click_trip_shop_item_js"/>
    public static ref UI_TripShopItem? ChosenMerchantOffer => ref last_click_trip_shop_item_js;

    /// <inheritdoc cref="last_click_day7_charge_item_js"/>
    public static ref UI_Day7_Charge_Item? ChosenFirstWeekOffer => ref last_click_day7_charge_item_js;

    /// <inheritdoc cref="last_click_new_year_charge_item_js"/>
    public static ref UI_New_Year_Charge_Item? ChosenNewYearOffer => ref last_click_new_year_charge_item_js;

    /// <inheritdoc cref="last_click_two_day_charge_item_js"/>
    public static ref UI_Two_Day_Charge_Item? ChosenThemeOffer => ref last_click_two_day_charge_item_js;

    /// <inheritdoc cref="last_click_bodo_shop_item_js"/>
    public static ref UI_Bodo_ShopItem? ChosenBodoOffer => ref last_click_bodo_shop_item_js;

    /// <inheritdoc cref="last_click_point_change_item_js"/>
    public static ref UI_PointChangeItem? ChosenSeasonOffer => ref last_click_point_change_item_js;

    /// <inheritdoc cref="last_click_ying_jiu_shop_item_js"/>
    public static ref UI_YingJiuShopItem? ChosenRescueOffer => ref last_click_ying_jiu_shop_item_js;

    /// <inheritdoc cref="last_click_guild_shop_item_js"/>
    public static ref UI_Guild_ShopItem? ChosenGuildOffer => ref last_click_guild_shop_item_js;
}
