using System.Text.Json;

namespace EmberWilds;

/// <summary>The holiday event.</summary>
public partial class HolidayActivityObj
{
    public bool curHolidayActivityOpenState;
    public string curHolidayActivityName = "", curHolidayActivityId = "";
    public DateTime curServerTime, curHolidayActivityStartTime, curHolidayActivityEndTime;
    public int curHolidayCandyCount, curTotalChargeCount;
    public bool holidayGiftBagRedDot, holidayQuestRedDot;
    public List<HolidayLoginGiftObj> holidayLoginGiftListObj = [];
    public List<HolidayRechargeGiftObj> holidayRechargeGiftListObj = [];
    public List<HolidayTotalChargeObj> holidayTotalChargeObj = [];
    public List<HolidayQuestObj> holidayQuestListObj = [];
    public List<HolidayExchangeObj> holidayShopChangeListObj = [], holidayExChangeListObj = [];
    public List<GDESellRootData> listRankReward = [];
    public int chargeType = -1;

    public void Init(string json) => NotBuilt.Yet();
    public void handleSendReward(string json) => NotBuilt.Yet();
    public void InitRankScoreReward(string json, string newJson) => NotBuilt.Yet();
    public void initRankReward(JsonElement jsonRankReward) => NotBuilt.Yet();
    public void getRankSucc(JsonElement jsonData, string newJson) => NotBuilt.Yet();
    public void check_holiday_one_quest_progress(int type, int num) => NotBuilt.Yet();
    public List<HolidayQuestObj> getQuestObjListByType(int type) => NotBuilt.Yet<List<HolidayQuestObj>>();
    public void checkDoCharge(string charge_key) => NotBuilt.Yet();
    public void checkAccumulateCharge(int price_cn) => NotBuilt.Yet();
    public void AddCandyScore(int score) => NotBuilt.Yet();
    public void AddCandyScore(CollectObj collectObj) => NotBuilt.Yet();
    public void checkHolidayActivityRedDot() => NotBuilt.Yet();
    public bool GetRodDotBuyType(int type, bool isReCheck) => NotBuilt.Yet<bool>();
    public void initNeedRefreshDailyChangeData() => NotBuilt.Yet();
}
