namespace EmberWilds;

/// <summary>The event with a theme for each day, from a server's eighth day on.</summary>
public partial class TwoDayQuestListObj
{
    public List<TwoDayQuestObj> allTwoDayLoginList = [], allTwoDayQuestList = [], allTwoDayQuestList2 = [];
    public List<TwoDayShopObj> allTwoDayShopList = [], allTwoDayChargeList = [];
    public int[] open_order = [1, 2, 3, 4, 5, 6, 7, 8, 9];
    public string[] event_name = [];
    public int cur_max_type, endDay, cur_event_type = 1;
    public bool isFire;

    public void loadAllData() => NotBuilt.Yet();
    public void loadQuestData() => NotBuilt.Yet();
    public void loadChargeData() => NotBuilt.Yet();
    public void loadShopData() => NotBuilt.Yet();
    public bool checkRefreshDay() => NotBuilt.Yet<bool>();
    public List<TwoDayQuestObj> getQuestListByType(int type) => NotBuilt.Yet<List<TwoDayQuestObj>>();
    public void check_one_quest_progress_for_two_day(int type, int num, int value_ps) => NotBuilt.Yet();
    public TwoDayShopObj? getChargeObjByKey(string data_key) => NotBuilt.Yet<TwoDayShopObj?>();
    public void checkShowPointMain() => NotBuilt.Yet();
}
