using System.Text.Json;

namespace EmberWilds;

// News, notices, mails and gift codes
public static partial class MyHttpUtil
{
    /// <summary>The callback gets the array of news.</summary>
    public static void getLoginNews(Action<JsonElement> succCallBack) => NotBuilt.Yet();
    public static void get16Tips(Action<JsonElement> succCallBack) => NotBuilt.Yet();

    /// <summary>The server's mails: the callback gets their array.</summary>
    public static void getTitleNews(Action<JsonElement> resultCallback) => NotBuilt.Yet();
    public static void getChargeGiftForBeta(int count) => NotBuilt.Yet();
    public static void getCodeReward(string code) => NotBuilt.Yet();
    public static void getMailReward(int mail_id, Action resultCallback) => NotBuilt.Yet();
    public static void getNotice(Action<JsonElement> resultCallback, Action<GetResultError>? errorCallback) => NotBuilt.Yet();

    public static bool checkMailHasGet(string key, string[]? serverMailArr) => serverMailArr?.Contains(key) ?? false;

    /// <summary>Shows every player a line; the own ticker shows it at once.</summary>
    public static void submitVornNotice(CollectObj? collect, int type, string operatorStr) => NotBuilt.Yet();
    public static void getVornNotice(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
}
