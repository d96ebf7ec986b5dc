namespace EmberWilds;

// The state of the fight
public static partial class MyGameGolbal
{
    /// <summary>The player is dead; routines that check the field stop working while it is set.</summary>
    public static bool isGameOver;

    /// <summary>The chapter is won.</summary>
    public static bool isWinChapter;

    /// <summary>A map switch is running.</summary>
    public static bool isChangeMapIng;

    /// <summary>The map has just switched.</summary>
    public static bool isJustChangeMap;
    public static bool is_login_or_goOn;

    /// <summary>The player drives a car.</summary>
    public static bool isDrive;

    /// <summary>A flight event is running.</summary>
    public static bool isFlyEventing;

    /// <summary>Who has the controls: a <see cref="Guide"/>. More than 0 while it isn't the player alone.</summary>
    public static int isGuide;

    /// <summary>Game time before which the pause menu does not open; a map load sets it 2.5 s ahead, a map travel 3 s ahead.</summary>
    public static float canOpenPauseTime;
    public static float gb_canClickTime;
    public static float gb_changeFloorTimeTip;

    /// <summary>A nearby box shakes under attack.</summary>
    public static bool gb_nearBoxAttackShanking;

    /// <summary>Blood effects alive.</summary>
    public static int gb_blood_Pb_Count;

    /// <summary>A talent makes the next attack critical.</summary>
    public static bool gb_talent_effect_next_attack_must_crtical;

    /// <summary>Search, watering and bug spots the player stands in.</summary>
    public static int gb_is_in_any_search_area_ing;
    public static int gb_is_in_any_grow_water_area_ing;
    public static int gb_is_in_any_grow_bug_area_ing;

    /// <summary>Kind of the open confirm dialog and of the open choose dialog.</summary>
    public static int gb_cur_twice_ok_type;
    public static int gb_cur_choose_type;

    /// <summary>Cool-downs of eating and healing items.</summary>
    public static float canEatItemCdTime;
    public static float canEatHealingCdTime;

    /// <summary>Revives in the current chapter.</summary>
    public static int gb_cur_chapter_relive_count;

    /// <summary>Weapon switch, scene switch, slowed, frozen, dizzy, caught in a web.</summary>
    public static bool gb_is_change_weapon_ing;
    public static bool gb_is_change_scene_ing;
    public static bool gb_is_move_slowing;
    public static bool gb_is_freeze_ing;
    public static bool gb_is_dizzy_ing;
    public static bool gb_is_web_ing;

    /// <summary>Game time from which the invincibility effect may trigger again.</summary>
    public static float gb_wu_di_cd;

    /// <summary>That effect's cool-down in seconds.</summary>
    public static float gb_wu_di_cd_tip = 5f;
    public static int cur_player_heal;
    public static bool isCloseWindow;
}
