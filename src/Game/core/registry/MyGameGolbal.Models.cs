namespace EmberWilds;

// The account's model objects
public static partial class MyGameGolbal
{
    /// <summary>The player: his level, health, food, water and rage, where he is, and what makes him stronger.</summary>
    public static PlayerObj playerObj = null!;

    /// <summary>The state of all features that belong to the account rather than to the hero.</summary>
    public static SysObj sysObj = null!;

    /// <summary>The state of the follower who fights in the first slot.</summary>
    public static FollowerFightObj? curFollowerFightObj;

    /// <summary>The state of the follower who fights in the second slot.</summary>
    public static FollowerFightObj? curFollowerFightObj_2;

    /// <summary>Who was sent into the first slot last, also while he lies down.</summary>
    public static FollowerFightObj? lastFollowerFightObj;

    /// <summary>Who was sent into the second slot last, also while he lies down.</summary>
    public static FollowerFightObj? lastFollowerFightObj_2;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static FollowerFightObj? followerFightObj_1;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static FollowerFightObj? followerFightObj_2;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static FollowerFightObj? followerFightObj_3;

    /// <summary>The state of another player's hero, who fights at the player's side.</summary>
    public static OtherPlayerObj? curOtherPlayerObj;

    /// <summary>How far the player is in the holiday event.</summary>
    public static HolidayActivityObj? holidayActivityObj;

    /// <summary>How far the player is in the event of the vending machine, a lottery.</summary>
    public static AutoSellActivityObj? autoSellActivityObj;

    /// <summary>How far the player is in the event in which blessings are drawn.</summary>
    public static BlessingActivityObj? blessingActivityObj;

    /// <summary>The record of what lives and lies in the current area.</summary>
    public static GDECurAreaSetRootData? cur_area_set_base;

    /// <summary>The record of the current chapter.</summary>
    public static GDEChapterRootData? cur_chapter_base;

    /// <summary>The special quest that the player set out for last, or sweeps.</summary>
    public static ActiveQuestObj? cur_active_quest_root;

    /// <summary>The place in the list of the special quest that the player set out for last, or sweeps; its tries stand at the same place of SpecialQuestTriesLeft.</summary>
    public static int cur_active_quest_idx;

    /// <summary>The level of the adventure, the game room's jump and run, that is played or was played last.</summary>
    public static AdventureObj? curAdventure;

    /// <summary>The difficulty that is chosen in the adventure's window, and then played; null until the window first opens.</summary>
    public static Game_Adventure_Type? curAdventureType;

    /// <summary>The record of the fog bank in which the player stands in the rescue; null outside. It stands among the records of kits.</summary>
    public static GDEBodyToolRootData? yingJiuEventRoot;

    /// <summary>Materials chosen for a pet break.</summary>
    public static List<CollectObj?> Pet_break_m_list = [];

    /// <summary>Materials chosen for the stars of a stone.</summary>
    public static List<CollectObj> Stone_break_m_list = [];

    /// <summary>Materials chosen for the stars of a core.</summary>
    public static List<CollectObj> Core_break_m_list = [];

    /// <summary>Materials chosen for the stars of a pet.</summary>
    public static List<CollectObj> Pet_star_up_m_list = [];

    /// <summary>Three buffs to choose from for the guild's own ore vein, by their places among the fifteen guild buffs, from 0.</summary>
    public static List<int>? guild_mine_buff_add_list;

    /// <summary>Three buffs to choose from that weaken other guilds at their ore veins, by their places among the fifteen guild buffs, from 0.</summary>
    public static List<int>? guild_mine_buff_sub_list;

    /// <summary>The two events that hold in the headquarters, the second of the secret realms.</summary>
    public static GDEBodyToolRootData?[] cur_mi_jing_b_map_event = new GDEBodyToolRootData?[2];
}
