namespace EmberWilds;

// Windows that registered themselves
public static partial class MyGameGolbal
{
    /// <summary>The HUD, with the bag.</summary>
    public static V_Gameing_UI_Root vGameingUIRoot = null!;

    /// <summary>Pets, store room, body tools, errands, achievements, codex, music, help and the challenge modes.</summary>
    public static V_Gameing_UI_Root_2 vGameingUIRoot2 = null!;

    /// <summary>The shelter and its works, chapters, talents, followers, accessories, mail, friends and other players.</summary>
    public static V_Gameing_UI_Root_3 vGameingUIRoot3 = null!;

    /// <summary>The bag of the survival mode.</summary>
    public static PopUp_Live_Bag_UI? popUp_Live_Bag_UI;

    /// <summary>The islands of the survival mode.</summary>
    public static PopUp_Live_Chapter_UI? popUp_Live_Chapter_UI;

    /// <summary>The windows of gifts for logging in: thirty days of them, and a newcomer's nine.</summary>
    public static V_Gameing_UI_Activity_About? vGameingActivityAboutUIRoot;

    /// <summary>The holiday event.</summary>
    public static V_Activity_Holiday_UI? vGameingHolidayActivityUIRoot;

    /// <summary>The vending machine.</summary>
    public static V_Activity_AutoSell_UI? vGameingAutoSellActivityUIRoot;

    /// <summary>The blessing draw.</summary>
    public static V_Activity_Blessing_UI? vGameingBlessingActivityUIRoot;

    /// <summary>The guild's house.</summary>
    public static V_Gameing_UI_Guild_Sys vGameingGuildUIRoot = null!;

    /// <summary>The jewel game.</summary>
    public static V_Game_Jewel_UI? vGameJewelUIRoot;

    /// <summary>The number game.</summary>
    public static V_Game_2048_UI? vGame2048UIRoot;

    /// <summary>The adventure.</summary>
    public static V_Game_Adventure_UI? vGameAdventureUIRoot;

    /// <summary>The space shooter.</summary>
    public static V_Game_Space_UI? vGameSpaceUIRoot;

    /// <summary>The hunting contest.</summary>
    public static V_Activity_Hunting_UI? vActivityHuntingUI;

    /// <summary>The contest of the day.</summary>
    public static V_Fun_Rank_UI? v_Fun_Rank_UI;

    /// <summary>The window of a mode's milestones, which the person hands out who knows the mode best.</summary>
    public static V_Npc_Quest_UI? vNpcQuestUI;

    /// <summary>The window of the shelter's machine that makes electronic parts.</summary>
    public static V_M12_Build? v_M12_Build;

    /// <summary>The new-year event.</summary>
    public static V_New_Year_Quest_UI? v_New_Year_Quest_UI;

    /// <summary>The supplies for which all players of a zone sign up.</summary>
    public static V_WholeSupplies_UI? vWholeSupplies;

    /// <summary>Lines of text that run across the screen.</summary>
    public static V_Barrage_UI? vBarrageUI;

    /// <summary>The window in which the player shares a picture.</summary>
    public static V_Share_Sys_UI? v_Share_Sys_UI;

    /// <summary>The ticker: a strip that runs one notice at a time.</summary>
    public static V_Gameing_UI_Notice? v_Gameing_UI_Notice;
}
