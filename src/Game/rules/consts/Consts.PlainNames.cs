namespace EmberWilds;

/// <summary>Balance constants: plain names for limits, waits and tables.</summary>
static partial class Consts
{
    /// <summary>The first difficulties lack some of the last chapters.</summary>
    public const int LastChapter = const_cur_version_dif_0_chapter_open_number;
    public const int LastDifficulty = const_cur_version_difficult_open_number;

    public const int TopShelterLevel = const_cur_version_baseCity_lv_open_number;

    /// <summary>Nobody gets into this floor of the abyss: who has come to it has passed all the others.</summary>
    public const int EndOfAbyss = const_cur_version_max_deep_hole_level;

    /// <summary>Nobody gets onto this floor of the mine: who has come to it has passed all the others.</summary>
    public const int EndOfMine = const_cur_version_max_kuang_dong_level;

    public const int MostStamina = const_player_max_heal;

    /// <summary>After so long some of the stamina comes back.</summary>
    public const int StaminaStepSeconds = const_player_heal_time_long;

    /// <summary>The word for an advert: some channels show short films instead.</summary>
    public static ref string AdvertWord => ref ad_str;

    // Up to which level a thing can be raised, by the step of its break; wings have the mech's caps
    /// <inheritdoc cref="ji_jia_lv_top_arr"/>
    public static int[] MechLevelCaps => ji_jia_lv_top_arr;
    /// <inheritdoc cref="body_tool_lv_top_arr"/>
    public static int[] BodyToolLevelCaps => body_tool_lv_top_arr;
    /// <inheritdoc cref="kit_lv_top_arr"/>
    public static int[] KitLevelCaps => kit_lv_top_arr;

    /// <summary>Of players.</summary>
    public const int TopLevel = const_cur_version_max_level;

    public const int TopMonsterLevel = const_cur_version_monster_max_level;

    public const int WeeksInSeason = one_season_week_count;

    /// <inheritdoc cref="const_difficult_name_all"/>
    public static string[] DifficultyNames => const_difficult_name_all;

    /// <summary>What attack is multiplied by, as health and defence below.</summary>
    public static float[] AttackByRarity => atkProRef;

    /// <inheritdoc cref="hpProRef"/>
    public static float[] HealthByRarity => hpProRef;

    /// <inheritdoc cref="defProRef"/>
    public static float[] DefenceByRarity => defProRef;

    public const int MostFood = const_player_food_max;

    public const int MostWater = const_player_water_max;

    /// <inheritdoc cref="const_player_move_speed"/>
    public static ref float PlayerSpeed => ref const_player_move_speed;

    /// <summary>The families of special weapons that drop at levels with this last digit.</summary>
    public static Dictionary<int, string> SpecialWeaponsByDigit => weaponForRRR;

    /// <summary>What the critical, hit and dodge rates of weapons are multiplied by.</summary>
    public static float[] WeaponRatesByRarity => weaponPro2Ref;

    /// <summary>What the critical, hit and dodge rates of equipment are multiplied by.</summary>
    public static float[] EquipmentRatesByRarity => equipPro2Ref;

    /// <summary>The families of ordinary weapons that drop at levels with this last digit.</summary>
    public static Dictionary<int, string> WeaponsByDigit => weaponLevelPart;

    /// <summary>Light swords that drop at levels with this last digit.</summary>
    public static Dictionary<int, string> LightSwordsByDigit => weaponGuangJianPart;

    /// <summary>The families of clothes and armour that drop at levels with this last digit.</summary>
    public static Dictionary<int, string> EquipmentByDigit => equipLevelPart;

    /// <summary>The first day of the <see cref="GuestSeason"/>, such as "2021-01-21".</summary>
    public static string GuestsComeOn => wang_hong_npc_start_time;

    /// <inheritdoc cref="const_player_power_up_near_add_speed_rate"/>
    public static float MeleeHasteInRage => const_player_power_up_near_add_speed_rate;

    /// <inheritdoc cref="ji_jia_break_ji_count_arr"/>
    public static int[] MechBreakCopies => ji_jia_break_ji_count_arr;

    /// <inheritdoc cref="wing_break_w_count_arr"/>
    public static int[] WingBreakCopies => wing_break_w_count_arr;

    /// <inheritdoc cref="body_tool_break_m_count_arr"/>
    public static int[] BodyToolBreakCopies => body_tool_break_m_count_arr;

    /// <inheritdoc cref="kit_break_m_count_arr"/>
    public static int[] KitBreakCopies => kit_break_m_count_arr;

    /// <summary>The day on which the <see cref="GuestSeason"/> is over: it ends as this day begins.</summary>
    public static string GuestsLeaveOn => wang_hong_npc_end_time;

    /// <summary>An imperfect orange piece with at least this share of its full values is a good one.</summary>
    public const float GoodOrangeFrom = const_orange_bad_middle_rate;

    public const int TalentRows = const_talent_col_count;

    /// <summary>Of monsters on the shelter.</summary>
    public const int SecondsBetweenRaids = const_monster_wave_time_long;

    /// <summary>From the beginning of play, or from a purchase, to the next upload; after that <see cref="SecondsBetweenUploadsOfSave"/> holds.</summary>
    public const float SecondsUntilSaveIsUploaded = const_delay_update_all_player_data;

    /// <summary>Others see the player as his profile tells.</summary>
    public const float SecondsUntilProfileIsSent = const_delay_update_rank_view_data;

    /// <summary>The server is told the player's power rating so often.</summary>
    public const float SecondsBetweenPowerReports = const_delay_update_power_time;

    /// <summary>The server may name others.</summary>
    public static ref float SecondsBetweenProfiles =>
        ref const_net_report_base_info_skip_time;

    /// <inheritdoc cref="const_net_report_all_info_skip_time"/>
    public static ref float SecondsBetweenUploadsOfSave =>
        ref const_net_report_all_info_skip_time;

    /// <summary>Templates of survivors: chance takes one of them for each place of the rescue.</summary>
    public static string[] RescueSurvivors => npc_name_list_1;
}
