namespace EmberWilds;

static partial class Consts
{
    /// <summary>A golden pet draws its skill from this many skills, counted from the first.</summary>
    public const int pet_skill_max_5 = 5;

    /// <summary>An orange pet draws its skill from this many skills, counted from the first.</summary>
    public const int pet_skill_max_6 = 13;

    /// <summary>A red or pink pet draws its skills from this many skills, counted from the first.</summary>
    public const int pet_skill_max_7 = 21;

    public const int core_kinds_max_count = 20;

    public const float jijia_change_cd_sec = 115;

    public const float jijia_change_times_sec = 20;

    public static readonly int[] ji_jia_lv_top_arr =
    [
        20, 40, 60, 80, 100, 120, 140, 160, 180, 200, 220, 240, 260, 280, 300, 320, 340, 360, 380, 400, 420,
    ];

    public static int[] MechLevelCaps => ji_jia_lv_top_arr;

    /// <summary>
    /// How much material the next breakthrough of a mech part or a wing takes, by the number of breakthroughs so far.
    /// </summary>
    public static readonly int[] ji_jia_break_m_count_arr =
    [
        10, 21, 32, 43, 54, 65, 76, 87, 98, 109, 120, 132, 144, 156, 168, 180, 192, 204, 216, 228, 240,
    ];

    public static readonly int[] ji_jia_break_ji_count_arr = [0, 0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5];

    public static int[] MechBreakCopies => ji_jia_break_ji_count_arr;

    public static readonly int[] wing_break_w_count_arr = [0, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6];

    public static int[] WingBreakCopies => wing_break_w_count_arr;

    public static readonly int[] body_tool_lv_top_arr = [15, 30, 45, 60, 70, 80, 100];

    public static int[] BodyToolLevelCaps => body_tool_lv_top_arr;

    public static readonly int[] body_tool_break_m_count_arr = [1, 2, 3, 4, 5, 6, 6];

    public static int[] BodyToolBreakCopies => body_tool_break_m_count_arr;

    /// <summary>The factors for what breakthroughs add to body tools, from purple to red.</summary>
    public static readonly float[] body_tool_break_p_rarity_4_5_6_7_rate_arr = [0.1f, 0.2f, 0.3f, 1];

    /// <summary>The health that each breakthrough adds to a body tool, before the factor for its rarity.</summary>
    public const int body_tool_break_hp_grow_rate = 2000;

    public const int body_tool_break_def_grow_rate = 55;

    public const int body_tool_break_atk_grow_rate = 550;

    /// <summary>Body-tool attack at level 1, before the rarity's factor.</summary>
    public const int body_tool_init_atk = 400;

    public const int body_tool_init_hp = 1500;

    public const int body_tool_init_def = 40;

    public const int body_tool_init_atk_grow_val = 30;

    public const int body_tool_init_def_grow_val = 3;

    public const int body_tool_init_hp_grow_val = 115;

    public static readonly int[] kit_lv_top_arr = [15, 30, 45, 60, 75, 90, 100];

    public static int[] KitLevelCaps => kit_lv_top_arr;

    public static readonly int[] kit_break_m_count_arr = [1, 2, 3, 4, 5, 6, 6];

    public static int[] KitBreakCopies => kit_break_m_count_arr;

    /// <summary>The factors for what breakthroughs add to kits, from purple to red.</summary>
    public static readonly float[] kit_break_p_rarity_4_5_6_7_rate_arr = [0.1f, 0.2f, 0.3f, 1];

    public const int kit_break_hp_grow_rate = 2000;

    public const int kit_break_def_grow_rate = 55;

    public const int kit_break_atk_grow_rate = 550;

    public const int kit_init_atk = 600;

    public const int kit_init_hp = 2250;

    public const int kit_init_def = 60;

    public const int kit_init_atk_grow_val = 30;

    public const int kit_init_def_grow_val = 3;

    public const int kit_init_hp_grow_val = 115;

    /// <summary>
    /// The bonus to the hit rate, in percent, that the wing in slot 1 gives, by its rarity from white to red.
    /// </summary>
    public static readonly float[] wing_ming_zhong_arr = [0, 0, 3, 4, 5, 8, 15];

    /// <summary>
    /// The bonus to the critical rate, in percent, that the wing in slot 2 gives, by its rarity from white to red.
    /// </summary>
    public static readonly float[] wing_crtical_arr = [0, 0, 3, 4, 5, 8, 15];

    /// <summary>
    /// The bonus to critical damage, in percent, that the wing in slot 3 gives, by its rarity from white to red.
    /// </summary>
    public static readonly float[] wing_crtical_damage_arr = [0, 0, 6, 8, 10, 16, 30];

    /// <summary>Seconds that each wing adds to the mech form, by rarity from white to red.</summary>
    public static readonly float[] wing_change_times_arr = [0.1f, 0.2f, 0.3f, 0.4f, 0.5f, 1, 2.5f];

    public const float wing_atk_lv_up_grow = 24.19f;

    public const float wing_def_lv_up_grow = 2.344f;

    public const float wing_hp_lv_up_grow = 83.5f;

    public const float ji_jia_atk_lv_up_grow = 25.58f;

    public const float ji_jia_def_lv_up_grow = 2.492f;

    public const float ji_jia_hp_lv_up_grow = 88.84f;

    public const float pet_rarity_atk_lv_up_grow = 14.82f;

    public const float pet_rarity_def_lv_up_grow = 1.462f;

    public const float pet_rarity_hp_lv_up_grow = 52.102f;

    /// <summary>
    /// The rarity of the pets that the next breakthrough of a pet uses up, by the number of breakthroughs so far.
    /// </summary>
    public static readonly int[] const_pet_break_need_pet_rarity_arr = [0, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 7, 7, 7, 7, 7, 7, 7, 7, 7, 7];

    /// <summary>How many pets the next breakthrough of a pet uses up, by the number of breakthroughs so far.</summary>
    public static readonly int[] const_pet_break_need_pet_count_arr = [0, 1, 2, 1, 2, 1, 2, 1, 2, 1, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2];

    /// <summary>The rarity of the pets that a pet uses up for its next star, by the number of its stars.</summary>
    public static readonly int[] const_pet_star_up_need_rarity_arr = [6, 6, 7, 7, 7];

    /// <summary>How many pets a pet uses up for its next star, by the number of its stars.</summary>
    public static readonly int[] const_pet_star_up_need_count_arr = [1, 3, 2, 3, 3];

    public static readonly float[] const_pet_star_up_rate_arr = [0, 0.1f, 0.2f, 0.35f, 0.5f, 0.65f];

    /// <summary>Text of the extra effect gained at star 0 to 5 ("{0}" takes a stat name).</summary>
    public static readonly string[] const_pet_star_up_epic_arr = ["", "宠物技能冷却时间缩短20%", "主角攻击提高6%", "主角防御提升7%", "主角生命提升8%", "主角{0}提升10%"];

    /// <summary>
    /// The rarity of the accessories that an accessory uses up for its next star, by the number of its stars.
    /// </summary>
    public static readonly int[] const_stone_break_need_stone_rarity_arr = [6, 6, 7, 7, 7];

    /// <summary>How many accessories an accessory uses up for its next star, by the number of its stars.</summary>
    public static readonly int[] const_stone_break_need_stone_count_arr = [1, 2, 1, 2, 3];

    /// <summary>An accessory's effect is multiplied by 1 + this number, for 0 to 5 stars.</summary>
    public static readonly float[] const_stone_break_rate_arr = [0, 0.1f, 0.2f, 0.33f, 0.49f, 0.698f];

    /// <summary>The rarity of the cores that a core uses up for its next star, by the number of its stars.</summary>
    public static readonly int[] const_core_break_need_core_rarity_arr = [6, 6, 7, 7, 7];

    /// <summary>How many cores a core uses up for its next star, by the number of its stars.</summary>
    public static readonly int[] const_core_break_need_core_count_arr = [1, 2, 1, 2, 3];

    /// <summary>A core's effect is multiplied by 1 + this number, for 0 to 5 stars.</summary>
    public static readonly float[] const_core_break_rate_arr = [0, 0.1f, 0.15f, 0.25f, 0.3f, 0.4f];

    /// <summary>Breakthroughs of pets: the bonus rate for each sub-level that is reached.</summary>
    public const float const_pet_break_sub_level_up_rate = 0.003f;

    /// <summary>Breakthroughs of pets: how many sub-levels each level from 0 to 20 has.</summary>
    public static readonly int[] const_pet_break_sub_level_arr = [2, 4, 8, 10, 14, 16, 20, 22, 26, 28, 32, 34, 40, 40, 44, 48, 52, 56, 60, 64, 68];

    /// <summary>Breakthroughs of pets: the rate that each level adds.</summary>
    public static readonly float[] const_pet_break_up_rate_arr =
    [
        0, 0.05f, 0.065f, 0.08f, 0.095f, 0.11f, 0.125f, 0.14f, 0.155f, 0.17f, 0.185f, 0.2f, 0.215f, 0.235f, 0.255f, 0.275f, 0.295f, 0.315f, 0.335f,
        0.355f, 0.375f,
    ];

    /// <summary>Breakthroughs of followers: the bonus rate for each sub-level that is reached.</summary>
    public const float const_f_fight_break_sub_level_up_rate = 0.003f;

    /// <summary>Breakthroughs of followers: how many sub-levels each level from 0 to 26 has.</summary>
    public static readonly int[] const_f_fight_break_sub_level_arr =
    [
        2, 4, 8, 10, 14, 16, 20, 22, 26, 28, 32, 34, 40, 45, 50, 55, 60, 65, 70, 75, 80, 85, 90, 95, 100, 110, 115,
    ];

    /// <summary>
    /// Breakthroughs of followers: the share of the follower's attack or health that the player inherits for each
    /// level of the follower's slot.
    /// </summary>
    public const float const_f_fight_break_up_rate_1 = 0.02f;

    /// <summary>
    /// Breakthroughs of followers: the share of the follower's defence that the player inherits for each level of the
    /// slot.
    /// </summary>
    public const float const_f_fight_break_up_rate_2 = 0.01f;

    public const int jijia_kinds_max_count = 5;
}
