using System.Text.Json;

namespace EmberWilds;

// The two logins, and single columns of the player's record on the server
public static partial class MyHttpUtil
{
    /// <summary>Logs in to the account; <paramref name="errorCallBack"/> also runs when the server can't be reached.</summary>
    public static void aLogin(Action<JsonElement> succCallBack, Action errorCallBack) => NotBuilt.Yet();

    /// <summary>Logs in to a server. <paramref name="errorCallBack"/> hears the server's code, or "" when there is none or nobody answers.</summary>
    public static void loginToServer(string zoneId, string isMust, Action<JsonElement> succCallBack, Action<string> errorCallBack) => NotBuilt.Yet();
    public static void updatePlayerCol(string col, string val) => NotBuilt.Yet();
}
