using System.Text.Json;

namespace EmberWilds;

// Rankings to look at. What a caller hands over besides comes back to its callback.
public static partial class MyHttpUtil
{
    public static void getRank(Action<JsonElement>? resultCallback, string rank_key, int rankCount) => NotBuilt.Yet();
    public static void getPowerRank(Action<JsonElement, int>? resultCallback, string rank_key, int rankCount, int rankNo) => NotBuilt.Yet();
    public static void getFunRank(Action<JsonElement, int>? resultCallback, string rank_key, int rankCount, int rankNo) => NotBuilt.Yet();
    public static void getVornRank(Action<JsonElement>? resultCallback, string rank_key, int rankCount) => NotBuilt.Yet();
    public static void getTimeLimitRank(Action<JsonElement, string>? resultCallback, string rank_key, int rankCount, string newJson) => NotBuilt.Yet();
    public static void getMyZoneRankSucc(JsonElement data) => NotBuilt.Yet();
    public static void getAllZoneRankSucc(JsonElement data) => NotBuilt.Yet();

    /// <summary>Rankings also tell who has visited or invited this player.</summary>
    public static void checkHasVisit(JsonElement res) => NotBuilt.Yet();
}
