namespace EmberWilds;

static partial class Consts
{
    /// <summary>The end of the keys that stand for a row of stars in the collection book.</summary>
    public const string StarRow = "_tu_8";

    /// <summary>The beginning of the keys of the school bus's parts.</summary>
    public const string SchoolBusPart = "part_";

    /// <summary>Share by which melee attacks are faster while the hero rages.</summary>
    public const float const_player_power_up_near_add_speed_rate = 0.2f;

    /// <inheritdoc cref="const_player_power_up_near_add_speed_rate"/>
    public static float MeleeHasteInRage => const_player_power_up_near_add_speed_rate;

    /// <summary>Share by which pistols fire faster while the hero rages.</summary>
    public const float const_player_power_up_usp_add_speed_rate = 0.3f;

    /// <summary>Share by which revolvers fire faster while the hero rages.</summary>
    public const float const_player_power_up_usp_2_add_speed_rate = 0.15f;

    /// <summary>Share by which light guns fire faster while the hero rages.</summary>
    public const float const_player_power_up_usp_3_add_speed_rate = 0.15f;

    /// <summary>Share by which air cannons fire faster while the hero rages.</summary>
    public const float const_player_power_up_usp_6_add_speed_rate = 0.15f;

    /// <summary>Share by which rifles fire faster while the hero rages.</summary>
    public const float const_player_power_up_ak_add_speed_rate = 0.25f;

    /// <summary>Share by which crossbows fire faster while the hero rages.</summary>
    public const float const_player_power_up_ak_2_add_speed_rate = 0.35f;

    /// <summary>Share by which shotguns and blunderbusses fire faster while the hero rages.</summary>
    public const float const_player_power_up_ak_3_add_speed_rate = 0.3f;

    /// <summary>Share by which carbines fire faster while the hero rages.</summary>
    public const float const_player_power_up_ak_4_add_speed_rate = 0.15f;

    /// <summary>Share by which machine guns fire faster while the hero rages.</summary>
    public const float const_player_power_up_ak_5_add_speed_rate = 0.1f;

    /// <summary>Share by which repeating crossbows fire faster while the hero rages.</summary>
    public const float const_player_power_up_ak_6_add_speed_rate = 0.15f;

    public const float const_player_power_up_add_atk_rate = 0.05f;

    /// <summary>Level of an ordinary affix on gear up to purple.</summary>
    public const int const_rarity_4_epic_level_min = 1;

    public const int const_rarity_4_s_epic_level = 1;

    public const int const_rarity_5_epic_level_min = 2;

    public const int const_rarity_5_s_epic_level = 2;

    public const int const_rarity_6_epic_level_min = 4;

    public const int const_rarity_6_s_epic_level = 4;

    public const int const_rarity_7_epic_level_min = 7;

    public const int const_rarity_7_s_epic_level = 7;

    /// <summary>
    /// The coins that it costs to raise red gear by ten levels: the first number below level 10, the next one from
    /// level 10 to 19, and so on.
    /// </summary>
    public static readonly int[] eq_make_red_cost_coin_arr = [4000, 6000, 12000, 24000, 46000, 76000, 116000, 156000, 196000, 236000, 276000, 316000];

    /// <summary>
    /// The coins that it costs to raise orange gear by ten levels, in the same order as
    /// <see cref="eq_make_red_cost_coin_arr"/>.
    /// </summary>
    public static readonly int[] eq_make_orange_cost_coin_arr = [2000, 3000, 6000, 12000, 23000, 38000, 58000];

    /// <summary>
    /// An imperfect orange piece with at least this share of its full values is a good one; a poorer one can't be
    /// rebuilt.
    /// </summary>
    public const float const_orange_bad_middle_rate = 0.75f;

    /// <inheritdoc cref="const_orange_bad_middle_rate"/>
    public const float GoodOrangeFrom = const_orange_bad_middle_rate;

    /// <summary>Breakthroughs of equipment: the bonus rate for each sub-level that is reached.</summary>
    public const float const_eq_break_sub_level_up_rate = 0.004f;

    /// <summary>Breakthroughs of equipment: how many sub-levels each level from 0 to 20 has.</summary>
    public static readonly int[] const_eq_break_sub_level_arr = [2, 4, 8, 10, 14, 16, 20, 22, 26, 28, 32, 34, 40, 48, 56, 64, 72, 80, 88, 96, 104];

    /// <summary>Breakthroughs of equipment: the rate that each level adds.</summary>
    public static readonly float[] const_eq_break_up_rate_arr =
    [
        0, 0.02f, 0.029f, 0.038f, 0.047f, 0.056f, 0.065f, 0.074f, 0.083f, 0.092f, 0.101f, 0.11f, 0.119f, 0.13f, 0.14f, 0.15f, 0.16f, 0.17f, 0.18f,
        0.19f, 0.2f,
    ];

    public static readonly float[] weaponPro2Ref = [0.8f, 1.01f, 1.1f, 1.2f, 1.3f, 1.37f, 1.6f, 1.83f];

    public static float[] WeaponRatesByRarity => weaponPro2Ref;

    public static readonly float[] equipPro2Ref = [0.8f, 1.01f, 1.1f, 1.2f, 1.3f, 1.37f, 1.6f, 1.83f];

    public static float[] EquipmentRatesByRarity => equipPro2Ref;

    public static readonly float[] atkProRef = [1.01f, 1.014f, 1.043f, 1.074f, 1.196f, 1.421f, 2.111f, 2.833f];

    public static float[] AttackByRarity => atkProRef;

    public static readonly float[] hpProRef = [1.01f, 1.02f, 1.08f, 1.16f, 1.32f, 1.6f, 2, 2.4f, 2.8f];

    public static float[] HealthByRarity => hpProRef;

    public static readonly float[] defProRef = [1.01f, 1.02f, 1.05f, 1.1f, 1.15f, 1.3f, 1.6f, 1.9f];

    public static float[] DefenceByRarity => defProRef;

    /// <summary>Pieces for these slots exist at the levels 10, 20 and so on, and at levels that end with this digit.</summary>
    public static readonly Dictionary<string, int> equip_level_set = new()
    {
        ["clothes"] = 1,
        ["shose"] = 2,
        ["pants"] = 3,
        ["hat"] = 5,
        ["armor"] = 7,
    };

    /// <summary>
    /// Besides the levels 10, 20 and so on, weapons of each family exist at levels that end with this digit.
    /// </summary>
    public static readonly Dictionary<string, int> weapon_level_set = new()
    {
        ["usp1"] = 1,
        ["usp2"] = 4,
        ["usp3"] = 7,
        ["ak1"] = 6,
        ["ak2"] = 9,
        ["ak3"] = 3,
        ["ak4"] = 2,
        ["near1"] = 5,
        ["near2"] = 5,
        ["near3"] = 8,
        ["near4"] = 2,
        ["ak5"] = 4,
        ["usp6"] = 8,
        ["ak6"] = 3,
        ["ak7"] = 6,
    };

    /// <summary>Weapon families that drop at a level whose last digit is the key.</summary>
    public static readonly Dictionary<int, string> weaponLevelPart = new()
    {
        [0] = "usp1|usp2|usp3|ak1|ak2|ak3|ak4|near1|near2|near3|near4",
        [1] = "usp1",
        [2] = "near4|ak4",
        [3] = "ak3",
        [4] = "usp2",
        [5] = "near1|near2",
        [6] = "ak1",
        [7] = "usp3",
        [8] = "near3",
        [9] = "ak2",
    };

    /// <inheritdoc cref="weaponLevelPart"/>
    public static Dictionary<int, string> WeaponsByDigit => weaponLevelPart;

    /// <summary>Light swords that drop at a level whose last digit is the key; "0" means none.</summary>
    public static readonly Dictionary<int, string> weaponGuangJianPart = new()
    {
        [0] = "near5|near6|near7",
        [1] = "0",
        [2] = "near7",
        [3] = "0",
        [4] = "near6",
        [5] = "0",
        [6] = "0",
        [7] = "near5",
        [8] = "0",
        [9] = "0",
    };

    /// <inheritdoc cref="weaponGuangJianPart"/>
    public static Dictionary<int, string> LightSwordsByDigit => weaponGuangJianPart;

    /// <summary>Special weapons that drop at a level whose last digit is the key; "0" means none.</summary>
    public static readonly Dictionary<int, string> weaponForRRR = new()
    {
        [0] = "usp6|usp6",
        [1] = "0",
        [2] = "near4|ak4",
        [3] = "0",
        [4] = "0",
        [5] = "0",
        [6] = "0",
        [7] = "0",
        [8] = "usp6",
        [9] = "0",
    };

    /// <inheritdoc cref="weaponForRRR"/>
    public static Dictionary<int, string> SpecialWeaponsByDigit => weaponForRRR;

    /// <summary>
    /// Every ordinary weapon family, joined by vertical bars; replaces the value "all" of the weapon tables.
    /// </summary>
    public const string allWpKey = "usp1|usp2|usp3|ak1|ak2|ak3|ak4|near1|near2|near3|near4";

    /// <summary>
    /// Equipment slots that drop at a level whose last digit is the key; "null" means none, "all" means every slot.
    /// </summary>
    public static readonly Dictionary<int, string> equipLevelPart = new()
    {
        [0] = "all",
        [1] = "clothes",
        [2] = "shose",
        [3] = "pants",
        [4] = "null",
        [5] = "all",
        [6] = "null",
        [7] = "armor",
        [8] = "hat",
        [9] = "null",
    };

    /// <inheritdoc cref="equipLevelPart"/>
    public static Dictionary<int, string> EquipmentByDigit => equipLevelPart;

    /// <summary>Every equipment slot, joined by vertical bars; replaces the value "all".</summary>
    public const string allEqKey = "clothes|shose|pants|armor|hat";

    public const int eq_rock_max_count = 3;
    public const float const_rarity_4_has_two_epic_rate = 0.1f;
    public const float const_rarity_5_has_three_epic_rate = 0.2f;
    public const float const_rarity_6_has_three_epic_rate = 0.2f;
    public const float const_enhance_eq_onec_rate = 0.0333f;
}
