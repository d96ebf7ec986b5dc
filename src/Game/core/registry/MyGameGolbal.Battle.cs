namespace EmberWilds;

// The state of the fight
public static partial class MyGameGolbal
{
    /// <summary>The player is dead; routines that check the field stop working while it is set.</summary>
    public static bool isGameOver;

    /// <inheritdoc cref="isGameOver"/>
    public static ref bool IsPlayerDead => ref isGameOver;

    /// <summary>The chapter is won, or its boss is making his entrance: all fighting rests.</summary>
    public static bool isWinChapter;

    /// <summary>The chapter is won, or its boss is making his entrance: nobody fights.</summary>
    public static ref bool IsChapterWonOrBossEntering => ref isWinChapter;

    /// <summary>He is on his way to another map, until that is loaded, or through the dark to another spot of this one.</summary>
    public static bool isChangeMapIng;

    /// <inheritdoc cref="isChangeMapIng"/>
    public static ref bool IsMapChanging => ref isChangeMapIng;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static bool isJustChangeMap;

    /// <summary>He goes on where he left: after a login, or with the chapter that he had broken off.</summary>
    public static bool is_login_or_goOn;

    /// <summary>He goes on where he left: after a login, or with the chapter that he had broken off.</summary>
    public static ref bool ResumesWhereHeLeft => ref is_login_or_goOn;

    /// <summary>The player drives a car.</summary>
    public static bool isDrive;

    /// <summary>The player drives a car.</summary>
    public static ref bool IsDriving => ref isDrive;

    /// <summary>The bomber chases the player's car, or burns out by it.</summary>
    public static bool isFlyEventing;

    /// <summary>The bomber is after his car, or burns out beside it.</summary>
    public static ref bool IsChasedByBomber => ref isFlyEventing;

    /// <summary>Who has the controls: a <see cref="Guide"/>. More than 0 while it isn't the player alone.</summary>
    public static int isGuide;

    /// <summary>Who has the controls: a <see cref="Guide"/>.</summary>
    public static ref int InControl => ref isGuide;

    /// <summary>Game time before which the pause menu does not open; a map load sets it 2.5 s ahead, a map travel 3 s ahead.</summary>
    public static float canOpenPauseTime;

    /// <summary>Game time before which the pause menu doesn't open.</summary>
    public static ref float NoPauseUntil => ref canOpenPauseTime;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static float gb_canClickTime;

    /// <summary>Game time before which no stairs take him again.</summary>
    public static float gb_changeFloorTimeTip;

    /// <summary>Game time before which no stairs take him again.</summary>
    public static ref float StairsRestUntil => ref gb_changeFloorTimeTip;

    /// <summary>No new shake may begin yet: the last was just now.</summary>
    public static bool gb_nearBoxAttackShanking;

    /// <summary>No new shake may begin yet: the last was just now.</summary>
    public static ref bool MustShakeWait => ref gb_nearBoxAttackShanking;

    /// <summary>How many splashes of blood are in the scene.</summary>
    public static int gb_blood_Pb_Count;

    /// <summary>How many splashes of blood are in the scene.</summary>
    public static ref int BloodStains => ref gb_blood_Pb_Count;

    /// <summary>A talent gives the player's next hit a second chance to be critical.</summary>
    public static bool gb_talent_effect_next_attack_must_crtical;

    /// <summary>A talent gives the player's next hit a second chance to be critical.</summary>
    public static ref bool HasSecondCriticalChance => ref gb_talent_effect_next_attack_must_crtical;

    /// <summary>How many search spots the player stands in.</summary>
    public static int gb_is_in_any_search_area_ing;

    /// <summary>How many search spots he stands in.</summary>
    public static ref int SearchSpotsInReach => ref gb_is_in_any_search_area_ing;

    /// <summary>How many plots that want water the player stands in. For scripts; the game itself has no use for it.</summary>
    public static int gb_is_in_any_grow_water_area_ing;

    /// <summary>How many plots with bugs the player stands in. For scripts; the game itself has no use for it.</summary>
    public static int gb_is_in_any_grow_bug_area_ing;

    /// <summary>The open question that asks yes or no: a <see cref="ConfirmKind"/>.</summary>
    public static int gb_cur_twice_ok_type;

    /// <summary>The open question that asks yes or no: a <see cref="ConfirmKind"/>; 0 = none.</summary>
    public static ref int OpenConfirmation => ref gb_cur_twice_ok_type;

    /// <summary>The open question with answers of its own: a <see cref="ChooseKind"/>.</summary>
    public static int gb_cur_choose_type;

    /// <summary>The open question with answers of its own: a <see cref="ChooseKind"/>; 0 = none.</summary>
    public static ref int OpenChoice => ref gb_cur_choose_type;

    /// <summary>Game time from which he can eat and drink again.</summary>
    public static float canEatItemCdTime;

    /// <summary>Game time from which the player can eat and drink again.</summary>
    public static ref float EatsAgainAt => ref canEatItemCdTime;

    /// <summary>Game time from which he can use a healing thing again.</summary>
    public static float canEatHealingCdTime;

    /// <summary>Game time from which the player can use a healing thing again.</summary>
    public static ref float HealsAgainAt => ref canEatHealingCdTime;

    /// <summary>Revivals on the spot since he last travelled to a map.</summary>
    public static int gb_cur_chapter_relive_count;

    /// <summary>On the spot, since he last travelled to a map.</summary>
    public static ref int RevivesUsed => ref gb_cur_chapter_relive_count;

    /// <summary>The player is changing his weapon.</summary>
    public static bool gb_is_change_weapon_ing;

    /// <inheritdoc cref="gb_is_change_weapon_ing"/>
    public static ref bool IsChangingWeapon => ref gb_is_change_weapon_ing;

    /// <summary>From setting out until he can act on the next map, so longer than <see cref="isChangeMapIng"/>; also while a question waits that the back key can't close.</summary>
    public static bool gb_is_change_scene_ing;

    /// <inheritdoc cref="gb_is_change_scene_ing"/>
    public static ref bool IsTravelling => ref gb_is_change_scene_ing;

    /// <summary>The player is slowed.</summary>
    public static bool gb_is_move_slowing;

    /// <inheritdoc cref="gb_is_move_slowing"/>
    public static ref bool IsSlowed => ref gb_is_move_slowing;

    /// <summary>The player is frozen.</summary>
    public static bool gb_is_freeze_ing;

    /// <summary>The player can't move for ice.</summary>
    public static ref bool IsFrozen => ref gb_is_freeze_ing;

    /// <summary>The player is stunned.</summary>
    public static bool gb_is_dizzy_ing;

    /// <inheritdoc cref="gb_is_dizzy_ing"/>
    public static ref bool IsStunned => ref gb_is_dizzy_ing;

    /// <summary>The player is caught in a web.</summary>
    public static bool gb_is_web_ing;

    /// <inheritdoc cref="gb_is_web_ing"/>
    public static ref bool IsInWeb => ref gb_is_web_ing;

    /// <summary>Game time from which the affix that makes the player invincible works again.</summary>
    public static float gb_wu_di_cd;

    /// <summary>Game time from which the affix that makes invincible works again.</summary>
    public static ref float InvincibleAgainAt => ref gb_wu_di_cd;

    /// <summary>Seconds for which the affix that makes the player invincible rests.</summary>
    public static float gb_wu_di_cd_tip = 5f;

    /// <summary>Seconds that the affix of invincibility rests.</summary>
    public static ref float InvincibleRest => ref gb_wu_di_cd_tip;

    /// <summary>The player's stamina: it pays for journeys and stages.</summary>
    public static int cur_player_heal;

    /// <summary>The player's stamina: it pays for journeys and stages.</summary>
    public static ref int Stamina => ref cur_player_heal;

    /// <summary>Who closes another player's gear closes all windows with it. Only the script of a patch sets it; each time it works once.</summary>
    public static bool isCloseWindow;
}
