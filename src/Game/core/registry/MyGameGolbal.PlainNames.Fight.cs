namespace EmberWilds;

// Plain names for the fight and its map
public static partial class MyGameGolbal
{
    /// <summary>Who has the controls: a <see cref="Guide"/>.</summary>
    public static ref int InControl => ref isGuide;

    /// <summary>Game time before which the pause menu doesn't open.</summary>
    public static ref float NoPauseUntil => ref canOpenPauseTime;

    /// <summary>The open question with answers of its own: a <see cref="ChooseKind"/>; 0 = none.</summary>
    public static ref int OpenChoice => ref gb_cur_choose_type;

    /// <summary>The open question that asks yes or no: a <see cref="ConfirmKind"/>; 0 = none.</summary>
    public static ref int OpenConfirmation => ref gb_cur_twice_ok_type;

    /// <summary>Who or what he can talk to where he stands.</summary>
    public static ref M_Can_Talk? TalkInReach => ref is_click_can_talk;

    /// <summary>Monsters near enough to aim at; null until there has been one.</summary>
    public static ref List<SortLiveUtil>? MonstersInReach => ref gb_near_monster_arr;

    /// <summary>Things near enough to aim at; null until there has been one.</summary>
    public static ref List<SortLiveUtil>? PropsInReach => ref gb_near_destroy_arr;

    /// <summary>What has landed on the map's floor and a pet may fetch. Things that only he himself can take are never in it.</summary>
    public static ref List<V_Collect>? ItemsToFetch => ref dropItemInFloorArr;

    /// <summary>All that is drawn in the order of its feet.</summary>
    public static ref List<SortLiveUtil> DepthSorted => ref allLiveList;

    /// <summary>The player can't move for ice.</summary>
    public static ref bool IsFrozen => ref gb_is_freeze_ing;

    /// <inheritdoc cref="gb_is_dizzy_ing"/>
    public static ref bool IsStunned => ref gb_is_dizzy_ing;

    /// <inheritdoc cref="gb_is_web_ing"/>
    public static ref bool IsInWeb => ref gb_is_web_ing;

    /// <inheritdoc cref="gb_is_move_slowing"/>
    public static ref bool IsSlowed => ref gb_is_move_slowing;

    /// <summary>No further shake may begin yet: the last one was just now.</summary>
    public static ref bool MustShakeWait => ref gb_nearBoxAttackShanking;

    /// <summary>How many search spots he stands in.</summary>
    public static ref int SearchSpotsInReach => ref gb_is_in_any_search_area_ing;

    /// <summary>He is on a narrow floor: what falls lies close by, and monsters are hardly knocked back.</summary>
    public static ref bool IsFloorNarrow => ref gb_is_drop_item_in_place;

    /// <summary>On the spot, since he last travelled to a map.</summary>
    public static ref int RevivesUsed => ref gb_cur_chapter_relive_count;

    /// <summary>The record of what lives and lies in the current area.</summary>
    public static ref GDECurAreaSetRootData? AreaRecord => ref cur_area_set_base;

    /// <summary>The house in which he is.</summary>
    public static ref GroupBuildReset? House => ref curGroupBuild;

    /// <inheritdoc cref="curGroupBuildIs"/>
    public static ref bool IsInHouse => ref curGroupBuildIs;

    /// <summary>The storey of a house on which the player is; null outside.</summary>
    public static ref SceneObject? PlayersRoom => ref curRoomLevelView;

    /// <summary>Holds what lies on the floor of <see cref="PlayersRoom"/>, such as blood, and goes with it.</summary>
    public static ref SceneObject? PlayersRoomLitter => ref curRoomLevelViewBloodNode;

    /// <summary>The scene of the map that is loaded; "null" without one.</summary>
    public static ref string MapScene => ref TMP_CUR_MAP_SCENE;

    /// <summary>The scene of the mini-game that is loaded; "null" without one.</summary>
    public static ref string MiniGameScene => ref TMP_CUR_GAME_SCENE;

    /// <inheritdoc cref="map_5_subway_train_main"/>
    public static ref Map_5_subway_train_main? SubwayTrain => ref map_5_subway_train_main;

    /// <summary>The monsters' raid on the shelter; null elsewhere.</summary>
    public static ref Map_999_monster_wave? ShelterRaid => ref map_999_monster_wave;

    /// <summary>The areas of the abyss that are still to come on this round.</summary>
    public static ref List<int> AbyssAreasLeft => ref deepHole100HasBattleAreaIdArr;

    /// <summary>Deaths that are still missing in a fight against two bosses, or against one who has to die twice.</summary>
    public static ref int DoubleBossDeathsLeft => ref Double_Boss_No_Dead_Count;

    /// <summary>Game time from which a run is timed, for the ranking or the best time; <see cref="RunTime.NotMeasured"/> = none is.</summary>
    public static ref float TimedRunSince => ref chapter_battle_time;

    /// <summary>The chapter that was won last; -1 = none yet.</summary>
    public static ref int LastWonChapter => ref cur_win_chapter_id;

    /// <summary>The map on which a survivor waits for certain; 0 = none.</summary>
    public static ref int MapOfSureSurvivor => ref curHasSurviorMapId;

    /// <summary>The travelling merchant is in the camp.</summary>
    public static ref bool IsMerchantHere => ref isTripShopperIn;

    /// <summary>The player fights the mutant of the day.</summary>
    public static ref bool IsInMutantFight => ref isInCoreBattle;

    /// <inheritdoc cref="isInArenaBattle_1"/>
    public static ref bool IsInHuntArena => ref isInArenaBattle_1;

    /// <inheritdoc cref="isInArenaBattle_2"/>
    public static ref bool IsInMeleeArena => ref isInArenaBattle_2;

    /// <inheritdoc cref="isInArenaBattle_3"/>
    public static ref bool IsInGunArena => ref isInArenaBattle_3;

    /// <summary>Points that the player has won on this visit to an arena of the hunting contest.</summary>
    public static ref int ArenaPoints => ref cur_Arena_Battle_Kill_Count;

    /// <summary>The two hazards of the headquarters, a secret realm; null where one is missing. Each is a row of the body tools: its kind tells which tool protects from it.</summary>
    public static ref GDEBodyToolRootData?[] HeadquartersHazards => ref cur_mi_jing_b_map_event;

    /// <summary>What the mine multiplies for monsters of the first of its two stronger colours: the attack of red ones, the health of blue ones.</summary>
    public static ref float MineStrengthOfFirstColour => ref cur_kuang_dong_monster_rate_1;

    /// <summary>What the mine does for monsters of the second of its two stronger colours: it multiplies the health of blue ones, and divides the damage that green ones take.</summary>
    public static ref float MineStrengthOfSecondColour => ref cur_kuang_dong_monster_rate_2;

    /// <summary>Bolts that lie in this level of the adventure.</summary>
    public static ref int BoltsInLevel => ref curMapAllScore;

    /// <summary>Bolts that the player has taken in this level of the adventure.</summary>
    public static ref int BoltsTaken => ref curMapGetScore;

    /// <summary>The shine over the lumber machine, for a moment after it was raised.</summary>
    public static ref SceneObject? LumberMachineShine => ref fa_mu_ji_level_up_shine;

    /// <summary>The shine over the drill, for a moment after it was raised.</summary>
    public static ref SceneObject? DrillShine => ref zuan_jing_ji_level_up_shine;

    /// <summary>The shine over the motorcycle, for a moment after it was raised.</summary>
    public static ref SceneObject? MotorcycleShine => ref motor_repair_shine;

    /// <summary>Game time from which the affix that makes invincible works again.</summary>
    public static ref float InvincibleAgainAt => ref gb_wu_di_cd;

    /// <summary>The seconds for which the affix that makes invincible rests.</summary>
    public static ref float InvincibleRest => ref gb_wu_di_cd_tip;

    /// <summary>The player's setting for effects of the fight.</summary>
    public static ref bool ShowsEffects => ref is_open_efx_show;

    /// <summary>Numbers over whoever is hit: a setting of the player.</summary>
    public static ref bool ShowsDamage => ref is_open_damage_show;

    /// <summary>An advert has just ended: sounds aren't stopped for a moment.</summary>
    public static ref bool IsAdvertJustOver => ref is_ad_call_back;

    /// <summary>The player hasn't seen the special quests yet.</summary>
    public static ref bool AreSpecialQuestsNew => ref is_sys_first_open_for_active_quest;

    /// <inheritdoc cref="is_sys_first_open_for_mi_jing"/>
    public static ref bool AreSecretRealmsNew => ref is_sys_first_open_for_mi_jing;

    /// <summary>The sign over the world map calls the player: his level is low, and he has tried no archery today.</summary>
    public static ref bool IsWorldMapShining => ref is_sys_first_open_for_map;

    /// <inheritdoc cref="is_sys_first_open_for_rock_level_up"/>
    public static ref bool IsGemBenchNew => ref is_sys_first_open_for_rock_level_up;

    /// <summary>Only scripts set it: the game itself never calls the player to the making of pets.</summary>
    public static ref bool IsPetMakingNew => ref is_sys_first_open_for_pet_level_up;

    /// <inheritdoc cref="is_sys_first_open_for_ji_xian"/>
    public static ref bool IsLimitChallengeNew => ref is_sys_first_open_for_ji_xian;

    /// <summary>The streets that haven't had their turn yet in the limit challenge: numbers of its five maps, from 1.</summary>
    public static ref List<int>? StreetMapsLeft => ref cur_jiXian_floor_arr;

    /// <summary>The streets that haven't had their turn yet in the archery challenge: numbers of its five maps, from 1.</summary>
    public static ref List<int> ArcheryMapsLeft => ref cur_battleSpeed_floor_arr;

    /// <inheritdoc cref="dropBuffInFloorArr"/>
    public static ref List<SceneObject>? DroppedBuffs => ref dropBuffInFloorArr;

    /// <summary>Game time from which the player can eat and drink again.</summary>
    public static ref float EatsAgainAt => ref canEatItemCdTime;

    /// <summary>Game time from which the player can use a healing thing again.</summary>
    public static ref float HealsAgainAt => ref canEatHealingCdTime;

    /// <summary>A talent gives the player's next hit a second chance to be critical.</summary>
    public static ref bool HasSecondCriticalChance => ref gb_talent_effect_next_attack_must_crtical;

    /// <summary>How often a beginner is still told how to drive.</summary>
    public static ref int DrivingHintsLeft => ref gb_driveCarTipShowTimes;

    /// <summary>How often a beginner is still told how to read a note.</summary>
    public static ref int NoteHintsLeft => ref gb_talkTipShowTimes;

    /// <summary>How often a beginner is still told how to talk to those who have a story.</summary>
    public static ref int StoryTalkHintsLeft => ref gb_storyTalkTipShowTimes;

    /// <summary>How often a beginner is still told how to search.</summary>
    public static ref int SearchHintsLeft => ref gb_searchTipShowTimes;

    /// <summary>How often a beginner is still told how to dig ore.</summary>
    public static ref int MiningHintsLeft => ref gb_waKuangTipShowTimes;

    /// <inheritdoc cref="gb_is_change_weapon_ing"/>
    public static ref bool IsChangingWeapon => ref gb_is_change_weapon_ing;

    /// <summary>The place in which the player stands lets blood stay on the floor. Only noted: nothing in the game goes by it.</summary>
    public static ref bool ShowsBloodOnFloor => ref gb_is_show_drop_blood;

    /// <summary>The place in the guild's ore vein at which the player digs.</summary>
    public static ref V_Guild_Kuang? GuildVein => ref Cur_V_Guild_Kuang;

    /// <summary>Three buffs to choose from for the guild's own ore vein, by their places among the fifteen guild buffs, from 0.</summary>
    public static ref List<int>? VeinBuffs => ref guild_mine_buff_add_list;

    /// <summary>Three buffs to choose from that weaken other guilds at their ore veins, by their places among the fifteen guild buffs, from 0.</summary>
    public static ref List<int>? VeinHindrances => ref guild_mine_buff_sub_list;

    /// <inheritdoc cref="SYS_IS_OPEN_RANK"/>
    public static ref bool AreRankingsOpen => ref SYS_IS_OPEN_RANK;

    /// <inheritdoc cref="isOpenNewYearTmp"/>
    public static ref bool HasServerOpenedNewYear => ref isOpenNewYearTmp;

    /// <inheritdoc cref="server_open_time_base"/>
    public static ref DateTime ServerOpenedAt => ref server_open_time_base;

    /// <summary>How many splashes of blood are in the scene.</summary>
    public static ref int BloodStains => ref gb_blood_Pb_Count;

    /// <summary>The highest level of gear that falls, by difficulty.</summary>
    public static ref int[]? HighestGearLevels => ref difficult_drop_equip_max_level_arr;

    /// <summary>The kinds of monsters that live on the map.</summary>
    public static ref SceneObject[]? MonsterTemplates => ref curMapMonsterPb;

    /// <summary>The kinds of monsters that only other monsters call on the map.</summary>
    public static ref SceneObject[]? CalledMonsterTemplates => ref curMapSpawnMonsterPb;

    /// <summary>The chapter is won, or its boss is making his entrance: nobody fights.</summary>
    public static ref bool IsChapterWonOrBossEntering => ref isWinChapter;

    /// <summary>The root of the map that is loaded: it knows which monsters live there.</summary>
    public static ref V_MapService_Main CurrentMap => ref curVMapService_Main;

    /// <inheritdoc cref="isGameOver"/>
    public static ref bool IsPlayerDead => ref isGameOver;

    /// <inheritdoc cref="isChangeMapIng"/>
    public static ref bool IsMapChanging => ref isChangeMapIng;

    /// <summary>The player drives a car.</summary>
    public static ref bool IsDriving => ref isDrive;

    /// <inheritdoc cref="curDrive"/>
    public static ref playerDriveCar? DrivenCar => ref curDrive;

    /// <summary>All that are in the field now.</summary>
    public static ref List<V_Monster> Monsters => ref allMonsterList;

    /// <summary>Every vehicle that can be wrecked or is, carriages of trains too.</summary>
    public static ref List<V_Destroy> CarsAndWrecks => ref allCarList;

    /// <inheritdoc cref="curAreaFog"/>
    public static ref SceneObject? AreaFog => ref curAreaFog;

    /// <summary>The record of the current chapter.</summary>
    public static ref GDEChapterRootData? ChapterRecord => ref cur_chapter_base;

    /// <summary>The area of the map that he entered last.</summary>
    public static ref SceneObject? AreaEnteredLast => ref lastArea;

    /// <summary>The key to talk, to use a thing, to drive or for music was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsUsePressed => ref is_click_talk_key;

    /// <summary>The key that sets off charges was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsDetonatePressed => ref is_click_boom_key;

    /// <summary>The attack key is held.</summary>
    public static ref bool IsAttackHeld => ref is_click_attack_key;

    /// <summary>The search key was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsSearchPressed => ref is_click_search_key;

    /// <summary>The key that waters was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsWaterPressed => ref is_click_grow_water_key;

    /// <summary>The key that rids plants of bugs was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsPestControlPressed => ref is_click_grow_bug_key;
}
