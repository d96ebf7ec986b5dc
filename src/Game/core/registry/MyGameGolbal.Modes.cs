namespace EmberWilds;

// The mode that is played
public static partial class MyGameGolbal
{
    /// <summary>The player is in a chapter map.</summary>
    public static bool isInChapter;

    /// <inheritdoc cref="isInChapter"/>
    public static ref bool IsInChapter => ref isInChapter;

    /// <summary>The player is in one of the twenty stages of the stage challenge.</summary>
    public static bool isInActiveChapter;

    /// <summary>The player is in one of the twenty stages of an event.</summary>
    public static ref bool IsInStageChallenge => ref isInActiveChapter;

    /// <summary>The player is in the game room.</summary>
    public static bool isInGameRoom;

    /// <inheritdoc cref="isInGameRoom"/>
    public static ref bool IsInGameRoom => ref isInGameRoom;

    /// <summary>The stage of the stage challenge that is being fought, from 1.</summary>
    public static int curBattleActiveChapter;

    /// <summary>The one of the twenty stages of an event that is being fought, from 1.</summary>
    public static ref int EventStageInFight => ref curBattleActiveChapter;

    /// <summary>Game time from which a run is timed, for the ranking or the best time; <see cref="RunTime.NotMeasured"/> = none is.</summary>
    public static float chapter_battle_time = -1f;

    /// <summary>Game time from which a run is timed, for the ranking or the best time; <see cref="RunTime.NotMeasured"/> = none is.</summary>
    public static ref float TimedRunSince => ref chapter_battle_time;

    /// <summary>The chapter that was won last; -1 = none.</summary>
    public static int cur_win_chapter_id = -1;

    /// <summary>The chapter that was won last; -1 = none yet.</summary>
    public static ref int LastWonChapter => ref cur_win_chapter_id;

    /// <summary>The map on which a survivor waits for certain; 0 = none.</summary>
    public static int curHasSurviorMapId;

    /// <summary>The map on which a survivor waits for certain; 0 = none.</summary>
    public static ref int MapOfSureSurvivor => ref curHasSurviorMapId;

    /// <summary>The player is in the limit challenge.</summary>
    public static bool isInJiXian;

    /// <inheritdoc cref="isInJiXian"/>
    public static ref bool IsInLimitChallenge => ref isInJiXian;

    /// <summary>The street of the limit challenge, from 1.</summary>
    public static int cur_jiXian_floor = 1;

    /// <summary>The street of the limit challenge that is being fought: of twelve, from 1.</summary>
    public static ref int LimitChallengeStreet => ref cur_jiXian_floor;

    /// <summary>The player is in the rescue, in which he leads survivors through fog to a tent.</summary>
    public static bool isInYingJiu;

    /// <inheritdoc cref="isInYingJiu"/>
    public static ref bool IsInRescue => ref isInYingJiu;

    /// <summary>Survivors whom he has led to the tent on this run of the rescue.</summary>
    public static int curYingJiuNpcCount;

    /// <summary>Survivors whom he has led to the tent on this run of the rescue.</summary>
    public static ref int RescuedSurvivors => ref curYingJiuNpcCount;

    /// <summary>The kind of fog bank in which the player stands in the rescue: 1 poison, 2 cold, 3 sand; 0 outside.</summary>
    public static int curYingJiuAreaType;

    /// <summary>The fog bank in which he stands in the rescue: 1 poison, 2 cold, 3 sand; 0 outside.</summary>
    public static ref int RescueFogKind => ref curYingJiuAreaType;

    /// <summary>The player is in the graveyard.</summary>
    public static bool isInMuDi;

    /// <inheritdoc cref="isInMuDi"/>
    public static ref bool IsInGraveyard => ref isInMuDi;

    /// <summary>The player is in the second maze, a short cut through <see cref="MapId.DarkMaze"/>.</summary>
    public static bool isInMiGong;

    /// <inheritdoc cref="isInMiGong"/>
    public static ref bool IsInSecondMaze => ref isInMiGong;

    /// <summary>The player is in the fight against the day's mutant.</summary>
    public static bool isInCoreBattle;

    /// <summary>The player fights the mutant of the day.</summary>
    public static ref bool IsInMutantFight => ref isInCoreBattle;

    /// <summary>The player is in the survival mode.</summary>
    public static bool isInLivePlaying;

    /// <inheritdoc cref="isInLivePlaying"/>
    public static ref bool IsInSurvival => ref isInLivePlaying;

    /// <summary>The island of the survival mode, from 1; 0 at its base.</summary>
    public static int cur_in_live_chapter = 1;

    /// <summary>The island of the survival mode, from 1; 0 at its base.</summary>
    public static ref int SurvivalIsland => ref cur_in_live_chapter;

    /// <summary>Game time at which the fight for the survival mode's boss began; 0 = it is over.</summary>
    public static float live_boss_battle_time;

    /// <summary>Game time at which the fight for the survival mode's boss began; 0 = it is over.</summary>
    public static ref float SurvivalBossSince => ref live_boss_battle_time;

    /// <summary>The player is in the abyss.</summary>
    public static bool isInDeepHole1000;

    /// <inheritdoc cref="isInDeepHole1000"/>
    public static ref bool IsInAbyss => ref isInDeepHole1000;

    /// <summary>The difficulty of the abyss: 1, or 2 for the nightmare.</summary>
    public static int curFireDeepHoleDiff = 1;

    /// <summary>The abyss has two: <see cref="Difficulty.Normal"/>, and 2 is the nightmare.</summary>
    public static ref int AbyssDifficulty => ref curFireDeepHoleDiff;

    /// <summary>The floor of the abyss. For scripts; the game itself has no use for it.</summary>
    public static int curDeepHole1000FloorId;

    /// <summary>The player is in one of the two secret realms.</summary>
    public static bool isInMiJing;

    /// <summary>The player is in either secret realm.</summary>
    public static ref bool IsInSecretRealm => ref isInMiJing;

    /// <summary>The player is in the first secret realm, in which a meeting is broken up.</summary>
    public static bool isInMiJingA;

    /// <summary>The player is in the realm where a meeting is broken up.</summary>
    public static ref bool IsBreakingUpMeeting => ref isInMiJingA;

    /// <summary>The player is in the second realm, the headquarters.</summary>
    public static bool isInMiJingB;

    /// <summary>The player is in the other realm, the headquarters.</summary>
    public static ref bool IsInHeadquarters => ref isInMiJingB;

    /// <summary>The helper whom a newcomer picks in the foundry is at his side.</summary>
    public static bool isInGuideZhuZhan1;

    /// <summary>The helper whom a newcomer picks in the foundry is at his side.</summary>
    public static ref bool IsWithTutorialHelper => ref isInGuideZhuZhan1;

    /// <summary>The player is in the mine.</summary>
    public static bool isInKuangDong;

    /// <inheritdoc cref="isInKuangDong"/>
    public static ref bool IsInMine => ref isInKuangDong;

    /// <summary>The difficulty of the mine: 1, or 2 for the nightmare.</summary>
    public static int curFireKuangDongDiff = 1;

    /// <summary>The mine has two: <see cref="Difficulty.Normal"/>, and 2 is the nightmare.</summary>
    public static ref int MineDifficulty => ref curFireKuangDongDiff;

    /// <summary>Which two of the three colours of monsters the mine makes stronger: an <see cref="OrePair"/>.</summary>
    public static int cur_kuang_dong_monster_type = OrePair.RedAndBlue;

    /// <summary>Which two of the three colours of monsters the mine makes stronger: an <see cref="OrePair"/>.</summary>
    public static ref int StrengthenedMineColours => ref cur_kuang_dong_monster_type;

    /// <summary>What the mine multiplies for monsters of the first of its two stronger colours: the attack of red ones, the health of blue ones.</summary>
    public static float cur_kuang_dong_monster_rate_1 = 1.0f;

    /// <summary>What the mine multiplies for monsters of the first of its two stronger colours: the attack of red ones, the health of blue ones.</summary>
    public static ref float MineStrengthOfFirstColour => ref cur_kuang_dong_monster_rate_1;

    /// <summary>What the mine does for monsters of the second of its two stronger colours: it multiplies the health of blue ones, and divides the damage that green ones take.</summary>
    public static float cur_kuang_dong_monster_rate_2 = 1.0f;

    /// <summary>What the mine does for monsters of the second of its two stronger colours: it multiplies the health of blue ones, and divides the damage that green ones take.</summary>
    public static ref float MineStrengthOfSecondColour => ref cur_kuang_dong_monster_rate_2;

    /// <summary>The player is in the forest.</summary>
    public static bool isInForst;

    /// <inheritdoc cref="isInForst"/>
    public static ref bool IsInForest => ref isInForst;

    /// <summary>The day of the forest whose boss the player fights, from 1; he may have chosen an earlier one than today's.</summary>
    public static int curForstDay = 1;

    /// <summary>The day of the trail whose guardian he fights, from 1.</summary>
    public static ref int ForestDayInFight => ref curForstDay;

    /// <summary>The player is in the fight against the world boss.</summary>
    public static bool isInWorldBoss;

    /// <inheritdoc cref="isInWorldBoss"/>
    public static ref bool IsInWorldBossFight => ref isInWorldBoss;

    /// <summary>The player is under the rainbow.</summary>
    public static bool isInCaiHong;

    /// <inheritdoc cref="isInCaiHong"/>
    public static ref bool IsInRainbow => ref isInCaiHong;

    /// <summary>The player is in the mech battle.</summary>
    public static bool isInJiJiaBattle;

    /// <inheritdoc cref="isInJiJiaBattle"/>
    public static ref bool IsInMechBattle => ref isInJiJiaBattle;

    /// <summary>The difficulty of the mech battle: a <see cref="Difficulty"/>.</summary>
    public static int curJiJiaBattleDif = Difficulty.Normal;

    /// <summary>The difficulty of the mech battle: a <see cref="Difficulty"/>.</summary>
    public static ref int MechBattleDifficulty => ref curJiJiaBattleDif;

    /// <summary>The chapter of the mech battle, from 1.</summary>
    public static int curJiJiaBattleChapter = 1;

    /// <summary>The chapter of the mech battle, from 1.</summary>
    public static ref int MechBattleChapter => ref curJiJiaBattleChapter;

    /// <summary>By what share monsters hit harder in the mech battle.</summary>
    public static float in_ji_jia_battle_monster_damage_up_rate;

    /// <summary>By what share monsters hit harder in the mech battle.</summary>
    public static ref float MechBattleMonsterDamageBonus => ref in_ji_jia_battle_monster_damage_up_rate;

    /// <summary>The share of a hit that monsters don't feel in the mech battle.</summary>
    public static float in_ji_jia_battle_monster_def_up_rate;

    /// <summary>The share of a hit that monsters don't feel in the mech battle.</summary>
    public static ref float MechBattleMonsterDefenceBonus => ref in_ji_jia_battle_monster_def_up_rate;

    /// <summary>A lift or a hoist carries the player: the pause menu stays closed.</summary>
    public static bool isInMap1Machine;

    /// <summary>A lift or a hoist carries him; nothing may hold it up.</summary>
    public static ref bool IsOnLift => ref isInMap1Machine;

    /// <summary>A season pass was just used from the bag; the season-pass window checks and clears it.</summary>
    public static bool isUseItemType23;

    /// <summary>The window of the season opens the sale of passes at once, since he has tapped a pass in the bag.</summary>
    public static ref bool OpensPassSale => ref isUseItemType23;

    /// <summary>A follower has just fallen, or was sent home to rest: until he is there, none is looked at or healed.</summary>
    public static bool isXiuZhanIng;

    /// <summary>A follower has just fallen, or was sent home to rest: until he is there, none is looked at or healed.</summary>
    public static ref bool IsFollowerGoingToRest => ref isXiuZhanIng;

    /// <summary>The travelling merchant is in the camp.</summary>
    public static bool isTripShopperIn;

    /// <summary>The travelling merchant is in the camp.</summary>
    public static ref bool IsMerchantHere => ref isTripShopperIn;

    /// <summary>Deaths that are still missing in a fight against two bosses, or against one who has to die twice.</summary>
    public static int Double_Boss_No_Dead_Count;

    /// <summary>Deaths that are still missing in a fight against two bosses, or against one who has to die twice.</summary>
    public static ref int DoubleBossDeathsLeft => ref Double_Boss_No_Dead_Count;

    /// <summary>Where the player comes out on the next map: a <see cref="Landing"/>.</summary>
    public static int map_exit_to_point_type;

    /// <summary>Where he lands on the next map: a <see cref="Landing"/>.</summary>
    public static ref int NextLanding => ref map_exit_to_point_type;

    /// <summary>Bolts that lie in this level of the adventure.</summary>
    public static int curMapAllScore;

    /// <summary>Bolts that lie in this level of the adventure.</summary>
    public static ref int BoltsInLevel => ref curMapAllScore;

    /// <summary>Bolts that the player has taken in this level of the adventure.</summary>
    public static int curMapGetScore;

    /// <summary>Bolts that the player has taken in this level of the adventure.</summary>
    public static ref int BoltsTaken => ref curMapGetScore;
}
