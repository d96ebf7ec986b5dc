/*
 * Carries the platform's answers, several of them JSON text, into Registry and on to whichever
 * screen is there: the running game's Hud, the start or the title scene. LoginCallBack stores the
 * token and the age first, then compares the new account id with Registry.PlatformAccountId to
 * choose between going on, leaving the game and doing nothing. LogoutCallBack empties that id, so
 * the next login counts as a first one. Payment answers go to the Hud's PurchaseWindow.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace EmberWilds;

/// <summary>Acts on the platform's answers, in whichever part of the game is running.</summary>
public static partial class SDK_CallBack
{
    /// <summary>
    /// Text that isn't valid JSON makes this throw a JsonException, which the callbacks here pass
    /// on to their caller.
    /// </summary>
    private static JsonElement Read(string data) => JsonSerializer.Deserialize<JsonElement>(data);

    public static void initLangCallBack(string lang) { }

    public static void InitCallBack(string initData)
    {
        Log.Note("InitCallBack  ......  " + initData);
        Registry.GameStart?.SdkInitCallBack(initData);
    }

    // ---- logins

    public static void LoginCallBack(string data)
    {
        // The data holds the login token, so it goes through Secrets.Hide before it reaches the
        // log.
        Log.Note("LoginCallBack ... " + Secrets.Hide(data));
        var login = Read(data);
        if (login.Has("error"))
        {
            AskForLogin();
            return;
        }
        // These are stored before the accounts are compared, so a repeated login of the same
        // account still renews its token.
        Registry.PlatformUserId = login.Text("u8uid");
        Registry.PlatformToken = login.Text("token");
        Registry.media = VornSdk.Instance.GetSDKData("Media");
        TakeAge(login);

        string before = Registry.PlatformAccountId,
            now = login.Text("sdkUserID");
        Log.Note("userId  ......  " + now);
        if (now.Length == 0)
        {
            // An answer without an account id leads to a new login only if no account is known
            // yet; otherwise the present account stays.
            if (before.Length == 0)
                AskForLogin();
            return;
        }
        if (now == before)
            return;
        Registry.PlatformAccountId = now;
        // The field already holds the new id, so the old one is taken from "before". If "A" was
        // stored and "B" arrives while the Hud exists, the player leaves the game; if "" was
        // stored, the start or the title scene goes on.
        if (before.Length > 0 && Registry.Hud is { Exists: true } hud)
            LeaveGame(hud);
        else if (Registry.GameStart is { Exists: true } start)
            start.StartCheckFile();
        else
            Registry.TitleScene?.openServerBtn();
    }

    private static void TakeAge(JsonElement login)
    {
        // Unless both fields are there, the platform is asked for them and playerAge stays as it
        // is for now.
        if (!login.Has("needRealName") || !login.Has("age"))
        {
            VornSdk.Instance.ExecuteSDK("URealNameInfo");
            return;
        }
        // Puts the login's fields into the form that AdultCallBack reads. The flag is turned
        // round: needRealName equal to Noted.Yes becomes isRealname "false".
        AdultCallBack(
            JsonSerializer.Serialize(
                new Dictionary<string, string>
                {
                    ["isRealname"] = login.Text("needRealName") == Noted.Yes ? "false" : "true",
                    ["age"] = login.Text("age"),
                }
            )
        );
    }

    public static void AdultCallBack(string data)
    {
        Log.Note("AdultCallBack:" + data);
        // An age that is no whole number, such as "" or "18+", leaves the earlier playerAge in
        // place.
        if (int.TryParse(Read(data).Text("age"), CultureInfo.InvariantCulture, out int age))
            Registry.playerAge = age;
    }

    public static void LogoutCallBack(string data)
    {
        // Without this, LoginCallBack would take a new login to the same account for a repeated
        // one and ignore it.
        Registry.PlatformAccountId = "";
        if (Registry.Hud is { Exists: true } hud)
            LeaveGame(hud);
        else
            AskForLogin();
    }

    private static void AskForLogin()
    {
        if (Registry.GameStart is { Exists: true } start)
            start.ReLogin();
        else
            Registry.TitleScene?.openLoginBtn();
    }

    /// <summary>Uploads the save and leads the player out of the game, because the save belongs to the account that has logged out.</summary>
    private static void LeaveGame(V_Gameing_UI_Root hud)
    {
        MyHttpUtil.UploadSave();
        hud.openChoose(ChooseKind.AccountChanged);
    }

    public static void QuitCallBack(string data)
    {
        MyHttpUtil.TellPlatform(RoleNews.Leaves);
        World.Current.IsOver = true;
    }

    // ---- the player's identity, payments and device

    public static void BindIdCardCallBack(string data) =>
        Log.Note("BindIdCardCallBack  ......  " + Secrets.Hide(data));

    public static void PayCallBack(string data)
    {
        Log.Note(" 充值回调 data = " + data);
        // Any status other than Noted.Yes counts as unpaid, and the window is then given the
        // platform's reason.
        if (Read(data).Text("status") != Noted.Yes)
        {
            Log.Note(" 充值失败 ");
            Registry.Hud?.PurchaseWindow.TellUnpaid(Read(data).Text("reason"));
            return;
        }
        Registry.Hud?.PurchaseWindow.HearOfPayment();
    }

    public static void GetChargePriceCallBack(int deviceType, string data) { }

    public static void ReCheckChargeOrderCallBack(string data) => Log.Note(" data = " + data);

    public static void GetDeviceInfoCallBack(string deviceInfo)
    {
        Log.Note(" deviceInfo = " + Secrets.Hide(deviceInfo));
        var device = Read(deviceInfo);
        Registry.OsVersion = device.Text("osVer", RuntimeInformation.OSDescription);
        Registry.DeviceInfo = device.Text("terminInfo", RuntimeInformation.OSArchitecture.ToString());
        // From here on the stored value is passed as the fallback, so that an answer with only
        // some of the ids doesn't wipe the others.
        Registry.mac = device.Text("mac", Registry.mac);
        Registry.imei = device.Text("imei", Registry.imei);
        Registry.oaid = device.Text("oaid", Registry.oaid);
        Registry.androidId = device.Text("androidId", Registry.androidId);
        // These two versions belong to the device's ids for adverts (caid), not to the game
        Registry.new_version = device.Text("new_version", Registry.new_version);
        Registry.new_caid = device.Text("new_caid", Registry.new_caid);
        Registry.last_version = device.Text("last_version", Registry.last_version);
        Registry.last_caid = device.Text("last_caid", Registry.last_caid);
        Registry.ip = device.Text("ip", Registry.ip);
    }

    public static void ShareCallBack(string data) => Log.Note("ShareCallBack data = " + data);

    public static void PlugInCallBack(string data) => Log.Note("PlugInCallBack : " + data);

    public static void DisMisGMContractCallBack(string data) { }
}
