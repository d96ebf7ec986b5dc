namespace EmberWilds;

/// <summary>One mission for survivors.</summary>
public partial class SurviorQuestObj
{
    /// <summary>States of a mission.</summary>
    public const int Offered = 1, Running = 2, Finished = 3, Claimed = 4;

    public GDEQuestRootData baseData;
    public string data_key = "";
    public int doing_type;

    /// <summary>The rewards, as items and as keys with counts.</summary>
    public List<CollectObj> drop_list = [];
    public List<HolidayItem> drop_dict = [];

    /// <summary>End of the running mission, by the server's clock.</summary>
    public DateTime overTime;

    /// <summary>An advert has shortened it.</summary>
    public bool isViewAd;

    /// <summary>The server is being asked whether it has ended.</summary>
    public bool isReadySurviorQuestRefreshNeting;
    public UI_SurviorQuestItem? ui_SurviorQuestItem;

    /// <summary>Survivors needed, and hours.</summary>
    public int value1, value2;

    public SurviorQuestObj(GDEQuestRootData data, int doing_type_, string reward_str, string time_str, string isViewAd) =>
        (baseData, doing_type) = (data, doing_type_);

    public void startNow(DateTime serverTime) => NotBuilt.Yet();
    public void checkOverTime(bool isUseServer, GetTimeResultData? request) => NotBuilt.Yet();
    public void surviorQuestRefreshReadySucc(GetTimeResultData request) => NotBuilt.Yet();
    public void surviorQuestRefreshReadyError(GetResultError error) => NotBuilt.Yet();
    public void genDropResult() => NotBuilt.Yet();
    public CollectObj dropOne(string key, int count) => NotBuilt.Yet<CollectObj>();
    public string genEq(string type) => NotBuilt.Yet<string>();
    public void getQuestReward() => NotBuilt.Yet();
    public static string eqCheckLv2(string itemKey) => NotBuilt.Yet<string>();
}
