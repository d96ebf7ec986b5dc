namespace EmberWilds;

// The mode that is played
public static partial class MyGameGolbal
{
    /// <summary>In a chapter map.</summary>
    public static bool isInChapter;

    /// <summary>In a stage of the twenty.</summary>
    public static bool isInActiveChapter;

    /// <summary>In the game room.</summary>
    public static bool isInGameRoom;

    /// <summary>The stage that is being fought, from 1.</summary>
    public static int curBattleActiveChapter;

    /// <summary>Game time at which the timed fight has begun; -1 = none runs.</summary>
    public static float chapter_battle_time = -1f;

    /// <summary>The chapter that was won last; -1 = none.</summary>
    public static int cur_win_chapter_id = -1;

    /// <summary>The map on which a survivor waits for certain; 0 = none.</summary>
    public static int curHasSurviorMapId;

    /// <summary>In the limit challenge.</summary>
    public static bool isInJiXian;

    /// <summary>The street of the limit challenge, from 1.</summary>
    public static int cur_jiXian_floor = 1;

    /// <summary>In the rescue.</summary>
    public static bool isInYingJiu;

    /// <summary>Survivors rescued in this run.</summary>
    public static int curYingJiuNpcCount;

    /// <summary>The kind of fog bank in which the player stands; 0 = none.</summary>
    public static int curYingJiuAreaType;

    /// <summary>In the graveyard.</summary>
    public static bool isInMuDi;

    /// <summary>In the fight against a guild boss.</summary>
    public static bool isInGuildBoss;

    /// <summary>In a chapter of the guild.</summary>
    public static bool isInGuildChapter;

    /// <summary>In the guild's ore vein.</summary>
    public static bool isInGuildMineFight;

    /// <summary>Seconds until the ore that is being dug comes loose; 0 or less while nobody digs.</summary>
    public static float isGuildWaKuangIng;

    /// <summary>Ore that the player has dug in this run.</summary>
    public static int cur_my_get_kuang_count;

    /// <summary>Veins that are dug out.</summary>
    public static int cur_wa_kuang_count;

    /// <summary>In the maze.</summary>
    public static bool isInMiGong;

    /// <summary>In the fight against the day's mutant.</summary>
    public static bool isInCoreBattle;

    /// <summary>In the survival mode.</summary>
    public static bool isInLivePlaying;

    /// <summary>The island of the survival mode, from 1.</summary>
    public static int cur_in_live_chapter = 1;

    /// <summary>Game time at which the fight for the survival mode's boss began; 0 = it is over.</summary>
    public static float live_boss_battle_time;

    /// <summary>In the abyss.</summary>
    public static bool isInDeepHole1000;

    /// <summary>The tier of the abyss that is being fought, from 1.</summary>
    public static int curFireDeepHoleDiff = 1;

    /// <summary>The floor of the abyss.</summary>
    public static int curDeepHole1000FloorId;

    /// <summary>In a secret realm.</summary>
    public static bool isInMiJing;

    /// <summary>In the realm in which a meeting is broken up.</summary>
    public static bool isInMiJingA;

    /// <summary>In the headquarters.</summary>
    public static bool isInMiJingB;

    /// <summary>In one of the three arenas of the hunting contest.</summary>
    public static bool isInArenaBattleIng;

    /// <summary>In the arena for hunting.</summary>
    public static bool isInArenaBattle_1;

    /// <summary>In the arena for blades.</summary>
    public static bool isInArenaBattle_2;

    /// <summary>In the arena for guns.</summary>
    public static bool isInArenaBattle_3;

    /// <summary>Points won in this arena.</summary>
    public static int cur_Arena_Battle_Kill_Count;

    /// <summary>In the archery challenge.</summary>
    public static bool isInSpeedBattle;

    /// <summary>Its floor, from 1.</summary>
    public static int cur_SpeedBattle_floor;

    /// <summary>Floors that the player has skipped at its start.</summary>
    public static int cur_SpeedBattle_skip_floor;

    /// <summary>Its course.</summary>
    public static int cur_SpeedBattle_chapter;

    /// <summary>In the first assist tutorial.</summary>
    public static bool isInGuideZhuZhan1;

    /// <summary>In the mine.</summary>
    public static bool isInKuangDong;

    /// <summary>The tier of the mine that is being fought, from 1.</summary>
    public static int curFireKuangDongDiff = 1;

    /// <summary>The ores by which its monsters are strong: an <see cref="OrePair"/>.</summary>
    public static int cur_kuang_dong_monster_type = OrePair.RedAndBlue;

    /// <summary>How many times as strong the mine's monsters are by the first of its ores.</summary>
    public static float cur_kuang_dong_monster_rate_1 = 1.0f;

    /// <summary>By the second.</summary>
    public static float cur_kuang_dong_monster_rate_2 = 1.0f;

    /// <summary>In the forest.</summary>
    public static bool isInForst;

    /// <summary>The clearing of the forest, from 1.</summary>
    public static int curForstDay = 1;

    /// <summary>Before the world boss.</summary>
    public static bool isInWorldBoss;

    /// <summary>Under the rainbow.</summary>
    public static bool isInCaiHong;

    /// <summary>In the mech battle.</summary>
    public static bool isInJiJiaBattle;

    /// <summary>Its difficulty.</summary>
    public static int curJiJiaBattleDif = Difficulty.Normal;

    /// <summary>Its chapter.</summary>
    public static int curJiJiaBattleChapter = 1;

    /// <summary>How much harder its monsters hit.</summary>
    public static float in_ji_jia_battle_monster_damage_up_rate;

    /// <summary>How much more they stand.</summary>
    public static float in_ji_jia_battle_monster_def_up_rate;

    /// <summary>The machine event of map 1 is running; the pause menu stays closed and food and water do not drop meanwhile.</summary>
    public static bool isInMap1Machine;

    /// <summary>A season pass was just used from the bag; the season-pass window checks and clears it.</summary>
    public static bool isUseItemType23;

    /// <summary>A fighting follower's rest was requested from the follower screen.</summary>
    public static bool isXiuZhanIng;

    /// <summary>The travelling merchant is in the camp.</summary>
    public static bool isTripShopperIn;

    /// <summary>Deaths that are still missing in a fight against a boss who has to die twice.</summary>
    public static int Double_Boss_No_Dead_Count;

    /// <summary>Where he comes out on the next map: a <see cref="Landing"/>.</summary>
    public static int map_exit_to_point_type;

    /// <summary>Bolts in this level of the adventure.</summary>
    public static int curMapAllScore;

    /// <summary>Bolts that were taken in it.</summary>
    public static int curMapGetScore;
}
