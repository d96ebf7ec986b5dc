namespace EmberWilds;

// Windows that registered themselves
public static partial class MyGameGolbal
{
    public static V_Gameing_UI_Root? vGameingUIRoot;
    public static V_Gameing_UI_Root_2? vGameingUIRoot2;
    public static V_Gameing_UI_Root_3? vGameingUIRoot3;
    public static PopUp_Live_Bag_UI? popUp_Live_Bag_UI;
    public static PopUp_Live_Chapter_UI? popUp_Live_Chapter_UI;
    public static V_Gameing_UI_Activity_About? vGameingActivityAboutUIRoot;
    public static V_Activity_Holiday_UI? vGameingHolidayActivityUIRoot;
    public static V_Activity_AutoSell_UI? vGameingAutoSellActivityUIRoot;
    public static V_Activity_Blessing_UI? vGameingBlessingActivityUIRoot;
    public static V_Gameing_UI_Guild_Sys? vGameingGuildUIRoot;
    public static V_Game_Jewel_UI? vGameJewelUIRoot;
    public static V_Game_2048_UI? vGame2048UIRoot;
    public static V_Game_Adventure_UI? vGameAdventureUIRoot;
    public static V_Game_Space_UI? vGameSpaceUIRoot;
    public static V_Activity_Hunting_UI? vActivityHuntingUI;
    public static V_Fun_Rank_UI? v_Fun_Rank_UI;
    public static V_Npc_Quest_UI? vNpcQuestUI;
    public static V_M12_Build? v_M12_Build;
    public static V_New_Year_Quest_UI? v_New_Year_Quest_UI;
    public static V_WholeSupplies_UI? vWholeSupplies;
    public static V_Barrage_UI? vBarrageUI;
    public static V_Share_Sys_UI? v_Share_Sys_UI;
    public static V_Gameing_UI_Notice? v_Gameing_UI_Notice;
}
