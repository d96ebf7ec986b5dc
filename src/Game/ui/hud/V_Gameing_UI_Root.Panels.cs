namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public V_GUA_JI_UI v_GUA_JI_UI;

    public ref V_GUA_JI_UI IdleAndPowerWindows => ref v_GUA_JI_UI;

    public V_Fun_Rank_UI v_Fun_Rank_UI;

    public ref V_Fun_Rank_UI OneDayContestWindow => ref v_Fun_Rank_UI;

    public V_Gameing_UI_MAP v_Gameing_UI_MAP;

    public ref V_Gameing_UI_MAP WorldMap => ref v_Gameing_UI_MAP;

    public V_Friend_Sys_UI v_Friend_Sys_UI;

    public ref V_Friend_Sys_UI FriendsWindow => ref v_Friend_Sys_UI;

    public V_Bodo_Shop_UI v_Bodo_Shop_UI;

    public ref V_Bodo_Shop_UI BodoShopWindow => ref v_Bodo_Shop_UI;

    public V_Guild_Shop_UI v_Guild_Shop_UI;

    public ref V_Guild_Shop_UI GuildShopWindow => ref v_Guild_Shop_UI;

    public V_Gameing_UI_Notice v_Gameing_UI_Notice;
    public V_Gameing_UI_Pass_Sys v_gameing_ui_pass_sys;

    public ref V_Gameing_UI_Pass_Sys SeasonPassWindow => ref v_gameing_ui_pass_sys;

    public V_Core_Sys_UI v_Core_Sys_UI;

    public ref V_Core_Sys_UI CoreWindows => ref v_Core_Sys_UI;

    public V_PET_SYS_UI v_PET_SYS_UI;

    public ref V_PET_SYS_UI PetCentre => ref v_PET_SYS_UI;

    public V_STONE_SYS_UI v_STONE_SYS_UI;

    /// <summary>The windows of the accessories' lottery, and of the stars of pink accessories.</summary>
    public ref V_STONE_SYS_UI AccessoryCentre => ref v_STONE_SYS_UI;

    public V_Rock_Sys_UI v_Rock_Sys_UI;

    public ref V_Rock_Sys_UI GemWindows => ref v_Rock_Sys_UI;

    public V_UI_KIT_ROOT v_UI_KIT_ROOT;

    public ref V_UI_KIT_ROOT KitWindows => ref v_UI_KIT_ROOT;

    public V_Pack_Sell_UI v_Pack_Sell_UI;

    /// <summary>The window that sells packs of supplies for gold or coins.</summary>
    public ref V_Pack_Sell_UI SupplyPackWindow => ref v_Pack_Sell_UI;

    public V_GIFTBAG_Sun_Mon v_GIFTBAG_Sun_Mon;

    /// <summary>The window with the free packs of Sunday and Monday.</summary>
    public ref V_GIFTBAG_Sun_Mon WeekendSupplies => ref v_GIFTBAG_Sun_Mon;

    public V_M12_Build v_Parts_Machine;
    public V_Player_Skin_UI v_Player_Skin_UI;

    public ref V_Player_Skin_UI Wardrobe => ref v_Player_Skin_UI;

    public V_JiJia_Enhance_UI v_JiJia_Enhance_UI;

    public ref V_JiJia_Enhance_UI MechPartWindows => ref v_JiJia_Enhance_UI;

    public V_JiJia_Make_UI v_JiJia_Make_UI;

    public ref V_JiJia_Make_UI MechMakingWindow => ref v_JiJia_Make_UI;

    public V_JiJia_Battle_UI v_Ji_Jia_Battle_UI;

    public ref V_JiJia_Battle_UI MechBattleWindow => ref v_Ji_Jia_Battle_UI;

    public V_Wing_Level_Up_UI v_Wing_Level_Up_UI;

    public ref V_Wing_Level_Up_UI WingWindows => ref v_Wing_Level_Up_UI;

    public V_Wing_Make_UI v_Wing_Make_UI;
    public V_Eq_Break_UI v_Eq_Break_UI;

    public ref V_Eq_Break_UI GearUpgradeWindows => ref v_Eq_Break_UI;

    public V_F_Fight_break_UI v_F_Fight_break_UI;

    public ref V_F_Fight_break_UI FollowerBreakWindow => ref v_F_Fight_break_UI;

    public V_Tv_Ad_Reward v_Tv_Ad_Reward;

    /// <summary>The window of the camp's television, which rewards the player for watching adverts.</summary>
    public ref V_Tv_Ad_Reward TelevisionWindow => ref v_Tv_Ad_Reward;

    public V_Normal_Ad_Reward v_Normal_Ad_Reward;

    /// <summary>The window that gives three items for an advert or a ticket.</summary>
    public ref V_Normal_Ad_Reward AdvertGiftWindow => ref v_Normal_Ad_Reward;

    public V_Gift_Ad v_Gift_Ad;

    /// <summary>A parcel that comes every four hours, and that the player opens by watching an advert.</summary>
    public ref V_Gift_Ad SupplyDropWindow => ref v_Gift_Ad;

    public V_Live_Daily_Reward v_Live_Daily_Reward;

    public ref V_Live_Daily_Reward SurvivalGiftWindow => ref v_Live_Daily_Reward;

    public V_Gameing_UI_Activity_About v_Gameing_UI_Activity_About; // sign-in and a newcomer's gifts
    public V_WholeSupplies_UI v_WholeSupplies_UI; // supplies for which a whole zone signs up
    public V_Barrage_UI v_Barrage_UI; // lines of text that run across the screen
    public V_Npc_Quest_UI v_Npc_Quest_UI; // the milestones of a mode
    public V_New_Year_Quest_UI v_New_Year_Quest_UI;

    public ref V_New_Year_Quest_UI NewYearWindow => ref v_New_Year_Quest_UI;

    public V_Activity_Blessing_UI v_Activity_Blessing_UI;
    public V_Activity_Hunting_UI v_Activity_Hunting_UI;
    public V_Activity_Update_UI v_Twenty_Stages;
    public V_Game_Jewel_UI v_Game_Jewel_UI;
    public V_Game_2048_UI v_Game_2048_UI;
    public V_Game_Space_Enter v_Game_Space_Enter;

    public ref V_Game_Space_Enter SpaceGameEntry => ref v_Game_Space_Enter;

    public V_YING_JIU_SYS_UI v_YING_JIU_SYS_UI;

    public ref V_YING_JIU_SYS_UI RescueWindow => ref v_YING_JIU_SYS_UI;

    public UI_AD_SHOW_TMP ui_AD_SHOW_TMP;

    /// <summary>The screen that is shown in place of an advert while there are no adverts.</summary>
    public ref UI_AD_SHOW_TMP AdvertScreen => ref ui_AD_SHOW_TMP;

    public V_Week_Bonus_UI v_Week_Bonus_UI;

    public ref V_Week_Bonus_UI WeekCardWindow => ref v_Week_Bonus_UI;
}
