using System.Text.Json;

namespace EmberWilds;

// What events ask of the server: its time, rankings, and their results
public static partial class MyHttpUtil
{
    public static void getServerTime(Action<GetTimeResultData>? resultCallback, Action<GetResultError>? errorCallback) => NotBuilt.Yet();

    public static void getRank(Action<JsonElement> callback, string rank_key, int rankCount) => NotBuilt.Yet();

    /// <summary><paramref name="newJson"/> goes on to the callback.</summary>
    public static void getTimeLimitRank(Action<JsonElement, string> callback, string rankName, int length, string newJson) => NotBuilt.Yet();

    /// <summary><paramref name="rankNo"/> goes on to the callback.</summary>
    public static void getFunRank(Action<JsonElement, int> resultCallback, string rank_key, int rankCount, int rankNo) => NotBuilt.Yet();
    public static void getHuntingActivityData(Action<JsonElement, int> resultCallback, Action errorCallback, int id) => NotBuilt.Yet();

    // The rewards of a ranking that has ended; newJson is the event that follows
    public static void getHolidayRankReward(string id, string newJson) => NotBuilt.Yet();
    public static void getAutoSellRankReward(string id, string newJson) => NotBuilt.Yet();
    public static void getPrayerRankReward(string id, string newJson) => NotBuilt.Yet();

    public static void updateDay7ScoreForRank(int score) => NotBuilt.Yet();
    public static void updateHolidayCandyForRank(int rankScore, Action<JsonElement>? callback) => NotBuilt.Yet();
    public static void updateAutoSellScoreForRank(int rankScore, Action<JsonElement>? callback) => NotBuilt.Yet();
    public static void updateBlessingScoreForRank(int score, Action<JsonElement>? callback) => NotBuilt.Yet();
}
