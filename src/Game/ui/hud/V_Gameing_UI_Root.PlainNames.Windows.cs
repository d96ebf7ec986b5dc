namespace EmberWilds;

// Plain names for the windows
public partial class V_Gameing_UI_Root
{
    /// <summary>Draws accessories, and raises the stars of pink ones.</summary>
    public ref V_STONE_SYS_UI AccessoryCentre => ref v_STONE_SYS_UI;

    /// <summary>Offers up to three answers to a question.</summary>
    public ref SceneObject ChoiceWindow => ref chooseBg;

    /// <summary>Asks "are you sure?" before something is spent or lost.</summary>
    public ref SceneObject ConfirmWindow => ref twiceOkBg;

    /// <summary>The tasks of the day, and the ways to every feature.</summary>
    public ref V_Func_Jump_UI FeatureDirectory => ref v_Func_Jump_UI;

    /// <summary>Where a follower breaks through a step.</summary>
    public ref V_F_Fight_break_UI FollowerBreakWindow => ref v_F_Fight_break_UI;

    /// <summary>Break, traits, rebuild and set of a piece of gear.</summary>
    public ref V_Eq_Break_UI GearUpgradeWindows => ref v_Eq_Break_UI;

    /// <summary>The list of gems, their merge and their sets.</summary>
    public ref V_Rock_Sys_UI GemWindows => ref v_Rock_Sys_UI;

    /// <summary>What the survivor did while the player was away, and the contest of power.</summary>
    public ref V_GUA_JI_UI IdleAndPowerWindows => ref v_GUA_JI_UI;

    /// <summary>The window with the card of an item the player owns.</summary>
    public ref SceneObject ItemCardWindow => ref itemInfoMain;

    /// <summary>The windows in which a kit is raised.</summary>
    public ref V_UI_KIT_ROOT KitWindows => ref v_UI_KIT_ROOT;

    public ref V_JiJia_Battle_UI MechBattleWindow => ref v_Ji_Jia_Battle_UI;

    /// <summary>The windows in which a mech part is raised.</summary>
    public ref V_JiJia_Enhance_UI MechPartWindows => ref v_JiJia_Enhance_UI;

    /// <summary>Of a new server's first seven days and the next seven.</summary>
    public ref V_Day_7_Sys NewServerWindow => ref v_Day_7_Sys;

    /// <summary>The window with gifts for a player's first seven days.</summary>
    public ref V_New_Day_Reward NewcomerGifts => ref v_New_Day_Reward;

    public ref SceneObject PauseWindow => ref uiPauseMain;

    /// <summary>All pet windows but the one in which they are deployed.</summary>
    public ref V_PET_SYS_UI PetCentre => ref v_PET_SYS_UI;

    /// <summary>Of the event with a theme for each day.</summary>
    public ref V_Two_Day_Sys ThemeDaysWindow => ref v_Two_Day_Sys;

    /// <summary>The free packs of Sunday and Monday.</summary>
    public ref V_GIFTBAG_Sun_Mon WeekendSupplies => ref v_GIFTBAG_Sun_Mon;

    /// <summary>All that is sold for real money.</summary>
    public ref V_Charge_Sys_UI PurchaseWindow => ref v_Charge_Sys_UI;

    public ref V_First_Charge_UI PackAndSaleWindows => ref v_First_Charge_UI;

    public ref V_Gameing_UI_MAP WorldMap => ref v_Gameing_UI_MAP;

    /// <summary>Slots, merge, stars and draws of cores, and the battle that yields them.</summary>
    public ref V_Core_Sys_UI CoreWindows => ref v_Core_Sys_UI;

    public ref V_Gameing_UI_Pass_Sys SeasonPassWindow => ref v_gameing_ui_pass_sys;

    /// <summary>Supplies for gold or coins: a ladder of 12 packs a day.</summary>
    public ref V_Pack_Sell_UI SupplyPackWindow => ref v_Pack_Sell_UI;

    public ref V_Week_Bonus_UI WeekCardWindow => ref v_Week_Bonus_UI;

    public ref V_Player_Skin_UI Wardrobe => ref v_Player_Skin_UI;

    public ref V_Friend_Sys_UI FriendsWindow => ref v_Friend_Sys_UI;

    /// <summary>Stands in for an advert while there are none.</summary>
    public ref UI_AD_SHOW_TMP AdvertScreen => ref ui_AD_SHOW_TMP;

    public ref V_JiJia_Make_UI MechMakingWindow => ref v_JiJia_Make_UI;

    public ref V_Game_Space_Enter SpaceGameEntry => ref v_Game_Space_Enter;

    public ref V_Fun_Rank_UI OneDayContestWindow => ref v_Fun_Rank_UI;

    /// <summary>A parcel comes every four hours; an advert opens it.</summary>
    public ref V_Gift_Ad SupplyDropWindow => ref v_Gift_Ad;

    public ref V_Wing_Level_Up_UI WingWindows => ref v_Wing_Level_Up_UI;

    /// <summary>The camp's television pays for adverts.</summary>
    public ref V_Tv_Ad_Reward TelevisionWindow => ref v_Tv_Ad_Reward;

    public ref V_New_Year_Quest_UI NewYearWindow => ref v_New_Year_Quest_UI;

    public ref V_Live_Daily_Reward SurvivalGiftWindow => ref v_Live_Daily_Reward;

    /// <summary>Three things for an advert or a ticket.</summary>
    public ref V_Normal_Ad_Reward AdvertGiftWindow => ref v_Normal_Ad_Reward;

    public ref V_Bodo_Shop_UI BodoShopWindow => ref v_Bodo_Shop_UI;

    public ref V_Guild_Shop_UI GuildShopWindow => ref v_Guild_Shop_UI;

    public ref V_Gold_Quest_About GrowthQuestsWindow => ref v_Gold_Quest_About;

    public ref V_Power_Up_UI GrowthGuideWindow => ref v_Power_Up_UI;

    public ref V_Activity_Holiday_UI HolidayWindow => ref v_Activity_Holiday_UI;
}
