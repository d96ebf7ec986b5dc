namespace EmberWilds;

/// <summary>The shared state of the running game, read and written by everyone on the main thread. Hardly any of it is saved.</summary>
/// <remarks>One file a topic.</remarks>
public static partial class MyGameGolbal
{
    /// <summary>Platform that the game runs on.</summary>
    public static Device_Type cur_use_device_type;

    /// <inheritdoc cref="cur_use_device_type"/>
    public static ref Device_Type DeviceType => ref cur_use_device_type;

    /// <summary>The title scene's controller.</summary>
    public static MainGame_1? mainGame;

    /// <summary>Null once the player has entered the game.</summary>
    public static ref MainGame_1? TitleScene => ref mainGame;

    /// <summary>What runs the start of the game, until the title scene takes over.</summary>
    public static XLuaFramework.Main? xluaMain;

    /// <summary>What runs the start of the game, until the title scene takes over.</summary>
    public static ref XLuaFramework.Main? GameStart => ref xluaMain;

    /// <summary>The player's user id on the chosen game server.</summary>
    public static string server_user_id = "";

    /// <summary>Of the player on the game server that he has chosen.</summary>
    public static ref string UserId => ref server_user_id;

    /// <summary>Prefix of every save store key, set at server login.</summary>
    public static string save_local_key = "";

    /// <summary>Every key of this player's save begins with it.</summary>
    public static ref string SavePrefix => ref save_local_key;

    /// <summary>Account id of the account login.</summary>
    public static int account_id;

    /// <summary>Of the account with which he logs in. <see cref="UserId"/> is that of his player on one server.</summary>
    public static ref int AccountId => ref account_id;

    /// <summary>The SDK's user id.</summary>
    public static string uId = "";

    /// <summary>The platform is the store or launcher through which he logs in. This number only goes along with a login, as "uid": all else knows him by <see cref="PlatformAccountId"/>.</summary>
    public static ref string PlatformUserId => ref uId;

    /// <summary>The SDK's account id.</summary>
    public static string sdkId = "";

    /// <inheritdoc cref="sdkId"/>
    public static ref string PlatformAccountId => ref sdkId;

    /// <summary>The SDK's login token.</summary>
    public static string sdkToken = "";

    /// <summary>The platform's proof that he has logged in.</summary>
    public static ref string PlatformToken => ref sdkToken;

    /// <summary>The channel number.</summary>
    public static string channelNo = "";

    /// <summary>Of the channel through which this copy of the game was published.</summary>
    public static ref string ChannelNumber => ref channelNo;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static string channel = "";

    /// <summary>"false" for a typed account and in testers' builds, else "true"; goes with a login as "lang".</summary>
    public static string isValidate = "true";

    /// <summary>"false" for a typed account and in testers' builds, else "true"; goes with a login as "lang".</summary>
    public static ref string LoginIsValidated => ref isValidate;

    /// <summary>The game's name at the platform.</summary>
    public static string sdkGame = "";

    /// <summary>What the platform calls this game.</summary>
    public static ref string GameAtPlatform => ref sdkGame;

    /// <summary>Stands for the media code until the platform gives one.</summary>
    public const string NoMedia = "0";

    /// <summary>Media code, sent with the account login and as the request header "media".</summary>
    public static string media = NoMedia;

    /// <summary>The player's age; the title screen's test-account login sets 33.</summary>
    public static int playerAge;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static int charge_all_val = 5000;

    /// <summary>The server has just made this role, and the platform hasn't heard of it: entering the game tells it, and clears this.</summary>
    public static bool isNewPlayer;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static bool islogin;

    /// <summary>Sent as the field "temp1" of the login requests.</summary>
    public static string temp1 = "";

    /// <summary>Zone of the server login.</summary>
    public static string userZoneId = "";

    /// <summary>Of the game server's zone, in which he plays.</summary>
    public static ref string ZoneId => ref userZoneId;

    /// <summary>Region of the player's address as the server reports it.</summary>
    public static string ip_area = "--";

    /// <summary>Where the server believes him to be.</summary>
    public static ref string PlaceByAddress => ref ip_area;

    /// <summary>Command text of the server login reply, carried out once the model is built.</summary>
    public static string server_command = "";

    /// <summary>What the server's reply to the last login orders, such as to give him things (<see cref="ServerCommand"/>) or to restore a copy of his save.</summary>
    public static ref string LoginCommand => ref server_command;

    /// <summary>Changes of the power rating are announced from then on, not while the player is being loaded.</summary>
    public static DateTime showPowerTimeDelay = DateTime.MinValue;

    /// <summary>Changes of the power rating are announced from then on, not while the player is being loaded.</summary>
    public static ref DateTime PowerIsToldFrom => ref showPowerTimeDelay;

    /// <summary>The device's system. Logins and orders tell the server of it, as of the other things that are known of the device.</summary>
    public static string osVer = "";

    /// <inheritdoc cref="osVer"/>
    public static ref string OsVersion => ref osVer;

    /// <summary>What else the device says of itself.</summary>
    public static string terminInfo = "";

    /// <inheritdoc cref="terminInfo"/>
    public static ref string DeviceInfo => ref terminInfo;

    /// <summary>The device's address in the network.</summary>
    public static string mac = "";

    /// <summary>The device's number as a phone.</summary>
    public static string imei = "";

    /// <summary>The device's number for adverts.</summary>
    public static string oaid = "";

    /// <summary>The device's number at its system.</summary>
    public static string androidId = "";

    /// <summary>The version of <see cref="new_caid"/>.</summary>
    public static string new_version = "";

    /// <summary>Another number of the device for adverts.</summary>
    public static string new_caid = "";

    /// <summary>The version of <see cref="last_caid"/>.</summary>
    public static string last_version = "";

    /// <summary>The number of the device that <see cref="new_caid"/> has replaced.</summary>
    public static string last_caid = "";

    /// <summary>The device's address on the internet.</summary>
    public static string ip = "";
}
