/*
 * Flags by which one piece of code tells another that a button was pressed or that a feature
 * should be marked as new. They are plain static bools that start false with each run of the
 * program and stay as set, across changes of scene too, until some code writes them again. Each
 * ref property is a second name for the field above it, so clearing a flag through one name clears
 * it for both.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>True when the use button was pressed and nothing has reacted yet.</summary>
    public static bool is_click_talk_key;

    /// <inheritdoc cref="is_click_talk_key"/>
    public static ref bool IsUsePressed => ref is_click_talk_key;

    /// <summary>
    /// A bool can't count: two presses before a reader clears the flag leave it true and are
    /// handled as one.
    /// </summary>
    public static bool is_click_boom_key;

    public static ref bool IsDetonatePressed => ref is_click_boom_key;

    public static bool is_click_attack_key;

    public static ref bool IsAttackHeld => ref is_click_attack_key;

    public static bool is_click_search_key;

    public static ref bool IsSearchPressed => ref is_click_search_key;

    public static bool is_click_grow_water_key;

    public static ref bool IsWaterPressed => ref is_click_grow_water_key;

    public static bool is_click_grow_bug_key;

    public static ref bool IsPestControlPressed => ref is_click_grow_bug_key;

    public static bool is_sys_first_open_for_active_quest;

    public static ref bool AreSpecialQuestsNew => ref is_sys_first_open_for_active_quest;

    public static bool is_sys_first_open_for_map;

    public static ref bool IsWorldMapShining => ref is_sys_first_open_for_map;

    public static bool is_sys_first_open_for_mi_jing;

    public static ref bool AreSecretRealmsNew => ref is_sys_first_open_for_mi_jing;

    public static bool is_sys_first_open_for_rock_level_up;

    public static ref bool IsGemBenchNew => ref is_sys_first_open_for_rock_level_up;

    /// <summary>Only scripts set this.</summary>
    public static bool is_sys_first_open_for_pet_level_up;

    /// <inheritdoc cref="is_sys_first_open_for_pet_level_up"/>
    public static ref bool IsPetMakingNew => ref is_sys_first_open_for_pet_level_up;

    public static bool is_sys_first_open_for_ji_xian;

    public static ref bool IsLimitChallengeNew => ref is_sys_first_open_for_ji_xian;

    public static bool is_player_no_name;

    public static ref bool IsPlayerNameless => ref is_player_no_name;
}
