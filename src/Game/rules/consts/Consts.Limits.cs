namespace EmberWilds;

/// <summary>Balance constants: what this version offers, and the levels that open things.</summary>
static partial class Consts
{
    /// <summary>How many chapters are open in this version on the normal difficulty.</summary>
    public const int const_cur_version_dif_1_chapter_open_number = 17;

    /// <summary>How many chapters are open on the hard difficulty.</summary>
    public const int const_cur_version_dif_2_chapter_open_number = 19;

    /// <summary>How many chapters are open on the nightmare difficulty.</summary>
    public const int const_cur_version_dif_3_chapter_open_number = 21;

    /// <summary>
    /// How many chapters are open on each further difficulty. This is also the number of all chapters: the first
    /// difficulties lack some of the last ones.
    /// </summary>
    public const int const_cur_version_dif_0_chapter_open_number = 21;

    /// <inheritdoc cref="const_cur_version_dif_0_chapter_open_number"/>
    public const int LastChapter = const_cur_version_dif_0_chapter_open_number;

    /// <summary>Highest difficulty in this version. Progress on a higher one isn't saved, and notices about it stay empty.</summary>
    public const int const_cur_version_difficult_open_number = 15;

    public const int LastDifficulty = const_cur_version_difficult_open_number;

    /// <summary>Player level cap.</summary>
    public const int const_cur_version_max_level = 240;

    /// <inheritdoc cref="const_cur_version_max_level"/>
    public const int TopLevel = const_cur_version_max_level;

    /// <summary>Level cap of the mech's parts, at which they show "已满级".</summary>
    public const int const_ji_jia_max_level = 400;

    /// <summary>Level cap of wings, at which they show "已满级".</summary>
    public const int const_wing_max_level = 400;

    /// <summary>How often the player can be revived on the spot before he next travels to a map.</summary>
    public const int const_cur_version_max_dead_relive = 2;

    /// <summary>The highest level that a monster can have.</summary>
    public const int const_cur_version_monster_max_level = 3500;

    public const int TopMonsterLevel = const_cur_version_monster_max_level;

    /// <summary>Shelter level cap.</summary>
    public const int const_cur_version_baseCity_lv_open_number = 80;

    public const int TopShelterLevel = const_cur_version_baseCity_lv_open_number;

    /// <summary>
    /// The floor at which the abyss ends.
    /// It can't be entered: a player who reaches it has passed all floors of the abyss.
    /// </summary>
    public const int const_cur_version_max_deep_hole_level = 501;

    /// <inheritdoc cref="const_cur_version_max_deep_hole_level"/>
    public const int EndOfAbyss = const_cur_version_max_deep_hole_level;

    /// <summary>
    /// The floor at which the mine ends.
    /// It can't be entered: a player who reaches it has passed all floors of the mine, and the entry shows "暂未开启".
    /// </summary>
    public const int const_cur_version_max_kuang_dong_level = 501;

    /// <inheritdoc cref="const_cur_version_max_kuang_dong_level"/>
    public const int EndOfMine = const_cur_version_max_kuang_dong_level;

    /// <summary>Top floor of the headquarters, the second secret realm.</summary>
    public const int const_MiJing_B_max_level = 200;

    /// <summary>Player levels that open pet slots 1 to 4.</summary>
    public static readonly int[] pet_open_lv = [0, 9, 15, 22];

    /// <summary>Levels of a follower that open rows 1 to 7 of his talents.</summary>
    public static readonly int[] const_follower_talent_unlock_level = [25, 30, 35, 40, 45, 50, 60];

    /// <summary>Player level that opens the archery challenge.</summary>
    public const int const_speed_battle_open_level = 0;

    /// <inheritdoc cref="const_speed_battle_open_level"/>
    public const int ArcheryOpensAt = const_speed_battle_open_level;

    /// <summary>
    /// Player level that opens the breakthroughs of pets.
    /// Their materials come from the archery challenge, so both open together.
    /// </summary>
    public const int pet_break_open_level = const_speed_battle_open_level;

    /// <summary>Player level that opens the day's two special quests.</summary>
    public const int active_quest_open_level = 14;

    /// <inheritdoc cref="active_quest_open_level"/>
    public const int SpecialQuestsOpenAt = active_quest_open_level;

    /// <summary>Player level that opens the secret realms.</summary>
    public const int mi_jing_open_level = 16;

    /// <inheritdoc cref="mi_jing_open_level"/>
    public const int RealmsOpenAt = mi_jing_open_level;

    /// <summary>Player level that opens body tools, which come from the secret realms.</summary>
    public const int BodyToolsOpenAt = RealmsOpenAt;

    /// <summary>Player level that opens the rainbow, a meadow with unicorns.</summary>
    public const int cai_hong_open_level = 19;

    /// <inheritdoc cref="cai_hong_open_level"/>
    public const int RainbowOpensAt = cai_hong_open_level;

    /// <summary>Player level that opens the guild (its button shows from two levels below).</summary>
    public const int const_guild_open_level = 18;

    /// <inheritdoc cref="const_guild_open_level"/>
    public const int GuildOpensAt = const_guild_open_level;

    /// <summary>Player level that opens the abyss.</summary>
    public const int deep_hole_open_level = 5;

    /// <inheritdoc cref="deep_hole_open_level"/>
    public const int AbyssOpensAt = deep_hole_open_level;

    /// <summary>Player level that opens the nightmare abyss.</summary>
    public const int deep_hole_open_level_2 = 60;

    /// <inheritdoc cref="deep_hole_open_level_2"/>
    public const int NightmareAbyssOpensAt = deep_hole_open_level_2;

    /// <summary>Player level that opens the second body-tool slot.</summary>
    public const int const_body_tool_2_open_level = 18;

    /// <inheritdoc cref="const_body_tool_2_open_level"/>
    public const int SecondToolOpensAt = const_body_tool_2_open_level;

    /// <summary>Player level that opens the survival mode entry.</summary>
    public const int live_enter_open_level = 42;

    /// <summary>Player level from which worn gear has a second socket for accessories.</summary>
    public const int stone_2_blank_open_level = 65;

    /// <summary>Player levels that open body-tool slots 1 to 4.</summary>
    public static readonly int[] const_body_tool_open_level_arr = [0, 18, 20, 22];

    /// <summary>Player level that opens visiting other players from the rankings.</summary>
    public const int visit_other_player_open_level = 22;

    /// <inheritdoc cref="visit_other_player_open_level"/>
    public const int VisitsOpenAt = visit_other_player_open_level;

    /// <summary>Player level that opens the limit challenge.</summary>
    public const int const_ji_xian_sys_open_level = 24;

    /// <inheritdoc cref="const_ji_xian_sys_open_level"/>
    public const int LimitChallengeOpensAt = const_ji_xian_sys_open_level;

    /// <summary>Player level that opens the breakthroughs of equipment.</summary>
    public const int const_eq_break_sys_open_level = 24;

    /// <inheritdoc cref="const_eq_break_sys_open_level"/>
    public const int GearBreaksOpenAt = const_eq_break_sys_open_level;

    /// <summary>Player level that opens titles.</summary>
    public const int player_title_open_level = 18;

    /// <inheritdoc cref="player_title_open_level"/>
    public const int TitlesOpenAt = player_title_open_level;

    /// <summary>Player level that opens the guild's bosses.</summary>
    public const int const_guild_operate_open_level = 0;

    /// <inheritdoc cref="const_guild_operate_open_level"/>
    public const int GuildBossesOpenAt = const_guild_operate_open_level;

    /// <summary>Player level that opens the button that harvests all of the camp's plots at once.</summary>
    public const int one_key_get_open_level = 20;

    /// <inheritdoc cref="one_key_get_open_level"/>
    public const int HarvestAllOpensAt = one_key_get_open_level;

    /// <summary>Player level that opens the graveyard.</summary>
    public const int const_mu_di_open_level = 28;

    /// <inheritdoc cref="const_mu_di_open_level"/>
    public const int GraveyardOpensAt = const_mu_di_open_level;

    /// <summary>Player level that opens the world boss.</summary>
    public const int const_world_boss_open_level = 34;

    /// <inheritdoc cref="const_world_boss_open_level"/>
    public const int WorldBossOpensAt = const_world_boss_open_level;

    /// <summary>Player level that opens gems and the mine entry.</summary>
    public const int rock_open_level = 32;

    /// <inheritdoc cref="rock_open_level"/>
    public const int GemsOpenAt = rock_open_level;

    /// <summary>Player level that opens the mine, from which gems come.</summary>
    public const int MineOpensAt = GemsOpenAt;

    /// <summary>Player level that opens the lumber camp.</summary>
    public const int fa_mu_open_level = 38;

    /// <inheritdoc cref="fa_mu_open_level"/>
    public const int LumberCampOpensAt = fa_mu_open_level;

    /// <summary>Player level that opens the breakthroughs of followers.</summary>
    public const int f_fight_break_open_level = 38;

    /// <inheritdoc cref="f_fight_break_open_level"/>
    public const int FollowerBreaksOpenAt = f_fight_break_open_level;

    /// <summary>Player level that opens the challenge of twenty stages.</summary>
    public const int version_update_active_quest_open_level = 20;

    /// <summary>Player level that opens the fight at the guild's ore vein.</summary>
    public const int const_guild_mine_open_level = 26;

    /// <inheritdoc cref="const_guild_mine_open_level"/>
    public const int GuildVeinOpensAt = const_guild_mine_open_level;

    /// <summary>Player level that opens the sweep of the guild's ore vein, which brings ore without a fight.</summary>
    public const int const_guild_mine_rush_level = 26;

    /// <summary>Player level that opens the raising of mech parts.</summary>
    public const int const_ji_jia_enhance_open_level = 50;

    /// <inheritdoc cref="const_ji_jia_enhance_open_level"/>
    public const int MechRaisingOpensAt = const_ji_jia_enhance_open_level;

    /// <summary>Player level that opens kits.</summary>
    public const int const_kit_open_level = 36;

    /// <inheritdoc cref="const_kit_open_level"/>
    public const int KitsOpenAt = const_kit_open_level;

    /// <summary>Player level that opens the rescue, from which kits come.</summary>
    public const int RescueOpensAt = KitsOpenAt;

    /// <summary>Player levels that open core slots 1 to 16.</summary>
    public static readonly int[] const_core_open_level_arr = [42, 42, 42, 42, 43, 43, 44, 44, 45, 45, 46, 46, 47, 47, 48, 48];

    /// <summary>Player level that opens cores.</summary>
    public const int const_core_open_level = 42;

    /// <inheritdoc cref="const_core_open_level"/>
    public const int CoresOpenAt = const_core_open_level;

    /// <summary>Player level that opens mechs and the mech battle.</summary>
    public const int const_ji_jia_open_level = 48;

    /// <inheritdoc cref="const_ji_jia_open_level"/>
    public const int MechOpensAt = const_ji_jia_open_level;

    /// <summary>Player level that opens the jewel match-3 mini-game.</summary>
    public const int const_game_jewel_open_level = 50;

    /// <inheritdoc cref="const_game_jewel_open_level"/>
    public const int JewelGameOpensAt = const_game_jewel_open_level;

    /// <summary>Player level that opens the 2048 mini-game.</summary>
    public const int const_game_2048_open_level = 30;

    /// <inheritdoc cref="const_game_2048_open_level"/>
    public const int NumberGameOpensAt = const_game_2048_open_level;

    /// <summary>Player level that opens the space-shooter mini-game.</summary>
    public const int const_game_air_plane_open_level = 55;

    /// <inheritdoc cref="const_game_air_plane_open_level"/>
    public const int SpaceGameOpensAt = const_game_air_plane_open_level;

    /// <summary>Player level that opens wings.</summary>
    public const int const_wing_open_level = 55;

    /// <inheritdoc cref="const_wing_open_level"/>
    public const int WingsOpenAt = const_wing_open_level;

    /// <summary>Player level that opens the raft with the day's supplies.</summary>
    public const int SuppliesOpenAt = WingsOpenAt;

    // The game reads none of these; scripts may.
    public const int const_cur_version_motor_lv_open_number = 50;
    public const int const_cur_version_zuan_jing_ji_lv_open_number = 100;
    public const int const_big_map_open_level = 1;
    public static readonly int[] const_kit_open_level_arr = [0, 0, 0];
}
