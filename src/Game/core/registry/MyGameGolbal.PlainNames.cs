namespace EmberWilds;

// Code says these for the fields whose given names nobody could guess; scripts know the fields themselves
public static partial class MyGameGolbal
{
    /// <summary>The second part of the main windows: what the player is rewarded for, pets, help and the challenge modes.</summary>
    public static ref V_Gameing_UI_Root_2 RewardWindows => ref vGameingUIRoot2;

    /// <summary>The third part of the main windows: the shelter, what grows there, and other people.</summary>
    public static ref V_Gameing_UI_Root_3 ShelterWindows => ref vGameingUIRoot3;

    /// <summary>Null once the player has entered the game.</summary>
    public static ref MainGame_1? TitleScene => ref mainGame;

    /// <summary>The player's stamina, which pays for journeys and stages.</summary>
    public static ref int Stamina => ref cur_player_heal;

    /// <summary>The server's clock, as it runs on here.</summary>
    public static ref DateTime ServerNow => ref gb_server_time_front;

    /// <summary>What the server's clock showed when the server last told it.</summary>
    public static ref DateTime LastServerTime => ref gb_server_time;

    /// <summary>The player is in another player's shelter.</summary>
    public static ref bool IsVisiting => ref is_in_other_baseCity;

    /// <summary>A follower has just fallen, or was sent home to rest: until he is there, none is looked at or healed.</summary>
    public static ref bool IsFollowerGoingToRest => ref isXiuZhanIng;

    /// <inheritdoc cref="gb_is_change_scene_ing"/>
    public static ref bool IsTravelling => ref gb_is_change_scene_ing;

    /// <inheritdoc cref="isInLivePlaying"/>
    public static ref bool IsInSurvival => ref isInLivePlaying;

    /// <inheritdoc cref="isInJiXian"/>
    public static ref bool IsInLimitChallenge => ref isInJiXian;

    /// <inheritdoc cref="isInYingJiu"/>
    public static ref bool IsInRescue => ref isInYingJiu;

    /// <inheritdoc cref="isInSpeedBattle"/>
    public static ref bool IsInArchery => ref isInSpeedBattle;

    /// <inheritdoc cref="isInJiJiaBattle"/>
    public static ref bool IsInMechBattle => ref isInJiJiaBattle;

    /// <summary>In any of its three arenas.</summary>
    public static ref bool IsInHuntingContest => ref isInArenaBattleIng;

    /// <inheritdoc cref="isInKuangDong"/>
    public static ref bool IsInMine => ref isInKuangDong;

    /// <inheritdoc cref="isInForst"/>
    public static ref bool IsInForest => ref isInForst;

    /// <inheritdoc cref="isInMiGong"/>
    public static ref bool IsInSecondMaze => ref isInMiGong;

    /// <inheritdoc cref="isInCaiHong"/>
    public static ref bool IsInRainbow => ref isInCaiHong;

    /// <inheritdoc cref="isInMuDi"/>
    public static ref bool IsInGraveyard => ref isInMuDi;

    /// <inheritdoc cref="isInDeepHole1000"/>
    public static ref bool IsInAbyss => ref isInDeepHole1000;

    /// <summary>The player is in one of the twenty stages of an event.</summary>
    public static ref bool IsInStageChallenge => ref isInActiveChapter;

    /// <summary>The one of the twenty stages of an event that is being fought, from 1.</summary>
    public static ref int EventStageInFight => ref curBattleActiveChapter;

    /// <summary>The abyss has two: <see cref="Difficulty.Normal"/>, and 2 is the nightmare.</summary>
    public static ref int AbyssDifficulty => ref curFireDeepHoleDiff;

    /// <summary>The mine has two: <see cref="Difficulty.Normal"/>, and 2 is the nightmare.</summary>
    public static ref int MineDifficulty => ref curFireKuangDongDiff;

    /// <summary>The difficulty of the mech battle: a <see cref="Difficulty"/>.</summary>
    public static ref int MechBattleDifficulty => ref curJiJiaBattleDif;

    /// <summary>The chapter of the mech battle, from 1.</summary>
    public static ref int MechBattleChapter => ref curJiJiaBattleChapter;

    /// <summary>The share by which monsters hit harder in the mech battle.</summary>
    public static ref float MechBattleMonsterDamageBonus => ref in_ji_jia_battle_monster_damage_up_rate;

    /// <summary>The share of a hit that monsters don't feel in the mech battle.</summary>
    public static ref float MechBattleMonsterDefenceBonus => ref in_ji_jia_battle_monster_def_up_rate;

    /// <summary>Which two of the three colours of monsters the mine makes stronger: an <see cref="OrePair"/>.</summary>
    public static ref int StrengthenedMineColours => ref cur_kuang_dong_monster_type;

    /// <summary>The day of the trail whose guardian he fights, from 1.</summary>
    public static ref int ForestDayInFight => ref curForstDay;

    /// <summary>The street of the limit challenge that is being fought: of twelve, from 1.</summary>
    public static ref int LimitChallengeStreet => ref cur_jiXian_floor;

    /// <inheritdoc cref="cur_SpeedBattle_chapter"/>
    public static ref int ArcheryCourseNumber => ref cur_SpeedBattle_chapter;

    /// <inheritdoc cref="cur_SpeedBattle_floor"/>
    public static ref int ArcheryFloor => ref cur_SpeedBattle_floor;

    /// <inheritdoc cref="cur_SpeedBattle_skip_floor"/>
    public static ref int ArcheryFloorsSkipped => ref cur_SpeedBattle_skip_floor;

    /// <summary>Survivors whom he has led to the tent on this run of the rescue.</summary>
    public static ref int RescuedSurvivors => ref curYingJiuNpcCount;

    /// <summary>The record of the fog bank in which he stands in the rescue; null outside.</summary>
    public static ref GDEBodyToolRootData? RescueFogRecord => ref yingJiuEventRoot;

    /// <summary>The fog bank in which he stands in the rescue: 1 poison, 2 cold, 3 sand; 0 outside.</summary>
    public static ref int RescueFogKind => ref curYingJiuAreaType;

    /// <summary>The helper whom a newcomer picks in the foundry is at his side.</summary>
    public static ref bool IsWithTutorialHelper => ref isInGuideZhuZhan1;

    /// <summary>The bomber is after his car, or burns out beside it.</summary>
    public static ref bool IsChasedByBomber => ref isFlyEventing;

    /// <summary>The server has the Christmas decoration shown.</summary>
    public static ref bool IsChristmas => ref is_open_sheng_dan_show;

    /// <summary>The player is in either secret realm.</summary>
    public static ref bool IsInSecretRealm => ref isInMiJing;

    /// <summary>The player is in the realm in which a meeting is broken up.</summary>
    public static ref bool IsBreakingUpMeeting => ref isInMiJingA;

    /// <summary>The player is in the other realm, the headquarters.</summary>
    public static ref bool IsInHeadquarters => ref isInMiJingB;

    /// <summary>The update that brought kits and the rescue is out.</summary>
    public static ref bool IsKitUpdateOut => ref dlc_05_open_status;

    /// <summary>The update that brought cores and 2048 is out.</summary>
    public static ref bool IsCoreUpdateOut => ref dlc_1_open_status;

    /// <summary>The update that brought the mech, its battle and the jewels is out.</summary>
    public static ref bool IsMechUpdateOut => ref dlc_2_open_status;

    /// <summary>The update that brought wings, the space shooter and the raft with the day's supplies is out.</summary>
    public static ref bool IsWingUpdateOut => ref dlc_3_open_status;

    /// <summary>The server has opened the diaries.</summary>
    public static ref bool AreDiariesOpen => ref gb_is_open_diary;

    /// <summary>The server lets the contests go on: the hunts and those of one day.</summary>
    public static ref bool AreContestsOpen => ref gb_is_open_hunting;

    /// <summary>Every level of the adventure is open, whatever the day.</summary>
    public static ref bool IsAllOfAdventureOpen => ref gb_is_open_all_adventure;

    /// <summary>Adverts come from a provider. Without one the game shows a short pause in their place, and they still earn rewards.</summary>
    public static ref bool HasAdvertProvider => ref gb_is_open_ad;

    /// <summary>Players are asked to review the game in the store.</summary>
    public static ref bool AsksForReviews => ref gb_is_open_ios_rate;

    /// <summary>For testers: a new account has high-level gear, and the shelter's features are open.</summary>
    public static ref bool StartsWithTestGear => ref gb_is_high_lv_account;

    /// <summary>Dots call him to raise a pet: he owns enough food, and the level of one of his pet slots can still rise.</summary>
    public static ref bool CallsToRaisePets => ref isOhter90Enough;

    /// <summary>Dots call him to raise a body tool: he owns enough for it, and the player is at most level 50. The tool's own level doesn't count.</summary>
    public static ref bool CallsToRaiseTools => ref isOhter85Enough;

    /// <summary>Seconds until the ore that the player digs in the guild's vein comes loose; 0 or less while he doesn't dig.</summary>
    public static ref float MiningSecondsLeft => ref isGuildWaKuangIng;

    /// <summary>Ore that the player has won for the guild, from veins, monsters and sweeps, and that the server hasn't been told of yet.</summary>
    public static ref int GuildOreToBring => ref cur_my_get_kuang_count;

    /// <summary>Places at which the player has dug out the guild's ore on this run.</summary>
    public static ref int GuildVeinsMined => ref cur_wa_kuang_count;

    /// <summary>The window of the season opens the sale of passes at once, since he has tapped a pass in the bag.</summary>
    public static ref bool OpensPassSale => ref isUseItemType23;

    /// <summary>A lift or a hoist carries him, and nothing may hold it up.</summary>
    public static ref bool IsOnLift => ref isInMap1Machine;

    /// <summary>The island of the survival mode, from 1; 0 at its base.</summary>
    public static ref int SurvivalIsland => ref cur_in_live_chapter;

    /// <summary>Where he comes out on the next map: a <see cref="Landing"/>.</summary>
    public static ref int NextLanding => ref map_exit_to_point_type;

    /// <summary>He goes on where he left: after a login, or with the chapter that he had broken off.</summary>
    public static ref bool ResumesWhereHeLeft => ref is_login_or_goOn;

    /// <summary>Game time at which the fight for the survival mode's boss began; 0 = it is over.</summary>
    public static ref float SurvivalBossSince => ref live_boss_battle_time;

    /// <summary>The server takes gift codes.</summary>
    public static ref bool TakesGiftCodes => ref is_open_ji_huo_ma;

    /// <summary>The platform has an account centre.</summary>
    public static ref bool HasAccountCentre => ref gb_is_open_id_center;

    /// <summary>Game time before which no stairs take him again.</summary>
    public static ref float StairsRestUntil => ref gb_changeFloorTimeTip;

    /// <summary>The day on which he first opened the mech's battle, as a text. Its chapters count from it.</summary>
    public static ref string MechBattleFirstOpenedOn => ref jijia_battle_open_time;

    /// <summary>"true" or "false", which a typed account and testers' builds send; goes with a login as "lang".</summary>
    public static ref string LoginIsValidated => ref isValidate;

    /// <summary>What runs the start of the game, until the title scene takes over.</summary>
    public static ref XLuaFramework.Main? GameStart => ref xluaMain;

    /// <summary>The stick on the screen, with which a thumb steers.</summary>
    public static ref SceneObject? StickOnScreen => ref mobile_ten_control;

    /// <summary>Changes of the power rating are announced from then on, not while the player is being loaded.</summary>
    public static ref DateTime PowerIsToldFrom => ref showPowerTimeDelay;

    /// <summary>Every rewarded advert is loaded with it.</summary>
    public static ref string? AdvertCode => ref ad1_code_dead;

    /// <summary>Who he is and what he owns: his level, his bag, what makes him stronger. Null until his save is loaded.</summary>
    public static ref PlayerObj Player => ref playerObj;

    /// <summary>How far every feature of the game is for this account. Null until the save is loaded.</summary>
    public static ref SysObj Account => ref sysObj;

    /// <summary>What lies over the field in a fight, with the bag and many windows. Null on the title screen.</summary>
    public static ref V_Gameing_UI_Root Hud => ref vGameingUIRoot;

    /// <summary>The player as he stands, walks and fights in the scene. Null on the title screen.</summary>
    public static ref V_Player Hero => ref playerViewJs;

    /// <summary>The object of <see cref="Hero"/>.</summary>
    public static ref SceneObject? HeroObject => ref playerView;

    /// <summary>Below it <see cref="HeroObject"/> stands, unless something carries him.</summary>
    public static ref SceneObject? HeroParent => ref playerParent;

    /// <summary>The scene in which the game is played: enters maps, and draws things in the order of their feet.</summary>
    public static ref V_GameingMainService? MainScene => ref vGameingMainService;

    /// <inheritdoc cref="isInChapter"/>
    public static ref bool IsInChapter => ref isInChapter;

    /// <summary>The player is at the guild's ore vein.</summary>
    public static ref bool IsInGuildMine => ref isInGuildMineFight;

    /// <inheritdoc cref="isInWorldBoss"/>
    public static ref bool IsInWorldBossFight => ref isInWorldBoss;

    /// <inheritdoc cref="isInGuildBoss"/>
    public static ref bool IsInGuildBossFight => ref isInGuildBoss;

    /// <inheritdoc cref="isInGuildChapter"/>
    public static ref bool IsInGuildChapter => ref isInGuildChapter;

    /// <inheritdoc cref="isInGameRoom"/>
    public static ref bool IsInGameRoom => ref isInGameRoom;

    /// <inheritdoc cref="curAdventure"/>
    public static ref AdventureObj? AdventureLevel => ref curAdventure;

    /// <inheritdoc cref="curAdventureType"/>
    public static ref Game_Adventure_Type? AdventureMode => ref curAdventureType;

    /// <summary>For testers: the adventure's hero has a health of 1000.</summary>
    public static ref bool HasTestHealthInAdventure => ref isAddLifeInAdventure;

    /// <summary>For testers: a run of the space shooter begins in the last stage, with every buff.</summary>
    public static ref bool HasTestBuffsInSpace => ref isGameSpaceAllBuff;

    /// <summary>What the arrow points at now, such as the next corner. <see cref="WayAhead.LeadsTo"/> is the place that it leads to.</summary>
    public static ref SceneObject? WayArrowPointsAt => ref wayArrowTarget;
}
