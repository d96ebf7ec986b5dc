namespace EmberWilds;

// Buttons that were pressed, and features that are new to the player
public static partial class MyGameGolbal
{
    /// <summary>True when the button to talk, use, drive or play music was pressed, and nothing has reacted to it yet.</summary>
    public static bool is_click_talk_key;

    /// <inheritdoc cref="is_click_talk_key"/>
    public static ref bool IsUsePressed => ref is_click_talk_key;

    /// <summary>True when the button that sets off explosive charges was pressed, and nothing has reacted to it yet.</summary>
    public static bool is_click_boom_key;

    /// <inheritdoc cref="is_click_boom_key"/>
    public static ref bool IsDetonatePressed => ref is_click_boom_key;

    /// <summary>True while the attack button is held.</summary>
    public static bool is_click_attack_key;

    /// <inheritdoc cref="is_click_attack_key"/>
    public static ref bool IsAttackHeld => ref is_click_attack_key;

    /// <summary>True when the search button was pressed, and nothing has reacted to it yet.</summary>
    public static bool is_click_search_key;

    /// <inheritdoc cref="is_click_search_key"/>
    public static ref bool IsSearchPressed => ref is_click_search_key;

    /// <summary>True when the button that waters plants was pressed, and nothing has reacted to it yet.</summary>
    public static bool is_click_grow_water_key;

    /// <inheritdoc cref="is_click_grow_water_key"/>
    public static ref bool IsWaterPressed => ref is_click_grow_water_key;

    /// <summary>True when the button that rids plants of bugs was pressed, and nothing has reacted to it yet.</summary>
    public static bool is_click_grow_bug_key;

    /// <inheritdoc cref="is_click_grow_bug_key"/>
    public static ref bool IsPestControlPressed => ref is_click_grow_bug_key;

    /// <summary>True while the special quests are new to the player.</summary>
    public static bool is_sys_first_open_for_active_quest;

    /// <inheritdoc cref="is_sys_first_open_for_active_quest"/>
    public static ref bool AreSpecialQuestsNew => ref is_sys_first_open_for_active_quest;

    /// <summary>True while the sign over the world map calls the player: his level is low, and he has tried no archery today.</summary>
    public static bool is_sys_first_open_for_map;

    /// <inheritdoc cref="is_sys_first_open_for_map"/>
    public static ref bool IsWorldMapShining => ref is_sys_first_open_for_map;

    /// <summary>True while the secret realms are new to the player.</summary>
    public static bool is_sys_first_open_for_mi_jing;

    /// <inheritdoc cref="is_sys_first_open_for_mi_jing"/>
    public static ref bool AreSecretRealmsNew => ref is_sys_first_open_for_mi_jing;

    /// <summary>True while the gems' bench is new to the player.</summary>
    public static bool is_sys_first_open_for_rock_level_up;

    /// <inheritdoc cref="is_sys_first_open_for_rock_level_up"/>
    public static ref bool IsGemBenchNew => ref is_sys_first_open_for_rock_level_up;

    /// <summary>True while the making of pets is new to the player. Only scripts set this.</summary>
    public static bool is_sys_first_open_for_pet_level_up;

    /// <inheritdoc cref="is_sys_first_open_for_pet_level_up"/>
    public static ref bool IsPetMakingNew => ref is_sys_first_open_for_pet_level_up;

    /// <summary>True while the limit challenge is new to the player.</summary>
    public static bool is_sys_first_open_for_ji_xian;

    /// <inheritdoc cref="is_sys_first_open_for_ji_xian"/>
    public static ref bool IsLimitChallengeNew => ref is_sys_first_open_for_ji_xian;

    /// <summary>True when the player hasn't chosen a name yet.</summary>
    public static bool is_player_no_name;

    /// <inheritdoc cref="is_player_no_name"/>
    public static ref bool IsPlayerNameless => ref is_player_no_name;
}
