using System.Text.Json;

namespace EmberWilds;

/// <summary>The lottery of the vending machine.</summary>
public partial class AutoSellActivityObj
{
    public bool curAutoSellActivityOpenState;
    public string curAutoSellActivityName = "", curAutoSellActivityId = "";
    public DateTime curServerTime, curAutoSellActivityStartTime, curAutoSellActivityEndTime;
    public int curAutoSellScore;
    public bool autoSellGiftBagRedDot, autoSellQuestRedDot, autoSellFeedBackRedDot, autoSellDrawRedDot;
    public List<AutoSellLoginGiftObj> AutoSellLoginGiftListObj = [];
    public List<AutoSellRechargeGiftObj> AutoSellRechargeGiftListObj = [];
    public List<AutoSellDrawData> AutoSellDrawListObj = [];
    public List<AutoSellFeedbackObj> AutoSellFeedbackListObj = [];
    public List<AutoSellQuestObj> AutoSellQuestListObj = [];
    public List<AutoSellExchangeObj> AutoSellExChangeListObj = [], AutoSellShopListObj = [];
    public List<GDESellRootData> listRankReward = [];

    public void Init(string json) => NotBuilt.Yet();
    public void handleSendReward(string json) => NotBuilt.Yet();
    public void InitRankScoreReward(string json, string newJson) => NotBuilt.Yet();
    public void initRankReward(JsonElement jsonRankReward) => NotBuilt.Yet();
    public void getRankSucc(JsonElement jsonData, string newJson) => NotBuilt.Yet();
    public void check_AutoSell_one_quest_progress(int type, int num) => NotBuilt.Yet();
    public List<AutoSellQuestObj> getQuestObjListByType(int type) => NotBuilt.Yet<List<AutoSellQuestObj>>();
    public void checkDoCharge(string charge_key) => NotBuilt.Yet();
    public void AddScore(int score) => NotBuilt.Yet();
    public void AddScore(CollectObj collectObj) => NotBuilt.Yet();
    public void checkAutoSellActivityRedDot() => NotBuilt.Yet();
    public bool GetRodDotBuyType(int type, bool isReCheck) => NotBuilt.Yet<bool>();
    public void initNeedRefreshDailyChangeData() => NotBuilt.Yet();
}
