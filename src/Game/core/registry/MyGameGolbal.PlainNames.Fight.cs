namespace EmberWilds;

// Plain names for the fight, and for what is in the hero's reach
public static partial class MyGameGolbal
{
    /// <summary>Game time before which the pause menu doesn't open.</summary>
    public static ref float NoPauseUntil => ref canOpenPauseTime;

    /// <summary>Who has the controls: a <see cref="Guide"/>.</summary>
    public static ref int InControl => ref isGuide;

    /// <summary>Who or what he can talk to where he stands.</summary>
    public static ref M_Can_Talk? TalkInReach => ref is_click_can_talk;

    /// <summary>Monsters near enough to aim at; null until there has been one.</summary>
    public static ref List<SortLiveUtil>? MonstersInReach => ref gb_near_monster_arr;

    /// <summary>Things near enough to aim at; null before the first.</summary>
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

    /// <summary>Points that the player has won on this visit to an arena of the hunting contest.</summary>
    public static ref int ArenaPoints => ref cur_Arena_Battle_Kill_Count;

    /// <summary>The player's setting for effects of the fight.</summary>
    public static ref bool ShowsEffects => ref is_open_efx_show;

    /// <summary>Numbers over whoever is hit: a setting of the player.</summary>
    public static ref bool ShowsDamage => ref is_open_damage_show;

    /// <inheritdoc cref="dropBuffInFloorArr"/>
    public static ref List<SceneObject>? DroppedBuffs => ref dropBuffInFloorArr;

    /// <summary>A talent gives the player's next hit a second chance to be critical.</summary>
    public static ref bool HasSecondCriticalChance => ref gb_talent_effect_next_attack_must_crtical;

    /// <summary>The place in which the player stands lets blood stay on the floor. Only noted: nothing in the game goes by it.</summary>
    public static ref bool ShowsBloodOnFloor => ref gb_is_show_drop_blood;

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
