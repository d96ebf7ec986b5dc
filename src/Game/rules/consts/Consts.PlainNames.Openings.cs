namespace EmberWilds;

// Plain names for the levels that open modes and features
static partial class Consts
{
    /// <summary>The player's level that opens it.</summary>
    public const int ArcheryOpensAt = const_speed_battle_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int AbyssOpensAt = deep_hole_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int NightmareAbyssOpensAt = deep_hole_open_level_2;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int SpecialQuestsOpenAt = active_quest_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int HarvestAllOpensAt = one_key_get_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int GearBreaksOpenAt = const_eq_break_sys_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int GemsOpenAt = rock_open_level;

    /// <summary>Gems come from the mine.</summary>
    public const int MineOpensAt = GemsOpenAt;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int FollowerBreaksOpenAt = f_fight_break_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int RealmsOpenAt = mi_jing_open_level;

    /// <summary>Body tools come from the secret realms.</summary>
    public const int BodyToolsOpenAt = RealmsOpenAt;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int LimitChallengeOpensAt = const_ji_xian_sys_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int MechOpensAt = const_ji_jia_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int LumberCampOpensAt = fa_mu_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int GraveyardOpensAt = const_mu_di_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int RainbowOpensAt = cai_hong_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int MechRaisingOpensAt = const_ji_jia_enhance_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int CoresOpenAt = const_core_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int KitsOpenAt = const_kit_open_level;

    /// <summary>Kits come from the rescue.</summary>
    public const int RescueOpensAt = KitsOpenAt;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int WingsOpenAt = const_wing_open_level;

    /// <summary>The raft brings the day's supplies.</summary>
    public const int SuppliesOpenAt = WingsOpenAt;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int GuildOpensAt = const_guild_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int VisitsOpenAt = visit_other_player_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int WorldBossOpensAt = const_world_boss_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int NumberGameOpensAt = const_game_2048_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int JewelGameOpensAt = const_game_jewel_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int SpaceGameOpensAt = const_game_air_plane_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int GuildVeinOpensAt = const_guild_mine_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int GuildBossesOpenAt = const_guild_operate_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int SecondToolOpensAt = const_body_tool_2_open_level;

    /// <inheritdoc cref="ArcheryOpensAt"/>
    public const int TitlesOpenAt = player_title_open_level;
}
