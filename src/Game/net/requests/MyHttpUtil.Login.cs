/*
 * Logs the player in, first to the account with aLogin and then to a zone with loginToServer, and
 * sends single columns of the player's data. Both logins gather fields about the device from
 * Registry, so those values must be set before the call. They talk to ServerService directly
 * instead of through Ask, and report a refusal and a missing answer to the same error callback.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>
    /// Joins channel and id: channel "abc" and id "42" give "abc_42". aLogin sends this as sdkId.
    /// </summary>
    public static string AccountName(string sdkId) => $"{Build_Set.channel}_{sdkId}";

    /// <summary>
    /// Built anew on each use, so it holds what Registry has at that moment. Only loginToServer
    /// uses it; aLogin lists the same fields itself, so a change here may be needed there too.
    /// </summary>
    private static (string, string)[] Device =>
        [
            ("osVer", Registry.OsVersion),
            ("terminInfo", Registry.DeviceInfo),
            ("mac", Registry.mac),
            ("imei", Registry.imei),
            ("oaid", Registry.oaid),
        ];

    /// <summary>
    /// Shared by both logins, so a field added here goes out with each.
    /// </summary>
    private static (string, string)[] AddressesOfDevice =>
        [
            // These versions belong to the two ids of the device (caid), not to the game
            ("new_version", Registry.new_version),
            ("new_caid", Registry.new_caid),
            ("last_version", Registry.last_version),
            ("last_caid", Registry.last_caid),
            ("ip", Registry.ip),
            ("temp1", Registry.temp1),
        ];

    /// <summary><paramref name="errorCallBack"/> also runs when the server can't be reached.</summary>
    public static void LogInToAccount(Action<JsonElement> succCallBack, Action errorCallBack) =>
        aLogin(succCallBack, errorCallBack);

    /// <summary>
    /// Exactly one of three endings follows: an answer, a refusal or no answer. After an answer,
    /// errorCallBack can still run, when succCallBack fails.
    /// </summary>
    public static void aLogin(Action<JsonElement> succCallBack, Action errorCallBack)
    {
        // Must come before the fields are built, since "lang" reads this value. It stays "false"
        // in Registry afterwards.
        if (Build_Set.is_qa_test_version)
            Registry.LoginIsValidated = "false";
        var fields = Fields([
            ("channel", Build_Set.channel),
            // This isn't a language: the server uses "lang" for whether the login is validated
            ("lang", Registry.LoginIsValidated),
            ("uid", Registry.PlatformUserId),
            ("sdkId", AccountName(Registry.PlatformAccountId)),
            ("platform", Registry.DeviceType.ToString()),
            ("sdkToken", Registry.PlatformToken),
            ("channelNo", Registry.ChannelNumber),
            ("media", Registry.media),
            ("adult", Noted.Yes),
            ("osVer", Registry.OsVersion),
            ("terminInfo", Registry.DeviceInfo),
            ("mac", Registry.mac),
            ("androidId", Registry.androidId),
            ("imei", Registry.imei),
            ("oaid", Registry.oaid),
            .. AddressesOfDevice,
            ("program", AssetsHotFixManager.ProgramVersion),
        ]);
        ServerService
            .request("account.alogin", fields)
            .Then(
                data =>
                {
                    // Stored before succCallBack runs, so that requests started there already find
                    // the new token. It stays stored even if the callback fails.
                    Request.AccessToken = data.Text("access_token");
                    if (!Guard(" login error = ", () => succCallBack(data)))
                        errorCallBack();
                },
                error =>
                {
                    LogFailure(" login error = ", error);
                    errorCallBack();
                }
            )
            .Unreached(errorCallBack);
    }

    /// <summary>
    /// <paramref name="errorCallBack"/> gets the server's code, or "" when there is none or no answer comes.
    /// </summary>
    /// <param name="entersClosedZone">Whether the player may enter a closed zone: <see cref="Noted.Yes"/> or <see cref="Noted.No"/>.</param>
    public static void loginToServer(
        string zoneId,
        string entersClosedZone,
        Action<JsonElement> succCallBack,
        Action<string> errorCallBack
    )
    {
        var fields = Fields([
            ("zoneId", zoneId),
            ("force", entersClosedZone),
            .. Device,
            ("androidId", Registry.androidId),
            .. AddressesOfDevice,
        ]);
        // The result of Guard isn't used here, so errorCallBack hears of a refusal or a missing
        // answer, but not of a failure inside succCallBack.
        ServerService
            .request("account.ulogin", fields)
            .Then(
                data => Guard("u login error = ", () => succCallBack(data)),
                error =>
                {
                    LogFailure("u login error = ", error);
                    errorCallBack(CodeOf(error));
                }
            )
            .Unreached(() => errorCallBack(""));
    }

    /// <summary>
    /// The column's name goes out twice: as the value of "keys" and as the name of the field with
    /// the value. Column "level" with "5" sends keys=level and level=5. The caller isn't told
    /// whether it was saved.
    /// </summary>
    public static void updatePlayerCol(string column, string value) =>
        Ask("user.savePlayerData", Fields(("keys", column), (column, value)));

    public static void SendProfile(string column, string value) => updatePlayerCol(column, value);
}
