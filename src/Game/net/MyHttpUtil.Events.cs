using System.Text.Json;

namespace EmberWilds;

// Events and seasons as the server sets them up
public static partial class MyHttpUtil
{
    public static void getFestival() => NotBuilt.Yet();
    public static void getAutoSellData() => NotBuilt.Yet();
    public static void getBlessingData() => NotBuilt.Yet();

    // The rewards of a ranking that has ended; newJson is the event that follows
    public static void getHolidayRankReward(string id, string newJson) => NotBuilt.Yet();
    public static void getAutoSellRankReward(string id, string newJson) => NotBuilt.Yet();
    public static void getPrayerRankReward(string id, string newJson) => NotBuilt.Yet();

    public static void getSeasonInfo(bool isTwice) => NotBuilt.Yet();
    public static void getBetaTitle() => NotBuilt.Yet();

    /// <summary><paramref name="id"/> goes on to the callback.</summary>
    public static void getHuntingActivityData(Action<JsonElement, int>? resultCallback, Action errorCallback, int id) => NotBuilt.Yet();
    public static void getHuntingGuildRankData(Action<JsonElement>? resultCallback) => NotBuilt.Yet();

    public static void getWholeSupplie(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void joinWholeSupplie(Action<JsonElement>? resultCallback) => NotBuilt.Yet();
    public static void getWholeRandUsers(Action<JsonElement>? resultCallback, int length) => NotBuilt.Yet();
}
