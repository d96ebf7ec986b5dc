namespace EmberWilds;

static partial class Consts
{
    /// <summary>How many chapters are open in this version on the normal difficulty.</summary>
    public const int const_cur_version_dif_1_chapter_open_number = 17;

    public const int const_cur_version_dif_2_chapter_open_number = 19;

    public const int const_cur_version_dif_3_chapter_open_number = 21;

    /// <summary>How many chapters each further difficulty has.</summary>
    public const int const_cur_version_dif_0_chapter_open_number = 21;

    /// <inheritdoc cref="const_cur_version_dif_0_chapter_open_number"/>
    public const int LastChapter = const_cur_version_dif_0_chapter_open_number;

    /// <summary>Highest difficulty in this version. Progress on a higher one isn't saved.</summary>
    public const int const_cur_version_difficult_open_number = 15;

    public const int LastDifficulty = const_cur_version_difficult_open_number;

    public const int const_cur_version_max_level = 240;

    public const int TopLevel = const_cur_version_max_level;

    public const int const_ji_jia_max_level = 400;

    public const int const_wing_max_level = 400;

    /// <summary>How often the player can be revived on the spot before he next travels to a map.</summary>
    public const int const_cur_version_max_dead_relive = 2;

    public const int const_cur_version_monster_max_level = 3500;

    public const int TopMonsterLevel = const_cur_version_monster_max_level;

    public const int const_cur_version_baseCity_lv_open_number = 80;

    public const int TopShelterLevel = const_cur_version_baseCity_lv_open_number;

    /// <summary>The floor at which the abyss ends.</summary>
    public const int const_cur_version_max_deep_hole_level = 501;

    /// <inheritdoc cref="const_cur_version_max_deep_hole_level"/>
    public const int EndOfAbyss = const_cur_version_max_deep_hole_level;

    /// <summary>As <see cref="EndOfAbyss"/>, for the mine.</summary>
    public const int const_cur_version_max_kuang_dong_level = 501;

    /// <inheritdoc cref="const_cur_version_max_kuang_dong_level"/>
    public const int EndOfMine = const_cur_version_max_kuang_dong_level;

    /// <summary>Top floor of the headquarters, the second secret realm.</summary>
    public const int const_MiJing_B_max_level = 200;

    public static readonly int[] pet_open_lv = [0, 9, 15, 22];

    public static readonly int[] const_follower_talent_unlock_level = [25, 30, 35, 40, 45, 50, 60];

    public const int const_speed_battle_open_level = 0;

    public const int ArcheryOpensAt = const_speed_battle_open_level;

    /// <summary>Player level that opens the breakthroughs of pets.</summary>
    public const int pet_break_open_level = const_speed_battle_open_level;

    public const int active_quest_open_level = 14;

    public const int SpecialQuestsOpenAt = active_quest_open_level;

    public const int mi_jing_open_level = 16;

    public const int RealmsOpenAt = mi_jing_open_level;

    public const int BodyToolsOpenAt = RealmsOpenAt;

    public const int cai_hong_open_level = 19;

    public const int RainbowOpensAt = cai_hong_open_level;

    /// <summary>Player level that opens the guild.</summary>
    public const int const_guild_open_level = 18;

    /// <inheritdoc cref="const_guild_open_level"/>
    public const int GuildOpensAt = const_guild_open_level;

    public const int deep_hole_open_level = 5;

    public const int AbyssOpensAt = deep_hole_open_level;

    public const int deep_hole_open_level_2 = 60;

    public const int NightmareAbyssOpensAt = deep_hole_open_level_2;

    public const int const_body_tool_2_open_level = 18;

    public const int SecondToolOpensAt = const_body_tool_2_open_level;

    /// <summary>Player level that opens the survival mode entry.</summary>
    public const int live_enter_open_level = 42;

    /// <summary>Player level from which worn gear has a second socket for accessories.</summary>
    public const int stone_2_blank_open_level = 65;

    public static readonly int[] const_body_tool_open_level_arr = [0, 18, 20, 22];

    public const int visit_other_player_open_level = 22;

    public const int VisitsOpenAt = visit_other_player_open_level;

    public const int const_ji_xian_sys_open_level = 24;

    public const int LimitChallengeOpensAt = const_ji_xian_sys_open_level;

    public const int const_eq_break_sys_open_level = 24;

    public const int GearBreaksOpenAt = const_eq_break_sys_open_level;

    public const int player_title_open_level = 18;

    public const int TitlesOpenAt = player_title_open_level;

    public const int const_guild_operate_open_level = 0;

    public const int GuildBossesOpenAt = const_guild_operate_open_level;

    public const int one_key_get_open_level = 20;

    public const int HarvestAllOpensAt = one_key_get_open_level;

    public const int const_mu_di_open_level = 28;

    public const int GraveyardOpensAt = const_mu_di_open_level;

    public const int const_world_boss_open_level = 34;

    public const int WorldBossOpensAt = const_world_boss_open_level;

    public const int rock_open_level = 32;

    public const int GemsOpenAt = rock_open_level;

    public const int MineOpensAt = GemsOpenAt;

    public const int fa_mu_open_level = 38;

    public const int LumberCampOpensAt = fa_mu_open_level;

    public const int f_fight_break_open_level = 38;

    public const int FollowerBreaksOpenAt = f_fight_break_open_level;

    /// <summary>Player level that opens the challenge of twenty stages.</summary>
    public const int version_update_active_quest_open_level = 20;

    public const int const_guild_mine_open_level = 26;

    public const int GuildVeinOpensAt = const_guild_mine_open_level;

    /// <summary>Player level that opens the sweep of the guild's ore vein.</summary>
    public const int const_guild_mine_rush_level = 26;

    public const int const_ji_jia_enhance_open_level = 50;

    public const int MechRaisingOpensAt = const_ji_jia_enhance_open_level;

    public const int const_kit_open_level = 36;

    public const int KitsOpenAt = const_kit_open_level;

    public const int RescueOpensAt = KitsOpenAt;

    public static readonly int[] const_core_open_level_arr = [42, 42, 42, 42, 43, 43, 44, 44, 45, 45, 46, 46, 47, 47, 48, 48];

    public const int const_core_open_level = 42;

    public const int CoresOpenAt = const_core_open_level;

    public const int const_ji_jia_open_level = 48;

    public const int MechOpensAt = const_ji_jia_open_level;

    public const int const_game_jewel_open_level = 50;

    public const int JewelGameOpensAt = const_game_jewel_open_level;

    public const int const_game_2048_open_level = 30;

    public const int NumberGameOpensAt = const_game_2048_open_level;

    public const int const_game_air_plane_open_level = 55;

    public const int SpaceGameOpensAt = const_game_air_plane_open_level;

    public const int const_wing_open_level = 55;

    public const int WingsOpenAt = const_wing_open_level;

    public const int SuppliesOpenAt = WingsOpenAt;

    public const int const_cur_version_motor_lv_open_number = 50;
    public const int const_cur_version_zuan_jing_ji_lv_open_number = 100;
    public const int const_big_map_open_level = 1;
    public static readonly int[] const_kit_open_level_arr = [0, 0, 0];
}
