using System.Numerics;
using Engine;

namespace EmberWilds;

static partial class Consts
{

    /// <summary>Half of the height that the main camera shows while the player is on foot.</summary>
    public const float CameraSize_mobile = 2.3f;

    public static string ad_up_item_str = "观影券";
    public static ref string AdvertTicketName => ref ad_up_item_str;

    public static string ad_up_item_desc = "可以快速浏览一则广告";

    public static string ad_str = "广告";

    public static ref string AdvertWord => ref ad_str;

    /// <summary>The index, in a table of ten keys, of the key that enciphers saved purchases.</summary>
    public const int const_my_love_pet = 5;

    /// <summary>The beginning of all keys of a player's save. The server's user id and "@" follow it.</summary>
    public const string const_localstorge_key = "zd3_";

    public const float const_delay_update_all_player_data = 180;

    public const float SecondsUntilSaveIsUploaded = const_delay_update_all_player_data;

    public const float const_delay_update_rank_view_data = 55;

    public const float SecondsUntilProfileIsSent = const_delay_update_rank_view_data;

    public const float const_delay_update_power_time = 25;

    public const float SecondsBetweenPowerReports = const_delay_update_power_time;

    /// <summary>Seconds until an effect or a pooled object disappears, unless it has a positive delay of its own.</summary>
    public const float const_delay_disappear_normal = 15;

    /// <summary>Seconds until spent casings disappear.</summary>
    public const float const_delay_disappear_danke = 2;

    public const float const_delay_disappear_floorBlood = 10;

    public const string char_pool = "0123456789abcdefghijklmnopqrstuvwxyz";

    public static readonly Colour const_stone_p_txt_color = Colour.FromBytes(99, 240, 142);

    /// <summary>Where monsters outside a room are kept, with their minds switched off, while the player is inside the room.</summary>
    public static readonly Vector3 const_player_inRoom_outerMonster_lock_pos = new(28, 13256, 0);

    public const float const_delay_eat_heal_cd = 2;

    public const float const_delay_eat_food_water_cd = 0.5f;

    public const float const_delay_use_item_default_cd = 0.5f;

    public const float const_delay_change_weapon_cd = 2;

    /// <summary>
    /// The shortest pause before a monster moves, in seconds. The next constants are more limits of this kind: "start"
    /// is the shortest pause, and "end" the longest.
    /// </summary>
    public const float const_monster_ai_before_move_wait_start_normal = 0.3f;

    public const float const_monster_ai_before_move_wait_end_normal = 0.6f;

    public const float const_monster_ai_before_move_wait_start_fast = 0.1f;

    public const float const_monster_ai_before_move_wait_end_fast = 0.2f;

    public const float const_monster_ai_before_attack_wait_start_normal = 0.1f;

    public const float const_monster_ai_before_attack_wait_end_normal = 0.3f;

    public const float const_monster_ai_before_attack_wait_start_fast = 0.05f;

    public const float const_monster_ai_before_attack_wait_end_fast = 0.15f;

    public const int one_season_week_count = 5;

    public const int WeeksInSeason = one_season_week_count;

    public const int season_one_week_quest_count = 12;

    public static float const_player_move_speed = 4.18f;

    public static ref float PlayerSpeed => ref const_player_move_speed;

    /// <summary>The share by which a critical hit does more damage, before anything raises it.</summary>
    public const float const_player_crtical_damage_rate = 0.2f;

    public const int const_player_water_max = 100;

    public const int MostWater = const_player_water_max;

    /// <summary>Seconds in which the player loses a point of water, where he gets thirsty at all.</summary>
    public const int const_player_lost_water_speed = 8;

    public const int const_player_food_max = 100;

    public const int MostFood = const_player_food_max;

    /// <summary>Seconds in which the player loses a point of food.</summary>
    public const int const_player_lost_food_speed = 10;

    /// <summary>Rows of the talent tree, and so the length of each of its saved columns.</summary>
    public const int const_talent_col_count = 10;

    public const int TalentRows = const_talent_col_count;

    public const int const_follower_talent_row_count = 7;

    public const int const_science_col_count = 4;

    public const int const_science_row_count = 6;

    public const int const_gulid_skill_col_count = 3;

    public const int const_gulid_skill_row_count = 3;

    public const int const_shop_refresh_time_long = 10800;

    public const int const_survior_quest_refresh_time_long = 21600;

    /// <summary>Seconds until the motorcycle gets one charge back.</summary>
    public const int const_rush_chapter_can_use_time_long = 28800;

    public const int const_monster_wave_time_long = 21600;

    public const int SecondsBetweenRaids = const_monster_wave_time_long;

    public const int const_trip_shop_time_long = 7200;

    public const int const_monster_wave_battle_long = 7200;

    /// <summary>Seconds in which three points of stamina come back.</summary>
    public const int const_player_heal_time_long = 1800;

    /// <inheritdoc cref="const_player_heal_time_long"/>
    public const int StaminaStepSeconds = const_player_heal_time_long;

    public const int const_shop_item_count = 8;

    public const int const_chapter_little_boss_fort_max_count = 1;

    public const int const_trip_shop_item_count = 8;

    /// <summary>The name of difficulty 1 has the index 0.</summary>
    public static readonly string[] const_difficult_name_all = ["普通", "困难", "噩梦", "残酷", "地狱", "无情", "炼狱", "传奇", "巅峰", "折磨", "魔鬼", "湮灭", "消逝", "魂默", "毁灭"];

    /// <inheritdoc cref="const_difficult_name_all"/>
    public static string[] DifficultyNames => const_difficult_name_all;

    public const int piggy_bag_grow_one_coin_time = 15;

    public static float const_net_report_base_info_skip_time = 60;

    public static ref float SecondsBetweenProfiles =>
        ref const_net_report_base_info_skip_time;

    public static float const_net_report_all_info_skip_time = 160;

    public static ref float SecondsBetweenUploadsOfSave =>
        ref const_net_report_all_info_skip_time;

    /// <summary>The server is told when the player gains an item of at least this rarity.</summary>
    public static int const_log_for_get_item_rarity = 2; // green

    /// <summary>The server is told when the player loses an item of at least this rarity.</summary>
    public static int const_log_for_del_item_rarity = 2; // green

    /// <summary>Stamina comes back by itself only up to this amount.</summary>
    public const int const_player_max_heal = 200;

    public const int MostStamina = const_player_max_heal;

    /// <summary>How many kinds of pets the achievement for pets' rarities counts.</summary>
    public const int const_open_pet_max_count = 11;

    /// <summary>How often a player may fetch his save from the server in a week.</summary>
    public const float const_max_download_data_count = 1;

    public static readonly bool debug_aStar_line = false;
    public static readonly bool show_sort_line = true;
    public const float CameraSize_computer = 2.6f;
    public const float const_delay_dead_disappear = 15;
    public const float const_delay_disappear_destroy = 15;
    public static readonly Colour const_blood_color_red = Colour.FromBytes(79, 15, 15);
    public static readonly Colour const_blood_color_green = Colour.FromBytes(20, 62, 29);
    public static readonly Colour const_blood_color_black = Colour.FromBytes(17, 39, 3);
    public static readonly Vector3 NullVector3 = new(-1111, -1111, 1);
    public const int const_talent_level_max = 5;
    public const int const_rush_deep_hole_1000_can_use_time_long = 43200;
    public const int comp_grow_one_food_time = 3600;
    public const int const_refresh_survivor_dead_rate = 20;
    public const int const_pass_normal_price = 600;
}
