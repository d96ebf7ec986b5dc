using System.Numerics;
using Engine;

namespace EmberWilds;

/// <summary>Balance constants: timings, cool-downs, shops and reports.</summary>
static partial class Consts
{

    /// <summary>Half of the height that the main camera shows while the player is on foot; see <c>CameraRig.HalfHeightOnFoot</c>.</summary>
    public const float CameraSize_mobile = 2.3f;

    /// <summary>Shown name of the advert ticket (item "other93") in advert windows and in the toast that appends "不足,充值任意额度可获赠".</summary>
    public static string ad_up_item_str = "观影券";
    /// <inheritdoc cref="ad_up_item_str"/>
    public static ref string AdvertTicketName => ref ad_up_item_str;

    /// <summary>Shown description of the advert ticket.</summary>
    public static string ad_up_item_desc = "可以快速浏览一则广告";

    /// <summary>The word for an advert inside advert texts ("观看" + word + "获得全部金币", "看" + word + "\n额外探索一次").</summary>
    public static string ad_str = "广告";

    /// <inheritdoc cref="ad_str"/>
    public static ref string AdvertWord => ref ad_str;

    /// <summary>The place in the table of ten keys of the one that enciphers saved purchases.</summary>
    public const int const_my_love_pet = 5;

    /// <summary>Save-key prefix: the per-server-user key prefix of the preference store is this value, the server user id and "@".</summary>
    public const string const_localstorge_key = "zd3_";

    /// <summary>Seconds until the first whole-save cloud upload after the HUD starts, and until the next one after a successful charge.</summary>
    public const float const_delay_update_all_player_data = 180;

    /// <summary>From the beginning of play, or from a purchase, to the next upload; after that <see cref="SecondsBetweenUploadsOfSave"/> holds.</summary>
    public const float SecondsUntilSaveIsUploaded = const_delay_update_all_player_data;

    /// <summary>Seconds until the first base-information report after the HUD starts.</summary>
    public const float const_delay_update_rank_view_data = 55;

    /// <summary>Others see the player as his profile tells.</summary>
    public const float SecondsUntilProfileIsSent = const_delay_update_rank_view_data;

    /// <summary>First delay and interval in seconds of the power-ranking upload.</summary>
    public const float const_delay_update_power_time = 25;

    /// <summary>The server is told the player's power rating so often.</summary>
    public const float SecondsBetweenPowerReports = const_delay_update_power_time;

    /// <summary>Default despawn delay in seconds of effects and pooled objects that are given no positive delay of their own.</summary>
    public const float const_delay_disappear_normal = 15;

    /// <summary>Despawn delay in seconds of spent cartridge cases.</summary>
    public const float const_delay_disappear_danke = 2;

    /// <summary>Despawn delay in seconds of blood on the floor.</summary>
    public const float const_delay_disappear_floorBlood = 10;

    /// <summary>Alphabet from which the request sender draws random characters, one uniformly random index per character.</summary>
    public const string char_pool = "0123456789abcdefghijklmnopqrstuvwxyz";

    /// <summary>Colour of the stone (socket) effect lines in the equipment stats panel.</summary>
    public static readonly Colour const_stone_p_txt_color = Colour.FromBytes(99, 240, 142);

    /// <summary>Where monsters outside a room are parked, with their AI switched off, while the player is inside the room.</summary>
    public static readonly Vector3 const_player_inRoom_outerMonster_lock_pos = new(28, 13256, 0);

    /// <summary>Cool-down in seconds of healing items (the heal quick key and healing items used from the bag).</summary>
    public const float const_delay_eat_heal_cd = 2;

    /// <summary>Cool-down in seconds of food and water items (quick keys and bag).</summary>
    public const float const_delay_eat_food_water_cd = 0.5f;

    /// <summary>Cool-down in seconds of any other usable bag item.</summary>
    public const float const_delay_use_item_default_cd = 0.5f;

    /// <summary>Cool-down in seconds between weapon switches ("等待{0}秒可以再次更换武器。" with this value).</summary>
    public const float const_delay_change_weapon_cd = 2;

    /// <summary>Monster wait before a move: lower bound of the random wait, normal monsters.</summary>
    public const float const_monster_ai_before_move_wait_start_normal = 0.3f;

    /// <summary>Upper bound of that wait, normal monsters.</summary>
    public const float const_monster_ai_before_move_wait_end_normal = 0.6f;

    /// <summary>Lower bound of the wait before a move, fast monsters.</summary>
    public const float const_monster_ai_before_move_wait_start_fast = 0.1f;

    /// <summary>Upper bound of that wait, fast monsters.</summary>
    public const float const_monster_ai_before_move_wait_end_fast = 0.2f;

    /// <summary>Wait before an attack: lower bound, normal monsters.</summary>
    public const float const_monster_ai_before_attack_wait_start_normal = 0.1f;

    /// <summary>Upper bound of that wait, normal monsters.</summary>
    public const float const_monster_ai_before_attack_wait_end_normal = 0.3f;

    /// <summary>Lower bound of the wait before an attack, fast monsters.</summary>
    public const float const_monster_ai_before_attack_wait_start_fast = 0.05f;

    /// <summary>Upper bound of that wait, fast monsters.</summary>
    public const float const_monster_ai_before_attack_wait_end_fast = 0.15f;

    /// <summary>Weeks in one season of the season pass; week tabs, saved weekly quest groups and the season-over state go up to it.</summary>
    public const int one_season_week_count = 5;

    public const int WeeksInSeason = one_season_week_count;

    /// <summary>Quests in one week of the season pass.</summary>
    public const int season_one_week_quest_count = 12;

    /// <summary>Base move speed of the player, fighting followers and other players' avatars when their stats are reset.</summary>
    public static float const_player_move_speed = 4.18f;

    /// <inheritdoc cref="const_player_move_speed"/>
    public static ref float PlayerSpeed => ref const_player_move_speed;

    /// <summary>Base critical-damage rate of the player, fighting followers and other players.</summary>
    public const float const_player_crtical_damage_rate = 0.2f;

    /// <summary>Water that the player can have.</summary>
    public const int const_player_water_max = 100;

    public const int MostWater = const_player_water_max;

    /// <summary>Seconds in which he loses a point of water, except in hubs, challenges and the survival mode.</summary>
    public const int const_player_lost_water_speed = 8;

    /// <summary>Food that the player can have.</summary>
    public const int const_player_food_max = 100;

    public const int MostFood = const_player_food_max;

    /// <summary>Seconds in which he loses a point of food, except in hubs, challenges and the survival mode.</summary>
    public const int const_player_lost_food_speed = 10;

    /// <summary>Rows of the talent tree, and so the length of each of its saved columns.</summary>
    public const int const_talent_col_count = 10;

    public const int TalentRows = const_talent_col_count;

    /// <summary>Rows of a fighting follower's talent tree (two talents a row).</summary>
    public const int const_follower_talent_row_count = 7;

    /// <summary>Columns of the science grid (saved as "col0" onward).</summary>
    public const int const_science_col_count = 4;

    /// <summary>Rows of each science column.</summary>
    public const int const_science_row_count = 6;

    /// <summary>Columns of the guild skill grid.</summary>
    public const int const_gulid_skill_col_count = 3;

    /// <summary>Rows of each guild skill column.</summary>
    public const int const_gulid_skill_row_count = 3;

    /// <summary>Seconds between refreshes of the shelter's shop (used as is for the first refresh).</summary>
    public const int const_shop_refresh_time_long = 10800;

    /// <summary>Seconds between refreshes of the survivors' missions.</summary>
    public const int const_survior_quest_refresh_time_long = 21600;

    /// <summary>Seconds for one quick-exploration charge to come back.</summary>
    public const int const_rush_chapter_can_use_time_long = 28800;

    /// <summary>Seconds from the end of a raid on the shelter to the beginning of the next.</summary>
    public const int const_monster_wave_time_long = 21600;

    /// <summary>Of monsters on the shelter.</summary>
    public const int SecondsBetweenRaids = const_monster_wave_time_long;

    /// <summary>Seconds from the travelling merchant's first coming to his second, and the step of the grid that he keeps to when he is noticed late. Noticed at once, he comes every hour: see <see cref="Map_998_trip_shop.SecondsToNext"/>.</summary>
    public const int const_trip_shop_time_long = 7200;

    /// <summary>Seconds a shelter monster wave lasts; the next wave is scheduled wave period plus this after the last.</summary>
    public const int const_monster_wave_battle_long = 7200;

    /// <summary>Seconds in which three points of stamina come back.</summary>
    public const int const_player_heal_time_long = 1800;

    /// <summary>After so long some of the stamina comes back.</summary>
    public const int StaminaStepSeconds = const_player_heal_time_long;

    /// <summary>Offers in the shelter's shop (two more while a skin grants them).</summary>
    public const int const_shop_item_count = 8;

    /// <summary>In a chapter, a spawn area stops spawning little-boss turrets once this many exist.</summary>
    public const int const_chapter_little_boss_fort_max_count = 1;

    /// <summary>Offers in the travelling shop.</summary>
    public const int const_trip_shop_item_count = 8;

    /// <summary>Names of the difficulties 1 to 15, read at difficulty − 1 (chapter names, fund rows "需通关" + name, rankings).</summary>
    public static readonly string[] const_difficult_name_all = ["普通", "困难", "噩梦", "残酷", "地狱", "无情", "炼狱", "传奇", "巅峰", "折磨", "魔鬼", "湮灭", "消逝", "魂默", "毁灭"];

    /// <inheritdoc cref="const_difficult_name_all"/>
    public static string[] DifficultyNames => const_difficult_name_all;

    /// <summary>Seconds for the piggy bank to grow by one coin (whole coins: elapsed seconds ÷ this).</summary>
    public const int piggy_bag_grow_one_coin_time = 15;

    /// <summary>Interval in seconds of the base-information report to the server.</summary>
    public static float const_net_report_base_info_skip_time = 60;

    /// <summary>The server may name others.</summary>
    public static ref float SecondsBetweenProfiles =>
        ref const_net_report_base_info_skip_time;

    /// <summary>Interval in seconds of the whole-save cloud upload.</summary>
    public static float const_net_report_all_info_skip_time = 160;

    /// <inheritdoc cref="const_net_report_all_info_skip_time"/>
    public static ref float SecondsBetweenUploadsOfSave =>
        ref const_net_report_all_info_skip_time;

    /// <summary>Items gained are logged to the server only from this rarity up.</summary>
    public static int const_log_for_get_item_rarity = 2; // green

    /// <summary>Lost items are logged to the server from this rarity up.</summary>
    public static int const_log_for_del_item_rarity = 2; // green

    /// <summary>Stamina that comes back by itself up to this number.</summary>
    public const int const_player_max_heal = 200;

    public const int MostStamina = const_player_max_heal;

    /// <summary>Pet kinds, from 1, that the window of the pet-rarity achievement counts and names as lacking. The achievement itself counts all kinds.</summary>
    public const int const_open_pet_max_count = 11;

    /// <summary>Cloud-save downloads allowed per week, shown with the remaining count in the download confirmation.</summary>
    public const float const_max_download_data_count = 1;

    // The game reads none of these; scripts may.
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
