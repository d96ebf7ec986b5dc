namespace EmberWilds;

// Plain names for the fight
public static partial class MyGameGolbal
{
    /// <summary>Game time before which the pause menu doesn't open.</summary>
    public static ref float NoPauseUntil => ref canOpenPauseTime;

    /// <summary>Who has the controls: a <see cref="Guide"/>.</summary>
    public static ref int InControl => ref isGuide;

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

    /// <summary>How many search spots he stands in.</summary>
    public static ref int SearchSpotsInReach => ref gb_is_in_any_search_area_ing;

    /// <summary>He is on a narrow floor: what falls lies close by, and monsters are hardly knocked back.</summary>
    public static ref bool IsFloorNarrow => ref gb_is_drop_item_in_place;

    /// <summary>On the spot, since he last travelled to a map.</summary>
    public static ref int RevivesUsed => ref gb_cur_chapter_relive_count;

    /// <summary>Deaths that are still missing in a fight against two bosses, or against one who has to die twice.</summary>
    public static ref int DoubleBossDeathsLeft => ref Double_Boss_No_Dead_Count;

    /// <summary>Game time from which a run is timed, for the ranking or the best time; <see cref="RunTime.NotMeasured"/> = none is.</summary>
    public static ref float TimedRunSince => ref chapter_battle_time;

    /// <summary>The chapter that was won last; -1 = none yet.</summary>
    public static ref int LastWonChapter => ref cur_win_chapter_id;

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

    /// <summary>The player's setting for effects of the fight.</summary>
    public static ref bool ShowsEffects => ref is_open_efx_show;

    /// <summary>Numbers over whoever is hit: a setting of the player.</summary>
    public static ref bool ShowsDamage => ref is_open_damage_show;

    /// <summary>An advert has just ended: sounds aren't stopped for a moment.</summary>
    public static ref bool IsAdvertJustOver => ref is_ad_call_back;

    /// <inheritdoc cref="dropBuffInFloorArr"/>
    public static ref List<SceneObject>? DroppedBuffs => ref dropBuffInFloorArr;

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
}
