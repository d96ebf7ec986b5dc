namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static bool isInChapter;

    public static ref bool IsInChapter => ref isInChapter;

    public static bool isInActiveChapter;

    public static ref bool IsInStageChallenge => ref isInActiveChapter;

    public static bool isInGameRoom;

    public static ref bool IsInGameRoom => ref isInGameRoom;

    /// <summary>The stage of the stage challenge that is being fought, from 1.</summary>
    public static int curBattleActiveChapter;

    /// <inheritdoc cref="curBattleActiveChapter"/>
    public static ref int EventStageInFight => ref curBattleActiveChapter;

    /// <summary>
    /// Game time at which the timed run began, for the ranking or the best time;
    /// <see cref="RunTime.NotMeasured"/> = no run is timed.
    /// </summary>
    public static float chapter_battle_time = -1f;

    /// <inheritdoc cref="chapter_battle_time"/>
    public static ref float TimedRunSince => ref chapter_battle_time;

    /// <summary>The chapter that was won last; -1 = none yet.</summary>
    public static int cur_win_chapter_id = -1;

    /// <inheritdoc cref="cur_win_chapter_id"/>
    public static ref int LastWonChapter => ref cur_win_chapter_id;

    /// <summary>The map on which the player is sure to find a survivor; 0 = none.</summary>
    public static int curHasSurviorMapId;

    /// <inheritdoc cref="curHasSurviorMapId"/>
    public static ref int MapOfSureSurvivor => ref curHasSurviorMapId;

    public static bool isInJiXian;

    public static ref bool IsInLimitChallenge => ref isInJiXian;

    /// <summary>The street of the limit challenge on which the player fights, from 1 to 12.</summary>
    public static int cur_jiXian_floor = 1;

    /// <inheritdoc cref="cur_jiXian_floor"/>
    public static ref int LimitChallengeStreet => ref cur_jiXian_floor;

    public static bool isInYingJiu;

    public static ref bool IsInRescue => ref isInYingJiu;

    public static int curYingJiuNpcCount;

    public static ref int RescuedSurvivors => ref curYingJiuNpcCount;

    /// <summary>The kind of fog bank in which the player stands in the rescue: 1 poison, 2 cold, 3 sand; 0 outside.</summary>
    public static int curYingJiuAreaType;

    /// <inheritdoc cref="curYingJiuAreaType"/>
    public static ref int RescueFogKind => ref curYingJiuAreaType;

    public static bool isInMuDi;

    public static ref bool IsInGraveyard => ref isInMuDi;

    /// <summary>True while the player is in the second maze, a short cut through <see cref="MapId.DarkMaze"/>.</summary>
    public static bool isInMiGong;

    /// <inheritdoc cref="isInMiGong"/>
    public static ref bool IsInSecondMaze => ref isInMiGong;

    public static bool isInCoreBattle;

    public static ref bool IsInMutantFight => ref isInCoreBattle;

    public static bool isInLivePlaying;

    public static ref bool IsInSurvival => ref isInLivePlaying;

    /// <summary>The island of the survival mode, from 1; 0 at its base.</summary>
    public static int cur_in_live_chapter = 1;

    /// <inheritdoc cref="cur_in_live_chapter"/>
    public static ref int SurvivalIsland => ref cur_in_live_chapter;

    /// <summary>Game time at which the fight against the survival mode's boss began; 0 = no fight is on.</summary>
    public static float live_boss_battle_time;

    /// <inheritdoc cref="live_boss_battle_time"/>
    public static ref float SurvivalBossSince => ref live_boss_battle_time;

    public static bool isInDeepHole1000;

    public static ref bool IsInAbyss => ref isInDeepHole1000;

    /// <summary>The difficulty of the abyss: <see cref="Difficulty.Normal"/>, or 2 for the nightmare.</summary>
    public static int curFireDeepHoleDiff = 1;

    /// <inheritdoc cref="curFireDeepHoleDiff"/>
    public static ref int AbyssDifficulty => ref curFireDeepHoleDiff;

    public static int curDeepHole1000FloorId;

    public static bool isInMiJing;

    public static ref bool IsInSecretRealm => ref isInMiJing;

    /// <summary>True while the player is in the first secret realm, in which a meeting is broken up.</summary>
    public static bool isInMiJingA;

    /// <inheritdoc cref="isInMiJingA"/>
    public static ref bool IsBreakingUpMeeting => ref isInMiJingA;

    public static bool isInMiJingB;

    public static ref bool IsInHeadquarters => ref isInMiJingB;

    /// <summary>True while the helper whom a newcomer picks in the foundry is at the player's side.</summary>
    public static bool isInGuideZhuZhan1;

    /// <inheritdoc cref="isInGuideZhuZhan1"/>
    public static ref bool IsWithTutorialHelper => ref isInGuideZhuZhan1;

    public static bool isInKuangDong;

    public static ref bool IsInMine => ref isInKuangDong;

    /// <summary>The difficulty of the mine: <see cref="Difficulty.Normal"/>, or 2 for the nightmare.</summary>
    public static int curFireKuangDongDiff = 1;

    /// <inheritdoc cref="curFireKuangDongDiff"/>
    public static ref int MineDifficulty => ref curFireKuangDongDiff;

    /// <summary>The two colours of monsters, out of three, that the mine makes stronger: an <see cref="OrePair"/>.</summary>
    public static int cur_kuang_dong_monster_type = OrePair.RedAndBlue;

    /// <inheritdoc cref="cur_kuang_dong_monster_type"/>
    public static ref int StrengthenedMineColours => ref cur_kuang_dong_monster_type;

    /// <summary>The factor by which the mine strengthens monsters of the first of its two stronger colours.</summary>
    public static float cur_kuang_dong_monster_rate_1 = 1.0f;

    /// <inheritdoc cref="cur_kuang_dong_monster_rate_1"/>
    public static ref float MineStrengthOfFirstColour => ref cur_kuang_dong_monster_rate_1;

    /// <summary>The factor by which the mine strengthens monsters of the second of its two stronger colours.</summary>
    public static float cur_kuang_dong_monster_rate_2 = 1.0f;

    /// <inheritdoc cref="cur_kuang_dong_monster_rate_2"/>
    public static ref float MineStrengthOfSecondColour => ref cur_kuang_dong_monster_rate_2;

    public static bool isInForst;

    public static ref bool IsInForest => ref isInForst;

    /// <summary>The day of the forest whose boss the player fights, from 1.</summary>
    public static int curForstDay = 1;

    /// <inheritdoc cref="curForstDay"/>
    public static ref int ForestDayInFight => ref curForstDay;

    public static bool isInWorldBoss;

    public static ref bool IsInWorldBossFight => ref isInWorldBoss;

    public static bool isInCaiHong;

    public static ref bool IsInRainbow => ref isInCaiHong;

    public static bool isInJiJiaBattle;

    public static ref bool IsInMechBattle => ref isInJiJiaBattle;

    /// <summary>The difficulty of the mech battle: a <see cref="Difficulty"/>.</summary>
    public static int curJiJiaBattleDif = Difficulty.Normal;

    /// <inheritdoc cref="curJiJiaBattleDif"/>
    public static ref int MechBattleDifficulty => ref curJiJiaBattleDif;

    /// <summary>The chapter of the mech battle, from 1.</summary>
    public static int curJiJiaBattleChapter = 1;

    /// <inheritdoc cref="curJiJiaBattleChapter"/>
    public static ref int MechBattleChapter => ref curJiJiaBattleChapter;

    public static float in_ji_jia_battle_monster_damage_up_rate;

    public static ref float MechBattleMonsterDamageBonus => ref in_ji_jia_battle_monster_damage_up_rate;

    public static float in_ji_jia_battle_monster_def_up_rate;

    public static ref float MechBattleMonsterDefenceBonus => ref in_ji_jia_battle_monster_def_up_rate;

    public static bool isInMap1Machine;

    public static ref bool IsOnLift => ref isInMap1Machine;

    /// <summary>True when the player has just tapped a season ticket in the bag.</summary>
    public static bool isUseItemType23;

    /// <inheritdoc cref="isUseItemType23"/>
    public static ref bool OpensPassSale => ref isUseItemType23;

    /// <summary>True while a follower who has fallen or was sent home is on his way to rest.</summary>
    public static bool isXiuZhanIng;

    /// <inheritdoc cref="isXiuZhanIng"/>
    public static ref bool IsFollowerGoingToRest => ref isXiuZhanIng;

    public static bool isTripShopperIn;

    public static ref bool IsMerchantHere => ref isTripShopperIn;

    /// <summary>
    /// How many more times a boss must die in a fight against two bosses, or against one boss who has to die
    /// twice.
    /// </summary>
    public static int Double_Boss_No_Dead_Count;

    /// <inheritdoc cref="Double_Boss_No_Dead_Count"/>
    public static ref int DoubleBossDeathsLeft => ref Double_Boss_No_Dead_Count;

    /// <summary>Where the player comes out on the next map: a <see cref="Landing"/>.</summary>
    public static int map_exit_to_point_type;

    /// <inheritdoc cref="map_exit_to_point_type"/>
    public static ref int NextLanding => ref map_exit_to_point_type;

    public static int curMapAllScore;

    public static ref int BoltsInLevel => ref curMapAllScore;

    public static int curMapGetScore;

    public static ref int BoltsTaken => ref curMapGetScore;
}
