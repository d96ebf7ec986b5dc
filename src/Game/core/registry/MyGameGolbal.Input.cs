namespace EmberWilds;

// Action keys and first openings
public static partial class MyGameGolbal
{
    /// <summary>Action keys just pressed, and features opened for the first time.</summary>
    public static bool is_click_talk_key;
    public static bool is_click_boom_key;
    public static bool is_click_attack_key;
    public static bool is_click_search_key;
    public static bool is_click_grow_water_key;
    public static bool is_click_grow_bug_key;
    public static bool is_sys_first_open_for_active_quest;
    public static bool is_sys_first_open_for_map;
    public static bool is_sys_first_open_for_mi_jing;
    public static bool is_sys_first_open_for_rock_level_up;
    public static bool is_sys_first_open_for_pet_level_up;
    public static bool is_sys_first_open_for_ji_xian;
    public static bool is_player_no_name;
}
