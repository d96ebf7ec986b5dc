namespace EmberWilds;

/// <summary>The shared state of the running game, read and written by all code on the main thread.</summary>
public static partial class MyGameGolbal
{
    public static Device_Type cur_use_device_type;

    public static ref Device_Type DeviceType => ref cur_use_device_type;

    /// <summary>The title scene's controller; null once the player has entered the game.</summary>
    public static MainGame_1? mainGame;

    /// <inheritdoc cref="mainGame"/>
    public static ref MainGame_1? TitleScene => ref mainGame;

    public static XLuaFramework.Main? xluaMain;

    public static ref XLuaFramework.Main? GameStart => ref xluaMain;

    public static string server_user_id = "";

    public static ref string UserId => ref server_user_id;

    public static string save_local_key = "";

    public static ref string SavePrefix => ref save_local_key;

    /// <summary>Id of the account with which the player logs in.</summary>
    public static int account_id;

    /// <inheritdoc cref="account_id"/>
    public static ref int AccountId => ref account_id;

    /// <summary>
    /// The player's number at the platform (the store or launcher) through which he logs in. Only the login sends this
    /// number, as "uid".
    /// </summary>
    public static string uId = "";

    /// <inheritdoc cref="uId"/>
    public static ref string PlatformUserId => ref uId;

    public static string sdkId = "";

    public static ref string PlatformAccountId => ref sdkId;

    public static string sdkToken = "";

    public static ref string PlatformToken => ref sdkToken;

    public static string channelNo = "";

    public static ref string ChannelNumber => ref channelNo;

    public static string channel = "";

    /// <summary>"false" when the player has typed in his account, and in testers' builds; otherwise "true".</summary>
    public static string isValidate = "true";

    /// <inheritdoc cref="isValidate"/>
    public static ref string LoginIsValidated => ref isValidate;

    public static string sdkGame = "";

    public static ref string GameAtPlatform => ref sdkGame;

    public const string NoMedia = "0";

    /// <summary>Media code, sent with the account login and as the request header "media".</summary>
    public static string media = NoMedia;

    public static int playerAge;

    public static int charge_all_val = 5000;

    /// <summary>True when the server has just made the player's hero and the platform doesn't know of him yet.</summary>
    public static bool isNewPlayer;

    public static bool islogin;

    /// <summary>Sent as the field "temp1" of the login requests.</summary>
    public static string temp1 = "";

    public static string userZoneId = "";

    public static ref string ZoneId => ref userZoneId;

    public static string ip_area = "--";

    public static ref string PlaceByAddress => ref ip_area;

    /// <summary>An order from the server's reply to the last login: a <see cref="ServerCommand"/>.</summary>
    public static string server_command = "";

    /// <inheritdoc cref="server_command"/>
    public static ref string LoginCommand => ref server_command;

    public static DateTime showPowerTimeDelay = DateTime.MinValue;

    public static ref DateTime PowerIsToldFrom => ref showPowerTimeDelay;

    public static string osVer = "";

    public static ref string OsVersion => ref osVer;

    public static string terminInfo = "";

    public static ref string DeviceInfo => ref terminInfo;

    public static string mac = "";

    public static string imei = "";

    /// <summary>The number by which advertisers know the device.</summary>
    public static string oaid = "";

    public static string androidId = "";

    /// <summary>The version of <see cref="new_caid"/>.</summary>
    public static string new_version = "";

    /// <summary>Another number by which advertisers know the device.</summary>
    public static string new_caid = "";

    /// <summary>The version of <see cref="last_caid"/>.</summary>
    public static string last_version = "";

    /// <summary>The number that the device had before <see cref="new_caid"/>.</summary>
    public static string last_caid = "";

    public static string ip = "";
}
