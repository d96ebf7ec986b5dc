namespace EmberWilds;

// Plain names for who plays, where, and on what
public static partial class MyGameGolbal
{
    /// <summary>Of the player on the game server that he has chosen.</summary>
    public static ref string UserId => ref server_user_id;

    /// <summary>Of the game server's zone, in which he plays.</summary>
    public static ref string ZoneId => ref userZoneId;

    /// <summary>Of the account with which he logs in. <see cref="UserId"/> is that of his player on one server.</summary>
    public static ref int AccountId => ref account_id;

    /// <summary>The platform is the store or launcher through which he logs in. This number only goes along with a login, as "uid": all else knows him by <see cref="PlatformAccountId"/>.</summary>
    public static ref string PlatformUserId => ref uId;

    /// <inheritdoc cref="sdkId"/>
    public static ref string PlatformAccountId => ref sdkId;

    /// <summary>The platform's proof that he has logged in.</summary>
    public static ref string PlatformToken => ref sdkToken;

    /// <summary>What the platform calls this game.</summary>
    public static ref string GameAtPlatform => ref sdkGame;

    /// <summary>Of the channel through which this copy of the game was published.</summary>
    public static ref string ChannelNumber => ref channelNo;

    /// <inheritdoc cref="cur_use_device_type"/>
    public static ref Device_Type DeviceType => ref cur_use_device_type;

    /// <inheritdoc cref="terminInfo"/>
    public static ref string DeviceInfo => ref terminInfo;

    /// <inheritdoc cref="osVer"/>
    public static ref string OsVersion => ref osVer;

    /// <summary>Where the server believes him to be.</summary>
    public static ref string PlaceByAddress => ref ip_area;

    /// <summary>He hasn't chosen a name yet.</summary>
    public static ref bool IsPlayerNameless => ref is_player_no_name;

    /// <summary>What the server's reply to the last login orders, such as to give him things (<see cref="ServerCommand"/>) or to restore a copy of his save.</summary>
    public static ref string LoginCommand => ref server_command;

    /// <summary>The window that says so is open; the next request that finishes closes it.</summary>
    public static ref bool IsServerUnreachable => ref is_http_timed_out;

    /// <summary>Where a new version waits that he has to take.</summary>
    public static ref string? UpdateAddress => ref upldateUrl;

    /// <summary>Name of the advert that is being played.</summary>
    public static ref string PlayingAdvert => ref cur_play_ad_name;
}
