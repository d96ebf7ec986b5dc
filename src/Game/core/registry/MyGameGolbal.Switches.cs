namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>True when the server has opened the update that brought kits and the rescue.</summary>
    public static bool dlc_05_open_status;

    /// <inheritdoc cref="dlc_05_open_status"/>
    public static ref bool IsKitUpdateOut => ref dlc_05_open_status;

    /// <summary>True when the server has opened the update that brought cores and the game 2048.</summary>
    public static bool dlc_1_open_status;

    /// <inheritdoc cref="dlc_1_open_status"/>
    public static ref bool IsCoreUpdateOut => ref dlc_1_open_status;

    /// <summary>True when the server has opened the update that brought the mech, its battle and the jewels.</summary>
    public static bool dlc_2_open_status;

    /// <inheritdoc cref="dlc_2_open_status"/>
    public static ref bool IsMechUpdateOut => ref dlc_2_open_status;

    /// <summary>True when the server has opened the update that brought wings, the space shooter and the raft with the day's supplies.</summary>
    public static bool dlc_3_open_status;

    /// <inheritdoc cref="dlc_3_open_status"/>
    public static ref bool IsWingUpdateOut => ref dlc_3_open_status;

    public static bool dlc_4_open_status;

    public static bool dlc_5_open_status;

    /// <summary>Only the tables of shops ask for this.</summary>
    public static bool dlc_8_open_status;

    public static bool is_close_change_name;

    public static ref bool IsNamingClosed => ref is_close_change_name;

    public static string is_close_change_name_default = "神秘来客";

    public static ref string NameWhileClosed => ref is_close_change_name_default;

    public static string is_close_change_name_guild_default = "神秘联盟";

    public static ref string GuildNameWhileClosed => ref is_close_change_name_guild_default;

    /// <summary>The game uses this only to decide whether the back key leaves the game without a question.</summary>
    public static bool share_open_status;

    /// <inheritdoc cref="share_open_status"/>
    public static ref bool IsSharingOffered => ref share_open_status;

    public static bool is_open_ji_huo_ma;

    public static ref bool TakesGiftCodes => ref is_open_ji_huo_ma;

    public static bool is_open_sheng_dan_show;

    public static ref bool IsChristmas => ref is_open_sheng_dan_show;

    public static bool is_in_wan_sheng_jie;

    /// <summary>For testers: the adventure's hero has a health of 1000.</summary>
    public static bool isAddLifeInAdventure;

    /// <inheritdoc cref="isAddLifeInAdventure"/>
    public static ref bool HasTestHealthInAdventure => ref isAddLifeInAdventure;

    /// <summary>For testers: a run of the space shooter begins in the last stage, with every buff.</summary>
    public static bool isGameSpaceAllBuff;

    /// <inheritdoc cref="isGameSpaceAllBuff"/>
    public static ref bool HasTestBuffsInSpace => ref isGameSpaceAllBuff;

    public static bool is_open_exit_func;

    public static bool gb_link_game_1 = true;

    public static bool gb_link_game_2 = true;

    public static bool gb_link_game_3 = true;

    public static bool gb_is_open_ad;

    public static ref bool HasAdvertProvider => ref gb_is_open_ad;

    public static bool gb_is_twice_buy;

    public static bool gb_is_open_diary;

    public static ref bool AreDiariesOpen => ref gb_is_open_diary;

    public static bool gb_is_open_id_center;

    public static ref bool HasAccountCentre => ref gb_is_open_id_center;

    public static bool gb_is_open_hunting;

    public static ref bool AreContestsOpen => ref gb_is_open_hunting;

    public static bool gb_is_open_ios_rate;

    public static ref bool AsksForReviews => ref gb_is_open_ios_rate;

    public static bool gb_is_open_all_adventure;

    public static ref bool IsAllOfAdventureOpen => ref gb_is_open_all_adventure;

    public static bool SYS_IS_OPEN_RANK = true;

    public static ref bool AreRankingsOpen => ref SYS_IS_OPEN_RANK;

    public static bool isOpenTestLog = true;

    public static bool gb_is_high_lv_account;

    public static ref bool StartsWithTestGear => ref gb_is_high_lv_account;
}
