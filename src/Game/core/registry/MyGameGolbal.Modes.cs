namespace EmberWilds;

// The mode that is played
public static partial class MyGameGolbal
{
    /// <summary>The player is in a chapter map.</summary>
    public static bool isInChapter;

    /// <summary>The player is in one of the twenty stages of the stage challenge.</summary>
    public static bool isInActiveChapter;

    /// <summary>The player is in the game room.</summary>
    public static bool isInGameRoom;

    /// <summary>The stage of the stage challenge that is being fought, from 1.</summary>
    public static int curBattleActiveChapter;

    /// <summary>Game time from which a run is timed, for the ranking or the best time; <see cref="RunTime.NotMeasured"/> = none is.</summary>
    public static float chapter_battle_time = -1f;

    /// <summary>The chapter that was won last; -1 = none.</summary>
    public static int cur_win_chapter_id = -1;

    /// <summary>The map on which a survivor waits for certain; 0 = none.</summary>
    public static int curHasSurviorMapId;

    /// <summary>The player is in the limit challenge.</summary>
    public static bool isInJiXian;

    /// <summary>The street of the limit challenge, from 1.</summary>
    public static int cur_jiXian_floor = 1;

    /// <summary>The player is in the rescue, in which he leads survivors through fog to a tent.</summary>
    public static bool isInYingJiu;

    /// <summary>Survivors whom he has led to the tent on this run of the rescue.</summary>
    public static int curYingJiuNpcCount;

    /// <summary>The kind of fog bank in which the player stands in the rescue: 1 poison, 2 cold, 3 sand; 0 outside.</summary>
    public static int curYingJiuAreaType;

    /// <summary>The player is in the graveyard.</summary>
    public static bool isInMuDi;

    /// <summary>The player is in the second maze, a short cut through <see cref="MapId.DarkMaze"/>.</summary>
    public static bool isInMiGong;

    /// <summary>The player is in the fight against the day's mutant.</summary>
    public static bool isInCoreBattle;

    /// <summary>The player is in the survival mode.</summary>
    public static bool isInLivePlaying;

    /// <summary>The island of the survival mode, from 1; 0 at its base.</summary>
    public static int cur_in_live_chapter = 1;

    /// <summary>Game time at which the fight for the survival mode's boss began; 0 = it is over.</summary>
    public static float live_boss_battle_time;

    /// <summary>The player is in the abyss.</summary>
    public static bool isInDeepHole1000;

    /// <summary>The difficulty of the abyss: 1, or 2 for the nightmare.</summary>
    public static int curFireDeepHoleDiff = 1;

    /// <summary>The floor of the abyss. For scripts; the game itself has no use for it.</summary>
    public static int curDeepHole1000FloorId;

    /// <summary>The player is in one of the two secret realms.</summary>
    public static bool isInMiJing;

    /// <summary>The player is in the first secret realm, in which a meeting is broken up.</summary>
    public static bool isInMiJingA;

    /// <summary>The player is in the second realm, the headquarters.</summary>
    public static bool isInMiJingB;

    /// <summary>The helper whom a newcomer picks in the foundry is at his side.</summary>
    public static bool isInGuideZhuZhan1;

    /// <summary>The player is in the mine.</summary>
    public static bool isInKuangDong;

    /// <summary>The difficulty of the mine: 1, or 2 for the nightmare.</summary>
    public static int curFireKuangDongDiff = 1;

    /// <summary>Which two of the three colours of monsters the mine makes stronger: an <see cref="OrePair"/>.</summary>
    public static int cur_kuang_dong_monster_type = OrePair.RedAndBlue;

    /// <summary>What the mine multiplies for monsters of the first of its two stronger colours: the attack of red ones, the health of blue ones.</summary>
    public static float cur_kuang_dong_monster_rate_1 = 1.0f;

    /// <summary>What the mine does for monsters of the second of its two stronger colours: it multiplies the health of blue ones, and divides the damage that green ones take.</summary>
    public static float cur_kuang_dong_monster_rate_2 = 1.0f;

    /// <summary>The player is in the forest.</summary>
    public static bool isInForst;

    /// <summary>The day of the forest whose boss the player fights, from 1; he may have chosen an earlier one than today's.</summary>
    public static int curForstDay = 1;

    /// <summary>The player is in the fight against the world boss.</summary>
    public static bool isInWorldBoss;

    /// <summary>The player is under the rainbow.</summary>
    public static bool isInCaiHong;

    /// <summary>The player is in the mech battle.</summary>
    public static bool isInJiJiaBattle;

    /// <summary>The difficulty of the mech battle: a <see cref="Difficulty"/>.</summary>
    public static int curJiJiaBattleDif = Difficulty.Normal;

    /// <summary>The chapter of the mech battle, from 1.</summary>
    public static int curJiJiaBattleChapter = 1;

    /// <summary>By what share monsters hit harder in the mech battle.</summary>
    public static float in_ji_jia_battle_monster_damage_up_rate;

    /// <summary>The share of a hit that monsters don't feel in the mech battle.</summary>
    public static float in_ji_jia_battle_monster_def_up_rate;

    /// <summary>A lift or a hoist carries the player: the pause menu stays closed.</summary>
    public static bool isInMap1Machine;

    /// <summary>A season pass was just used from the bag; the season-pass window checks and clears it.</summary>
    public static bool isUseItemType23;

    /// <summary>A follower has just fallen, or was sent home to rest: until he is there, none is looked at or healed.</summary>
    public static bool isXiuZhanIng;

    /// <summary>The travelling merchant is in the camp.</summary>
    public static bool isTripShopperIn;

    /// <summary>Deaths that are still missing in a fight against two bosses, or against one who has to die twice.</summary>
    public static int Double_Boss_No_Dead_Count;

    /// <summary>Where the player comes out on the next map: a <see cref="Landing"/>.</summary>
    public static int map_exit_to_point_type;

    /// <summary>Bolts that lie in this level of the adventure.</summary>
    public static int curMapAllScore;

    /// <summary>Bolts that the player has taken in this level of the adventure.</summary>
    public static int curMapGetScore;
}
