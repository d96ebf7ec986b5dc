namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>Null until the player's save is loaded.</summary>
    public static PlayerObj playerObj = null!;

    /// <inheritdoc cref="playerObj"/>
    public static ref PlayerObj Player => ref playerObj;

    /// <summary>The state of all features that belong to the account rather than to the hero. Null until the save is loaded.</summary>
    public static SysObj sysObj = null!;

    /// <inheritdoc cref="sysObj"/>
    public static ref SysObj Account => ref sysObj;

    public static FollowerFightObj? curFollowerFightObj;

    public static ref FollowerFightObj? Follower => ref curFollowerFightObj;

    public static FollowerFightObj? curFollowerFightObj_2;

    public static ref FollowerFightObj? SecondFollower => ref curFollowerFightObj_2;

    /// <summary>The follower whom the player last sent into the first slot, also while this follower lies defeated.</summary>
    public static FollowerFightObj? lastFollowerFightObj;

    /// <inheritdoc cref="lastFollowerFightObj"/>
    public static ref FollowerFightObj? AssignedFollower => ref lastFollowerFightObj;

    /// <summary>As <see cref="lastFollowerFightObj"/>, for the second slot.</summary>
    public static FollowerFightObj? lastFollowerFightObj_2;

    /// <inheritdoc cref="lastFollowerFightObj_2"/>
    public static ref FollowerFightObj? AssignedSecondFollower => ref lastFollowerFightObj_2;

    public static FollowerFightObj? followerFightObj_1;

    public static FollowerFightObj? followerFightObj_2;

    public static FollowerFightObj? followerFightObj_3;

    public static OtherPlayerObj? curOtherPlayerObj;

    public static ref OtherPlayerObj? OtherPlayer => ref curOtherPlayerObj;

    public static HolidayActivityObj? holidayActivityObj;

    public static ref HolidayActivityObj? HolidayEvent => ref holidayActivityObj;

    public static AutoSellActivityObj? autoSellActivityObj;

    public static ref AutoSellActivityObj? VendingMachineEvent => ref autoSellActivityObj;

    public static BlessingActivityObj? blessingActivityObj;

    public static ref BlessingActivityObj? BlessingEvent => ref blessingActivityObj;

    public static GDECurAreaSetRootData? cur_area_set_base;

    public static ref GDECurAreaSetRootData? AreaRecord => ref cur_area_set_base;

    public static GDEChapterRootData? cur_chapter_base;

    public static ref GDEChapterRootData? ChapterRecord => ref cur_chapter_base;

    /// <summary>The special quest that the player last set out for, or is sweeping.</summary>
    public static ActiveQuestObj? cur_active_quest_root;

    /// <inheritdoc cref="cur_active_quest_root"/>
    public static ref ActiveQuestObj? ChosenSpecialQuest => ref cur_active_quest_root;

    public static int cur_active_quest_idx;

    public static ref int ChosenSpecialQuestIdx => ref cur_active_quest_idx;

    /// <summary>The level of the adventure game that is played or was played last.</summary>
    public static AdventureObj? curAdventure;

    /// <inheritdoc cref="curAdventure"/>
    public static ref AdventureObj? AdventureLevel => ref curAdventure;

    /// <summary>The difficulty that is chosen in the adventure's window; null until the window first opens.</summary>
    public static Game_Adventure_Type? curAdventureType;

    /// <inheritdoc cref="curAdventureType"/>
    public static ref Game_Adventure_Type? AdventureMode => ref curAdventureType;

    /// <summary>In the rescue mode, the record of the fog bank in which the player stands; null outside of fog.</summary>
    public static GDEBodyToolRootData? yingJiuEventRoot;

    /// <inheritdoc cref="yingJiuEventRoot"/>
    public static ref GDEBodyToolRootData? RescueFogRecord => ref yingJiuEventRoot;

    public static List<CollectObj?> Pet_break_m_list = [];

    public static ref List<CollectObj?> PetBreakMaterials => ref Pet_break_m_list;

    public static List<CollectObj> Stone_break_m_list = [];

    public static ref List<CollectObj> StoneStarMaterials => ref Stone_break_m_list;

    public static List<CollectObj> Core_break_m_list = [];

    public static ref List<CollectObj> CoreStarMaterials => ref Core_break_m_list;

    public static List<CollectObj> Pet_star_up_m_list = [];

    public static ref List<CollectObj> PetStarMaterials => ref Pet_star_up_m_list;

    /// <summary>
    /// Three buffs from which the player chooses one for his guild's ore vein. Each number is an index into
    /// the fifteen guild buffs.
    /// </summary>
    public static List<int>? guild_mine_buff_add_list;

    /// <inheritdoc cref="guild_mine_buff_add_list"/>
    public static ref List<int>? VeinBuffs => ref guild_mine_buff_add_list;

    /// <summary>
    /// Three buffs from which the player chooses one to weaken other guilds at their ore veins. Each number is
    /// an index into the fifteen guild buffs.
    /// </summary>
    public static List<int>? guild_mine_buff_sub_list;

    /// <inheritdoc cref="guild_mine_buff_sub_list"/>
    public static ref List<int>? VeinHindrances => ref guild_mine_buff_sub_list;

    /// <summary>
    /// The two hazards of the headquarters, a secret realm; null where a hazard is missing. Each hazard is a record of the
    /// table of body tools.
    /// </summary>
    public static GDEBodyToolRootData?[] cur_mi_jing_b_map_event = new GDEBodyToolRootData?[2];

    /// <inheritdoc cref="cur_mi_jing_b_map_event"/>
    public static ref GDEBodyToolRootData?[] HeadquartersHazards => ref cur_mi_jing_b_map_event;
}
