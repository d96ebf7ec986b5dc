namespace EmberWilds;

// Features that the server opens
public static partial class MyGameGolbal
{
    /// <summary>The server has opened the update that brought kits and the rescue.</summary>
    public static bool dlc_05_open_status;

    /// <summary>The update that brought kits and the rescue is out.</summary>
    public static ref bool IsKitUpdateOut => ref dlc_05_open_status;

    /// <summary>The server has opened the update that brought cores and the game 2048.</summary>
    public static bool dlc_1_open_status;

    /// <summary>The update that brought cores and 2048 is out.</summary>
    public static ref bool IsCoreUpdateOut => ref dlc_1_open_status;

    /// <summary>The server has opened the update that brought the mech, its battle and the jewels.</summary>
    public static bool dlc_2_open_status;

    /// <summary>The update that brought the mech, its battle and the jewels is out.</summary>
    public static ref bool IsMechUpdateOut => ref dlc_2_open_status;

    /// <summary>The server has opened the update that brought wings, the space shooter and the raft with the day's supplies.</summary>
    public static bool dlc_3_open_status;

    /// <summary>The update that brought wings, the space shooter and the raft with the day's supplies is out.</summary>
    public static ref bool IsWingUpdateOut => ref dlc_3_open_status;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static bool dlc_4_open_status;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static bool dlc_5_open_status;

    /// <summary>Rows of shops may ask for it; nothing else does.</summary>
    public static bool dlc_8_open_status;

    /// <summary>For now nobody may choose a name, for himself or for a new guild, or change a guild's announcement.</summary>
    public static bool is_close_change_name;

    /// <inheritdoc cref="is_close_change_name"/>
    public static ref bool IsNamingClosed => ref is_close_change_name;

    /// <summary>Player name shown while renaming is closed.</summary>
    public static string is_close_change_name_default = "神秘来客";

    /// <summary>What the server calls whoever has no name yet while renaming is closed.</summary>
    public static ref string NameWhileClosed => ref is_close_change_name_default;

    /// <summary>Guild name shown while renaming is closed.</summary>
    public static string is_close_change_name_guild_default = "神秘联盟";

    /// <summary>What the server calls new guilds while renaming is closed.</summary>
    public static ref string GuildNameWhileClosed => ref is_close_change_name_guild_default;

    /// <summary>Cards can be shared through the platform ("open_share", with the channels listed in "close_share_channel" excluded). Here that only lets the back key leave the game without a question: the game's own share window doesn't ask.</summary>
    public static bool share_open_status;

    /// <summary>Cards can be shared through the platform. Here that only lets the back key leave the game without a question.</summary>
    public static ref bool IsSharingOffered => ref share_open_status;

    /// <summary>The server takes gift codes.</summary>
    public static bool is_open_ji_huo_ma;

    /// <summary>The server takes gift codes.</summary>
    public static ref bool TakesGiftCodes => ref is_open_ji_huo_ma;

    /// <summary>The Christmas decoration is shown.</summary>
    public static bool is_open_sheng_dan_show;

    /// <summary>The server has the Christmas decoration shown.</summary>
    public static ref bool IsChristmas => ref is_open_sheng_dan_show;

    /// <summary>The Halloween event is on. For scripts; the game itself has no use for it.</summary>
    public static bool is_in_wan_sheng_jie;

    /// <summary>For testers: the adventure's hero has a health of 1000.</summary>
    public static bool isAddLifeInAdventure;

    /// <summary>For testers: the adventure's hero has a health of 1000.</summary>
    public static ref bool HasTestHealthInAdventure => ref isAddLifeInAdventure;

    /// <summary>For testers: a run of the space shooter begins in the last stage, with every buff.</summary>
    public static bool isGameSpaceAllBuff;

    /// <summary>For testers: a run of the space shooter begins in the last stage, with every buff.</summary>
    public static ref bool HasTestBuffsInSpace => ref isGameSpaceAllBuff;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static bool is_open_exit_func;

    /// <summary>For scripts: the switch for the sign that advertises the first of three other games. It shows its first look while this is on, else its second.</summary>
    public static bool gb_link_game_1 = true;

    /// <summary>For scripts: the switch for the sign that advertises the second of three other games. It shows its first look while this is on, else its second.</summary>
    public static bool gb_link_game_2 = true;

    /// <summary>For scripts: the switch for the sign that advertises the third of three other games. It shows its first look while this is on, else its second.</summary>
    public static bool gb_link_game_3 = true;

    /// <summary>Adverts come from a provider. Without one the game shows a short pause in their place, and they still earn rewards.</summary>
    public static bool gb_is_open_ad;

    /// <summary>Adverts come from a provider. Without one the game shows a short pause in their place, and they still earn rewards.</summary>
    public static ref bool HasAdvertProvider => ref gb_is_open_ad;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static bool gb_is_twice_buy;

    /// <summary>The diaries are open.</summary>
    public static bool gb_is_open_diary;

    /// <summary>The server has opened the diaries.</summary>
    public static ref bool AreDiariesOpen => ref gb_is_open_diary;

    /// <summary>The SDK's account centre button is shown.</summary>
    public static bool gb_is_open_id_center;

    /// <summary>The platform has an account centre.</summary>
    public static ref bool HasAccountCentre => ref gb_is_open_id_center;

    /// <summary>The server lets the contests go on: the hunts and those of one day.</summary>
    public static bool gb_is_open_hunting;

    /// <summary>The server lets the contests go on: the hunts and those of one day.</summary>
    public static ref bool AreContestsOpen => ref gb_is_open_hunting;

    /// <summary>The store-review prompt is on.</summary>
    public static bool gb_is_open_ios_rate;

    /// <summary>Players are asked to review the game in the store.</summary>
    public static ref bool AsksForReviews => ref gb_is_open_ios_rate;

    /// <summary>Every adventure level is open.</summary>
    public static bool gb_is_open_all_adventure;

    /// <summary>Every level of the adventure is open, whatever the day.</summary>
    public static ref bool IsAllOfAdventureOpen => ref gb_is_open_all_adventure;

    /// <summary>Rankings are open; the account login sets it again.</summary>
    public static bool SYS_IS_OPEN_RANK = true;

    /// <inheritdoc cref="SYS_IS_OPEN_RANK"/>
    public static ref bool AreRankingsOpen => ref SYS_IS_OPEN_RANK;

    /// <summary>The game's own log function writes its lines only while this is on.</summary>
    public static bool isOpenTestLog = true;

    /// <summary>A new account starts with high-level gear and its shelter systems opened (read when the player model is first built).</summary>
    public static bool gb_is_high_lv_account;

    /// <summary>For testers: a new account has high-level gear, and the shelter's features are open.</summary>
    public static ref bool StartsWithTestGear => ref gb_is_high_lv_account;
}
