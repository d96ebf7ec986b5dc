using System.Text.Json;

namespace EmberWilds;

// The two logins, and single columns of the player's record on the server
public static partial class MyHttpUtil
{
    public static string AccountName(string sdkId) => $"{Build_Set.channel}_{sdkId}";

    /// <summary>Logs in to the account; <paramref name="errorCallBack"/> also runs when the server can't be reached.</summary>
    public static void aLogin(Action<JsonElement> succCallBack, Action errorCallBack)
    {
        if (Build_Set.is_qa_test_version)
            MyGameGolbal.isValidate = "false";
        var fields = Fields(
            ("channel", Build_Set.channel),
            ("lang", MyGameGolbal.isValidate),
            ("uid", MyGameGolbal.uId),
            ("sdkId", AccountName(MyGameGolbal.sdkId)),
            ("platform", MyGameGolbal.cur_use_device_type.ToString()),
            ("sdkToken", MyGameGolbal.sdkToken),
            ("channelNo", MyGameGolbal.channelNo),
            ("media", MyGameGolbal.media),
            ("adult", "1"),
            ("osVer", MyGameGolbal.osVer),
            ("terminInfo", MyGameGolbal.terminInfo),
            ("mac", MyGameGolbal.mac),
            ("androidId", MyGameGolbal.androidId),
            ("imei", MyGameGolbal.imei),
            ("oaid", MyGameGolbal.oaid),
            ("new_version", MyGameGolbal.new_version),
            ("new_caid", MyGameGolbal.new_caid),
            ("last_version", MyGameGolbal.last_version),
            ("last_caid", MyGameGolbal.last_caid),
            ("ip", MyGameGolbal.ip),
            ("temp1", MyGameGolbal.temp1)
        );
        ServerService
            .request("account.alogin", fields)
            .Then(
                data =>
                {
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

    /// <summary>Logs in to a server. <paramref name="errorCallBack"/> hears the server's code, or "" when there is none or nobody answers.</summary>
    public static void loginToServer(
        string zoneId,
        string isMust,
        Action<JsonElement> succCallBack,
        Action<string> errorCallBack
    )
    {
        var fields = Fields(
            ("zoneId", zoneId),
            ("force", isMust),
            ("osVer", MyGameGolbal.osVer),
            ("terminInfo", MyGameGolbal.terminInfo),
            ("mac", MyGameGolbal.mac),
            ("imei", MyGameGolbal.imei),
            ("oaid", MyGameGolbal.oaid),
            ("androidId", MyGameGolbal.androidId),
            ("new_version", MyGameGolbal.new_version),
            ("new_caid", MyGameGolbal.new_caid),
            ("last_version", MyGameGolbal.last_version),
            ("last_caid", MyGameGolbal.last_caid),
            ("ip", MyGameGolbal.ip),
            ("temp1", MyGameGolbal.temp1)
        );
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

    public static void updatePlayerCol(string col, string val) =>
        Ask("user.savePlayerData", Fields(("keys", col), (col, val)));
}
