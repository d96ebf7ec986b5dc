namespace EmberWilds;

// Action keys and first openings
public static partial class MyGameGolbal
{
    /// <summary>The key for talks was just pressed.</summary>
    public static bool is_click_talk_key;

    /// <summary>The key to talk, to use a thing, to drive or for music was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsUsePressed => ref is_click_talk_key;

    /// <summary>The key that sets off charges was just pressed.</summary>
    public static bool is_click_boom_key;

    /// <summary>The key that sets off charges was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsDetonatePressed => ref is_click_boom_key;

    /// <summary>The attack key is held.</summary>
    public static bool is_click_attack_key;

    /// <summary>The attack key is held.</summary>
    public static ref bool IsAttackHeld => ref is_click_attack_key;

    /// <summary>The search key was just pressed.</summary>
    public static bool is_click_search_key;

    /// <summary>The search key was pressed; nothing has answered it yet.</summary>
    public static ref bool IsSearchPressed => ref is_click_search_key;

    /// <summary>The key that waters was just pressed.</summary>
    public static bool is_click_grow_water_key;

    /// <summary>The key that waters was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsWaterPressed => ref is_click_grow_water_key;

    /// <summary>The key that rids plants of bugs was just pressed.</summary>
    public static bool is_click_grow_bug_key;

    /// <summary>The key that rids plants of bugs was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsPestControlPressed => ref is_click_grow_bug_key;

    /// <summary>The special quests are new to the player.</summary>
    public static bool is_sys_first_open_for_active_quest;

    /// <summary>The player hasn't seen the special quests yet.</summary>
    public static ref bool AreSpecialQuestsNew => ref is_sys_first_open_for_active_quest;

    /// <summary>The sign over the world map calls the player: his level is low, and he has tried no archery today.</summary>
    public static bool is_sys_first_open_for_map;

    /// <summary>The sign over the world map calls the player: his level is low, and he has tried no archery today.</summary>
    public static ref bool IsWorldMapShining => ref is_sys_first_open_for_map;

    /// <summary>The secret realms are new to the player.</summary>
    public static bool is_sys_first_open_for_mi_jing;

    /// <inheritdoc cref="is_sys_first_open_for_mi_jing"/>
    public static ref bool AreSecretRealmsNew => ref is_sys_first_open_for_mi_jing;

    /// <summary>The gems' bench is new to the player.</summary>
    public static bool is_sys_first_open_for_rock_level_up;

    /// <inheritdoc cref="is_sys_first_open_for_rock_level_up"/>
    public static ref bool IsGemBenchNew => ref is_sys_first_open_for_rock_level_up;

    /// <summary>The making of pets is new to the player.</summary>
    public static bool is_sys_first_open_for_pet_level_up;

    /// <summary>Only scripts set it: the game itself never calls the player to the making of pets.</summary>
    public static ref bool IsPetMakingNew => ref is_sys_first_open_for_pet_level_up;

    /// <summary>The limit challenge is new to the player.</summary>
    public static bool is_sys_first_open_for_ji_xian;

    /// <inheritdoc cref="is_sys_first_open_for_ji_xian"/>
    public static ref bool IsLimitChallengeNew => ref is_sys_first_open_for_ji_xian;

    /// <summary>The player has no name yet.</summary>
    public static bool is_player_no_name;

    /// <summary>He hasn't chosen a name yet.</summary>
    public static ref bool IsPlayerNameless => ref is_player_no_name;
}
