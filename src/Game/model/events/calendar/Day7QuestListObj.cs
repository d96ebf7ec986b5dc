using System.Text.Json;

namespace EmberWilds;

/// <summary>The event of a new server's first fourteen days.</summary>
public partial class Day7QuestListObj
{
    public List<Day7QuestObj> allDay7QuestList = [];

    /// <summary>By day, 1 to 7.</summary>
    public Dictionary<int, List<Day7ShopObj>> allDay7ShopList = [], allDay7ChargeList = [];
    public List<GDESellRootData> allDay7ScoreRewardList = [];

    /// <summary>1 where the reward was taken.</summary>
    public List<int> allDay7ScoreGetList = [];

    /// <summary>1 once the reward of a week's ranking was mailed.</summary>
    public int day7_rank_reward_has_get, day14_rank_reward_has_get;

    /// <summary>1 once the second week has taken over.</summary>
    public int day7_over_to_day14;

    /// <summary>Likes left today in its ranking.</summary>
    public int day7RankLikeCount;

    /// <summary>The week: 1 or 2.</summary>
    public int isFirst7Day = 1;
    public bool hasOver;

    public void initDay7StatusInfo() => NotBuilt.Yet();
    public void loadAllData() => NotBuilt.Yet();
    public void loadQuestData() => NotBuilt.Yet();
    public void loadChargeData() => NotBuilt.Yet();
    public void loadShopData() => NotBuilt.Yet();
    public void loadScoreRewardData() => NotBuilt.Yet();
    public List<Day7QuestObj> getQuestListByType(int type) => NotBuilt.Yet<List<Day7QuestObj>>();
    public void check_one_quest_progress_for_day7(int type, int num, int value_ps) => NotBuilt.Yet();
    public void checkType40Quest(Day7QuestObj day7QuestObj) => NotBuilt.Yet();
    public void check_one_quest_progress_for_skip_day() => NotBuilt.Yet();
    public void checkShowPointMain() => NotBuilt.Yet();
    public Day7ShopObj? getChargeObjByKey(string data_key) => NotBuilt.Yet<Day7ShopObj?>();
    public void getJiFen14RankSuccForMail(JsonElement jsonData) => NotBuilt.Yet();
}
