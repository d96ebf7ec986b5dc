namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>Null on the title screen.</summary>
    public static V_Gameing_UI_Root vGameingUIRoot = null!;

    /// <inheritdoc cref="vGameingUIRoot"/>
    public static ref V_Gameing_UI_Root Hud => ref vGameingUIRoot;

    /// <summary>The second part of the main windows: pets, store room, body tools, survivors' missions, achievements, the collection book, music, help and the challenge modes.</summary>
    public static V_Gameing_UI_Root_2 vGameingUIRoot2 = null!;

    /// <inheritdoc cref="vGameingUIRoot2"/>
    public static ref V_Gameing_UI_Root_2 RewardWindows => ref vGameingUIRoot2;

    /// <summary>The third part of the main windows: the shelter and its works, chapters, talents, followers, accessories, mail, friends and other players.</summary>
    public static V_Gameing_UI_Root_3 vGameingUIRoot3 = null!;

    /// <inheritdoc cref="vGameingUIRoot3"/>
    public static ref V_Gameing_UI_Root_3 ShelterWindows => ref vGameingUIRoot3;

    public static PopUp_Live_Bag_UI? popUp_Live_Bag_UI;

    public static ref PopUp_Live_Bag_UI? SurvivalBagWindow => ref popUp_Live_Bag_UI;

    public static PopUp_Live_Chapter_UI? popUp_Live_Chapter_UI;

    public static ref PopUp_Live_Chapter_UI? SurvivalIslandsWindow => ref popUp_Live_Chapter_UI;

    /// <summary>
    /// The windows of the gifts for logging in: thirty days of gifts for everybody, and nine days for
    /// newcomers.
    /// </summary>
    public static V_Gameing_UI_Activity_About? vGameingActivityAboutUIRoot;

    /// <inheritdoc cref="vGameingActivityAboutUIRoot"/>
    public static ref V_Gameing_UI_Activity_About? LoginGiftWindows => ref vGameingActivityAboutUIRoot;

    public static V_Activity_Holiday_UI? vGameingHolidayActivityUIRoot;

    public static ref V_Activity_Holiday_UI? HolidayWindow => ref vGameingHolidayActivityUIRoot;

    public static V_Activity_AutoSell_UI? vGameingAutoSellActivityUIRoot;

    public static ref V_Activity_AutoSell_UI? VendingMachineWindow => ref vGameingAutoSellActivityUIRoot;

    public static V_Activity_Blessing_UI? vGameingBlessingActivityUIRoot;

    public static ref V_Activity_Blessing_UI? BlessingWindow => ref vGameingBlessingActivityUIRoot;

    public static V_Gameing_UI_Guild_Sys vGameingGuildUIRoot = null!;

    public static ref V_Gameing_UI_Guild_Sys GuildWindows => ref vGameingGuildUIRoot;

    public static V_Game_Jewel_UI? vGameJewelUIRoot;

    public static ref V_Game_Jewel_UI? JewelGameWindow => ref vGameJewelUIRoot;

    public static V_Game_2048_UI? vGame2048UIRoot;

    public static ref V_Game_2048_UI? NumberGameWindow => ref vGame2048UIRoot;

    public static V_Game_Adventure_UI? vGameAdventureUIRoot;

    public static ref V_Game_Adventure_UI? AdventureGameWindow => ref vGameAdventureUIRoot;

    public static V_Game_Space_UI? vGameSpaceUIRoot;

    public static ref V_Game_Space_UI? SpaceGameWindow => ref vGameSpaceUIRoot;

    public static V_Activity_Hunting_UI? vActivityHuntingUI;

    public static ref V_Activity_Hunting_UI? HuntingContestWindow => ref vActivityHuntingUI;

    public static V_Fun_Rank_UI? v_Fun_Rank_UI;

    public static ref V_Fun_Rank_UI? OneDayContestWindow => ref v_Fun_Rank_UI;

    public static V_Npc_Quest_UI? vNpcQuestUI;

    public static ref V_Npc_Quest_UI? MilestonesWindow => ref vNpcQuestUI;

    public static V_M12_Build? v_M12_Build;

    public static ref V_M12_Build? ElectronicsWindow => ref v_M12_Build;

    public static V_New_Year_Quest_UI? v_New_Year_Quest_UI;

    public static ref V_New_Year_Quest_UI? NewYearWindow => ref v_New_Year_Quest_UI;

    public static V_WholeSupplies_UI? vWholeSupplies;

    public static ref V_WholeSupplies_UI? ZoneSuppliesWindow => ref vWholeSupplies;

    public static V_Barrage_UI? vBarrageUI;

    public static ref V_Barrage_UI? RunningLines => ref vBarrageUI;

    /// <summary>Only scripts open this window, so it is made when one of them asks for it.</summary>
    public static V_Share_Sys_UI v_Share_Sys_UI => World.Current.Interface.Layouts.Owner<V_Share_Sys_UI>();

    public static V_Gameing_UI_Notice? v_Gameing_UI_Notice;

    public static ref V_Gameing_UI_Notice? Ticker => ref v_Gameing_UI_Notice;
}
