namespace EmberWilds;

// The account's model objects
public static partial class MyGameGolbal
{
    /// <summary>The player's stats and progression.</summary>
    public static PlayerObj? playerObj;

    /// <summary>Account-wide feature state.</summary>
    public static SysObj? sysObj;

    /// <summary>The fighting followers who are in the field, in the first and the second slot.</summary>
    public static FollowerFightObj? curFollowerFightObj;

    /// <summary>The fighting followers who are in the field, in the first and the second slot.</summary>
    public static FollowerFightObj? curFollowerFightObj_2;

    /// <summary>Who was sent into those slots last, also while they lie down.</summary>
    public static FollowerFightObj? lastFollowerFightObj;

    /// <summary>The same of the second slot.</summary>
    public static FollowerFightObj? lastFollowerFightObj_2;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static FollowerFightObj? followerFightObj_1;

    /// <summary>The same.</summary>
    public static FollowerFightObj? followerFightObj_2;

    /// <summary>The same.</summary>
    public static FollowerFightObj? followerFightObj_3;

    /// <summary>Another player's avatar being shown.</summary>
    public static OtherPlayerObj? curOtherPlayerObj;

    /// <summary>Holiday event model.</summary>
    public static HolidayActivityObj? holidayActivityObj;

    /// <summary>Vending-machine lottery model.</summary>
    public static AutoSellActivityObj? autoSellActivityObj;

    /// <summary>Blessing draw model.</summary>
    public static BlessingActivityObj? blessingActivityObj;

    /// <summary>Data of the current area.</summary>
    public static GDECurAreaSetRootData? cur_area_set_base;

    /// <summary>Data of the current chapter.</summary>
    public static GDEChapterRootData? cur_chapter_base;

    /// <summary>The activity quest being shown.</summary>
    public static ActiveQuestObj? cur_active_quest_root;

    /// <summary>Its index.</summary>
    public static int cur_active_quest_idx;

    /// <summary>The adventure run.</summary>
    public static AdventureObj? curAdventure;

    /// <summary>The mode in which it is played; null before the first.</summary>
    public static Game_Adventure_Type? curAdventureType;

    /// <summary>The rescue mode's field event.</summary>
    public static GDEBodyToolRootData? yingJiuEventRoot;

    /// <summary>Materials chosen for a pet break.</summary>
    public static List<CollectObj?> Pet_break_m_list = [];

    /// <summary>Materials chosen for the stars of a stone.</summary>
    public static List<CollectObj> Stone_break_m_list = [];

    /// <summary>Materials chosen for the stars of a core.</summary>
    public static List<CollectObj> Core_break_m_list = [];

    /// <summary>Materials chosen for the stars of a pet.</summary>
    public static List<CollectObj> Pet_star_up_m_list = [];

    /// <summary>Buffs of the guild's ore vein.</summary>
    public static List<int>? guild_mine_buff_add_list;

    /// <summary>Debuffs of the guild's ore vein.</summary>
    public static List<int>? guild_mine_buff_sub_list;

    /// <summary>The two field events of secret realm B.</summary>
    public static GDEBodyToolRootData?[] cur_mi_jing_b_map_event = new GDEBodyToolRootData?[2];
}
