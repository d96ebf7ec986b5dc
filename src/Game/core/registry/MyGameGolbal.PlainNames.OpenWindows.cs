namespace EmberWilds;

// Plain names for windows that others than the head-up display hold, and for the question that is open
public static partial class MyGameGolbal
{
    /// <summary>All windows of the guild's house.</summary>
    public static ref V_Gameing_UI_Guild_Sys GuildWindows => ref vGameingGuildUIRoot;

    /// <inheritdoc cref="vGameAdventureUIRoot"/>
    public static ref V_Game_Adventure_UI? AdventureGameWindow => ref vGameAdventureUIRoot;

    /// <inheritdoc cref="vGameJewelUIRoot"/>
    public static ref V_Game_Jewel_UI? JewelGameWindow => ref vGameJewelUIRoot;

    /// <inheritdoc cref="vGame2048UIRoot"/>
    public static ref V_Game_2048_UI? NumberGameWindow => ref vGame2048UIRoot;

    /// <inheritdoc cref="vGameSpaceUIRoot"/>
    public static ref V_Game_Space_UI? SpaceGameWindow => ref vGameSpaceUIRoot;

    /// <inheritdoc cref="vActivityHuntingUI"/>
    public static ref V_Activity_Hunting_UI? HuntingContestWindow => ref vActivityHuntingUI;

    /// <summary>The milestones of one mode, which the person hands out who knows the mode best.</summary>
    public static ref V_Npc_Quest_UI? MilestonesWindow => ref vNpcQuestUI;

    /// <inheritdoc cref="vGameingAutoSellActivityUIRoot"/>
    public static ref V_Activity_AutoSell_UI? VendingMachineWindow => ref vGameingAutoSellActivityUIRoot;

    /// <summary>Thirty days of gifts for logging in, and a newcomer's nine gifts.</summary>
    public static ref V_Gameing_UI_Activity_About? LoginGiftWindows => ref vGameingActivityAboutUIRoot;

    /// <inheritdoc cref="vGameingHolidayActivityUIRoot"/>
    public static ref V_Activity_Holiday_UI? HolidayWindow => ref vGameingHolidayActivityUIRoot;

    /// <inheritdoc cref="vGameingBlessingActivityUIRoot"/>
    public static ref V_Activity_Blessing_UI? BlessingWindow => ref vGameingBlessingActivityUIRoot;

    /// <inheritdoc cref="popUp_Live_Bag_UI"/>
    public static ref PopUp_Live_Bag_UI? SurvivalBagWindow => ref popUp_Live_Bag_UI;

    /// <inheritdoc cref="popUp_Live_Chapter_UI"/>
    public static ref PopUp_Live_Chapter_UI? SurvivalIslandsWindow => ref popUp_Live_Chapter_UI;

    /// <summary>The supplies for which all players of a zone sign up.</summary>
    public static ref V_WholeSupplies_UI? ZoneSuppliesWindow => ref vWholeSupplies;

    /// <inheritdoc cref="v_New_Year_Quest_UI"/>
    public static ref V_New_Year_Quest_UI? NewYearWindow => ref v_New_Year_Quest_UI;

    /// <summary>Of the shelter's machine that makes electronic parts.</summary>
    public static ref V_M12_Build? ElectronicsWindow => ref v_M12_Build;

    /// <inheritdoc cref="v_Fun_Rank_UI"/>
    public static ref V_Fun_Rank_UI? OneDayContestWindow => ref v_Fun_Rank_UI;

    /// <summary>The player shares a picture there.</summary>
    public static ref V_Share_Sys_UI? SharingWindow => ref v_Share_Sys_UI;

    /// <summary>The open question with answers of its own: a <see cref="ChooseKind"/>; 0 = none.</summary>
    public static ref int OpenChoice => ref gb_cur_choose_type;

    /// <summary>The open question that asks yes or no: a <see cref="ConfirmKind"/>; 0 = none.</summary>
    public static ref int OpenConfirmation => ref gb_cur_twice_ok_type;
}
