namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static bool isGameOver;

    public static ref bool IsPlayerDead => ref isGameOver;

    /// <summary>True once the chapter is won, and while a boss makes his entrance: nobody fights then.</summary>
    public static bool isWinChapter;

    /// <inheritdoc cref="isWinChapter"/>
    public static ref bool IsChapterWonOrBossEntering => ref isWinChapter;

    /// <summary>
    /// True while the player is on his way to another map, until that map is loaded. Also true while he is moved
    /// through the dark to another place on the same map.
    /// </summary>
    public static bool isChangeMapIng;

    /// <inheritdoc cref="isChangeMapIng"/>
    public static ref bool IsMapChanging => ref isChangeMapIng;

    public static bool isJustChangeMap;

    public static bool is_login_or_goOn;

    public static ref bool ResumesWhereHeLeft => ref is_login_or_goOn;

    public static bool isDrive;

    public static ref bool IsDriving => ref isDrive;

    public static bool isFlyEventing;

    public static ref bool IsChasedByBomber => ref isFlyEventing;

    /// <summary>What has the controls: a <see cref="Guide"/>.</summary>
    public static int isGuide;

    /// <inheritdoc cref="isGuide"/>
    public static ref int InControl => ref isGuide;

    public static float canOpenPauseTime;

    public static ref float NoPauseUntil => ref canOpenPauseTime;

    public static float gb_canClickTime;

    public static float gb_changeFloorTimeTip;

    public static ref float StairsRestUntil => ref gb_changeFloorTimeTip;

    public static bool gb_nearBoxAttackShanking;

    public static ref bool MustShakeWait => ref gb_nearBoxAttackShanking;

    public static int gb_blood_Pb_Count;

    public static ref int BloodStains => ref gb_blood_Pb_Count;

    public static bool gb_talent_effect_next_attack_must_crtical;

    public static ref bool HasSecondCriticalChance => ref gb_talent_effect_next_attack_must_crtical;

    public static int gb_is_in_any_search_area_ing;

    public static ref int SearchSpotsInReach => ref gb_is_in_any_search_area_ing;

    public static int gb_is_in_any_grow_water_area_ing;

    public static int gb_is_in_any_grow_bug_area_ing;

    /// <summary>The open question that asks yes or no: a <see cref="ConfirmKind"/>; 0 = none.</summary>
    public static int gb_cur_twice_ok_type;

    /// <inheritdoc cref="gb_cur_twice_ok_type"/>
    public static ref int OpenConfirmation => ref gb_cur_twice_ok_type;

    /// <summary>The open question with answers of its own: a <see cref="ChooseKind"/>; 0 = none.</summary>
    public static int gb_cur_choose_type;

    /// <inheritdoc cref="gb_cur_choose_type"/>
    public static ref int OpenChoice => ref gb_cur_choose_type;

    public static float canEatItemCdTime;

    public static ref float EatsAgainAt => ref canEatItemCdTime;

    public static float canEatHealingCdTime;

    public static ref float HealsAgainAt => ref canEatHealingCdTime;

    public static int gb_cur_chapter_relive_count;

    public static ref int RevivesUsed => ref gb_cur_chapter_relive_count;

    public static bool gb_is_change_weapon_ing;

    public static ref bool IsChangingWeapon => ref gb_is_change_weapon_ing;

    /// <summary>
    /// True from the moment when the player sets out until he can act on the next map. Also true while a question is open
    /// that the player has to answer.
    /// </summary>
    public static bool gb_is_change_scene_ing;

    /// <inheritdoc cref="gb_is_change_scene_ing"/>
    public static ref bool IsTravelling => ref gb_is_change_scene_ing;

    public static bool gb_is_move_slowing;

    public static ref bool IsSlowed => ref gb_is_move_slowing;

    public static bool gb_is_freeze_ing;

    public static ref bool IsFrozen => ref gb_is_freeze_ing;

    public static bool gb_is_dizzy_ing;

    public static ref bool IsStunned => ref gb_is_dizzy_ing;

    public static bool gb_is_web_ing;

    public static ref bool IsInWeb => ref gb_is_web_ing;

    public static float gb_wu_di_cd;

    public static ref float InvincibleAgainAt => ref gb_wu_di_cd;

    public static float gb_wu_di_cd_tip = 5f;

    public static ref float InvincibleRest => ref gb_wu_di_cd_tip;

    public static int cur_player_heal;

    public static ref int Stamina => ref cur_player_heal;

    /// <summary>
    /// Only scripts set this. The head-up display then comes back when the window with another player's gear closes.
    /// </summary>
    public static bool isCloseWindow;
}
