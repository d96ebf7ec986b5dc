namespace EmberWilds;

// The mode that is played
public static partial class MyGameGolbal
{
    /// <summary>In a chapter map.</summary>
    public static bool isInChapter;

    /// <summary>In an activity chapter, in a game room.</summary>
    public static bool isInActiveChapter;
    public static bool isInGameRoom;

    /// <summary>Activity chapter being fought.</summary>
    public static int curBattleActiveChapter;

    /// <summary>Time spent in the chapter battle.</summary>
    public static float chapter_battle_time = -1f;

    /// <summary>Chapter just won.</summary>
    public static int cur_win_chapter_id = -1;

    /// <summary>Map that holds a survivor to rescue (SysObj).</summary>
    public static int curHasSurviorMapId;

    /// <summary>In the limit challenge, its floor.</summary>
    public static bool isInJiXian;
    public static int cur_jiXian_floor = 1;

    /// <summary>In the rescue mode, survivors rescued, area type.</summary>
    public static bool isInYingJiu;
    public static int curYingJiuNpcCount;
    public static int curYingJiuAreaType;

    /// <summary>In the graveyard.</summary>
    public static bool isInMuDi;

    /// <summary>In a guild boss, guild chapter, ore-vein fight.</summary>
    public static bool isInGuildBoss;
    public static bool isInGuildChapter;
    public static bool isInGuildMineFight;

    /// <summary>Guild mining state.</summary>
    public static float isGuildWaKuangIng;

    /// <summary>Ore taken by the player, ore mined.</summary>
    public static int cur_my_get_kuang_count;
    public static int cur_wa_kuang_count;

    /// <summary>In the maze.</summary>
    public static bool isInMiGong;

    public static bool isInCoreBattle;

    /// <summary>In the survival mode, its chapter.</summary>
    public static bool isInLivePlaying;
    public static int cur_in_live_chapter = 1;

    /// <summary>Game time at which the fight for the survival mode's boss began; 0 = it is over.</summary>
    public static float live_boss_battle_time;

    /// <summary>In the deep hole, its difficulty, its floor.</summary>
    public static bool isInDeepHole1000;
    public static int curFireDeepHoleDiff = 1;
    public static int curDeepHole1000FloorId;

    /// <summary>In a secret realm, realm A, realm B.</summary>
    public static bool isInMiJing;
    public static bool isInMiJingA;
    public static bool isInMiJingB;

    /// <summary>In an arena, and which of three.</summary>
    public static bool isInArenaBattleIng;
    public static bool isInArenaBattle_1;
    public static bool isInArenaBattle_2;
    public static bool isInArenaBattle_3;

    public static int cur_Arena_Battle_Kill_Count;

    /// <summary>The speed challenge, its floor, skipped floors, chapter.</summary>
    public static bool isInSpeedBattle;
    public static int cur_SpeedBattle_floor;
    public static int cur_SpeedBattle_skip_floor;
    public static int cur_SpeedBattle_chapter;

    /// <summary>In the first assist tutorial.</summary>
    public static bool isInGuideZhuZhan1;

    /// <summary>In the mine, its difficulty, its monster type.</summary>
    public static bool isInKuangDong;
    public static int curFireKuangDongDiff = 1;
    public static int cur_kuang_dong_monster_type = OrePair.RedAndBlue;

    /// <summary>The mine's two monster multipliers.</summary>
    public static float cur_kuang_dong_monster_rate_1 = 1.0f;
    public static float cur_kuang_dong_monster_rate_2 = 1.0f;

    /// <summary>In the frost mode, its day.</summary>
    public static bool isInForst;
    public static int curForstDay = 1;

    /// <summary>In the world boss, in the rainbow map.</summary>
    public static bool isInWorldBoss;
    public static bool isInCaiHong;

    /// <summary>In the mech battle, its difficulty and chapter.</summary>
    public static bool isInJiJiaBattle;
    public static int curJiJiaBattleDif = Difficulty.Normal;
    public static int curJiJiaBattleChapter = 1;

    /// <summary>Monster damage and defence raise of the mech battle.</summary>
    public static float in_ji_jia_battle_monster_damage_up_rate;
    public static float in_ji_jia_battle_monster_def_up_rate;

    /// <summary>The machine event of map 1 is running; the pause menu stays closed and food and water do not drop meanwhile.</summary>
    public static bool isInMap1Machine;

    /// <summary>An item of type 23 was just used from the bag; the season-pass window checks and clears it.</summary>
    public static bool isUseItemType23;

    /// <summary>A fighting follower's rest was requested from the follower screen.</summary>
    public static bool isXiuZhanIng;
    public static bool isTripShopperIn;
    public static int Double_Boss_No_Dead_Count;

    /// <summary>Kind of exit by which the player left the map (exit codes such as 9900, 9980, 9981).</summary>
    public static int map_exit_to_point_type;

    /// <summary>Score of the current map: possible and gained.</summary>
    public static int curMapAllScore;
    public static int curMapGetScore;
}
