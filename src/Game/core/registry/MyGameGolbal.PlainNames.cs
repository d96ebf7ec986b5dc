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

    /// <summary>The player's stamina: it pays for journeys and stages.</summary>
    public static ref int Stamina => ref cur_player_heal;

    /// <summary>The server's clock, as it runs on here.</summary>
    public static ref DateTime ServerNow => ref gb_server_time_front;

    /// <summary>The server's clock, as the server last told it.</summary>
    public static ref DateTime LastServerTime => ref gb_server_time;

    /// <summary>The player is in another player's shelter.</summary>
    public static ref bool IsVisiting => ref is_in_other_baseCity;

    /// <summary>A follower has just fallen, or was sent home to rest: until he is there, none is looked at or healed.</summary>
    public static ref bool IsFollowerGoingToRest => ref isXiuZhanIng;

    /// <inheritdoc cref="gb_is_change_scene_ing"/>
    public static ref bool IsTravelling => ref gb_is_change_scene_ing;

    /// <summary>The helper whom a newcomer picks in the foundry is at his side.</summary>
    public static ref bool IsWithTutorialHelper => ref isInGuideZhuZhan1;

    /// <summary>The bomber is after his car, or burns out beside it.</summary>
    public static ref bool IsChasedByBomber => ref isFlyEventing;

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

    /// <summary>The window of the season opens the sale of passes at once, since he has tapped a pass in the bag.</summary>
    public static ref bool OpensPassSale => ref isUseItemType23;

    /// <summary>A lift or a hoist carries him; nothing may hold it up.</summary>
    public static ref bool IsOnLift => ref isInMap1Machine;

    /// <summary>The server takes gift codes.</summary>
    public static ref bool TakesGiftCodes => ref is_open_ji_huo_ma;

    /// <summary>The platform has an account centre.</summary>
    public static ref bool HasAccountCentre => ref gb_is_open_id_center;

    /// <summary>Game time before which no stairs take him again.</summary>
    public static ref float StairsRestUntil => ref gb_changeFloorTimeTip;

    /// <summary>The day on which he first opened the mech's battle, as a text. Its chapters count from it.</summary>
    public static ref string MechBattleFirstOpenedOn => ref jijia_battle_open_time;

    /// <summary>"false" for a typed account and in testers' builds, else "true"; goes with a login as "lang".</summary>
    public static ref string LoginIsValidated => ref isValidate;

    /// <summary>What runs the start of the game, until the title scene takes over.</summary>
    public static ref XLuaFramework.Main? GameStart => ref xluaMain;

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

    /// <summary>For testers: a run of the space shooter begins in the last stage, with every buff.</summary>
    public static ref bool HasTestBuffsInSpace => ref isGameSpaceAllBuff;

    /// <summary>What the arrow points at now, such as the next corner. <see cref="WayAhead.LeadsTo"/> is the place that it leads to.</summary>
    public static ref SceneObject? WayArrowPointsAt => ref wayArrowTarget;

    /// <inheritdoc cref="SYS_IS_OPEN_RANK"/>
    public static ref bool AreRankingsOpen => ref SYS_IS_OPEN_RANK;

    /// <summary>An advert just ended: for a moment no sound is stopped.</summary>
    public static ref bool IsAdvertJustOver => ref is_ad_call_back;

    /// <summary>Every key of this player's save begins with it.</summary>
    public static ref string SavePrefix => ref save_local_key;

    /// <summary>The rare survivors whom the player has met, by the names of their objects: "people_marlo|people_heng_heng".</summary>
    public static ref string SpecialSurvivorNames => ref my_s_survivor_info_str;
}
