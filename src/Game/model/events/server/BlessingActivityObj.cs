using System.Text.Json;

namespace EmberWilds;

/// <summary>The blessing draw.</summary>
public partial class BlessingActivityObj
{
    public bool curBlessActivityOpenState;
    public string curBlessActivityName = "", curBlessActivityId = "";
    public DateTime curServerTime, curBlessActivityStartTime, curBlessActivityEndTime;
    public List<BlessingScoreRewardObj> listBlessingScoreReward = [];
    public List<BlessingPoolRewardObj> listBlessingPoolReward = [];
    public List<GDESellRootData> listBlessingRankReward = [];
    public List<BlessingItem> listBlessingNormalItem = [];

    /// <summary>Free draws left, paid single draws and draws in tens made, and their score.</summary>
    public int freeDrawCount, oneDrawCount, tenDrawCount, curDrawScore;

    public void Init(string json) => NotBuilt.Yet();
    public void handleSendReward(string json) => NotBuilt.Yet();
    public void InitRankScoreReward(string json, string newJson) => NotBuilt.Yet();
    public void getRankSucc(JsonElement jsonData, string newJson) => NotBuilt.Yet();
    public void initScoreReward(JsonElement array) => NotBuilt.Yet();
    public void initRankReward(JsonElement array) => NotBuilt.Yet();
    public void initPoolReward(JsonElement array) => NotBuilt.Yet();
    public void initNormalPoolReward(JsonElement array) => NotBuilt.Yet();
}
